/*
 * Opens the laundry: basket and Wumble come in together, and it hops onto the full basket.
 */
namespace Activities.VuzaDadaraz;

/// <summary>The Wumble pushes the basket in, and hops onto the socks.</summary>
public sealed class SocksArriveWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    private const float WumbleMoveDuration = 2;

    protected override IEnumerator<Wait?> Tell()
    {
        SorterReferences.Basket.Node.Position = WumbleReferences.WumbleInitialLocation;
        Wumble.Push(WumbleMoveDuration);
        // A little longer than the push, so that the hop starts after it has ended.
        yield return Wait.Seconds(WumbleMoveDuration + 0.1f);
        yield return Wait.For(Wumble.HopIn(isEmpty: false));
        KeepsCompany.Let(Wumble);
        yield return Wait.Seconds(0.4f);
    }
}
