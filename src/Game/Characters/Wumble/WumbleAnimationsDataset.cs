using Entry = Wumbles.Characters.SpineAnimationData<Wumbles.Characters.WumbleSpineAnimationName>;
using Mix = Wumbles.Characters.WumbleSpineAnimationsMixType;
using Name = Wumbles.Characters.WumbleSpineAnimationName;

namespace Wumbles.Characters;

/// <summary>Which of a Wumble's animations can stand in for each other. All Wumbles share one.</summary>
public sealed class WumbleAnimationsDataset : SpineAnimationsDataset<Mix, Name>
{
    public WumbleAnimationsDataset() => AnimationsData =
    [
        Facing(Mix.DirectionalStanding, Name.LeftDirectionStanding, Name.RightDirectionStanding),
        Facing(Mix.DirectionalSitting, Name.LeftDirectionSitting, Name.RightDirectionSitting),
        Facing(Mix.DirectionalWalking, Name.LeftDirectionWalking, Name.RightDirectionWalking),
        Mixed(Mix.IdleStandingFrontal, Name.IdleStandingFrontal01, Name.IdleStandingFrontal02),
        Mixed(Mix.IdleStandingMix, Name.IdleStandingMix01, Name.IdleStandingMix02, Name.IdleStandingMix03, Name.IdleStandingMix04,
            Name.IdleStandingMix05, Name.IdleStandingMix06, Name.IdleStandingMix07, Name.IdleStandingMix08, Name.IdleStandingMix09,
            Name.IdleStandingMix10, Name.IdleStandingMix11, Name.IdleStandingMix12),
        Mixed(Mix.IdleSittingMix, Name.IdleSittingMix01, Name.IdleSittingMix02, Name.IdleSittingMix03, Name.IdleSittingMix04),
        Mixed(Mix.WalkLeft, Name.WalkLeft01),
        Mixed(Mix.WalkRight, Name.WalkRight01),
        Mixed(Mix.RunLeft, Name.RunLeft),
        Mixed(Mix.RunRight, Name.RunRight),
        Mixed(Mix.PushLeft, Name.PushLeft01),
        Mixed(Mix.PushRight, Name.PushRight01),
        Mixed(Mix.HappyMix, Name.HappyMix01, Name.HappyMix02, Name.HappyMix03, Name.HappyMix04),
        Mixed(Mix.DanceMix, Name.Dance01, Name.Dance02, Name.Dance03, Name.Dance04),
        Mixed(Mix.Greetings, Name.Wave01, Name.Wave02),
        Mixed(Mix.Goodbye, Name.Wave02, Name.Wave01),
        Mixed(Mix.GoodChoice, Name.Approve01, Name.Approve02),
        Mixed(Mix.BadChoice, Name.Disapprove01, Name.Disapprove02),
        Mixed(Mix.Sad, Name.Disapprove02),
        Mixed(Mix.FunnyMix, Name.Power01, Name.Power02, Name.Power03, Name.Surprised, Name.ReactionStuck),
        Mixed(Mix.MessAroundMix, Name.MessAround),
        Mixed(Mix.JumpMix, Name.JumpMiddle),
        Mixed(Mix.JumpStartEnd, Name.JumpStartEnd01),
        Mixed(Mix.FloatMix, Name.FloatMix01, Name.FloatMix02),
        Mixed(Mix.FallUmbrellaStart, Name.FallUmbrellaStart01),
        Mixed(Mix.FallUmbrellaMix, Name.FallUmbrella01),
        Mixed(Mix.UpsideDown, Name.UpsideDown01, Name.UpsideDown02),
        Mixed(Mix.SitRight, Name.SitRight01),
        Mixed(Mix.RightSurfMix, Name.RightSurf03),
        Mixed(Mix.EatMix, Name.EatMix01),
        Mixed(Mix.TastyMix, Name.Tasty),
        Mixed(Mix.BurpMix, Name.Burp),
        Mixed(Mix.DrinkMix, Name.DrinkMix01),
        Mixed(Mix.ThrowLeft, Name.ThrowLeft01),
        Mixed(Mix.ThrowRight, Name.ThrowRight01),
        Mixed(Mix.HoldMix, Name.Hold01, Name.Hold02),
        Mixed(Mix.RightArmUpMix, Name.RightArmUp),
        Mixed(Mix.LeftArmUpMix, Name.LeftArmUp),
        Mixed(Mix.HoldSlushieMix, Name.HoldSlushie),
        Mixed(Mix.DrinkSlushieRightMix, Name.DrinkSlushieRight),
        Mixed(Mix.DrinkSlushieWrongMix, Name.DrinkSlushieWrong),
        Mixed(Mix.IncompleteSlushieMix, Name.IncompleteSlushie),
    ];

    /// <summary>Laid over whatever the Wumble does.</summary>
    private static SpineAnimationsData Facing(Mix mix, params Name[] names) =>
        new(mix, [.. names.Select(name => new Entry(name, name.ToString(), SpineAnimationTrack.Direction))]);
}
