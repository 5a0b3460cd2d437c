/*
 * Maps a touch on the frame to a number between Min and Max, and that number back to a fill and a
 * handle position. Press and drag both go through Follow, which sets Value; the setter limits the
 * number, calls Show and only then raises Changed, so listeners find the picture up to date.
 */
using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Chooses a number along its frame's width. Without touches it is a progress bar.</summary>
public sealed class Slider : Component, IPressHandler, IDragHandler
{
    private float value;

    public float Min { get; init; }

    public float Max { get; init; } = 1;

    public bool WholeNumbers { get; init; }

    public bool IsInteractable { get; set; } = true;

    /// <summary>Shows the part up to the value.</summary>
    public UiImage? Fill { get; init; }

    /// <summary>Stands at the value.</summary>
    public Node? Handle { get; init; }

    public event Action<float>? Changed;

    public float Value
    {
        get => value;
        set
        {
            // Rounding comes before clamping, so a fractional limit wins over a whole number. In
            // an object initializer Min and Max must stand before Value, or it is clamped to the
            // default 0 to 1.
            value = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, Max);
            if (this.value == value)
                return;
            this.value = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    public void OnPressed(PointerEvent pointer) => Follow(pointer);

    public void OnDragBegan(PointerEvent pointer) => pointer.PassOn = !IsInteractable;

    public void OnDragged(PointerEvent pointer) => Follow(pointer);

    public void OnDragEnded(PointerEvent pointer)
    {
    }

    protected internal override void OnCreated()
    {
        value = Math.Clamp(value, Min, Max);
        Show();
        if (Node.Rect is { } frame)
            frame.Resized += Show;
    }

    private void Follow(PointerEvent pointer)
    {
        if (!IsInteractable || Node.Rect is not { } frame)
            return;
        var area = frame.Local;
        // With Min 0, Max 10 and a frame from -100 to 100, a touch at 50 gives a share of 0.75 and
        // so 7.5.
        Value = Maths.Lerp(Min, Max, Maths.InverseLerp(area.X, area.Right, Node.ToLocal(pointer.Position.WithZ(0)).X));
    }

    private void Show()
    {
        if (Node?.Rect is not { } frame)
            return;
        var share = Maths.InverseLerp(Min, Max, value);
        if (Fill != null)
            Fill.Fill = share;
        if (Handle is { Rect: { } handle })
        {
            handle.AnchorAt(new Vector2(share, 0.5f));
            handle.Offset = default;
        }
        else if (Handle != null)
        {
            Handle.X = frame.Local.X + frame.Size.X * share;
        }
    }
}
