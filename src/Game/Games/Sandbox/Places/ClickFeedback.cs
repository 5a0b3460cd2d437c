namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What a place does when it is tapped stands beside it in parts of this kind.</summary>
public abstract class ClickFeedback : Component
{
    protected override void OnEnabled() => Get<Place>()!.OnClick += Answer;

    protected override void OnDisabled() => Get<Place>()?.OnClick -= Answer;

    protected abstract void Answer();
}
