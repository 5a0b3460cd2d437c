namespace Activities.CountAndFly;

/// <summary>Of a vehicle and the rims of its numbers.</summary>
public enum SimpleColorType
{
    None = 0,
    Orange = 1,
    Pink = 2,
    Teal = 3,
    Blue = 4,
    Yellow = 5,
    Red = 6,
    Purple = 7,
}
