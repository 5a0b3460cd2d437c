/*
 * Puts a piece of food between the teeth, tilted at random, and fades it in. FallDown marks it as
 * hit, plays the sounds and crumbs, and lets it turn and drop out of the mouth. The node is then
 * switched off, not destroyed.
 */
namespace Activities.TeethCleaning;

/// <summary>Food that is stuck between two teeth.</summary>
public sealed class FlossableObject : Component
{
    public const int Order = 25;

    /// <summary>
    /// The longest fade; FlossingPart waits this long before it brings the floss, so that all the
    /// food can be seen by then.
    /// </summary>
    public const float MaxAppearDuration = 0.3f;

    private const float MinAppearDuration = 0.1f;
    private const float MinFallDuration = 0.5f;
    private const float MaxFallDuration = 1.2f;
    private const float MaxZRotation = 20;
    private const float HiddenY = -10;

    public required SpriteRenderer SpriteRenderer { get; init; }

    public bool IsHit { get; private set; }

    public static FlossableObject Add(Node mouth, Vector2 at, float scale, DrawingName drawing)
    {
        var node = mouth.Add("Bit", at.WithZ(0));
        node.Scale = new(scale);
        node.Angle = node.Session.Random.Range(-MaxZRotation, MaxZRotation);
        Sprite sprite = drawing;
        SpritesComparer.Prepare([sprite]);
        var bit = node.Add(new FlossableObject { SpriteRenderer = node.Add(new SpriteRenderer { Sprite = sprite, Order = Order, Alpha = 0 }) });
        bit.Appear();
        return bit;
    }

    public void FallDown()
    {
        // Set at once, while the piece is still in sight and falling.
        IsHit = true;
        TeethSounds.Play("FlossSquish");
        TeethSounds.Play("FlossPop");
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Node.WorldPosition, SpritesComparer.CalculateDominantColor(SpriteRenderer.Sprite!), 1); // crumbs of it
        var seconds = Session.Random.Range(MinFallDuration, MaxFallDuration);
        // Both moves share one random time of 0.5 to 1.2 seconds, so the turn ends with the fall.
        // InBack lifts the piece a little before it drops.
        Motion.Together(Node.MoveYTo(HiddenY, seconds, Ease.InBack), Node.TurnTo(200, seconds, Ease.Linear)).Play(() => Node.Active = false);
    }

    private void Appear() => SpriteRenderer.FadeTo(1, Session.Random.Range(MinAppearDuration, MaxAppearDuration), Ease.InSine).Play();
}
