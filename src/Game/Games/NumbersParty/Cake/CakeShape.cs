namespace Activities.NumbersParty;

/// <summary>How a cake is cut, in pixels of the screen. The shorter its rows, the larger all who sit there.</summary>
public sealed record CakeShape(DrawingName Drawing, float Top, float TableTop, float StepHeight, float FirstX, float SeatWidth, float SeatedSize, float RibbonSize)
{
    private const float SeatDepth = 40; // from a step's edge to the feet

    /// <summary>As many layers as rows: those above it are left out.</summary>
    public int FirstStep { get; private init; } = 1;

    /// <summary>Nobody hangs in the air above it.</summary>
    public bool IsHigh => Top < 400;

    public float HighestFeet => Top + StepHeight * (FirstStep - 1) + SeatDepth;

    public static CakeShape For(Party party)
    {
        var rows = party.RowLengths;
        return rows.Max() switch
        {
            <= 4 => High(Art.Games.NumbersParty.Cake4),
            5 => High(Art.Games.NumbersParty.Cake5),
            6 => High(Art.Games.NumbersParty.Cake6),
            7 => High(Art.Games.NumbersParty.Cake7),
            _ => new(Art.Games.NumbersParty.CakeSteps, Top: 462, TableTop: 1034, StepHeight: 138, FirstX: 88, SeatWidth: 67, SeatedSize: 0.43f, RibbonSize: 1) { FirstStep = 5 - rows.Count },
        };
    }

    private static CakeShape High(DrawingName drawing) =>
        new(drawing, Top: 310, TableTop: 1004, StepHeight: 200, FirstX: 106, SeatWidth: 100, SeatedSize: 0.69f, RibbonSize: 1.3f);
}
