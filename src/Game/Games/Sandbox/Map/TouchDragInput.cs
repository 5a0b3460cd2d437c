namespace Zudadezadar.Gameplay.Sandbox;

public enum DragInputPhase
{
    Began = 0,
    Moved = 1,
    Ended = 2,
}

/// <param name="ScreenPosition">In virtual pixels.</param>
public readonly record struct DragInputData(int PointerId, Vector2 ScreenPosition, DragInputPhase Phase);

/// <summary>
/// The finger that pulls at anything below its object. One counts at a time: a palm that rests on the screen neither pulls nor keeps
/// others from it.
/// </summary>
public sealed class TouchDragInput : Component, IDragInput, IDragHandler
{
    private DragInputData? latest;
    private Vector2 place;

    public bool TryGetInput(out DragInputData data)
    {
        data = latest.GetValueOrDefault();
        if (latest == null)
            return false;
        latest = data.Phase == DragInputPhase.Ended ? null : data with { ScreenPosition = place, Phase = DragInputPhase.Moved };
        return true;
    }

    public void OnDragBegan(PointerEvent pointer)
    {
        if (latest is null or { Phase: DragInputPhase.Ended })
            latest = new(pointer.Id, pointer.Start, DragInputPhase.Began);
    }

    public void OnDragged(PointerEvent pointer)
    {
        if (latest is not { } finger || finger.PointerId != pointer.Id)
            return;
        place = pointer.Position;
        if (finger.Phase == DragInputPhase.Moved)
            latest = finger with { ScreenPosition = place };
    }

    public void OnDragEnded(PointerEvent pointer)
    {
        if (latest?.PointerId == pointer.Id)
            End();
    }

    // Its release will not come.
    protected override void OnDisabled() => End();

    private void End() => latest = latest is { } finger ? finger with { Phase = DragInputPhase.Ended } : null;
}
