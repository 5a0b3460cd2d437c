using nkast.Aether.Physics2D.Dynamics;

namespace Wumbles.Engine;

/// <summary>Bodies and contacts of a session. Costs nothing until the first body is there.</summary>
internal sealed class PhysicsWorld
{
    private readonly List<(Collider A, Collider B, bool Began)> contacts = [];
    private Session? session;

    public World World { get; } = new(new nkast.Aether.Physics2D.Common.Vector2(0, Physics.Gravity));

    public List<Body> Bodies { get; } = [];

    public void Start(Session owner)
    {
        if (session != null)
            return;
        session = owner;
        owner.FixedStepped += Step;
    }

    /// <summary>Events come while the world is being worked out, when nothing in it may change: they wait.</summary>
    public void Note(Collider a, Collider b, bool began) => contacts.Add((a, b, began));

    public void Remove(Body body, IReadOnlyCollection<Collider> colliders)
    {
        Bodies.Remove(body);
        contacts.RemoveAll(contact => colliders.Contains(contact.A) || colliders.Contains(contact.B));
    }

    private void Step()
    {
        if (Bodies.Count == 0)
            return;
        foreach (var body in Bodies)
            body.Push();
        World.Step(session!.Clock.Delta);
        foreach (var body in Bodies)
            body.Pull();
        while (contacts.Count > 0)
        {
            // Taken out first: who is told may destroy a body, and that strikes its contacts off the list.
            var contact = contacts[0];
            contacts.RemoveAt(0);
            Tell(contact);
        }
    }

    private void Tell((Collider A, Collider B, bool Began) contact)
    {
        Tell(contact.A, contact.A, contact.B, contact.Began);
        if (contact.A.Node.GetAbove<Body>() is { } body && body.Node != contact.A.Node)
            Tell(body, contact.A, contact.B, contact.Began);
    }

    private void Tell(Component beside, Collider own, Collider other, bool began)
    {
        if (!own.Exists() || !other.Exists())
            return;
        foreach (var component in beside.Node.Components.ToArray())
        {
            if (component is IContactHandler handler && component.IsActiveAndEnabled)
                session!.Guard(() => Call(handler, own, other, began), component.ToString());
        }
    }

    private static void Call(IContactHandler handler, Collider own, Collider other, bool began)
    {
        if (began)
            handler.OnContactBegan(own, other);
        else
            handler.OnContactEnded(own, other);
    }
}
