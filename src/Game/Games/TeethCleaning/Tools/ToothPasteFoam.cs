namespace Activities.TeethCleaning;

/// <summary>A blob of foam on a tooth. Now and then a bubble rises from it.</summary>
public sealed class ToothPasteFoam : Component
{
    private const float AppearScaleTime = 0.35f;
    private const float DisappearDuration = 0.5f;
    private const float DisappearMoveOffset = 3;
    private const int Order = 30;

    private static readonly ParticleTemplate bubble = new(Effects.Bubbles.Effect with { Duration = 0.1f, Rate = 10 });

    private float initScale;
    private float bubbleAppearCooldown;

    public bool IsAppeared { get; private set; }

    public static ToothPasteFoam Add(Node mouth, Vector2 at, int kind, float scale)
    {
        var node = mouth.Add("Foam", at.WithZ(0));
        node.Scale = Vector3.Zero;
        node.Add(new SpriteRenderer { Sprite = new DrawingName($"games/shared/foam-{kind}"), Order = Order });
        return node.Add(new ToothPasteFoam { initScale = scale });
    }

    public void Appear()
    {
        IsAppeared = true;
        bubbleAppearCooldown = NextBubble();
        Node.ScaleTo(initScale, AppearScaleTime, Ease.OutBack).Play();
    }

    /// <summary>It slides down and is gone.</summary>
    public void Disappear()
    {
        IsAppeared = false;
        Motion.Together(Node.MoveYTo(Node.Y - DisappearMoveOffset, DisappearDuration, Ease.InQuad), Node.ScaleTo(0, DisappearDuration, Ease.InQuad)).Play(() => Node.Active = false);
    }

    protected override void OnStep()
    {
        if (!IsAppeared || (bubbleAppearCooldown -= Time.Delta) > 0)
            return;
        bubbleAppearCooldown = NextBubble();
        ParticlesPlayer.PlayParticlesSimple(bubble, Node.WorldPosition);
    }

    private float NextBubble() => Session.Random.Range(2f, 8);
}
