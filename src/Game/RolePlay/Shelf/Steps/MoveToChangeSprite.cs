/*
 * Turns rubbing with a tool into a chain of cross-fades through Sprites. SpriteRendererA holds the
 * coming picture and SpriteRendererB the going one, and at each change A's picture is handed to B
 * before A gets the next. Drag events drive the fade, and the step completes after the last
 * picture. Sprites needs at least one entry, because the start reads the first.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <param name="FadeCurve">How it comes; evenly if left out.</param>
public readonly record struct ChangeableSprite(Sprite Sprite, Easing FadeCurve = default);

/// <summary>A tool is rubbed over a picture until that has gone through all its looks, such as a plate that gets clean.</summary>
public sealed class MoveToChangeSprite : ChildsTurnAction
{
    private const float DragThreshold = 0.01f;
    private const int RobotsStrokes = 40;

    /// <summary>
    /// Seconds rubbed for the current picture only; it goes back to 0 at each change.
    /// </summary>
    private float fadeTimer;
    private int currentSpriteIndex;

    public required DraggableObject Tool { get; init; }

    public required Collider ActiveArea { get; init; }

    public float HoldDurationPerSprite { get; init; } = 1;

    public required IReadOnlyList<ChangeableSprite> Sprites { get; init; }

    /// <summary>Shows what comes.</summary>
    public required SpriteRenderer SpriteRendererA { get; init; }

    /// <summary>Shows what goes.</summary>
    public required SpriteRenderer SpriteRendererB { get; init; }

    public override IEnumerable<Chance> Chances => [new(Tool.Node, ActiveArea.Node)];

    public override void StartAction()
    {
        base.StartAction();
        (fadeTimer, currentSpriteIndex) = (0, 0);
        (SpriteRendererB.Sprite, SpriteRendererB.Alpha) = (SpriteRendererA.Sprite, 1);
        (SpriteRendererA.Sprite, SpriteRendererA.Alpha) = (Sprites[0].Sprite, 0);
        // Dragging is allowed only from here until PutAway, which undoes both of these lines.
        Tool.OnDragMoved += DragMoved;
        Tool.SetIsDraggingAllowed(true);
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsWorking)
            return;
        // The strokes aim so that the tool's grip, not its middle, comes over the area.
        var (from, to) = (OnScreen(Middle(Tool.Node)), OnScreen(GripOver(Tool.Node, ActiveArea.WorldBounds.Center.WithZ(0))));
        // After the starting point come 40 points, by turns 30 to the right (i = 0) and 30 to the
        // left (i = 1) of the goal, so each stroke is a real movement.
        touches.Add(RobotTouch.Trace([from, .. Enumerable.Range(0, RobotsStrokes).Select(i => to + new Vector2(i % 2 == 0 ? 30 : -30, 0))], $"{Tool.Node.Path} over {ActiveArea.Node.Name}"));
    }

    /// <summary>
    /// Keeps the tool still until its step starts.
    /// </summary>
    protected override void OnCreated() => Tool.SetIsDraggingAllowed(false);

    private void DragMoved(float distance)
    {
        // Tiny movements and those off the area add no time, so holding the tool still doesn't
        // clean anything.
        if (distance <= DragThreshold || !Tool.Aim.Reaches(ActiveArea))
            return;
        // Time counts here, not distance: a faster stroke doesn't speed up the fade.
        fadeTimer += Time.Delta;
        // With a hold of 2 seconds and 0.5 rubbed, t is 0.25: B's alpha is 0.75, while A's follows
        // its curve at 0.25. The cap at 1 keeps B's alpha from going below 0.
        var t = MathF.Min(1, fadeTimer / HoldDurationPerSprite);
        (SpriteRendererA.Alpha, SpriteRendererB.Alpha) = (Sprites[currentSpriteIndex].FadeCurve.At(t), 1 - t);
        NoteProgress();
        if (t < 1)
            return;
        (fadeTimer, currentSpriteIndex) = (0, currentSpriteIndex + 1);
        // With three sprites the index goes from 2 to 3 here and the step ends, before it could be
        // used to read past the list. The last picture stays in A.
        if (currentSpriteIndex == Sprites.Count)
        {
            // Before completing, so that the tool is already at rest when the script goes on.
            PutAway();
            ActionCompleted();
            return;
        }
        (SpriteRendererB.Sprite, SpriteRendererB.Alpha) = (SpriteRendererA.Sprite, 1);
        (SpriteRendererA.Sprite, SpriteRendererA.Alpha) = (Sprites[currentSpriteIndex].Sprite, 0);
    }

    private void PutAway()
    {
        Tool.OnDragMoved -= DragMoved;
        Tool.SetIsDraggingAllowed(false);
    }
}
