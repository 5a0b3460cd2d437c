/*
 * Moves a thing's body about its feet, while the feet node itself stays where others put it. Add
 * builds the parts, and the methods then drive them with three kept tweens, for height, drift and
 * squash, so that a new motion can take over from the running one and Rest can stop them all. Hang
 * lifts, Fall brings the body back to 0, and from there Land or Float takes over.
 */
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>How a thing stands, hangs, lands and floats. Its object is all but the shadow, and moves about the feet.</summary>
public sealed class ItemPose : Component
{
    private const float LiftSeconds = 0.15f;
    private const float MostLean = 5;
    private const float Drift = 0.3f, DriftSeconds = 3.7f;

    /// <summary>
    /// Empty until the first time on water; after that the same parts are only shown and hidden.
    /// </summary>
    private readonly List<Node> afloat = [];
    private Tween height;
    private Tween drift;
    private Tween squash;

    /// <summary>Turned to where it looks.</summary>
    public required Node Picture { get; init; }

    public required Node Shadow { get; init; }

    /// <summary>Where it will stand, while it hangs.</summary>
    public required Node Ring { get; init; }

    public required SandboxItemKind Kind { get; init; }

    /// <summary>Hold what comes on water: on its surface, and behind the thing.</summary>
    public required (Node Surface, Node Behind) Water { get; init; }

    public static ItemPose Add(Node feet, SandboxItemKind kind)
    {
        var shadow = feet.Put(Art.Shadow, 960, 540, (kind.IsSlim ? 0.45f : 0.85f) * kind.Size);
        var ring = feet.Put(DropRing, 960, 540, 1.1f * kind.Size);
        ring.Active = false;
        // Surface hangs from the feet and Behind from the body, so the ripple keeps its height
        // while raft or ring bobs with the thing.
        var surface = feet.Add("Surface");
        var body = feet.Add("Body");
        var behind = body.Add("Behind");
        return body.Add(new ItemPose { Kind = kind, Water = (surface, behind), Picture = kind.Show(body, kind.Size), Shadow = shadow, Ring = ring });
    }

    /// <summary>Stands still on dry land, whatever it was doing.</summary>
    public void Rest()
    {
        // Stopped first, or a running tween would write over the values set below.
        height.Stop();
        drift.Stop();
        squash.Stop();
        (Node.Position, Node.Angles, Node.Scale) = (default, default, Vector3.One);
        // Float moves the surface sideways along with the body, so both must go back.
        Water.Surface.Position = default;
        Ring.Active = false;
        LeaveWater();
    }

    /// <summary>
    /// Stays squashed, 1.1 wide and 0.9 high, until Hang, Land or Rest brings the scale back.
    /// </summary>
    public void GiveWay() => Node.ScaleTo(new Vector3(1.1f, 0.9f, 1), 0.08f, Ease.OutQuad).Play(ref squash);

    public void Hang(float lift)
    {
        Ring.Active = true;
        LeaveWater();
        Node.ScaleTo(1, LiftSeconds, Ease.OutQuad).Play(ref squash);
        Node.MoveYTo(lift, LiftSeconds, Ease.OutBack).Play(ref height);
    }

    /// <summary>Hangs back while it is moved.</summary>
    public void Lean(float speed) => Node.Angle += (Math.Clamp(-speed, -MostLean, MostLean) - Node.Angle) * MathF.Min(1, 10 * Time.Delta);

    public void Fall(float seconds)
    {
        Ring.Active = false;
        Node.MoveYTo(0, seconds, Ease.InQuad).Play(ref height);
    }

    public void Land()
    {
        // Clears whatever was running, so that the squash starts from full size at the feet.
        Rest();
        Motion.Sequence(Node.ScaleTo(new Vector3(1.15f, 0.85f, 1), 0.08f, Ease.OutQuad), Node.ScaleTo(1, 0.5f, Ease.OutElastic)).Play(ref squash);
    }

    public void Float()
    {
        KeepAfloat();
        height.Stop();
        height = Node.MoveYTo(-0.08f, 0.9f, Ease.InOutSine).Adorn(Cycle.Yoyo);
        drift.Stop();
        // One x for body and surface keeps the ripple under the thing. At 3.7 seconds one way
        // against 0.9 for the bobbing, the two seldom turn together.
        drift = Motion.Value(0, Drift, DriftSeconds, Ease.InOutSine, x => Node.X = Water.Surface.X = x, this).Adorn(Cycle.Yoyo);
    }

    /// <summary>Who lives swims in a ring, all else stands on a raft.</summary>
    public void KeepAfloat()
    {
        if (afloat.Count == 0)
            afloat.AddRange(Kind.IsAlive ? AddSwimRing() : AddRaft());
        foreach (var part in afloat)
            part.Active = true;
        // LeaveWater shows it again.
        Shadow.Active = false;
    }

    private void LeaveWater()
    {
        Shadow.Active = true;
        foreach (var part in afloat)
            part.Active = false;
    }

    private Node[] AddSwimRing()
    {
        // The feet are at y 540. A Kind.Size of 0.5 puts the ring at 510, a little above them,
        // with a size of 0.53.
        var (y, size) = (540 - 60 * Kind.Size, 1.06f * Kind.Size);
        var middle = new Vector2(120, 50);
        // Back and front share place, size and pivot so that they meet as one ring, with the
        // swimmer between them.
        return [Water.Surface.Put(Ripple, 960, y + 20 * size, size), Water.Behind.Put(SwimRingBack, 960, y, size, pivot: middle), Node.Put(SwimRingFront, 960, y, size, pivot: middle)];
    }

    private Node[] AddRaft()
    {
        // A Kind.Size of 0.5 gives y 543, just below the feet, and a size of 0.525.
        var (y, size) = (540 + 6 * Kind.Size, 1.05f * Kind.Size);
        return [Water.Surface.Put(Ripple, 960, y + 10 * size, size), Water.Behind.Put(Raft, 960, y, size, pivot: new(130, 36))];
    }
}
