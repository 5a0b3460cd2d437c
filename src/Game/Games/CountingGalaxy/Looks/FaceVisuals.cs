using static Wumbles.Art.Games.CountingGalaxy;

namespace Activities.CountingGalaxy;

/// <summary>All kinds have the same face, each at its own place.</summary>
/// <param name="FaceLocalOffset">From the middle of the drawing, in world units.</param>
public sealed record FaceVisuals(Vector2 FaceLocalOffset)
{
    public DrawingName EyesOpen { get; init; } = FaceEyesOpen;

    /// <summary>For joy.</summary>
    public DrawingName EyesClosed { get; init; } = FaceEyesClosed;

    public DrawingName EyesBlink { get; init; } = FaceEyesBlink;

    public DrawingName MouthHappy { get; init; } = FaceMouthHappy;

    public DrawingName MouthSad { get; init; } = FaceMouthSad;

    /// <summary>For what is brought.</summary>
    public DrawingName MouthOpen { get; init; } = FaceMouthO;
}
