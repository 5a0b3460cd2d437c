namespace Activities.Tracing;

public enum TracingScrollMenuItemBackgroundColor
{
    Pink = 0,
    Blue = 1,
    Yellow = 2,
    Green = 3,
    Purple = 4,
    LightBlue = 5,
}
