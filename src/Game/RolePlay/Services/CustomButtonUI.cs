namespace Zudadezadar.Gameplay.Shared;

/// <summary>A button over the scene. It turns pale while it can't be pressed.</summary>
public class CustomButtonUI : Component, ILeadsOut
{
    private const float ComeSeconds = 0.35f;
    private const float GoSeconds = 0.2f;

    private readonly ButtonGraphicsTransparency buttonGraphicsTransparency = new();
    private Tween going;

    public event Action<CustomButtonUI>? OnClick;

    public AnimatableButton Button => field ??= Get<AnimatableButton>()!;

    /// <summary>It grows when it comes, and shrinks when it goes.</summary>
    public bool IsShown
    {
        get => Node.Active && Button.IsEnabled;
        set
        {
            if (value == IsShown)
                return;
            Button.IsEnabled = value; // small children tap in bursts: one that goes would spring back, and stay
            if (!value)
            {
                Node.ScaleTo(0, GoSeconds, Ease.InBack).Play(ref going, () => Node.Active = false);
                return;
            }
            going.Stop();
            if (!Node.Active)
            {
                Node.Active = true;
                Node.Scale = Vector3.Zero;
            }
            Button.Show(ComeSeconds);
        }
    }

    /// <summary>Only the test's monkey asks: it shall stay in its stage.</summary>
    public bool AreButtonsInteractive { set => SetButtonInteractable(value); }

    /// <summary>A picture that can be pressed.</summary>
    /// <param name="canvas">Such as <see cref="UIBranchCanvas.SaveAreaContentParent"/>.</param>
    public static CustomButtonUI Add(Node canvas, string name, Sprite picture, Vector2 size, Vector2 at, Vector2 anchor) =>
        Add(new CustomButtonUI(), canvas, name, picture, size, at, anchor);

    public void SetButtonInteractable(bool interactive)
    {
        Button.IsInteractive = interactive;
        buttonGraphicsTransparency.SetRenderersTransparency(interactive, Node.AllBelow<UiImage>());
    }

    protected static T Add<T>(T button, Node canvas, string name, Sprite picture, Vector2 size, Vector2 at, Vector2 anchor) where T : CustomButtonUI
    {
        var node = canvas.AddImage(name, picture, at, size, anchor).Node;
        node.Add(new ButtonClickAnimation { ClickCancelThreshPixels = AnimatableButton.SlidingTap });
        return node.Add(button);
    }

    protected override void OnCreated()
    {
        Button.AddTriggerAction(Click);
        SetButtonInteractable(Button.IsInteractive); // its place may have switched it off already
    }

    protected virtual void Click() => OnClick?.Invoke(this);
}
