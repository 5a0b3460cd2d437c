namespace Wumbles.Engine;

public sealed partial class Session
{
    // Text that breaks anew in a narrower column makes the column higher, and so on up: a few rounds settle all that
    // can be settled.
    private const int MostLayoutRounds = 6;

    private readonly List<(Component Component, int Depth)> layouts = [];
    private bool layoutChanged;
    private int arrangedVersion = -1;

    internal void LayoutChanged() => layoutChanged = true;

    internal void AddLayout(Component component)
    {
        layouts.Add((component, 0));
        arrangedVersion = -1;
    }

    internal void RemoveLayout(Component component) => layouts.RemoveAll(layout => layout.Component == component);

    /// <summary>Arranges rows, columns and grids. Frames alone are always in place.</summary>
    private void Layout()
    {
        if (arrangedVersion != TreeVersion)
        {
            arrangedVersion = TreeVersion;
            layoutChanged = true;
            PlaceMoved(Scene);
            PlaceMoved(Kept);
            SortLayouts();
        }
        for (var round = 0; layoutChanged && round < MostLayoutRounds; round++)
        {
            layoutChanged = false;
            for (var i = 0; i < layouts.Count; i++)
                Arrange(layouts[i].Component);
        }
        layoutChanged = false;
    }

    private static void Arrange(Component component)
    {
        try
        {
            if (component is LayoutGroup group)
                group.Arrange();
            else if (component is FitContent fit)
                fit.Fit();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, component.ToString());
            component.IsEnabled = false;
        }
    }

    /// <summary>The deepest first: a row must know how large its cards are.</summary>
    private void SortLayouts()
    {
        for (var i = 0; i < layouts.Count; i++)
        {
            var depth = 0;
            for (var node = layouts[i].Component.Node; node != null; node = node.Parent)
                depth++;
            layouts[i] = (layouts[i].Component, depth);
        }
        layouts.Sort(static (a, b) => b.Depth.CompareTo(a.Depth));
    }

    private static void PlaceMoved(Node node)
    {
        node.Rect?.PlaceIfMoved();
        for (var i = 0; i < node.Children.Count; i++)
            PlaceMoved(node.Children[i]);
    }
}
