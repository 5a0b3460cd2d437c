namespace Zudadezadar.Gameplay.Shared;

/// <summary>Goes along with a share of the camera's way, and so seems far away.</summary>
public sealed class ParallaxLayer : Component
{
    private float startX;

    /// <summary>0 stands on the road, 1 stays in its place on the screen, less than 0 passes by faster than the road.</summary>
    public float ParallaxMultiplier { get; init; } = 0.5f;

    protected override void OnCreated() => startX = Node.WorldPosition.X;

    // By where the camera is, not by how far it has come: so a road looks the same wherever it is entered.
    protected override void OnLateStep() =>
        Node.WorldPosition = Node.WorldPosition with { X = startX + Session.MainCamera!.Node.WorldPosition.X * ParallaxMultiplier };
}
