namespace Utility;

/// <summary>What a child can carry, whichever kind of draggable it is.</summary>
public interface ICarried
{
    Node Node { get; }

    bool IsDragging { get; }

    /// <summary>It was let go and is on its way home.</summary>
    bool IsReturning { get; }

    Aim Aim { get; }

    /// <summary>The end with which a tool works.</summary>
    Node? Tip { get; }

    /// <summary>The tip comes to the finger, wherever it was taken.</summary>
    bool IsHeldByTip => false;

    /// <summary>Takes it out of the hand.</summary>
    void LetGo();
}
