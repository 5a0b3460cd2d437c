using Activities.Toolkit;

namespace Activities.VadoZurez;

/// <summary>Goes on by steps when the Wumble comes near the side of the view.</summary>
public sealed class VadoZurezCameraController : CameraController
{
    private const float XStep = 7;
    private const float StepSeconds = 0.3f;
    private const float NearLeftEdge = 6.4f; // the buttons and the level hang there
    private const float NearRightEdge = 3.5f; // a wall may hold the Wumble up, a cell before a finger that rests at the edge

    private const float WumbleRoom = 8.4f; // from the middle of the first screen to the Wumble's left
    private const float FinishRadius = 1.35f;

    private float startX;
    private float currentXPosition;

    public required MazeWumble Wumble { get; init; }

    /// <summary>At first one sees the finish. The Wumble's own view shows it as a whole, or nothing of it.</summary>
    public void ShowFinish(Vector3 finish)
    {
        UpdateCameraPosition(MainCamera.Node.WorldPosition with { X = TryClampPosition(finish).X });
        currentXPosition = startX = ChooseStart(finish.X);
    }

    public void ReturnToWumble(float seconds) => MoveCameraX(currentXPosition, seconds, Ease.InOutSine);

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
        var wanted = currentXPosition + step;
        wanted = wanted <= MathF.Max(startX, 0) ? startX : TryClampPosition(new(wanted, 0, 0)).X;
        if (wanted == currentXPosition)
            return;
        currentXPosition = wanted;
        MoveCameraX(wanted, StepSeconds);
    }

    private float ChooseStart(float finish)
    {
        var right = MainCamera.WideView.Width / 2;
        var hidden = finish + FinishRadius - right;
        if (hidden <= 0 || finish - FinishRadius >= right)
            return 0;
        return hidden <= right - WumbleRoom ? hidden : finish - FinishRadius - right;
    }
}
