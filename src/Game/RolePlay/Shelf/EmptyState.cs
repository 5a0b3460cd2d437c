namespace Zudadezadar.Gameplay.Shared;

/// <summary>Does nothing. What it means is said by those who listen to it.</summary>
public sealed class EmptyState : StateBase;
