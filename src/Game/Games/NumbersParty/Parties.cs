using static Activities.NumberName;
using static Activities.NumbersParty.CountThemeName;

namespace Activities.NumbersParty;

/// <summary>At each level the rounds tell something else: one more each time, one fewer, or ten again from other two.</summary>
public static class Parties
{
    // Whoever has seen them all meets these again.
    private const int TensAtTheEnd = 5;

    // Piñatas need a rope each, so five are the most.
    private static readonly IReadOnlyList<PartSettings>[] all =
    [
        [new(One, Bubbles), new(Two, Balloons), new(Three, Pinata), new(Four, Bubbles)],
        [new(Three, Balloons), new(Three, Bubbles), new(Three, Pinata), new(Three, Balloons)],
        [new(Two, Pinata), new(Three, Bubbles), new(Four, Balloons), new(Five, Bubbles)],
        [new(One, Balloons), new(Three, Pinata), new(Five, Bubbles), new(Seven, Balloons)],
        [new(Six, Bubbles), new(Five, Pinata), new(Four, Balloons), new(Three, Bubbles)],
        [new(Two, Balloons), new(Four, Balloons), new(Six, Balloons), new(Eight, Balloons)],
        Ten(Bubbles, new(Five, Balloons), new(Five, Pinata)),
        Ten(Balloons, new(Three, Pinata), new(Seven, Bubbles)),
        Ten(Bubbles, new(One, Pinata), new(Nine, Balloons)),
        Ten(Balloons, new(Four, Pinata), new(Six, Bubbles)),
        Ten(Bubbles, new(Two, Pinata), new(Eight, Balloons)),
    ];

    /// <summary>A difficulty for each party, so that reports tell them apart.</summary>
    public static BaseDifficultyDataset Steps => new([.. all.Select((_, i) => new BaseDifficultyData
    {
        DifficultyRating = (DifficultyRating)Math.Min(i, (int)DifficultyRating.Impossible),
        CompletedLevelsThreshold = i + 1,
    })]);

    public static IReadOnlyList<PartSettings> For(int level) =>
        all[level <= all.Length ? level - 1 : all.Length - TensAtTheEnd + (level - all.Length - 1) % TensAtTheEnd];

    private static IReadOnlyList<PartSettings> Ten(CountThemeName theme, PartSettings first, PartSettings second) =>
        [new(NumberName.Ten, theme), first, second, new(NumberName.Ten, theme)];
}
