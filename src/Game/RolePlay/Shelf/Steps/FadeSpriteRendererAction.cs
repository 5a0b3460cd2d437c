/*
 * Starts all the fades together through one shared functionality and completes when the fade time
 * is over. Stopping the step also stops the fades.
 */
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
        // Runs on the same duration as the fades, not on a signal from them.
        CompleteAfter(FadeDuration);
    }

    public override void StopAction()
    {
        base.StopAction();
        spriteFadeFunctionality.Stop();
    }
}
