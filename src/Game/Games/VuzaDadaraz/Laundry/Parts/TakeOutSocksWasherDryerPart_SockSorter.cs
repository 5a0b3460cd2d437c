/*
 * Has the child carry the dry socks back into the basket, which first slides in while the Wumble
 * walks to it and hops in.
 */
namespace Activities.VuzaDadaraz;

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
        yield return Wait.Seconds(BasketMoveDuration);
        yield return Wait.For(Wumble.HopIn(isEmpty: true));
        glow.Active = true;
        // The basket is no Machine, so this is the Carry without Invite, and the glow has to be
        // switched on and off here.
        yield return Wait.For(Carry(basket.SortObject, SoundType_VuzaDadaraz.DryingPickUpWetClothes, SoundType_VuzaDadaraz.DryingCompleted));
        glow.Active = false;
        Wumble.StandOnFloor(false);
        yield return Wait.Seconds(0.3f);
        Wumble.CheerInBasket();
        dryer.DoorClose();
        yield return Wait.Seconds(1);
    }
}
