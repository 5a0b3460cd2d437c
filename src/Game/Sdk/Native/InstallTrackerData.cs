using System.Globalization;
using System.Text.Json.Serialization;

namespace Wumbles.Sdk;

/// <summary>Left by one of the maker's apps when it sends somebody to install another.</summary>
public sealed class InstallTrackerData
{
    private const string DELIMITER = ";";

    public InstallTrackerData()
    {
    }

    public InstallTrackerData(string? keyword, string? target, string? referrer)
    {
        Source = string.Join(DELIMITER, SystemUtils.GetBundleID(),
            SystemUtils.ConvertVersionStringToCode(GeneratorConstants.VERSION), ABTesting.test_id, ABTesting.variant_id);
        Referrer = referrer ?? "";
        Keyword = keyword ?? "";
        Target = target ?? "";
        Timestamp = Session.Current.Clock.Calendar().ToUnixTimeSeconds();
    }

    // In the order in which they are written.

    [JsonInclude, JsonPropertyName("source")]
    internal string Source { get; set; } = "";

    [JsonInclude, JsonPropertyName("referrer")]
    public string Referrer { get; internal set; } = "";

    [JsonInclude, JsonPropertyName("keyword")]
    public string Keyword { get; internal set; } = "";

    /// <summary>The app to be installed.</summary>
    [JsonInclude, JsonPropertyName("target")]
    public string Target { get; internal set; } = "";

    /// <summary>Unix seconds.</summary>
    [JsonInclude, JsonPropertyName("timestamp")]
    public long Timestamp { get; internal set; }

    /// <summary>The app that left this.</summary>
    [JsonIgnore] public string SourceBundleId => SourceGetString(0);

    [JsonIgnore] public int SourceVersion => SourceGetInt(1);

    [JsonIgnore] public int SourceABTestId => SourceGetInt(2);

    [JsonIgnore] public int SourceABTestVariantId => SourceGetInt(3);

    public string SourceGetString(int index) => Source.Split(DELIMITER).ElementAtOrDefault(index) ?? "";

    public int SourceGetInt(int index) =>
        int.TryParse(SourceGetString(index), CultureInfo.InvariantCulture, out var value) ? value : 0;

    public string ToJson() => SdkJson.Write(this);
}
