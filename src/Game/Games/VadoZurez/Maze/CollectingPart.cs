using Wumbles.Engine.Testing;

namespace Activities.VadoZurez;

/// <summary>The Wumble fetches all parts and brings them to the finish.</summary>
public sealed class CollectingPart : VadoZurezPartBase
{
    private const float EdgeOfView = 0.4f;
    private const int StaySteps = 5;

    private const float LooksSeconds = 1.5f;
    private const float AssemblyObjectsShowDuration = 0.5f;

    public required MazeTilesManager Maze { get; init; }

    public required MazeWumble Wumble { get; init; }

    /// <summary>Below everything: many a child taps where it wants to go.</summary>
    public required AnimatableButton Ground { get; init; }

    public required MazeProgressBar ProgressBar { get; init; }

    public required VadoZurezCameraController CameraController { get; init; }

    public required VadoZurezNarratorData Lines { get; init; }

    /// <summary>For those who are here for the first time.</summary>
    public bool ShowsFirstSteps { get; init; }

    /// <summary>The Wumble has come to the finish, with all parts or without.</summary>
    public event Action? OnFinishTileReached;

    public event Action? OnCollectingCompleted;

    public override AssemblyObjectPresentation AssemblyObjectPresentation { get; } = new(MazeGleam.ScaleFor, MazeGleam.ThingOrder, AssemblyObjectsShowDuration);

    protected override string DropOffPointLabelSuffix => "item collected";

    /// <summary>Not as the bird flies: by the paths.</summary>
    private AssemblyObject? NearestMissing => AssemblyObjectsManager.NotCollected.MinBy(thing => Maze.Grid.FindWay(Wumble.Cell, thing.Cell).Count);

    private bool CanWalk => InProgress && Wumble.IsInteractive && Wumble.IsIdle;

    public override void Initialize()
    {
        Wumble.OnFinishTileReached += NotifyFinishTileReached;
        Wumble.OnFinishTileReached += TryCompleteCollectingPart;
        Wumble.HasPart = AssemblyObjectsManager.IsAnyMissingAt;
        Wumble.HasAll = () => AllAssemblyObjectsCompleted;
        Wumble.IsInteractive = false;
        Ground.AddTriggerAction(AnswerTap);
        Wumble.AddTriggerAction(AnswerTapOnWumble);
        Hint = new() { Show = ShowTheWay, IsUnderWay = () => Wumble.IsOnItsWay, Remind = Remind };
    }

    public override void Begin(Action<ActivityPartBase<VadoZurezPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Wumble.IsInteractive = true;
        if (ShowsFirstSteps)
            Hint.ShowSoon();
    }

    public override void Complete()
    {
        NarrationRequests.RequestNarration(Lines.AllCollected.GetRandomItemFromList(), forcePlay: true);
        Wumble.StartCelebration();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Jingle02);
        OnCollectingCompleted?.Invoke();
        base.Complete();
    }

    public override void PreparePart()
    {
        PartObjectEnabled = false;
        CameraController.UpdateCameraPosition(CameraController.MainCamera.Node.WorldPosition with { X = 0 });
    }

    /// <summary>The finger waits in each cell until the Wumble is there.</summary>
    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!CanWalk)
            return;
        var camera = CameraController.MainCamera;
        var way = WayInView().Select(cell => camera.WorldToScreen(MazeTilesManager.CenterOf(cell))).SelectMany(static place => Enumerable.Repeat(place, StaySteps));
        touches.Add(RobotTouch.Trace([RobotTouch.OnScreen(Wumble.Node), .. way], "along the path"));
    }

    protected override IEnumerable<Chore> FindChores() => Chore.Only(!CanWalk ? null
        : NearestMissing is { } missing ? new(Wumble.Node, missing.Node)
        : new(Wumble.Node, Maze.FinishVisual.Node, Reminder: Reminder! with { Name = "FinishReminder" }));

    protected override void OnStep()
    {
        if (!InProgress)
            return;
        CameraController.TryMoveCameraLeft();
        CameraController.TryMoveCameraRight();
    }

    /// <summary>Each one found sounds a little higher.</summary>
    public void FillProgressBarSlot(AssemblyObject thing)
    {
        ProgressBar.Show(thing.Data.Group);
        var found = AssemblyObjectsManager.AssemblyObjects.Count(static each => each.IsCollected);
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/CollectPart"), pitch: 1 + 0.06f * (found - 1));
    }

    /// <summary>Many a child taps where it wants to go.</summary>
    private void AnswerTap()
    {
        if (CanWalk)
            SendTo(Maze.FindPathTappedAt(Ground.LastClickWorldPos.XY()));
    }

    /// <summary>Its area reaches over a part that lies right beside it: then that is meant.</summary>
    private void AnswerTapOnWumble()
    {
        var cell = MazeTilesManager.CellAt(Wumble.LastClickWorldPos.XY());
        if (InProgress && AssemblyObjectsManager.IsAnyMissingAt(cell))
            SendTo(cell);
    }

    private void SendTo(Cell target)
    {
        if (Maze.Grid.FindWay(Wumble.Cell, target).Count == 0)
        {
            Wumble.Hop(); // take me along
            return;
        }
        if (AssemblyObjectsManager.NotCollected.FirstOrDefault(thing => thing.Cell == target) is { } part)
        {
            part.Pulsate();
            Wumble.Figure.Watch(part.Node, LooksSeconds);
        }
        Wumble.GoTo(target);
    }

    private void NotifyFinishTileReached() => OnFinishTileReached?.Invoke();

    private void TryCompleteCollectingPart()
    {
        if (!InProgress)
            return;
        if (AllAssemblyObjectsCompleted)
        {
            Complete();
            return;
        }
        MistakesCount++;
        Wumble.StartNegativeFeedback();
        NarrationRequests.RequestNarration(Lines.ObjectsNotCollected.GetRandomItemFromList());
    }

    private IEnumerable<Cell> WayInView()
    {
        var view = CameraController.MainCamera.View;
        return Maze.Grid.FindWay(Wumble.Cell, NearestMissing?.Cell ?? Maze.Grid.Finish)
            .TakeWhile(cell => MathF.Abs(MazeTilesManager.CenterOf(cell).X - view.Center.X) < view.Width / 2 - EdgeOfView);
    }

    /// <summary>The hand leads the Wumble as far as the way is straight, and two cells at least.</summary>
    private IHintHandController? ShowTheWay()
    {
        if (!CanWalk || WayInView().ToArray() is not { Length: > 0 } way)
            return null;
        var length = 1;
        while (length < way.Length && (length == 1 || way[length] - way[length - 1] == way[0] - Wumble.Cell))
            length++;
        return HintHandManager.HintAlong([Wumble.Node.WorldPosition, .. way.Take(length).Select(MazeTilesManager.CenterOf)], Wumble.Figure.Node);
    }
}
