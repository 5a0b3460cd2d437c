/*
 * Measures how fast the bristles move in each step and hands lying leaves they touch to the pile,
 * which decides whether a leaf flies or only stirs.
 */
namespace Zudadezadar.Gameplay.Police;

/// <summary>The broom pushes leaves off the way it is swept, and is heard while it does.</summary>
public sealed class LeafPusher : Component
{
    private const float MovementVelocityScale = 1 / 12f;

    private Vector2 lastPos;
    private bool isPushingAllowed;

    public required DraggableObject DraggableObject { get; init; }

    public required Collider Bristles { get; init; }

    public required LeafPile Pile { get; init; }

    public required AudioForTimePlayer PushSoundPlayerForTime { get; init; }

    public void SetIsPushingAllowed(bool allowed) => isPushingAllowed = allowed;

    protected override void OnStep()
    {
        var place = Bristles.Node.WorldPosition.XY();
        var velocity = (place - lastPos) / Time.Delta;
        // Kept up to date even while pushing is off, or the first push would count all the way
        // since the last one.
        lastPos = place;
        PushSoundPlayerForTime.TryDisableAudio();
        if (!isPushingAllowed || !DraggableObject.IsDragging)
            return;
        foreach (var leaf in Pile.Leafs)
        {
            // Once few leaves are left, the pile lets them go without being touched.
            if (!leaf.IsLying || (!Pile.AreStragglers && !leaf.Get<Collider>()!.Overlaps(Bristles)))
                continue;
            // A sweep of 12 units per second becomes length 1, at which Leaf.Push reaches its full
            // force.
            Pile.Push(leaf, velocity * MovementVelocityScale);
            PushSoundPlayerForTime.PlayAudio();
        }
    }

    protected override void OnDisabled() => PushSoundPlayerForTime.ForceDisableAudio();
}
