namespace Zudadezadar.Gameplay.Veterinarian;

public readonly record struct InteractionDetectorColorPair(InteractionDetector InteractionDetector, Color Color);

/// <summary>Bubbles that rise beside the work. A tap bursts one into its colour, and soon another one rises.</summary>
public sealed class ClickColoredParticlesSpawner : Component
{
    private const float Rise = 0.4f;
    private const float Sway = 0.12f;
    private const float ComesAgainAfter = 1.5f;

    private readonly List<(InteractionDetectorColorPair Pair, Vector3 Home)> bubbles = [];

    public AudioPlayerFunctionality BurstSound { get; init; } = "role-play/BubblePop";

    public Action? FirstBurst { get; set; }

    public void AddBubble(DrawingName drawing, Color color, float x, float y, float scale)
    {
        var bubble = Node.Put(drawing, x, y, scale, order: Clinic.Foam); // behind the tools, or it would catch the finger that takes one
        bubble.Add(new CircleCollider { Radius = 0.75f });
        bubbles.Add((new(bubble.Add(new InteractionDetector()), color), bubble.Position));
    }

    protected override void OnCreated()
    {
        foreach (var (pair, _) in bubbles)
            pair.InteractionDetector.OnDetectorTouchDown += Burst;
    }

    protected override void OnStep()
    {
        for (var i = 0; i < bubbles.Count; i++)
        {
            var (pair, home) = bubbles[i];
            var bubble = pair.InteractionDetector.Node;
            var y = bubble.Y + Rise * Time.Delta;
            bubble.Position = new(home.X + Sway * MathF.Sin(Time.Sway * 1.3f + i * 2), y > 6 ? -2 : y, 0);
        }
    }

    private void Burst(InteractionDetector bubble, int finger)
    {
        var ((_, color), home) = bubbles.Find(known => known.Pair.InteractionDetector == bubble);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, bubble.Node.WorldPosition, color, 1);
        BurstSound.Play();
        FirstBurst?.Invoke();
        FirstBurst = null;
        var size = bubble.Node.Scale;
        bubble.Node.Scale = Vector3.Zero;
        bubble.Node.Position = home with { Y = -1 };
        bubble.Node.ScaleTo(size, 0.5f, Ease.OutBack).Play(delay: ComesAgainAfter);
    }
}
