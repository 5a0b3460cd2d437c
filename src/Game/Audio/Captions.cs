/*
 * Shows a text plate at the foot of the screen while the SoundMixer asks for captions.
 * CaptionNeeded leads to Show, which builds the plate on first use, writes the text and sets a
 * deadline; OnStep hides the plate once that deadline has passed.
 */
namespace Audio;

/// <summary>Writes what the narrator would say where the recording is missing, for as long as it would take.</summary>
public sealed class Captions : Component
{
    private const float Margin = 48;

    private Node? plate;
    private Label label = null!;
    private double until;

    protected override void OnCreated() => Session.Get<SoundMixer>().CaptionNeeded += Show;

    protected override void OnDestroyed() => Session.Get<SoundMixer>().CaptionNeeded -= Show;

    protected override void OnStep()
    {
        if (plate is { Active: true } && Time.Now >= until)
            plate.Active = false;
    }

    private void Show(SoundClip line)
    {
        if (plate == null)
            Build();
        label.Text = line.Text;
        // Measured after the text is set, so the plate fits this line: a text 600 wide gets a
        // plate 696 wide.
        plate!.Rect!.SizeDelta = label.PreferredSize + new Vector2(2 * Margin, Margin);
        plate.Active = true;
        // A caption that comes early replaces the text and starts the time anew.
        until = Time.Now + line.Length;
    }

    private void Build()
    {
        plate = Node.AddCanvas("Captions", order: 900).AddUi("Plate", default, at: new(0, 90), anchor: new(0.5f, 0));
        plate.Add(new UiImage { Color = Color.Hex("#FFF6E6F0"), Radius = 60, CatchesTouches = false });
        label = plate.AddUi("Text", new(1500, 100)).Add(new Label { Size = 56, Color = Color.Hex("#4A3A6B"), Wraps = false, HasTags = false });
        plate.Parent!.Wake();
    }
}
