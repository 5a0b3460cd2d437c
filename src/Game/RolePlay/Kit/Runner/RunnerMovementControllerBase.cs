using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>How a runner moves and is steered. It sits on the object that it moves.</summary>
public abstract class RunnerMovementControllerBase : Component
{
    private ObjectPositionXMoverFunctionality? mover;
    private bool isPaused;

    /// <summary>Units a second.</summary>
    public float MovementSpeed { get; init; } = 5;

    public bool IsMoving { get; private set; }

    /// <summary>What the hand shows to a child that does nothing.</summary>
    public virtual Node? HintTarget => null;

    /// <summary>For those that are steered by fingers anywhere on the screen: see <see cref="AddTouchArea"/>.</summary>
    public InteractionDetector? TouchArea { get; init; }

    /// <summary>An area for fingers that lies behind all that can be touched. Until something moves, it lets them through.</summary>
    public static InteractionDetector AddTouchArea(Camera camera)
    {
        var area = camera.Node.Add("Touch area", new(0, 0, 40));
        area.Add(new BoxCollider { Size = new(camera.Size * 8, camera.Size * 2) });
        return area.Add(new InteractionDetector { DisabledFromStart = true });
    }

    public virtual void StartMovement()
    {
        if (IsMoving)
            StopMovement(); // or one touch would count twice
        mover = new(Node, MovementSpeed);
        IsMoving = true;
        isPaused = false;
        TouchArea?.SetDetectionAllowed(true);
        TouchArea?.TakeFingersThatAreThere();
    }

    public virtual void StopMovement()
    {
        IsMoving = false;
        TouchArea?.SetDetectionAllowed(false);
    }

    /// <summary>It can still be steered.</summary>
    public virtual void PauseMovementX() => isPaused = true;

    /// <summary>From standstill.</summary>
    public virtual void ContinueMovementX()
    {
        isPaused = false;
        mover?.ResetMovement();
    }

    public abstract void OfferTouches(List<RobotTouch> touches);

    /// <summary>It is on its way already when the game begins.</summary>
    protected void StartAtFullSpeed() => mover!.StartAtFullSpeed();

    protected override void OnStep()
    {
        if (IsMoving && !isPaused)
            mover!.UpdateMovement();
    }
}
