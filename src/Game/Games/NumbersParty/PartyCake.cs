namespace Activities.NumbersParty;

/// <summary>
/// A cake with steps, on which all sit down who were let out: each round on a step of its own. So one sees how it goes on.
/// </summary>
public sealed class PartyCake : Component, IUsesPictures
{
    public const float SeatedSize = 0.43f;

    private const int Order = -5;
    private const float FirstX = 88; // all places in pixels of the screen
    private const float HighestY = 500;
    private const float StepHeight = 138;
    private const float SeatWidth = 67;
    private const float PairGap = 20;
    private const float RowDepth = 0.2f; // lower rows lie in front
    private const float PauseBetweenRows = 0.1f;

    private static readonly Color[] colors = [Palette.Rose, Palette.Tangerine, Palette.Leaf, Palette.Sky];

    private readonly List<RowRibbon> ribbons = [];
    private readonly List<(CatchItem Guest, int Step)> guests = [];
    private int step = -1;
    private int seats; // taken on this step
    private float nextX;

    public required bool InPairs { get; init; }

    public IEnumerable<CatchItem> Guests => guests.Select(static seat => seat.Guest);

    public static PartyCake Add(Node scene, bool inPairs)
    {
        var node = scene.Add("Cake");
        node.Add("Picture", Props.At(414, 768)).Add(new SpriteRenderer { Sprite = Art.Games.NumbersParty.CakeSteps, Order = Order });
        return node.Add(new PartyCake { InPairs = inPairs });
    }

    public void ListPictures(PictureNeeds needs) => needs.Add(Art.Games.NumbersParty.RowRibbon);

    public void BeginRow(bool joinsRow)
    {
        if (!joinsRow)
        {
            step++;
            seats = 0;
            nextX = FirstX;
        }
        var ribbon = Node.Add("Ribbon", Props.At(nextX - 32, HighestY + StepHeight * step + 5) with { Z = -RowDepth * (step + 0.5f) });
        ribbons.Add(RowRibbon.Add(ribbon, colors[ribbons.Count % colors.Length], Order + 1));
        ribbon.Wake();
    }

    /// <summary>The guest jumps up and sits down beside the others of its round.</summary>
    public void Seat(CatchItem guest)
    {
        if (InPairs && seats > 0 && seats % 2 == 0)
            nextX += PairGap;
        guest.JumpTo(Props.At(nextX, HighestY + StepHeight * step) with { Z = -RowDepth * step }, SeatedSize, Order + 1);
        guests.Add((guest, step));
        seats++;
        nextX += SeatWidth;
        ribbons[^1].GrowTo((nextX - 3) / Sprite.PixelsPerUnit);
    }

    public void ShowNumber(int number) => ribbons[^1].ShowNumber(number);

    /// <summary>All jump, row by row from top to bottom.</summary>
    public void Cheer()
    {
        foreach (var (guest, row) in guests)
            guest.Jump(row * PauseBetweenRows);
    }

    /// <summary>Each round once more, from the first to the last: what comes next?</summary>
    /// <returns>How long it takes.</returns>
    public float Recount()
    {
        const float Pause = 0.45f;
        var rounds = ribbons.Count - 1; // the last one has just begun
        for (var i = 0; i < rounds; i++)
            ribbons[i].Pulse(i * Pause, 1 + i * 4 * NarrationRequests.SEMITONE_PITCH_CHANGE);
        return rounds * Pause;
    }
}
