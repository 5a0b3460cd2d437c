/*
 * Has the child carry the dirty socks from the basket into the washer. The Wumble stands on the
 * pile, so it has to change its footing whenever the pile leaves or comes back. Afterwards it hops
 * onto the stool and the basket slides away.
 */
namespace Activities.VuzaDadaraz;

public sealed class PutSocksWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    private static readonly Vector3 wumbleMoveToLocation = new(-4.4f, -5.51f, 0); // from the washer, an arm's length away

    protected override IEnumerator<Wait?> Tell()
    {
        var washer = SorterReferences.Washer;
        washer.DoorOpen();
        washer.Text.PlayScaleIn();
        SockPile.Left += StandOnFloor;
        SockPile.CameBack += StandOnSocks;
        yield return Wait.For(Carry(washer, SoundType_VuzaDadaraz.WashingPickUpDirtyClothes, SoundType_VuzaDadaraz.WashingPlaceDirtyClothesIntoWashingMachine));
        // The same pile is carried again in later stages, where these handlers would still move
        // the Wumble.
        SockPile.Left -= StandOnFloor;
        SockPile.CameBack -= StandOnSocks;
        Wumble.CheerInBasket();
        yield return Wait.Seconds(0.5f);
        washer.DoorClose();
        washer.Text.PlayScaleOut();
        yield return Wait.Seconds(0.5f);
        yield return Wait.For(Wumble.HopOntoStool(washer.Node.Position + wumbleMoveToLocation));
        SorterReferences.Basket.Node.MoveTo(WumbleReferences.WumbleInitialLocation, 0.7f, Ease.InSine).Play();

        void StandOnFloor() => Wumble.StandOnFloor(true);

        void StandOnSocks() => Wumble.StandOnFloor(false);
    }
}
