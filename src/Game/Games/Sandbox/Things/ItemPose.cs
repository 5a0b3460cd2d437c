using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>How a thing stands, hangs, lands and floats. Its object is all but the shadow, and moves about the feet.</summary>
public sealed class ItemPose : Component
{
    private const float LiftSeconds = 0.15f;
    private const float MostLean = 5;

    private Tween height;
    private Tween squash;

    /// <summary>Turned to where it looks.</summary>
    public required Node Picture { get; init; }

    public required Node Shadow { get; init; }

    /// <summary>On the ground below it while it hangs, and around it on water.</summary>
    public required Node Ring { get; init; }

    public static ItemPose Add(Node feet, SandboxItemKind kind)
    {
        var shadow = feet.Put(Art.Shadow, 960, 540, 0.85f * kind.Size);
        var ring = feet.Put(DropRing, 960, 540, 1.1f * kind.Size);
        ring.Active = false;
        var body = feet.Add("Body");
        return body.Add(new ItemPose { Picture = kind.Show(body, kind.Size), Shadow = shadow, Ring = ring });
    }

    /// <summary>Stands still on dry land, whatever it was doing.</summary>
    public void Rest()
    {
        height.Stop();
        squash.Stop();
        (Node.Position, Node.Angles, Node.Scale) = (default, default, Vector3.One);
        Ring.Active = false;
        Shadow.Active = true;
    }

    public void GiveWay() => Node.ScaleTo(new Vector3(1.1f, 0.9f, 1), 0.08f, Ease.OutQuad).Play(ref squash);

    public void Hang(float lift)
    {
        Ring.Active = true;
        Node.ScaleTo(1, LiftSeconds, Ease.OutQuad).Play(ref squash);
        Node.MoveYTo(lift, LiftSeconds, Ease.OutBack).Play(ref height);
    }

    /// <summary>Hangs back while it is moved.</summary>
    public void Lean(float speed) => Node.Angle += (Math.Clamp(-speed, -MostLean, MostLean) - Node.Angle) * MathF.Min(1, 10 * Time.Delta);

    public void Fall(float seconds) => Node.MoveYTo(0, seconds, Ease.InQuad).Play(ref height);

    public void Land()
    {
        Rest();
        Motion.Sequence(Node.ScaleTo(new Vector3(1.15f, 0.85f, 1), 0.08f, Ease.OutQuad), Node.ScaleTo(1, 0.5f, Ease.OutElastic)).Play(ref squash);
    }

    public void Float()
    {
        Shadow.Active = false;
        Ring.Active = true;
        height.Stop();
        height = Node.MoveYTo(-0.08f, 0.9f, Ease.InOutSine).Adorn(Cycle.Yoyo);
    }
}
