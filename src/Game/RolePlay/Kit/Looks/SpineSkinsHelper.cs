/*
 * Builds a combined skin: CopySkin makes a new one from what the skeleton wears and AddSkinByName
 * adds further skins to it. The caller must still pass the result to SetSkin.
 */
namespace Zudadezadar;

public static class SpineSkinsHelper
{
    /// <summary>One that may be changed: figures of a kind share their skins.</summary>
    public static Skin CopySkin(Skeleton skeleton)
    {
        var copy = new Skin($"customization_skin_{skeleton.Skin.Name}");
        copy.Add(skeleton.Skin);
        return copy;
    }

    public static void AddSkinByName(Skeleton skeleton, Skin resultSkin, string skinNameToAdd)
    {
        // An unknown name leaves resultSkin as it was.
        if (skeleton.Figure.FindSkin(skinNameToAdd) is { } skin)
            resultSkin.Add(skin);
        else
            ConsoleLogger.LogWarning($"{skeleton.Figure} has no skin '{skinNameToAdd}', only {string.Join(", ", skeleton.Figure.Skins)}");
    }
}
