/*
 * Fills a bar with small letters or numbers, pale while they are still open and in their own
 * colours once won. Add switches off the bar's fill and star and hangs the fields into it. Show
 * lays out a new row only when the present fields lack the collection, then redraws the fields
 * whose state has changed. Celebrate goes through Show first, so IsWon must already answer true by
 * then if the hopping letter is to be coloured.
 */
namespace Activities.Tracing;

/// <summary>A field for each number, or for each letter of a short row: in it stands what was won.</summary>
public sealed class TracingBar : Component
{
    private const int MostFields = 11;
    private const int RowLength = 5;
    private const float Width = 664;
    private const float GrooveHeight = 4; // above the bar's middle
    private const float LetterHeight = 34;
    private const float LetterRoom = 0.8f; // of its field
    private const float PairHeight = 27;
    private const float HopSeconds = 0.4f;

    private static readonly PenLayer[] open = [new(Color.Hex("#CDBADD"), 1.2f)];

    private readonly List<Field> fields = [];

    public required IReadOnlyList<TracingCollectionGenericData> Collections { get; init; }

    public required Predicate<TracingCollectionGenericData> IsWon { get; init; }

    /// <param name="usualBar">Its frame stays.</param>
    public static TracingBar Add(Node usualBar, IReadOnlyList<TracingCollectionGenericData> collections, Predicate<TracingCollectionGenericData> isWon)
    {
        usualBar.Part("Fill").Active = usualBar.Part("Star").Active = false;
        return usualBar.AddUi("Fields", new(Width, 104), new(0, GrooveHeight)).Add(new TracingBar { Collections = collections, IsWon = isWon });
    }

    /// <summary>The row to which something belongs.</summary>
    public void Show(TracingCollectionGenericData collection)
    {
        if (fields.TrueForAll(one => one.Collection != collection))
            Lay(RowOf(collection));
        foreach (var field in fields)
            Write(field);
    }

    /// <summary>It hops, also when it was there before.</summary>
    public void Celebrate(TracingCollectionGenericData collection)
    {
        Show(collection);
        var field = FieldOf(collection);
        field.PunchScale(new(0.45f), HopSeconds, frequency: 3).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle.OnCanvas(), field.WorldPosition, field.GetAbove<Canvas>()!.Node);
    }

    private Node FieldOf(TracingCollectionGenericData collection) => fields.First(one => one.Collection == collection).Node;

    /// <summary>The last row takes what is left.</summary>
    private IEnumerable<TracingCollectionGenericData> RowOf(TracingCollectionGenericData collection)
    {
        if (Collections.Count <= MostFields)
            return Collections;
        // Division rounds down, so the last row also gets the remainder: 26 letters give last = 4,
        // four rows of five and a final row of six, U to Z. Without the Min below, Z at index 25
        // would ask for a row 5 of its own.
        var last = Collections.Count / RowLength - 1;
        var row = Math.Min(Collections.TakeWhile(other => other != collection).Count() / RowLength, last);
        return Collections.Skip(row * RowLength).Take(row == last ? Collections.Count : RowLength);
    }

    private void Lay(IEnumerable<TracingCollectionGenericData> row)
    {
        foreach (var field in fields)
            field.Node.Destroy();
        fields.Clear();
        var collections = row.ToList();
        var width = Width / collections.Count;
        // Offsets are counted from the middle of the row: five fields are 132.8 wide and stand at
        // -265.6, -132.8, 0, 132.8 and 265.6.
        foreach (var (i, collection) in collections.Index())
            fields.Add(new(collection, Node.AddUi(collection.CollectionName, new(width, LetterHeight), new((i - (collections.Count - 1) / 2f) * width, 0))));
    }

    private void Write(Field field)
    {
        var isWon = IsWon(field.Collection);
        // A fresh field holds null, which equals neither true nor false, so it is drawn at least
        // once; later calls redraw only on a change.
        if (field.IsWon == isWon)
            return;
        field.IsWon = isWon;
        // The list is a copy, so that destroying children doesn't disturb the loop over them.
        foreach (var letter in field.Node.Children.ToList())
            letter.Destroy();
        var parts = field.Collection.TracingParts;
        var width = SplineData.BoundsOf(parts.SelectMany(part => part.Strokes)).Width;
        var height = field.Collection.Text.Length > 1 ? PairHeight : LetterHeight;
        // The smaller scale wins, so a wide letter or a pair of digits shrinks to 80 percent of
        // its field. The open pen's width counts in both states, which keeps the size the same
        // when a letter is won.
        var size = MathF.Min(height / TracingPartData.CapHeight, LetterRoom * field.Node.Rect!.SizeDelta.X / (width + open[0].Width));
        foreach (var part in parts)
        {
            PenLayer[] layers = isWon ? [new(part.Color.Shade, 1.7f, new(0, -0.2f)), new(part.Color.Base, 1.5f)] : open;
            var letter = field.Node.Add("Letter");
            letter.Scale = new(size);
            letter.Add(new PenRenderer { Strokes = part.Strokes, Layers = layers, IsFine = true });
            letter.Wake();
        }
    }

    private sealed record Field(TracingCollectionGenericData Collection, Node Node)
    {
        /// <summary>Null as long as nothing is written there.</summary>
        public bool? IsWon { get; set; }
    }
}
