using Utility;
using Wumbles;
using Wumbles.Shell;

namespace Activities.Tracing;

/// <summary>Lies over the game while a child looks through the collection.</summary>
public sealed class TracingScrollMenuPanelController : CircularScrollMenuPanelControllerBase<TracingScrollMenuController>
{
    private const float CardDistance = 400;
    private const float AngleSpacing = 4;
    private const float Radius = CardDistance / (AngleSpacing * Maths.DegreesToRadians);

    public bool IsOpen => Panel.Active;

    public static TracingScrollMenuPanelController Add(Node scene, IReadOnlyList<TracingCollectionGenericData> collections, MenuDrivenActivityProgressSaver progress)
    {
        var canvas = scene.AddCanvas("Collection", order: 15, showsSurroundings: true);
        var panel = canvas.AddUiFill("Panel");
        panel.Active = false;
        var dimmer = FillsWindow.Add(panel, "Dimmer").Add(new UiImage { Color = Color.Hex("#5B49A8") });
        // The wheel's middle is far below the screen; all of the screen turns it.
        var wheel = panel.AddUi("Wheel", new(2 * Radius + 1500));
        wheel.Add(new UiImage { Color = Color.Clear });
        panel.Add(new CollectionCurtain { Dimmer = dimmer, Wheel = wheel });
        var close = panel.AddUi("Close", new(128, 128), at: new(-94, -82), anchor: new(1, 1));
        close.Add(new UiImage { Sprite = Art.Ui.ButtonClose });
        return canvas.Add(new TracingScrollMenuPanelController
        {
            Panel = panel,
            ClosePanelButton = close.Add(new AnimatableButton()),
            ScrollController = wheel.Add(new TracingScrollMenuController
            {
                Collections = collections,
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
