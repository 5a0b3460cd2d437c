namespace Activities.LogicLink;

/// <summary>New magnets again and again, each time with pictures of another kind.</summary>
public sealed class LogicLinkPartsController : BasePartsController<LinkingPart, LogicLinkPartName>
{
    /// <summary>The part and how many of its magnets are robots.</summary>
    public Action<int, int>? OnMagnetConnected { get; set; }

    /// <summary>While the scene is built.</summary>
    public void InitializeParts(LinkThemeData theme, LogicLinkDifficultyData difficulty, LinkWumble wumble, Action onAllMagnetsInSlots, Action onCelebrationFinished)
    {
        foreach (var group in DealGroups(difficulty, Session.Random))
        {
            var part = LinkingPart.Add(Node, theme, GetRandomAvailableIconPairs(group, difficulty.MagnetsInPartCount, Session.Random), wumble);
            part.OnAllMagnetsInSlots = onAllMagnetsInSlots;
            part.OnMagnetConnected = NotifyMagnetConnected;
            part.OnCelebrationFinished = onCelebrationFinished;
            ActivityParts.Add(part);
        }
    }

    /// <returns>One for each round, in any order. None comes twice, and one of them is new at this level.</returns>
    public static IReadOnlyList<MagnetIconsDataset> DealGroups(LogicLinkDifficultyData difficulty, Random random)
    {
        var newest = random.Pick(difficulty.NewGroups);
        var others = difficulty.NewGroups.Concat(difficulty.KnownGroups).Where(group => group != newest).ToList().Shuffled().ToList();
        var outgrown = others.Where(difficulty.OutgrownGroups.Contains).Skip(1).ToHashSet();
        others.RemoveAll(outgrown.Contains);
        return others.Take(difficulty.ActivityPartsCount - 1).Append(newest).ToList().Shuffled();
    }

    /// <summary>As many as there are, but never two rivals.</summary>
    public static List<MagnetIconsData> GetRandomAvailableIconPairs(MagnetIconsDataset group, int magnetsCount, Random random)
    {
        if (group.NeighboursFromEach > 0)
        {
            var starts = (group.IconsData.Count - magnetsCount) / group.NeighboursFromEach + 1;
            return [.. group.IconsData.Skip(random.Next(starts) * group.NeighboursFromEach).Take(magnetsCount)];
        }
        var available = group.IconsData.ToList();
        var pairs = new List<MagnetIconsData>();
        while (pairs.Count < magnetsCount && available.Count > 0)
        {
            var pair = random.Pick(available);
            available.RemoveAll(other => other == pair || other.IsRivalOf(pair));
            pairs.Add(pair);
        }
        return pairs;
    }

    private void NotifyMagnetConnected(int magnetsConnectedCount) => OnMagnetConnected?.Invoke(CurrentPartIndex, magnetsConnectedCount);
}
