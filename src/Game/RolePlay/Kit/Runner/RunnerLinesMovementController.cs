using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A tap on a lane leads there. Buttons lead to the next one, and from the last back to the first.</summary>
public sealed class RunnerLinesMovementController : RunnerMovementControllerBase
{
    private int line;
    private Tween swap;

    /// <summary>The heights of the lanes; the first is where it starts.</summary>
    public required IReadOnlyList<float> MovementLinesY { get; init; }

    public float SwapDuration { get; init; } = 0.5f;

    /// <summary>Seen while it runs.</summary>
    public IReadOnlyList<InteractionDetector> ChangeLineButtons { get; init; } = [];

    public AudioPlayerFunctionality? LineSwapAudio { get; init; }

    /// <summary>Whether that is above.</summary>
    public bool IsNextLineUp => MovementLinesY[NextLine] > MovementLinesY[line];

    public event Action? OnLineChanged;

    private int NextLine => (line + 1) % MovementLinesY.Count;

    public override void StartMovement()
    {
        base.StartMovement();
        line = 0;
        TouchArea!.OnTouchDown += GoToLineUnder;
        foreach (var button in ChangeLineButtons)
        {
            button.Node.Active = true;
            button.OnTouchDown += GoToNextLine;
        }
        OnLineChanged?.Invoke();
    }

    public override void StopMovement()
    {
        base.StopMovement();
        swap.Stop();
        TouchArea!.OnTouchDown -= GoToLineUnder;
        foreach (var button in ChangeLineButtons)
        {
            button.Node.Active = false;
            button.OnTouchDown -= GoToNextLine;
        }
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsMoving)
            touches.Add(RobotTouch.Tap(Session.MainCamera!.WorldToScreen(new(Session.MainCamera.Node.X, MovementLinesY[NextLine], 0)), "another lane"));
    }

    protected override void OnCreated()
    {
        foreach (var button in ChangeLineButtons)
            button.Node.Active = false;
    }

    private void GoToNextLine(int touchId, Vector2 place) => GoTo(NextLine);

    private void GoToLineUnder(int touchId, Vector2 place)
    {
        var nearest = 0;
        for (var i = 1; i < MovementLinesY.Count; i++)
        {
            if (MathF.Abs(MovementLinesY[i] - place.Y) < MathF.Abs(MovementLinesY[nearest] - place.Y))
                nearest = i;
        }
        if (nearest != line)
            GoTo(nearest);
    }

    private void GoTo(int next)
    {
        line = next;
        LineSwapAudio?.Play();
        var y = MovementLinesY[line];
        NodeMotions.Between(Node, SwapDuration, Ease.OutBack, () => Node.WorldPosition.Y, y, value => Node.WorldPosition = Node.WorldPosition with { Y = value }).Play(ref swap);
        OnLineChanged?.Invoke();
    }
}
