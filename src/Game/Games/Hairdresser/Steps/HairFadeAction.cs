/*
 * Gives all chosen locks to one fade and completes in the same call, without waiting out
 * FadeDuration. The functionality is kept in a field so that StopAction can still end a fade under
 * way.
 */
namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Lets hair appear or vanish. The script goes on meanwhile.</summary>
public sealed class HairFadeAction : HairActionBase
{
    private readonly SpriteFadeFunctionality fadeFunctionality = new();

    public required FadeType FadeType { get; init; }

    public float FadeDuration { get; init; } = 0.3f;

    public override void StartAction()
    {
        base.StartAction();
        fadeFunctionality.FadeRenderers(FadeDuration, new SpriteFadeSettings([.. Locks]) { FadeType = FadeType });
        ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        fadeFunctionality.Stop();
    }
}
