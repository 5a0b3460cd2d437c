namespace Activities.VuzaDadaraz;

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
        yield return Wait.Seconds(DetergentBottle_VuzaDadaraz.BottleAnimationDuration + paw.ReachSeconds);
        bottle.Initialize(_ => Chore = null);
        yield return Wait.For(LetDo(new(bottle.Glow)));
        Wumble.BeginFollowingWithBone(drawer.Tray);
        yield return Wait.For(bottle.PourInto(drawer));
        paw.LetsGo = true;
        bottle.GoBack();
        yield return Wait.Seconds(DetergentBottle_VuzaDadaraz.BottleAnimationDuration);
        paw.IsEnabled = false;
        Wumble.StopFollowingWithBone();
        drawer.DrawerClose();
        SoundType_VuzaDadaraz.WashingCloseWashingMachineDrawer.PlayClip();
        yield return Wait.For(Wumble.HopOffStool());
    }
}
