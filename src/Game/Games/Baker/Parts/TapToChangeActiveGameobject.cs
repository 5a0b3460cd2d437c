namespace Zudadezadar.Gameplay.Baker;

/// <param name="InteractionDetector">Where it is tapped.</param>
/// <param name="ObjectsToActivate">What it looks like, from the start to the last tap.</param>
public readonly record struct TapToChangeObject(InteractionDetector InteractionDetector, params IReadOnlyList<Node> ObjectsToActivate);

/// <summary>Things that look different after each tap, in any order. Done when each has had all its taps.</summary>
public sealed class TapToChangeActiveGameobject : ChildsTurnAction
{
    private readonly Dictionary<InteractionDetector, int> currentIndex = [];

    public required IReadOnlyList<TapToChangeObject> Things { get; init; }

    public AudioPlayerFunctionality? ClickSoundPlayer { get; init; }

    public event Action<InteractionDetector>? OnClickDetectorClicked;

    public override IEnumerable<Chance> Chances => TutorialHelper.Chances;

    private TapToChangeGameobjectActionHelper TutorialHelper => field ??= new(this);

    /// <summary>How many taps it still needs.</summary>
    public int TapsLeft(TapToChangeObject thing) => thing.ObjectsToActivate.Count - 1 - currentIndex.GetValueOrDefault(thing.InteractionDetector);

    public override void StartAction()
    {
        base.StartAction();
        foreach (var thing in Things)
        {
            ShowFirstLook(thing);
            thing.InteractionDetector.SetDetectionAllowed(true);
        }
    }

    public override void StopAction()
    {
        base.StopAction();
        foreach (var thing in Things)
            thing.InteractionDetector.SetDetectionAllowed(false);
    }

    /// <param name="isLast">It needs no more taps, as when it was brought to where it belongs.</param>
    public void HandleClick(InteractionDetector detector, bool isLast = false)
    {
        var thing = Things.First(thing => thing.InteractionDetector == detector);
        if (!IsWorking || TapsLeft(thing) == 0)
            return;
        var before = currentIndex[detector];
        var now = currentIndex[detector] = isLast ? thing.ObjectsToActivate.Count - 1 : before + 1;
        thing.ObjectsToActivate[before].Active = false;
        thing.ObjectsToActivate[now].Active = true;
        if (TapsLeft(thing) == 0)
            detector.SetDetectionAllowed(false);
        ClickSoundPlayer?.Play();
        OnClickDetectorClicked?.Invoke(detector);
        NoteProgress();
        if (Things.All(each => TapsLeft(each) == 0))
            ActionCompleted();
    }

    protected override void OnCreated()
    {
        foreach (var thing in Things)
        {
            var detector = thing.InteractionDetector;
            ShowFirstLook(thing);
            detector.SetDetectionAllowed(false);
            detector.OnTouchDown += (_, _) => HandleClick(detector);
        }
    }

    private void ShowFirstLook(TapToChangeObject thing)
    {
        currentIndex[thing.InteractionDetector] = 0;
        for (var i = 0; i < thing.ObjectsToActivate.Count; i++)
            thing.ObjectsToActivate[i].Active = i == 0;
    }
}
