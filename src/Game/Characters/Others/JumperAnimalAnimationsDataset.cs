/*
 * Sorts the jumper's animations into mixes, from which the player draws one at random. Platform is
 * put on the Direction track, so that its loop goes on while the animal idles or jumps.
 */
using Mix = Wumbles.Characters.JumperAnimalSpineAnimationsMixType;
using Name = Wumbles.Characters.JumperAnimalSpineAnimationName;

namespace Wumbles.Characters;

public sealed class JumperAnimalAnimationsDataset : SpineAnimationsDataset<Mix, Name>
{
    public JumperAnimalAnimationsDataset() => AnimationsData =
    [
        Mixed(Mix.Idle, Name.IdleOn, Name.IdleOff, Name.IdleWithWumble),
        Mixed(Mix.Appear, Name.Appear),
        Mixed(Mix.Disappear, Name.Disappear),
        Mixed(Mix.Jump, Name.Jump),
        Mixed(Mix.Platform, SpineAnimationTrack.Direction, Name.Platform),
    ];
}
