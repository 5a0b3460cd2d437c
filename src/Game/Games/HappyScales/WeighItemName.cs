namespace Activities.HappyScales;

/// <summary>Kinds of things to weigh.</summary>
public enum WeighItemName
{
    StoreItem = 0,
    Number = 1,
    DottedBlock = 2,
    Wumble = 3,
    WumbleBlob = 4,
    WumbleBlobEgg = 5,
}

public static class WeighItemNames
{
    /// <summary>Its weight can be read or counted on it.</summary>
    public static bool HasNumberVisual(this WeighItemName kind) => kind is WeighItemName.Number or WeighItemName.DottedBlock;

    /// <summary>It lives, and each one comes only once.</summary>
    public static bool IsSpineItem(this WeighItemName kind) => kind >= WeighItemName.Wumble;
}
