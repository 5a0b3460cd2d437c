namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Holds one kind of thing. A press makes one, which hangs on that finger from then on.</summary>
public sealed class TraySlot : Component, ICustomTouchHandler
{
    public const float SizeInTray = 0.48f;

    private const float PaleWhileAway = 0.25f;

    private SandboxDynamicItem? item;
    private int finger;
    private bool isOut;

    public required Town Town { get; init; }

    public required SandboxItemKind Kind { get; init; }

    public required Node Picture { get; init; }

    public static TraySlot Add(Town town, Node parent, SandboxItemKind kind, Vector3 place, int order)
    {
        var node = parent.Add("Slot", place);
        var picture = kind.Show(node, SizeInTray, order);
        picture.GetBelow<WumbleNPCAnimator>()?.Mute();
        return node.Add(new TraySlot { Town = town, Kind = kind, Picture = picture });
    }

    public void OnTouchDown(int touchId, Vector2 position)
    {
        if (item.Exists())
            return; // another finger has it
        (finger, isOut) = (touchId, false);
        item = new SandboxItemSpawner(Town, Kind).Spawn(position.WithZ(0));
        item.ComeOut(finger, position, SizeInTray * Node.WorldScale.X / Kind.Size);
        Show(PaleWhileAway);
    }

    public void OnTouchMove(int touchId, Vector2 position)
    {
        if (touchId != finger || !item.Exists())
            return;
        item.Dragging.InteractionDetectorFunctionality.TouchDragDetected(finger, position);
        isOut |= !Town.Tray.IsOver(item.Middle);
    }

    public void OnTouchUp(int touchId, Vector2 position)
    {
        if (touchId != finger || !item.Exists())
            return;
        // Who only taps or pulls a little gets it, too: it leaps out by itself.
        if (isOut)
            item.Dragging.InteractionDetectorFunctionality.TouchUpDetected(finger, position);
        else
            item.LeapOut();
        LetGo();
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
}
