namespace Utility;

/// <summary>Starts a group of intro elements together and tells once when all have finished.</summary>
public sealed class IntroSequence : Component
{
    private int completedCount;

    public IReadOnlyList<IntroSequenceElementBase> SequenceElements { get; init; } = [];

    public event Action? OnIntroSequenceEnd;

    public bool IsInProgress { get; private set; }

    public void Initialize()
    {
        foreach (var element in SequenceElements)
            element.Initialize();
    }

    public void BeginSequence(Action? onComplete = null)
    {
        if (SequenceElements.Count == 0)
        {
            onComplete?.Invoke();
            return;
        }
        OnIntroSequenceEnd = onComplete;
        IsInProgress = true;
        completedCount = 0;
        foreach (var element in SequenceElements)
            element.Begin(HandleElementComplete);
    }

    protected override void OnDestroyed() => OnIntroSequenceEnd = null;

    private void HandleElementComplete(IntroSequenceElementBase element)
    {
        if (++completedCount < SequenceElements.Count)
            return;
        IsInProgress = false;
        var ended = OnIntroSequenceEnd;
        OnIntroSequenceEnd = null;
        ended?.Invoke();
    }
}
