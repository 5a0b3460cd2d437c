namespace Activities;

/// <summary>A guided part whose story and chores are told elsewhere.</summary>
public sealed class StoryPart<T> : GuidedPart<T> where T : struct, Enum
{
    public required Func<IEnumerator<Wait?>> Story { get; init; }

    public required Func<IEnumerable<Chore>> Chores { get; init; }

    public Vector3 CameraOffset { get; init; }

    /// <summary>From 0 to 1: how much of it the child has done.</summary>
    public Func<float>? Share { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        MoveCamera(CameraOffset);
        return Story();
    }

    protected override IEnumerable<Chore> FindChores() => Chores();

    protected override void OnStep()
    {
        if (!InProgress || Share?.Invoke() is not { } share || share <= Progress)
            return;
        Progress = share;
        Hint.NoteProgress();
    }
}
