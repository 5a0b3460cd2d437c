namespace Activities.VadoZurez;

/// <summary>
/// The maze as one sees it: its paths, what grows beside them, the finish, and footprints where somebody has walked.
/// It knows which way a finger means. A small hand cuts corners, and pulls beside the path.
/// </summary>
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

    private const float TurnsWithin = 0.05f;
    private const int LongestDetour = 8;
    private const float FingersWidth = 0.5f;
    private const float FarAway = 3;

    private readonly HashSet<Cell> footprints = [];
    private AudioObject? footprintAudioObject;

    public required MazeGrid Grid { get; init; }

    public required MazeThemeData Theme { get; init; }

    public required MazeFinishVisual FinishVisual { get; init; }

    /// <summary>From the left edge of the first screen.</summary>
    public float Width => (Grid.Finish.X + 2) * MazeGrid.CellSize + 1;

    public static MazeTilesManager Add(Node scene, MazeGrid grid, MazeThemeData theme, MazeCharacterData character)
    {
        var finish = MazeFinishVisual.Add(scene, CenterOf(grid.Finish));
        var maze = scene.Add("Maze").Add(new MazeTilesManager { Grid = grid, Theme = theme, FinishVisual = finish });
        maze.SetMazeVisuals(character);
        return maze;
    }

    public static Vector3 CenterOf(Cell cell) => new(Left + cell.X * MazeGrid.CellSize, Bottom + cell.Y * MazeGrid.CellSize, 0);

    public static Cell CellAt(Vector2 place) => new((int)MathF.Round((place.X - Left) / MazeGrid.CellSize), (int)MathF.Round((place.Y - Bottom) / MazeGrid.CellSize));

    public Vector3 GetStartTileWorldPosition() => CenterOf(Grid.Start);

    public Vector3 GetFinishTileWorldPosition() => CenterOf(Grid.Finish);

    public IReadOnlyList<Vector3> GetSpacedCornerAndDeadEndTileWorldPositions(int count) => [.. Grid.ChoosePlaces(count).Select(CenterOf)];

    public void AnimateFinishTileCharacter() => FinishVisual.AnimateCharacter();

    public void DisableTilemap()
    {
        Node.Active = false;
        FinishVisual.DisableVisuals();
    }

    /// <summary>Where a finger pulls the Wumble now. Always its own cell or one beside it, so that it never leaves the path.</summary>
    public Cell GetClampedPositionInTilemap(Vector2 finger, MazeWumble wumble) => GoAroundCorner(FindWayTo(finger, wumble.Cell) is [var next, ..] ? next : wumble.Cell, wumble);

    /// <summary>On the way between two cells it turns back or goes on, but cuts no corner.</summary>
    public static Cell GoAroundCorner(Cell next, MazeWumble wumble)
    {
        var center = CenterOf(wumble.Cell);
        var off = wumble.Node.WorldPosition - center;
        var isBetween = off.Length() > TurnsWithin;
        var alongIt = next != wumble.Cell && Vector3.Dot(Vector3.Normalize(CenterOf(next) - center), off) > TurnsWithin;
        return isBetween && !alongIt ? wumble.Cell : next;
    }

    public IReadOnlyList<Cell> FindWayTo(Vector2 finger, Cell from)
    {
        var target = FindPathBeside(finger);
        if (target != from && Grid.IsPath(target) && Grid.FindWay(from, target) is { Count: > 0 and <= LongestDetour } way)
            return way;
        var off = finger - CenterOf(from).XY();
        return Grid.FindWay(from, off.Length() > FarAway ? FindNearestTo(finger, from) : GoTowards(off, from));
    }

    public bool IsNear(Cell from, Cell to) => Grid.FindWay(from, to).Count <= LongestDetour;

    public bool HasFootprint(Cell cell) => footprints.Contains(cell);

    /// <summary>Once on each cell, when it is first left.</summary>
    public void TryRevealFootprint(Cell cell, Cell moveDirection)
    {
        PlayFootprintParticles(cell);
        if (!footprints.Add(cell))
            return;
        var print = AddSprite(cell, Theme.FootprintTile, FootprintOrder);
        print.Angle = GetTileRotationByMoveDirection(moveDirection);
        print.Scale = new(0.6f);
        print.ScaleTo(1, 0.2f, Ease.OutBack).Play();
        footprintAudioObject?.StopSound(); // quick steps would become a rattle
        footprintAudioObject = AudioController.TryPlayRandomSound(Theme.FootprintSounds);
    }

    private static void PlayFootprintParticles(Cell cell) => ParticlesPlayer.PlayParticlesSimple(Effects.Dust, CenterOf(cell) - new Vector3(0, 0.4f, 0));

    private static float GetTileRotationByMoveDirection(Cell direction) => direction == Cell.Down ? 180 : -90 * direction.X;

    /// <summary>Whoever touches who sleeps there means the finish.</summary>
    public Cell FindPathTappedAt(Vector2 finger) => FinishVisual.IsUnder(finger) ? Grid.Finish : FindPathBeside(finger);

    /// <summary>Whoever pulls a finger's width beside a path means the path.</summary>
    private Cell FindPathBeside(Vector2 finger)
    {
        var cell = CellAt(finger);
        var off = finger - CenterOf(cell).XY();
        var beside = cell + Cell.Towards(off);
        var isNear = MathF.Max(MathF.Abs(off.X), MathF.Abs(off.Y)) > MazeGrid.CellSize / 2 - FingersWidth;
        return !Grid.IsPath(cell) && isNear && Grid.IsPath(beside) ? beside : cell;
    }

    /// <summary>Whoever pulls from far away, such as from the edge of the view, wants it to come nearer.</summary>
    private Cell FindNearestTo(Vector2 finger, Cell from)
    {
        var nearest = from;
        var distance = Vector2.Distance(CenterOf(from).XY(), finger) - MazeGrid.CellSize / 2;
        for (var i = 0; i < Grid.Path.Count; i++) // each step: an enumerator would be garbage
        {
            var cell = Grid.Path[i];
            var left = Vector2.Distance(CenterOf(cell).XY(), finger);
            if (left < distance && IsNear(from, cell))
                (nearest, distance) = (cell, left);
        }
        return nearest;
    }

    // The finger is off the paths: as near to it as a straight way leads.
    private Cell GoTowards(Vector2 way, Cell from)
    {
        var across = new Cell(MathF.Sign(way.X), 0);
        var along = new Cell(0, MathF.Sign(way.Y));
        const float half = MazeGrid.CellSize / 2;
        var (first, second) = MathF.Abs(way.X) > MathF.Abs(way.Y) ? (across, along) : (along, across);
        foreach (var by in (ReadOnlySpan<Cell>)[first, second])
        {
            if (MathF.Abs(by.X != 0 ? way.X : way.Y) > half && Grid.IsPath(from + by))
                return from + by;
        }
        return from;
    }

    private string Sides(Cell cell) =>
        (Grid.IsPath(cell + Cell.Up) ? "n" : "") + (Grid.IsPath(cell + Cell.Right) ? "e" : "") + (Grid.IsPath(cell + Cell.Down) ? "s" : "") + (Grid.IsPath(cell + Cell.Left) ? "w" : "");

    private Node AddSprite(Cell cell, DrawingName drawing, int order)
    {
        var node = Node.Add($"{drawing}", CenterOf(cell));
        node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
        return node;
    }

    private void SetMazeVisuals(MazeCharacterData character)
    {
        Node.AddAisle(Theme.BackgroundTile, Width, isSeenFromAbove: !Theme.IsMeadow);
        foreach (var cell in Grid.Path)
            AddSprite(cell, Theme.MazeRuleTile(Sides(cell)), PathOrder);
        AddThings();
        FinishVisual.SetVisuals(Theme.FinishTileSprite, character);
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
                var picture = thing.Get<SpriteRenderer>()!;
                (picture.Sprite, picture.Alpha) = ((Sprite)drawing with { Pivot = new(0.5f, 1 - 212 / 240f) }, Theme.ThingsAlpha);
                thing.Scale = new(Session.Random.Range(0.6f, 0.68f));
                thing.Position += new Vector3(0, -0.65f, 0); // a little above the lower edge of its cell
                if (!MazeThemeData.Sways(drawing))
                    continue;
                thing.Angle = -SwayAngle;
                thing.TurnTo(SwayAngle, Session.Random.Range(1.8f, 2.6f), Ease.InOutSine).Adorn(Cycle.Yoyo);
            }
        }
    }
}
