/*
 * Grows a foam blob on a tooth, lets bubbles rise from it at random intervals, and slides it away
 * in the end. Add makes it at scale 0, so nothing is seen until Appear starts the growth and the
 * bubbles. Disappear stops the bubbles at once, but switches the node off only after the slide.
 */
namespace Activities.TeethCleaning;

/// <summary>A blob of foam on a tooth. Now and then a bubble rises from it.</summary>
public sealed class ToothPasteFoam : Component
{
    private const float AppearScaleTime = 0.35f;
    private const float BubbleAppearCooldownMin = 0.5f;
    private const float BubbleAppearCooldownMax = 2;
    private const float DisappearDurationMin = 0.75f;
    private const float DisappearDurationMax = 1.25f;
    private const float DisappearMoveOffsetMin = 0.5f;
    private const float DisappearMoveOffsetMax = 1.25f;
    private const int Order = 30;

    /// <summary>
    /// A rate of 10 over 0.1 seconds makes about one bubble a time.
    /// </summary>
    private static readonly ParticleTemplate bubble = new(Effects.Bubbles.Effect with { Duration = 0.1f, Rate = 10 });

    private float initScale;
    private float bubbleAppearCooldown;

    public required SpriteRenderer FoamRenderer { get; init; }

    public bool IsAppeared { get; private set; }

    public static ToothPasteFoam Add(Node mouth, Vector2 at, int kind, float scale)
    {
        var node = mouth.Add("Foam", at.WithZ(0));
        node.Scale = Vector3.Zero;
        var picture = node.Add(new SpriteRenderer { Sprite = new DrawingName($"games/shared/foam-{kind}"), Order = Order });
        return node.Add(new ToothPasteFoam { FoamRenderer = picture, initScale = scale });
    }

    public void Appear()
    {
        IsAppeared = true;
        // The first wait is at least 0.5 seconds, longer than the 0.35 of growing, so no bubble
        // leaves a half-grown blob.
        bubbleAppearCooldown = NextBubble();
        Node.ScaleTo(initScale, AppearScaleTime, Ease.OutBack).Play();
    }

    /// <summary>It slides down and is gone.</summary>
    public void Disappear()
    {
        IsAppeared = false;
        var duration = Session.Random.Range(DisappearDurationMin, DisappearDurationMax);
        Motion.Together(
            Node.MoveYTo(Node.Y - Session.Random.Range(DisappearMoveOffsetMin, DisappearMoveOffsetMax), duration, Ease.OutQuad),
            FoamRenderer.FadeTo(0, duration, Ease.OutQuad)).Play(() => Node.Active = false);
    }

    protected override void OnStep()
    {
        // The cooldown runs down only while IsAppeared is true, since the first test cuts off the
        // second.
        if (!IsAppeared || (bubbleAppearCooldown -= Time.Delta) > 0)
            return;
        bubbleAppearCooldown = NextBubble();
        ParticlesPlayer.PlayParticlesSimple(bubble, Node.WorldPosition);
    }

    private float NextBubble() => Session.Random.Range(BubbleAppearCooldownMin, BubbleAppearCooldownMax);
}
