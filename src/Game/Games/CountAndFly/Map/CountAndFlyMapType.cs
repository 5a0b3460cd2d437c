namespace Activities.CountAndFly;

public enum CountAndFlyMapType
{
    None = 0,
    BalloonLand = 1,
    Airport = 2,
    Space = 3,
}
