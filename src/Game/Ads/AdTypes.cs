namespace Wumbles.Ads;

public enum BannerSize
{
    Small = 0,
    Large = 1,
    Smart = 2,
}

public enum BannerPosition
{
    Top = 0,
    Bottom = 1,
}

public sealed record AdPreferences(BannerSize BannerSize = BannerSize.Small, BannerPosition BannerPosition = BannerPosition.Bottom);

/// <summary>Moves a panel from its corner.</summary>
public readonly record struct AdOffset(int x, int y);

/// <param name="in_game_ad_unit">The place within a scene that asks.</param>
public sealed record AdShowParameters(InGameAdUnit? in_game_ad_unit = null);

/// <summary>Holds back the start of the ads, for an app with questions of its own.</summary>
public interface IAdServiceInitBlocker
{
    bool ShouldBlock();
}
