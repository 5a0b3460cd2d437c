using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// The frame of an object of the user interface, in virtual pixels. Its corners hang on points of the frame above,
/// the anchors, given from (0, 0), lower left, to (1, 1).
/// </summary>
public sealed class UiRect
{
    private Vector2 anchorMin = new(0.5f, 0.5f);
    private Vector2 anchorMax = new(0.5f, 0.5f);
    private Vector2 pivot = new(0.5f, 0.5f);
    private Vector2 offset;
    private Vector2 sizeDelta = new(100, 100);

    public UiRect(Node node) => Node = node;

    public Node Node { get; }

    internal bool IsDirty { get; set; } = true;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Set(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Set(ref anchorMax, value);
    }

    /// <summary>The frame's own point that <see cref="Offset"/> places and that it turns and grows about.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Set(ref pivot, value);
    }

    /// <summary>From the anchors' middle (at the pivot's share) to the pivot.</summary>
    public Vector2 Offset
    {
        get => offset;
        set => Set(ref offset, value);
    }

    /// <summary>The size, less the distance between the anchors: the whole size where both are one point.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    /// <summary>The size after layout.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>The frame in the object's own units: the pivot is (0, 0).</summary>
    public Rect Local => new(-pivot.X * Size.X, -pivot.Y * Size.Y, Size.X, Size.Y);

    /// <summary>The frame on the screen.</summary>
    public Rect OnScreen => Local.Transform(Node.WorldMatrix);

    /// <param name="point">On the screen, or in the world for a canvas there.</param>
    public bool Contains(Vector2 point) =>
        Node.WorldMatrix.GetDeterminant() != 0 && Local.Contains(Node.ToLocal(point.WithZ(0)).XY());

    /// <summary>The size changed in layout.</summary>
    public event Action? Resized;

    public void SetSize(float width, float height) => SizeDelta = new Vector2(width, height) - Stretch;

    private Vector2 Stretch => Above is { } above ? (anchorMax - anchorMin) * above.Size : default;

    private UiRect? Above => Node.Parent?.Rect;

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        IsDirty = true;
        Node.Session.LayoutChanged();
        Place();
    }

    /// <summary>Works out size and place from the frame above.</summary>
    internal void Place()
    {
        if (Above is not { } above)
        {
            var screen = Node.Get<Canvas>() is { IsOnScreen: true };
            SetSizeTo(screen ? Node.Session.Screen.Size : sizeDelta);
            if (screen)
            {
                pivot = default;
                Node.Position = default;
            }
            return;
        }
        SetSizeTo((anchorMax - anchorMin) * above.Size + sizeDelta);
        var anchor = anchorMin + (anchorMax - anchorMin) * pivot;
        Node.Position = ((anchor - above.pivot) * above.Size + offset).WithZ(Node.Z);
    }

    private void SetSizeTo(Vector2 size)
    {
        if (Size == size)
            return;
        Size = size;
        foreach (var child in Node.Children)
            child.Rect?.Place();
        Resized?.Invoke();
    }
}
