using Activities.Toolkit;
using Wumbles.Engine.Testing;

namespace Activities.VadoZurez;

/// <summary>The Wumble fetches all parts and brings them to the finish.</summary>
public sealed class CollectingPart : ActivityPartBase<VadoZurezPartName>, IOffersTouches
{
    private const float CameraStep = 7;
    private const float CameraSeconds = 0.3f;
    private const float EdgeOfView = 0.4f;
    private const float NearLeftEdge = 6.4f; // the buttons and the level hang there
    private const float NearRightEdge = 2.9f;

    private const float WumbleRoom = 8.4f; // from the middle of the first screen to the Wumble's left
    private const float FinishRadius = 1.35f;

    private const float GoalSeconds = 1.1f;
    private const float PanSeconds = 1.7f;

    private const float LookIntoBoxSeconds = 0.6f;
    private const float GapSeconds = 1.3f;
    private const float LookAtPartSeconds = 1.8f;
    private const float ReturnSeconds = 0.9f;

    private float cameraX;
    private float startCameraX;
    private bool isShowingMissing;

    public required MazeTilesManager Maze { get; init; }

    public required MazeWumble Wumble { get; init; }

    public required IReadOnlyList<MazePart> Parts { get; init; }

    /// <summary>Below everything: many a child taps where it wants to go.</summary>
    public required AnimatableButton Ground { get; init; }

    public required MazeProgressBar ProgressBar { get; init; }

    public required GuidingStar Star { get; init; }

    public required CameraController CameraController { get; init; }

    /// <summary>For those who are here for the first time.</summary>
    public bool ShowsFirstSteps { get; init; }

    public Action<int>? OnCollected { get; set; }

    public Action? OnObjectsMissing { get; set; }

    public Action? OnAllCollected { get; set; }

    /// <summary>Nobody has touched anything for a while.</summary>
    public Action? OnHesitating { get; set; }

    private IEnumerable<MazePart> Missing => Parts.Where(part => !part.IsCollected);

    /// <summary>Not as the bird flies: by the paths.</summary>
    private MazePart? NearestMissing => Missing.MinBy(part => Maze.Grid.FindWay(Wumble.Cell, part.Cell).Count);

    private bool CanWalk => InProgress && Wumble.IsInteractive && Wumble.IsIdle && !isShowingMissing;

    public override void Initialize()
    {
        Wumble.OnFinishTileReached += HandleFinishReached;
        Wumble.HasPart = cell => Missing.Any(part => part.Cell == cell);
        Ground.AddTriggerAction(AnswerTap);
        Hint = new() { Show = ShowTheWay, IsUnderWay = () => Wumble.IsOnItsWay, Remind = () => OnHesitating?.Invoke() };
        var finish = CameraController.TryClampPosition(MazeTilesManager.CenterOf(Maze.Grid.Finish)).X;
        CameraController.UpdateCameraPosition(CameraController.MainCamera.Node.WorldPosition with { X = finish });
        Wumble.IsInteractive = false;
        cameraX = startCameraX = ChooseStart();
    }

    public override void Begin(Action<ActivityPartBase<VadoZurezPartName>> onPartCompleted)
    {
        base.Begin(onPartCompleted);
        Run(ShowGoal());
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!CanWalk)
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
        if (ShowsFirstSteps)
            Hint.ShowSoon();
    }

    /// <summary>The Wumble says: take me there.</summary>
    private void AnswerTap()
    {
        if (!CanWalk)
            return;
        Wumble.Hop();
        var place = MazeTilesManager.CellAt(Ground.LastClickWorldPos.XY());
        Missing.FirstOrDefault(part => part.Cell == place)?.Pulse();
    }

    private void FollowWithCamera()
    {
        if (isShowingMissing)
            return;
        var off = Wumble.Node.WorldPosition.X - cameraX;
        if (MathF.Abs(off) < CameraController.CameraWidth - (off < 0 ? NearLeftEdge : NearRightEdge))
            return;
        var wanted = cameraX + MathF.Sign(off) * CameraStep;
        wanted = wanted <= MathF.Max(startCameraX, 0) ? startCameraX : CameraController.TryClampPosition(new(wanted, 0, 0)).X;
        if (wanted == cameraX)
            return;
        cameraX = wanted;
        CameraController.MoveCameraX(cameraX, CameraSeconds);
    }

    /// <summary>The first view shows the finish as a whole, or nothing of it.</summary>
    private float ChooseStart()
    {
        var right = CameraController.MainCamera.WideView.Width / 2;
        var finish = MazeTilesManager.CenterOf(Maze.Grid.Finish).X;
        var hidden = finish + FinishRadius - right;
        if (hidden <= 0 || finish - FinishRadius >= right)
            return 0;
        return hidden <= right - WumbleRoom ? hidden : finish - FinishRadius - right;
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
            Run(ShowMissing());
            return;
        }
        OnAllCollected?.Invoke();
        Wumble.StartCelebration();
        Maze.AnimateFinishTileCharacter();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Jingle02);
        Complete();
    }

    /// <summary>Which one, and where it lies.</summary>
    private IEnumerator<Wait?> ShowMissing()
    {
        isShowingMissing = true;
        Wumble.IsInteractive = false;
        Wumble.Figure.Watch(Wumble.Figure.Box.Node);
        yield return Wait.Seconds(LookIntoBoxSeconds);
        Wumble.Figure.Watch(Star.Node);
        Wumble.Figure.BeSurprised();
        var part = NearestMissing!;
        ProgressBar.AskFor(part.Group);
        OnObjectsMissing?.Invoke();
        yield return Wait.Seconds(GapSeconds);

        var place = part.Node.WorldPosition.X;
        Star.FlyTo(ProgressBar.PlaceOf(part.Group), part.Node);
        AudioController.TryPlaySound(SoundClip.Find("sounds/shared/whoosh-in"));
        if (MathF.Abs(place - cameraX) > CameraController.CameraWidth - EdgeOfView - 1)
            CameraController.MoveCameraX(CameraController.TryClampPosition(new(place, 0, 0)).X, GuidingStar.FlightSeconds, Ease.InOutSine);
        yield return Wait.Seconds(GuidingStar.FlightSeconds);
        part.Call();
        AudioController.TryPlaySound(SoundClip.Find("sounds/VadoZurez/CollectPart"));
        Wumble.Figure.Watch(null);

        // Whoever has seen enough goes on with a touch.
        var seconds = LookAtPartSeconds;
        while (seconds > 0 && !Session.Input.Touches.Any(static touch => touch.Phase == TouchPhase.Began))
        {
            seconds -= Time.Delta;
            yield return null;
        }
        var back = seconds > 0 ? CameraSeconds : ReturnSeconds;
        CameraController.MoveCameraX(cameraX, back, Ease.InOutSine);
        Wumble.IsInteractive = true;
        isShowingMissing = false;
    }

    private IEnumerable<Cell> WayInView()
    {
        var view = CameraController.MainCamera.WideView; // the Wumble may start beside the virtual screen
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
