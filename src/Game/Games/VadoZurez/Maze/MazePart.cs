namespace Activities.VadoZurez;

/// <summary>A part of the character that lies in the maze until the Wumble comes. All are equally easy to see, whatever their shape.</summary>
public sealed class MazePart : Component
{
    private const float Side = 1.12f; // of a square of the same area
    private const float LongestSide = 1.72f;
    private const float ReachedWithin = 0.87f;
    private const float HopHeight = 0.75f;
    private const float HopSeconds = 0.4f;
    private const int Order = 20;

    private const int Rays = 12;
    private const float RaysRadius = 1.55f;
    private const float RaysSeconds = 1;
    private const float RaysTurn = 15;
    private const float SwollenScale = 1.45f;
    private const float CallingScale = 1.1f;

    private Tween pulseTween;

    public required string Group { get; init; }

    public required Node RaysAround { get; init; }

    public Cell Cell { get; private init; }

    public bool IsCollected { get; private set; }

    public static MazePart Add(Node maze, string group, DrawingName drawing, Cell cell)
    {
        var node = maze.Add($"Part {group}", MazeTilesManager.CenterOf(cell));
        // It lies on paths of its own colours, too: light and a twinkle tell it from them.
        var halo = node.Add("Halo").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = new(2.6f), Order = Order - 2 });
        halo.Node.ScaleTo(0.8f, 0.8f, Ease.InOutSine).Loop(Cycle.Yoyo);
        var rays = AddRays(node);
        var size = node.Session.Get<Drawings>().Sprite(drawing, "part").WorldSize;
        var scale = MathF.Min(Side / MathF.Sqrt(size.X * size.Y), LongestSide / MathF.Max(size.X, size.Y));
        size *= scale;
        node.Add("Shadow", new(0, -size.Y / 2 - 0.08f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(size.X * 0.9f, 0.26f), Order = Order - 1 });
        var picture = node.Add("Picture").AddParts(drawing, Order);
        picture.Part("glow").Active = true;
        picture.Scale = new(scale);
        picture.MoveYTo(0.06f, 0.8f, Ease.InOutSine).Loop(Cycle.Yoyo);
        var twinkle = node.Add("Twinkle", new(size.X / 2, size.Y / 2 + 0.1f, 0));
        twinkle.Add(new SpriteRenderer { Sprite = Art.Particles.Sparkle, Size = new(0.45f), Order = Order + 1 });
        twinkle.Scale = Vector3.Zero;
        Motion.Sequence(Motion.Pause(maze.Session.Random.Range(0.6f, 1.8f)), twinkle.ScaleTo(1, 0.3f, Ease.OutQuad), twinkle.ScaleTo(0, 0.3f, Ease.InQuad)).Loop();
        return node.Add(new MazePart { Group = group, RaysAround = rays, Cell = cell });
    }

    /// <summary>Found: it hops into the box.</summary>
    public bool TryCollect(MazeWumble wumble)
    {
        if (IsCollected || Vector2.Distance(wumble.Node.WorldPosition.XY(), Node.WorldPosition.XY()) > ReachedWithin)
            return false;
        Collect(wumble); // apart, as its closures would be made in each step
        return true;
    }

    public void Pulse()
    {
        if (!IsCollected && !pulseTween.IsRunning)
            pulseTween = Node.ScaleTo(1.25f, 0.25f, Ease.OutSine).Play(0, 6, Cycle.Yoyo);
    }

    /// <summary>Here I am! It goes on calling until somebody comes.</summary>
    public void Call()
    {
        if (IsCollected)
            return;
        RaysAround.Active = true;
        RaysAround.Scale = new(0.4f);
        RaysAround.Angle = 0;
        RaysAround.ScaleTo(1, RaysSeconds / 2, Ease.OutBack).Play();
        RaysAround.TurnTo(RaysTurn, RaysSeconds, Ease.Linear).Play(() => RaysAround.Active = false);
        Node.HopTo(Node.WorldPosition, 0.6f, 0.5f, Ease.Linear).Play();
        Motion.Sequence(
            Node.ScaleTo(SwollenScale, 0.3f, Ease.OutBack),
            Motion.Pause(RaysSeconds - 0.3f),
            Node.ScaleTo(CallingScale, 0.3f, Ease.InOutSine)).Play(ref pulseTween, () => pulseTween = Node.ScaleTo(CallingScale * 1.15f, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo));
    }

    private static Node AddRays(Node part)
    {
        var rays = part.Add("Rays");
        for (var i = 0; i < Rays; i++)
        {
            var angle = i * 360f / Rays;
            var ray = rays.Add("Ray", Vector3.Transform(new(0, RaysRadius, 0), Matrix4x4.CreateRotationZ(angle * Maths.DegreesToRadians)));
            ray.Angle = angle;
            ray.Add(new SpriteRenderer { Sprite = Art.Particles.Ray, Size = new(0.32f, i % 2 == 0 ? 0.6f : 0.45f), Color = Palette.Sunny, Order = Order - 1 });
        }
        rays.Active = false;
        return rays;
    }

    private void Collect(MazeWumble wumble)
    {
        IsCollected = true;
        pulseTween.Stop();
        RaysAround.Active = false;
        var box = wumble.Figure.Box;
        Motion.Together(
            Node.HopTo(() => box.Node.WorldPosition, HopHeight, HopSeconds, Ease.InOutSine),
            Node.ScaleTo(0, HopSeconds, Ease.InBack)).Play(() =>
            {
                box.Put(Group);
                wumble.Figure.LookIntoBox();
                Node.Active = false;
            });
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Node.WorldPosition);
    }
}
