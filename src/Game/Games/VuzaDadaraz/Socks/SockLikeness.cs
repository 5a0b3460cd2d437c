namespace Activities.VuzaDadaraz;

/// <summary>Which socks lie together, so that one has to look more closely.</summary>
public enum SockLikeness
{
    /// <summary>Each pair has its own colour.</summary>
    Clear,

    /// <summary>Some look alike from afar.</summary>
    Near,

    /// <summary>Two patterns, each in the same two colours.</summary>
    Square,
}
