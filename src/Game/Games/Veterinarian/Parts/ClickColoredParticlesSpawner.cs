namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Bubbles that rise beside the work. A tap bursts one into its colour, and soon another one rises.</summary>
public sealed class ClickColoredParticlesSpawner : Component
{
    private const float Rise = 0.4f;
    private const float Sway = 0.12f;
    private const float ComesAgainAfter = 1.5f;

    private readonly List<(InteractionDetector Bubble, Color Color, Vector3 Home)> bubbles = [];

    public AudioPlayerFunctionality BurstSound { get; init; } = "role-play/BubblePop";

    public Action? FirstBurst { get; set; }

    public void AddBubble(DrawingName drawing, Color color, float x, float y, float scale)
    {
        var bubble = Node.Put(drawing, x, y, scale, order: Clinic.Foam); // behind the tools, or it would catch the finger that takes one
        bubble.Add(new CircleCollider { Radius = 0.75f });
        bubbles.Add((bubble.Add(new InteractionDetector()), color, bubble.Position));
    }

    protected override void OnCreated()
    {
        foreach (var (bubble, _, _) in bubbles)
            bubble.OnDetectorTouchDown += Burst;
    }

    protected override void OnStep()
    {
        for (var i = 0; i < bubbles.Count; i++)
        {
            var (bubble, _, home) = bubbles[i];
            var y = bubble.Node.Y + Rise * Time.Delta;
            bubble.Node.Position = new(home.X + Sway * MathF.Sin((float)Time.Now * 1.3f + i * 2), y > 6 ? -2 : y, 0);
        }
    }

    private void Burst(InteractionDetector bubble, int finger)
    {
        var (_, color, home) = bubbles.Find(known => known.Bubble == bubble);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, bubble.Node.WorldPosition, color, 1);
        BurstSound.Play();
        FirstBurst?.Invoke();
        FirstBurst = null;
        var size = bubble.Node.Scale;
        bubble.Node.Scale = Vector3.Zero;
        bubble.Node.Position = home with { Y = -1 };
        Motion.Sequence(Motion.Pause(ComesAgainAfter), bubble.Node.ScaleTo(size, 0.5f, Ease.OutBack)).Play();
    }
}
