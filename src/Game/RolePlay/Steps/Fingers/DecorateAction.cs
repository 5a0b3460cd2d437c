using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// The child decorates for as long as it likes. The buttons that end it and that clear all away come with the first few things:
/// friends want to see something.
/// </summary>
public sealed class DecorateAction : ChildsTurnAction
{
    private const int Enough = 3;

    public required DecorationsManagerBase Decorations { get; init; }

    /// <summary>They share their area, and whatever is put down there belongs to one object.</summary>
    public required IReadOnlyList<ObjectSpawningToolBase> Tools { get; init; }

    /// <summary>On that object, for robots and for those who skip it.</summary>
    public required IReadOnlyList<Vector2> GoodSpots { get; init; }

    public required CustomButtonUI Done { get; init; }

    public event Action? CanBeDone;

    public override IEnumerable<Chance> Chances => [new(HasEnough ? Done.Node : Tools[0].InteractionDetector.Node)];

    private bool HasEnough => Count >= Enough;

    private int Count => Tools.Sum(static tool => tool.SpawnedObjects.Count);

    private Vector3 NextSpot => Tools[0].SpawnParent.ToWorld(GoodSpots[Count].WithZ(0));

    public override void StartAction()
    {
        base.StartAction();
        Decorations.Initialize();
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    /// <summary>Nobody gets nothing.</summary>
    public void PutOnEnough()
    {
        while (!HasEnough)
            Tools[Count % Tools.Count].SpawnObject(NextSpot.XY());
    }

    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (IsWorking)
            touches.Add(HasEnough ? RobotTouch.Tap(Done.Node) : RobotTouch.Tap(OnScreen(NextSpot), "a good spot"));
    }

    protected override void OnCreated()
    {
        Done.Node.Active = Decorations.ResetDecorationsButton.Node.Active = false;
        Done.OnClick += _ => Finish();
        Decorations.OnReset += ShowDone;
        foreach (var tool in Tools)
            tool.OnSpawned += _ => NotePutDown();
    }

    private void NotePutDown()
    {
        if (!IsWorking)
            return;
        NoteProgress();
        if (!HasEnough || Done.IsShown)
            return;
        Done.IsShown = Decorations.ResetDecorationsButton.Node.Active = true;
        CanBeDone?.Invoke();
    }

    private void Finish()
    {
        if (!IsWorking)
            return;
        PutAway();
        ActionCompleted();
    }

    private void PutAway()
    {
        Decorations.Stop();
        Done.IsShown = false;
        new ObjectDisappearAnimationFunctionality { TargetObject = Decorations.ResetDecorationsButton.Node }.PlayAnimation();
    }

    private void ShowDone() => Done.IsShown = HasEnough;
}
