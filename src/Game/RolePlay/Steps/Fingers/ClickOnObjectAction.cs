/*
 * Collects taps in clicked and completes once enough different detectors were tapped. StartAction
 * subscribes to the detectors and allows detection; each click goes to HandleClick, which records
 * it, gives feedback and asks CompleteIfEnough. Derived classes may widen Detectors, listen to
 * other events or answer a click themselves, while completion depends on clicked alone.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Done when each of these things was tapped.</summary>
public class ClickOnObjectAction : ChildsTurnAction
{
    private readonly List<InteractionDetector> clicked = [];

    public required IReadOnlyList<InteractionDetector> InteractionDetectors { get; init; }

    /// <summary>How many taps will do; 0 for all.</summary>
    public int Enough { get; init; }

    public bool HideDetectorAfterClick { get; init; }

    public AudioPlayerFunctionality? ClickSoundPlayer { get; init; }

    public IReadOnlyList<ParticleTemplate> ClickParticleEffects { get; init; } = [];

    /// <summary>In the order of the taps.</summary>
    public IReadOnlyList<InteractionDetector> ClickedDetectorsList => clicked;

    public event Action<InteractionDetector>? OnClickDetectorClicked;

    public override IEnumerable<Chance> Chances => InteractionDetectors.Except(clicked).Select(static detector => new Chance(detector.Node));

    /// <summary>All that can be tapped meanwhile.</summary>
    protected virtual IEnumerable<InteractionDetector> Detectors => InteractionDetectors;

    public override void StartAction()
    {
        // A start while the step is already working keeps the taps made so far.
        if (!IsWorking)
            clicked.Clear(); // a further run begins anew
        base.StartAction();
        SetClickDetectorListeners(true);
        SetClickDetectorsDetectionAllowed(true);
        // With no detectors and Enough at 0, the 0 taps needed are there already, and no click
        // would ever come to complete the step.
        CompleteIfEnough();
    }

    public override void StopAction()
    {
        base.StopAction();
        SetClickDetectorListeners(false);
        SetClickDetectorsDetectionAllowed(false);
    }

    protected override void OnCreated() => SetClickDetectorsDetectionAllowed(false);

    protected virtual void SetClickDetectorListeners(bool listen)
    {
        foreach (var detector in Detectors)
        {
            // Removed first, so a repeated start doesn't have one click handled twice.
            detector.OnDetectorClick -= HandleClick;
            if (listen)
                detector.OnDetectorClick += HandleClick;
        }
    }

    private void SetClickDetectorsDetectionAllowed(bool allowed)
    {
        foreach (var detector in Detectors)
            detector.SetDetectionAllowed(allowed);
    }

    protected virtual void HandleClick(InteractionDetector detector)
    {
        // A second tap on the same thing neither counts nor gives feedback.
        if (clicked.Contains(detector))
            return;
        clicked.Add(detector);
        var place = detector.Middle; // whoever hears of it may take the thing away
        OnClickDetectorClicked?.Invoke(detector);
        if (HideDetectorAfterClick)
            detector.Node.Active = false;
        Burst(ClickParticleEffects, place);
        ClickSoundPlayer?.Play();
        NoteProgress();
        CompleteIfEnough();
    }

    private void CompleteIfEnough()
    {
        // With 5 detectors, Enough = 3 completes at the third tap and Enough = 0 at the fifth.
        if (clicked.Count < (Enough > 0 ? Enough : InteractionDetectors.Count))
            return;
        // Done before ActionCompleted, so that whatever follows it finds these detectors released
        // and may set them up for itself.
        SetClickDetectorListeners(false);
        SetClickDetectorsDetectionAllowed(false);
        ActionCompleted();
    }
}
