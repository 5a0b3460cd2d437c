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
        source = string.Join(DELIMITER, SystemUtils.GetBundleID(),
            SystemUtils.ConvertVersionStringToCode(GeneratorConstants.VERSION), ABTesting.test_id, ABTesting.variant_id);
        this.referrer = referrer ?? "";
        this.keyword = keyword ?? "";
        this.target = target ?? "";
        timestamp = Session.Current.Clock.Calendar().ToUnixTimeSeconds();
    }

    // In the order in which they are written.
    [JsonInclude] private string source { get; set; } = "";
    [JsonInclude] private string referrer { get; set; } = "";
    [JsonInclude] private string keyword { get; set; } = "";
    [JsonInclude] private string target { get; set; } = "";
    [JsonInclude] private long timestamp { get; set; }

    /// <summary>Unix seconds.</summary>
    [JsonIgnore] public long Timestamp => timestamp;

    [JsonIgnore] public string Keyword => keyword;

    /// <summary>The app to be installed.</summary>
    [JsonIgnore] public string Target => target;

    [JsonIgnore] public string Referrer => referrer;

    /// <summary>The app that left this.</summary>
    [JsonIgnore] public string SourceBundleId => SourceGetString(0);

    [JsonIgnore] public int SourceVersion => SourceGetInt(1);

    [JsonIgnore] public int SourceABTestId => SourceGetInt(2);

    [JsonIgnore] public int SourceABTestVariantId => SourceGetInt(3);

    public string SourceGetString(int index) => (source ?? "").Split(DELIMITER).ElementAtOrDefault(index) ?? "";

    public int SourceGetInt(int index) =>
        int.TryParse(SourceGetString(index), CultureInfo.InvariantCulture, out var value) ? value : 0;

    public string ToJson() => SdkJson.Write(this);
}
