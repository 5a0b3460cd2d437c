namespace Activities.VadoZurez;

/// <summary>Shining footprints, one after the other: the beginning of the way to what lies too far for the Wumble to go by itself.</summary>
public sealed class GuidingPrints : Component
{
    /// <summary>Only the first steps: the rest of the way is for the child to find.</summary>
    public const int Longest = 6;

    private const int Order = -16; // above the prints that it has left
    private const float BetweenSeconds = 0.12f;
    private const float ShownSeconds = 2.2f;

    private readonly Tween[] shining = new Tween[Longest];

    public required IReadOnlyList<Node> Prints { get; init; }

    public static GuidingPrints Add(Node maze, DrawingName footprint)
    {
        var node = maze.Add("Guiding prints");
        var prints = new Node[Longest];
        for (var i = 0; i < prints.Length; i++)
        {
            prints[i] = node.Add($"Print{i + 1}");
            prints[i].Scale = Vector3.Zero;
            prints[i].Add("Light").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = new(1.9f), Color = Palette.Sunny, Order = Order });
            prints[i].Add("Picture").Add(new SpriteRenderer { Sprite = footprint, Order = Order + 1 });
        }
        return node.Add(new GuidingPrints { Prints = prints });
    }

    /// <param name="way">Cell by cell, without the one on which the Wumble stands.</param>
    public void Show(Cell from, IReadOnlyList<Cell> way)
    {
        for (var i = 0; i < Longest; i++)
        {
            var print = Prints[i];
            shining[i].Stop();
            print.Scale = Vector3.Zero;
            if (i >= way.Count)
                continue;
            print.Position = MazeTilesManager.CenterOf(way[i]);
            print.Part("Picture").Angle = MazeTilesManager.GetTileRotationByMoveDirection(way[i] - from);
            from = way[i];
            Motion.Sequence(
                Motion.Pause(i * BetweenSeconds),
                print.ScaleTo(1, 0.25f, Ease.OutBack),
                Motion.Pause(ShownSeconds),
                print.ScaleTo(0, 0.25f, Ease.InQuad)).Play(ref shining[i]);
        }
    }
}
