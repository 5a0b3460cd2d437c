namespace Activities.CountAndFly;

/// <summary>The sounds that the three worlds share; recordings have the same names.</summary>
public enum CountAndFlyMapSoundType
{
    None = 0,
    AmbienceGround = 1,
    AmbienceSky = 2,
    WumbleJump = 3,
    FlyingObjectIdle = 4,
    FlyingObjectLand = 5,
    FlyingObjectFail = 6,
    FlyingObjectGoingUp = 7,
    FlyingObjectNewAppear = 8,
    FlyingObjectCarryFull = 9,
    WumbleLandInFlyingObject = 10,
    LevelFinished = 11,
    LetterOpen = 12,
}
