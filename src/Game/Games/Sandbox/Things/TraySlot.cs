namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Holds one kind of thing. A press makes one, which hangs on that finger from then on.</summary>
public sealed class TraySlot : Component, IPressHandler, IReleaseHandler
{
    public const float SizeInTray = 0.48f;

    private const float PaleWhileAway = 0.25f;

    private SandboxDynamicItem? item;
    private int finger;
    private Vector2 start;

    public required Town Town { get; init; }

    public required SandboxItemKind Kind { get; init; }

    public required Node Picture { get; init; }

    public void OnPressed(PointerEvent pointer)
    {
        if (item.Exists())
            return; // another finger has it
        (finger, start) = (pointer.Id, pointer.Position);
        var place = InWorld(pointer.Position);
        item = new SandboxItemSpawner(Town, Kind).Spawn(place.WithZ(0));
        item.ComeOut(finger, place, SizeInTray * Node.WorldScale.X / Kind.Size);
        Show(PaleWhileAway);
    }

    public void OnReleased(PointerEvent pointer)
    {
        if (pointer.Id != finger || !item.Exists())
            return;
        // Who only taps gets it, too: it leaps out by itself.
        if (Vector2.Distance(start, pointer.Position) < InputRouter.DragThreshold)
            item.LeapOut();
        else
            item.Dragging.TouchUpDetected(finger, InWorld(pointer.Position));
        LetGo();
    }

    protected override void OnStep()
    {
        if (!item.Exists())
            return;
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.Id == finger && touch.IsDown)
                item.Dragging.TouchDragDetected(finger, InWorld(touch.Position));
        }
    }

    // The tray was closed or turned over meanwhile, and the finger's release will not come here.
    protected override void OnDisabled()
    {
        if (!item.Exists())
            return;
        item.Dragging.RemoveTouch();
        LetGo();
    }

    private void LetGo()
    {
        item = null;
        Show(1);
        Picture.PunchScale(new(0.2f, 0.2f, 0), 0.4f, 5).Play();
    }

    private void Show(float alpha)
    {
        foreach (var part in Picture.AllBelow<Renderer>())
            part.Alpha = alpha;
    }

    private Vector2 InWorld(Vector2 screen) => Town.Eye.ScreenToWorld(screen).XY();
}
