namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>A bubble that rises from what was tapped, and fades.</summary>
public sealed class ClickBubbleEffect : PlayerAnimationFunctionality
{
    private const float MoveUpDistance = 0.55f;
    private const float HorizontalDrift = 0.08f;
    private const float Duration = 0.7f;
    private const float StartAlpha = 0.9f;
    private const float StartScale = 0.95f;
    private const float EndScale = 1.15f;

    private readonly SpriteRenderer bubble;
    private Vector3 start;
    private float size;
    private float delay;

    /// <param name="bubble">Unseen until then.</param>
    public ClickBubbleEffect(SpriteRenderer bubble)
    {
        (this.bubble, start, size) = (bubble, bubble.Node.Position, bubble.Node.Scale.X);
        bubble.Node.Active = false;
    }

    public void PlayAnimation(Vector3 place, Sprite picture, float size, float delay)
    {
        (start, this.size, this.delay, bubble.Sprite) = (place, size, delay, picture);
        PlayAnimation();
    }

    public override void StopAnimation()
    {
        base.StopAnimation();
        bubble.Node.Active = false;
    }

    protected override Motion MakeMotion()
    {
        var way = new Vector3(bubble.Session.Random.Range(-HorizontalDrift, HorizontalDrift), MoveUpDistance, 0);
        return Motion.Sequence(Motion.Pause(delay), Motion.Call(() => bubble.Node.Active = true), Motion.Of(Duration, Ease.OutSine, t =>
        {
            bubble.Node.Position = start + way * t;
            bubble.Node.Scale = new(size * Maths.Lerp(StartScale, EndScale, t));
            bubble.Alpha = StartAlpha * (1 - t);
        }, bubble));
    }

    protected override void Completed()
    {
        bubble.Node.Active = false;
        base.Completed();
    }
}
