namespace Activities.ColorCups;

/// <summary>A friend waits at one end of the rainbow. Each new ribbon takes it to the other end, and two more come after it on the last one.</summary>
public sealed class RainbowSlide : Component
{
    private const float HopSeconds = 0.4f;
    private const float UpSeconds = 0.7f;
    private const float DownSeconds = 0.6f;
    private const float Lean = 0.65f; // of the rainbow's tilt: it doesn't lie down at the ends
    private const float SizeOnTop = 0.72f; // it is farther away there, and its ears stay below the bar
    private const float BetweenFriends = 0.5f; // seconds
    private const float Outside = 2.5f; // they come from beyond the screen's edge

    /// <summary>On the last cloud two stand side by side, and the third plumps down onto them. In heights, away from the rainbow and up.</summary>
    private static readonly Vector2[] heap = [new(0.2f, 0), new(-0.4f, 0), new(-0.1f, 0.8f)];

    /// <summary>At last they float up side by side, before all glasses.</summary>
    private static readonly float[] seats = [0, -2.75f, 2.75f];

    private const float MiddleSeconds = 0.7f;
    private const float MiddleHeight = 3.2f;
    private const int BeforeGlasses = 200;

    private static readonly Vector3 middleCloud = new(3, 1.5f, 1);

    private readonly Queue<Color> colors = new();
    private int rides;
    private bool isRight;

    public required WumbleNPCAnimator Friend { get; init; }

    /// <summary>They wait out of sight.</summary>
    public required IReadOnlyList<WumbleNPCAnimator> Followers { get; init; }

    public required Rainbow Rainbow { get; init; }

    /// <summary>What it stands on: the left one, then the right one.</summary>
    public required IReadOnlyList<Node> Clouds { get; init; }

    /// <summary>Comes out of the last cloud with all three: the rainbow still needs that one.</summary>
    public required Node Carrier { get; init; }

    /// <summary>In degrees: how high above its ends the rainbow is free of glasses.</summary>
    public required float Start { get; init; }

    /// <summary>Before the glasses that stand on its way: corks and cherries would hide it.</summary>
    public required int RidingOrder { get; init; }

    public bool IsRiding { get; private set; }

    public void Ride(Color color)
    {
        colors.Enqueue(color);
        if (!IsRiding)
            Run(RideAll());
    }

    private IEnumerator<Wait?> RideAll()
    {
        IsRiding = true;
        while (colors.TryDequeue(out var color))
        {
            Rainbow.Begin(color, fromRight: isRight);
            var isLast = ++rides == Rainbow.RibbonsCount;
            List<Routine> following = isLast ? [.. Followers.Select((follower, i) => Run(Follow(follower, i + 1)))] : [];
            yield return Wait.For(RideOne(Friend, isLast ? heap[0] : default, Rainbow.Show));
            while (following.Exists(routine => routine.IsRunning))
                yield return null;
            isRight = !isRight;
            if (isLast)
                yield return Wait.For(ComeForward(from: Clouds[isRight ? 1 : 0]));
        }
        IsRiding = false;
        foreach (var friend in Followers.Where(follower => follower.Node.Active).Append(Friend))
            friend.PlayReaction(NPCResponseType.Success);
    }

    /// <summary>A cloud carries all three before the glasses, where everybody sees them and nobody hides the rainbow.</summary>
    private IEnumerator<Wait?> ComeForward(Node from)
    {
        var cloud = Carrier;
        (cloud.Active, cloud.WorldPosition) = (true, from.WorldPosition);
        WumbleNPCAnimator[] friends = [Friend, .. Followers];
        var place = Props.At(960, 1000);
        foreach (var renderer in friends.Select(static friend => friend.Node).Append(cloud).SelectMany(static node => node.AllBelow<Renderer>()))
            renderer.Order += BeforeGlasses;
        Motion.Together(cloud.MoveWorldTo(place, MiddleSeconds, Ease.InOutSine), cloud.ScaleTo(middleCloud, MiddleSeconds, Ease.InOutSine)).Play();
        foreach (var (friend, seat) in friends.Zip(seats))
        {
            var size = friend.Node.Scale * (MiddleHeight / friend.Get<SkeletonRenderer>()!.Height);
            Motion.Together(
                friend.Node.HopTo(place + new Vector3(seat, 0, 0), 0.5f, MiddleSeconds, Ease.InOutSine),
                friend.Node.ScaleTo(size, MiddleSeconds, Ease.InOutSine)).Play();
        }
        yield return Wait.Seconds(MiddleSeconds);
        cloud.PunchPosition(new(0, -0.3f, 0), 0.6f, 3).Play();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Pop01);
    }

    private IEnumerator<Wait?> Follow(WumbleNPCAnimator follower, int number)
    {
        yield return Wait.Seconds(number * BetweenFriends);
        follower.Node.Active = true;
        follower.Node.WorldPosition = Clouds[isRight ? 1 : 0].WorldPosition + new Vector3(isRight ? Outside : -Outside, 1, 0);
        yield return Wait.For(RideOne(follower, heap[number], static _ => { }));
    }

    /// <param name="seat">In its heights, away from the rainbow and up.</param>
    private IEnumerator<Wait?> RideOne(WumbleNPCAnimator friend, Vector2 seat, Action<float> show)
    {
        var node = friend.Node;
        var size = node.Scale;
        var hasArrived = false;
        var picture = friend.Get<SkeletonRenderer>()!;
        var order = picture.Order;
        picture.Order = RidingOrder;
        friend.StopFollowingWithBone();
        friend.PlayJumpAnimation();
        Motion.Together(
            node.HopTo(Place(0), 0.8f, HopSeconds, Ease.InOutSine),
            node.TurnTo(Lean * Tilt(0), HopSeconds, Ease.InOutSine)).Play();
        yield return Wait.Seconds(HopSeconds);
        friend.SpineController.PlayAnimation(WumbleSpineAnimationName.IdleSittingMix01, loop: true);
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Sparkles01);
        Motion.Sequence(
            Motion.Value(0, 0.5f, UpSeconds, Ease.OutSine, Slide, node),
            Motion.Call(() => AudioController.TryPlaySound(SoundClip.Find("voice/Wumble/Whee"), pitch: Session.Random.Range(0.95f, 1.15f))),
            Motion.Value(0.5f, 1, DownSeconds, Ease.InQuad, Slide, node)).Play(() => hasArrived = true);
        while (!hasArrived)
            yield return null;
        friend.PlayJumpAnimation();
        var cloud = Clouds[isRight ? 0 : 1];
        Motion.Together(
            node.HopTo(cloud.WorldPosition + picture.Height * new Vector3(isRight ? -seat.X : seat.X, seat.Y, 0), 0.6f, HopSeconds, Ease.InOutSine),
            node.TurnTo(0, HopSeconds, Ease.OutSine)).Play();
        yield return Wait.Seconds(HopSeconds);
        picture.Order = order;
        node.Scale = size;
        node.PunchScale(size * new Vector3(0.15f, -0.15f, 0), 0.4f, 3).Play();
        cloud.PunchPosition(new(0, -0.2f, 0), 0.5f, 3).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, cloud.WorldPosition);

        void Slide(float share)
        {
            node.WorldPosition = Place(share);
            node.Angle = Lean * Tilt(share);
            node.Scale = size * (1 - (1 - SizeOnTop) * MathF.Sin(share * MathF.PI));
            show(share);
        }
    }

    private float Tilt(float share) => (isRight ? -1 : 1) * Maths.Lerp(90 - Start, Start - 90, share);

    private Vector3 Place(float share) => Rainbow.OnTop(Tilt(share));
}
