namespace Zudadezadar.Gameplay.Shared.HittingMinigame;

/// <summary>How a hammer swings about the end of its handle. Angles in degrees, durations in seconds.</summary>
public sealed class HammerHitAnimation
{
    private Tween swing;

    public float WindupAngle { get; init; } = -45;

    public float HitAngle { get; init; } = 60;

    public float SettleAngle { get; init; }

    public float WindupDuration { get; init; } = 0.12f;

    public float HitDuration { get; init; } = 0.08f;

    /// <summary>It stays down, so that the blow has weight.</summary>
    public float PressDuration { get; init; }

    public float SettleDuration { get; init; } = 0.18f;

    /// <summary>It quivers, unless somebody holds it.</summary>
    public Ease SettleEase { get; init; } = Ease.OutElastic;

    /// <summary>Its height when it lands.</summary>
    public float SquashAmount { get; init; } = 0.8f;

    public float SquashDuration { get; init; } = 0.07f;

    /// <summary>Its height before.</summary>
    public float StretchAmount { get; init; } = 1.2f;

    public float StretchDuration { get; init; } = 0.05f;

    internal bool IsPlaying => swing.IsRunning;

    internal float SecondsToLand => WindupDuration + StretchDuration + MathF.Max(HitDuration, SquashDuration);

    public void PlayHitAnimation(Node hammer, Action? onLanded = null, Action? onComplete = null) => Motion.Sequence(
        hammer.TurnTo(WindupAngle, WindupDuration, Ease.InQuad),
        hammer.ScaleTo(new Vector3(1, StretchAmount, 1), StretchDuration, Ease.OutSine),
        Motion.Together(hammer.TurnTo(HitAngle, HitDuration, Ease.OutExpo), hammer.ScaleTo(new Vector3(1, SquashAmount, 1), SquashDuration, Ease.InSine)),
        Motion.Call(() => onLanded?.Invoke()),
        Motion.Pause(PressDuration),
        Motion.Together(hammer.TurnTo(SettleAngle, SettleDuration, SettleEase), hammer.ScaleTo(1, SettleDuration, SettleEase))).Play(ref swing, onComplete);
}
