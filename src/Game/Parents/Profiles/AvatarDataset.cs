namespace Wumbles.Parents;

public sealed record AvatarEntry(AvatarType Type, Sprite Sprite);

/// <summary>The pictures that children are shown by.</summary>
public sealed record AvatarDataset(IReadOnlyList<AvatarEntry> Avatars)
{
    /// <summary>A picture that only a newer version has is shown like none; it stays as it was saved.</summary>
    public Sprite? GetAvatarSprite(AvatarType type) => (Find(type) ?? Find(AvatarType.None))?.Sprite;

    private AvatarEntry? Find(AvatarType type) => Avatars.FirstOrDefault(avatar => avatar.Type == type);
}
