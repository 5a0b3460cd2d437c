namespace Activities.ShakeThePattern;

/// <summary>What is heard at the slushie bar. Each is a recording of this name.</summary>
public enum SoundType
{
    None = 0,
    Ambience = 1,
    SparkleParticles = 2,
    CupSlidesIn = 3,
    CupPickingUp = 4,
    CupPuttingDown = 5,
    CupGivingToWumble = 6,
    CupWumbleReceivesGoodMix = 7,
    CupGoodMixThrowAway = 8,
    CupBadMixThrowAway = 9,
    SlushieSquishing = 10,
    SlushieSplattingOnTable = 11,
    SlushiePouredIntoCup = 12,
    CupSlushieWigglingInAir = 13,
    ScenarioFinished = 14,
    GameResetTableTreeFlyIn = 15,
}
