namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when each of these things lies where it belongs.</summary>
public class DragToTargetAction : ChildsTurnAction
{
    private int arrived; // what still flies there counts later

    public required IReadOnlyList<DraggableToTargetObject> DraggableToTargetObjects { get; init; }

    /// <summary>How many will do; 0 for all.</summary>
    public int Enough { get; init; }

    public bool DeactivateOnComplete { get; init; }

    public AudioPlayerFunctionality? DragStartedSoundPlayer { get; init; } = "role-play/PickUp";

    public AudioPlayerFunctionality? DraggedToTargetSoundPlayer { get; init; } = "role-play/PutDown";

    public IReadOnlyList<ParticleTemplate> DraggedToTargetEffectsPlayer { get; init; } = [];

    /// <summary>What has arrived belongs to this from then on.</summary>
    public Node? ParentAfterDrag { get; init; }

    /// <summary>What becomes of a thing that has arrived.</summary>
    public Action<DraggableToTargetObject>? Arrived { get; init; }

    public override IEnumerable<Chance> Chances =>
        DraggableToTargetObjects.Where(static thing => !thing.IsDraggedToTarget).Select(static thing => new Chance(thing.Node, thing.Target.Spot ?? thing.Target.Node));

    public override void StartAction()
    {
        base.StartAction();
        arrived = DraggableToTargetObjects.Count(static thing => thing.IsDraggedToTarget);
        foreach (var thing in DraggableToTargetObjects)
        {
            if (thing.IsDraggedToTarget)
                continue;
            thing.SetIsDraggingAllowed(true);
            thing.OnDraggedToTarget -= Arrive;
            thing.OnDraggedToTarget += Arrive;
            thing.OnDragStarted -= PlayStartSound;
            thing.OnDragStarted += PlayStartSound;
        }
        CompleteIfEnough();
    }

    public override void StopAction()
    {
        base.StopAction();
        LetGo();
    }

    protected override void OnCreated()
    {
        foreach (var thing in DraggableToTargetObjects)
            thing.SetIsDraggingAllowed(false); // until its turn
    }

    private void Arrive(DraggableToTargetObject thing)
    {
        thing.OnDraggedToTarget -= Arrive;
        arrived++;
        DraggedToTargetSoundPlayer?.Play();
        Burst(DraggedToTargetEffectsPlayer, thing.Target.Node.WorldPosition);
        if (ParentAfterDrag.Exists())
            thing.Node.SetParent(ParentAfterDrag);
        Arrived?.Invoke(thing);
        NoteProgress();
        CompleteIfEnough();
    }

    private void CompleteIfEnough()
    {
        if (!IsWorking || arrived < (Enough > 0 ? Enough : DraggableToTargetObjects.Count))
            return;
        LetGo();
        if (DeactivateOnComplete)
        {
            foreach (var thing in DraggableToTargetObjects)
                thing.Node.Active = false;
        }
        ActionCompleted();
    }

    private void LetGo()
    {
        foreach (var thing in DraggableToTargetObjects)
        {
            thing.OnDraggedToTarget -= Arrive;
            thing.OnDragStarted -= PlayStartSound;
            thing.SetIsDraggingAllowed(false);
        }
    }

    private void PlayStartSound() => DragStartedSoundPlayer?.Play();
}
