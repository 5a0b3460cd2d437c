/*
 * Plays the jumper's animations and dresses animal and platform, which share one skeleton and one
 * skin.
 */
using Mix = Wumbles.Characters.JumperAnimalSpineAnimationsMixType;
using Name = Wumbles.Characters.JumperAnimalSpineAnimationName;

namespace Wumbles.Characters;

/// <summary>The animal whose name was spelled, on its platform.</summary>
public class JumperAnimalWorldSpineController : WorldSpineAnimationsPlayer<Mix, Name>
{
    public override void Initialize()
    {
        base.Initialize();
        // Comes after the base call, which fills the map that names are looked up in.
        PlayAnimation(Name.Platform, loop: true);
    }

    public void SetAnimalSkin(string skinName) => Skeleton.SetSkin(skinName);

    /// <summary>
    /// Call this after SetAnimalSkin, which replaces the whole skin and with it the platform's
    /// part.
    /// </summary>
    public void TrySetPlatformSkin(string skinName)
    {
        if (Skeleton.Figure.FindSkin(skinName) is not { } platform)
        {
            Log.Error("Skin not found");
            return;
        }
        // A new skin takes both parts, so that the figure's own skins stay unchanged.
        var joined = new Skin(Skeleton.Skin.Name);
        joined.Add(Skeleton.Skin);
        joined.Add(platform);
        Skeleton.SetSkin(joined);
    }
}
