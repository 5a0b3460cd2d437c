namespace Activities.CountAndFly;

/// <summary>Finds each Wumble a seat, and lets them jump there in an arc, one after another. What they jump onto may move meanwhile.</summary>
public static partial class JumpUntilAnimationHelper
{
    private const float CrouchSeconds = 0.1f;
    private const float RimHeight = 0.6f;
    private static readonly Vector3 crouch = new(1.12f, 0.82f, 1);
    private static readonly Vector3 landing = new(1.15f, 0.8f, 1);

    /// <param name="parent">What they shall stand on.</param>
    public static void PutToSlots(IReadOnlyList<Passenger> mascots, Node parent, CountAndFlyWumbleSlotPositions seats, JumpAnimationSettings settings, Action playJumpSound, Action<Passenger> onLanded)
    {
        for (var i = 0; i < mascots.Count; i++)
        {
            FindSlot(mascots[i], i, seats, settings);
            BuildJumpSequence(mascots[i], parent, seats.WumbleScale, i, settings, playJumpSound, onLanded);
        }
    }

    /// <summary>They have been there all the time.</summary>
    public static void PutToSlotsInstant(IReadOnlyList<Passenger> mascots, Node parent, CountAndFlyWumbleSlotPositions seats, JumpAnimationSettings settings)
    {
        for (var i = 0; i < mascots.Count; i++)
        {
            var node = mascots[i].Node;
            node.SetParent(parent, keepWorld: false);
            node.Position = FindSlot(mascots[i], i, seats, settings).WumbleSlot;
            node.Scale = new(seats.WumbleScale);
        }
    }

    /// <param name="startIndex">Where the search begins; it goes round.</param>
    public static CountAndFlyWumbleSlot? GetAvailableSlotForIndex(IReadOnlyList<CountAndFlyWumbleSlot> slots, int startIndex)
    {
        for (var i = 0; i < slots.Count; i++)
        {
            if (slots[(startIndex + i) % slots.Count] is { IsOccupied: false } slot)
                return slot;
        }
        return null;
    }

    /// <param name="parent">What it shall stand on, at the slot that it has.</param>
    /// <param name="index">How many jump before it.</param>
    public static void BuildJumpSequence(Passenger mascot, Node parent, float scale, int index, JumpAnimationSettings settings, Action playJumpSound, Action<Passenger>? onLanded = null)
    {
        mascot.GetUp();
        var (node, place) = (mascot.Node, mascot.Slot!.WumbleSlot);
        node.SetParent(parent);
        var (start, startScale, random) = (node.Position, node.Scale, node.Session.Random);
        var distance = MathF.Abs(place.X - start.X);
        var seconds = MathF.Min(settings.BaseDuration + distance * settings.DistanceFactor, settings.MaxDuration) + random.Range(-settings.DurationJitter, settings.DurationJitter);
        var delay = MathF.Max(settings.MinDelay, settings.BaseStagger * index + random.Range(-settings.ExtraJitter, settings.ExtraJitter));
        var far = MathF.Pow(Math.Clamp(distance / settings.ExpectedMaxDistance, 0, 1), settings.HeightCurve);
        var (apex, up) = (start.Y + Maths.Lerp(settings.JumpMin, settings.JumpMax, far), settings.UpRatio);
        if (place.Y > start.Y)
            (apex, up) = (MathF.Max(apex, place.Y + settings.AscentOvershootHeight), settings.AscentUpRatio);
        var isClear = false; // its feet are above the rim that it sat behind, and later down behind the next one
        Motion.Sequence(
            Motion.Pause(delay),
            node.ScaleTo(startScale * crouch, CrouchSeconds, Ease.OutQuad),
            Motion.Call(() =>
            {
                mascot.Wumble.PlayJumpAnimation();
                playJumpSound();
            }),
            Motion.Of(seconds, Ease.Linear, t =>
            {
                node.Position = new(Maths.Lerp(start.X, place.X, t), Height(t), place.Z);
                node.Scale = Vector3.Lerp(startScale, new(scale), t);
                if (isClear != node.Position.Y > (t <= up ? start.Y : place.Y) + RimHeight)
                    mascot.ShowWhole(isClear = !isClear);
            }, node),
            Motion.Call(() =>
            {
                mascot.Wumble.PlayRandomIdleAnimation();
                onLanded?.Invoke(mascot);
            }),
            node.ScaleTo(new Vector3(scale) * landing, 0.08f, Ease.OutQuad),
            node.ScaleTo(scale, 0.22f, Ease.OutBack)).Play();

        float Height(float t)
        {
            if (t <= up)
                return Maths.Lerp(start.Y, apex, t / up * (2 - t / up));
            var down = (t - up) / (1 - up);
            return Maths.Lerp(apex, place.Y, down * down);
        }
    }

    private static CountAndFlyWumbleSlot FindSlot(Passenger mascot, int index, CountAndFlyWumbleSlotPositions seats, JumpAnimationSettings settings)
    {
        var slot = GetAvailableSlotForIndex(seats.WumbleSlots, index) ?? seats.AddSlot(PickTargetXSoft(seats.WumbleSlots, settings, mascot.Session.Random));
        slot.AssignWumbleToSlot(mascot);
        return slot;
    }
}
