namespace Zudadezadar.Gameplay.Shared;

/// <summary>A piece of such a layer. Its object's place is its middle.</summary>
public sealed class OutOfScreenDetectableBackground : Component
{
    public required float Width { get; init; }

    public float LeftX => Node.WorldPosition.X - Width / 2;

    public float RightX => Node.WorldPosition.X + Width / 2;
}
