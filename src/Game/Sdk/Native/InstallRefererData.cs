namespace Wumbles.Sdk;

/// <summary>What brought somebody to install the app. Asked once, then kept.</summary>
public sealed class InstallRefererData
{
    public const string NAME_KEY = "utm_campaign";
    public const string MEDIUM_KEY = "utm_medium";
    public const string SOURCE_KEY = "utm_source";
    public const string SAVED_DATA_KEY = "install_referrer_json";

    public InstallRefererData()
    {
    }

    /// <param name="referrerData">Pairs as in an address. Those that are none are skipped.</param>
    public InstallRefererData(string? referrerData)
    {
        if (referrerData == null)
            return;
        foreach (var pair in Uri.UnescapeDataString(referrerData).Split('&'))
        {
            if (pair.Split('=') is not [var key, var value, ..])
                continue;
            switch (key)
            {
                case NAME_KEY: name = value; break;
                case MEDIUM_KEY: medium = value; break;
                case SOURCE_KEY: source = value; break;
            }
        }
        SavedData.SetJSON(SAVED_DATA_KEY, SdkJson.Write(this));
    }

    // In the order in which they are written.
    public string name { get; set; } = "";
    public string medium { get; set; } = "";
    public string source { get; set; } = "";

    public static bool TryGetFromSavedData(out InstallRefererData? result)
    {
        try
        {
            result = SavedData.HasKey(SAVED_DATA_KEY) ? SdkJson.Read<InstallRefererData>(SavedData.GetJSON(SAVED_DATA_KEY)) : null;
        }
        catch (System.Text.Json.JsonException)
        {
            result = null; // a damaged one is asked for anew
        }
        return result != null;
    }

    public override string ToString() => $"Name: '{name}', medium: '{medium}', source: '{source}'";
}
