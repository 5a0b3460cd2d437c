namespace Activities.VadoZurez;

/// <summary>
/// Walks the paths towards the finger that pulls it. A small hand cuts corners: the Wumble finds the way around them.
/// </summary>
public sealed class MazeWumble : DraggableWorldObject
{
    private const float Speed = 6.5f;
    private const float Height = 2.05f;
    private const float FeetBelowMiddle = 0.5f;
    private const float FinishWithin = 0.8f;
    private const float TurnsWithin = 0.05f;
    private const int LongestDetour = 8;
    private const int Order = 30;
    private const int BoxOrder = 31;
    private const int ArmsOrder = 32;
    private const float BoxScale = 0.34f;
    private const float LightRadius = 5.2f;
    private const int LightOrder = -15;
    private const float LeanAngle = 4;

    private const float HopSeconds = 0.45f;
    private const int ArmsTrack = (int)SpineAnimationTrack.Emotion;

    private static readonly Vector3 boxInArms = new(0, 0.12f, 0);
    private static readonly Vector3 aside = new(-1.6f, 0, 0);

    private Cell cell;
    private bool isWalking;
    private bool wasOnFinishTile;
    private int side;
    private Tween leaning;
    private Tween hopping;

    public required MazeTilesManager Maze { get; init; }

    public required WumbleWorldSpineController SpineController { get; init; }

    /// <summary>What it has found lies in here.</summary>
    public required PartsBox Box { get; init; }

    public required SlotsInFront Arms { get; init; }

    public event Action? OnFinishTileReached;

    public static MazeWumble Add(Node scene, MazeTilesManager maze, IReadOnlyList<(string Group, DrawingName Drawing)> parts)
    {
        var node = scene.Add("Wumble", MazeTilesManager.CenterOf(maze.Grid.Start));
        node.Add("Light").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = new(2 * LightRadius), Alpha = 0.4f, Order = LightOrder });
        var feet = new Vector3(0, -FeetBelowMiddle, 0);
        node.Add("Shadow", feet).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.3f, 0.3f), Order = Order - 1 });
        var figure = node.AddWumble("Figure", maze.Theme.Wumble, feet, Height, Order);
        var lap = figure.Node.Add("Lap");
        lap.Add(new BoneFollower { Figure = figure.SkeletonAnimation, Bone = "belly" });
        var box = PartsBox.Add(lap, maze.Theme.Box, parts, BoxScale, BoxOrder);
        box.Node.Position = boxInArms;
        node.Add(new CircleCollider { Size = 1.3f, Offset = new(0, 0.5f) });
        return node.Add(new MazeWumble
        {
            Maze = maze,
            SpineController = figure,
            Box = box,
            Arms = figure.Node.Add(new SlotsInFront("arm-left", "arm-right") { Figure = figure.SkeletonAnimation, Order = ArmsOrder }),
            ClickSound = GenericSoundName.None,
            ScaleDownMultiplier = 1,
            cell = maze.Grid.Start,
        });
    }

    /// <summary>It has everything: it leaves the box at the finish, and makes room to see who stands there.</summary>
    public void Celebrate()
    {
        IsInteractive = false;
        var finish = MazeTilesManager.CenterOf(Maze.Grid.Finish);
        Box.Node.SetParent(Maze.Node);
        Box.Node.HopTo(finish - new Vector3(0, 0.55f, 0), 0.5f, HopSeconds, Ease.InOutSine).Play(onDone: () => Box.Squash(0.2f));
        Node.HopTo(finish + aside, 0.8f, HopSeconds, Ease.InOutSine).Play();
        Arms.IsEnabled = false;
        SpineController.SetEmptyAnimation(ArmsTrack, WumbleWorldSpineController.MIX_DURATION);
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: true);
    }

    /// <summary>Here I am, take me along.</summary>
    public void Hop()
    {
        hopping.Complete();
        SpineController.Node.HopTo(() => Node.WorldPosition - new Vector3(0, FeetBelowMiddle, 0), 0.5f, HopSeconds, Ease.Linear).Play(ref hopping);
        AudioController.TryPlaySound(Maze.Theme.Steps[0]);
    }

    public void ShakeItsHead() => SpineController.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.BadChoice, returnToPrevious: true);

    protected override void OnCreated()
    {
        base.OnCreated();
        SpineController.AnimationState.Set(ArmsTrack, nameof(WumbleSpineAnimationName.Hold02), loop: true);
        Stand();
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        var next = NextCell(targetPos.XY());
        var place = Node.WorldPosition;
        var way = MazeTilesManager.CenterOf(next) - place;
        if (way.Length() < TurnsWithin)
        {
            Stand();
            return;
        }
        Walk(MathF.Abs(way.X) > TurnsWithin ? MathF.Sign(way.X) : side);
        Node.WorldPosition = place + Vector3.Normalize(way) * MathF.Min(Speed * Time.Delta, way.Length());
        var now = MazeTilesManager.CellAt(Node.WorldPosition.XY());
        if (now != cell)
        {
            Maze.TryRevealFootprint(cell, now - cell);
            cell = now;
        }
        NoticeFinish();
    }

    protected override void EndDragging()
    {
        base.EndDragging();
        if (IsInteractive)
            Stand();
    }

    /// <summary>Always the middle of this cell or of one beside it, so that it never leaves the path.</summary>
    private Cell NextCell(Vector2 finger)
    {
        var center = MazeTilesManager.CenterOf(cell);
        var target = MazeTilesManager.CellAt(finger);
        var next = target != cell && Maze.Grid.IsPath(target) && Maze.Grid.FindWay(cell, target) is { Count: > 0 and <= LongestDetour } way ? way[0] : Towards(finger - center.XY());
        // On the way between two cells it turns back or goes on, but cuts no corner.
        var off = Node.WorldPosition - center;
        var isBetween = off.Length() > TurnsWithin;
        var alongIt = next != cell && Vector3.Dot(Vector3.Normalize(MazeTilesManager.CenterOf(next) - center), off) > TurnsWithin;
        return isBetween && !alongIt ? cell : next;
    }

    // The finger is off the paths: as near to it as a straight way leads.
    private Cell Towards(Vector2 way)
    {
        var across = new Cell(MathF.Sign(way.X), 0);
        var along = new Cell(0, MathF.Sign(way.Y));
        const float half = MazeGrid.CellSize / 2;
        var (first, second) = MathF.Abs(way.X) > MathF.Abs(way.Y) ? (across, along) : (along, across);
        foreach (var by in (ReadOnlySpan<Cell>)[first, second])
        {
            if (MathF.Abs(by.X != 0 ? way.X : way.Y) > half && Maze.Grid.IsPath(cell + by))
                return cell + by;
        }
        return cell;
    }

    private void NoticeFinish()
    {
        var isThere = Vector3.Distance(Node.WorldPosition, MazeTilesManager.CenterOf(Maze.Grid.Finish)) < FinishWithin;
        var hasArrived = isThere && !wasOnFinishTile;
        wasOnFinishTile = isThere;
        if (hasArrived)
            OnFinishTileReached?.Invoke();
    }

    private void Walk(int towards)
    {
        if (isWalking && towards == side)
            return;
        (isWalking, side) = (true, towards);
        LeanTo(-towards * LeanAngle);
        SpineController.PlayAnimation(side < 0 ? WumbleSpineAnimationName.LeftDirectionWalking : WumbleSpineAnimationName.RightDirectionWalking, loop: true);
    }

    private void Stand()
    {
        isWalking = false;
        LeanTo(0);
        SpineController.PlayAnimation(side < 0 ? WumbleSpineAnimationName.LeftDirectionStanding : WumbleSpineAnimationName.RightDirectionStanding, loop: true);
    }

    private void LeanTo(float angle) => SpineController.Node.TurnTo(angle, 0.2f, Ease.OutQuad).Play(ref leaning);
}
