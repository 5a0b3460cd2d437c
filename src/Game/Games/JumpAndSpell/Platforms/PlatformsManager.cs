namespace Activities.JumpAndSpell;

/// <summary>An endless column of platforms that sinks by a layer with every jump.</summary>
public sealed class PlatformsManager : Component, IUsesPictures
{
    /// <summary>From one layer to the next.</summary>
    public const float VerticalPlatformsSpacing = 2.88f;

    /// <summary>Above the Wumble; what is higher would lie behind the board.</summary>
    public const int RowsInSight = 3;

    private const float ColumnSpacing = 16 / 7f; // the Wumble's head stays free of the next platform
    private const int ColumnCount = 4;
    private const float FirstPlatformYPosition = -5.57f;
    private const float MoveDurationSeconds = 0.32f;
    private const int LayersAhead = 9; // the next letter may be as far as that
    private const int RowsToLastLetter = 6;
    private const int LayersBehind = 3;

    private readonly List<WorldPlatform> platforms = [];
    private PlatformField field = null!;
    private Tween moveTween;
    private int sunk;

    public required IReadOnlyList<Sprite> PlatformSprites { get; init; }

    /// <summary>The last one stands alone, above all others.</summary>
    public WorldPlatform? OutroPlatform { get; private set; }

    public IReadOnlyList<WorldPlatform> Platforms => platforms;

    public WorldPlatform? NextLetter => platforms.Find(platform => platform.Character != null);

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var sprite in PlatformSprites)
            needs.Add(sprite);
    }

    /// <summary>While the scene is built, so that all pictures are ready when it opens.</summary>
    public WorldPlatform Begin()
    {
        field = new(ColumnCount, Session.Random);
        var first = AddPlatform(field[0].Row, field[0].Columns[0]);
        TryGenerateNextPlatformLayer();
        return first;
    }

    public void Appear()
    {
        Node.Active = true;
        ShowNearest();
    }

    public WorldPlatform? TryGetClosestPlatformByDirection(WorldPlatform from, Direction side) =>
        field.Target(from.Row, from.Column, side) is { } column ? platforms.Find(platform => platform.Row == from.Row + 1 && platform.Column == column) : null;

    /// <summary>Those of a higher layer that the Wumble can still get to.</summary>
    public IReadOnlyList<WorldPlatform> Within(WorldPlatform from, int rowsAbove) =>
        platforms.FindAll(platform => platform.Row == from.Row + rowsAbove && platform != OutroPlatform && IsOnTheWay(from, platform));

    /// <summary>The closing platform can't be missed.</summary>
    public bool IsOnTheWay(WorldPlatform from, WorldPlatform goal) =>
        goal == from || goal == OutroPlatform || field.WayTo(from.Row, from.Column, goal.Row, goal.Column) != null;

    /// <summary>One has to look up before one jumps: not every way leads there.</summary>
    public bool HasChoice(WorldPlatform from, WorldPlatform goal) => field.HasChoice(from.Row, from.Column, goal.Row, goal.Column);

    /// <summary>From the last layer the Wumble finds the closing platform by itself.</summary>
    public bool IsLast(WorldPlatform platform) => platform.Row + 1 == OutroPlatform?.Row;

    /// <summary>A jump that leads to the next letter, or else one that leads on.</summary>
    public Direction WayOn(WorldPlatform from)
    {
        if (NextLetter is { } letter && letter != OutroPlatform && field.WayTo(from.Row, from.Column, letter.Row, letter.Column) is { } side)
            return side;
        return TryGetClosestPlatformByDirection(from, Direction.Left) != null ? Direction.Left : Direction.Right;
    }

    /// <summary>One layer for each jump, always to where that layer belongs: however fast a child jumps, none is left out.</summary>
    public void TryMoveActivePlatformsDown()
    {
        sunk++;
        Node.MoveYTo(-sunk * VerticalPlatformsSpacing, MoveDurationSeconds, Ease.OutSine).Play(ref moveTween);
        TryGenerateNextPlatformLayer();
        ShowNearest();
        for (var i = platforms.Count - 1; i >= 0; i--)
        {
            if (platforms[i].Row < sunk - LayersBehind)
                Remove(i);
        }
    }

    /// <summary>No layers come any more but one, in the middle. Those that nobody has seen yet go: the last letter is soon in sight.</summary>
    public WorldPlatform TryFinishPlatformLayersGeneration()
    {
        field.CutAt(sunk + RowsToLastLetter);
        for (var i = platforms.Count - 1; i >= 0; i--)
        {
            if (platforms[i].Row >= field.Count)
                Remove(i);
        }
        return OutroPlatform = Add(WorldPlatform.Add(Node, PlatformSprites[0], field.Count, ColumnCount / 2, new(0, FirstPlatformYPosition + field.Count * VerticalPlatformsSpacing, 0)));
    }

    /// <summary>All leave, so that another scene can begin.</summary>
    public void Vanish()
    {
        foreach (var platform in platforms)
            platform.Vanish();
    }

    private void ShowNearest()
    {
        foreach (var platform in platforms)
        {
            if (platform.Row < sunk)
                platform.Vanish();
            else if (platform.Row <= sunk + RowsInSight)
                platform.Appear();
        }
    }

    private void TryGenerateNextPlatformLayer()
    {
        while (OutroPlatform == null && field.Count < sunk + LayersAhead)
        {
            var layer = field.AddLayer();
            foreach (var column in layer.Columns)
                AddPlatform(layer.Row, column);
        }
    }

    private WorldPlatform AddPlatform(int row, int column) => Add(WorldPlatform.Add(
        Node, Session.Random.Pick(PlatformSprites), row, column, new((column - (ColumnCount - 1) / 2f) * ColumnSpacing, FirstPlatformYPosition + row * VerticalPlatformsSpacing, 0)));

    private void Remove(int index)
    {
        platforms[index].Node.Destroy();
        platforms.RemoveAt(index);
    }

    private WorldPlatform Add(WorldPlatform platform)
    {
        platforms.Add(platform);
        return platform;
    }
}
