namespace Zudadezadar.Gameplay.Baker;

/// <summary>Something that lives while a tool works on it.</summary>
public abstract class AnimatableLayer : Component
{
    public bool IsAnimating { get; private set; }

    public virtual void SetIsInteracting(bool isInteracting) => IsAnimating = isInteracting;

    /// <param name="progress">Of the work, from 0 to 1.</param>
    public virtual void ShowProgress(float progress)
    {
    }
}

/// <summary>The batter's surface, which turns with the whisk.</summary>
public sealed class WhiskAnimatableLayer : AnimatableLayer
{
    public float RotationSpeed { get; init; } = 90;

    protected override void OnStep()
    {
        if (IsAnimating)
            Node.Angle -= RotationSpeed * Time.Delta;
    }
}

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
        time += Time.Delta;
        for (var i = 0; i < Rocking.Count; i++)
            Rocking[i].Angle = MathF.Sin(time * RockingSpeed);
    }

    protected override void OnDisabled() => DuringInteractionAudioPlayer.Stop();
}
