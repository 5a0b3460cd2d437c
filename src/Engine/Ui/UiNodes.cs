using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Short ways to build user interfaces.</summary>
public static class UiNodes
{
    /// <summary>A user interface over the whole screen. Higher orders lie on top.</summary>
    public static Node AddCanvas(this Node node, string name, int order = 0)
    {
        var canvas = node.Add(name);
        canvas.Add(new Canvas { Order = order });
        canvas.Rect = new UiRect(canvas);
        canvas.Rect.Place();
        return canvas;
    }

    /// <summary>A frame of fixed size whose middle lies at a point of the one above.</summary>
    /// <param name="anchor">From (0, 0), lower left, to (1, 1); the middle if left out.</param>
    /// <param name="at">From the anchor, in virtual pixels.</param>
    public static Node AddUi(this Node node, string name, Vector2 size, Vector2 at = default, Vector2? anchor = null, Vector2? pivot = null)
    {
        var child = node.Add(name);
        var point = anchor ?? new(0.5f, 0.5f);
        child.Rect = new UiRect(child)
        {
            AnchorMin = point,
            AnchorMax = point,
            Pivot = pivot ?? new(0.5f, 0.5f),
            SizeDelta = size,
            Offset = at,
        };
        child.Rect.Place();
        return child;
    }

    /// <summary>A frame that fills the one above, less a margin.</summary>
    public static Node AddUiFill(this Node node, string name, float margin = 0)
    {
        var child = node.Add(name);
        child.Rect = new UiRect(child) { AnchorMin = default, AnchorMax = Vector2.One, SizeDelta = new(-2 * margin) };
        child.Rect.Place();
        return child;
    }
}
