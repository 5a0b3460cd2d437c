using Activities.Toolkit;

namespace Activities.ShakeThePattern;

/// <summary>A guest feels a finger at once.</summary>
public sealed class GuestTouch : TouchButton;
