namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Fuzz on the neck, below long hair. It itches once that is cut, and gets shorter under the clipper.</summary>
public sealed class Tuft : Component
{
    private const float Shortest = 0.4f;

    /// <summary>Left half of the neck, on the guest's sheet; the right one is its mirror image.</summary>
    private static readonly (Vector2 Root, float Size, float Angle)[] places =
        [(new(66, 404), 0.42f, 58), (new(80, 414), 0.47f, 48), (new(96, 424), 0.48f, 40), (new(116, 430), 0.46f, 30)]; // further in, the cape's collar hides all that would be left

    private float size;
    private ParticleTemplate crumbs = null!;

    /// <summary>Of its length.</summary>
    public float Left { get; private set; } = 1;

    /// <returns>All that grow on a neck, from left to right.</returns>
    public static Tuft[] Grow(Node head, string color)
    {
        const float Middle = 256;
        var mirrored = places.Reverse().Select(static place => (new Vector2(2 * Middle - place.Root.X, place.Root.Y), place.Size, -place.Angle));
        var crumbs = Crumbs(color);
        head.Add(new LaterPictures { Effects = [crumbs] });
        return [.. places.Concat(mirrored).Select(place => Grow(head, color, place, crumbs))];
    }

    /// <summary>The hair above it is gone: it itches.</summary>
    public void Itch(float delay)
    {
        if (Left > 0)
            Node.PunchAngles(new(0, 0, 14), 0.8f, 5).Play(delay: delay);
    }

    /// <summary>Whatever the clipper has left is brushed off.</summary>
    public void FallOff(float delay)
    {
        if (Node.Active && Left > 0)
            Motion.Sequence(Motion.Pause(delay), Motion.Call(() => Shorten(Left))).Play();
    }

    /// <summary>It has run down from the hair above.</summary>
    public void Dye(string color)
    {
        var picture = Get<SpriteRenderer>()!;
        picture.Sprite = Drawing(color) with { Pivot = picture.Sprite!.Pivot };
        crumbs = Crumbs(color);
    }

    public void Shorten(float share)
    {
        var before = Left;
        Left = MathF.Max(0, Left - share);
        Node.Scale = new(size, size * Maths.Lerp(Shortest, 1, Left), 1);
        if (Left > 0 && (int)(Left * 3) == (int)(before * 3))
            return;
        ParticlesPlayer.PlayParticlesSimple(crumbs, Node.WorldPosition);
        if (Left > 0)
            return;
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, Node.WorldPosition);
        Node.ScaleTo(new Vector3(size, 0.01f, 1), 0.25f, Ease.InSine).Play(() => Node.Active = false);
    }

    private static Sprite Drawing(string color) => new DrawingName($"games/Hairdresser/fuzz-{color}");

    private static ParticleTemplate Crumbs(string color) => new(Effects.Pop.Effect with
    {
        Sprites = [new DrawingName($"games/Hairdresser/fuzz-crumb-{color}")],
        Burst = 3,
        Life = (1.2f, 1.7f),
        Speed = (1.5f, 3),
        Force = new(0, -6),
        Size = (0.3f, 0.45f),
    });

    private static Tuft Grow(Node head, string color, (Vector2 Root, float Size, float Angle) place, ParticleTemplate crumbs)
    {
        var node = head.Put(new($"games/Hairdresser/fuzz-{color}"), 960, 540, place.Size, Salon.Figure, new(50, 92), -place.Angle);
        node.Position = Salon.OnSheet(place.Root);
        node.Active = false;
        return node.Add(new Tuft { size = place.Size, crumbs = crumbs });
    }
}
