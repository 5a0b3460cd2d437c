namespace Activities.ShakeThePattern;

public enum CupSlushHolderSpineAnimationType
{
    None = -1,
    Layer1Appear = 0,
    Layer1Idle = 1,
    Layer2Appear = 2,
    Layer2Idle = 3,
    Layer3Appear = 4,
    Layer3Idle = 5,
    StrawAppear = 6,
    StrawIdle = 7,
    DefaultIdle = 8,
}
