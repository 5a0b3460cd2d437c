namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Goes along with the camera, and keeps to the window's upper or lower edge.</summary>
public sealed class WindowEdge : Component
{
    public required Camera Eye { get; init; }

    /// <summary>1 for the upper one, -1 for the lower one.</summary>
    public required int Side { get; init; }

    protected override void OnCreated() => Follow();

    protected override void OnLateStep() => Follow();

    private void Follow() => Node.Position = Eye.Node.Position + new Vector3(0, Side * Session.Screen.Margin.Y / Sprite.PixelsPerUnit, 0);
}
