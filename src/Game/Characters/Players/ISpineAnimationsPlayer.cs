namespace Wumbles.Characters;

/// <summary>A character that reacts to the child.</summary>
public interface ISpineAnimationsPlayer
{
    void PlayRandomIdleMixAnimation();

    void PlayRandomPositiveReaction();

    void PlayRandomNegativeReaction();

    void PlayRandomDraggingAnimation()
    {
    }

    void PlayRandomWinAnimation()
    {
    }
}
