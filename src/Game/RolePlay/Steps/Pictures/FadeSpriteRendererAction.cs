namespace Zudadezadar.Gameplay.Shared;

/// <summary>Fades pictures and figures in or out.</summary>
public sealed class FadeSpriteRendererAction(params IReadOnlyList<SpriteFadeSettings> settings) : ActionBase
{
    private readonly SpriteFadeFunctionality spriteFadeFunctionality = new();

    public float FadeDuration { get; init; } = 0.3f;

    public override bool IsActionCompleteOnStartAllowed => true;

    public override void StartAction()
    {
        base.StartAction();
        spriteFadeFunctionality.FadeRenderers(FadeDuration, settings);
        CompleteAfter(FadeDuration);
    }

    public override void StopAction()
    {
        base.StopAction();
        spriteFadeFunctionality.Stop();
    }
}

/// <summary>The same at once.</summary>
public sealed class SetSpriteRendererAlphaAction : ActionBase
{
    public required float AlphaToSet { get; init; }

    public required IReadOnlyList<Renderer> SpriteRenderers { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        foreach (var renderer in SpriteRenderers)
            renderer.Alpha = AlphaToSet;
        ActionCompleted();
    }
}
