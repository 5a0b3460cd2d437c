namespace Activities.CountAndFly;

/// <summary>What a vehicle does. What is called idle goes on until something else follows.</summary>
public enum FlyingCarryObjectSpineAnimationType
{
    None = 0,

    /// <summary>Lifts off.</summary>
    GroundEnd = 1,
    GroundIdle = 2,

    /// <summary>Lands.</summary>
    GroundStart = 3,
    AirIdle = 4,
    AirFail = 5,
}
