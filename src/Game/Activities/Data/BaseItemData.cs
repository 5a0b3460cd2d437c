namespace Activities;

/// <summary>A thing that a game shows, by its kind.</summary>
public record BaseItemData<T> where T : struct, Enum
{
    public required T ItemType { get; init; }

    public Sprite? ItemSprite { get; init; }
}
