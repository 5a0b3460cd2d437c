namespace Activities.LogicLink;

/// <summary>New magnets again and again, each time with pictures of another kind.</summary>
public sealed class LogicLinkPartsController : BasePartsController<LinkingPart, LogicLinkPartName>
{
    /// <summary>The part and how many of its magnets are robots.</summary>
    public Action<int, int>? OnMagnetConnected { get; set; }

    /// <summary>While the scene is built.</summary>
    public void InitializeParts(LinkThemeData theme, LogicLinkDifficultyData difficulty, LinkWumble wumble, LinkSpectator spectator, Action onAllMagnetsInSlots, Action onCelebrationFinished)
    {
        var random = Session.Random;
        var available = MagnetIconGroupsDataset.IconGroups.Where(group => theme.ThemeName == LinkThemeName.Pro ? group.IsPro : difficulty.HasProPairs || !group.IsPro).ToList();
        for (var i = 0; i < difficulty.ActivityPartsCount; i++)
        {
            var group = random.Pick(available);
            available.Remove(group);
            var part = LinkingPart.Add(Node, theme, group.GetRandomIconPairs(difficulty.MagnetsInPartCount, random), wumble, spectator);
            part.OnAllMagnetsInSlots = onAllMagnetsInSlots;
            part.OnMagnetConnected = count => OnMagnetConnected?.Invoke(CurrentPartIndex, count);
            part.OnCelebrationFinished = onCelebrationFinished;
            ActivityParts.Add(part);
        }
    }
}
