using Mix = Wumbles.Characters.UniverseSpineAnimationsMixType;
using Name = Wumbles.Characters.UniverseSpineAnimationName;

namespace Wumbles.Characters;

/// <summary>The large thing that sneezes out what the child counts back into it: a star, a planet, a cake.</summary>
public class UniverseWorldSpineController : WorldSpineAnimationsPlayer<Mix, Name>
{
    /// <summary>The one with a candle to blow out.</summary>
    public string SpecialSkin { get; init; } = "Cake";

    public ParticleTemplate? CandleParticles { get; init; }

    public bool IsSpecialSkin => Skeleton.Skin.Name == SpecialSkin;

    public override void Initialize()
    {
        base.Initialize();
        PlayAnimation(Name.Candle, loop: true);
    }

    protected override EventSound? SoundOfEvent(string eventName) => eventName == "achoo" ? new("sounds/characters/Sneeze", 1) : null;

    public void SetSkin(string skinName) => Skeleton.SetSkin(skinName);

    public void TryPlayCandleParticles()
    {
        if (IsSpecialSkin)
            ParticlesPlayer.PlayParticlesSimple(CandleParticles, SkeletonAnimation.PlaceOf(Skeleton.FindBone("flame")!), Node);
    }
}
