namespace Wumbles.Characters;

/// <summary>One animation of a character.</summary>
/// <param name="AnimationReference">The clip's name in the figure; empty plays nothing.</param>
/// <param name="AnimationSound">The sound's key, such as "sounds/characters/Hop"; empty for none.</param>
public readonly record struct SpineAnimationData<TAnimationName>(
    TAnimationName AnimationName,
    string? AnimationReference,
    SpineAnimationTrack AnimationTrack = SpineAnimationTrack.Main,
    int Weight = 0,
    string? AnimationSound = null)
    where TAnimationName : struct, Enum
{
    /// <summary>How much more often than an entry of weight 0 it is picked from its mix.</summary>
    public int AnimationWeight => Math.Max(0, Weight);
}
