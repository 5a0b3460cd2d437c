namespace Activities.CountAndFly;

/// <summary>Something that Wumbles stand on or sit in.</summary>
public abstract class CountAndFlyWumbleAnimationHandlerBase : Component
{
    /// <summary>Of a Wumble's drawing, at its full size.</summary>
    public const float WumbleHeight = 6.4f;

    private CountAndFlyWumbleSlotPositions wumblePositions = new(count: 0, wumbleScale: 1, spacing: 0);

    /// <summary>Where the feet of the front row's middle are.</summary>
    public required Node WumbleParent { get; init; }

    public JumpAnimationSettings JumpSettings { get; init; } = new();

    public List<Passenger> CarriedWumbles { get; } = [];

    /// <summary>On their way here.</summary>
    public int Jumping { get; private set; }

    /// <summary>Behind a rim, with only their heads above it.</summary>
    protected virtual bool TakesAboard => false;

    /// <param name="positions">For as many as there will be in the end.</param>
    public void TryConfigureWumblePositions(CountAndFlyWumbleSlotPositions positions) => wumblePositions = positions;

    public void PutWumblesInTheBoundsInstant(IReadOnlyList<Passenger> wumbles)
    {
        JumpUntilAnimationHelper.PutToSlotsInstant(wumbles, WumbleParent, wumblePositions, JumpSettings);
        CarriedWumbles.AddRange(wumbles);
        foreach (var wumble in wumbles)
            Seat(wumble);
    }

    public void PutWumblesInTheBounds(CountAndFlyWumbleAnimationHandlerBase from)
    {
        Passenger[] wumbles = [.. from.CarriedWumbles];
        from.ClearCarriedWumbles();
        CarriedWumbles.AddRange(wumbles);
        Jumping += wumbles.Length;
        JumpUntilAnimationHelper.PutToSlots(wumbles, WumbleParent, wumblePositions, JumpSettings, PlayWumbleJumpSound, wumble =>
        {
            Jumping--;
            CountAndFlyMapSounds.PlayTone(CarriedWumbles.IndexOf(wumble));
            Seat(wumble);
        });
    }

    /// <summary>Forgets them and frees their seats. They stay where they are.</summary>
    public void ClearCarriedWumbles()
    {
        foreach (var slot in wumblePositions.WumbleSlots)
            slot.Clear();
        CarriedWumbles.Clear();
    }

    public void PlayWumbleJumpSound() => CountAndFlyMapSoundType.WumbleJump.Play(Node);

    protected virtual void OnWumbleLanded(Passenger wumble)
    {
    }

    private void Seat(Passenger wumble)
    {
        wumble.TakeSeat(TakesAboard);
        OnWumbleLanded(wumble);
    }
}
