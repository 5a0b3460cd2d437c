namespace Activities.VuzaDadaraz;

/// <summary>Knows what goes and what comes when the picture closes between two stages.</summary>
public sealed class PartsController_VuzaDadaraz : BasePartsController<ActivityPartBase<PartName_VuzaDadaraz>, PartName_VuzaDadaraz>
{
    public IEnumerable<Node> TryGetPreviousSockPartHideObjects() => (PreviousPart as PartBase_VuzaDadaraz)?.ObjectsToHide ?? [];

    public IEnumerable<Node> TryGetNextSockPartRevealObjects() => (NextPart as PartBase_VuzaDadaraz)?.ObjectsToReveal ?? [];
}
