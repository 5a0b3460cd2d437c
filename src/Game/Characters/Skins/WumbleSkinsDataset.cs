/*
 * Lists the skins with their colours and paths, by default one for each look, and answers searches
 * by name, by colour or at random. The order of the list matters: searches take the first match,
 * and the first entry stands in where nothing fits.
 */
namespace Wumbles.Characters;

/// <param name="SkinPath">The skin's name in the Wumble's figure.</param>
public readonly record struct SkinData(WumbleSkins SkinName, WumbleColors SkinColor, string SkinPath)
{
    /// <summary>
    /// One shared colour is enough; an empty set of colours matches no skin.
    /// </summary>
    public bool ContainsColor(WumbleColors colors) => (SkinColor & colors) != 0;
}

/// <summary>Which skins there are for a Wumble.</summary>
public sealed class WumbleSkinsDataset
{
    public string EarsOffSkinPath { get; init; } = WumbleFigure.EarsOffSkin;

    public IReadOnlyList<SkinData> SkinsData { get; init; } = [.. WumbleLooks.All.Select(look => new SkinData(look.Skin, look.Colors, look.Skin.ToString()))];

    public List<WumbleSkins> GetAllSkinNames() => [.. SkinsData.Select(skin => skin.SkinName)];

    /// <summary>
    /// An unknown name is logged and gives false with an empty path.
    /// </summary>
    public bool TryGetSkin(WumbleSkins skinName, out string skinPath)
    {
        foreach (var skin in SkinsData)
        {
            if (skin.SkinName != skinName)
                continue;
            skinPath = skin.SkinPath;
            return true;
        }
        Log.Error($"Skin path for '{skinName}' does not exist");
        skinPath = "";
        return false;
    }

    /// <returns>The first skin that has one of these colours, or the first of all.</returns>
    public string GetSkinOfColor(WumbleColors colors)
    {
        foreach (var skin in SkinsData)
        {
            if (skin.ContainsColor(colors))
                return skin.SkinPath;
        }
        Log.Error($"Skin path for '{colors}' does not exist");
        return SkinsData[0].SkinPath;
    }

    /// <summary>
    /// With all skins excluded it returns the first one nevertheless, so a caller that needs a free
    /// skin must check the result.
    /// </summary>
    public WumbleSkins GetRandomSkin(IReadOnlyCollection<WumbleSkins> excluded, Random random)
    {
        var available = ExcludeSkinsFromList(excluded);
        return available.Count > 0 ? random.Pick(available) : SkinsData[0].SkinName;
    }

    public List<WumbleSkins> ExcludeSkinsFromList(IReadOnlyCollection<WumbleSkins> excluded)
    {
        // A new list, so removing from it leaves the dataset as it was.
        var available = GetAllSkinNames();
        available.RemoveAll(excluded.Contains);
        if (available.Count == 0)
            Log.Error("All skins are excluded");
        return available;
    }
}
