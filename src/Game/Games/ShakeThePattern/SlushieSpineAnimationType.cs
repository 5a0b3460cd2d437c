namespace Activities.ShakeThePattern;

public enum SlushieSpineAnimationType
{
    None = -1,
    Start = 0,
    Idle = 1,
    Hit = 2,
    Melt = 3,
}
