namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Goes along with the camera, and keeps to the window's upper or lower edge. What stands there has its size of the screen.</summary>
public sealed class WindowEdge : Component
{
    public required Camera Eye { get; init; }

    /// <summary>1 for the upper one, -1 for the lower one.</summary>
    public required int Side { get; init; }

    protected override void OnCreated() => Follow();

    protected override void OnLateStep() => Follow();

    private void Follow()
    {
        var size = Eye.View.Height * Sprite.PixelsPerUnit / Session.Screen.Height;
        Node.Scale = new(size);
        Node.Position = Eye.Node.Position + new Vector3(0, Side * Session.Screen.Margin.Y / Sprite.PixelsPerUnit * size, 0);
    }
}
