namespace Activities.HappyScales;

public static class WeighItemNames
{
    /// <summary>Its weight can be read or counted on it.</summary>
    public static bool HasNumberVisual(this WeighItemName kind) => kind is WeighItemName.Number or WeighItemName.DottedBlock;

    /// <summary>It lives, and each one comes only once.</summary>
    public static bool IsSpineItem(this WeighItemName kind) => kind >= WeighItemName.Wumble;
}
