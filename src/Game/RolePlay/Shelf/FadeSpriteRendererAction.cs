/*
 * Makes one fade for each renderer, to the same TargetAlpha at an even pace over FadeDuration, and
 * leaves the playing to MotionAction.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Fades pictures and figures in or out.</summary>
public sealed class FadeSpriteRendererAction : MotionAction
{
    public required IReadOnlyList<Renderer> Renderers { get; init; }

    public required float TargetAlpha { get; init; }

    public float FadeDuration { get; init; } = 0.3f;

    protected override IEnumerable<Motion> MakeMotions() => Renderers.Select(renderer => renderer.FadeTo(TargetAlpha, FadeDuration, Ease.Linear));
}
