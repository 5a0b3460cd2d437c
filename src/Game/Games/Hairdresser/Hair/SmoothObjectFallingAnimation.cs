namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Cut hair: dry it sails, turning, and lies for a while. Wet it drops straight, and slides down.</summary>
public sealed class SmoothObjectFallingAnimation : Component
{
    private const float Gravity = -14;
    private const float TurnsBy = 90; // degrees for each unit to the side
    private const float LiesFor = 6;
    private const float ClingsFor = 1.5f;
    private const float SlidesBy = 0.6f;
    private const float AnimationDuration = 0.6f; // of vanishing

    private float floor;
    private Vector2 speed;
    private bool isFalling;

    public bool AutoStart { get; init; } = true;

    /// <summary>From 0 to 1.</summary>
    public float Wet { get; init; }

    public void PlayAnimation()
    {
        floor = Props.At(0, Session.Random.Range(800f, 960)).Y; // on the cape, or the counter
        speed = new Vector2(Session.Random.Range(-1.6f, 1.6f), 2.5f) * (1 - Wet);
        isFalling = true;
    }

    protected override void OnStarted()
    {
        if (AutoStart)
            PlayAnimation();
    }

    protected override void OnStep()
    {
        if (!isFalling)
            return;
        speed.Y += Gravity * Time.Delta;
        Node.WorldPosition += (speed * Time.Delta).WithZ(0);
        Node.Angle += speed.X * TurnsBy * Time.Delta;
        if (Node.WorldPosition.Y <= floor)
            Land();
    }

    private void Land()
    {
        isFalling = false;
        Motion.Sequence(
            Node.PunchScale(new(0.2f, -0.2f, 0), 0.25f, 5),
            Motion.Pause(Maths.Lerp(LiesFor, ClingsFor, Wet)),
            Motion.Together(Node.MoveYTo(Node.Y - SlidesBy * Wet, AnimationDuration, Ease.InSine), Get<SpriteRenderer>()!.FadeTo(0, AnimationDuration, Ease.InSine))).Play(Node.Destroy);
    }
}
