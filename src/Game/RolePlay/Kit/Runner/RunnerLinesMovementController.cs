using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Each tap leads to the next lane, and from the last one back to the first.</summary>
public sealed class RunnerLinesMovementController : RunnerMovementControllerBase
{
    private int line;
    private Tween swap;

    /// <summary>The heights of the lanes; the first is where it starts.</summary>
    public required IReadOnlyList<float> MovementLinesY { get; init; }

    public float SwapDuration { get; init; } = 0.5f;

    public AudioPlayerFunctionality? LineSwapAudio { get; init; }

    public override void StartMovement()
    {
        base.StartMovement();
        line = 0;
        TouchArea!.OnTouchDown += ChangeLine;
    }

    public override void StopMovement()
    {
        base.StopMovement();
        TouchArea!.OnTouchDown -= ChangeLine;
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsMoving)
            touches.Add(RobotTouch.Tap(new(Session.Random.Range(600f, 1300), 300), "another lane"));
    }

    private void ChangeLine(int touchId, Vector2 place)
    {
        line = (line + 1) % MovementLinesY.Count;
        LineSwapAudio?.Play();
        var y = MovementLinesY[line];
        NodeMotions.Between(Node, SwapDuration, Ease.OutBack, () => Node.WorldPosition.Y, y, value => Node.WorldPosition = Node.WorldPosition with { Y = value }).Play(ref swap);
    }
}
