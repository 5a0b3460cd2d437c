namespace Activities.Tracing;

/// <summary>Lies over the game while a child looks through the collection.</summary>
public sealed class TracingScrollMenuPanelController : CircularScrollMenuPanelControllerBase<TracingScrollMenuController>
{
    private const float CardDistance = 400;
    private const float AngleSpacing = 4;
    private const float Radius = CardDistance / (AngleSpacing * Maths.DegreesToRadians);

    public static TracingScrollMenuPanelController Add(Node scene, IReadOnlyList<TracingScrollMenuItemData> items, MenuDrivenActivityProgressSaver progress)
    {
        var frame = LevelWheelFrame.Add(scene, Radius);
        return frame.Canvas.Add(new TracingScrollMenuPanelController
        {
            Panel = frame.Panel,
            ClosePanelButton = frame.ClosePanelButton,
            ScrollController = frame.Wheel.Add(new TracingScrollMenuController
            {
                ScrollMenuItemDataList = items,
                ProgressSaver = progress,
                ItemPrefab = TracingScrollMenuItem.Add,
                Radius = Radius,
                AngleSpacing = AngleSpacing,
                MaxItemScale = 1.45f,
                MinItemScale = 0.35f,
                DragStrengthModifier = 0.011f,
                DragReleaseStrengthModifier = 0.7f,
            }),
        });
    }
}
