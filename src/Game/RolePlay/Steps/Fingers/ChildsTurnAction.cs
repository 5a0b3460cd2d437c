using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>
/// A step that waits for the child. It knows what there is to do now: the hand shows it to those who hesitate, and the robot of
/// the tests does it.
/// </summary>
public abstract class ChildsTurnAction : ActionBase, IOffersTouches
{
    /// <param name="Goal">Where the thing is to be brought; without one it is tapped, and with itself it is held.</param>
    public readonly record struct Chance(Node Thing, Node? Goal = null);

    public abstract IEnumerable<Chance> Chances { get; }

    /// <summary>The child has got on.</summary>
    public event Action? Progressed;

    public virtual void OfferTouches(List<RobotTouch> touches)
    {
        if (!IsWorking)
            return;
        foreach (var (thing, goal) in Chances)
        {
            if (!thing.ActiveInTree)
                continue;
            touches.Add(goal == null ? RobotTouch.Tap(OnScreen(Middle(thing)), thing.Path) : RobotTouch.Drag(OnScreen(Middle(thing)), OnScreen(GripOver(thing, Middle(goal))), $"{thing.Path} to {goal.Name}"));
        }
    }

    /// <summary>A robot's tool stays there for a while, in a hand that is never quite still.</summary>
    protected RobotTouch HoldAt(DraggableObject tool, Node target, float seconds)
    {
        var (from, to) = (OnScreen(Middle(tool.Node)), OnScreen(GripOver(tool.Node, Middle(target))));
        return RobotTouch.Trace([from, Vector2.Lerp(from, to, 0.5f), .. Enumerable.Range(0, (int)(seconds * 20)).Select(i => to + new Vector2(i % 2 * 4, 0))], $"{tool.Node.Path} to {target.Name}");
    }

    protected void NoteProgress() => Progressed?.Invoke();

    /// <summary>Where the finger is when the thing does its work at a place.</summary>
    public static Vector3 GripOver(Node thing, Vector3 place) =>
        thing.Get<DraggableObject>() is { IsHeldByTip: false, Tip: { } tip } ? place + Middle(thing) - Middle(tip) : place;

    /// <summary>Where a finger touches it.</summary>
    public static Vector3 Middle(Node node) => node.Get<Collider>()?.WorldBounds.Center.WithZ(0) ?? node.WorldPosition;

    protected Vector2 OnScreen(Vector3 place) => Session.MainCamera?.WorldToScreen(place) ?? place.XY();

    protected static void Burst(IReadOnlyList<ParticleTemplate> effects, Vector3 place)
    {
        foreach (var effect in effects)
            ParticlesPlayer.PlayParticlesSimple(effect, place);
    }
}
