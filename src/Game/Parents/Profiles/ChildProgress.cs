namespace Wumbles.Parents;

/// <summary>Each child has its own progress: the saved keys end with its number.</summary>
public static class ChildProgress
{
    private static readonly string[] endings = ["_Level", "_ProgressJson", "_LastOpenedCollection", "_CarParts", "_Town"];

    /// <summary>Where the level is kept that the chosen child has reached.</summary>
    public static string LevelKey(ActivityName activity) => $"{activity}_Level_{ProfileDataController.CurrentSelectedProfile.ID}";

    /// <param name="name">Under which it was kept when there was only one child. The first child takes that over.</param>
    public static string Key(string name)
    {
        var child = ProfileDataController.CurrentSelectedProfile.ID;
        var key = $"{name}_{child}";
        if (SavedData.HasKey(name) && child == ProfileDataController.ProfileDataWrapper!.List[0].ID)
        {
            SavedData.SetString(key, SavedData.GetString(name, ""));
            SavedData.DeleteKey(name);
        }
        return key;
    }

    /// <summary>For a child that was removed.</summary>
    public static void Forget(int child)
    {
        foreach (var activity in Enum.GetNames<ActivityName>())
        {
            foreach (var ending in endings)
                SavedData.DeleteKey($"{activity}{ending}_{child}");
        }
    }
}
