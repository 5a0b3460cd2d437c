using Activities.Toolkit;

namespace Activities.VadoZurez;

/// <summary>Goes on by steps when the Wumble comes near the side of the view.</summary>
public sealed class VadoZurezCameraController : CameraController
{
    private const float XStep = 7;
    private const float StepSeconds = 0.3f;
    private const float NearLeftEdge = 6.4f; // the buttons and the level hang there
    private const float NearRightEdge = 3.5f; // a wall may hold the Wumble up, a cell before a finger that rests at the edge

    private float currentXPosition;

    public required MazeWumble Wumble { get; init; }

    public void TryMoveCameraLeft()
    {
        if (Wumble.Node.WorldPosition.X - currentXPosition <= NearLeftEdge - CameraWidth)
            MoveBy(-XStep);
    }

    public void TryMoveCameraRight()
    {
        if (Wumble.Node.WorldPosition.X - currentXPosition >= CameraWidth - NearRightEdge)
            MoveBy(XStep);
    }

    private void MoveBy(float step)
    {
        var wanted = TryClampPosition(new(currentXPosition + step, 0, 0)).X;
        if (wanted == currentXPosition)
            return;
        currentXPosition = wanted;
        MoveCameraX(wanted, StepSeconds);
    }
}
