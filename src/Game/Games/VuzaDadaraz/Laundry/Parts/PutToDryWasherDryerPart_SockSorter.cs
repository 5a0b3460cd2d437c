namespace Activities.VuzaDadaraz;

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
