using Zudadezadar.Gameplay.Baker;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>To try out a scale: each press of the key A puts a little more onto it.</summary>
public sealed class LeanSpringBounce : Component
{
    public required AnimateScalesSpringAction Scale { get; init; }

    protected override void OnEnabled() => Session.Input.Typed += Type;

    protected override void OnDisabled() => Session.Input.Typed -= Type;

    private void Type(string text)
    {
        if (text is "a" or "A")
            Scale.AddWeight(1);
    }
}
