namespace Wumbles.Engine;

/// <param name="Slot">Its place in the figure's list.</param>
/// <param name="Attachment">None hides what a skin below would show there.</param>
public readonly record struct SkinEntry(int Slot, string Name, Attachment? Attachment);

/// <summary>What a figure wears: an ordered list of things, each for one slot under one name.</summary>
public sealed class Skin(string name)
{
    private readonly List<SkinEntry> entries = [];

    public string Name { get; } = name;

    public IReadOnlyList<SkinEntry> Entries => entries;

    /// <summary>Takes the place of an earlier entry of the same slot and name.</summary>
    public void Set(int slot, string entry, Attachment? attachment)
    {
        var index = IndexOf(slot, entry);
        if (index < 0)
            entries.Add(new(slot, entry, attachment));
        else
            entries[index] = new(slot, entry, attachment);
    }

    public void Add(Skin other)
    {
        foreach (var entry in other.entries)
            Set(entry.Slot, entry.Name, entry.Attachment);
    }

    public bool Remove(int slot, string entry)
    {
        var index = IndexOf(slot, entry);
        if (index < 0)
            return false;
        entries.RemoveAt(index);
        return true;
    }

    public bool TryFind(int slot, string entry, out Attachment? attachment)
    {
        var index = IndexOf(slot, entry);
        attachment = index < 0 ? null : entries[index].Attachment;
        return index >= 0;
    }

    private int IndexOf(int slot, string entry)
    {
        for (var i = 0; i < entries.Count; i++)
        {
            if (entries[i].Slot == slot && entries[i].Name == entry)
                return i;
        }
        return -1;
    }

    public override string ToString() => Name;
}
