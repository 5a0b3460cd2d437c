using System.Numerics;

namespace Wumbles.Engine;

/// <summary>The size that the game believes in, whatever window there is: 1920 x 1080, or upright in portrait.</summary>
public sealed class VirtualScreen(Action changed)
{
    private bool isPortrait;

    public bool IsPortrait
    {
        get => isPortrait;
        set
        {
            if (isPortrait == value)
                return;
            isPortrait = value;
            changed();
        }
    }

    public float Width => isPortrait ? 1080 : 1920;

    public float Height => isPortrait ? 1920 : 1080;

    public Vector2 Size => new(Width, Height);

    public float Aspect => Width / Height;

    /// <summary>
    /// Window pixels for one virtual pixel, told by the window: letters and drawings are made sharp for it.
    /// </summary>
    public float PixelScale { get; set; } = 1;

    /// <summary>The window's room beside it on each side, in virtual pixels, told by the window too.</summary>
    public Vector2 Margin
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            changed();
        }
    }

    /// <summary>All that the window has room for, in virtual pixels.</summary>
    public Vector2 WindowSize => Size + 2 * Margin;
}
