/*
 * Sorts the robot's animations into mixes for its player: one for appearing, five idles and three
 * happy ones, so that repeated idling or joy can vary.
 */
using Mix = Wumbles.Characters.MagnetRobotSpineAnimationsMixType;
using Name = Wumbles.Characters.MagnetRobotSpineAnimationName;

namespace Wumbles.Characters;

public sealed class MagnetRobotAnimationsDataset : SpineAnimationsDataset<Mix, Name>
{
    public MagnetRobotAnimationsDataset() => AnimationsData =
    [
        Mixed(Mix.Appear, Name.Appear01),
        Mixed(Mix.Idle, Name.Idle01, Name.Idle02, Name.Idle03, Name.Idle04, Name.Idle05),
        Mixed(Mix.Happy, Name.Happy01, Name.Happy02, Name.Happy03),
    ];
}
