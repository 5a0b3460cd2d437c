using Activities.Toolkit;
using Wumbles.Engine.Testing;

namespace Activities.VadoZurez;

/// <summary>The Wumble fetches all parts and brings them to the finish.</summary>
public sealed class CollectingPart : ActivityPartBase<VadoZurezPartName>, IOffersTouches
{
    private const float CameraStep = 7;
    private const float CameraSeconds = 0.3f;
    private const int CellsToShow = 6;
    private const float EdgeOfView = 0.4f;
    private const float NearEdge = 2.9f;

    private const float GoalSeconds = 1.1f;
    private const float PanSeconds = 1.7f;
    private const float FirstHintSeconds = 1;

    private float cameraX;

    public required MazeTilesManager Maze { get; init; }

    public required MazeWumble Wumble { get; init; }

    public required IReadOnlyList<MazePart> Parts { get; init; }

    /// <summary>Below everything: many a child taps where it wants to go.</summary>
    public required AnimatableButton Ground { get; init; }

    public required MazeProgressBar ProgressBar { get; init; }

    public required CameraController CameraController { get; init; }

    /// <summary>For those who are here for the first time.</summary>
    public bool ShowsFirstSteps { get; init; }

    public Action<int>? OnCollected { get; set; }

    public Action? OnObjectsMissing { get; set; }

    public Action? OnAllCollected { get; set; }

    private IEnumerable<MazePart> Missing => Parts.Where(part => !part.IsCollected);

    /// <summary>What to walk to next: the nearest part by the paths, or the finish.</summary>
    private Cell NextGoal
    {
        get
        {
            var from = MazeTilesManager.CellAt(Wumble.Node.WorldPosition.XY());
            return Missing.Select(part => MazeTilesManager.CellAt(part.Node.WorldPosition.XY())).OrderBy(cell => Maze.Grid.FindWay(from, cell).Count).FirstOrDefault(Maze.Grid.Finish);
        }
    }

    public override void Initialize()
    {
        Wumble.OnFinishTileReached += HandleFinishReached;
        Ground.AddTriggerAction(AnswerTap);
        Hint = new() { Show = ShowTheWay };
        var finish = CameraController.TryClampPosition(MazeTilesManager.CenterOf(Maze.Grid.Finish)).X;
        CameraController.UpdateCameraPosition(CameraController.MainCamera.Node.WorldPosition with { X = finish });
        Wumble.IsInteractive = false;
    }

    public override void Begin(Action<ActivityPartBase<VadoZurezPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Run(ShowGoal());
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress || !Wumble.IsInteractive || !Wumble.IsIdle)
            return;
        var camera = CameraController.MainCamera;
        // The finger waits in each cell until the Wumble is there.
        var way = WayInView().Select(cell => camera.WorldToScreen(MazeTilesManager.CenterOf(cell))).SelectMany(place => Enumerable.Repeat(place, 5));
        touches.Add(RobotTouch.Trace([RobotTouch.OnScreen(Wumble.Node), .. way], "along the path"));
    }

    protected override void OnStep()
    {
        if (!InProgress)
            return;
        for (var i = 0; i < Parts.Count; i++) // each step: an enumerator would be garbage
        {
            var part = Parts[i];
            if (!part.TryCollect(Wumble))
                continue;
            Hint.NoteProgress();
            ProgressBar.Show(part.Group);
            var found = Parts.Count(each => each.IsCollected);
            AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/CollectPart"), pitch: 1 + 0.06f * (found - 1));
            Progress = found / (float)Parts.Count;
            OnCollected?.Invoke(found);
        }
        FollowWithCamera();
    }

    /// <summary>First one sees who is to be put together, then the way there, then who goes.</summary>
    private IEnumerator<Wait?> ShowGoal()
    {
        Maze.FinishCharacter.HopTo(Maze.FinishCharacter.WorldPosition, 0.5f, 0.4f, Ease.Linear).Play(0.3f);
        yield return Wait.Seconds(GoalSeconds);
        CameraController.MoveCameraX(cameraX, PanSeconds, Ease.InOutSine);
        yield return Wait.Seconds(PanSeconds);
        Wumble.IsInteractive = true;
        Wumble.Hop();
        yield return Wait.Seconds(FirstHintSeconds);
        if (ShowsFirstSteps && Session.Input.IdleSeconds > FirstHintSeconds)
            Hint.ShowNow();
    }

    /// <summary>The Wumble says: take me there.</summary>
    private void AnswerTap()
    {
        if (!InProgress || !Wumble.IsInteractive || !Wumble.IsIdle)
            return;
        Wumble.Hop();
        var place = MazeTilesManager.CellAt(Ground.LastClickWorldPos.XY());
        Missing.FirstOrDefault(part => MazeTilesManager.CellAt(part.Node.WorldPosition.XY()) == place)?.Pulse();
    }

    private void FollowWithCamera()
    {
        var off = Wumble.Node.WorldPosition.X - cameraX;
        if (MathF.Abs(off) < CameraController.CameraWidth - NearEdge)
            return;
        var wanted = CameraController.TryClampPosition(new(cameraX + MathF.Sign(off) * CameraStep, 0, 0)).X;
        if (wanted == cameraX)
            return;
        cameraX = wanted;
        CameraController.MoveCameraX(cameraX, CameraSeconds);
    }

    private void HandleFinishReached()
    {
        if (!InProgress)
            return;
        if (Missing.Any())
        {
            MistakesCount++;
            foreach (var part in Missing)
                part.Pulse();
            Wumble.ShakeItsHead();
            OnObjectsMissing?.Invoke();
            return;
        }
        OnAllCollected?.Invoke();
        Wumble.Celebrate();
        Maze.AnimateFinishTileCharacter();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Jingle02);
        Complete();
    }

    private IEnumerable<Cell> WayInView()
    {
        var from = MazeTilesManager.CellAt(Wumble.Node.WorldPosition.XY());
        return Maze.Grid.FindWay(from, NextGoal).TakeWhile(cell => MathF.Abs(MazeTilesManager.CenterOf(cell).X - CameraController.MainCamera.Node.X) < CameraController.CameraWidth - EdgeOfView);
    }

    /// <summary>The hand leads the Wumble round the next corners.</summary>
    private IHintHandController? ShowTheWay()
    {
        Vector3[] way = [Wumble.Node.WorldPosition, .. WayInView().Take(CellsToShow).Select(MazeTilesManager.CenterOf)];
        return way.Length > 1 ? HintHandManager.HintAlong(way) : null;
    }
}
