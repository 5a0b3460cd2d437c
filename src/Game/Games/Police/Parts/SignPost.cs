namespace Zudadezadar.Gameplay.Police;

/// <summary>Has a dotted place for one sign: it fills and leans towards that sign when it comes near, and clamps close on it.</summary>
internal sealed class SignPost : Component
{
    private const float Lean = 3;
    private const float Speed = 6; // a second
    private const float ClampWay = 0.5f;
    private const float ClampSeconds = 0.12f;

    private SpriteRenderer glow = null!;
    private Node place = null!;
    private Node clamps = null!;
    private DraggableToTargetObject sign = null!;
    private float nearness;

    /// <param name="x">Its foot stands there on the pavement.</param>
    public static SignPost Add(Node street, DrawingName drawing, float x)
    {
        var post = street.Add("Post", Props.At(x, 690));
        post.PutShadow(default, 1.8f, Patrol.Behind);
        // The drawing's middle is as far above the foot.
        var parts = post.Add("Parts", new(0, 2.65f, 0)).AddParts(drawing, Patrol.Behind + 1);
        var glow = parts.Part("glow").Get<SpriteRenderer>()!;
        glow.Alpha = 0;
        return post.Add(new SignPost { glow = glow, place = parts.Part("place") });
    }

    /// <summary>Along all of its pole, and beyond it on both sides.</summary>
    public DraggableTarget AddTarget()
    {
        var target = Node.Parent!.Add("Sign's place", Node.Position + new Vector3(0, 4.2f, 0));
        target.Add(new BoxCollider { Offset = new(0, -1.5f), Size = new(1.9f, 5.6f), CatchesTouches = false });
        return target.Add(new DraggableTarget());
    }

    /// <summary>Up to the next posts: here a sign that is another's was meant for this one.</summary>
    public Collider AddSurroundings() => Node.Add("Surroundings").Add(new BoxCollider { Offset = new(0, 2.7f), Size = new(3.4f, 7.8f), CatchesTouches = false });

    public void WaitFor(DraggableToTargetObject sign)
    {
        this.sign = sign;
        clamps = sign.Node.Add("Clamps").AddParts(Art.Games.Police.SignClamps, Patrol.Tool + 1);
        clamps.Active = false;
    }

    /// <summary>The sign is on.</summary>
    public void Hold()
    {
        place.Active = false;
        clamps.Active = true;
        Close(clamps.Part("clamp-top"), ClampWay, 0);
        Close(clamps.Part("clamp-bottom"), -ClampWay, ClampSeconds);
        Swing();
    }

    public void Swing() => sign.Node.PunchAngles(new(0, 0, 8), 0.8f, 3).Play();

    public void Decline() => Node.PunchAngles(new(0, 0, 5), 0.6f, 5).Play();

    protected override void OnStep()
    {
        var isNear = sign.IsDragging && sign.ObjectCollider!.Overlaps(sign.Target.Collider);
        nearness = Math.Clamp(nearness + (isNear ? 1 : -1) * Speed * Time.Delta, 0, 1);
        glow.Alpha = nearness;
        var side = Math.Clamp(Node.X - sign.Node.X, -1, 1);
        glow.Node.Parent!.Angle = Lean * nearness * side;
    }

    private static void Close(Node clamp, float way, float delay)
    {
        var closed = clamp.Position;
        clamp.Position += new Vector3(0, way, 0);
        Motion.Sequence(Motion.Pause(delay), clamp.MoveTo(closed, ClampSeconds, Ease.OutBack)).Play();
    }
}
