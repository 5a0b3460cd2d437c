namespace Wumbles.Engine;

/// <summary>
/// The ground of a user interface. On the screen, its units are virtual pixels from the lower left corner. In the
/// world it is drawn among the other things there, scaled like them.
/// </summary>
public sealed class Canvas : TreeRenderer
{
    public bool IsOnScreen { get; init; } = true;

    /// <summary>On: it is seen as far as the window goes, even if the scene below it ends with the screen.</summary>
    public bool ShowsSurroundings { get; init; }

    protected internal override void OnEnabled()
    {
        Session.ScreenChanged += FitScreen;
        FitScreen();
    }

    protected internal override void OnDisabled() => Session.ScreenChanged -= FitScreen;

    private void FitScreen() => Node.Rect?.Place();
}
