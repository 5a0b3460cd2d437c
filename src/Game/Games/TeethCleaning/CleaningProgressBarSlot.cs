/*
 * Makes one slot of the bar from two pictures laid over each other: the tinted one of a step to
 * come, and the filled one, which stays at scale zero until Fill shows it.
 */
namespace Activities.TeethCleaning;

/// <summary>One step in the bar.</summary>
public sealed class CleaningProgressBarSlot : Component
{
    private const float PulsateScaleMultiplier = 1.2f;
    private const float PulsateDurationSeconds = 0.18f;

    private static readonly Color toCome = Color.Hex("#D6C8F2"); // or it would be white on white

    private Node filled = null!;

    public static CleaningProgressBarSlot Add(Node bar, Vector2 at, DrawingName notFilledSprite, DrawingName filledSprite)
    {
        var slot = bar.AddUi("Step", new(84), at: at);
        slot.Add(new UiImage { Sprite = notFilledSprite, Color = toCome, CatchesTouches = false });
        var filled = slot.AddUiFill("Done");
        filled.Add(new UiImage { Sprite = filledSprite, CatchesTouches = false });
        filled.Scale = Vector3.Zero;
        return slot.Add(new CleaningProgressBarSlot { filled = filled });
    }

    public void Fill()
    {
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars.OnCanvas(), Node.WorldPosition, Node.Parent);
        // Full size first, so the pulse goes from 1 to 1.2 and back, 0.18 seconds each way.
        filled.Scale = Vector3.One;
        filled.ScaleTo(PulsateScaleMultiplier, PulsateDurationSeconds, Ease.InOutQuad).Play(0, cycles: 2, Cycle.Yoyo);
    }
}
