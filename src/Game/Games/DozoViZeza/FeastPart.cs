using static Wumbles.Art.Games.DozoViZeza;

namespace Activities.DozoViZeza;

/// <summary>All sit at the table and eat what the child has cooked.</summary>
public sealed class FeastPart : ActivityPartBase<DozoViZezaPartNames>
{
    private const float Zoom = 1.22f;
    private const float WumbleScale = 0.75f;
    private const float PlateScale = 0.66f;
    private const float JuiceScale = 0.62f;
    private const float Feet = -2.6f;
    private const float Below = 9;
    private const float RiseSeconds = 0.75f;
    private const float ClinkStep = 0.15f;
    private const float EatStep = 0.4f; // after each other, so that one can watch each
    private const int Rounds = 3;
    private const int TableOrder = 1; // below the plates

    private static readonly DrawingName[] juices = [JuiceBerry, JuiceOrange];

    public required Kitchen Kitchen { get; init; }

    public required Node Wall { get; init; }

    public required Node Countertop { get; init; }

    public required Node Room { get; init; }

    public required IReadOnlyList<Diner> Diners { get; init; }

    public static FeastPart Add(Node parts, Kitchen kitchen, Node wall, Node countertop)
    {
        var room = parts.Add("Feast");
        room.Active = false;
        var guests = kitchen.Queue.SpawnedWumbles;
        var foods = kitchen.Containers.Select(container => (container.Food, BittenFood.StagesOf(container.Food.Picture))).ToList();
        var step = guests.Count switch { <= 2 => 6, 3 => 5.3f, 4 => 4.43f, _ => 17.7f / guests.Count };
        room.Add("Light").Add(new Backdrop { Sprite = FeastLight, Order = -60 });
        room.Add("Garland", new(0, 3.4f, 0)).Add(new Backdrop { Sprite = Garland, Order = -50, SidesOnly = true });
        var table = Put(room, "Table", Table, new(0, -3.92f, 0), TableOrder).Node;
        table.Scale = new(guests.Count > 3 ? 1.09f : 1, 1, 1);
        Put(table, "Legs", TableLegs, new(0, -2.08f, 0), TableOrder - 1); // only a tall window shows them
        var diners = new Diner[guests.Count];
        for (var i = 0; i < diners.Length; i++)
        {
            var x = (i - (guests.Count - 1) / 2f) * step;
            Put(room, $"Chair {i}", Chair, new(x, -0.94f, 0), -45);
            diners[i] = Diner.Add(room, guests[i], new(x - 0.14f, -3.02f, 0), PlateScale, foods);
            Put(room, $"Juice {i}", juices[i % juices.Length], new(x + 1.82f, -2.55f, 0), 11).Node.Scale = new(JuiceScale);
        }
        return parts.Add(new FeastPart { Steps = 0, PartType = DozoViZezaPartNames.FeastPart, Kitchen = kitchen, Wall = wall, Countertop = countertop, Room = room, Diners = diners });
    }

    public override void Begin(Action<ActivityPartBase<DozoViZezaPartNames>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Run(Tell());
    }

    private IEnumerator<Wait?> Tell()
    {
        var last = Diners[^1];
        var seat = Room.Part($"Chair {Diners.Count - 1}").X;
        Run(Kitchen.Queue.GoToTable(Kitchen.Plate, new(seat, Feet, 0), WumbleScale, last.Dish));
        yield return Wait.Seconds(0.5f);
        Countertop.MoveYTo(Countertop.Y - Below, 1, Ease.InBack).Play(() => Countertop.Active = false);
        Wall.ScaleTo(Zoom, 1, Ease.InOutSine).Play();
        yield return Wait.Seconds(0.6f);

        Room.Active = true;
        var light = Room.Part("Light").Get<Backdrop>()!;
        light.Alpha = 0;
        light.FadeTo(1, 1, Ease.OutQuad).Play();
        Drop(Room.Part("Garland"));
        Rise(Room.Part("Table"));
        for (var i = 0; i < Diners.Count; i++)
        {
            var chair = Room.Part($"Chair {i}");
            Appear(chair, 0.5f);
            Diners[i].Serve(Kitchen.Wishes[i]);
            PutDown(Room.Part($"Juice {i}"), 1.1f + i * ClinkStep);
            if (Diners[i] == last)
                continue; // it brings its plate
            SitDown(Diners[i].Wumble, chair.X, 0.4f);
            PutDown(Diners[i].Dish, 0.9f + i * ClinkStep);
        }
        yield return Wait.Seconds(0.7f);
        PutOnBib(last.Wumble);
        yield return Wait.Seconds(1.3f);

        for (var i = 0; i < Diners.Count; i++)
            Run(Eat(Diners[i], i));
        yield return Wait.Seconds(Rounds * Diner.RoundSeconds + (Diners.Count - 1) * EatStep);
        foreach (var diner in Diners)
            diner.Wumble.PlayReaction(NPCResponseType.Success, loopReaction: true);
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/Feast"));
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(0, 2.5f, 0));
        yield return Wait.Seconds(2);
        Complete();
    }

    /// <summary>In each round another one cheers.</summary>
    private IEnumerator<Wait?> Eat(Diner diner, int seat)
    {
        yield return Wait.Seconds(seat * EatStep);
        var hasEaten = false;
        for (var round = 0; round < Rounds; round++)
        {
            if (round != (seat + 1) % Rounds)
            {
                yield return Wait.For(diner.Eat(clearsPlate: hasEaten));
                hasEaten = true;
                continue;
            }
            diner.Wumble.PlayReaction(NPCResponseType.Success);
            yield return Wait.Seconds(Diner.RoundSeconds);
        }
    }

    private static SpriteRenderer Put(Node room, string name, DrawingName drawing, Vector3 at, int order) =>
        room.Add(name, at).Add(new SpriteRenderer { Sprite = drawing, Order = order });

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

    /// <summary>It comes up from behind the table, which hides it as long as it is small.</summary>
    private static void SitDown(WumbleNPCAnimator guest, float x, float delay)
    {
        var node = guest.Node;
        (node.Position, node.Scale) = (new(x, Feet - 1.3f, 0), new(WumbleScale * 0.55f));
        guest.SpineController.SkeletonAnimation.Order = -40;
        PutOnBib(guest);
        Motion.Sequence(
            Motion.Pause(delay),
            Motion.Call(() =>
            {
                node.Active = true;
                guest.PlayRandomIdleAnimation();
            }),
            Motion.Together(node.MoveYTo(Feet, RiseSeconds, Ease.OutBack), node.ScaleTo(WumbleScale, RiseSeconds, Ease.OutBack))).Play();
    }

    private static void PutOnBib(WumbleNPCAnimator guest) => guest.SpineController.SetAttachments(WumbleAttachmentsGroupName.Apron, Bib);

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
        node.MoveTo(home, 0.8f, Ease.OutBack).Play(() => node.TurnTo(2, 1.6f, Ease.InOutSine).Loop(Cycle.Yoyo));
    }
}
