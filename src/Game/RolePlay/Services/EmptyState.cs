namespace Zudadezadar;

/// <summary>Does nothing. What it means is said by those who listen to it.</summary>
public sealed class EmptyState : StateBase;
