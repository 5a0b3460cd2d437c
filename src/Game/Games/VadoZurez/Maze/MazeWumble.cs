namespace Activities.VadoZurez;

/// <summary>
/// Walks the paths towards the finger that pulls it.
/// A part that the finger has touched is fetched first. Flicked, it goes on by itself, until there is something to find or to decide.
/// </summary>
public sealed class MazeWumble : DraggableWorldObject
{
    private const float Speed = 6.5f;
    private const float SmoothTime = 0.2f; // until it is that fast
    private const float StoodSeconds = 0.1f;
    private const float Height = 2.05f;
    private const float FeetBelowMiddle = 0.5f;
    private const float FinishTileDistanceError = 1.44f; // squared: the edge of the plate
    private const float BesideFinishDistanceError = 2.4f; // squared: the last piece of road
    private const float ThereWithin = 0.0025f; // squared
    private const float RestSeconds = 0.35f; // a finger that stays longer means this very place
    private const float PrintHop = 0.3f;
    private const int Order = 30;
    private const float LightRadius = 5.2f;
    private const int LightOrder = -15;

    private const float HopSeconds = 0.45f;
    private const float StepAsideSeconds = 0.35f;
    private const float LowestBox = -4.9f; // below, the screen ends

    /// <summary>From the middle of the plate: face beside face. The way always comes from there.</summary>
    private static readonly Vector3 besideFinish = new(-2.06f, 0, 0);

    private static readonly Vector3 boxBeforePlate = new(-1, -0.95f, 0);

    private readonly RestingFinger finger = new();
    private readonly Queue<Cell> touchedParts = new();
    private readonly Queue<Cell> wayOn = new(); // after the finger has left
    private Cell? latestPart; // that the finger has touched
    private Vector2 targetPosition;
    private Cell cameFrom;
    private Cell heading;
    private double latestMove; // of the finger
    private bool hasWalked; // since it was touched
    private float pace;
    private double latestStep;
    private bool isOnOldPrints;
    private Tween hopping;
    private Tween steppingAside;

    public required MazeTilesManager Maze { get; init; }

    public required BoxCarrier Figure { get; init; }

    public Cell Cell { get; private set; }

    /// <summary>A part waits there.</summary>
    public Func<Cell, bool> HasPart { get; set; } = static _ => false;

    /// <summary>All lie in its box: whoever has led it to the plate has done it.</summary>
    public Func<bool> HasAll { get; set; } = static () => false;

    /// <summary>Each time that it comes there.</summary>
    public event Action? OnFinishTileReached;

    /// <summary>Let go, it still walks on.</summary>
    public bool IsOnItsWay => wayOn.Count > 0;

    /// <summary>What it covers, in the world.</summary>
    public Rect Body => new(Node.WorldPosition.X - Height * 0.4f, Node.WorldPosition.Y - FeetBelowMiddle, Height * 0.8f, Height);

    private Cell CellBesideFinish => Maze.Grid.Finish + Cell.Left;

    private Vector2 FingerOnScreen => Session.MainCamera!.WorldToScreen(Aim.Finger.WithZ(0));

    public static MazeWumble Add(Node scene, MazeTilesManager maze, IReadOnlyList<AssemblyObjectData> things)
    {
        var node = scene.Add("Wumble", maze.GetStartTileWorldPosition());
        node.Add("Light").Add(new SpriteRenderer { Sprite = Art.Particles.Glow, Size = new(2 * LightRadius), Alpha = 0.4f, Order = LightOrder });
        var feet = new Vector3(0, -FeetBelowMiddle, 0);
        node.Add("Shadow", feet).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(1.3f, 0.3f), Order = Order - 1 });
        node.Add(new CircleCollider { Radius = 0.8f, Offset = new(0, 0.5f) });
        return node.Add(new MazeWumble
        {
            Maze = maze,
            Figure = BoxCarrier.Add(node, maze.Theme, things, feet, Height, Order),
            ClickSound = GenericSoundName.None,
            ScaleDownMultiplier = 1,
            Cell = maze.Grid.Start,
        });
    }

    /// <summary>It has everything, and leaves the box at the finish.</summary>
    public void StartCelebration()
    {
        IsInteractive = false;
        var place = Maze.GetFinishTileWorldPosition() + boxBeforePlate;
        Figure.PutDownBox(Maze.Node, place with { Y = MathF.Max(place.Y, LowestBox) });
    }

    /// <summary>Oh! Something is missing.</summary>
    public void StartNegativeFeedback() => Figure.ChangeState(WumbleState.Nodding);

    /// <summary>Here I am, take me along.</summary>
    public void Hop()
    {
        hopping.Complete();
        Figure.Node.HopTo(() => Node.WorldPosition - new Vector3(0, FeetBelowMiddle, 0), 0.5f, HopSeconds, Ease.Linear).Play(ref hopping);
        AudioController.TryPlayRandomSound(Maze.Theme.FootprintSounds);
    }

    /// <summary>Somebody has tapped there. It goes all the way if that isn't far or nothing is left to find, and else as far as the next fork.</summary>
    public void GoTo(Cell target)
    {
        ForgetWay();
        var goesAllTheWay = HasAll() || Maze.IsNear(Cell, target);
        foreach (var next in Maze.Grid.FindWay(Cell, target))
        {
            wayOn.Enqueue(next);
            if (!goesAllTheWay && Maze.Grid.GetCellNeighborsCount(next) > 2)
                break;
        }
    }

    protected override void BeginHolding(Vector2 screenPos)
    {
        base.BeginHolding(screenPos);
        (latestMove, hasWalked) = (Time.Now, false);
        AudioController.TryPlayRandomSound(Maze.Theme.FootprintSounds);
        StandOnGround();
        Figure.ChangeState(WumbleState.Idle);
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        ForgetWay();
        targetPosition = Node.WorldPosition.XY(); // the last drag's would count until the finger is followed
        finger.Begin(FingerOnScreen, Session.MainCamera!.Node.X);
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        // One child aims with the Wumble, another with the finger that holds it by the face: halfway suits both.
        var place = (targetPos.XY() + Aim.Finger) / 2;
        if (IsMeant(place))
            SetNewTargetPosition(place);
        while (touchedParts.TryPeek(out var part) && !HasPart(part))
            touchedParts.Dequeue();
        if (!TryWalkTo(Maze.GetClampedPositionInTilemap(touchedParts.TryPeek(out var next) ? MazeTilesManager.CenterOf(next).XY() : targetPosition, this)))
            Figure.ChangeState(WumbleState.Idle);
    }

    protected override void EndDragging()
    {
        base.EndDragging();
        Figure.ChangeState(WumbleState.Idle);
        if (IsTakenAway)
            return;
        ChooseWayOn();
        if (wayOn.Count == 0)
            wayOn.Enqueue(Cell); // never between two
    }

    protected override void UpdateIdleState()
    {
        if (wayOn.TryPeek(out var next) && !TryWalkTo(MazeTilesManager.GoAroundCorner(next, this)) && wayOn.TryDequeue(out _) && wayOn.Count == 0)
            Figure.ChangeState(WumbleState.Idle);
    }

    private void SetNewTargetPosition(Vector2 position)
    {
        if (position != targetPosition)
            latestMove = Time.Now;
        targetPosition = position;
        Touch(position);
    }

    private void ForgetWay()
    {
        touchedParts.Clear();
        wayOn.Clear();
        latestPart = null;
    }

    /// <summary>Unless the view has just slid on below a finger that rests.</summary>
    private bool IsMeant(Vector2 place)
    {
        finger.Follow(FingerOnScreen, Session.MainCamera!.Node.X, Time.Now, isAtGoal: Cell == latestPart);
        if (finger.UnseenSlide != 0)
            Touch(place - new Vector2(finger.UnseenSlide, 0));
        return !finger.IsResting;
    }

    private void Touch(Vector2 place)
    {
        var cell = MazeTilesManager.CellAt(place);
        if (!touchedParts.Contains(cell) && HasPart(cell) && Maze.IsNear(Cell, cell))
        {
            touchedParts.Enqueue(cell);
            latestPart = cell;
        }
    }

    /// <summary>To the parts that were touched, to where the finger was, and on to the next fork or whatever there is to fetch.</summary>
    private void ChooseWayOn()
    {
        var (before, cell) = (cameFrom, Cell);
        foreach (var part in touchedParts.Where(HasPart))
        {
            foreach (var next in Maze.Grid.FindWay(cell, part))
                GoOn(next);
        }
        if (cell == latestPart && cell == MazeTilesManager.CellAt(targetPosition - new Vector2(finger.LatestSlide(Time.Now), 0)))
            return; // the finger is where it saw the part, before the view slid on below it
        foreach (var next in Maze.FindWayTo(targetPosition, cell))
            GoOn(next);
        if (Time.Now - latestMove > RestSeconds || (cell == latestPart && cell == MazeTilesManager.CellAt(targetPosition)))
            return; // brought to its place, not flicked
        if (wayOn.Count == 0 && (hasWalked ? heading : Cell + Cell.Towards(FingerOnScreen - LastPointerDownScreenPos)) is var ahead && ahead != Cell)
        {
            if (!Maze.Grid.IsPath(ahead))
                return;
            GoOn(ahead);
        }
        while (cell != Maze.Grid.Finish && !HasPart(cell) && Maze.Grid.Neighbors(cell).ToArray() is [var one, var other])
            GoOn(one == before ? other : one);

        void GoOn(Cell next)
        {
            wayOn.Enqueue(next);
            (before, cell) = (cell, next);
        }
    }

    /// <returns>False if it is there already.</returns>
    private bool TryWalkTo(Cell next)
    {
        if (steppingAside.IsRunning)
            return true; // or it would come to the plate once more
        var goal = MazeTilesManager.CenterOf(next);
        if (IsPositionReached(goal, ThereWithin))
            return false;
        var way = goal - Node.WorldPosition;
        if (heading != next)
            isOnOldPrints = Maze.HasFootprint(Cell) && Maze.HasFootprint(next);
        (heading, hasWalked) = (next, hasWalked || next != Cell);
        Figure.TryUpdateDirectionalWalkAnimation(Cell.Towards(way.XY()));
        ApplySmoothedTargetPosition(way);
        HopOnPrints();
        TryNotifyFinishTileReached();
        return true;
    }

    /// <summary>It gathers speed first: who stands doesn't start at a run.</summary>
    private void ApplySmoothedTargetPosition(Vector3 way)
    {
        if (Time.Now - latestStep > StoodSeconds)
            pace = 0;
        latestStep = Time.Now;
        pace = MathF.Min(pace + Speed * Time.Delta / SmoothTime, Speed);
        SetNewWorldPosition(Node.WorldPosition + Vector3.Normalize(way) * MathF.Min(pace * Time.Delta, way.Length()));
    }

    /// <summary>Each cell that it leaves gets its print.</summary>
    private void SetNewWorldPosition(Vector3 position)
    {
        Node.WorldPosition = position;
        var now = MazeTilesManager.CellAt(position.XY());
        if (now == Cell)
            return;
        Maze.TryRevealFootprint(Cell, now - Cell);
        (cameFrom, Cell) = (Cell, now);
    }

    private bool IsPositionReached(Vector3 position, float toleranceSqr) => Vector3.DistanceSquared(Node.WorldPosition, position) <= toleranceSqr;

    private void StandOnGround()
    {
        hopping.Complete();
        Figure.Node.Y = -FeetBelowMiddle;
    }

    /// <summary>Back on its own prints it hops from one to the next.</summary>
    private void HopOnPrints()
    {
        hopping.Complete();
        var off = Vector3.Distance(Node.WorldPosition, MazeTilesManager.CenterOf(Cell)) / MazeGrid.CellSize;
        Figure.Node.Y = -FeetBelowMiddle + (isOnOldPrints ? PrintHop * MathF.Sin(MathF.PI * MathF.Min(off, 1)) : 0);
    }

    /// <summary>It never stands before whom it has come for.</summary>
    private void TryNotifyFinishTileReached()
    {
        var finish = Maze.GetFinishTileWorldPosition();
        if (!IsPositionReached(finish, HasAll() ? BesideFinishDistanceError : FinishTileDistanceError))
            return;
        LetGo();
        ForgetWay();
        StandOnGround();
        Cell = CellBesideFinish;
        Figure.FaceUs();
        Node.HopTo(finish + besideFinish, 0.5f, StepAsideSeconds, Ease.InOutSine).Play(ref steppingAside);
        OnFinishTileReached?.Invoke();
    }
}
