using Wumbles.Analytics;
using Wumbles.Engine.Testing;

namespace Activities.CountAndFly;

/// <summary>Leads from sum to sum: reads each aloud, takes the answer, and lets everybody aboard.</summary>
public sealed partial class CountAndFlyEquationController : Component, IOffersTouches
{
    private const float Breath = 0.5f;
    private const float WaitBeforeRise = 0.7f;
    private const float RiseSeconds = 2;
    private const float ComeSeconds = 1;
    private const float WaveDelay = 0.15f;
    private const float BesidePlace = -50; // degrees: from straight above, the hand would hide where the middle number belongs

    private Action<int>? handleNextRow;
    private Action<CountAndFlyFlyingCarryObject>? handleEndSpawn;
    private Routine? reading;
    private Routine? waving;
    private IdleHint hint = null!;
    private bool isReading;
    private bool isResultSaid; // in the first sum the hand shows it, too

    public required ActivityName ActivityName { get; init; }

    public required AnimatedImageFillSpawner AnimatedImageFillSpawner { get; init; }

    public int CurrentRowIndex { get; private set; }

    public int CompletedRowIndex { get; private set; }

    /// <summary>A wrong number was chosen.</summary>
    public event Action? OnFailedGuess;

    private CountAndFlyRowInstance Row => activeRows[CurrentRowIndex];

    private bool IsLastRow => CurrentRowIndex + 1 == EquationLength;

    private AnswerNumber? RightChoice => Row.Result.Board.CanClickEquations
        ? Row.Result.Board.Equations.FirstOrDefault(choice => choice.CurrentNumber == Row.Equation.Result)
        : null;

    protected override void OnCreated()
    {
        AnimatedImageFillSpawner.Spawn(EquationLength);
        hint = Node.Add(new IdleHint { Show = PlayHintAtCurrentResultEquation, Remind = ReadOnceMore });
    }

    /// <param name="handleNextRow">A vehicle sets out for the sum of this index.</param>
    /// <param name="handleEndSpawn">All are aboard after the last sum.</param>
    public void SubscribeToRowEvents(Action<int> handleNextRow, Action<CountAndFlyFlyingCarryObject> handleEndSpawn) =>
        (this.handleNextRow, this.handleEndSpawn) = (handleNextRow, handleEndSpawn);

    /// <summary>The first sum begins.</summary>
    public void HandleEquationsIntroAnimation() => BeginRow();

    public void PlayStarSpawnInitialScaleAnimations() => AnimatedImageFillSpawner.PlayInitialScaleAnimations();

    public void OfferTouches(List<RobotTouch> touches)
    {
        var board = Row.Result.Board;
        if (!board.CanClickEquations)
            return;
        touches.AddRange(board.Equations.Select(choice => RobotTouch.Tap(choice.Node)));
    }

    private void BeginRow()
    {
        SetCurrentRowMathSymbolsState(true);
        MoveRowResultToItsPosition();
    }

    private void SetCurrentRowMathSymbolsState(bool isActive)
    {
        Row.Plus.SetActivity(isActive);
        Row.Equal.SetActivity(isActive);
    }

    private void MoveRowResultToItsPosition()
    {
        var (row, vehicle) = (Row, Row.Result);
        vehicle.Node.Active = true;
        vehicle.Node.Position = row.ResultComeFromPosition;
        vehicle.PlayFlyingCarryNewAppearSound();
        vehicle.PlayIdleSound();
        vehicle.Node.MoveTo(row.NumberResult, ComeSeconds, Ease.OutSine).Play(() =>
        {
            if (row.Index == LandRowIndex)
                vehicle.PlayLand();
            else if (row.Index == LandRowIndex + 1)
                MapGenerator.DestroyLandBottomPrefab(); // by now it is out of sight
            vehicle.Board.SetEquationsActivity(true);
            hint.NoteProgress();
            reading = Run(HandleEquationVoiceoverInteraction(row, isAgain: false));
        });
    }

    private IEnumerator<Wait?> HandleEquationVoiceoverInteraction(CountAndFlyRowInstance row, bool isAgain)
    {
        isReading = true;
        do
            yield return null; // the greeting, or a reminder that begins in this very step
        while (NarratorPlayer.IsAnyoneSpeaking);
        Point(row.Left);
        yield return Wait.Call(done => NarrationRequests.AnnounceNumberSingle((NumberName)row.Equation.Left, onComplete: done));
        yield return Wait.Seconds(Breath);
        row.Plus.PlayScaleTween();
        yield return Wait.Call(done => NarrationRequests.AnnounceSymbol(SymbolName.Plus, onComplete: done));
        Point(row.Right!);
        yield return Wait.Call(done => NarrationRequests.AnnounceNumberSingle((NumberName)row.Equation.Right, onComplete: done));
        yield return Wait.Seconds(Breath);
        row.Equal.PlayScaleTween();
        yield return Wait.Call(done => NarrationRequests.AnnounceSymbol(SymbolName.Equal, onComplete: done));
        row.Result.Board.PulseMenusAndEquations(true);
        if (!isAgain)
            hint.NoteProgress(); // only now one can think
        if (row.Index == LandRowIndex && RightChoice != null)
        {
            isResultSaid = true;
            NarrationRequests.AnnounceNumberSingle((NumberName)row.Equation.Result);
            hint.ShowNow();
        }
        isReading = false;
    }

    private IHintHandController? PlayHintAtCurrentResultEquation()
    {
        if (RightChoice is not { } choice)
            return null;
        if (Row.Index == LandRowIndex)
            return HintHandManager.HintTap(choice.Node, times: -1);
        var board = Row.Result.Board;
        board.Hand = HintHandManager.HintTap(choice.Node, times: 3);
        if (board.Equations is [_, var middle, _] && middle == choice)
            board.Hand?.LocalRotation = BesidePlace;
        return board.Hand;
    }

    // For who has forgotten the sum meanwhile.
    private void ReadOnceMore()
    {
        if (RightChoice == null || isReading)
            return;
        NarrationRequests.RequestNarration(BaseNarratorData.Line(ActivityName, "Reminder"));
        reading = Run(HandleEquationVoiceoverInteraction(Row, isAgain: true));
    }

    // Who is meant by the number shows up, one after another, so that they can be counted along.
    private void Point(CountAndFlyInteractiveNumberBase group)
    {
        group.CountAndFlyEquationObject.PlayScaleTween();
        waving?.Stop();
        waving = Run(Wave([.. group.CarriedWumbles]));
    }

    private static IEnumerator<Wait?> Wave(Passenger[] wumbles)
    {
        foreach (var wumble in wumbles)
        {
            wumble.Beckon();
            yield return Wait.Seconds(WaveDelay);
        }
    }

    private IEnumerator<Wait?> HandleRightGuess(CountAndFlyFlyingCarryObject vehicle)
    {
        var row = Row;
        CancelEquationInteractionForRow();
        HintHandManager.HideAllHints();
        hint.NoteProgress();
        hint.IsEnabled = false;
        CompletedRowIndex++;
        if (row.Index > LandRowIndex)
            AnalyticsTracker.TrackNonFirstClickedNumber(ActivityName, true);
        if (!isResultSaid)
            PlayNumberSound(row.Equation.Result);
        isResultSaid = false;
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete02);
        AnimatedImageFillSpawner.FillNext();
        vehicle.PutWumblesInTheBounds(row.Left);
        yield return Wait.Seconds(Breath);
        vehicle.PutWumblesInTheBounds(row.Right!);
        (row.Right as CountAndFlyFlyingCarryObject)?.PlayCarryObjectFullSound();
        while (vehicle.Jumping > 0)
            yield return null;
        CountAndFlyMapSoundType.WumbleLandInFlyingObject.Play();
        vehicle.Sink();
        if (IsLastRow)
            handleEndSpawn?.Invoke(vehicle);
        else
            yield return Wait.For(HandleNewRowAnimations(vehicle));
    }

    private IEnumerator<Wait?> HandleNewRowAnimations(CountAndFlyFlyingCarryObject vehicle)
    {
        CurrentRowIndex++;
        hint.IsEnabled = true;
        TryReturnOldRow(CurrentRowIndex);
        TrySpawnNextRow();
        Row.Right = vehicle;
        vehicle.Node.SetParent(Row.Node);
        handleNextRow?.Invoke(CurrentRowIndex);
        yield return Wait.Seconds(WaitBeforeRise);
        vehicle.PlayGoingUpSound();
        vehicle.Rise();
        vehicle.Node.MoveTo(Row.GetNumberRightAnchor(), RiseSeconds, Ease.InOutSine).Play(BeginRow);
    }

    private void HandleCarryObjectFailedGuess(CountAndFlyFlyingCarryObject vehicle)
    {
        OnFailedGuess?.Invoke();
        CancelEquationInteractionForRow();
        if (Row.Index > LandRowIndex)
            AnalyticsTracker.TrackNonFirstClickedNumber(ActivityName, false);
        PlayFailSound();
        foreach (var wumble in Row.Left.CarriedWumbles.Concat(Row.Right!.CarriedWumbles))
            wumble.Laugh(); // it is only a joke to them
        vehicle.PlayFail(Row.FailedAttemptFlyTo, () =>
        {
            vehicle.ChangeFlyingCarryVisuals(MapGenerator.Map.GetFlyingCarryObjectExcludingColor(
                vehicle.CurrentColorType,
                (Row.Right as CountAndFlyFlyingCarryObject)?.CurrentColorType ?? default,
                activeRows.ElementAtOrDefault(CurrentRowIndex + 1)?.Result.CurrentColorType ?? default));
            vehicle.Board.UpdateActiveEquationsAndBackgrounds();
            vehicle.PlayFlyingCarryNewAppearSound();
            vehicle.Node.Position = Row.FailedAttemptFlyBackFrom;
            Motion.Sequence(vehicle.Node.MoveTo(Row.NumberResult, ComeSeconds, Ease.OutCubic), Motion.Pause(Breath)).Play(() =>
                vehicle.Board.SetEquationsActivity(true, onDone: () => vehicle.Board.PulseMenusAndEquations(true)));
        });
    }

    private static void PlayNumberSound(int number) => NarrationRequests.AnnounceNumberSingle((NumberName)number, withDelay: true, 0.25f);

    private static void PlayFailSound() => NarrationRequests.GiveNegativeFeedback(forcePlay: true);

    private void CancelEquationInteractionForRow()
    {
        reading?.Stop();
        isReading = false;
        waving?.Stop();
    }
}
