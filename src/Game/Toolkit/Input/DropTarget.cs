namespace Utility;

/// <summary>
/// A place on which things can be dropped. It needs a collider on its object. Whoever lets go within a finger's width
/// of it has hit it, whatever they <see cref="Aim"/> with; a thing that no target accepts flies home, if it is one that returns.
/// </summary>
public class DropTarget : Component
{
    private sealed class Targets
    {
        public readonly List<DropTarget> Open = [];
    }

    /// <summary>Whether this thing may be dropped here now. Asked in each step while it is carried: change nothing, and make no garbage.</summary>
    public Func<DraggableWorldObject, bool> Accepts { get; set; } = static _ => true;

    /// <summary>What is accepted need only overlap it. Good for large things, whose rim is there long before their middle.</summary>
    public bool TakesWhatOverlaps { get; init; }

    /// <summary>The thing lies where it was let go; what becomes of it is the game's.</summary>
    public Action<DraggableWorldObject>? Dropped { get; set; }

    /// <summary>It was meant for this place, but isn't accepted and is on its way home: say kindly why.</summary>
    public Action<DraggableWorldObject>? Refused { get; set; }

    /// <summary>
    /// It is held where it would be dropped here, and would be taken or not. Where the right place is the riddle, answer both alike.
    /// </summary>
    public Action<DraggableWorldObject, bool>? Entered { get; set; }

    /// <summary>It has been let go or carried on. Comes once after each <see cref="Entered"/>.</summary>
    public Action<DraggableWorldObject>? Left { get; set; }

    /// <summary>The nearest one that takes this thing where it is now, or else the nearest that refuses it.</summary>
    internal static DropTarget? For(DraggableWorldObject thing, out bool isAccepted)
    {
        DropTarget? nearest = null;
        var distance = float.MaxValue;
        isAccepted = false;
        foreach (var target in thing.Session.Get<Targets>().Open)
        {
            if (target.DistanceTo(thing) is var way && way > target.ReachFor(thing))
                continue;
            var accepts = target.Accepts(thing);
            if (!accepts && way > Aim.FingersWidth)
                continue;
            if (accepts == isAccepted ? way < distance : accepts)
                (nearest, distance, isAccepted) = (target, way, accepts);
        }
        return nearest;
    }

    protected override void OnEnabled() => Session.Get<Targets>().Open.Add(this);

    protected override void OnDisabled() => Session.Get<Targets>().Open.Remove(this);

    private float ReachFor(DraggableWorldObject thing) =>
        TakesWhatOverlaps && thing.Get<Collider>() is { } own ? MathF.Max(Aim.FingersWidth, own.WorldBounds.Size.X / 2) : Aim.FingersWidth;

    private float DistanceTo(DraggableWorldObject thing) =>
        thing.Node.IsBelow(Node) || Get<Collider>() is not { IsActiveAndEnabled: true } area ? float.MaxValue : thing.Aim.DistanceTo(area);
}
