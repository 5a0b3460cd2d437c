/*
 * Each public method stands for one fixed position in CutsceneSpineObjects and passes it to
 * TrySetAnimation or TrySetEmptyAnimation. Those find the character through
 * TryGetSkeletonAnimation and then change a single track of its skeleton. The order of the list
 * therefore decides whom a timeline call reaches, and reordering it redirects the calls. Missing
 * data, a position beyond the list and an empty place in it are logged as errors and leave the
 * tracks alone.
 */
namespace Wumbles.Characters;

/// <summary>What a cutscene asks of one of its characters.</summary>
public sealed record CutsceneSpineAnimationData(string AnimationName)
{
    public int TrackIndex { get; init; }

    public bool LoopAnimation { get; init; }

    /// <summary>
    /// Starts at the same number as DEFAULT_MIX_DURATION but isn't tied to it, so a new default has
    /// to be entered in both places.
    /// </summary>
    public float MixDuration { get; init; } = 0.2f;
}

/// <summary>Lets the timeline of a cutscene set animations on up to five characters.</summary>
public sealed class WorldSpineAnimationEventPlayer : Component
{
    private const float DEFAULT_MIX_DURATION = 0.2f;

    public IReadOnlyList<SkeletonRenderer?> CutsceneSpineObjects { get; init; } = [];

    public void Animate0IndexObject(CutsceneSpineAnimationData? data) => TrySetAnimation(0, data);

    public void Animate1IndexObject(CutsceneSpineAnimationData? data) => TrySetAnimation(1, data);

    public void Animate2IndexObject(CutsceneSpineAnimationData? data) => TrySetAnimation(2, data);

    public void Animate3IndexObject(CutsceneSpineAnimationData? data) => TrySetAnimation(3, data);

    public void Animate4IndexObject(CutsceneSpineAnimationData? data) => TrySetAnimation(4, data);

    public void Set0IndexObjectEmptyAnimation(int trackIndex) => TrySetEmptyAnimation(0, trackIndex);

    public void Set1IndexObjectEmptyAnimation(int trackIndex) => TrySetEmptyAnimation(1, trackIndex);

    public void Set2IndexObjectEmptyAnimation(int trackIndex) => TrySetEmptyAnimation(2, trackIndex);

    public void Set3IndexObjectEmptyAnimation(int trackIndex) => TrySetEmptyAnimation(3, trackIndex);

    public void Set4IndexObjectEmptyAnimation(int trackIndex) => TrySetEmptyAnimation(4, trackIndex);

    /// <summary>
    /// Data is checked before the character, so a call that lacks both logs only the missing data.
    /// </summary>
    private void TrySetAnimation(int index, CutsceneSpineAnimationData? data)
    {
        if (data == null)
            Log.Error("Animation data wasn't assigned");
        else if (TryGetSkeletonAnimation(index) is { } character)
            character.Skeleton.Tracks.Set(data.TrackIndex, data.AnimationName, data.LoopAnimation).MixSeconds = data.MixDuration;
    }

    private void TrySetEmptyAnimation(int index, int trackIndex) =>
        TryGetSkeletonAnimation(index)?.Skeleton.Tracks.SetEmpty(trackIndex, DEFAULT_MIX_DURATION);

    /// <summary>
    /// Gives null after logging, so callers need only a null check. With three entries, index 3
    /// counts as not assigned, while a null entry at index 1 is reported as none.
    /// </summary>
    private SkeletonRenderer? TryGetSkeletonAnimation(int index)
    {
        if (index < 0 || index >= CutsceneSpineObjects.Count)
            Log.Error($"Skeleton Animation at index {index} wasn't assigned");
        else if (CutsceneSpineObjects[index] is { } character)
            return character;
        else
            Log.Error($"Skeleton Animation at index {index} is none");
        return null;
    }
}
