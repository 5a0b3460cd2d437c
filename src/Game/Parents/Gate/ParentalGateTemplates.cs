using System.Globalization;
using MVC_PortraitNavigation.Base;
using Wumbles.Parents;

namespace Subscription.ParentalGate;

/// <summary>Builds the gate for both shapes of the screen.</summary>
public static class ParentalGateTemplates
{
    private const string Title = "For grown-ups";
    private const string Question = "What year\nwere you born?";
    private const float GuestHeight = 250;

    public static SubscriptionParentalGatePopup AddLandscape(Node parent) => Add(parent, new(1474, 892), new(-319, 0), new(344, 4), 1, drop: 70);

    public static SubscriptionParentalGatePopup AddPortrait(Node parent) => Add(parent, new(940, 1640), new(0, 430), new(0, -330), 1.12f, drop: 40);

    /// <param name="head">The middle of the question.</param>
    /// <param name="keys">The middle of the keypad.</param>
    /// <param name="drop">How much lower than the middle it stands, to leave room for who looks over it.</param>
    private static SubscriptionParentalGatePopup Add(Node parent, Vector2 size, Vector2 head, Vector2 keys, float keySize, float drop)
    {
        var canvas = parent.AddCanvas("ParentalGate", showsSurroundings: true);
        canvas.Add(new UsesKeyboard());
        var group = canvas.Add(new UiGroup());
        var background = canvas.AddOverlay();
        var middle = canvas.AddUiFill("Middle").AddUi("Place", Vector2.Zero, new(0, -drop));
        middle.Add(new FitsScreen { Size = size + new Vector2(0, 2 * drop) });
        var edge = new Vector2(head.X, size.Y / 2 - 8);
        var guest = middle.AddUi("Guest", Vector2.Zero, edge - new Vector2(0, 0.27f * GuestHeight)).AddUiWumble("Wumble", WumbleSkins.OrangeFluff, height: GuestHeight).Node;
        var holder = middle.AddUi("Holder", size);
        holder.Add(new UiImage { Sprite = Art.Ui.PanelRound });
        var paws = Paper.AddPaws(holder, WumbleSkins.OrangeFluff, edge, GuestHeight);

        var text = holder.AddUi("Question", new(640, 700), head);
        var padlock = text.AddUi("Lock", new(180), new(0, 262));
        padlock.Add(new UiImage { Sprite = Art.Ui.Lock });
        text.AddUi("Title", new(640, 110), new(0, 112)).Add(new Label { Text = Title, Size = 84, MinSize = 60, Weight = 130, Color = ButtonColor.Ink });
        var words = text.AddUi("Text", new(660, 150), new(0, -28)).Add(new Label { Text = Question, Size = 54, MinSize = 40, Weight = 105, LineSpacing = 1.3f, Color = ButtonColor.SoftInk });
        var boxes = text.AddUi("Boxes", new(640, 160), new(0, -204));
        var display = new ParentalGateInputDisplayController([.. Enumerable.Range(0, 4).Select(i => AddBox(boxes, new(-204 + i * 136, 0)))]);

        var pad = holder.AddUi("Keys", new(600, 760), keys);
        var digits = new List<AnimatableButton>();
        var popup = canvas.Add(new SubscriptionParentalGatePopup
        {
            RootCanvas = canvas.Get<Canvas>()!,
            RootCanvasGroup = group,
            Holder = holder,
            BackgroundOverlay = background,
            InputDisplayController = display,
            DigitKeys = digits,
            StrayDigits = AddStrayDigits(parent, size, keys, keySize, drop),
            Refusal = canvas.Add(new GateRefusal { Words = words, Lock = padlock, Question = Question, Boxes = boxes, Keys = pad.Add(new UiGroup { FadesAsOne = true }), Display = display, Guest = guest, Paws = paws }),
        });
        AddKeys(pad, popup, digits, keySize);
        var close = holder.AddRoundButton("Close", Art.Ui.ButtonClose, 124, new(-34, -34), Vector2.One).PressedBy(Key.Escape);
        close.OnClick += popup.Close;
        return popup;
    }

    private static StrayDigits AddStrayDigits(Node parent, Vector2 size, Vector2 keys, float keySize, float drop)
    {
        var canvas = parent.AddCanvas("StrayDigits", SubscriptionUtils.CanvasSortOrder++, showsSurroundings: true);
        canvas.Active = false;
        var middle = canvas.AddUiFill("Middle").AddUi("Place", Vector2.Zero, new(0, -drop));
        middle.Add(new FitsScreen { Size = size + new Vector2(0, 2 * drop) });
        var pad = middle.AddUi("Keys", new Vector2(600, 760) * keySize, keys);
        pad.Add(new UiImage { Color = Color.Clear });
        return pad.Add(new StrayDigits { Canvas = canvas.Get<Canvas>()! });
    }

    private static ParentalGateInputDisplayView AddBox(Node parent, Vector2 at)
    {
        var box = parent.AddUi("Digit", new(120, 140), at);
        var frame = box.Add(new UiImage { Color = ParentalGateInputDisplayView.FrameColor, Radius = 38 });
        box.AddUiFill("Inside", 8).Add(new UiImage { Color = Color.White, Radius = 30 });
        var dot = box.AddUi("Dot", new(26)).Add(new UiImage { Color = Color.Hex("#E5C9A4"), Radius = 13 });
        return new(frame, dot, box.AddUiFill("Text").Add(new Label { Size = 92, Weight = 125, Color = ButtonColor.Ink }));
    }

    private static void AddKeys(Node pad, SubscriptionParentalGatePopup popup, List<AnimatableButton> digits, float size)
    {
        for (var digit = 0; digit <= 9; digit++)
        {
            var number = digit;
            var key = AddKey(pad, digit == 0 ? 10 : digit - 1, ButtonColor.Sky, size, digit.ToString(CultureInfo.InvariantCulture)); // 0 below the 8
            key.OnClick += () => popup.AppendNumber(number);
            digits.Add(key);
        }
        var erase = AddKey(pad, 11, ButtonColor.Tangerine, size, "").PressedBy(Key.Backspace);
        PlateButtons.FaceOf(erase).AddUi("Picture", new(92)).Add(new UiImage { Sprite = Art.Ui.Erase });
        erase.OnClick += popup.RemoveLastCharacter;
    }

    private static AnimatableButton AddKey(Node pad, int place, ButtonColor color, float size, string text) =>
        pad.AddPlateButton($"Key {text}", new Vector2(166, 158) * size, color, new Vector2((place % 3 - 1) * 186, 264 - place / 3 * 176) * size, text, 88);

    /// <summary>A window may be pulled into another shape while the gate stands in it.</summary>
    private sealed class FitsScreen : FollowsWindow
    {
        public required Vector2 Size { get; init; }

        protected override void Fit()
        {
            var share = Session.Screen.Size / Size;
            Node.Scale = new(MathF.Min(1, MathF.Min(share.X, share.Y)));
        }
    }
}
