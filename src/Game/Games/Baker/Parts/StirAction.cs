namespace Zudadezadar.Gameplay.Baker;

/// <summary>Done when the whisk has gone round and round for long enough.</summary>
public sealed class StirAction : ChildsTurnAction
{
    private float way;

    public required DraggableObject Whisk { get; init; }

    /// <summary>Two places in the bowl.</summary>
    public required Node Left { get; init; }

    /// <inheritdoc cref="Left"/>
    public required Node Right { get; init; }

    /// <summary>In world units.</summary>
    public float WayToGo { get; init; } = 70;

    /// <summary>From 0 to 1.</summary>
    public event Action<float>? Stirred;

    public override IEnumerable<Chance> Chances => [new(Whisk.Node, Whisk.Node.WorldPosition.X < (Left.WorldPosition.X + Right.WorldPosition.X) / 2 ? Right : Left)];

    public override void StartAction()
    {
        base.StartAction();
        way = 0;
        Whisk.SetIsDraggingAllowed(true);
        Whisk.OnDragMoved += Stir;
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    protected override void OnCreated() => Whisk.SetIsDraggingAllowed(false);

    private void Stir(float moved)
    {
        way += moved;
        Stirred?.Invoke(MathF.Min(1, way / WayToGo));
        NoteProgress();
        if (way < WayToGo)
            return;
        PutAway();
        ActionCompleted();
    }

    private void PutAway()
    {
        Whisk.OnDragMoved -= Stir;
        Whisk.PutDown();
    }
}
