/*
 * Passes initialization and reactions on to a list of Wumbles, in list order.
 */
namespace Activities;

/// <summary>Lets several Wumbles react together.</summary>
public sealed class WumbleNPCManager : Component
{
    public IReadOnlyList<WumbleNPCAnimator> Npcs { get; set; } = [];

    public void Initialize()
    {
        foreach (var npc in Npcs)
            npc.Initialize();
    }

    /// <summary>
    /// Replaces the list before initializing; Wumbles that were initialized earlier ignore the
    /// repeated call.
    /// </summary>
    public void Initialize(IReadOnlyList<WumbleNPCAnimator> npcs)
    {
        Npcs = npcs;
        Initialize();
    }

    /// <summary>
    /// Each one idles again by itself afterwards, as idleAfterPlaying keeps its default.
    /// </summary>
    public void PlayReaction(NPCResponseType responseType, bool loopReaction = false)
    {
        foreach (var npc in Npcs)
            npc.PlayReaction(responseType, loopReaction);
    }
}
