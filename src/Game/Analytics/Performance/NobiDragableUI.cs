/*
 * Moves a window with the pointer and stacks its child nodes. A click on the button flips the
 * state, lets the subclass resize its rows in OnExpand or OnCollapse, and then lays everything out
 * again.
 */
namespace Wumbles.Analytics.Performance;

/// <summary>A small window that can be moved, and unfolded by its button. What it holds lies from top to bottom.</summary>
public abstract class NobiDragableUI : Component, IDragHandler
{
    private const string EXPAND_TEXT = "Expand";
    private const string COLLAPSE_TEXT = "Collapse";
    private const float Margin = 50;

    private Vector3 offset;
    private bool expanded;

    public required UiButton expandCollapseButton { get; init; }
    public required Label expandCollapseButtonText { get; init; }

    public void ExpandCollapse()
    {
        expanded = !expanded;
        expandCollapseButtonText.Text = expanded ? COLLAPSE_TEXT : EXPAND_TEXT;
        if (expanded)
            OnExpand();
        else
            OnCollapse();
        // Has to follow the hooks, because it reads the heights they have just changed.
        Arrange();
    }

    public virtual void OnDragged(PointerEvent pointer) => Node.WorldPosition = pointer.Position.WithZ(0) + offset;

    /// <summary>
    /// Keeps the distance from pointer to window, so that the window doesn't jump to the pointer
    /// when dragging begins.
    /// </summary>
    public virtual void OnDragBegan(PointerEvent pointer) => offset = Node.WorldPosition - pointer.Start.WithZ(0);

    public void OnDragEnded(PointerEvent pointer)
    {
    }

    protected virtual void OnExpand()
    {
    }

    protected virtual void OnCollapse()
    {
    }

    protected override void OnCreated()
    {
        expandCollapseButton.Clicked += ExpandCollapse;
        Arrange();
    }

    private void Arrange()
    {
        // Three rows of 50 get the offsets -25, -75 and -125, and the window becomes 200 high.
        // Each child needs a Rect.
        var height = Margin / 2;
        foreach (var row in Node.Children)
        {
            row.Rect!.Offset = new(0, -height);
            height += row.Rect.Size.Y;
        }
        Node.Rect!.SetSize(Node.Rect.Size.X, height + Margin / 2);
    }
}
