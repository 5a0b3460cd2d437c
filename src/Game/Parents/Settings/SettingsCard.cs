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
        var lyingTop = UsageReports.AreOffered ? 394 : 572;
        var card = viewport.AddCard("Settings", Top, lyingTop, UsageReports.AreOffered ? 1396 : 1220, new(WumbleSkins.BubbleFluff, Height: Height, LyingHeight: 560));
        var wumble = card.Child("Guest")!.Child("Wumble")!;
        var headphones = wumble.AddUi("Headphones", new Vector2(0.8f, 1) * Height, default, new(0.5f, 0), new(0.5f, 0));
        headphones.Add(new UiImage { Sprite = Art.Parents.PropHeadphones, CatchesTouches = false });
        wumble.Add(new MusicHeadphones { Headphones = headphones });
        card.AddTitle("Settings", 700);
        return card.Add(new ViewSettings
        {
            BackButton = card.AddBack(),
            BtnVFX = AddSwitch(card, Art.Parents.IconSounds, "Sounds", "Voices and effects", 884, lyingTop + 56),
            BtnMusic = AddSwitch(card, Art.Parents.IconMusic, "Music", "Softly in the background", 1060, lyingTop + 234),
            BtnReports = UsageReports.AreOffered ? AddSwitch(card, Art.Parents.IconFeedback, "Usage reports", "Without any names", 1236, lyingTop + 412) : null,
        });
    }

    private static SelectableButtonWithKnob AddSwitch(Node card, DrawingName icon, string title, string text, float y, float lyingTop)
    {
        var row = card.AddRow(title, new(832, 160), At(540, y));
        row.AddUi("Icon", new(118), new(84, 6), new(0, 0.5f)).Add(new UiImage { Sprite = icon, CatchesTouches = false });
        var heading = row.AddUi("Title", new(460, 70), new(171, 34), new(0, 0.5f), new(0, 0.5f));
        heading.Add(new Label { Text = title, Size = 56, Weight = 115, Color = ButtonColor.Ink, Align = TextAlign.Left });
        var explanation = row.AddUi("Text", new(460, 50), new(171, -26), new(0, 0.5f), new(0, 0.5f));
        explanation.Add(new Label { Text = text, Size = 36, Weight = 100, Color = ButtonColor.SoftInk, Align = TextAlign.Left });
        var track = row.AddUi("Switch", new Vector2(240, 136) * 0.66f, new(-110, 6), new(1, 0.5f));
        LyingLayout.Of(card)
            .Put(row, 664, lyingTop, 1104, 150, lip: 10)
            .Set(explanation, new(171, -28), new(680, 56), 42);
        var fill = track.Add(new UiImage { Sprite = Art.Ui.ToggleOff });
        var knob = track.AddUi("Knob", new(136 * 0.61f), new(-34, 0)).Add(new UiImage { Sprite = Art.Ui.ToggleKnob, CatchesTouches = false });
        return row.Add(new SelectableButtonWithKnob
        {
            CustomSelectableColors = false,
            ButtonFill = fill,
            SelectedFillSprite = Art.Ui.ToggleOn,
            KnobImage = knob,
            KnobOnPosition = new(34, 0, 0),
            KnobOffPosition = new(-34, 0, 0),
            EnabledSprite = Art.Ui.ToggleKnob,
            DisabledSprite = Art.Ui.ToggleKnob,
        });
    }

    /// <summary>Nods with the music, and takes the headphones off without it.</summary>
    private sealed class MusicHeadphones : Component
    {
        public required Node Headphones { get; init; }

        protected override void OnStep()
        {
            Headphones.Active = AudioController.IsMusicEnabled;
            Node.Angle = Headphones.Active ? 2 * MathF.Sin((float)Time.Now * 4) : 0;
        }
    }
}
