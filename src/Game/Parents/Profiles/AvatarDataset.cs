namespace Wumbles.Parents;

public sealed record AvatarEntry(AvatarType Type, Sprite Sprite);

/// <summary>The pictures that children are shown by.</summary>
public sealed record AvatarDataset(IReadOnlyList<AvatarEntry> Avatars)
{
    public Sprite? GetAvatarSprite(AvatarType type) => Avatars.FirstOrDefault(avatar => avatar.Type == type)?.Sprite;
}
