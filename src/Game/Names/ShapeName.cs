namespace Activities;

public enum ShapeName
{
    None = -1,
    Triangle = 0,
    Circle = 1,
    Square = 2,
    Rhombus = 3,
    Heart = 4,
    Star = 5,
}
