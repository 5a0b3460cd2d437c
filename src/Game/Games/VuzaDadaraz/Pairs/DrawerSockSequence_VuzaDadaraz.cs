namespace Activities.VuzaDadaraz;

/// <summary>A round of pairs.</summary>
/// <param name="SockLocations">Two for each pair, one after the other.</param>
public sealed record DrawerSockSequence_VuzaDadaraz(IReadOnlyList<NormalAndFoldedSock_VuzaDadaraz> Designs, IReadOnlyList<Vector3> SockLocations)
{
    public int SockPairCount => Designs.Count;
}
