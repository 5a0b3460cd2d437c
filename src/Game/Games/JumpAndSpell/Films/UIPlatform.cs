namespace Activities.JumpAndSpell;

/// <summary>What somebody stands on in a film. Its own point is where feet stand.</summary>
public sealed class UIPlatform : Component
{
    public required SpriteRenderer PlatformImage { get; init; }

    /// <param name="size">Of a platform in the game.</param>
    public static UIPlatform Add(Node parent, string name, Sprite sprite, float size, int order)
    {
        var node = parent.Add(name);
        node.Scale = new(size);
        var platform = node.Add(new UIPlatform { PlatformImage = node.Add(new SpriteRenderer { Order = order }) });
        platform.SetImage(sprite);
        return platform;
    }

    public void SetImage(Sprite sprite) => PlatformImage.Sprite = sprite with { Pivot = WorldPlatform.Pivot };

    /// <summary>It gives way under whoever lands on it.</summary>
    public void Pulsate() => Node.PunchScale(new(0.12f, -0.12f, 0), 0.3f, 6).Play();
}
