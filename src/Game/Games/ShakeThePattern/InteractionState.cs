namespace Activities.ShakeThePattern;

/// <summary>Who has the cup.</summary>
public enum InteractionState
{
    /// <summary>The bar, or the child.</summary>
    Idle = 0,

    /// <summary>The Wumble, or the bin.</summary>
    Interacting = 1,
}
