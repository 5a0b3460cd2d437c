/*
 * Leads a game through a list of parts, one at a time, and tells its listeners when a part starts,
 * when it ends and when none is left. The list must be filled before Initialize, which prepares
 * the parts and sets the index to the first; Begin then starts the chain. Each part receives
 * HandlePartCompleted as its callback, and that callback advances the index and starts the next
 * part, so the sequence drives itself. The index is the shared state from which the current,
 * previous and next part are worked out.
 */
using System.Diagnostics.CodeAnalysis;

namespace Activities;

/// <summary>Runs the parts of a game one after another.</summary>
public abstract class BasePartsController<TActivityPartBase, TPartsNameEnum> : Component
    where TActivityPartBase : ActivityPartBase<TPartsNameEnum>
    where TPartsNameEnum : struct, Enum
{
    public event Action<TPartsNameEnum, int>? OnPartStarted;

    /// <summary>The part that is over still counts as the current one.</summary>
    public event Action<TPartsNameEnum, int>? OnPartCompleted;

    public event Action? OnAllPartsCompleted;

    public List<TActivityPartBase> ActivityParts { get; set; } = [];

    /// <summary>
    /// Runs from 0 up to PartsCount itself; that last value means that all parts are over.
    /// </summary>
    public int CurrentPartIndex { get; private set; }

    public bool HasActivityStarted { get; private set; }

    public int PartsCount => ActivityParts.Count;

    /// <summary>With the running part counted as done.</summary>
    public float CurrentPartsProgress => (CurrentPartIndex + 1f) / PartsCount;

    public bool IsFirstPart => CurrentPartIndex == 0;

    public bool IsLastPart => CurrentPartIndex + 1 == PartsCount;

    public virtual bool CanStartNextPart => CurrentPartIndex < PartsCount;

    /// <summary>The running part; none before the first and after the last.</summary>
    public TActivityPartBase? CurrentSelectedPart => CurrentPartIndex < PartsCount ? ActivityParts[CurrentPartIndex] : null;

    /// <summary>
    /// Falls back to the enum's zero value when no part runs, which may also be a real part's name.
    /// Check CurrentSelectedPart to tell them apart.
    /// </summary>
    public TPartsNameEnum CurrentPartName => CurrentSelectedPart?.PartType ?? default;

    public int CurrentPartMistakesCount => CurrentSelectedPart?.MistakesCount ?? 0;

    /// <summary>
    /// Once all parts are over this is the last one, as the index then stands just behind it.
    /// </summary>
    public TActivityPartBase? PreviousPart => CurrentPartIndex > 0 ? ActivityParts[CurrentPartIndex - 1] : null;

    public TActivityPartBase? NextPart => CurrentPartIndex + 1 < PartsCount ? ActivityParts[CurrentPartIndex + 1] : null;

    protected BaseActivityData? ActivityData { get; private set; }

    protected BaseDifficultyData? DifficultyData { get; private set; }

    /// <summary>Makes these the only listeners, and prepares all parts.</summary>
    public virtual void Initialize(Action<TPartsNameEnum, int> onPartStarted, Action<TPartsNameEnum, int> onPartCompleted, Action onAllPartsCompleted, BaseActivityData? activityData, BaseDifficultyData? difficultyData)
    {
        ActivityData = activityData;
        DifficultyData = difficultyData;
        CurrentPartIndex = 0;
        OnPartStarted = onPartStarted;
        OnPartCompleted = onPartCompleted;
        OnAllPartsCompleted = onAllPartsCompleted;
        foreach (var part in ActivityParts)
            part.Initialize();
    }

    /// <summary>The game calls this when its own introduction is over.</summary>
    public void Begin()
    {
        // Runs before the flag is set, so listeners to the first start still see
        // HasActivityStarted as false. With an empty list it reports at once that all parts are
        // completed.
        TryStartNextPart();
        HasActivityStarted = true;
    }

    protected virtual bool TryStartNextPart()
    {
        // With three parts the third completion moves the index to 3, and the chain ends here.
        if (!CanStartNextPart)
        {
            OnAllPartsCompleted?.Invoke();
            return false;
        }
        var part = ActivityParts[CurrentPartIndex];
        // The part begins before its start is announced, so listeners meet one that is already
        // under way.
        part.Begin(HandlePartCompleted);
        HandlePartStarted(part);
        return true;
    }

    protected virtual void HandlePartStarted(ActivityPartBase<TPartsNameEnum> part) => OnPartStarted?.Invoke(part.PartType, CurrentPartIndex);

    protected virtual void HandlePartCompleted(ActivityPartBase<TPartsNameEnum> part)
    {
        OnPartCompleted?.Invoke(part.PartType, CurrentPartIndex);
        // Must stay between the two calls: earlier, listeners would see the wrong current part;
        // later, the same part would begin again.
        CurrentPartIndex++;
        TryStartNextPart();
    }

    /// <summary>
    /// Adds up the whole list, whatever the index, so finished parts still count.
    /// </summary>
    public int GetCurrentAllPartsMistakesCount() => ActivityParts.Sum(part => part.MistakesCount);

    protected bool TryConvertActivityData<T>([NotNullWhen(true)] out T? data) where T : BaseActivityData =>
        Conversion.TryConvert(ActivityData, "Invalid activity data type", out data);

    protected bool TryConvertDifficultyData<T>([NotNullWhen(true)] out T? data) where T : BaseDifficultyData =>
        Conversion.TryConvert(DifficultyData, "Invalid difficulty data type", out data);
}
