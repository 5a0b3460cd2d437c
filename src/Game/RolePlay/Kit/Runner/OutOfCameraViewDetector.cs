namespace Zudadezadar.Gameplay.Shared;

/// <summary>Tells once when something has left the window on one side, with all of its collider.</summary>
public sealed class OutOfCameraViewDetector : Component
{
    private Node? target;
    private bool isDetecting;

    public CameraBorder Boundary { get; private set; } = CameraBorder.Left;

    /// <summary>So far beyond the edge it must be.</summary>
    public float Offset { get; init; } = 0.5f;

    public event Action? OnOutOfView;

    public void SetCameraBorder(CameraBorder boundary) => Boundary = boundary;

    /// <summary>Left out, it is this object.</summary>
    public void SetTarget(Node? target) => this.target = target;

    public void StartDetection(Node target)
    {
        SetTarget(target);
        StartDetection();
    }

    public void StartDetection() => isDetecting = true;

    public void StopDetection() => isDetecting = false;

    protected override void OnStep()
    {
        if (!isDetecting || !IsOutOfCameraView(target ?? Node))
            return;
        isDetecting = false;
        OnOutOfView?.Invoke();
    }

    private bool IsOutOfCameraView(Node thing)
    {
        var view = Session.MainCamera!.WideView;
        var bounds = thing.Get<Collider>()?.WorldBounds ?? new Rect(thing.WorldPosition.X, thing.WorldPosition.Y, 0, 0);
        return Boundary switch
        {
            CameraBorder.Left => bounds.Right < view.X - Offset,
            CameraBorder.Right => bounds.X > view.Right + Offset,
            CameraBorder.Top => bounds.Y > view.Top + Offset,
            _ => bounds.Top < view.Y - Offset,
        };
    }
}
