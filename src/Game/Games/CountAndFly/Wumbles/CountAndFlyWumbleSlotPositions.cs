namespace Activities.CountAndFly;

/// <summary>How Wumbles stand on something: so that each face can be counted, in two even rows if they are many. So nobody is alone behind.</summary>
public sealed class CountAndFlyWumbleSlotPositions
{
    private const int MostInRow = 5;

    private readonly List<CountAndFlyWumbleSlot> wumbleSlots = [];

    /// <param name="count">How many there will be in the end.</param>
    /// <param name="spacing">From head to head, in virtual pixels, as all that follows.</param>
    /// <param name="rowShift">Two rows of one length move apart so far to the sides: each face is seen between two others.</param>
    public CountAndFlyWumbleSlotPositions(int count, float wumbleScale, float spacing, float rowRise = 0, float rowShift = 0)
    {
        WumbleScale = wumbleScale;
        var behind = count > MostInRow ? count / 2 : 0;
        var shift = behind == count - behind ? rowShift : 0;
        AddRow(0, count - behind, -shift);
        AddRow(1, behind, shift);

        void AddRow(int row, int length, float x)
        {
            for (var i = 0; i < length; i++)
                wumbleSlots.Add(new(new Vector3((i - (length - 1) / 2f) * spacing + x, row * rowRise, 0) / 100, row));
        }
    }

    public float WumbleScale { get; }

    public IReadOnlyList<CountAndFlyWumbleSlot> WumbleSlots => wumbleSlots;

    /// <summary>Those who wait to join: the more, the closer.</summary>
    /// <param name="mostInSum">Who stands on either side of a plus is of one size: all count the same.</param>
    public static CountAndFlyWumbleSlotPositions Waiting(int count, int mostInSum) => new(count,
        wumbleScale: Math.Max(count, mostInSum) switch { 1 => 0.36f, 2 => 0.33f, 3 => 0.28f, _ => 0.235f },
        spacing: count switch { 1 => 0, 2 => 132, 3 => 112, _ => 88 });

    /// <summary>The second row sits behind the bench. Nobody shrinks when more come.</summary>
    public static CountAndFlyWumbleSlotPositions Aboard(int count) => new(count, wumbleScale: 0.225f, spacing: 78, rowRise: 90);

    public static CountAndFlyWumbleSlotPositions AtGoal(int count, float wumbleScale) => new(count, wumbleScale, spacing: count > MostInRow ? 150 : 176, rowRise: 100, rowShift: 37);

    /// <summary>For somebody who finds all others taken.</summary>
    public CountAndFlyWumbleSlot AddSlot(Vector3 place)
    {
        CountAndFlyWumbleSlot slot = new(place, row: 0);
        wumbleSlots.Add(slot);
        return slot;
    }
}
