/*
 * Counts the time that a dragged tool spends over its layers, and is done once this adds up to
 * MoveDuration. StartAction sets the sum to zero and frees the tool. OnStep then adds time while
 * the tool is dragged and reaches a layer, and hands the share done to the layers and the
 * voiceovers. Stopping and completing both go through PutAway, which locks the tool and ends the
 * animation.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>What is said when so much of the work is done.</summary>
/// <param name="ProgressThreshold">From 0 to 1.</param>
public readonly record struct ProgressVoiceover(float ProgressThreshold, Action VoiceoversToPlay);

/// <summary>Done when the tool has been over its work for long enough. Whatever it works on lives meanwhile.</summary>
public class MoveAndAnimate : ChildsTurnAction
{
    private float animationTimer;
    private int playedVoiceovers;
    private bool wasAnimating;

    public required DraggableObject DraggableObject { get; init; }

    public required IReadOnlyList<AnimatableLayer> AnimatableLayers { get; init; }

    /// <summary>Flies while the tool works.</summary>
    public ParticlesPlayer? InteractParticlesPlayer { get; init; }

    /// <summary>Seconds in all.</summary>
    public float MoveDuration { get; init; } = 2;

    /// <summary>The earliest first.</summary>
    public IReadOnlyList<ProgressVoiceover> ProgressVoiceovers { get; init; } = [];

    public override IEnumerable<Chance> Chances => [new(DraggableObject.Node, Goal)];

    /// <summary>
    /// Needs at least one layer, as the first one gives the goal.
    /// </summary>
    private Node Goal => AnimatableLayers[0].InteractiveArea?.Node ?? AnimatableLayers[0].Node;

    public override void StartAction()
    {
        base.StartAction();
        (animationTimer, playedVoiceovers) = (0, 0);
        DraggableObject.SetIsDraggingAllowed(true);
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsWorking)
            touches.Add(HoldAt(DraggableObject, Goal, MoveDuration + 0.6f));
    }

    protected override void OnCreated()
    {
        DraggableObject.SetIsDraggingAllowed(false);
        DraggableObject.OnDragEnded += DragEnded;
    }

    protected override void OnStep()
    {
        // Once the drag is over nothing below runs, so DragEnded has to switch the animation off.
        if (!IsWorking || !DraggableObject.IsDragging)
            return;
        SetAnimating(IsOverALayer());
        if (!wasAnimating)
            return;
        animationTimer += Time.Delta;
        // With 2 seconds in all, 0.5 on the timer gives 0.25. The cap is for the last step, which
        // may overshoot.
        var progress = MathF.Min(1, animationTimer / MoveDuration);
        for (var i = 0; i < AnimatableLayers.Count; i++)
            AnimatableLayers[i].ShowProgress(progress);
        NoteProgress();
        // One voiceover at most in a step. A list out of order holds back the later ones: after
        // 0.5, one for 0.3 waits until 0.5 is passed.
        if (playedVoiceovers < ProgressVoiceovers.Count && progress >= ProgressVoiceovers[playedVoiceovers].ProgressThreshold)
            ProgressVoiceovers[playedVoiceovers++].VoiceoversToPlay();
        if (animationTimer >= MoveDuration)
            CompleteAction();
    }

    protected virtual void DragEnded() => SetAnimating(false);

    protected virtual void CompleteAction()
    {
        PutAway();
        ActionCompleted();
    }

    private bool IsOverALayer()
    {
        for (var i = 0; i < AnimatableLayers.Count; i++)
        {
            // A layer without an area counts as reached wherever the tool is.
            if (AnimatableLayers[i].InteractiveArea is not { } area || DraggableObject.Aim.Reaches(area))
                return true;
        }
        return false;
    }

    private void PutAway()
    {
        DraggableObject.SetIsDraggingAllowed(false);
        SetAnimating(false);
    }

    private void SetAnimating(bool isAnimating)
    {
        // OnStep calls this again and again, but layers and particles are told only of a change.
        if (wasAnimating == isAnimating)
            return;
        wasAnimating = isAnimating;
        foreach (var layer in AnimatableLayers)
            layer.SetIsInteracting(isAnimating);
        if (isAnimating)
            InteractParticlesPlayer?.Play();
        else
            InteractParticlesPlayer?.Stop();
    }
}
