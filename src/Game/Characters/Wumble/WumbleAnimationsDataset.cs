/*
 * Sorts a Wumble's clips into mixes, so that a player is asked for a kind of movement and not for
 * one exact clip. The constructor fills AnimationsData with a row per mix: Mixed rows hold clip
 * names alone, Heard rows pair each clip with the name of its sound. SoundOfEvent stands apart
 * from that table: it answers for the named moments inside a clip, and the controllers for the
 * world and for user interfaces both forward to it, so a step sounds the same in either. A moment
 * it doesn't know gives null.
 */
using Mix = Wumbles.Characters.WumbleSpineAnimationsMixType;
using Name = Wumbles.Characters.WumbleSpineAnimationName;

namespace Wumbles.Characters;

/// <summary>Which of a Wumble's animations can stand in for each other. All Wumbles share one.</summary>
public sealed class WumbleAnimationsDataset : SpineAnimationsDataset<Mix, Name>
{
    /// <summary>
    /// The sound belongs to the row and not to the clip: Shrug is heard as "Disapprove-2" under
    /// BadChoice, but ShrugMix lists it without a sound. A clip may stand in several rows, as
    /// Wave01 and Wave02 do in Greetings and Goodbye. A row with one clip leaves nothing to choose,
    /// so JumpMix comes down to JumpMiddle. The first three rows name the Direction track, the
    /// others leave the track out. WumbleWorldSpineController asks for IdleStandingMix, DanceMix,
    /// BadChoice, JumpMix and HappyMix by name, so those rows must stay.
    /// </summary>
    public WumbleAnimationsDataset() => AnimationsData =
    [
        Mixed(Mix.DirectionalStanding, SpineAnimationTrack.Direction, Name.LeftDirectionStanding, Name.RightDirectionStanding),
        Mixed(Mix.DirectionalSitting, SpineAnimationTrack.Direction, Name.LeftDirectionSitting, Name.RightDirectionSitting),
        Mixed(Mix.DirectionalWalking, SpineAnimationTrack.Direction, Name.LeftDirectionWalking, Name.RightDirectionWalking, Name.DownDirectionWalking),
        Mixed(Mix.IdleStandingFrontal, Name.IdleStandingFrontal01, Name.IdleStandingFrontal02),
        Mixed(Mix.IdleStandingMix, Name.IdleStandingMix01, Name.IdleStandingMix02, Name.IdleStandingMix03, Name.IdleStandingMix04,
            Name.IdleStandingMix05, Name.IdleStandingMix06, Name.IdleStandingMix07, Name.IdleStandingMix08, Name.IdleStandingMix09,
            Name.IdleStandingMix10, Name.IdleStandingMix11, Name.IdleStandingMix12),
        Mixed(Mix.IdleSittingMix, Name.IdleSittingMix01, Name.IdleSittingMix02, Name.IdleSittingMix03, Name.IdleSittingMix04),
        Mixed(Mix.WalkLeft, Name.WalkLeft01),
        Mixed(Mix.WalkRight, Name.WalkRight01),
        Mixed(Mix.RunLeft, Name.RunLeft),
        Mixed(Mix.RunRight, Name.RunRight),
        Heard(Mix.PushLeft, (Name.PushLeft01, "Push")),
        Heard(Mix.PushRight, (Name.PushRight01, "Push")),
        Heard(Mix.HappyMix, (Name.HappyMix01, "Happy"), (Name.HappyMix02, "Laugh"), (Name.HappyMix03, "Happy-2"), (Name.HappyMix04, "Happy-3")),
        Heard(Mix.DanceMix, (Name.Dance01, "Dance"), (Name.Dance02, "Dance-2"), (Name.Dance03, "Dance-2"), (Name.Dance04, "Dance")),
        Heard(Mix.Greetings, (Name.Wave01, "Wave"), (Name.Wave02, "Wave")),
        Heard(Mix.Goodbye, (Name.Wave02, "Wave"), (Name.Wave01, "Wave")),
        Heard(Mix.GoodChoice, (Name.Approve01, "Approve"), (Name.Approve02, "Approve-2")),
        Heard(Mix.BadChoice, (Name.Disapprove01, "Disapprove"), (Name.Shrug, "Disapprove-2")), // "Oh!": a Wumble never blames
        Mixed(Mix.ShrugMix, Name.Shrug),
        Heard(Mix.Sad, (Name.Disapprove02, "Disapprove-2")),
        Heard(Mix.FunnyMix, (Name.Power01, "Approve-2"), (Name.Power02, "Happy-3"), (Name.Power03, "Happy"), (Name.Surprised, "Surprised"), (Name.ReactionStuck, "Push")),
        Heard(Mix.MessAroundMix, (Name.MessAround, "Laugh")),
        Mixed(Mix.JumpMix, Name.JumpMiddle),
        Mixed(Mix.JumpStartEnd, Name.JumpStartEnd01),
        Mixed(Mix.FloatMix, Name.FloatMix01, Name.FloatMix02),
        Mixed(Mix.FallUmbrellaStart, Name.FallUmbrellaStart01),
        Mixed(Mix.FallUmbrellaMix, Name.FallUmbrella01),
        Mixed(Mix.UpsideDown, Name.UpsideDown01, Name.UpsideDown02),
        Mixed(Mix.SitRight, Name.SitRight01),
        Mixed(Mix.RightSurfMix, Name.RightSurf03),
        Heard(Mix.EatMix, (Name.EatMix01, "Eat")),
        Heard(Mix.TastyMix, (Name.Tasty, "Hum")),
        Mixed(Mix.BurpMix, Name.Burp),
        Mixed(Mix.DrinkMix, Name.DrinkMix01),
        Mixed(Mix.ThrowLeft, Name.ThrowLeft01),
        Mixed(Mix.ThrowRight, Name.ThrowRight01),
        Mixed(Mix.HoldMix, Name.Hold01, Name.Hold02),
        Mixed(Mix.RightArmUpMix, Name.RightArmUp),
        Mixed(Mix.LeftArmUpMix, Name.LeftArmUp),
        Mixed(Mix.HoldSlushieMix, Name.HoldSlushie),
        Mixed(Mix.HoldLeftMix, Name.HoldLeft),
        Mixed(Mix.HoldRightMix, Name.HoldRight),
        Mixed(Mix.DrinkSlushieRightMix, Name.DrinkSlushieRight),
        Mixed(Mix.DrinkSlushieWrongMix, Name.DrinkSlushieWrong),
        Mixed(Mix.IncompleteSlushieMix, Name.IncompleteSlushie),
    ];

    /// <summary>What is heard when a clip comes to one of its named moments.</summary>
    internal static EventSound? SoundOfEvent(string eventName) => eventName switch
    {
        "step" => new("sounds/characters/Step", 0.4f),
        "jump" => new("sounds/characters/Hop", 0.4f),
        "land" => new("sounds/characters/Land", 0.4f),
        _ => null,
    };
}
