namespace Wumbles.Parents;

/// <summary>The picture that a child is shown by.</summary>
public enum AvatarType
{
    None = -1,
    PinkyHeart = 0,
    Raccoon = 1,
    CookieFluff = 2,
    CloverFluff = 3,
    MidnightFluff = 4,
    RBU = 5,
    Eggy = 6,
    FairyFluff = 7,
    Kitten = 8,
    PalmFluffEgg = 9,
}
