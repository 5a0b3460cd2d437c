namespace Activities;

public enum Direction
{
    None = 0,
    Left = 1,
    Right = 2,
    Up = 3,
    Down = 4,
    Forward = 5,
    Backward = 6,
}
