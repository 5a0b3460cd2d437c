/*
 * Swaps the other fields of the bar for dancing copies in the world, and back again. Begin clears
 * what an earlier party left and starts the Celebrate routine, which builds a guest for each
 * field, hides the field by scaling it to zero and lets the guest hop to the place that PlaceOf
 * picks. Near the end of the time the guests hop back, and End destroys them and shows the fields.
 * The guest list and the scales of the fields are the state they share, and End resets both.
 */
namespace Activities.Tracing;

/// <summary>The last field of a row is full: all others hop out of the bar and dance beside the one that was just finished.</summary>
public sealed class RowParty : Component
{
    private const int Order = 16;
    private const float HopSeconds = 0.55f;
    private const float HopHeight = 1;
    private const float NextHops = 0.06f;
    private const float ShadowSeconds = 0.1f;
    private const float BeatSeconds = 0.375f;
    private const float LetterHeight = 0.95f;
    private const float FigureSize = 0.36f;
    private const float PairSize = 0.2f;
    private const float FrontRow = -4.75f;
    private const float LetterRow = -5.1f; // hardly before the finished letter
    private const float BackRow = FrontRow + 0.75f;

    private static readonly (float From, float To) besideLetter = (-8.7f, -3.3f);
    private static readonly (float From, float To) besideNumber = (3.4f, 8.1f);
    private static readonly (float From, float To) besidePair = (4.4f, 8.5f);
    private static readonly PenLayer[] paper = [new(Palette.PlumShade, 2.2f, new(0, -0.25f)), new(Color.White, 2.2f)];

    /// <summary>
    /// In the order of the others in Celebrate, whose second loop finds each guest by the same
    /// index.
    /// </summary>
    private readonly List<Node> guests = [];
    private Routine? party;
    private bool isInWater;

    public required TracingBar Bar { get; init; }

    /// <param name="seconds">Until all are back.</param>
    public void Begin(TracingCollectionGenericData finished, float delay, float seconds)
    {
        // A party that still runs has to go first: its guests would stay in the list and shift the
        // indexes that Celebrate relies on.
        End();
        // Set before the routine starts, as AddGuest reads it to choose between shadow and raft.
        // After a letter it is false.
        isInWater = finished is TracingNumberCollectionData { Theme: TracingNumberTheme.Pool };
        party = Run(Celebrate([.. Bar.Row.Where(other => other != finished)], delay, seconds));
    }

    /// <summary>At once.</summary>
    public void End()
    {
        party?.Stop();
        foreach (var guest in guests)
            guest.Destroy();
        guests.Clear();
        foreach (var collection in Bar.Row)
            Bar.FieldOf(collection).Scale = Vector3.One;
    }

    private IEnumerator<Wait?> Celebrate(IReadOnlyList<TracingCollectionGenericData> others, float delay, float seconds)
    {
        yield return Wait.Seconds(delay);
        foreach (var (i, other) in others.Index())
        {
            var field = Bar.FieldOf(other);
            var place = PlaceOf(other, i, others.Count);
            var guest = other is TracingNumberCollectionData ? AddFigure(other.Text, isBehind: place.Y > FrontRow) : AddLetter(other);
            guest.Position = InWorld(field);
            guest.Scale = new(0.1f);
            guest.Wake();
            // AddLetter puts no NumberFigure into its guest, so for letters this loop is empty and
            // the cast is never reached.
            foreach (var figure in guest.AllBelow<NumberFigure>())
                figure.Dance(((TracingNumberCollectionData)other).ActiveAnimation);
            guests.Add(guest);
            field.Scale = Vector3.Zero;
            // The shadow keeps its alpha of 0 until the hop is over, then fades in. Guest 0 starts
            // at once, guest 3 after 0.18 seconds.
            Motion.Sequence(
                Motion.Together(guest.HopTo(place, HopHeight, HopSeconds, Ease.InOutSine), guest.ScaleTo(1, HopSeconds, Ease.OutSine)),
                ShadowOf(guest).FadeTo(1, ShadowSeconds, Ease.OutSine)).Play(i * NextHops);
        }
        AudioController.TryPlayGenericSoundByName(GenericSoundName.PopSparcles);
        // Leaves just enough for the way back: with a delay of 1 and seconds of 6 it waits 4.45,
        // and 1 + 4.45 + 0.55 makes 6.
        yield return Wait.Seconds(seconds - delay - HopSeconds);
        foreach (var (i, other) in others.Index())
        {
            // All start together, so the one wait of HopSeconds below covers the whole way back
            // before End destroys them.
            Motion.Together(
                ShadowOf(guests[i]).FadeTo(0, ShadowSeconds, Ease.OutSine),
                guests[i].HopTo(InWorld(Bar.FieldOf(other)), HopHeight, HopSeconds, Ease.InOutSine),
                guests[i].ScaleTo(0.1f, HopSeconds, Ease.InSine)).Play();
        }
        yield return Wait.Seconds(HopSeconds);
        End();
    }

    /// <summary>It belongs to the ground, and doesn't fly along.</summary>
    private static SpriteRenderer ShadowOf(Node guest) => guest.Part("Shadow").Get<SpriteRenderer>()!;

    private Vector3 InWorld(Node field) => Session.MainCamera!.ScreenToWorld(field.Rect!.OnScreen.Center) with { Z = 0 };

    /// <summary>Letters stand before the finished one, as the card needs the other side; numbers to its left and right.</summary>
    private static Vector3 PlaceOf(TracingCollectionGenericData collection, int index, int count)
    {
        // Evenly spread: five letters stand at x -8.7, -7.35, -6, -4.65 and -3.3.
        if (collection is not TracingNumberCollectionData)
            return new(Maths.Lerp(besideLetter.From, besideLetter.To, index / (count - 1f)), LetterRow, 0);
        // The first half goes left, outermost first, the rest goes right. Of four single digits,
        // index 0 stands at x -8.1 in the back row, 1 at -3.4 and 2 at 3.4 in front, and 3 at 8.1
        // in the back row.
        var half = count / 2;
        var (side, fromMiddle) = index < half ? (-1, half - 1 - index) : (1, index - half);
        var (from, to) = collection.Text.Length > 1 ? besidePair : besideNumber;
        return new(side * Maths.Lerp(from, to, fromMiddle / (half - 1f)), fromMiddle % 2 == 0 ? FrontRow : BackRow, 0);
    }

    private Node AddFigure(string digits, bool isBehind)
    {
        var guest = AddGuest(digits, 1.4f);
        var figures = guest.Add("Figures");
        figures.Scale = new(digits.Length > 1 ? PairSize : FigureSize);
        // The front row is drawn over the back row, and both over the shadows at Order - 1.
        figures.Add(new TreeRenderer { Order = isBehind ? Order : Order + 1 });
        NumberFigure.AddAll(figures, digits);
        return guest;
    }

    private Node AddLetter(TracingCollectionGenericData collection)
    {
        var guest = AddGuest(collection.Text, 1.3f);
        var hopping = guest.Add("Hopping");
        var part = collection.TracingParts[0];
        var size = LetterHeight / TracingPartData.CapHeight;
        var letter = hopping.Add("Letter", new(0, LetterHeight * 0.62f, 0));
        letter.Scale = new(size);
        // Widths are in the units of the strokes and shrink with the letter. The white pen of 2.2
        // under the 1.35 of the shade leaves a paper rim of 0.425 on each side.
        letter.Add(new PenRenderer { Strokes = part.Strokes, Layers = [.. paper, new(part.Color.Shade, 1.35f), new(part.Color.Base, 1.25f, new(-0.04f, 0.06f))], Order = Order, IsFine = true });
        hopping.Angle = -7;
        hopping.TurnTo(7, BeatSeconds, Ease.InOutSine).Loop(Cycle.Yoyo);
        // Up in half a beat and down in the other half, so the letter lands whenever the swing of
        // one beat turns round. Only this inner node moves, and the shadow beside it stays on the
        // ground.
        hopping.MoveYTo(0.3f, BeatSeconds / 2, Ease.OutSine).Loop(Cycle.Yoyo);
        return guest;
    }

    private Node AddGuest(string name, float width)
    {
        var guest = Node.Add(name);
        // On water, nobody can stand without a raft.
        var (ground, size) = isInWater ? ((Sprite)Wumbles.Art.Particles.Dot, new Vector2(width + 0.5f, 0.4f)) : (Art.Shadow, new(width, 0.3f));
        guest.Add("Shadow").Add(new SpriteRenderer { Sprite = ground, Size = size, Order = Order - 1, Alpha = 0 });
        return guest;
    }
}
