using Utility;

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
        var picture = node.Add("Picture").AddParts(drawing, Order);
        picture.Part("glow").Active = true;
        var size = ((Sprite)drawing).WorldSize;
        picture.Scale = new(LargestSide / MathF.Max(size.X, size.Y));
        picture.MoveYTo(0.06f, 0.8f, Ease.InOutSine).Loop(Cycle.Yoyo);
        return node.Add(new MazePart { Group = group });
    }

    /// <summary>Found: it hops into the box.</summary>
    public bool TryCollect(Node wumble)
    {
        if (IsCollected || Vector2.Distance(wumble.WorldPosition.XY(), Node.WorldPosition.XY()) > ReachedWithin)
            return false;
        IsCollected = true;
        pulseTween.Stop();
        Motion.Together(
            Node.HopTo(() => wumble.WorldPosition, 0.75f, HideDurationSeconds, Ease.InOutSine),
            Node.ScaleTo(0, HideDurationSeconds, Ease.InBack)).Play(() => Node.Active = false);
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Node.WorldPosition);
        return true;
    }

    public void Pulse()
    {
        if (!IsCollected && !pulseTween.IsRunning)
            pulseTween = Node.ScaleTo(1.25f, 0.25f, Ease.OutSine).Play(0, 6, Cycle.Yoyo);
    }
}
