using Wumbles.Shell;

namespace MVC_PortraitNavigation.Base;

/// <summary>Builds what all portrait screens have in common.</summary>
public static class PortraitPieces
{
    public static BackButton AddBackButton(this Node card, Vector2 at)
    {
        var drawings = card.Session.Get<Drawings>();
        var node = card.AddUi("Back", new(132), at);
        node.AddUiFill("Lip").Add(new UiImage { Sprite = drawings.Sprite(Art.Ui.RoundSky) });
        var arrow = node.AddUi("Arrow", new(74), new(0, 5));
        arrow.Add(new UiImage { Sprite = Art.Ui.ArrowLeft, CatchesTouches = false });
        node.Add(new PressedByEscape());
        return node.Add(new BackButton { ArrowTransform = arrow, InitialDirection = Direction.Left });
    }

    /// <summary>What dims the screen behind a window. It reaches to the edges of the program's own window.</summary>
    public static BackgroundOverlay AddOverlay(this Node window)
    {
        var overlay = FillsWindow.Add(window, "Overlay");
        return overlay.Add(new BackgroundOverlay
        {
            TargetImage = overlay.Add(new UiImage { Color = Color.Hex("#3A2A7800") }),
            ScaleOnPointerDown = false,
            ClickSound = Audio.GenericSoundName.None,
        });
    }

    /// <summary>Closed until it is shown.</summary>
    public static ConfirmationWindow AddConfirmationWindow(this Node front, string title, string message, string confirm, string close)
    {
        var (window, background, panel) = front.AddWindow("Confirmation");
        var closeButton = panel.AddPlateButton("Close", new(350, 150), ButtonColor.Tangerine, new(-195, -170), close, 70, isPill: true);
        closeButton.Node.Add(new PressedByEscape());
        return window.Add(new ConfirmationWindow
        {
            Background = background,
            TitleText = AddText(panel, title, 200, 76, 125, ButtonColor.Ink),
            MessageText = AddText(panel, message, 50, 54, 105, ButtonColor.PaleInk),
            CloseButton = closeButton,
            ConfirmButton = panel.AddPlateButton("Confirm", new(350, 150), ButtonColor.Leaf, new(195, -170), confirm, 70, isPill: true),
        });
    }

    /// <summary>Closed until it is shown.</summary>
    public static MessageWindow AddMessageWindow(this Node front, string close = "OK")
    {
        var (window, background, panel) = front.AddWindow("Message");
        var closeButton = panel.AddPlateButton("Close", new(380, 150), ButtonColor.Leaf, new(0, -170), close, 70, isPill: true);
        closeButton.Node.Add(new PressedByEscape());
        return window.Add(new MessageWindow
        {
            Background = background,
            TitleText = AddText(panel, "", 200, 76, 125, ButtonColor.Ink),
            MessageText = AddText(panel, "", 50, 50, 105, ButtonColor.PaleInk),
            CloseButton = closeButton,
        });
    }

    /// <summary>For a window of another kind. Closed until it is shown.</summary>
    public static (Node Window, BackgroundOverlay Background, Node Panel) AddWindow(this Node front, string name, float height = 660)
    {
        var window = front.AddUiFill(name);
        window.Active = false;
        var background = window.AddOverlay();
        var panel = window.AddUi("Panel", new(900, height));
        panel.Add(new UiImage { Sprite = Art.Ui.PanelRound });
        window.Add(new PopsUp { Panel = panel });
        return (window, background, panel);
    }

    public static Label AddWindowText(this Node panel, string text, float y, float size) =>
        AddText(panel, text, y, size, size > 60 ? 125 : 105, size > 60 ? ButtonColor.Ink : ButtonColor.PaleInk);

    private static Label AddText(Node panel, string text, float y, float size, float weight, Color color) =>
        panel.AddUi("Text", new(760, size * 2.6f), new(0, y)).Add(new Label { Text = text, Size = size, MinSize = size / 2, Weight = weight, Color = color });
}
