using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Looks straight at the world. The first active one is the main camera.</summary>
public sealed class Camera : Component
{
    /// <summary>Half the visible height in world units; the default shows a virtual pixel as a hundredth of a unit.</summary>
    public float Size { get; set; } = 5.4f;

    public Color Background { get; set; } = Color.Hex("#FFF6E6");

    /// <summary>
    /// On: what lies beside the virtual screen is seen as far as the window goes. The scene must have something there.
    /// </summary>
    public bool ShowsSurroundings { get; init; }

    public float Aspect => Session.Screen.Aspect;

    /// <summary>The part of the world on the virtual screen.</summary>
    public Rect View => Rect.Around(Node.WorldPosition.XY(), new Vector2(Size * 2 * Aspect, Size * 2));

    /// <summary>
    /// All of the world that the window shows now: <see cref="View"/>, and the surroundings where they are seen. It changes with the
    /// window: ask when something sets out, not when the scene is built.
    /// </summary>
    public Rect WideView => ShowsSurroundings ? Rect.Around(View.Center, View.Size * Session.Screen.WindowSize / Session.Screen.Size) : View;

    /// <summary>From the world to the virtual screen.</summary>
    public Matrix3x2 ToScreen
    {
        get
        {
            var screen = Session.Screen.Size;
            var zoom = screen.Y / (Size * 2);
            var eye = Node.WorldPosition.XY();
            return new(zoom, 0, 0, zoom, screen.X / 2 - eye.X * zoom, screen.Y / 2 - eye.Y * zoom);
        }
    }

    public Vector2 WorldToScreen(Vector3 world) => Vector2.Transform(world.XY(), ToScreen);

    /// <param name="z">The depth that the answer shall have.</param>
    public Vector3 ScreenToWorld(Vector2 screen, float z = 0)
    {
        Matrix3x2.Invert(ToScreen, out var inverse);
        return new(Vector2.Transform(screen, inverse), z);
    }
}
