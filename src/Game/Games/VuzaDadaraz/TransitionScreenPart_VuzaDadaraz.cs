/*
 * Swaps the rooms by way of an iris transition: the transition gets a callback, and that callback
 * hides what the previous sock part names and shows what the next one names.
 */
namespace Activities.VuzaDadaraz;

/// <summary>From one room to the next.</summary>
public sealed class TransitionScreenPart_VuzaDadaraz : PartBase_VuzaDadaraz
{
    public TransitionScreenPart_VuzaDadaraz() => PartType = PartName_VuzaDadaraz.TransitionPart;

    public required TransitionController_VuzaDadaraz TransitionController { get; init; }

    public required PartsController_VuzaDadaraz PartsController { get; init; }

    /// <summary>The picture closes around its face. Without it, in the middle.</summary>
    public WumbleReferences_VuzaDadaraz? WumbleReferences { get; init; }

    protected override IEnumerator<Wait?> Tell() => TransitionController.StartTransition(WumbleReferences?.Face ?? default, HandleTransitionReveals);

    private void HandleTransitionReveals()
    {
        // Hiding comes first, so a node that is in both lists ends up active. The other way round
        // it would vanish.
        SetObjectsActive(PartsController.TryGetPreviousSockPartHideObjects(), false);
        SetObjectsActive(PartsController.TryGetNextSockPartRevealObjects(), true);
    }

    private static void SetObjectsActive(IEnumerable<Node> objects, bool isActive)
    {
        foreach (var thing in objects)
            thing.Active = isActive;
    }
}
