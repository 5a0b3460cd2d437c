using System.Numerics;

namespace Wumbles.Engine;

/// <summary>A joint in the rest pose, in the drawing's units: y points down.</summary>
/// <param name="Parent">Its place in the figure's list, -1 for the root.</param>
/// <param name="IsUpright">Goes where the one above takes it, but doesn't turn with it: for a cup in a hand.</param>
/// <param name="With">A bone before it that it follows for a share of the way, as a cap follows the face.</param>
public sealed record FigureBone(string Name, int Parent, Vector2 At, bool IsUpright = false, (int Bone, float Share)? With = null);

/// <summary>A place in the drawing order that shows one thing at a time and moves with a bone.</summary>
/// <param name="Shows">The drawing's group seen here; empty for a place that only ever holds what a skin puts there.</param>
public sealed record FigureSlot(string Name, int Bone, string Shows, bool IsHidden);

/// <summary>Lets a figure look at something: parts of its face shift towards a bone that code has moved away from rest.</summary>
/// <param name="Reach">By how much each of its bones shifts at most.</param>
internal sealed record Gaze(int Target, (int Bone, float Reach)[] Reach);

/// <summary>
/// All that figures of one kind share: joints, places, clips and the skins that its artists made. Never changes
/// while it is shown; who wants another look joins a new <see cref="Skin"/>.
/// </summary>
public sealed class Figure
{
    private readonly Dictionary<string, Clip> clips;
    private readonly Dictionary<string, Skin> skins = [];
    private readonly Dictionary<string, int> bonePlaces = [];

    public Figure(string name, string picture, Vector2 size, FigureBone[] bones, FigureSlot[] slots, IEnumerable<Clip> clips)
    {
        Name = name;
        Picture = picture;
        Size = size;
        Bones = bones;
        Slots = slots;
        this.clips = clips.ToDictionary(clip => clip.Name);
        for (var i = 0; i < bones.Length; i++)
            bonePlaces[bones[i].Name] = i;
    }

    public string Name { get; }

    /// <summary>The drawing's full path.</summary>
    public string Picture { get; }

    /// <summary>The drawing's size in its own units.</summary>
    public Vector2 Size { get; }

    public IReadOnlyList<FigureBone> Bones { get; }

    public IReadOnlyList<FigureSlot> Slots { get; }

    public IReadOnlyCollection<Clip> Clips => clips.Values;

    public IReadOnlyCollection<Skin> Skins => skins.Values;

    internal IReadOnlyList<Trail> Trails { get; init; } = [];

    internal Gaze? Gaze { get; init; }

    internal Blinks? Blinks { get; init; }

    /// <summary>Worn until another is set, and below every other: it shows what that one lacks.</summary>
    public Skin DefaultSkin { get; private set; } = new("default");

    /// <summary>Where the figure stands: the root's joint.</summary>
    public Vector2 Foot => Bones[0].At;

    public Clip Clip(string name) => clips.TryGetValue(name, out var clip)
        ? clip
        : throw new KeyNotFoundException($"{Name} has no clip '{name}', only {string.Join(", ", clips.Keys)}.");

    public Skin? FindSkin(string name) => skins.GetValueOrDefault(name);

    public void AddSkin(Skin skin)
    {
        skins[skin.Name] = skin;
        if (skins.Count == 1)
            DefaultSkin = skin;
    }

    /// <returns>-1 for a name that it lacks.</returns>
    public int BoneIndex(string name) => bonePlaces.GetValueOrDefault(name, -1);

    public int SlotIndex(string name)
    {
        for (var i = 0; i < Slots.Count; i++)
        {
            if (Slots[i].Name == name)
                return i;
        }
        return -1;
    }

    /// <summary>A skin that shows a drawing whose groups are named like this figure's.</summary>
    /// <param name="drawing">Read on a worker thread, when the skin is first seen.</param>
    /// <param name="exchanged">Slots that show another group than usual.</param>
    public Skin MakeSkin(string name, Func<string> drawing, IReadOnlyDictionary<string, string>? exchanged = null)
    {
        string[] shown = [.. Slots.Select(slot => exchanged?.GetValueOrDefault(slot.Name) ?? slot.Shows)];
        string[] groups = [.. shown.Where(group => group.Length > 0).Distinct()];
        var sheet = new Sheet($"{Name} {name}", drawing, groups, (int)Size.X * 2);
        var skin = new Skin(name);
        for (var i = 0; i < Slots.Count; i++)
        {
            if (shown[i].Length > 0)
                skin.Set(i, Slots[i].Name, new DrawnAttachment(sheet, Array.IndexOf(groups, shown[i])));
        }
        return skin;
    }

    public override string ToString() => Name;
}
