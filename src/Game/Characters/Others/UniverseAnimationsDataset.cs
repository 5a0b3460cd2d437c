/*
 * Sorts the universe's animations into mixes. Candle is put on the Emotion track, so that the loop
 * begun by Initialize goes on beneath idling or sneezing.
 */
using Mix = Wumbles.Characters.UniverseSpineAnimationsMixType;
using Name = Wumbles.Characters.UniverseSpineAnimationName;

namespace Wumbles.Characters;

public sealed class UniverseAnimationsDataset : SpineAnimationsDataset<Mix, Name>
{
    public UniverseAnimationsDataset() => AnimationsData =
    [
        Mixed(Mix.Idle, Name.Idle01, Name.Idle02, Name.Idle03, Name.Idle04),
        Mixed(Mix.Happy, Name.Happy),
        Mixed(Mix.Sneeze, Name.Sneeze),
        Mixed(Mix.Candle, SpineAnimationTrack.Emotion, Name.Candle),
    ];
}
