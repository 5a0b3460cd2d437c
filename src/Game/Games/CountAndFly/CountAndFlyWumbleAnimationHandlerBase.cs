namespace Activities.CountAndFly;

/// <summary>Something that Wumbles stand on or sit in.</summary>
public abstract class CountAndFlyWumbleAnimationHandlerBase : Component
{
    /// <summary>Of a Wumble's drawing, at its full size.</summary>
    public const float WumbleHeight = 6.4f;

    private const int FrontRowOrder = 14;
    private const int JumpingOrder = 40;

    public required SeatPlan Seats { get; init; }

    /// <summary>Where the feet of the front row's middle are.</summary>
    public required Node WumbleParent { get; init; }

    public JumpAnimationSettings JumpSettings { get; init; } = new();

    public List<WumbleNPCAnimator> CarriedWumbles { get; } = [];

    /// <summary>On their way here.</summary>
    public int Jumping { get; private set; }

    /// <param name="count">How many there will be in the end.</param>
    public void PutWumblesInTheBoundsInstant(IEnumerable<WumbleNPCAnimator> wumbles, int count)
    {
        foreach (var wumble in wumbles)
        {
            var seat = Seats.SeatOf(CarriedWumbles.Count, count);
            wumble.Node.SetParent(WumbleParent, keepWorld: false);
            wumble.Node.Position = Place(seat);
            wumble.Node.Scale = new(seat.Scale);
            SetOrder(wumble, FrontRowOrder - seat.Row);
            CarriedWumbles.Add(wumble);
        }
    }

    /// <inheritdoc cref="PutWumblesInTheBoundsInstant"/>
    public void PutWumblesInTheBounds(CountAndFlyWumbleAnimationHandlerBase from, int count)
    {
        var jumped = 0;
        foreach (var wumble in from.CarriedWumbles)
        {
            var seat = Seats.SeatOf(CarriedWumbles.Count, count);
            CarriedWumbles.Add(wumble);
            Jumping++;
            SetOrder(wumble, JumpingOrder);
            var note = CarriedWumbles.Count;
            JumpUntilAnimationHelper.BuildJumpSequence(wumble, WumbleParent, Place(seat), seat.Scale, jumped++, JumpSettings,
                onJump: () => FlightSounds.Play("WumbleJump", pitch: 1 + (note - 1) * NarrationRequests.SEMITONE_PITCH_CHANGE), // higher each time
                onLanded: () =>
                {
                    Jumping--;
                    SetOrder(wumble, FrontRowOrder - seat.Row);
                    OnWumbleLanded(wumble);
                });
        }
        from.CarriedWumbles.Clear();
    }

    protected virtual void OnWumbleLanded(WumbleNPCAnimator wumble)
    {
    }

    private static Vector3 Place(Seat seat) => seat.Place.WithZ(0);

    private static void SetOrder(WumbleNPCAnimator wumble, int order) => wumble.SpineController.SkeletonAnimation.Order = order;
}
