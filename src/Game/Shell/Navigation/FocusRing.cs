namespace MVC_PortraitNavigation.Base;

/// <summary>Shows which button Enter would press. It goes when a finger takes over, or with its card.</summary>
internal sealed class FocusRing : Component
{
    private const float Room = 10;

    public static FocusRing Add(Node button)
    {
        var node = button.AddUiFill("FocusRing", button.Get<ClipArea>() == null ? -Room : 0);
        node.Rect!.IgnoresLayout = true;
        node.Add(new UiImage { Sprite = Art.Ui.FocusRing, CatchesTouches = false });
        var ring = node.Add(new FocusRing());
        node.Wake();
        return ring;
    }

    protected override void OnStep()
    {
        if (Session.Input.Touches.Count > 0)
            Node.Destroy();
    }

    protected override void OnDisabled() => Node.Destroy();
}
