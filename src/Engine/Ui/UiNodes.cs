using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Short ways to build user interfaces.</summary>
public static class UiNodes
{
    /// <summary>A user interface over the whole screen. Higher orders lie on top.</summary>
    public static Node AddCanvas(this Node node, string name, int order = 0, bool showsSurroundings = false)
    {
        var canvas = node.Add(name);
        canvas.Add(new Canvas { Order = order, ShowsSurroundings = showsSurroundings });
        canvas.Rect = new UiRect(canvas);
        canvas.Rect.Place();
        return canvas;
    }

    /// <summary>A board in the world for things of the user interface. Its units are virtual pixels too.</summary>
    public static Node AddWorldCanvas(this Node node, string name, Vector2 size, Vector3 at = default, int order = 0)
    {
        var canvas = node.Add(name, at);
        canvas.Scale = new(1 / Sprite.PixelsPerUnit, 1 / Sprite.PixelsPerUnit, 1);
        canvas.Add(new Canvas { IsOnScreen = false, Order = order });
        canvas.Rect = new UiRect(canvas) { SizeDelta = size };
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

    /// <summary>A picture in its own size, or in another.</summary>
    public static UiImage AddImage(this Node node, string name, Sprite sprite, Vector2 at = default, Vector2? size = null, Vector2? anchor = null) =>
        node.AddUi(name, size ?? sprite.Size, at, anchor).Add(new UiImage { Sprite = sprite });

    /// <summary>A window onto a larger content, which is <see cref="ScrollView.Content"/> and begins at the upper left.</summary>
    public static ScrollView AddScroll(this Node node, string name, Vector2 size, Vector2 at = default, Vector2? anchor = null, bool horizontal = true, bool vertical = true) =>
        node.AddUi(name, size, at, anchor).AddScroll(new ScrollView { Horizontal = horizontal, Vertical = vertical });

    /// <summary>Makes this frame a window onto a content.</summary>
    public static T AddScroll<T>(this Node node, T view) where T : ScrollView
    {
        node.Add(new ClipArea());
        // It can be taken hold of between its cards, too.
        if (node.Get<UiImage>() == null)
            node.Add(new UiImage { Color = Color.Clear });
        var content = node.AddUi("content", node.Rect!.Size, default, new(0, 1), new(0, 1));
        if (!view.Horizontal)
            (content.Rect!.AnchorMax, content.Rect.SizeDelta) = (new(1, 1), new(0, content.Rect.SizeDelta.Y));
        if (!view.Vertical)
            (content.Rect!.AnchorMin, content.Rect.SizeDelta) = (new(0, 0), new(content.Rect.SizeDelta.X, 0));
        view.Content = content;
        return node.Add(view);
    }
}
