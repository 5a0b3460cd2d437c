namespace Activities.CountAndFly;

public enum FlyingCarryObjectType
{
    None = 0,
    Balloon = 1,
    Plane = 2,
    Rocket = 3,
}
