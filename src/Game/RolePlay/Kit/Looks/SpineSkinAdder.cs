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
