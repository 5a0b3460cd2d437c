namespace Zudadezadar.Gameplay.Shared;

public sealed class CollectablesGenerator : CarefullObjectsGenerator<CollectableObject>;
