using static Activities.NumberName;
using static Activities.NumbersParty.CountThemeName;

namespace Activities.NumbersParty;

/// <summary>Who comes to the party: another one at each level, and more guests as the child learns to count further.</summary>
public static class Parties
{
    // Whoever has seen them all meets the biggest ones again.
    private const int BiggestOnes = 3;

    // Piñatas need a way each for their ropes, so five are the most.
    private static readonly PartSettings[][] all =
    [
        [new(Two, Bubbles), new(Three, Balloons), new(Three, Pinata), new(Four, Bubbles), new(Five, Balloons)],
        [new(Three, Pinata), new(Two, Balloons), new(Four, Bubbles), new(Four, Pinata), new(Five, Bubbles)],
        [new(Three, Balloons), new(Four, Pinata), new(Four, Bubbles), new(Five, Balloons), new(Six, Bubbles)],
        [new(Four, Bubbles), new(Three, Pinata), new(Five, Balloons), new(Five, Pinata), new(Six, Balloons)],
        [new(Four, Pinata), new(Five, Bubbles), new(Six, Balloons), new(Five, Pinata), new(Seven, Bubbles)],
        [new(Five, Balloons), new(Four, Pinata), new(Six, Bubbles), new(Seven, Balloons), new(Eight, Bubbles)],
        [new(Five, Pinata), new(Six, Balloons), new(Seven, Bubbles), new(Five, Balloons), new(Nine, Balloons)],
        [new(Six, Bubbles), new(Five, Pinata), new(Seven, Balloons), new(Eight, Balloons), new(Ten, Bubbles)],
    ];

    /// <summary>A difficulty for each party, so that reports tell them apart.</summary>
    public static BaseDifficultyDataset Steps => new([.. all.Select((_, i) => new BaseDifficultyData
    {
        DifficultyRating = (DifficultyRating)(i / 2),
        CompletedLevelsThreshold = i + 1,
    })]);

    public static IReadOnlyList<PartSettings> For(int level) =>
        all[level <= all.Length ? level - 1 : all.Length - BiggestOnes + (level - all.Length - 1) % BiggestOnes];
}
