using Audio;
using Utility;
using Wumbles.Characters;
using static Wumbles.Art.Games.DozoViZeza;

namespace Activities.DozoViZeza;

/// <summary>All sit at the table and eat what the child has cooked.</summary>
public sealed class FeastPart : ActivityPartBase<DozoViZezaPartNames>, IUsesPictures
{
    private const float Zoom = 1.22f;
    private const float WumbleHeight = 5.6f;
    private const float Below = 9;
    private const float Outside = 15.5f; // of the widest window

    private static readonly DrawingName[] meals = [MealBreakfast, MealBurger, MealPizza, MealSalad, MealSoup, MealSpaghetti];
    private static readonly DrawingName[] juices = [JuiceBerry, JuiceOrange];

    public required Kitchen Kitchen { get; init; }

    public required Node Backdrop { get; init; }

    public required Node Countertop { get; init; }

    public override void Begin(Action<ActivityPartBase<DozoViZezaPartNames>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Run(Feast());
    }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var drawing in (DrawingName[])[.. meals, .. juices, Chair, Table, Garland, FeastLight, Bib])
            needs.Add(drawing);
    }

    private IEnumerator<Wait?> Feast()
    {
        yield return Wait.For(Kitchen.Queue.ShiftQueue(Kitchen.Plate));
        Countertop.MoveYTo(Countertop.Y - Below, 1, Ease.InBack).Play(() => Countertop.Active = false);
        Backdrop.ScaleTo(Zoom, 1, Ease.InOutSine).Play();
        yield return Wait.Seconds(0.7f);

        var light = Add("Light", FeastLight, Vector3.Zero, -60);
        light.Alpha = 0;
        light.FadeTo(1, 1, Ease.OutQuad).Play();
        Drop(Add("Garland", Garland, new(0, 3.4f, 0), -50).Node);
        var served = meals.Shuffled();
        var guests = Kitchen.Queue.SpawnedWumbles.Take(3).ToArray();
        float[] seats = guests.Length switch { 1 => [0], 2 => [-3, 3], _ => [-5.3f, 0, 5.3f] };
        Rise(Add("Table", Table, new(0, -3.9f, 0), 10).Node, 0);
        for (var i = 0; i < guests.Length; i++)
        {
            var chair = Add("Chair", Chair, new(seats[i], -0.9f, 0), -45).Node;
            chair.Scale = Vector3.Zero;
            chair.ScaleTo(1, 0.4f, Ease.OutBack).Play(0.4f + i * 0.1f);
            var guest = guests[i];
            guest.Node.Active = true;
            guest.Node.Scale = Vector3.One;
            guest.Node.Position = new(seats[i], -3.6f, 0);
            guest.Node.Scale = new(WumbleHeight / 6.3f);
            guest.SpineController.SkeletonAnimation.Order = -40 + i;
            guest.ForceSimpleIdleAnimation();
            SitDown(guest.Node, 0.6f + i * 0.25f);
            guest.SpineController.SetAttachments(WumbleAttachmentsGroupName.Apron, Bib);
            Serve(Add("Meal", served[i], new(seats[i], -2.5f, 0), 12, 0.84f).Node, 1.4f + i * 0.25f);
            Serve(Add("Juice", juices[i % juices.Length], new(seats[i] + 2.1f, -2.2f, 0), 11, 0.76f).Node, 1.55f + i * 0.25f);
        }
        yield return Wait.Seconds(2.6f);
        foreach (var guest in guests)
            guest.PlayReaction(NPCResponseType.Success, loopReaction: true);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Jingle01);
        yield return Wait.Seconds(1);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(0, 1, 0));
        yield return Wait.Seconds(2.5f);
        Complete();
    }

    private SpriteRenderer Add(string name, DrawingName drawing, Vector3 at, int order, float scale = 1)
    {
        var node = Node.Add(name, at);
        node.Scale = new(scale);
        return node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
    }

    private static void Rise(Node node, float delay)
    {
        var home = node.Position;
        node.Position = home - new Vector3(0, Below, 0);
        node.MoveTo(home, 0.7f, Ease.OutBack).Play(delay);
    }

    /// <summary>It hops in from the nearer side.</summary>
    private static void SitDown(Node guest, float delay)
    {
        var seat = guest.Position;
        guest.Position = seat with { X = seat.X > 0 ? Outside : -Outside };
        guest.HopTo(guest.Parent!.ToWorld(seat), 2.6f, 0.8f, Ease.Linear).Play(delay, onDone: () => guest.PunchScale(new(0.04f, -0.06f, 0), 0.3f, 5).Play());
    }

    /// <summary>It is put onto the table.</summary>
    private void Serve(Node node, float delay)
    {
        var (home, size) = (node.Position, node.Scale);
        node.Position = home + new Vector3(0, 1.2f, 0);
        node.Scale = Vector3.Zero;
        Motion.Sequence(
            Motion.Pause(delay),
            Motion.Together(node.ScaleTo(size, 0.25f, Ease.OutBack), node.MoveTo(home, 0.3f, Ease.InQuad)),
            Motion.Call(() => AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/PlaceOnPlate"), volume: 0.6f)),
            node.PunchScale(new(0.08f, -0.1f, 0), 0.3f, 5)).Play();
    }

    private static void Drop(Node node)
    {
        var home = node.Position;
        node.Position = home + new Vector3(0, 5, 0);
        node.MoveTo(home, 0.8f, Ease.OutBack).Play(() => node.TurnTo(2, 1.6f, Ease.InOutSine).Loop(Cycle.Yoyo));
    }
}
