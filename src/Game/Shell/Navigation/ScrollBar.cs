/*
 * Draws a thin track with a thumb that mirrors a scroll view. Add builds both nodes and hangs the
 * component on the track; from then on OnLateStep reads the view's sizes and position and writes
 * only to the thumb. Neither image catches touches, so the bar cannot be dragged.
 */
namespace Wumbles.Shell;

/// <summary>Shows how far a text goes on. The text itself is what one moves.</summary>
internal sealed class ScrollBar : Component
{
    private const float Width = 14;
    private const float Shortest = 60;

    private readonly ScrollView view;
    private readonly Node thumb;

    private ScrollBar(ScrollView view, Node thumb) => (this.view, this.thumb) = (view, thumb);

    /// <param name="at">Its middle.</param>
    public static void Add(Node panel, ScrollView view, Vector2 at, float height)
    {
        var track = panel.AddUi("ScrollBar", new(Width, height), at);
        track.Add(new UiImage { Color = Color.Hex("#F1DDC0"), Radius = Width / 2, CatchesTouches = false });
        var thumb = track.AddUi("Thumb", new(Width, height), default, new(0.5f, 1), new(0.5f, 1));
        thumb.Add(new UiImage { Color = Palette.PlumLight, Radius = Width / 2, CatchesTouches = false });
        track.Add(new ScrollBar(view, thumb));
    }

    protected override void OnLateStep()
    {
        var height = Node.Rect!.Size.Y;
        // Content counts as at least 1 high, so empty content gives a full-length thumb and no
        // division by zero.
        var share = MathF.Min(1, view.Viewport!.Size.Y / MathF.Max(1, view.Content!.Rect!.Size.Y));
        var length = MathF.Max(Shortest, height * share);
        thumb.Rect!.SetSize(Width, length);
        // The thumb hangs from the track's top: with height 800 and length 400, position 1 gives 0
        // and position 0 gives -400, the lower end.
        thumb.Rect.Offset = new(0, (length - height) * (1 - Math.Clamp(view.VerticalPosition, 0, 1)));
    }
}
