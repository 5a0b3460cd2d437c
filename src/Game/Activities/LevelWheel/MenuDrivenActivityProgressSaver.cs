using System.Text.Json;
using Wumbles.Parents;

namespace Activities;

/// <summary>
/// Remembers for each child which entries of an activity's menu were finished and which was opened last, and knows which
/// one comes next.
/// </summary>
public sealed class MenuDrivenActivityProgressSaver : Component
{
    private MenuDrivenProgressDataSet? progressDataSet;
    private IReadOnlyList<string> menuEntries = [];
    private string activityName = "";

    public string FirstCollectionName => menuEntries.Count > 0 ? menuEntries[0] : "";

    public int ItemCount => menuEntries.Count;

    private string ProgressName => activityName + "_ProgressJson";

    private string LastOpenedName => activityName + "_LastOpenedCollection";

    /// <param name="name">Of the activity: the beginning of the saved keys.</param>
    public void SetData(string name, IReadOnlyList<string> entries) => (activityName, menuEntries) = (name, entries);

    public string GetLastOpenedCollection() => ChildProgress.Get(LastOpenedName, FirstCollectionName);

    public void SaveCollectionOpening(string name) => ChildProgress.Set(LastOpenedName, name);

    public void SaveCollectionCompletion(string? name)
    {
        if (string.IsNullOrEmpty(name))
        {
            Log.Error("Could not save collection completed because collection name is null");
            return;
        }
        var progress = EnsureProgressLoaded();
        if (progress.ProgressDataEntries.Find(data => data.Name == name) is { } known)
            known.IncrementFinishCount();
        else
            progress.AddEntry(name);
        ChildProgress.Set(ProgressName, SdkJson.Write(progress));
    }

    public bool IsCollectionCompleted(string? name)
    {
        if (!string.IsNullOrEmpty(name))
            return EnsureProgressLoaded().ProgressDataEntries.Exists(data => data.Name == name);
        Log.Error("Could not check if collection is completed because collection name is null");
        return false;
    }

    /// <param name="index">Counts in the order of first finishing: 0 tells whether anything was finished at all.</param>
    public bool IsCollectionCompletedByIndex(int index)
    {
        if (index >= 0 && index < EnsureProgressLoaded().ProgressDataEntries.Count)
            return true;
        Log.Warning($"Could not check if collection is completed by index because index '{index}' is outside the bounds of the data list");
        return false;
    }

    /// <summary>The next one that was never finished. Who has finished all of them simply goes on to the following one, also when more are added.</summary>
    public string? GetNextItemName(string? lastCompletedItemName)
    {
        if (string.IsNullOrEmpty(lastCompletedItemName))
        {
            Log.Error("Could not get next uncompleted item because item name is null");
            return null;
        }
        if (menuEntries.Count == 0)
            return null;
        var progress = EnsureProgressLoaded();
        var last = menuEntries.ToList().IndexOf(lastCompletedItemName);
        for (var i = 1; i <= menuEntries.Count && !progress.AllCompleted; i++)
        {
            var name = menuEntries[(last + i) % menuEntries.Count];
            if (progress.GetProgressData(name) is not { IsCompleted: true })
                return name;
        }
        progress.AllCompleted = true; // reaches the disk with the next save
        return menuEntries[(last + 1) % menuEntries.Count];
    }

    private MenuDrivenProgressDataSet EnsureProgressLoaded() => progressDataSet ??= Load();

    private MenuDrivenProgressDataSet Load()
    {
        var saved = ChildProgress.Get(ProgressName);
        if (saved.Length == 0)
            return new();
        try
        {
            return SdkJson.Read<MenuDrivenProgressDataSet>(saved) ?? new();
        }
        catch (JsonException exception)
        {
            Log.Error($"{ProgressName} can't be read, the activity starts over: {exception.Message}");
            return new();
        }
    }
}
