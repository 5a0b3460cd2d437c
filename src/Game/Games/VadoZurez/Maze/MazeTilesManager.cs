namespace Activities.VadoZurez;

/// <summary>Paints a maze: its paths, what grows beside them, the finish, and footprints where somebody has walked.</summary>
public sealed class MazeTilesManager : Component
{
    private const float Left = -7.35f;
    private const float Bottom = -4.4f;
    private const float ThingsShare = 0.45f;
    private const float FinishRoom = 2.5f;
    private const float SwayAngle = 2.5f;
    private const int PathOrder = -20;
    private const int FootprintOrder = -18;
    private const int ThingOrder = -10;
    private const int FinishOrder = -8;

    private readonly HashSet<Cell> footprints = [];
    private Tween finishTween;

    public required MazeGrid Grid { get; init; }

    public required MazeThemeData Theme { get; init; }

    public Node FinishCharacter { get; private set; } = null!;

    /// <summary>From the left edge of the first screen.</summary>
    public float Width => (Grid.Finish.X + 2) * MazeGrid.CellSize + 1;

    public static MazeTilesManager Add(Node scene, MazeGrid grid, MazeThemeData theme, MazeCharacterData character)
    {
        var maze = scene.Add("Maze").Add(new MazeTilesManager { Grid = grid, Theme = theme });
        foreach (var cell in grid.Path)
            maze.AddSprite(cell, theme.MazeRuleTile(maze.Sides(cell)), PathOrder);
        maze.AddThings();
        maze.AddFinish(character);
        return maze;
    }

    public static Vector3 CenterOf(Cell cell) => new(Left + cell.X * MazeGrid.CellSize, Bottom + cell.Y * MazeGrid.CellSize, 0);

    public static Cell CellAt(Vector2 place) => new((int)MathF.Round((place.X - Left) / MazeGrid.CellSize), (int)MathF.Round((place.Y - Bottom) / MazeGrid.CellSize));

    public bool HasFootprint(Cell cell) => footprints.Contains(cell);

    /// <summary>Once on each cell, when it is first left.</summary>
    public void TryRevealFootprint(Cell cell, Cell towards)
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Dust, CenterOf(cell) - new Vector3(0, 0.4f, 0));
        if (!footprints.Add(cell))
            return;
        var print = AddSprite(cell, Theme.FootprintTile, FootprintOrder);
        print.Angle = towards == Cell.Down ? 180 : towards == Cell.Left ? 90 : towards == Cell.Right ? -90 : 0;
        print.Scale = new(0.6f);
        print.ScaleTo(1, 0.2f, Ease.OutBack).Play();
        AudioController.TryPlaySound(Session.Random.Pick(Theme.Steps));
    }

    public void AnimateFinishTileCharacter()
    {
        if (!finishTween.IsRunning)
            finishTween = FinishCharacter.ScaleTo(FinishCharacter.Scale * 1.15f, 0.3f, Ease.OutSine).Loop(Cycle.Yoyo);
    }

    private string Sides(Cell cell) =>
        (Grid.IsPath(cell + Cell.Up) ? "n" : "") + (Grid.IsPath(cell + Cell.Right) ? "e" : "") + (Grid.IsPath(cell + Cell.Down) ? "s" : "") + (Grid.IsPath(cell + Cell.Left) ? "w" : "");

    private Node AddSprite(Cell cell, DrawingName drawing, int order)
    {
        var node = Node.Add($"{drawing}", CenterOf(cell));
        node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
        return node;
    }

    private void AddThings()
    {
        for (var x = -1; x <= Grid.Finish.X + 1; x++)
        {
            for (var y = 0; y < MazeGrid.Rows; y++)
            {
                var cell = new Cell(x, y);
                if (Grid.IsPath(cell) || cell == Grid.Start + Cell.Up) // there is the Wumble's head
                    continue;
                if (Session.Random.NextSingle() > ThingsShare || new Vector2(x - Grid.Finish.X, y - Grid.Finish.Y).Length() < FinishRoom)
                    continue;
                var drawing = Session.Random.Pick(Theme.Things);
                var thing = AddSprite(cell, drawing, ThingOrder - y);
                thing.Get<SpriteRenderer>()!.Sprite = (Sprite)drawing with { Pivot = new(0.5f, 1 - 212 / 240f) };
                thing.Scale = new(Session.Random.Range(0.6f, 0.68f));
                thing.Position += new Vector3(0, -0.65f, 0); // a little above the lower edge of its cell
                if (!MazeThemeData.Sways(drawing))
                    continue;
                thing.Angle = -SwayAngle;
                thing.TurnTo(SwayAngle, Session.Random.Range(1.8f, 2.6f), Ease.InOutSine).Adorn(Cycle.Yoyo);
            }
        }
    }

    /// <summary>Pale and asleep: it gets its colours when it is built.</summary>
    private void AddFinish(MazeCharacterData character)
    {
        AddSprite(Grid.Finish, Theme.FinishTileSprite, FinishOrder);
        FinishCharacter = AddSprite(Grid.Finish, character.Edge, FinishOrder + 1);
        FinishCharacter.Add("Asleep").Add(new SpriteRenderer { Sprite = character.Outline, Order = FinishOrder + 2 });
        FinishCharacter.Scale = new(0.33f);
        FinishCharacter.Position += new Vector3(0, 0.82f, 0);
    }
}
