using System.Text.Json;
using Wumbles.Parents;

namespace Wumbles.DevTools;

/// <summary>
/// What leaves the device takes no family along: children lose their names, and accounts, feedback and everything beside
/// the saved data stay behind.
/// </summary>
public static class SnapshotPrivacy
{
    private static readonly string[] privateKeys = ["subscription_", "sign_in_", "Feedback", ProfileDataController.PROFILE_DATA_KEY];

    public static void Clean(string folder)
    {
        var path = Path.Combine(folder, SavedDataFiles.MainName);
        var pairs = SavedDataFiles.ReadSavedData(path) ?? [];
        var children = pairs.GetValueOrDefault(ProfileDataController.PROFILE_DATA_KEY, "");
        foreach (var key in pairs.Keys.Where(key => Array.Exists(privateKeys, part => key.StartsWith(part, StringComparison.OrdinalIgnoreCase))).ToArray())
            pairs.Remove(key);
        if (WithoutNames(children) is { } nameless)
            pairs[ProfileDataController.PROFILE_DATA_KEY] = nameless;
        SnapshotFiles.DeleteFolder(folder);
        Directory.CreateDirectory(folder);
        SafeFile.Write(path, SavedDataText.Write(pairs));
    }

    private static string? WithoutNames(string saved)
    {
        try
        {
            var profiles = SdkJson.Read<ProfileDataWrapper>(saved.Replace("\\\"", "\"", StringComparison.Ordinal));
            for (var i = 0; i < profiles?.List.Count; i++)
                profiles.List[i].Name = $"Child {i + 1}";
            return profiles == null ? null : SdkJson.Write(profiles).Replace("\"", "\\\"", StringComparison.Ordinal);
        }
        catch (JsonException)
        {
            return null; // what can't be read can't be cleaned either
        }
    }
}
