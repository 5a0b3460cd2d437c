/*
 * Builds the counting parts and leads from one to the next. TryStartNextPart either scatters the
 * first part or has TransitionController travel there from the previous one. Both ways end in
 * BeginNextPartCustom, which runs only when that animation calls back, so the numbers stay out of
 * reach until the part is in place.
 */
using System.Diagnostics.CodeAnalysis;

namespace Activities.CountingGalaxy;

/// <summary>The first part begins with a sneeze, each other one with a travel.</summary>
public sealed class CountingGalaxyPartsController : BasePartsController<CountingPart, CountingGalaxyPartName>
{
    public required TransitionControllerCG TransitionController { get; init; }

    public Action? OnTravelBegins { get; set; }

    public Action<CountingPart>? OnCountingBegins { get; set; }

    /// <summary>The running part or, after the last, that one.</summary>
    public CountingPart Current => ActivityParts[Math.Min(CurrentPartIndex, PartsCount - 1)];

    /// <summary>While the scene is built, so that all pictures are ready when it opens.</summary>
    public CountingPart? SpawnCountingPart(ObjectSkinName kind, int partIndex, DifficultyDataCountingGalaxy level, Color shadowColor)
    {
        if (!ActivityDataCountingGalaxy.TryGetVisualsForSkin(kind, out var center, out var numbers))
        {
            // The caller leaves out a null and passes the length of its list as the index, so the
            // next kind takes over this partIndex.
            Log.Error($"No visuals found for skin: {kind}. Skipping part creation.");
            return null;
        }
        var count = ActivityDataCountingGalaxy.GetNumbersToCountForPartIndex(partIndex, Session.Random);
        return CountingPart.Add(Node, kind, center, numbers, count, number => level.HasDots(partIndex, number), shadowColor);
    }

    /// <summary>None if the child has counted nothing.</summary>
    public bool TryGetLastCompletedCountingPart([NotNullWhen(true)] out CountingPart? lastPart)
    {
        // Goes by place in the list, not by the time of completion.
        lastPart = ActivityParts.FindLast(static part => part.IsCompleted);
        return lastPart != null;
    }

    protected override bool TryStartNextPart()
    {
        if (!CanStartNextPart)
            return base.TryStartNextPart();
        if (IsFirstPart)
        {
            Current.ScatterOnPathAnim(() =>
            {
                BeginNextPartCustom();
                // Comes after Begin, because the hint does nothing unless the part is in progress.
                Current.HintFirstNumberDrag();
            });
            return true;
        }
        OnTravelBegins?.Invoke();
        TransitionController.BeginTransition(PreviousPart!.GalaxyCenterObject, Current, () =>
        {
            // The old part stays visible during the travel and is switched off only on arrival.
            PreviousPart!.PartObjectEnabled = false;
            BeginNextPartCustom();
        });
        return true;
    }

    private void BeginNextPartCustom()
    {
        Current.ExposeNumbersAnim();
        Current.Begin(HandlePartCompleted);
        HandlePartStarted(Current);
        OnCountingBegins?.Invoke(Current);
    }
}
