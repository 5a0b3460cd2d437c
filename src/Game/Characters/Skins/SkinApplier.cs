/*
 * Builds one new skin from the worn one and the named extras, and puts it on once when the
 * component starts.
 */
namespace Wumbles.Characters;

/// <summary>Joins more skins onto what a character wears when it starts.</summary>
public sealed class SkinApplier : Component
{
    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public IReadOnlyList<string> SkinNamesToAdd { get; init; } = [];

    protected override void OnStarted()
    {
        var skeleton = SkeletonAnimation.Skeleton;
        var joined = new Skin(skeleton.Skin.Name);
        joined.Add(skeleton.Skin);
        foreach (var name in SkinNamesToAdd)
        {
            // A name that the figure doesn't know is passed over without a log entry.
            if (skeleton.Figure.FindSkin(name) is { } skin)
                joined.Add(skin);
        }
        skeleton.SetSkin(joined);
    }
}
