/*
 * Sets a skin on the skeleton that a subclass supplies, either as an object, by its path, or
 * joined to what is worn now. Joining builds a third skin and sends it through SetSkin, so neither
 * source is changed.
 */
namespace Wumbles.Characters;

/// <summary>Dresses a character. Skins that are joined on the way are new ones: other characters keep theirs.</summary>
public abstract class SpineSkinsSetterBase : Component
{
    protected abstract Skeleton Skeleton { get; }

    public void SetSkin(Skin skin) => Skeleton.SetSkin(skin);

    public void SetSkin(string skinPath) => Skeleton.SetSkin(skinPath);

    public void AddSkinToCurrentSkin(string skinPath)
    {
        // An unknown path leaves the character dressed as it was and only logs a warning.
        if (Skeleton.Figure.FindSkin(skinPath) is not { } added)
        {
            Log.Warning($"Skin {skinPath} not found. Can't add skin to current skin");
            return;
        }
        var current = Skeleton.Skin;
        // Names grow with each joining: "A" and "B" give "A + B", and adding "C" gives "A + B +
        // C".
        var joined = new Skin($"{current.Name} + {added.Name}");
        joined.Add(current);
        joined.Add(added);
        SetSkin(joined);
    }
}

public sealed class WorldSpineSkinsSetter : SpineSkinsSetterBase
{
    public required SkeletonRenderer SkeletonAnimation { get; init; }

    protected override Skeleton Skeleton => SkeletonAnimation.Skeleton;
}

public sealed class UISpineSkinsSetter : SpineSkinsSetterBase
{
    public required SkeletonRenderer SkeletonGraphic { get; init; }

    protected override Skeleton Skeleton => SkeletonGraphic.Skeleton;
}
