namespace Activities.VadoZurez;

/// <summary>A part of the character that lies in the maze until the Wumble comes.</summary>
public sealed class MazePart : Component
{
    private const float LargestSide = 1.22f;
    private const float ReachedWithin = 0.87f;
    private const float HideDurationSeconds = 0.42f;
    private const int Order = 20;

    private Tween pulseTween;

    public required string Group { get; init; }

    public bool IsCollected { get; private set; }

    public static MazePart Add(Node maze, string group, DrawingName drawing, Vector3 at)
    {
        var node = maze.Add($"Part {group}", at);
        // It lies on paths of its own colours, too: light and a twinkle tell it from them.
        var halo = node.Add("Halo").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = new(2.6f), Order = Order - 1 });
        halo.Node.ScaleTo(0.8f, 0.8f, Ease.InOutSine).Loop(Cycle.Yoyo);
        var picture = node.Add("Picture").AddParts(drawing, Order);
        picture.Part("glow").Active = true;
        var size = ((Sprite)drawing).WorldSize;
        picture.Scale = new(LargestSide / MathF.Max(size.X, size.Y));
        picture.MoveYTo(0.06f, 0.8f, Ease.InOutSine).Loop(Cycle.Yoyo);
        var twinkle = node.Add("Twinkle", new(0.55f, 0.55f, 0));
        twinkle.Add(new SpriteRenderer { Sprite = Art.Particles.Sparkle, Size = new(0.45f), Order = Order + 1 });
        twinkle.Scale = Vector3.Zero;
        Motion.Sequence(Motion.Pause(maze.Session.Random.Range(0.6f, 1.8f)), twinkle.ScaleTo(1, 0.3f, Ease.OutQuad), twinkle.ScaleTo(0, 0.3f, Ease.InQuad)).Loop();
        return node.Add(new MazePart { Group = group });
    }

    /// <summary>Found: it hops into the box.</summary>
    public bool TryCollect(MazeWumble wumble)
    {
        if (IsCollected || Vector2.Distance(wumble.Node.WorldPosition.XY(), Node.WorldPosition.XY()) > ReachedWithin)
            return false;
        Collect(wumble); // apart, as its closures would be made in each step
        return true;
    }

    private void Collect(MazeWumble wumble)
    {
        IsCollected = true;
        pulseTween.Stop();
        Motion.Together(
            Node.HopTo(() => wumble.Box.Node.WorldPosition, 0.75f, HideDurationSeconds, Ease.InOutSine),
            Node.ScaleTo(0, HideDurationSeconds, Ease.InBack)).Play(() =>
            {
                wumble.Box.Put(Group);
                Node.Active = false;
            });
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Node.WorldPosition);
    }

    public void Pulse()
    {
        if (!IsCollected && !pulseTween.IsRunning)
            pulseTween = Node.ScaleTo(1.25f, 0.25f, Ease.OutSine).Play(0, 6, Cycle.Yoyo);
    }
}
