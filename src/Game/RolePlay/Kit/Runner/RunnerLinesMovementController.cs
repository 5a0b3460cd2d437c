using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>A tap on a lane leads there, and a finger takes it along up and down. Buttons lead to the next one, and from the last back to the first.</summary>
public sealed class RunnerLinesMovementController : RunnerMovementControllerBase
{
    private const float Stickiness = 0.3f; // for fingers that tremble between two lanes

    private int currentLine;
    private Tween swap;
    private int? finger;
    private float grip; // above the lane's height

    /// <summary>The heights of the lanes. It starts on the one where it stands.</summary>
    public required IReadOnlyList<float> MovementLinesY { get; init; }

    /// <summary>Where the middle of a lane is seen, above its height: there, things stand on their feet or wheels.</summary>
    public float MiddleAboveLine { get; init; }

    public float SwapDuration { get; init; } = 0.5f;

    /// <summary>Seen while it runs.</summary>
    public IReadOnlyList<InteractionDetector> ChangeLineButtons { get; init; } = [];

    /// <summary>On the runner itself: a tap there leads nowhere, but the finger takes it along.</summary>
    public IReadOnlyList<InteractionDetector> Handles { get; init; } = [];

    public AudioPlayerFunctionality? LineSwapAudioPlayer { get; init; }

    /// <summary>The height of the lane on which it is, or to which it goes.</summary>
    public float LineY => MovementLinesY[currentLine];

    /// <summary>Whether the next one is above.</summary>
    public bool IsNextLineUp => MovementLinesY[NextLine] > MovementLinesY[currentLine];

    public event Action? OnLineChanged;

    /// <summary>Then one button that turns round is enough.</summary>
    public bool IsMovementLinesTwoOrLess() => MovementLinesY.Count <= 2;

    private int NextLine => (currentLine + 1) % MovementLinesY.Count;

    public override void StartMovement()
    {
        base.StartMovement();
        StartAtFullSpeed();
        currentLine = FindLine(Node.WorldPosition.Y); // a second run begins where the first one has ended
        finger = null;
        TouchArea!.OnTouchDown += GoToLineUnder;
        TouchArea.OnTouchMove += Follow;
        foreach (var handle in Handles)
        {
            handle.OnTouchDown += Grip;
            handle.OnTouchMove += Follow;
        }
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
        TouchArea.OnTouchMove -= Follow;
        foreach (var handle in Handles)
        {
            handle.OnTouchDown -= Grip;
            handle.OnTouchMove -= Follow;
        }
        foreach (var button in ChangeLineButtons)
        {
            button.Node.Active = false;
            button.OnTouchDown -= GoToNextLine;
        }
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsMoving)
            touches.Add(RobotTouch.Tap(Session.MainCamera!.WorldToScreen(new(Session.MainCamera.Node.X, MovementLinesY[NextLine] + MiddleAboveLine, 0)), "another lane"));
    }

    protected override void OnCreated()
    {
        foreach (var button in ChangeLineButtons)
            button.Node.Active = false;
    }

    private void GoToNextLine(int touchId, Vector2 place) => GoTo(NextLine);

    private void GoToLineUnder(int touchId, Vector2 place)
    {
        var nearest = FindLine(place.Y - MiddleAboveLine);
        if (nearest != currentLine)
            GoTo(nearest);
        Grip(touchId, place);
    }

    private void Grip(int touchId, Vector2 place) => (finger, grip) = (touchId, place.Y - LineY);

    private void Follow(int touchId, Vector2 place)
    {
        if (touchId != finger)
            return;
        var height = place.Y - grip;
        var nearest = FindLine(height);
        if (MathF.Abs(MovementLinesY[nearest] - height) + Stickiness < MathF.Abs(LineY - height))
            GoTo(nearest);
    }

    private int FindLine(float height)
    {
        var nearest = 0;
        for (var i = 1; i < MovementLinesY.Count; i++)
        {
            if (MathF.Abs(MovementLinesY[i] - height) < MathF.Abs(MovementLinesY[nearest] - height))
                nearest = i;
        }
        return nearest;
    }

    private void GoTo(int next)
    {
        currentLine = next;
        LineSwapAudioPlayer?.Play();
        var y = MovementLinesY[currentLine];
        NodeMotions.Between(Node, SwapDuration, Ease.OutBack, () => Node.WorldPosition.Y, y, value => Node.WorldPosition = Node.WorldPosition with { Y = value }).Play(ref swap);
        OnLineChanged?.Invoke();
    }
}
