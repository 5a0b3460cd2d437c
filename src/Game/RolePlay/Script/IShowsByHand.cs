namespace Zudadezadar.Gameplay.Shared;

/// <summary>A step whose hand does more than tap, hold, or carry something straight to its goal.</summary>
public interface IShowsByHand
{
    /// <returns>None when there is nothing to show.</returns>
    IHintHandController? ShowByHand();
}
