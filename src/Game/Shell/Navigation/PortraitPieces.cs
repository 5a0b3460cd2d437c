/*
 * Puts together back buttons and the windows for messages, questions and warnings. Every window
 * starts in AddWindow, which makes a switched-off node with overlay, panel and spring; the caller
 * then fills the panel and adds the component that runs it. Keys are tied to buttons by PressedBy,
 * and pieces that need another place on a lying screen are given it through LyingLayout.
 */
using Wumbles.Shell;

namespace MVC_PortraitNavigation.Base;

/// <summary>Builds what all screens for grown-ups have in common.</summary>
public static class PortraitPieces
{
    public static BackButton AddBackButton(this Node card, Vector2 at)
    {
        var drawings = card.Session.Get<Drawings>();
        var node = card.AddUi("Back", new(132), at);
        node.AddUiFill("Lip").Add(new UiImage { Sprite = drawings.Sprite(Art.Ui.RoundSky) });
        var arrow = node.AddUi("Arrow", new(74), new(0, 5));
        arrow.Add(new UiImage { Sprite = Art.Ui.ArrowLeft, CatchesTouches = false });
        node.Add(new PressedByKey { Key = Key.Escape });
        // AtTop changes the piece that was added last, so it has to follow Put directly.
        LyingLayout.Of(card).Put(node, 86, 43, 132, 132).AtTop();
        return node.Add(new BackButton { ArrowTransform = arrow, InitialDirection = Direction.Left });
    }

    /// <summary>What dims the screen behind a window. It reaches to the edges of the program's own window.</summary>
    public static BackgroundOverlay AddOverlay(this Node window)
    {
        // The colour starts with an alpha of 00. The overlay gets the image as its target and is
        // switched on and off by the window.
        var overlay = FillsWindow.Add(window, "Overlay");
        return overlay.Add(new BackgroundOverlay
        {
            TargetImage = overlay.Add(new UiImage { Color = Color.Hex("#3A2A7800") }),
            ScaleOnPointerDown = false,
            ClickSound = Audio.GenericSoundName.None,
        });
    }

    /// <summary>For a question that may be answered either way. Closed until it is shown.</summary>
    public static ConfirmationWindow AddConfirmationWindow(this Node front, string title, string message, string confirm, string close, ButtonColor? closeColor = null)
    {
        // The window is still switched off here, so its component is complete, with texts and
        // buttons, before it is first enabled.
        var (window, background, panel) = front.AddWindow("Confirmation");
        return window.Add(new ConfirmationWindow
        {
            Background = background,
            TitleText = AddText(panel, title, 200, 76, 125, ButtonColor.Ink),
            MessageText = AddText(panel, message, 50, 54, 105, ButtonColor.SoftInk),
            CloseButton = panel.AddPlateButton("Close", new(350, 150), closeColor ?? ButtonColor.Tangerine, new(-195, -170), close, 70, isPill: true).PressedBy(Key.Escape),
            ConfirmButton = panel.AddPlateButton("Confirm", new(350, 150), ButtonColor.Leaf, new(195, -170), confirm, 70, isPill: true).PressedBy(Key.Enter),
        });
    }

    /// <summary>For what can't be undone: its red button has to be meant. Closed until it is shown.</summary>
    public static WarningWindow AddWarningWindow(this Node front)
    {
        // Higher than the usual 660, as picture, title, message and loss stand above each other
        // when the screen is upright.
        var (window, background, panel) = front.AddWindow("Warning", 940);
        var picture = panel.AddUi("Picture", new(186), new(0, 310));
        var title = AddText(panel, "", 160, 80, 125, ButtonColor.Ink);
        var message = AddText(panel, "", 30, 52, 105, ButtonColor.SoftInk);
        var loss = AddText(panel, "", -105, 48, 115, ButtonColor.Warning);
        loss.HasTags = false;
        // Enter and Escape both go back. The confirm button has no key, so from the keyboard it
        // has to be reached with Tab first.
        var back = panel.AddPlateButton("Close", new(380, 160), ButtonColor.Sky, new(-200, -290), "Back", 72, isPill: true).PressedBy(Key.Escape).PressedBy(Key.Enter);
        var confirm = panel.AddPlateButton("Confirm", new(380, 160), ButtonColor.Tomato, new(200, -290), "Delete", 72, isPill: true);
        // Set records the present place as the upright one, so the pieces must be built and placed
        // before this. Lying, the picture goes to the left with the texts beside it, and the
        // buttons, 466 wide around -241 and 241, leave 16 between them.
        LyingLayout.Of(window)
            .Set(panel, Vector2.Zero, new(1116, 692))
            .Set(picture, new(-360, 90))
            .Set(title.Node, new(114, 204), new(660, 110), align: TextAlign.Left)
            .Set(message.Node, new(114, 66), new(660, 150), align: TextAlign.Left)
            .Set(loss.Node, new(114, -46), new(660, 70), align: TextAlign.Left)
            .Set(back.Node, new(-241, -190), new(466, 160))
            .Set(confirm.Node, new(241, -190), new(466, 160));
        return window.Add(new WarningWindow
        {
            Background = background,
            Picture = picture.Add(new UiImage { KeepsProportions = true }),
            TitleText = title,
            MessageText = message,
            LossText = loss,
            CloseButton = back,
            ConfirmButton = confirm,
        });
    }

    /// <summary>Closed until it is shown.</summary>
    public static MessageWindow AddMessageWindow(this Node front, string close = "OK")
    {
        var (window, background, panel) = front.AddWindow("Message");
        // With a single button there is nothing to choose, so both keys press it.
        return window.Add(new MessageWindow
        {
            Background = background,
            TitleText = AddText(panel, "", 200, 76, 125, ButtonColor.Ink),
            MessageText = AddText(panel, "", 50, 50, 105, ButtonColor.SoftInk),
            CloseButton = panel.AddPlateButton("Close", new(380, 150), ButtonColor.Leaf, new(0, -170), close, 70, isPill: true).PressedBy(Key.Escape).PressedBy(Key.Enter),
        });
    }

    /// <summary>For a window of another kind. Closed until it is shown.</summary>
    public static (Node Window, BackgroundOverlay Background, Node Panel) AddWindow(this Node front, string name, float height = 660)
    {
        var window = front.AddUiFill(name);
        // Switched off before anything is added, so PopsUp and the window's own component wait for
        // the first showing to be enabled.
        window.Active = false;
        // Added before the panel, so that the panel lies over it and gets the touches meant for
        // its buttons.
        var background = window.AddOverlay();
        var panel = window.AddUi("Panel", new(900, height));
        panel.Add(new UiImage { Sprite = Art.Ui.PanelRound });
        window.Add(new PopsUp { Panel = panel });
        return (window, background, panel);
    }

    /// <summary>
    /// The size decides the style: above 60 it is a title in one line, else softer text with room
    /// for three. Size 50 gives a height of 50 * (3 * 1.2 + 0.3) = 195.
    /// </summary>
    public static Label AddWindowText(this Node panel, string text, float y, float size) =>
        AddText(panel, text, y, size, size > 60 ? 125 : 105, size > 60 ? ButtonColor.Ink : ButtonColor.SoftInk, lines: 3);

    /// <summary>
    /// Returns the same button, so calls can be chained: each adds one more key and leaves the
    /// earlier ones.
    /// </summary>
    public static AnimatableButton PressedBy(this AnimatableButton button, Key key)
    {
        button.Node.Add(new PressedByKey { Key = key });
        return button;
    }

    // A title has one line: a second one would run into the text.
    private static Label AddText(Node panel, string text, float y, float size, float weight, Color color, int lines = 2) =>
        panel.AddUi("Text", new(760, size * (1.2f * (size > 60 ? 1 : lines) + 0.3f)), new(0, y)).Add(new Label { Text = text, Size = size, MinSize = size / 2, Weight = weight, Color = color });
}
