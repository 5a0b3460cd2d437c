namespace Cutscenes;

/// <summary>One cutscene: a film of known length with lines that the activity gives it.</summary>
public class CutsceneObjectBase : Component
{
    private readonly List<CutsceneNarratorData> narratorData = [];
    private Routine? waiting;
    private bool isCutsceneStarted;
    private bool canBeSkipped;
    private int currentNarratorDataIndex;

    public CutsceneType Type { get; init; }

    public required Timeline CutsceneStartClip { get; init; }

    public required TimelinePlayer Animator { get; init; }

    public required CutsceneCallbacks CutsceneCallbacks { get; init; }

    /// <summary>Runs from the start on, without being asked.</summary>
    public bool PlayOnInit { get; init; }

    public bool DisableOnInit { get; init; } = true;

    public bool DisableOnComplete { get; init; } = true;

    /// <summary>Speaks every time, not only on the first visit.</summary>
    public bool ForcePlayNarration { get; init; }

    /// <summary>Seconds by which the game goes on before the film ends.</summary>
    public float EndCallbackOffset { get; init; }

    /// <summary>Seconds; the film's own length if left out.</summary>
    public float CutsceneDuration { get => field > 0 ? field : CutsceneStartClip.Length; init; }

    public bool IsActive
    {
        get => Node.Active;
        set => Node.Active = value;
    }

    /// <summary>What follows. Gone as soon as it was called.</summary>
    protected Action? OnCutsceneComplete { get; private set; }

    protected override void OnEnabled() => CutsceneCallbacks.OnPlayNarratorSound += PlayNextNarratorSound;

    protected override void OnDisabled()
    {
        CutsceneCallbacks.OnPlayNarratorSound -= PlayNextNarratorSound;
        canBeSkipped = false;
    }

    public virtual void Initialize()
    {
        if (CutsceneDuration <= 0)
            Log.Error($"Cutscene duration for {Node.Name} isn't set. Its timeline has no length, so give it a {nameof(CutsceneDuration)}");
        if (!isCutsceneStarted)
        {
            Animator.IsEnabled = PlayOnInit;
            if (PlayOnInit)
                Animator.Play(CutsceneStartClip);
        }
        IsActive = !DisableOnInit;
    }

    public virtual void BeginCutscene(Action? onCutsceneComplete)
    {
        OnCutsceneComplete = onCutsceneComplete;
        IsActive = true;
        Animator.IsEnabled = true;
        Animator.Play(CutsceneStartClip);
        isCutsceneStarted = true;
        canBeSkipped = true;
        waiting?.Stop();
        waiting = Run(WaitForEnd());
    }

    /// <summary>Skips what is left of it. One that is over stays over.</summary>
    public virtual void TryEndCutscene()
    {
        if (!canBeSkipped)
            return;
        waiting?.Stop();
        if (DisableOnComplete)
            IsActive = false;
        Complete();
    }

    public void AddNarratorData(IEnumerable<CutsceneNarratorData> narratorData) => this.narratorData.AddRange(narratorData);

    private IEnumerator<Wait?> WaitForEnd()
    {
        yield return Wait.Seconds(CutsceneDuration - EndCallbackOffset);
        Complete();
        if (!DisableOnComplete)
            yield break;
        yield return Wait.Seconds(EndCallbackOffset);
        IsActive = false;
    }

    private void Complete()
    {
        canBeSkipped = false;
        var completed = OnCutsceneComplete;
        OnCutsceneComplete = null; // it may begin this cutscene again, with another one
        completed?.Invoke();
    }

    private void PlayNextNarratorSound()
    {
        if (currentNarratorDataIndex >= narratorData.Count)
            return;
        var line = narratorData[currentNarratorDataIndex++];
        NarrationRequests.RequestNarration(line.NarratorSound, line.ForcePlay, line.OnBegin, line.OnComplete);
    }
}
