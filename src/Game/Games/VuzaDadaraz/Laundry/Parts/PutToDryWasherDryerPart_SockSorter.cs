/*
 * Has the child carry the wet pile from the washer to the dryer, with both doors open until it has
 * landed.
 */
namespace Activities.VuzaDadaraz;

public sealed class PutToDryWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    private static readonly Vector3 besideBoth = new(-3.95f, -4.2f, 0);

    protected override IEnumerator<Wait?> Tell()
    {
        var (washer, dryer) = (SorterReferences.Washer, SorterReferences.Dryer);
        Wumble.WalkTo(besideBoth, 0.88f);
        // The washer still has its socks, so they hang out until the pile is taken. The dryer is
        // empty and shows none.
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
