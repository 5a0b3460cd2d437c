using System.Numerics;
using nkast.Aether.Physics2D.Dynamics;
using Shape = nkast.Aether.Physics2D.Collision.Shapes.Shape;

namespace Wumbles.Engine;

public enum BodyKind
{
    /// <summary>Ground and walls.</summary>
    Still,

    /// <summary>Moved by the game alone; pushes others.</summary>
    Moved,

    /// <summary>Falls, bounces and is pushed.</summary>
    Free,
}

/// <summary>Told to the components beside a body and beside the shape that was met.</summary>
public interface IContactHandler
{
    void OnContactBegan(Collider own, Collider other);

    void OnContactEnded(Collider own, Collider other);
}

/// <summary>
/// Gives the shapes of its object, and of those below, weight and speed. Shapes without a body are only touched and
/// asked for, never met.
/// </summary>
public sealed class Body : Component
{
    private readonly Dictionary<Fixture, Collider> fixtures = [];
    private nkast.Aether.Physics2D.Dynamics.Body? body;
    private BodyKind kind = BodyKind.Free;
    private Vector2 placed;
    private float turned;

    public BodyKind Kind
    {
        get => kind;
        set
        {
            kind = value;
            if (body != null)
                body.BodyType = TypeOf(value);
        }
    }

    /// <summary>Whether the world's gravity pulls it.</summary>
    public bool HasGravity { get; set; } = true;

    public bool CanTurn { get; init; } = true;

    /// <summary>The share of a fall that comes back, from 0 to 1.</summary>
    public float Bounce { get; init; }

    public float Friction { get; init; } = 0.4f;

    public float Density { get; init; } = 1;

    /// <summary>World units a second.</summary>
    public Vector2 Velocity
    {
        get => body == null ? default : new(body.LinearVelocity.X, body.LinearVelocity.Y);
        set
        {
            if (body != null)
                body.LinearVelocity = new(value.X, value.Y);
        }
    }

    /// <summary>Changes the speed evenly in this step, whatever the weight. For fixed steps.</summary>
    public void Accelerate(Vector2 acceleration)
    {
        if (body is { BodyType: BodyType.Dynamic })
            body.ApplyForce(new nkast.Aether.Physics2D.Common.Vector2(acceleration.X, acceleration.Y) * body.Mass);
    }

    protected internal override void OnEnabled()
    {
        var physics = Session.Get<PhysicsWorld>();
        physics.Start(Session);
        placed = Node.WorldPosition.XY();
        turned = Node.WorldAngle;
        body = physics.World.CreateBody(new(placed.X, placed.Y), turned * Maths.DegreesToRadians, TypeOf(kind));
        body.FixedRotation = !CanTurn;
        body.SleepingAllowed = false; // few bodies, and one that sleeps would miss that its ground went away
        foreach (var collider in Node.AllBelow<Collider>())
        {
            if (collider.Node.GetAbove<Body>() == this)
                Add(collider, physics);
        }
        physics.Bodies.Add(this);
    }

    protected internal override void OnDisabled()
    {
        var physics = Session.Get<PhysicsWorld>();
        physics.Remove(this, fixtures.Values);
        if (body != null)
            physics.World.Remove(body);
        body = null;
        fixtures.Clear();
    }

    /// <summary>The game may have moved or turned the object since the last step.</summary>
    internal void Push()
    {
        if (body == null)
            return;
        var place = Node.WorldPosition.XY();
        var angle = Node.WorldAngle;
        body.IgnoreGravity = !HasGravity;
        if (place == placed && angle == turned)
            return;
        placed = place;
        turned = angle;
        body.SetTransform(new nkast.Aether.Physics2D.Common.Vector2(place.X, place.Y), angle * Maths.DegreesToRadians);
    }

    internal void Pull()
    {
        if (body is not { BodyType: BodyType.Dynamic })
            return;
        Node.WorldPosition = Node.WorldPosition.WithXY(new(body.Position.X, body.Position.Y));
        if (CanTurn)
            Node.WorldAngle = body.Rotation / Maths.DegreesToRadians;
        placed = Node.WorldPosition.XY();
        turned = Node.WorldAngle;
    }

    private void Add(Collider collider, PhysicsWorld physics)
    {
        var fixture = body!.CreateFixture(ShapeOf(collider));
        fixture.IsSensor = collider.IsTrigger;
        fixture.Friction = Friction;
        fixture.Restitution = Bounce;
        fixture.Tag = collider;
        fixture.BeforeCollision = static (a, b) => ReachSameDepth((Collider)a.Tag, (Collider)b.Tag);
        fixture.OnCollision = (a, b, _) =>
        {
            physics.Note((Collider)a.Tag, (Collider)b.Tag, true);
            return true;
        };
        fixture.OnSeparation = (a, b, _) => physics.Note((Collider)a.Tag, (Collider)b.Tag, false);
        fixtures.Add(fixture, collider);
    }

    private static bool ReachSameDepth(Collider a, Collider b) =>
        MathF.Abs(a.Node.WorldPosition.Z - b.Node.WorldPosition.Z) <= (a.Depth + b.Depth) / 2;

    private Shape ShapeOf(Collider collider)
    {
        Span<Vector2> corners = stackalloc Vector2[Shapes.MostCorners];
        corners = corners[..collider.Corners(corners)];
        var vertices = new nkast.Aether.Physics2D.Common.Vertices(corners.Length);
        foreach (var corner in corners)
        {
            var local = body!.GetLocalPoint(new nkast.Aether.Physics2D.Common.Vector2(corner.X, corner.Y));
            vertices.Add(local);
        }
        return collider is CircleCollider
            ? new nkast.Aether.Physics2D.Collision.Shapes.CircleShape(collider.WorldRadius, Density) { Position = vertices[0] }
            : new nkast.Aether.Physics2D.Collision.Shapes.PolygonShape(vertices, Density);
    }

    private static BodyType TypeOf(BodyKind kind) => kind switch
    {
        BodyKind.Still => BodyType.Static,
        BodyKind.Moved => BodyType.Kinematic,
        _ => BodyType.Dynamic,
    };
}
