using Wumbles.Shell;

namespace Activities;

/// <summary>What lies around a wheel of entries: a dark sheet over the game, and the button that takes it away.</summary>
/// <param name="Canvas">Carries all of it.</param>
/// <param name="Panel">Hidden until the wheel is asked for.</param>
/// <param name="Wheel">Its middle is far below the screen; all of the screen turns it.</param>
public sealed record LevelWheelFrame(Node Canvas, Node Panel, Node Wheel, AnimatableButton ClosePanelButton)
{
    /// <param name="radius">In virtual pixels, from the wheel's middle to its entries.</param>
    public static LevelWheelFrame Add(Node scene, float radius)
    {
        var canvas = scene.AddCanvas("Collection", order: 15, showsSurroundings: true);
        var panel = canvas.AddUiFill("Panel");
        panel.Active = false;
        var dimmer = FillsWindow.Add(panel, "Dimmer").Add(new UiImage { Color = Color.Hex("#5B49A8") });
        var wheel = panel.AddUi("Wheel", new(2 * radius + 1500));
        wheel.Add(new UiImage { Color = Color.Clear });
        panel.Add(new CollectionCurtain { Dimmer = dimmer, Wheel = wheel });
        var close = FillsWindow.Add(panel, "Corners", keepsSize: true).AddUi("Close", new(128, 128), at: new(-94, -82), anchor: new(1, 1));
        close.Add(new UiImage { Sprite = Art.Ui.ButtonClose });
        return new(canvas, panel, wheel, close.Add(new AnimatableButton()));
    }
}
