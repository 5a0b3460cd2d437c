using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Buttons;
using MVC_PortraitNavigation.ParentalArea.Views;
using Wumbles.Analytics;
using static Wumbles.Parents.Paper;

namespace Wumbles.Parents;

/// <summary>Builds the settings. Who looks over them wears headphones while there is music. A computer doesn't vibrate, so there is no switch for it.</summary>
internal static class SettingsCard
{
    private const float Top = 554;
    private const float Height = 580;

    public static ViewSettings Add(Node viewport)
    {
        var card = viewport.AddCard("Settings", Top, lyingTop: 48, UsageReports.AreOffered ? 1396 : 1220, new(WumbleSkins.BubbleFluff, Height: Height, LyingHeight: 560));
        var wumble = card.Child("Guest")!.Child("Wumble")!;
        var headphones = wumble.AddUi("Headphones", new Vector2(0.8f, 1) * Height, default, new(0.5f, 0), new(0.5f, 0));
        headphones.Add(new UiImage { Sprite = Art.Parents.PropHeadphones, CatchesTouches = false });
        wumble.Add(new MusicHeadphones { Headphones = headphones });
        card.AddTitle("Settings", 700);
        return card.Add(new ViewSettings
        {
            BackButton = card.AddBack(),
            BtnVFX = AddTallSwitch(card, Art.Parents.IconSounds, "Sounds", "Voices and effects", 884, 664),
            BtnMusic = AddTallSwitch(card, Art.Parents.IconMusic, "Music", "Soft tunes", 1060, 1232),
            BtnReports = UsageReports.AreOffered ? AddReports(card) : null,
        });
    }

    private static SelectableButtonWithKnob AddReports(Node card)
    {
        var button = AddSwitch(card, Art.Parents.IconFeedback, "Usage reports", "Without any names", 1236);
        LyingLayout.Of(card).Put(button.Node, 664, 798, 1104, 150, lip: 10).Set(button.Node.Child("Text")!, new(171, -28), new(680, 56), 42);
        return button;
    }

    /// <summary>A row where the screen is upright; where it lies, a card as high as the paper.</summary>
    private static SelectableButtonWithKnob AddTallSwitch(Node card, DrawingName icon, string title, string text, float y, float lyingLeft)
    {
        var button = AddSwitch(card, icon, title, text, y);
        var row = button.Node;
        var share = UsageReports.AreOffered ? 0.77f : 1; // a third switch needs its room below
        Vector2 At(float x, float height) => new(x, height * share + 5);
        LyingLayout.Of(card)
            .Put(row, lyingLeft, 104, 536, 854 * share, lip: 10)
            .Set(row.Child("Disc")!, At(276, 231), new(300 * share))
            .Set(row.Child("Icon")!, At(276, 231), new(236 * share))
            .Set(row.Child("Title")!, At(26, 1), new(500, 110), 84, TextAlign.Center)
            .Set(row.Child("Text")!, At(26, -83), new(500, 60), 44, TextAlign.Center)
            .Set(row.Child("Switch")!, At(-276, -249), scale: 2.27f * share);
        return button;
    }

    private static SelectableButtonWithKnob AddSwitch(Node card, DrawingName icon, string title, string text, float y)
    {
        var row = card.AddRow(title, new(832, 160), At(540, y));
        var disc = row.AddUi("Disc", new(118), new(84, 6), new(0, 0.5f)).Add(new UiImage { Radius = 150, CatchesTouches = false });
        var picture = row.AddUi("Icon", new(104), new(84, 6), new(0, 0.5f)).Add(new UiImage { Sprite = icon, CatchesTouches = false });
        row.AddUi("Title", new(460, 70), new(171, 34), new(0, 0.5f), new(0, 0.5f))
            .Add(new Label { Text = title, Size = 56, Weight = 115, Color = ButtonColor.Ink, Align = TextAlign.Left });
        row.AddUi("Text", new(460, 50), new(171, -26), new(0, 0.5f), new(0, 0.5f))
            .Add(new Label { Text = text, Size = 36, MinSize = 24, Weight = 100, Color = ButtonColor.SoftInk, Align = TextAlign.Left });
        var track = row.AddUi("Switch", new Vector2(240, 136) * 0.66f, new(-110, 6), new(1, 0.5f));
        var fill = track.Add(new UiImage { Sprite = Art.Ui.ToggleOff });
        var knob = track.AddUi("Knob", new(136 * 0.61f), new(-34, 0)).Add(new UiImage { Sprite = Art.Ui.ToggleKnob, CatchesTouches = false });
        return row.Add(new SelectableButtonWithKnob
        {
            ScaleDownMultiplier = 0.97f,
            CustomSelectableColors = false,
            ButtonFill = fill,
            SelectedFillSprite = Art.Ui.ToggleOn,
            KnobImage = knob,
            KnobOnPosition = new(34, 0, 0),
            KnobOffPosition = new(-34, 0, 0),
            EnabledSprite = Art.Ui.ToggleKnob,
            DisabledSprite = Art.Ui.ToggleKnob,
            Icon = picture,
            Disc = disc,
        });
    }

    /// <summary>Nods with the music, and takes the headphones off without it.</summary>
    private sealed class MusicHeadphones : Component
    {
        public required Node Headphones { get; init; }

        protected override void OnStep()
        {
            Headphones.Active = AudioController.IsMusicEnabled;
            Node.Angle = Headphones.Active ? 2 * MathF.Sin(Time.Sway * 4) : 0;
        }
    }
}
