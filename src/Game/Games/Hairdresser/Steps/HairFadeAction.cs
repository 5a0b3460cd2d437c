namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Lets hair appear or vanish. The script goes on meanwhile.</summary>
public sealed class HairFadeAction : HairActionBase
{
    private readonly SpriteFadeFunctionality fading = new();

    /// <summary>1 for hair that appears.</summary>
    public required float TargetAlpha { get; init; }

    public float FadeDuration { get; init; } = 0.3f;

    public override void StartAction()
    {
        base.StartAction();
        fading.FadeRenderers(FadeDuration, new SpriteFadeSettings([.. Locks]) { FadeType = FadeType.Custom, TargetAlpha = TargetAlpha });
        ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        fading.Stop();
    }
}
