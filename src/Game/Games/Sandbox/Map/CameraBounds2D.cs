namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>The part of the world that may be seen.</summary>
public sealed class CameraBounds2D : Component
{
    public required Rect WorldBounds { get; set; }

    /// <summary>The nearest place from which nothing beyond the bounds is seen. Where the window is too large for that, it is their middle.</summary>
    public Vector2 ClampOrthographicCameraPosition(Camera camera, Vector2 desired)
    {
        var half = camera.WideView.Size / 2;
        return new(
            Clamp(desired.X, WorldBounds.X + half.X, WorldBounds.Right - half.X),
            Clamp(desired.Y, WorldBounds.Y + half.Y, WorldBounds.Top - half.Y));
    }

    private static float Clamp(float value, float min, float max) => min > max ? (min + max) / 2 : Math.Clamp(value, min, max);
}
