/*
 * Seats Wumbles on whatever derives from it, either at once or by a jump from another carrier.
 * Both ways choose the seat by the place in CarriedWumbles and end in Sit, which sets the order
 * and calls OnWumbleLanded. A jumping Wumble already counts as carried, so Jumping tells how many
 * are still in the air.
 */
namespace Activities.CountAndFly;

/// <summary>Something that Wumbles stand on or sit in.</summary>
public abstract class CountAndFlyWumbleAnimationHandlerBase : Component
{
    /// <summary>Of a Wumble's drawing, at its full size.</summary>
    public const float WumbleHeight = 6.4f;

    private const int FrontRowOrder = 14;
    private const int BetweenRows = 8; // a vehicle's bench
    private const int JumpingOrder = 40;

    public required CountAndFlyWumbleSlotPositions Seats { get; init; }

    /// <summary>Where the feet of the front row's middle are.</summary>
    public required Node WumbleParent { get; init; }

    public JumpAnimationSettings JumpSettings { get; init; } = new();

    public List<Passenger> CarriedWumbles { get; } = [];

    /// <summary>On their way here.</summary>
    public int Jumping { get; private set; }

    /// <summary>Behind a rim, with only their heads above it.</summary>
    protected virtual bool TakesAboard => false;

    public void PutWumblesInTheBoundsInstant(IReadOnlyList<Passenger> wumbles)
    {
        foreach (var wumble in wumbles)
        {
            // The list grows with each round, so three Wumbles get seats 0, 1 and 2 of 3. The
            // total counts only the new ones, so the carrier should be empty before.
            var seat = Seats.SeatOf(CarriedWumbles.Count, wumbles.Count);
            wumble.Node.SetParent(WumbleParent, keepWorld: false);
            wumble.Node.Position = seat.Place.WithZ(0);
            wumble.Node.Scale = new(Seats.WumbleScale);
            CarriedWumbles.Add(wumble);
            Sit(wumble, seat);
        }
    }

    /// <param name="count">How many there will be in the end.</param>
    public void PutWumblesInTheBounds(CountAndFlyWumbleAnimationHandlerBase from, int count)
    {
        var jumped = 0;
        foreach (var wumble in from.CarriedWumbles)
        {
            var index = CarriedWumbles.Count;
            var seat = Seats.SeatOf(index, count);
            // Added before the jump, so the next one gets the next seat: with 2 here and 3 coming,
            // the indices are 2, 3 and 4.
            CarriedWumbles.Add(wumble);
            Jumping++;
            wumble.GetUp();
            JumpUntilAnimationHelper.BuildJumpSequence(wumble.Wumble, WumbleParent, seat.Place.WithZ(0), Seats.WumbleScale, jumped++, JumpSettings,
                onJump: () => FlightSounds.Play("WumbleJump"),
                onClear: isClear =>
                {
                    if (isClear)
                        wumble.LeaveSeat();
                    // In front of everything while clear of both carriers, then back to the order
                    // of its row, so it lands behind the rim.
                    wumble.Order = isClear ? JumpingOrder : OrderOf(seat);
                },
                onLanded: () =>
                {
                    Jumping--;
                    FlightSounds.PlayTone(index);
                    Sit(wumble, seat);
                });
        }
        // Only after the loop, as changing a list while it is walked through throws; for the same
        // reason a carrier cannot be its own source.
        from.CarriedWumbles.Clear();
    }

    protected virtual void OnWumbleLanded(WumbleNPCAnimator wumble)
    {
    }

    private void Sit(Passenger wumble, CountAndFlyWumbleSlot seat)
    {
        wumble.Order = OrderOf(seat);
        wumble.TakeSeat(seat.Place.WithZ(0), TakesAboard);
        OnWumbleLanded(wumble.Wumble);
    }

    /// <summary>
    /// Row 0 gets 14 and row 1 gets 6, which leaves room for a bench between them.
    /// </summary>
    private static int OrderOf(CountAndFlyWumbleSlot seat) => FrontRowOrder - BetweenRows * seat.Row;
}
