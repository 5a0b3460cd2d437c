namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>A piece of a strip, as scissors find it.</summary>
/// <param name="Index">From its root.</param>
public readonly record struct HairStripBone(HairLock Strip, int Index)
{
    public HairStripController HairStripController => Strip.Controller;

    /// <summary>The strip ends before this does, or can't get shorter.</summary>
    public bool IsCutted => Strip.Length < (Index + 1f) / BonesHolder.Count || Strip.Length == Strip.LeastLength;

    /// <param name="share">Where the blades are, as a share of the whole strip from its root.</param>
    /// <returns>False if it is as short as it gets.</returns>
    public bool CutBone(float share)
    {
        if (Strip.Get<HairStripBoneCutHandler>() is { } cutHandler)
            return cutHandler.CutBone(share);
        ConsoleLogger.LogWarning($"{Strip.Node.Path} can't be cut without a {nameof(HairStripBoneCutHandler)}.", Strip);
        return false;
    }
}
