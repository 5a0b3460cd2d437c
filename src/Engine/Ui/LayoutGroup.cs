using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Arranges the frames of the objects directly below its own. Settles within the step.</summary>
public abstract class LayoutGroup : Component, IPreferredSize
{
    private readonly List<UiRect> items = [];
    private Edges padding;
    private Vector2 align = new(0.5f, 0.5f);
    private bool fitsWidth;
    private bool fitsHeight;

    public Edges Padding { get => padding; set => Set(ref padding, value); }

    /// <summary>Where the children gather when there is room to spare: (0, 0) is lower left, (1, 1) upper right.</summary>
    public Vector2 Align { get => align; set => Set(ref align, value); }

    /// <summary>Makes its own frame as wide as its content.</summary>
    public bool FitsWidth { get => fitsWidth; set => Set(ref fitsWidth, value); }

    public bool FitsHeight { get => fitsHeight; set => Set(ref fitsHeight, value); }

    public Vector2 PreferredSize
    {
        get
        {
            ListItems();
            return Measure(items) + padding.Size;
        }
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        if (Node != null)
            Session.LayoutChanged();
    }

    protected internal override void OnEnabled() => Session.AddLayout(this);

    protected internal override void OnDisabled() => Session.RemoveLayout(this);

    /// <summary>The room that the items take, without padding.</summary>
    protected abstract Vector2 Measure(IReadOnlyList<UiRect> items);

    /// <param name="room">Inside the padding, in the units of this object.</param>
    protected abstract void Arrange(IReadOnlyList<UiRect> items, Rect room);

    /// <summary>At once, for those who can't wait for the step's end.</summary>
    public void Arrange()
    {
        if (Node.Rect is not { } frame)
            throw new InvalidOperationException($"{this} needs a frame: add its object with {nameof(UiNodes.AddUi)}.");
        ListItems();
        if (fitsWidth || fitsHeight)
        {
            var size = Measure(items) + padding.Size;
            frame.SetSize(fitsWidth ? size.X : frame.Size.X, fitsHeight ? size.Y : frame.Size.Y);
        }
        var local = frame.Local;
        Arrange(items, new(local.X + padding.Left, local.Y + padding.Bottom, local.Width - padding.Size.X, local.Height - padding.Size.Y));
    }

    private void ListItems()
    {
        items.Clear();
        var children = Node.Children;
        for (var i = 0; i < children.Count; i++)
        {
            if (children[i] is { Active: true, Rect: { IgnoresLayout: false } rect })
                items.Add(rect);
        }
    }

    /// <summary>Puts a frame's lower left corner at a point of this object's units.</summary>
    protected static void Put(UiRect item, Vector2 corner)
    {
        var place = corner + item.Size * item.Pivot;
        if (Vector2.DistanceSquared(item.Node.Position.XY(), place) > 1e-6f)
            item.Node.Position = place.WithZ(item.Node.Z);
    }
}
