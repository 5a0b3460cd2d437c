/*
 * Holds what an activity saves as JSON: a list of finished entries with their counts, and a flag
 * for having finished them all. An entry is added when it is first finished, so being in the list
 * at all already means one completion.
 */
using System.Text.Json.Serialization;

namespace Activities;

/// <summary>How often an entry was finished.</summary>
public sealed class MenuDrivenProgressData
{
    [JsonPropertyName("name")]
    public string Name { get; set; } = "";

    /// <summary>
    /// Starts at 1, because AddEntry itself stands for the first finish; one IncrementFinishCount
    /// later it is 2.
    /// </summary>
    [JsonPropertyName("finishCount")]
    public int FinishCount { get; set; } = 1;

    [JsonIgnore]
    public bool IsCompleted => FinishCount > 0;

    public void IncrementFinishCount() => FinishCount++;
}

/// <summary>What is saved for an activity.</summary>
public sealed class MenuDrivenProgressDataSet
{
    /// <summary>In the order in which they were first finished.</summary>
    [JsonPropertyName("progressDataEntries")]
    public List<MenuDrivenProgressData> ProgressDataEntries { get; set; } = [];

    /// <summary>
    /// Once true, MenuDrivenActivityProgressSaver no longer searches for unfinished entries.
    /// </summary>
    [JsonPropertyName("allCompleted")]
    public bool AllCompleted { get; set; }

    /// <summary>
    /// Null means never finished, besides an empty list or name.
    /// </summary>
    public MenuDrivenProgressData? GetProgressData(string name)
    {
        if (ProgressDataEntries.Count == 0)
        {
            Log.Warning("Could not return data because list is empty");
            return null;
        }
        if (string.IsNullOrEmpty(name))
        {
            Log.Error("Could not return data because given name for searching is null");
            return null;
        }
        return ProgressDataEntries.Find(data => data.Name == name);
    }

    /// <summary>
    /// Valid from 0 to Count - 1; otherwise it logs an error and returns null.
    /// </summary>
    public MenuDrivenProgressData? GetDataAtIndex(int index)
    {
        if (ProgressDataEntries.Count == 0)
            Log.Error("Could not return data because list is empty");
        else if (index < 0 || index >= ProgressDataEntries.Count)
            Log.Error($"Could not check if data entry is completed by index because index '{index}' is outside the bounds of the data list");
        else
            return ProgressDataEntries[index];
        return null;
    }

    public void AddEntry(string name) => ProgressDataEntries.Add(new() { Name = name });
}
