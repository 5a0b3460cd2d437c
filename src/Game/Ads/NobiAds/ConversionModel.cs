using System.Text.Json;

namespace Wumbles.Ads;

/// <summary>What the network counts as a success, step by step.</summary>
public sealed class ConversionModel
{
    private static readonly SdkJsonTypes indented = new(new() { WriteIndented = true });

    public string? name { get; set; }

    /// <summary>By which its users recognise it.</summary>
    public string? keyword { get; set; }

    public string? ad_type { get; set; }
    public List<ConversionLevel>? levels { get; set; }

    /// <returns>Nothing when the text is no such model.</returns>
    public static ConversionModel? Read(string json)
    {
        try
        {
            return JsonSerializer.Deserialize(json, SdkJsonTypes.Default.ConversionModel);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public override string ToString() => JsonSerializer.Serialize(this, indented.ConversionModel);
}

public sealed class ConversionLevel
{
    public string? keyword { get; set; }
    public string? link { get; set; }
}
