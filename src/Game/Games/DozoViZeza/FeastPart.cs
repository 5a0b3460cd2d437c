/*
 * Runs the closing feast, in which the guests eat what was laid on their plates. Add builds the
 * room while the scene is set up and keeps it inactive. When the part begins, SetupData has to
 * fill the plates before StartFeastSequence runs. That sequence clears the counter away, lays the
 * table, seats the guests, lets them eat one after another and completes the part. Its steps are
 * tied together by fixed waits, so a changed duration in one animation can call for a change in
 * the waits around it.
 */
using static Wumbles.Art.Games.DozoViZeza;

namespace Activities.DozoViZeza;

/// <summary>All sit at the table and eat what the child has cooked.</summary>
public sealed class FeastPart : ActivityPartBase<DozoViZezaPartNames>
{
    private const float CameraZoom = 1.22f;
    private const float PlateScale = 0.66f;
    private const float JuiceScale = 0.62f;
    private const float Feet = -2.6f;
    private const float Below = 9;
    private const float ClinkStep = 0.15f;
    private const float EatStep = 0.4f; // after each other, so that one can watch each
    private const float CameraMoveDuration = 1;
    private const float DelayAfterCameraMove = 0.6f;
    private const float DelayBeforeEnd = 2.5f;
    private const int TableOrder = 1; // below the plates

    private static readonly DrawingName[] juices = [JuiceBerry, JuiceOrange];

    public required QueueController QueueController { get; init; }

    public required Plate Plate { get; init; }

    public required Node Wall { get; init; }

    public required Node Countertop { get; init; }

    public required Node Room { get; init; }

    /// <summary>The guests' places, in the order in which they were served.</summary>
    public required IReadOnlyList<Diner> WumblesAtTable { get; init; }

    private int WumblesCount => WumblesAtTable.Count;

    public static FeastPart Add(DozoViZezaPartsController parts, Node wall, Node countertop)
    {
        var room = parts.Node.Add("Feast");
        // Hidden until LayTable, though its nodes can be found by name before that.
        room.Active = false;
        var guests = parts.QueueController.SpawnedWumbles;
        // One list for all diners, without repeats, so the bitten stages of a food are made once.
        var foods = parts.Wishes.SelectMany(static wish => wish.Pieces).Distinct().Select(static food => (food, BittenFood.StagesOf(food.Picture))).ToList();
        // The more guests, the closer the seats. From five on they share a width of 17.7, which
        // gives five guests 3.54 each.
        var step = guests.Count switch { <= 2 => 6, 3 => 5.3f, 4 => 4.43f, _ => 17.7f / guests.Count };
        room.Add("Light").Add(new Backdrop { Sprite = FeastLight, Order = -60 });
        room.Add("Garland", new(0, 3.4f, 0)).Add(new Backdrop { Sprite = Garland, Order = -50, SidesOnly = true });
        var table = Put(room, "Table", Table, new(0, -3.92f, 0), TableOrder).Node;
        table.Scale = new(guests.Count > 3 ? 1.09f : 1, 1, 1);
        Put(table, "Legs", TableLegs, new(0, -2.08f, 0), TableOrder - 1); // only a tall window shows them
        var diners = new Diner[guests.Count];
        for (var i = 0; i < diners.Length; i++)
        {
            // Centred around zero: three guests sit at -5.3, 0 and 5.3.
            var x = (i - (guests.Count - 1) / 2f) * step;
            // LayTable and SeatOf look up chairs and juices by these names, so both sides have to
            // change together.
            Put(room, $"Chair {i}", Chair, new(x, -0.94f, 0), -45);
            diners[i] = Diner.Add(room, guests[i], new(x - 0.14f, -3.02f, 0), PlateScale, foods);
            Put(room, $"Juice {i}", juices[i % juices.Length], new(x + 1.82f, -2.55f, 0), 11).Node.Scale = new(JuiceScale);
        }
        return parts.Node.Add(new FeastPart
        {
            Topic = DozoViZezaData.FeastTopic,
            PartType = DozoViZezaPartNames.FeastPart,
            QueueController = parts.QueueController,
            Plate = parts.Plate,
            Wall = wall,
            Countertop = countertop,
            Room = room,
            WumblesAtTable = diners,
        });
    }

    /// <param name="wishes">What lies on each guest's plate.</param>
    public void SetupData(IReadOnlyList<Wish> wishes)
    {
        // Wishes and diners are matched by index, both in serving order. Fewer wishes than diners
        // would throw.
        for (var i = 0; i < WumblesCount; i++)
            WumblesAtTable[i].Serve(wishes[i]);
    }

    /// <summary>The last guest carries its plate to the table, the others are there already. At the end the part is complete.</summary>
    public IEnumerator<Wait?> StartFeastSequence()
    {
        var last = WumblesAtTable[^1];
        // Not waited for: the last guest walks while the counter sinks and the table is laid.
        Run(last.Wumble.GoToTable(Plate, SeatOf(WumblesCount - 1), last.Dish));
        yield return Wait.Seconds(WumbleMealQueueAnimator.DelayBeforeExit);
        Countertop.MoveYTo(Countertop.Y - Below, CameraMoveDuration, Ease.InBack).Play(() => Countertop.Active = false);
        Wall.ScaleTo(CameraZoom, CameraMoveDuration, Ease.InOutSine).Play();
        // Shorter than the camera move, so the table comes in during its last 0.4 s.
        yield return Wait.Seconds(DelayAfterCameraMove);

        LayTable();
        SetInitialWumblePositions();
        yield return Wait.Seconds(0.7f);
        last.Wumble.PutOnBib();
        // With the 0.7 s before, this leaves 2 s for the plates to land. The third of four guests
        // has its plate after 0.9 + 2 * 0.15 + 0.3 = 1.5 s. A shorter wait could have pieces taken
        // from a plate that still moves.
        yield return Wait.Seconds(1.3f);

        for (var i = 0; i < WumblesCount; i++)
            Run(Eat(i));
        // Covers the last one to start: three guests need 2.3 + 2 * 0.4 = 3.1 s.
        yield return Wait.Seconds(Diner.MealSeconds + (WumblesCount - 1) * EatStep);
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/Feast"));
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(0, 2.5f, 0));
        yield return Wait.Seconds(DelayBeforeEnd);
        Complete();
    }

    private void LayTable()
    {
        Room.Active = true;
        var light = Room.Part("Light").Get<Backdrop>()!;
        light.Alpha = 0;
        light.FadeTo(1, 1, Ease.OutQuad).Play();
        Drop(Room.Part("Garland"));
        Rise(Room.Part("Table"));
        for (var i = 0; i < WumblesCount; i++)
        {
            Appear(Room.Part($"Chair {i}"), 0.5f);
            PutDown(Room.Part($"Juice {i}"), 1.1f + i * ClinkStep);
        }
    }

    /// <summary>All but the last, who comes by itself and brings its plate.</summary>
    private void SetInitialWumblePositions()
    {
        for (var i = 0; i < WumblesCount - 1; i++)
        {
            WumblesAtTable[i].Wumble.PrepareForFeast(SeatOf(i), 0.4f);
            PutDown(WumblesAtTable[i].Dish, 0.9f + i * ClinkStep);
        }
    }

    /// <summary>
    /// Chairs are scaled but not moved when they appear, so their X holds at any time, even before
    /// the room is shown.
    /// </summary>
    private Vector3 SeatOf(int guest) => new(Room.Part($"Chair {guest}").X, Feet, 0);

    private IEnumerator<Wait?> Eat(int guest)
    {
        yield return Wait.Seconds(guest * EatStep);
        yield return Wait.For(WumblesAtTable[guest].Wumble.BeginFeast(WumblesAtTable[guest]));
    }

    private static SpriteRenderer Put(Node room, string name, DrawingName drawing, Vector3 at, int order) =>
        room.Add(name, at).Add(new SpriteRenderer { Sprite = drawing, Order = order });

    /// <summary>
    /// Like the helpers below, takes the present place as the goal. It must be called while the
    /// node rests there, or it would settle somewhere else.
    /// </summary>
    private static void Rise(Node node)
    {
        var home = node.Position;
        node.Position = home - new Vector3(0, Below, 0);
        node.MoveTo(home, 0.7f, Ease.OutBack).Play();
    }

    private static void Appear(Node node, float delay)
    {
        var size = node.Scale;
        node.Scale = Vector3.Zero;
        node.ScaleTo(size, 0.4f, Ease.OutBack).Play(delay);
    }

    /// <summary>
    /// The node shrinks to nothing at once and stays unseen through the delay. It then grows while
    /// it falls, and the sound comes as it lands. What lies on a plate comes along as its child.
    /// </summary>
    private static void PutDown(Node node, float delay)
    {
        var (home, size) = (node.Position, node.Scale);
        node.Position = home + new Vector3(0, 1.2f, 0);
        node.Scale = Vector3.Zero;
        Motion.Sequence(
            Motion.Pause(delay),
            Motion.Together(node.ScaleTo(size, 0.25f, Ease.OutBack), node.MoveTo(home, 0.3f, Ease.InQuad)),
            Motion.Call(() => AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/PlaceOnPlate"), volume: 0.6f)),
            node.PunchScale(new(0.06f, -0.08f, 0), 0.3f, 5)).Play();
    }

    private static void Drop(Node node)
    {
        var home = node.Position;
        node.Position = home + new Vector3(0, 5, 0);
        // Once it hangs, it sways between its resting angle and 2 degrees without end.
        node.MoveTo(home, 0.8f, Ease.OutBack).Play(() => node.TurnTo(2, 1.6f, Ease.InOutSine).Loop(Cycle.Yoyo));
    }
}
