namespace Activities.VadoZurez;

/// <summary>Leaps out of the list and flies to a part that was passed by, and the camera flies along.</summary>
public sealed class GuidingStar : Component
{
    public const float FlightSeconds = 0.9f;

    private const float FlightHeight = 1.2f;
    private const float Turns = 360;
    private const int Order = 90;

    private static readonly ParticleEffect dots = new()
    {
        Sprites = [Art.Particles.Dot],
        Colors = [Color.Hex("#FFE08A"), Color.White, Palette.Sunny],
        Loops = true,
        Rate = 40,
        Life = (0.5f, 0.8f),
        Speed = (0, 0.2f),
        Size = (0.18f, 0.34f),
    };

    public required ParticleSystem Trail { get; init; }

    public static GuidingStar Add(Node maze)
    {
        var node = maze.Add("Star");
        node.Add(new SpriteRenderer { Sprite = Art.ItemStar, Order = Order });
        node.Scale = Vector3.Zero;
        var trail = node.Add("Trail").Add(new ParticleSystem { Effect = dots, Order = Order - 1, PlaysOnStart = false });
        return node.Add(new GuidingStar { Trail = trail });
    }

    /// <param name="from">On the screen.</param>
    public void FlyTo(Vector2 from, Node part)
    {
        var camera = Session.MainCamera!;
        Node.Scale = Vector3.Zero;
        Node.ScaleTo(0.42f, 0.2f, Ease.OutBack).Play();
        Node.Angle = 0;
        Node.TurnTo(-Turns, FlightSeconds, Ease.OutSine).Play();
        Trail.Play();
        // The list stays on the screen while the world goes by.
        Motion.Of(FlightSeconds, Ease.InOutSine, share =>
            Node.WorldPosition = Vector3.Lerp(camera.ScreenToWorld(from), part.WorldPosition, share) + new Vector3(0, FlightHeight * MathF.Sin(MathF.PI * share), 0), this).Play(Burst);
    }

    private void Burst()
    {
        Trail.Stop();
        Node.Scale = Vector3.Zero;
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Node.WorldPosition);
    }
}
