/*
 * Rocks some nodes and loops a sound while the layer is being worked on, and passes the progress
 * on to Mix. SetIsInteracting starts and stops the sound, and OnDisabled stops it as well, as a
 * loop doesn't end by itself.
 */
namespace Zudadezadar.Gameplay.Baker;

/// <summary>The whole bowl: it rocks, is heard, and its batter gets smooth.</summary>
public sealed class SpineAnimatableLayer : AnimatableLayer
{
    private const float RockingSpeed = 5;

    private float time;

    public required AudioPlayerFunctionality DuringInteractionAudioPlayer { get; init; }

    public required IReadOnlyList<Node> Rocking { get; init; }

    public required Action<float> Mix { get; init; }

    public override void SetIsInteracting(bool isInteracting)
    {
        base.SetIsInteracting(isInteracting);
        if (isInteracting)
            DuringInteractionAudioPlayer.PlayLooped();
        else
            DuringInteractionAudioPlayer.Stop();
    }

    public override void ShowProgress(float progress) => Mix(progress);

    protected override void OnStep()
    {
        if (!IsAnimating)
            return;
        // Never set back, so after a pause the rocking goes on from the angle where it stopped.
        time += Time.Delta;
        for (var i = 0; i < Rocking.Count; i++)
            Rocking[i].Angle = MathF.Sin(time * RockingSpeed);
    }

    protected override void OnDisabled() => DuringInteractionAudioPlayer.Stop();
}
