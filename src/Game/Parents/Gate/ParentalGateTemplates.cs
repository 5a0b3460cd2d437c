using MVC_PortraitNavigation.Base;

namespace Subscription.ParentalGate;

/// <summary>Builds the gate for both shapes of the screen.</summary>
public static class ParentalGateTemplates
{
    private const string Title = "For grown-ups";
    private const string Question = "In which year were you born?";

    public static SubscriptionParentalGatePopup AddLandscape(Node parent) => Add(parent, new(1460, 860), new(-330, 0), new(330, 4), 1);

    public static SubscriptionParentalGatePopup AddPortrait(Node parent) => Add(parent, new(940, 1640), new(0, 430), new(0, -320), 1.12f);

    /// <param name="head">The middle of the question.</param>
    /// <param name="keys">The middle of the keypad.</param>
    private static SubscriptionParentalGatePopup Add(Node parent, Vector2 size, Vector2 head, Vector2 keys, float keySize)
    {
        var canvas = parent.AddCanvas("ParentalGate", showsSurroundings: true);
        var group = canvas.Add(new UiGroup());
        var background = canvas.AddOverlay();
        var holder = canvas.AddUiFill("Middle").AddUi("Holder", size);
        holder.Add(new UiImage { Sprite = Art.Ui.PanelRound });

        var text = holder.AddUi("Question", new(640, 700), head);
        text.AddUi("Lock", new(190), new(0, 225)).Add(new UiImage { Sprite = Art.Ui.Lock });
        text.AddUi("Title", new(620, 110), new(0, 70)).Add(new Label { Text = Title, Size = 80, Weight = 130, Color = ButtonColor.Ink });
        text.AddUi("Text", new(620, 60), new(0, -28)).Add(new Label { Text = Question, Size = 44, MinSize = 30, Weight = 100, Color = ButtonColor.PaleInk });
        var boxes = Enumerable.Range(0, 4).Select(i => AddBox(text, new(-204 + i * 136, -170))).ToList();

        var popup = canvas.Add(new SubscriptionParentalGatePopup
        {
            RootCanvas = canvas.Get<Canvas>()!,
            RootCanvasGroup = group,
            Holder = holder,
            BackgroundOverlay = background,
            InputDisplayController = new(boxes),
        });
        AddKeys(holder.AddUi("Keys", new(600, 760), keys), popup, keySize);
        var close = holder.AddRoundButton("Close", Art.Ui.ButtonClose, 124, new(-34, -34), Vector2.One);
        close.Node.Add(new PressedByEscape());
        close.OnClick += popup.Close;
        return popup;
    }

    private static ParentalGateInputDisplayView AddBox(Node parent, Vector2 at)
    {
        var box = parent.AddUi("Digit", new(120, 140), at);
        box.Add(new UiImage { Sprite = Art.Ui.InputField });
        var dot = box.AddUi("Dot", new(26)).Add(new UiImage { Color = Color.Hex("#E5C9A4"), Radius = 13 });
        return new(dot, box.AddUiFill("Text").Add(new Label { Size = 92, Weight = 125, Color = ButtonColor.Ink }));
    }

    private static void AddKeys(Node pad, SubscriptionParentalGatePopup popup, float size)
    {
        for (var digit = 0; digit <= 9; digit++)
        {
            var number = digit;
            var place = digit == 0 ? 10 : digit - 1; // below the 8
            AddKey(pad, place, ButtonColor.Sky, size, digit.ToString(System.Globalization.CultureInfo.InvariantCulture)).OnClick += () => popup.AppendNumber(number);
        }
        var erase = AddKey(pad, 11, ButtonColor.Tangerine, size, "");
        PlateButtons.FaceOf(erase).AddUi("Picture", new(92)).Add(new UiImage { Sprite = Art.Ui.Erase });
        erase.OnClick += popup.RemoveLastCharacter;
    }

    private static AnimatableButton AddKey(Node pad, int place, ButtonColor color, float size, string text) =>
        pad.AddPlateButton($"Key {text}", new Vector2(166, 160) * size, color, new Vector2((place % 3 - 1) * 186, 276 - place / 3 * 180) * size, text, 88);
}
