using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Lets something far away come along with the camera.</summary>
public sealed class Distance : Component
{
    private Vector3 start;
    private Vector3 cameraStart;

    /// <summary>0 seems fixed on the screen, 1 is as near as the game.</summary>
    public required float Nearness { get; init; }

    protected internal override void OnStarted() => (start, cameraStart) = (Node.WorldPosition, Eye);

    protected internal override void OnLateStep() => Node.WorldPosition = start + (Eye - cameraStart) * (1 - Nearness);

    private Vector3 Eye => Session.MainCamera is { } camera ? camera.Node.WorldPosition with { Z = 0 } : default;
}
