/*
 * Makes a tinted butterfly that flaps and drifts around the spot where it was placed. Add builds
 * the node and finds the wings; OnCreated remembers the spot, and each step works out the pose
 * anew from the time.
 */
namespace Activities.ShakeThePattern;

/// <summary>Flutters about its place.</summary>
public sealed class Butterfly : Component
{
    private Vector3 home;
    private float start;

    public required Node LeftWing { get; init; }

    public required Node RightWing { get; init; }

    public static Butterfly Add(Node parent, Vector3 at, Color color, int order = 12)
    {
        var node = parent.Add("Butterfly", at);
        node.Scale = new(0.5f);
        node.AddParts(Art.Games.ShakeThePattern.Butterfly, order);
        foreach (var wing in (string[])["wing-left", "wing-right"])
            node.Part(wing).Get<SpriteRenderer>()!.Color = color;
        return node.Add(new Butterfly { LeftWing = node.Part("wing-left"), RightWing = node.Part("wing-right") });
    }

    protected override void OnCreated()
    {
        // Later steps overwrite the node's position from this, so moving the node itself
        // afterwards has no lasting effect.
        home = Node.Position;
        // A random head start keeps several butterflies from moving in unison.
        start = Session.Random.Range(0f, 10f);
    }

    protected override void OnStep()
    {
        var time = start + Time.Sway;
        // Narrows the wings between 0.3 and 1 of their width, which looks like flapping.
        LeftWing.Scale = RightWing.Scale = new(0.65f + 0.35f * Wave(0.3f), 1, 1);
        // The periods differ, so the path doesn't soon repeat. It stays within 0.9 sideways and
        // 0.6 up and down of home.
        Node.Position = home + new Vector3(0.9f * Wave(3.4f), 0.6f * Wave(2.3f), 0);
        Node.Angle = 15 * Wave(3.1f);

        // A sine that takes the given seconds for a full turn: with 3.4, it reaches 1 at 0.85
        // seconds.
        float Wave(float seconds) => MathF.Sin(time * MathF.Tau / seconds);
    }
}
