namespace Activities.RozivedArad;

/// <summary>Seen from the side: its blades shrink and grow, and are a blur when it turns fast.</summary>
public sealed class Propeller : Component
{
    private const float TurnsForSpeed = 1.6f; // a second, for each unit of speed
    private const float BlurFrom = 7;

    private float turn;

    public required Node Blades { get; init; }

    public required Node Blur { get; init; }

    public float Speed { get; set; }

    public static Propeller Add(Node plane, Vector3 at)
    {
        var node = plane.Add("Propeller", at);
        node.Scale = new(0.95f);
        var blur = node.Add("Blur", new(0.06f, 0, 0));
        blur.Add(new SpriteRenderer { Sprite = Art.Games.RozivedArad.PropellerBlur });
        node.AddParts(Art.Games.RozivedArad.Propeller);
        return node.Add(new Propeller { Blades = node.Part("blades"), Blur = blur });
    }

    protected override void OnStep()
    {
        turn += MathF.Min(1 + Speed * TurnsForSpeed, 9) * Time.Delta;
        Blades.Scale = new(1, MathF.Cos(turn * MathF.Tau), 1);
        Blur.Active = Speed >= BlurFrom;
    }
}
