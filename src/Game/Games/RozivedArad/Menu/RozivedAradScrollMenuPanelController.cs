namespace Activities.RozivedArad;

/// <summary>Lies over the game while a child looks through the letters.</summary>
public sealed class RozivedAradScrollMenuPanelController : CircularScrollMenuPanelControllerBase<RozivedAradScrollMenuController>
{
    private const float EggDistance = 430;
    private const float AngleSpacing = 7;
    private const float Radius = EggDistance / (AngleSpacing * Maths.DegreesToRadians);

    public static RozivedAradScrollMenuPanelController Add(Node scene, MenuDrivenActivityProgressSaver progress)
    {
        var frame = LevelWheelFrame.Add(scene, Radius);
        return frame.Canvas.Add(new RozivedAradScrollMenuPanelController
        {
            Panel = frame.Panel,
            ClosePanelButton = frame.ClosePanelButton,
            ScrollController = frame.Wheel.Add(new RozivedAradScrollMenuController
            {
                DataList = RozivedAradLevelDataset.GetScrollMenuItemData(),
                ProgressSaver = progress,
                ItemPrefab = RozivedAradScrollMenuItem.Add,
                Radius = Radius,
                AngleSpacing = AngleSpacing,
                MaxItemScale = 1.6f,
                MinItemScale = 0.1f,
                DragStrengthModifier = 0.018f,
                DragReleaseStrengthModifier = 1.1f,
            }),
        });
    }
}
