using System.Numerics;

namespace Wumbles.Engine;

/// <summary>The state of one living figure: what it plays, how it stands, what it wears.</summary>
public sealed class Skeleton
{
    /// <summary>From this distance on, in the drawing's units, a figure turns as far as it can.</summary>
    private const float FarAway = 260;

    /// <summary>The share of its way that the gaze goes in one pose.</summary>
    private const float GazeSpeed = 0.18f;

    private readonly Pose pose;
    private readonly Attachment?[] worn;
    private readonly bool[] covered;
    private Vector2 gaze;

    public Skeleton(Figure figure)
    {
        Figure = figure;
        Tracks = new(figure);
        pose = new(figure.Bones.Count, figure.Slots.Count);
        worn = new Attachment?[figure.Slots.Count];
        covered = new bool[figure.Slots.Count];
        var bones = new Bone[figure.Bones.Count];
        for (var i = 0; i < bones.Length; i++)
            bones[i] = new(figure.Bones[i], figure.Bones[i].Parent < 0 ? null : bones[figure.Bones[i].Parent], figure.Bones[i].With is { } with ? bones[with.Bone] : null);
        Bones = bones;
        PhysicsConstraints = [.. figure.Trails.Select(trail => new PhysicsConstraint(bones[trail.Bone]))];
        SetSkin(figure.DefaultSkin);
        UpdatePose();
    }

    public Figure Figure { get; }

    public AnimationTracks Tracks { get; }

    public IReadOnlyList<Bone> Bones { get; }

    /// <summary>One for each loose part.</summary>
    public IReadOnlyList<PhysicsConstraint> PhysicsConstraints { get; }

    public Skin Skin { get; private set; } = null!;

    /// <summary>After the clips have moved the bones and before their places are worked out: here code may move a bone.</summary>
    public event Action<Skeleton>? Posed;

    public Bone? FindBone(string name) => Figure.BoneIndex(name) is >= 0 and var index ? Bones[index] : null;

    public void SetSkin(Skin skin)
    {
        Skin = skin;
        for (var i = 0; i < worn.Length; i++)
        {
            var name = Figure.Slots[i].Name;
            if (!skin.TryFind(i, name, out worn[i]))
                Figure.DefaultSkin.TryFind(i, name, out worn[i]);
        }
    }

    public void SetSkin(string name) => SetSkin(Figure.FindSkin(name)
        ?? throw new KeyNotFoundException($"{Figure} has no skin '{name}', only {string.Join(", ", Figure.Skins)}."));

    /// <summary>Keeps slots out of sight whatever the clips show, as the arms of those who sit close together.</summary>
    public void Cover(bool isCovered, params ReadOnlySpan<string> slots)
    {
        foreach (var slot in slots)
            covered[Figure.SlotIndex(slot)] = isCovered;
    }

    public bool Shows(int slot) => pose.Shown[slot];

    /// <summary>What a slot shows now, or none.</summary>
    public Attachment? Seen(int slot) => pose.Shown[slot] ? worn[slot] : null;

    /// <summary>Poses the figure as its tracks now want it.</summary>
    public void UpdatePose()
    {
        Tracks.Apply(pose);
        for (var i = 0; i < covered.Length; i++)
            pose.Shown[i] &= !covered[i];
        for (var i = 0; i < Bones.Count; i++)
        {
            var bone = Bones[i];
            bone.Angle = pose.Angles[i];
            bone.Move = pose.Moves[i];
            bone.Scale = pose.Scales[i];
        }
        Posed?.Invoke(this);
        if (Figure.Gaze != null)
            Look(Figure.Gaze);
        for (var i = 0; i < Bones.Count; i++)
            Bones[i].UpdateMatrix();
        var hasSwung = false;
        for (var i = 0; i < PhysicsConstraints.Count; i++)
            hasSwung |= PhysicsConstraints[i].Swing();
        for (var i = 0; i < Bones.Count && hasSwung; i++)
            Bones[i].UpdateMatrix(); // what grows from a loose part goes along
    }

    internal void ListPictures(PictureNeeds needs, float scale)
    {
        foreach (var attachment in worn)
            attachment?.ListPictures(needs, scale);
    }

    private void Look(Gaze look)
    {
        var way = Bones[look.Target].Move;
        gaze += (way / MathF.Max(way.Length(), FarAway) - gaze) * GazeSpeed;
        if (gaze.LengthSquared() < 1e-5f)
            return;
        foreach (var (bone, reach) in look.Reach)
            Bones[bone].Move += gaze * reach;
    }

    /// <param name="matrix">From the drawing's units to those of the view.</param>
    public void Draw(DrawList list, in Matrix3x2 matrix, Color color, Material? material = null)
    {
        for (var i = 0; i < worn.Length; i++)
            DrawSlot(i, list, matrix, color, material);
    }

    internal void DrawSlot(int slot, DrawList list, in Matrix3x2 matrix, Color color, Material? material)
    {
        if (pose.Shown[slot])
            worn[slot]?.Draw(list, Bones[Figure.Slots[slot].Bone].Matrix * matrix, color, material);
    }
}
