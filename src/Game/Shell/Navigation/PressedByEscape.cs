namespace MVC_PortraitNavigation.Base;

/// <summary>The Escape key does what a finger on this button would do, if one could reach it. While someone types, it only ends that.</summary>
public sealed class PressedByEscape : Component
{
    private sealed class Buttons
    {
        private readonly List<PressedByEscape> shown = [];
        private bool isListening;

        public void Add(PressedByEscape button)
        {
            shown.Add(button);
            if (!isListening)
                button.Session.Input.KeyPressed += Press;
            isListening = true;
        }

        public void Remove(PressedByEscape button) => shown.Remove(button);

        private void Press(Key key, bool shift)
        {
            if (key == Key.Escape && !Session.Current.Input.WantsText && shown.FindLast(static button => button.Node.CanBeTouched())?.Get<AnimatableButton>() is { IsInteractive: true } button)
                button.Click();
        }
    }

    protected override void OnEnabled() => Session.Get<Buttons>().Add(this);

    protected override void OnDisabled() => Session.Get<Buttons>().Remove(this);
}
