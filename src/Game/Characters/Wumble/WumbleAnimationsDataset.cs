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
        Of(Mix.IdleStandingFrontal, Name.IdleStandingFrontal01, Name.IdleStandingFrontal02),
        Of(Mix.IdleStandingMix, Name.IdleStandingMix01, Name.IdleStandingMix02, Name.IdleStandingMix03, Name.IdleStandingMix04,
            Name.IdleStandingMix05, Name.IdleStandingMix06, Name.IdleStandingMix07, Name.IdleStandingMix08, Name.IdleStandingMix09,
            Name.IdleStandingMix10, Name.IdleStandingMix11, Name.IdleStandingMix12),
        Of(Mix.IdleSittingMix, Name.IdleSittingMix01, Name.IdleSittingMix02, Name.IdleSittingMix03, Name.IdleSittingMix04),
        Of(Mix.WalkLeft, Name.WalkLeft01),
        Of(Mix.WalkRight, Name.WalkRight01),
        Of(Mix.RunLeft, Name.RunLeft),
        Of(Mix.RunRight, Name.RunRight),
        Of(Mix.PushLeft, Name.PushLeft01),
        Of(Mix.PushRight, Name.PushRight01),
        Of(Mix.HappyMix, Name.HappyMix01, Name.HappyMix02, Name.HappyMix03, Name.HappyMix04),
        Of(Mix.DanceMix, Name.Dance01, Name.Dance02, Name.Dance03, Name.Dance04),
        Of(Mix.Greetings, Name.Wave01, Name.Wave02),
        Of(Mix.Goodbye, Name.Wave02, Name.Wave01),
        Of(Mix.GoodChoice, Name.Approve01, Name.Approve02),
        Of(Mix.BadChoice, Name.Disapprove01, Name.Disapprove02),
        Of(Mix.Sad, Name.Disapprove02),
        Of(Mix.FunnyMix, Name.Power01, Name.Power02, Name.Power03, Name.Surprised, Name.ReactionStuck),
        Of(Mix.MessAroundMix, Name.MessAround),
        Of(Mix.JumpMix, Name.JumpMiddle),
        Of(Mix.JumpStartEnd, Name.JumpStartEnd01),
        Of(Mix.FloatMix, Name.FloatMix01, Name.FloatMix02),
        Of(Mix.FallUmbrellaStart, Name.FallUmbrellaStart01),
        Of(Mix.FallUmbrellaMix, Name.FallUmbrella01),
        Of(Mix.UpsideDown, Name.UpsideDown01, Name.UpsideDown02),
        Of(Mix.SitRight, Name.SitRight01),
        Of(Mix.RightSurfMix, Name.RightSurf03),
        Of(Mix.EatMix, Name.EatMix01),
        Of(Mix.TastyMix, Name.Tasty),
        Of(Mix.BurpMix, Name.Burp),
        Of(Mix.DrinkMix, Name.DrinkMix01),
        Of(Mix.ThrowLeft, Name.ThrowLeft01),
        Of(Mix.ThrowRight, Name.ThrowRight01),
        Of(Mix.HoldMix, Name.Hold01, Name.Hold02),
        Of(Mix.RightArmUpMix, Name.RightArmUp),
        Of(Mix.LeftArmUpMix, Name.LeftArmUp),
        Of(Mix.HoldSlushieMix, Name.HoldSlushie),
        Of(Mix.DrinkSlushieRightMix, Name.DrinkSlushieRight),
        Of(Mix.DrinkSlushieWrongMix, Name.DrinkSlushieWrong),
        Of(Mix.IncompleteSlushieMix, Name.IncompleteSlushie),
    ];

    private static SpineAnimationsData Of(Mix mix, params Name[] names) =>
        new(mix, [.. names.Select(name => new Entry(name, name.ToString()))]);

    /// <summary>Laid over whatever the Wumble does.</summary>
    private static SpineAnimationsData Facing(Mix mix, params Name[] names) =>
        new(mix, [.. names.Select(name => new Entry(name, name.ToString(), SpineAnimationTrack.Direction))]);
}
