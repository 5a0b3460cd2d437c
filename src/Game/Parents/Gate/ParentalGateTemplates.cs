/*
 * Builds the whole gate in code: overlay, panel, question with its four boxes, keypad and cross.
 * Both orientations share Add and differ only in sizes and places. The popup and its keys need
 * each other, so the popup first gets an empty list of keys, which AddKeys then fills while
 * connecting each key to the popup.
 */
using System.Globalization;
using MVC_PortraitNavigation.Base;

namespace Subscription.ParentalGate;

/// <summary>Builds the gate for both shapes of the screen.</summary>
public static class ParentalGateTemplates
{
    private const string Title = "For grown-ups";
    private const string Question = "What year\nwere you born?";

    /// <summary>
    /// The question stands left of the middle and the keypad right of it.
    /// </summary>
    public static SubscriptionParentalGatePopup AddLandscape(Node parent) => Add(parent, new(1474, 892), new(-319, 0), new(344, 4), 1);

    /// <summary>
    /// The question stands above the keypad, whose keys are 1.12 times as large.
    /// </summary>
    public static SubscriptionParentalGatePopup AddPortrait(Node parent) => Add(parent, new(940, 1640), new(0, 430), new(0, -330), 1.12f);

    /// <param name="head">The middle of the question.</param>
    /// <param name="keys">The middle of the keypad.</param>
    private static SubscriptionParentalGatePopup Add(Node parent, Vector2 size, Vector2 head, Vector2 keys, float keySize)
    {
        var canvas = parent.AddCanvas("ParentalGate", showsSurroundings: true);
        canvas.Add(new UsesKeyboard());
        var group = canvas.Add(new UiGroup());
        var background = canvas.AddOverlay();
        // The scale that fits the screen sits on this node, one above the Holder that the popup
        // gets, so the two can be changed independently.
        var middle = canvas.AddUiFill("Middle").AddUi("Place", Vector2.Zero);
        middle.Add(new FitsScreen { Size = size });
        var holder = middle.AddUi("Holder", size);
        holder.Add(new UiImage { Sprite = Art.Ui.PanelRound });

        var text = holder.AddUi("Question", new(640, 700), head);
        text.AddUi("Lock", new(180), new(0, 262)).Add(new UiImage { Sprite = Art.Ui.Lock });
        text.AddUi("Title", new(640, 110), new(0, 112)).Add(new Label { Text = Title, Size = 84, MinSize = 60, Weight = 130, Color = ButtonColor.Ink });
        text.AddUi("Text", new(660, 150), new(0, -28)).Add(new Label { Text = Question, Size = 54, MinSize = 40, Weight = 105, LineSpacing = 1.3f, Color = ButtonColor.SoftInk });
        var boxes = text.AddUi("Boxes", new(640, 160), new(0, -204));
        // Centres at -204, -68, 68 and 204, so boxes 120 wide stand evenly around the middle with
        // gaps of 16. Their number must match the popup's year length, as digits beyond the last
        // box wouldn't be shown.
        var display = new ParentalGateInputDisplayController([.. Enumerable.Range(0, 4).Select(i => AddBox(boxes, new(-204 + i * 136, 0)))]);

        var pad = holder.AddUi("Keys", new(600, 760), keys);
        // The popup keeps this very list, so it must be filled, not replaced.
        var digits = new List<AnimatableButton>();
        var popup = canvas.Add(new SubscriptionParentalGatePopup
        {
            RootCanvas = canvas.Get<Canvas>()!,
            RootCanvasGroup = group,
            Holder = holder,
            BackgroundOverlay = background,
            InputDisplayController = display,
            DigitKeys = digits,
        });
        AddKeys(pad, popup, digits, keySize);
        var close = holder.AddRoundButton("Close", Art.Ui.ButtonClose, 124, new(-34, -34), Vector2.One).PressedBy(Key.Escape);
        close.OnClick += popup.Close;
        return popup;
    }

    /// <summary>
    /// The inner box is inset by 8 and its radius is 8 smaller, which keeps the rim even around the
    /// corners. Dot and label share the middle, as the view shows just one of them at a time.
    /// </summary>
    private static ParentalGateInputDisplayView AddBox(Node parent, Vector2 at)
    {
        var box = parent.AddUi("Digit", new(120, 140), at);
        box.Add(new UiImage { Color = Color.Hex("#E3C8A4"), Radius = 38 });
        box.AddUiFill("Inside", 8).Add(new UiImage { Color = Color.White, Radius = 30 });
        var dot = box.AddUi("Dot", new(26)).Add(new UiImage { Color = Color.Hex("#E5C9A4"), Radius = 13 });
        return new(dot, box.AddUiFill("Text").Add(new Label { Size = 92, Weight = 125, Color = ButtonColor.Ink }));
    }

    private static void AddKeys(Node pad, SubscriptionParentalGatePopup popup, List<AnimatableButton> digits, float size)
    {
        // Must run upwards from 0, because the popup finds a typed digit's key by its index in the
        // list.
        for (var digit = 0; digit <= 9; digit++)
        {
            // A copy for each key: the lambdas would share the loop's variable, and every key
            // would append 10.
            var number = digit;
            var key = AddKey(pad, digit == 0 ? 10 : digit - 1, ButtonColor.Sky, size, digit.ToString(CultureInfo.InvariantCulture)); // 0 below the 8
            key.OnClick += () => popup.AppendNumber(number);
            digits.Add(key);
        }
        // Right of the 0; place 9, to its left, stays empty. It has no text because a picture goes
        // on its face.
        var erase = AddKey(pad, 11, ButtonColor.Tangerine, size, "").PressedBy(Key.Backspace);
        PlateButtons.FaceOf(erase).AddUi("Picture", new(92)).Add(new UiImage { Sprite = Art.Ui.Erase });
        erase.OnClick += popup.RemoveLastCharacter;
    }

    /// <summary>
    /// Places count from the top left in rows of three. Place 0 is at (-186, 264); place 10 is in
    /// column 1 of row 3, so at (0, 264 - 3 * 176) = (0, -264). The factor applies to keys and
    /// distances alike, so the gaps grow along.
    /// </summary>
    private static AnimatableButton AddKey(Node pad, int place, ButtonColor color, float size, string text) =>
        pad.AddPlateButton($"Key {text}", new Vector2(166, 158) * size, color, new Vector2((place % 3 - 1) * 186, 264 - place / 3 * 176) * size, text, 88);

    /// <summary>A window may be pulled into another shape while the gate stands in it.</summary>
    private sealed class FitsScreen : FollowsWindow
    {
        public required Vector2 Size { get; init; }

        protected override void Fit()
        {
            // The scarcer direction decides, and nothing grows beyond its built size. A window of
            // 737 by 892 gives the landscape panel of 1474 by 892 shares of 0.5 and 1, so it is
            // halved.
            var share = Session.Screen.Size / Size;
            Node.Scale = new(MathF.Min(1, MathF.Min(share.X, share.Y)));
        }
    }
}
