namespace Zudadezadar.Gameplay.Police;

/// <summary>Lets the wind that meets a leaf take it along.</summary>
public sealed class LeafParticleCollisionPusher : Component
{
    private static readonly Vector2 wind = new(-1, 0.15f);

    private Leaf leaf = null!;
    private bool isPushingAllowed;

    /// <summary>It blows only while it is carried.</summary>
    public required DraggableObject Blower { get; init; }

    public required LeafPile Pile { get; init; }

    public void SetIsPushingAllowed(bool allowed = true) => isPushingAllowed = allowed;

    protected override void OnCreated()
    {
        leaf = Get<Leaf>()!;
        Get<ParticleCollisionDetector>()!.OnHit += Push;
    }

    protected override void OnStep()
    {
        if (Pile.AreStragglers)
            Push();
    }

    private void Push()
    {
        if (isPushingAllowed && Blower.IsDragging && leaf.IsLying)
            Pile.Push(leaf, wind);
    }
}
