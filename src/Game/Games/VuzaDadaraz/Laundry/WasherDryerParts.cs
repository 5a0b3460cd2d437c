/*
 * Tells the laundry step by step: the socks arrive, go into the washer, get detergent, are washed,
 * dried and put back into the basket. Each part is a coroutine in Tell that starts moves and then
 * waits, by seconds, for another coroutine such as Carry, or until Chore is null again. The parts
 * share the basket, the sock pile, the machines and the Wumble, and each leaves them where a later
 * one expects them. Moves that are only played run on beside the code, so the waits after them
 * have to fit their lengths.
 */
namespace Activities.VuzaDadaraz;

/// <summary>The Wumble pushes the basket in, and hops onto the socks.</summary>
public sealed class SocksArriveWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    private const float WumbleMoveDuration = 2;

    protected override IEnumerator<Wait?> Tell()
    {
        // Has to come before Push, which places the Wumble by where the basket is.
        SorterReferences.Basket.Node.Position = WumbleReferences.WumbleInitialLocation;
        Wumble.Push(WumbleMoveDuration);
        // The extra 0.1 seconds let the push end and hang the basket back into the room. Otherwise
        // it would still be tied to the Wumble as that hops in.
        yield return Wait.Seconds(WumbleMoveDuration + 0.1f);
        yield return Wait.For(Wumble.HopIn(isEmpty: false));
        KeepsCompany.Let(Wumble);
        yield return Wait.Seconds(0.4f);
    }
}

/// <summary>
/// Has the dirty socks carried from under the Wumble's feet into the washer, then brings the Wumble
/// onto its stool and sends the basket away.
/// </summary>
public sealed class PutSocksWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    private static readonly Vector3 wumbleMoveToLocation = new(-5.1f, -5.51f, 0); // from the washer, an arm's length away
    private static readonly Vector3 beforeDryer = new(0, -0.6f, 0);

    protected override IEnumerator<Wait?> Tell()
    {
        var washer = SorterReferences.Washer;
        washer.DoorOpen();
        washer.Text.PlayScaleIn();
        // The Wumble sinks to the basket's floor when the pile is taken, and rises again if it
        // comes back, as often as the child tries.
        SockPile.OnDragStart += StandOnFloor;
        SockPile.CameBack += StandOnSocks;
        yield return Wait.For(Carry(washer, SoundType_VuzaDadaraz.WashingPickUpDirtyClothes, SoundType_VuzaDadaraz.WashingPlaceDirtyClothesIntoWashingMachine));
        // The pile is carried again in later parts, when the Wumble stands elsewhere. A handler
        // left on would pull it to the basket when the pile comes back.
        SockPile.OnDragStart -= StandOnFloor;
        SockPile.CameBack -= StandOnSocks;
        Wumble.CheerInBasket();
        yield return Wait.Seconds(0.5f);
        washer.DoorClose();
        washer.Text.PlayScaleOut();
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(Wumble.HopOntoStool(washer.Node.Position + wumbleMoveToLocation + (SorterReferences.IsWasherFar ? beforeDryer : default)));
        // Nobody waits for this: the basket slides out to the left while the next part may already
        // begin. TakeOutSocks fetches it from there.
        SorterReferences.Basket.Node.MoveTo(WumbleReferences.WumbleInitialLocation, 0.7f, Ease.InSine).Play();

        void StandOnFloor(Node _) => Wumble.StandOnFloor(true);

        void StandOnSocks() => Wumble.StandOnFloor(false);
    }
}

/// <summary>A paw holds the bottle over the open drawer. One touch, and it pours.</summary>
public sealed class PourFluidSocksWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    private static readonly Vector3 detergentMoveToLocation = new(-1.1f, 0.13f, 0); // from the washer

    protected override IEnumerator<Wait?> Tell()
    {
        var (bottle, drawer, paw) = (SorterReferences.DetergentBottle, SorterReferences.WasherDrawer, WumbleReferences.PawForBottle);
        SoundType_VuzaDadaraz.WashingOpenWashingMachineDrawer.PlayClip();
        Wumble.ForceSimpleIdleAnimation(); // leaning over, it would have the long arm across its face
        drawer.DrawerOpen();
        paw.IsEnabled = true;
        bottle.ComeTo(SorterReferences.Washer.Node.WorldPosition + detergentMoveToLocation);
        // The bottle's way and the paw's reach are added up, so the touch is asked for only when
        // both are done.
        yield return Wait.Seconds(DetergentBottle_VuzaDadaraz.BottleAnimationDuration + paw.ReachSeconds);
        // Chore doubles as the signal: it is set before the wait, or Wait.Until would pass at
        // once, and the bottle's callback clears it.
        Chore = new(bottle.Glow);
        bottle.Initialize(_ => Chore = null);
        yield return Wait.Until(() => Chore == null);
        Wumble.BeginFollowingWithBone(drawer.Tray);
        yield return Wait.For(bottle.PourInto(drawer));
        paw.LetsGo = true;
        bottle.GoBack();
        yield return Wait.Seconds(DetergentBottle_VuzaDadaraz.BottleAnimationDuration);
        paw.IsEnabled = false;
        // The bone follows the tray, so it stops before DrawerClose makes the tray inactive.
        Wumble.StopFollowingWithBone();
        drawer.DrawerClose();
        SoundType_VuzaDadaraz.WashingCloseWashingMachineDrawer.PlayClip();
        // Reads the place of the stool that PutSocks has set, so the Wumble must have hopped onto
        // it before.
        yield return Wait.For(Wumble.HopOffStool());
    }
}

/// <summary>
/// Lights up a machine's button and waits for the press. The machine is given from outside, so one
/// part serves washer and dryer alike.
/// </summary>
public sealed class TurnOnWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    public required Machine Machine { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        Machine.ButtonOn();
        Machine.Button.AddTriggerAction(HandleButtonClicked);
        Chore = new(Machine.Button.Node);
        yield return Wait.Until(() => Chore == null);
    }

    private void HandleButtonClicked()
    {
        // Taken off first, so a second press can't start the machine again. Clearing Chore then
        // lets Tell go on.
        Machine.Button.RemoveTriggerAction(HandleButtonClicked);
        Machine.ButtonWork();
        Chore = null;
    }
}

/// <summary>One looks on, and the Wumble holds the clock.</summary>
public sealed class TimerPart_VuzaDadaraz : WasherDryerPartBase_VuzaDadaraz
{
    private const float FadeSeconds = 0.5f;

    private static readonly Vector3 beforeMachine = new(-6.3f, -6.76f, 0);

    public TimerPart_VuzaDadaraz() => PartType = PartName_VuzaDadaraz.Timer;

    public required Machine Machine { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        var (clock, background, paw) = (SorterReferences.Clock, SorterReferences.Background, WumbleReferences.PawForClock);
        Wumble.StepUpTo(Machine.Node.Position + beforeMachine);
        paw.IsEnabled = true;
        Wumble.BeginFollowingWithBone(Machine.Load.Node);
        background.AnimateOpacity(true, FadeSeconds);
        clock.AnimateActive(true, FadeSeconds);
        // Background and clock fade with the same length, so one wait covers both, and the
        // counting starts with the clock in full view.
        yield return Wait.Seconds(FadeSeconds);
        clock.SetCountingState(true);
        yield return Wait.Seconds(Clock_VuzaDadaraz.ClockAnimationDuration);
        clock.SetCountingState(false);
        Machine.Idle();
        Wumble.StopFollowingWithBone();
        Wumble.PlayReaction(NPCResponseType.Success);
        clock.AnimateSizeIncrease();
        yield return Wait.Seconds(0.65f);
        background.AnimateOpacity(false, FadeSeconds);
        clock.AnimateActive(false, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        // Only now, after the fade, or the clock would be left without the paw while it can still
        // be seen.
        paw.IsEnabled = false;
    }
}

/// <summary>
/// Has the wet socks carried from the washer to the dryer. On a day without washing it first sets
/// up what the earlier parts would have left behind.
/// </summary>
public sealed class PutToDryWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    private static readonly Vector3 besideBoth = new(-3.95f, -4.2f, 0);

    /// <summary>Somebody has washed them already: the day begins here.</summary>
    public bool IsFirst { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        var (washer, dryer) = (SorterReferences.Washer, SorterReferences.Dryer);
        if (IsFirst)
        {
            SorterReferences.Basket.Node.Position = WumbleReferences.WumbleInitialLocation;
            // At the height it will walk at, but outside on the left, so WalkTo brings it in from
            // there.
            Wumble.WorldPosition = besideBoth with { X = WumbleReferences.WumbleInitialLocation.X };
            SockPile.LieIn(washer.SortObject.GetSortTransform());
            KeepsCompany.Let(Wumble);
        }
        Wumble.WalkTo(besideBoth, 0.88f);
        washer.DoorOpen();
        dryer.DoorOpen();
        yield return Wait.Seconds(0.5f);
        dryer.Text.PlayScaleIn();
        yield return Wait.For(Carry(dryer, SoundType_VuzaDadaraz.DryingPickUpWetClothes, SoundType_VuzaDadaraz.DryingPlaceWetClothesIntoDryer));
        Wumble.PlayReaction(NPCResponseType.Success);
        washer.DoorClose();
        dryer.DoorClose();
        dryer.Text.PlayScaleOut();
        yield return Wait.Seconds(0.8f);
    }
}

/// <summary>Back into the basket, in which the Wumble waits.</summary>
public sealed class TakeOutSocksWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    private const float BasketMoveDuration = 1;

    protected override IEnumerator<Wait?> Tell()
    {
        var (dryer, basket, glow) = (SorterReferences.Dryer, SorterReferences.Basket, SorterReferences.BasketGlow);
        dryer.DoorOpen();
        basket.Node.MoveTo(SorterReferences_VuzaDadaraz.BasketPlace, BasketMoveDuration, Ease.OutSine).Play();
        Wumble.WalkTo(SorterReferences_VuzaDadaraz.BasketPlace + new Vector3(3, 0.6f, 0), 0.92f);
        // HopIn aims at BasketPlace whether or not the basket is there, so it waits until the
        // basket has arrived.
        yield return Wait.Seconds(BasketMoveDuration);
        yield return Wait.For(Wumble.HopIn(isEmpty: true));
        glow.Active = true;
        yield return Wait.For(Carry(basket.SortObject, SoundType_VuzaDadaraz.DryingPickUpWetClothes, SoundType_VuzaDadaraz.DryingCompleted));
        glow.Active = false;
        // HopIn(isEmpty: true) has put the Wumble on the basket's floor. With the socks back it
        // rises onto them, which takes the 0.3 seconds waited for next.
        Wumble.StandOnFloor(false);
        yield return Wait.Seconds(0.3f);
        Wumble.CheerInBasket();
        dryer.DoorClose();
        yield return Wait.Seconds(1);
    }
}
