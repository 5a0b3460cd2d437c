namespace Wumbles.Characters;

/// <summary>Higher tracks are laid over lower ones.</summary>
public enum SpineAnimationTrack
{
    Main = 0,
    Direction = 1,
    Emotion = 2,
}
