namespace Activities.JumpAndSpell;

/// <summary>An endless column of platforms that sinks by a layer with every jump.</summary>
public sealed class PlatformsManager : Component, IUsesPictures
{
    /// <summary>From one layer to the next.</summary>
    public const float VerticalPlatformsSpacing = 2.88f;

    /// <summary>Above the Wumble; what is higher would lie behind the board.</summary>
    public const int RowsInSight = 3;

    /// <summary>Of a jump's step down, in which all that belongs to the column takes part.</summary>
    public const float MoveDurationSeconds = 0.32f;

    private const int MaxPlatformsCount = 20; // more are made if the way forks often
    private const float ColumnSpacing = 16 / 7f; // the Wumble's head stays free of the next platform
    private const int ColumnCount = 4;
    private const float FirstPlatformYPosition = -5.57f;
    private const int LayersAhead = 6; // the next letter may stand on the highest, and the last one stands above them
    private const int LayersBehind = 3;

    private ComponentPool<WorldPlatform> platforms = null!;
    private PlatformField field = null!;
    private Tween moveTween;
    private int sunk;

    public required IReadOnlyList<Sprite> PlatformSprites { get; init; }

    public required Sprite OutroPlatformSprite { get; init; }

    public IReadOnlyList<WorldPlatform> Platforms => platforms.ActiveObjects;

    private bool IsLayersGenerationFinished => OutroPlatform != null;

    public WorldPlatform FirstPlatform => Platforms[0];

    /// <summary>The last one stands alone, above all others.</summary>
    public WorldPlatform? OutroPlatform { get; private set; }

    public WorldPlatform? NextLetter
    {
        get
        {
            for (var i = 0; i < Platforms.Count; i++) // the Wumble looks there in each step
            {
                if (Platforms[i].HasLetter)
                    return Platforms[i];
            }
            return null;
        }
    }

    /// <summary>With its first layers, so that all pictures are ready when the scene opens.</summary>
    public static PlatformsManager Add(Node scene, JumperThemeData theme)
    {
        var manager = scene.Add("Platforms").Add(new PlatformsManager { PlatformSprites = theme.PlatformSprites, OutroPlatformSprite = theme.LastPlatforms.Wumble });
        manager.platforms = new(WorldPlatform.Add, MaxPlatformsCount, manager.Node);
        manager.field = new(ColumnCount, manager.Session.Random);
        manager.AddLayer(manager.field[0]);
        manager.TryGenerateNextPlatformLayer();
        return manager;
    }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var sprite in PlatformSprites)
            needs.Add(sprite);
        needs.Add(OutroPlatformSprite);
    }

    /// <summary>Those near the Wumble appear, or all leave, so that another scene can begin.</summary>
    public void TrySetActivePlatforms(bool isActive)
    {
        foreach (var platform in Platforms)
        {
            if (isActive && platform.Row >= sunk && IsInSight(platform))
                platform.Appear();
            else
                platform.Vanish();
        }
    }

    /// <summary>The one that a jump to this side reaches, if there is one.</summary>
    public WorldPlatform? TryGetClosestPlatformByDirection(WorldPlatform from, Direction side)
    {
        if (field.Target(from.Row, from.ColumnIndex, side) is not { } column)
            return null;
        foreach (var platform in Platforms)
        {
            if (platform.Row == from.Row + 1 && platform.ColumnIndex == column)
                return platform;
        }
        return null;
    }

    public bool IsInSight(WorldPlatform platform) => platform.Row <= sunk + RowsInSight;

    /// <summary>Where its feet line is once the column has come to rest.</summary>
    public float RestY(WorldPlatform platform) => platform.Node.Y - sunk * VerticalPlatformsSpacing;

    /// <summary>Those of a higher layer that the Wumble can still get to.</summary>
    public IEnumerable<WorldPlatform> Within(WorldPlatform from, int rowsAbove) =>
        Platforms.Where(platform => platform.Row == from.Row + rowsAbove && platform != OutroPlatform && IsOnTheWay(from, platform));

    /// <summary>The closing platform can't be missed.</summary>
    public bool IsOnTheWay(WorldPlatform from, WorldPlatform goal) =>
        goal == from || goal == OutroPlatform || field.WayTo(from.Row, from.ColumnIndex, goal.Row, goal.ColumnIndex) != null;

    /// <summary>A jump that leads to the next letter, or else one that leads on.</summary>
    public Direction WayOn(WorldPlatform from)
    {
        if (NextLetter is { } letter && letter != OutroPlatform && field.WayTo(from.Row, from.ColumnIndex, letter.Row, letter.ColumnIndex) is { } side)
            return side;
        return TryGetClosestPlatformByDirection(from, Direction.Left) != null ? Direction.Left : Direction.Right;
    }

    /// <summary>One layer for each jump, always to where that layer belongs: however fast a child jumps, none is left out.</summary>
    public void TryMoveActivePlatformsDown()
    {
        sunk++;
        Node.MoveYTo(-sunk * VerticalPlatformsSpacing, MoveDurationSeconds, Ease.OutSine).Play(ref moveTween);
        TryGenerateNextPlatformLayer();
        TrySetActivePlatforms(true);
        ReturnRowsToPool(sunk - LayersBehind);
    }

    /// <summary>No layers come any more but one.</summary>
    public WorldPlatform TryFinishPlatformLayersGeneration(float outroPlatformXPosition)
    {
        foreach (var platform in Platforms)
            platform.IsLastPlatform = platform.Row == field.Count - 1;
        return OutroPlatform = AddPlatform(field.Count, ColumnCount, outroPlatformXPosition, OutroPlatformSprite);
    }

    private void TryGenerateNextPlatformLayer()
    {
        while (!IsLayersGenerationFinished && field.Count < sunk + LayersAhead)
            AddLayer(field.AddLayer());
    }

    private void AddLayer(PlatformLayer layer)
    {
        foreach (var column in layer.Columns)
            AddPlatform(layer.Row, column, (column - (ColumnCount - 1) / 2f) * ColumnSpacing, Session.Random.Pick(PlatformSprites));
    }

    private WorldPlatform AddPlatform(int row, int column, float x, Sprite sprite)
    {
        var platform = platforms.GetFromPool();
        platform.SetPositionInColumn(new(x, FirstPlatformYPosition + row * VerticalPlatformsSpacing, 0), row, column, sprite);
        return platform;
    }

    /// <param name="end">The first row above them.</param>
    private void ReturnRowsToPool(int end)
    {
        for (var i = Platforms.Count - 1; i >= 0; i--)
        {
            var platform = Platforms[i];
            if (platform.Row >= end)
                continue;
            platform.ClearLetter();
            platforms.ReturnToPool(platform);
        }
    }
}
