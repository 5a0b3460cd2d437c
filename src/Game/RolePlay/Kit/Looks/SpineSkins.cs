namespace Zudadezadar;

/// <summary>Lets a figure wear further skins over its own.</summary>
public sealed class SpineSkinAdder : Component
{
    /// <summary>As soon as the figure is there.</summary>
    public bool AutoSet { get; init; } = true;

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public required IReadOnlyList<string> SkinsToAdd { get; init; }

    public void SetSkins()
    {
        var skeleton = SkeletonAnimation.Skeleton;
        var skin = SpineSkinsHelper.CopySkin(skeleton);
        foreach (var name in SkinsToAdd)
            SpineSkinsHelper.AddSkinByName(skeleton, skin, name);
        skeleton.SetSkin(skin);
    }

    protected override void OnStarted()
    {
        if (AutoSet)
            SetSkins();
    }
}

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
        if (skeleton.Figure.FindSkin(skinNameToAdd) is { } skin)
            resultSkin.Add(skin);
        else
            ConsoleLogger.LogWarning($"{skeleton.Figure} has no skin '{skinNameToAdd}', only {string.Join(", ", skeleton.Figure.Skins)}");
    }
}
