namespace Zudadezadar.Gameplay.Shared;

/// <summary>Scissors open in the hand, snap at each cut, and close when they are put down.</summary>
public sealed class ScissorsAnimator : Component
{
    public required DraggableObject DraggableObject { get; init; }

    public required ICutter Cutter { get; init; }

    public required ScissorsCuttingAnimation CuttingAnimation { get; init; }

    protected override void OnCreated()
    {
        DraggableObject.OnDragStarted += CuttingAnimation.PlayOpenScissorsAnimation;
        DraggableObject.OnDragEnded += CuttingAnimation.PlayCloseScissorsAnimation;
        Cutter.OnCutted += CuttingAnimation.PlaySingleCutAnimation;
    }
}
