using static Wumbles.Art.Games.DozoViZeza;

namespace Activities.DozoViZeza;

/// <summary>All sit at the table and eat what the child has cooked.</summary>
public sealed class FeastPart : ActivityPartBase<DozoViZezaPartNames>, IUsesPictures
{
    private const float Zoom = 1.22f;
    private const float WumbleScale = 0.89f;
    private const float SeatStep = 5.3f;
    private const float EatSeconds = 2.2f;
    private const float Below = 9;
    private const float GuestWidth = 5.5f; // with its arms out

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
        Rise(Add("Table", Table, new(0, -3.9f, 0), 10).Node);
        var guests = Kitchen.Queue.SpawnedWumbles;
        var served = meals.Shuffled();
        var size = guests.Count > 3 ? 0.8f : 1;
        for (var i = 0; i < guests.Count; i++)
            Seat(guests[i], served[i], juices[i % juices.Length], (i - (guests.Count - 1) / 2f) * SeatStep * size, size, 0.4f + i * 0.25f);
        yield return Wait.Seconds(2.6f);
        foreach (var guest in guests)
            guest.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.EatMix, loop: true);
        yield return Wait.Seconds(EatSeconds);
        foreach (var guest in guests)
            guest.PlayReaction(NPCResponseType.Success, loopReaction: true);
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/Feast"));
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, new(0, 1, 0));
        yield return Wait.Seconds(2.4f);
        Complete();
    }

    /// <summary>A chair comes, its guest hops onto it, and a meal is put before it.</summary>
    private void Seat(WumbleNPCAnimator guest, DrawingName meal, DrawingName juice, float x, float size, float delay)
    {
        var chair = Add("Chair", Chair, new(x, -0.9f, 0), -45).Node;
        chair.Scale = Vector3.Zero;
        chair.ScaleTo(size, 0.4f, Ease.OutBack).Play(delay);
        guest.Node.Active = true;
        guest.Node.Position = new(x, -0.4f - 3.2f * size, 0); // all faces are as high above the table
        guest.Node.Scale = new(WumbleScale * size);
        guest.SpineController.SkeletonAnimation.Order = -40;
        guest.SpineController.SetAttachments(WumbleAttachmentsGroupName.Apron, Bib);
        guest.ForceSimpleIdleAnimation();
        SitDown(guest.Node, delay + 0.2f);
        Serve(Add("Meal", meal, new(x, -2.5f, 0), 12, 0.84f * size).Node, delay + 1);
        Serve(Add("Juice", juice, new(x + 2.1f * size, -2.2f, 0), 11, 0.76f * size).Node, delay + 1.15f);
    }

    private SpriteRenderer Add(string name, DrawingName drawing, Vector3 at, int order, float scale = 1)
    {
        var node = Node.Add(name, at);
        node.Scale = new(scale);
        return node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
    }

    private static void Rise(Node node)
    {
        var home = node.Position;
        node.Position = home - new Vector3(0, Below, 0);
        node.MoveTo(home, 0.7f, Ease.OutBack).Play();
    }

    /// <summary>It hops in from the nearer side.</summary>
    private void SitDown(Node guest, float delay)
    {
        var seat = guest.Position;
        guest.Position = seat with { X = MainCam.Outside(seat.X > 0 ? Direction.Right : Direction.Left, GuestWidth) };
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
