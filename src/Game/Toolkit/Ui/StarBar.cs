namespace Utility.UI;

/// <summary>A bar that fills behind a star.</summary>
public sealed class StarBar
{
    private const float StarWay = 648;
    private const float GrooveHeight = 7; // above the bar's middle, as its lip is below

    /// <summary>Where the star leaves the bar's end: before, only a scrap of what is filled would peep out between its points.</summary>
    private static readonly (float From, float To) appears = (0.05f, 0.08f);

    public required UiImage Fill { get; init; }

    /// <summary>Rides on the end of what is filled.</summary>
    public required Node Star { get; init; }

    /// <param name="bar">Of 720 x 104.</param>
    public static StarBar Add(Node bar)
    {
        bar.AddUiFill("Frame").Add(new UiImage { Sprite = Art.Ui.ProgressFrame, CatchesTouches = false });
        var fill = bar.AddUi("Fill", new(678, 50), at: new(0, GrooveHeight)); // a little over the groove's edge, which would shine through
        var star = bar.AddUi("Star", new(100, 100));
        star.Add(new UiImage { Sprite = Art.Ui.ProgressKnob, KeepsProportions = true, CatchesTouches = false });
        return new() { Fill = fill.Add(new UiImage { Sprite = Art.Ui.ProgressFill, CatchesTouches = false, Fill = 0 }), Star = star };
    }

    public void Show(float progress)
    {
        Fill.Fill = progress;
        Fill.Alpha = Math.Clamp((progress - appears.From) / (appears.To - appears.From), 0, 1);
        Star.Rect!.Offset = new((progress - 0.5f) * StarWay, GrooveHeight);
    }
}
