namespace Wumbles.Characters;

public enum WumbleBlobEggSpineAnimationsMixType
{
    None = -1,
    /// <summary>
    /// Zero is the player's remembered loop at first, so an early reaction returns to idling.
    /// </summary>
    IdleMix = 0,
    HappyMix = 1,
    GoodChoice = 2,
    BadChoice = 3,
}
