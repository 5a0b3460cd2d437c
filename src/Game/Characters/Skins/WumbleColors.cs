namespace Wumbles.Characters;

/// <summary>A skin may count as several.</summary>
[Flags]
public enum WumbleColors
{
    None = 0,
    Blue = 1,
    Green = 2,
    Pink = 4,
    Purple = 8,
    Yellow = 16,
    Orange = 32,
    Red = 64,
    Universal = 128,
}
