using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// The frame of an object of the user interface, in virtual pixels. Its corners hang on points of the frame above,
/// the anchors, given from (0, 0), lower left, to (1, 1). Moving the object itself moves its <see cref="Offset"/>.
/// </summary>
public sealed class UiRect
{
    private Vector2 anchorMin = new(0.5f, 0.5f);
    private Vector2 anchorMax = new(0.5f, 0.5f);
    private Vector2 pivot = new(0.5f, 0.5f);
    private Vector2 sizeDelta = new(100, 100);
    private Vector2 anchorPoint; // where the offset counts from, in the units of the object above
    private UiRect? placedIn;

    public UiRect(Node node)
    {
        Node = node;
        Place(default);
    }

    public Node Node { get; }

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
        set
        {
            if (pivot == value)
                return;
            Set(ref pivot, value);
            PlaceChildren(); // they count from it
        }
    }

    /// <summary>From the anchors' middle (at the pivot's share) to the pivot.</summary>
    public Vector2 Offset
    {
        get => Node.Position.XY() - (Above == placedIn ? anchorPoint : FindAnchorPoint());
        set
        {
            if (Above != placedIn)
                Place();
            Node.Position = (anchorPoint + value).WithZ(Node.Z);
        }
    }

    /// <summary>The size, less the distance between the anchors: the whole size where both are one point.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Set(ref sizeDelta, value);
    }

    /// <summary>From the lower anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => Offset - sizeDelta * pivot;
        set => SetCorners(value, OffsetMax);
    }

    /// <summary>From the upper anchor to the upper right corner: negative values lie inside.</summary>
    public Vector2 OffsetMax
    {
        get => Offset + sizeDelta * (Vector2.One - pivot);
        set => SetCorners(OffsetMin, value);
    }

    /// <summary>The size after layout.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>On: rows, columns and grids leave it where it is, as a background wants.</summary>
    public bool IgnoresLayout
    {
        get;
        set
        {
            field = value;
            Node.Session.LayoutChanged();
        }
    }

    /// <summary>The frame in the object's own units: the pivot is (0, 0).</summary>
    public Rect Local => new(-pivot.X * Size.X, -pivot.Y * Size.Y, Size.X, Size.Y);

    /// <summary>The frame on the screen.</summary>
    public Rect OnScreen => Local.Transform(Node.WorldMatrix);

    /// <param name="point">On the screen, or in the world for a canvas there.</param>
    public bool Contains(Vector2 point) =>
        Node.WorldMatrix.GetDeterminant() != 0 && Local.Contains(Node.ToLocal(point.WithZ(0)).XY());

    /// <summary>The size changed.</summary>
    public event Action? Resized;

    public void SetSize(float width, float height) => SizeDelta = new Vector2(width, height) - Stretch;

    /// <summary>Anchors both corners at one point.</summary>
    public void AnchorAt(Vector2 point)
    {
        AnchorMin = point;
        AnchorMax = point;
    }

    private Vector2 Stretch => Above is { } above ? (anchorMax - anchorMin) * above.Size : default;

    private UiRect? Above => Node.Parent?.Rect;

    private void SetCorners(Vector2 min, Vector2 max)
    {
        var offset = min + (max - min) * pivot;
        SizeDelta = max - min;
        Offset = offset;
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        var offset = Offset;
        field = value;
        Node.Session.LayoutChanged();
        Place(offset);
    }

    /// <summary>Hangs it into the frame above, if it came from another.</summary>
    internal void PlaceIfMoved()
    {
        if (Above != placedIn)
            Place();
    }

    /// <summary>Works out size and place from the frame above.</summary>
    internal void Place() => Place(Offset);

    private void Place(Vector2 offset)
    {
        placedIn = Above;
        if (placedIn == null)
        {
            var screen = Node.Get<Canvas>() is { IsOnScreen: true };
            if (screen)
            {
                pivot = default;
                Node.Position = default;
            }
            SetSizeTo(screen ? Node.Session.Screen.Size : sizeDelta);
            return;
        }
        anchorPoint = FindAnchorPoint();
        Node.Position = (anchorPoint + offset).WithZ(Node.Z);
        SetSizeTo((anchorMax - anchorMin) * placedIn.Size + sizeDelta);
    }

    private Vector2 FindAnchorPoint() =>
        Above is { } above ? (anchorMin + (anchorMax - anchorMin) * pivot - above.pivot) * above.Size : default;

    private void SetSizeTo(Vector2 size)
    {
        if (Size == size)
            return;
        Size = size;
        PlaceChildren();
        Node.Session.LayoutChanged();
        Resized?.Invoke();
    }

    private void PlaceChildren()
    {
        for (var i = 0; i < Node.Children.Count; i++)
            Node.Children[i].Rect?.Place();
    }
}
