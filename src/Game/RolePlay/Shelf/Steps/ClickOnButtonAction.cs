/*
 * Keeps the buttons that are still to be pressed in one list and completes when it is empty.
 * Starting subscribes to each button, a press takes its button off the list, and stopping lets go
 * of the rest. The chances and the robot's touches are drawn from the same list.
 */
using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when each of these buttons was pressed.</summary>
public sealed class ClickOnButtonAction : ChildsTurnAction
{
    private readonly List<CustomButtonUI> waiting = [];

    public required IReadOnlyList<CustomButtonUI> ButtonsToClick { get; init; }

    public override IEnumerable<Chance> Chances => waiting.Select(static button => new Chance(button.Node));

    public override void StartAction()
    {
        base.StartAction();
        // Started again midway, a button would otherwise call Press twice for one click.
        Forget();
        waiting.AddRange(ButtonsToClick);
        foreach (var button in waiting)
            button.OnClick += Press;
        // With no buttons at all, the step is done at once.
        CompleteIfNoneIsLeft();
    }

    public override void StopAction()
    {
        base.StopAction();
        Forget();
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        // A button that is inactive is not offered, but it still has to be pressed before the step
        // can complete.
        if (IsWorking)
            touches.AddRange(waiting.Where(static button => button.Node.ActiveInTree).Select(static button => RobotTouch.Tap(button.Node)));
    }

    private void Press(CustomButtonUI button)
    {
        button.OnClick -= Press;
        waiting.Remove(button);
        NoteProgress();
        CompleteIfNoneIsLeft();
    }

    private void CompleteIfNoneIsLeft()
    {
        if (waiting.Count == 0)
            ActionCompleted();
    }

    private void Forget()
    {
        foreach (var button in waiting)
            button.OnClick -= Press;
        waiting.Clear();
    }
}
