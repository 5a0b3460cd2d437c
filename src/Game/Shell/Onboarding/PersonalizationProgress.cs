/*
 * Drives a ring from a single fill value, where 0 is empty and 1 is full. UpdateProgressFill sets
 * the ring, the cap, the number and the label together, so they cannot drift apart. Initialize
 * empties it, and UpdateProgress runs one stretch to a target, which can be paused and resumed.
 */
namespace Wumbles.Shell.Onboarding;

/// <summary>A ring that fills, with a cap at its moving end.</summary>
public sealed class PersonalizationProgress : Component
{
    private Tween fillAnimation;

    public required UiImage ProgressBarFill { get; init; }

    public required Label ProgressText { get; init; }

    public required Node RotationCapTransform { get; init; }

    /// <summary>One is drawn for each stretch, so that it looks like real work.</summary>
    public required IReadOnlyList<Curve> AnimationCurves { get; init; }

    public int CurrentProgressInt { get; private set; }

    public void Initialize()
    {
        fillAnimation.Stop();
        UpdateProgressFill(0);
    }

    public void UpdateProgress(float target, float duration)
    {
        // Completed, not merely stopped: the next stretch starts from the current Fill, which
        // should be the previous target.
        fillAnimation.Complete();
        var curve = AnimationCurves[Session.Random.Next(AnimationCurves.Count)];
        fillAnimation = Motion.Value(ProgressBarFill.Fill, target, duration, curve, UpdateProgressFill, this).Play();
    }

    public void PauseProgressAnimation() => fillAnimation.IsPaused = true;

    public void ResumeProgressAnimation() => fillAnimation.IsPaused = false;

    private void UpdateProgressFill(float value)
    {
        ProgressBarFill.Fill = value;
        // A fill of 0.25 turns the cap to -90 degrees and reads 25%.
        RotationCapTransform.Angle = value * -360;
        CurrentProgressInt = (int)MathF.Round(value * 100);
        ProgressText.Text = $"{CurrentProgressInt}%";
    }
}
