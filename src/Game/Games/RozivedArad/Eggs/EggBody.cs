namespace Activities.RozivedArad;

/// <summary>What small and big eggs are made of.</summary>
/// <param name="EggPartHolder">Floats up and down.</param>
/// <param name="Shape">Gives way when it is hit.</param>
/// <param name="Glow">Behind an egg that was hit.</param>
/// <param name="Rim">Below the letter, for the helping hand.</param>
/// <param name="Reach">What a finger may hit.</param>
/// <param name="Radius">How far the shell reaches, in world units.</param>
public sealed record EggBody(Node EggPartHolder, Node Shape, SpriteRenderer Glow, SpriteRenderer Shell, Label Letter, EggTouch Touch, Node Rim, Collider Reach, float Radius)
{
    private const float ShellRadius = 1.2f; // of the drawing
    private const float FingerRoom = 0.6f;
    private const float RimBelow = 1.05f;

    public static EggBody Add(Node egg, float scale, int order)
    {
        var holder = egg.Add("Holder");
        var reach = holder.Add(new CircleCollider { Radius = ShellRadius * scale + FingerRoom });
        var shape = holder.Add("Shape");
        shape.Scale = new(scale, scale, 1);
        var glow = shape.Add("Glow");
        glow.Scale = new(0.75f);
        glow.Active = false;
        var light = glow.Add(new SpriteRenderer { Sprite = Art.Games.RozivedArad.EggGlow, Order = order });
        EggWings.Add(shape, order - 1); // behind other eggs, too
        var shell = shape.Add("Shell").Add(new SpriteRenderer { Sprite = Art.Games.RozivedArad.EggLetter, Order = order });
        return new(holder, shape, light, shell, EggLetters.Add(shape, order), holder.Add(new EggTouch()), holder.Add("Rim", new(0, -RimBelow * scale, 0)), reach, ShellRadius * scale);
    }
}
