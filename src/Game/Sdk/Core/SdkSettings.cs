using System.Collections;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Wumbles.Sdk;

/// <summary>
/// Addresses and keys of the services around the app, from "settings.json" in the content folder or from the
/// environment (WUMBLES_ and the name). Without them the app works offline and sends nothing.
/// </summary>
public sealed record SdkSettings
{
    private const string Prefix = "WUMBLES_";
    private static readonly SdkJsonTypes types = new(new() { PropertyNameCaseInsensitive = true });

    // Not "init": what the file leaves out would then be read as null.

    /// <summary>The app's number in the catalogue.</summary>
    public string AppId { get; set; } = "0";

    public string ProductionAppId { get; set; } = "0";

    /// <summary>Where the app's configuration is asked for, and where when that fails.</summary>
    public string ConfigHost1 { get; set; } = "";

    public string ConfigHost2 { get; set; } = "";

    /// <summary>
    /// The analytics service, such as "https://reports.example.com". Without it usage reports stay on this computer.
    /// </summary>
    public string AnalyticsHost { get; set; } = "";

    /// <summary>Takes reports of damaged files.</summary>
    public string EventCollection { get; set; } = "";

    /// <summary>Terms and privacy policy as web pages. Without it the packaged pages are shown.</summary>
    public string LegalPagesHost { get; set; } = "";

    /// <summary>Where parents' accounts and their feedback go. Without it both stay on this computer.</summary>
    public string AccountHost { get; set; } = "";

    /// <summary>Without an account service, parents' feedback goes here by their own mail program.</summary>
    public string FeedbackAddress { get; set; } = "";

    /// <summary>Of the account service, for sign-ins with the account of a store.</summary>
    public string GoogleApiProjectId { get; set; } = "";

    public string GoogleApiWebClientId { get; set; } = "";

    /// <summary>
    /// With the salt and the vector (16 letters) it protects values kept on the device. Without them each installation
    /// makes its own.
    /// </summary>
    public string ValuePassword { get; set; } = "";

    public string ValueSalt { get; set; } = "";

    public string ValueVector { get; set; } = "";

    /// <summary>
    /// Opens the developers' console: the SHA-512 digest of its code in hex digits. Without it nobody gets in.
    /// </summary>
    public string ConsoleCodeDigest { get; set; } = "";

    /// <summary>Keeps snapshots of the app's state for testers. Only https.</summary>
    public string SnapshotHost { get; set; } = "";

    private sealed class Slot
    {
        public SdkSettings Value = Read();
    }

    /// <summary>May be replaced before the services start.</summary>
    public static SdkSettings Current
    {
        get => Session.Current.Get<Slot>().Value;
        set => Session.Current.Get<Slot>().Value = value;
    }

    private static SdkSettings Read()
    {
        var values = new JsonObject();
        var path = Path.Combine(Session.Current.Options.ContentFolder, "settings.json");
        try
        {
            if (File.Exists(path))
                values = JsonNode.Parse(File.ReadAllText(path))!.AsObject();
            foreach (DictionaryEntry variable in Environment.GetEnvironmentVariables())
            {
                var name = (string)variable.Key;
                if (name.StartsWith(Prefix, StringComparison.Ordinal))
                    values[name[Prefix.Length..].Replace("_", "", StringComparison.Ordinal)] = (string?)variable.Value;
            }
            return values.Deserialize(types.SdkSettings) ?? new();
        }
        catch (Exception exception) when (exception is JsonException or IOException or InvalidOperationException)
        {
            Log.Error($"{path} can't be used: {exception.Message}");
            return new();
        }
    }
}
