namespace Zudadezadar.Gameplay.Police;

public readonly record struct ScaleStep(Vector2 TargetScale, float Duration);

/// <summary>The road comes out from under the leaves, a step for each part of them.</summary>
public sealed class LeafRoadRevealer : IPlayerAnimation
{
    private readonly TweenHolder activeTweenHolder = new();
    private readonly Node objectToAnimate;
    private readonly Vector2 initialScale;
    private readonly ScaleStep[] scaleSteps;
    private int stepsDone;
    private int stepsToDo;

    public LeafRoadRevealer(Node objectToAnimate, Vector2 initialScale, params ScaleStep[] scaleSteps)
    {
        (this.objectToAnimate, this.initialScale, this.scaleSteps) = (objectToAnimate, initialScale, scaleSteps);
        StopAnimation();
    }

    public event Action<IPlayerAnimation>? OnAnimationCompleted;

    public bool IsPlaying => activeTweenHolder.ContainsTween();

    /// <summary>To its end, and after that from the beginning.</summary>
    public void PlayAnimation()
    {
        if (stepsDone == scaleSteps.Length && !IsPlaying)
            StopAnimation();
        PlayTo(1);
    }

    /// <param name="share">Of the leaves that are gone. Before the first step as many lie there as for each of them.</param>
    public void PlayTo(float share)
    {
        stepsToDo = Math.Max(stepsToDo, Math.Min((int)(share * (scaleSteps.Length + 1)), scaleSteps.Length));
        if (!IsPlaying)
            TryPlayNextStep();
    }

    /// <summary>Back to where it began.</summary>
    public void StopAnimation()
    {
        activeTweenHolder.StopTween();
        (stepsDone, stepsToDo, objectToAnimate.Scale) = (0, 0, initialScale.WithZ(1));
    }

    private void TryPlayNextStep()
    {
        if (stepsDone >= stepsToDo)
            return;
        var (scale, duration) = scaleSteps[stepsDone++];
        activeTweenHolder.SetTweenToHold(objectToAnimate.ScaleTo(scale.WithZ(1), duration, Ease.OutBack).Play(CompleteStep));
    }

    private void CompleteStep()
    {
        TryPlayNextStep();
        if (stepsDone == scaleSteps.Length && !IsPlaying)
            OnAnimationCompleted?.Invoke(this);
    }
}
