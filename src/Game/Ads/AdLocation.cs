namespace Wumbles.Ads;

/// <summary>One ad at one place, as configured.</summary>
public sealed class AdLocation
{
    public required AdLocationKeyword keyword { get; init; }
}
