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

    /// <summary>The same for drawings. On the largest screens they are a little softer than letters: they would take twice the memory.</summary>
    public float PictureScale => PictureScaleAt(PixelScale);

    internal static float PictureScaleAt(float pixelScale) => MathF.Min(pixelScale, 2560f / 1920);

    /// <summary>Virtual pixels for an inch of the display, told by the window too, if it knows.</summary>
    public float Dpi { get; set; } = 160;

    /// <summary>The window's room beside it on each side, in virtual pixels, told by the window too.</summary>
    public Vector2 Margin
    {
        get;
        set
        {
            var aspect = (Width + 2 * value.X) / (Height + 2 * value.Y);
            if (field == value && WindowAspect == aspect)
                return;
            field = value;
            WindowAspect = aspect;
            changed();
        }
    }

    /// <summary>The window's width to its height. It stays what it is while the screen turns and the window hasn't told its new room yet.</summary>
    public float WindowAspect { get; private set; } = 16 / 9f;

    /// <summary>All that the window has room for, in virtual pixels.</summary>
    public Vector2 WindowSize => Size + 2 * Margin;
}
