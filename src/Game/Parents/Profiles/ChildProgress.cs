namespace Wumbles.Parents;

/// <summary>What belongs to one child and not to its family. The saved keys end with the child's number.</summary>
public static class ChildProgress
{
    private static int Child => ProfileDataController.CurrentSelectedProfile.ID;

    /// <summary>Where the level is kept that the chosen child has reached.</summary>
    public static string LevelKey(ActivityName activity) => $"{activity}_Level_{Child}";

    /// <param name="name">Without the child.</param>
    public static string Get(string name, string otherwise = "") => SavedData.GetJSON(Key(name), otherwise);

    /// <inheritdoc cref="Get"/>
    public static void Set(string name, string value) => SavedData.SetJSON(Key(name), value);

    /// <summary>For a child that was removed.</summary>
    public static void Forget(int child)
    {
        foreach (var key in SavedData.Keys.Where(key => key.EndsWith($"_{child}", StringComparison.Ordinal)))
            SavedData.DeleteKey(key);
    }

    /// <summary>What was kept when there was only one child is taken over by the first.</summary>
    private static string Key(string name)
    {
        var key = $"{name}_{Child}";
        if (SavedData.HasKey(name) && Child == ProfileDataController.ProfileDataWrapper!.List[0].ID)
        {
            SavedData.SetString(key, SavedData.GetString(name, ""));
            SavedData.DeleteKey(name);
        }
        return key;
    }
}
