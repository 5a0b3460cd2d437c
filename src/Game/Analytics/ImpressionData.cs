namespace Wumbles.Analytics;

/// <summary>One ad that was shown, as its network describes it.</summary>
public sealed record ImpressionData
{
    public string impression_id { get; init; } = "";
    public string ad_placement { get; init; } = "";
    public string ad_platform { get; init; } = "";
    public string ad_source { get; init; } = "";
    public string ad_unit_id { get; init; } = "";
    public string ad_unit_name { get; init; } = "";
    public string ad_format { get; init; } = "";
    public string currency { get; init; } = "";

    /// <summary>What it brought, in <see cref="currency"/>.</summary>
    public double value { get; init; }
}
