namespace Wumbles.Engine;

public sealed partial class Session
{
    private bool layoutChanged;

    internal void LayoutChanged() => layoutChanged = true;

    /// <summary>Arranges rows, columns and grids. Frames alone are always in place.</summary>
    private void Layout()
    {
        if (!layoutChanged)
            return;
        layoutChanged = false;
    }
}
