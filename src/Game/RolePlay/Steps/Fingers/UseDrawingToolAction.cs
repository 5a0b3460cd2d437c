using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when the picture is painted, or wiped away.</summary>
public sealed class UseDrawingToolAction : ChildsTurnAction
{
    private Node? aim;

    public required DrawingTool DrawingTool { get; init; }

    public override IEnumerable<Chance> Chances => [new(DrawingTool.Node, FindAim())];

    public override void StartAction()
    {
        base.StartAction();
        DrawingTool.OnDrawingCompleted += DrawingCompleted;
        DrawingTool.DrawingController.OnDrawingUpdated += DrawingUpdated;
        DrawingTool.StartTool();
    }

    public override void StopAction()
    {
        base.StopAction();
        PutToolAway();
    }

    /// <summary>To and fro over all of the picture.</summary>
    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsWorking || DrawingTool.DrawingController.Unfinished is not { } picture)
            return;
        var area = picture.Area;
        List<Vector2> path = [OnScreen(Middle(DrawingTool.Node))];
        var step = DrawingTool.DrawingController.BrushRadius * MathF.Max(area.Width, area.Height) * 1.2f;
        for (var (y, isRight) = (area.Y, false); y < area.Top + step; y += step, isRight = !isRight)
        {
            path.Add(Over(isRight ? area.Right : area.X, y));
            path.Add(Over(isRight ? area.X : area.Right, y));
        }
        touches.Add(RobotTouch.Trace(path, $"{DrawingTool.Node.Path} over {picture.DrawingRenderer.Node.Name}"));

        Vector2 Over(float x, float y) => OnScreen(new Vector3(x, y, 0) + Middle(DrawingTool.Node) - DrawingTool.DrawingController.DetectionTransform.WorldPosition);
    }

    protected override void OnCreated() => DrawingTool.SetIsDraggingAllowed(false); // until its turn

    /// <summary>Where a finger has to go that holds the tool in its middle, so that the brush meets what is still to do.</summary>
    private Node? FindAim()
    {
        if (DrawingTool.DrawingController.Unfinished is not { } picture)
            return null;
        aim ??= Node.Add("Aim");
        aim.WorldPosition = picture.FindUndone() + Middle(DrawingTool.Node) - DrawingTool.DrawingController.DetectionTransform.WorldPosition;
        return aim;
    }

    private void DrawingUpdated(bool hasProgressed)
    {
        if (hasProgressed)
            NoteProgress();
    }

    private void DrawingCompleted(DrawingTool tool)
    {
        PutToolAway();
        ActionCompleted();
    }

    private void PutToolAway()
    {
        DrawingTool.OnDrawingCompleted -= DrawingCompleted;
        DrawingTool.DrawingController.OnDrawingUpdated -= DrawingUpdated;
        DrawingTool.SetIsDraggingAllowed(false);
    }
}
