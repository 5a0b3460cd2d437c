namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>
/// A guest of the clinic, with its feet on its object's place. It wags, blinks, tilts its head, and is glad.
/// </summary>
public sealed class Pet : Component
{
    /// <summary>Of all pets, so that mud and burrs suit each of them.</summary>
    public static readonly Vector2 DrawingSize = new(512, 640);

    private static readonly Vector2 foot = new(256, 625);

    private readonly float rhythm = Session.Current.Random.Range(0f, 3);
    private Node hopping = null!;
    private Tween mood;
    private float untilBlink = Session.Current.Random.Range(0.5f, 4); // they don't blink as one

    /// <summary>All that moves along when it hops.</summary>
    public Node Figure { get; private init; } = null!;

    public Node Head { get; private init; } = null!;

    public required AudioPlayerFunctionality Voice { get; init; }

    /// <summary>The large paws for the nails.</summary>
    public required DrawingName Paw { get; init; }

    /// <summary>One of those that hold on to the tub.</summary>
    public required DrawingName PawOnRim { get; init; }

    public static Pet Add(Node parent, string name, DrawingName drawing, DrawingName paw, DrawingName pawOnRim, string voice)
    {
        var node = parent.Add(name);
        node.PutShadow(new(0.2f, 0.12f, 0), 4.2f, order: 2);
        var figure = node.Add("Figure");
        figure.Add("Parts", PlaceOf(DrawingSize / 2)).AddParts(drawing, order: 3);
        var parts = figure.Child("Parts")!;
        var head = parts.Part("head");
        var lids = node.Session.Get<Drawings>().Part(drawing, "lids");
        var closed = head.Add("lids", (lids.Offset / Sprite.PixelsPerUnit).WithZ(0) - head.Position);
        closed.Add(new SpriteRenderer { Sprite = lids, Order = 3 });
        node.Add(new BoxCollider { Offset = new(0, 2.9f), Size = new(3.6f, 5.8f) });
        node.Add(new InteractionDetector());
        return node.Add(new Pet { Figure = figure, hopping = figure, Head = head, Voice = voice, Paw = paw, PawOnRim = pawOnRim });
    }

    /// <param name="pixel">In the drawing, from its upper left corner.</param>
    public static Vector3 PlaceOf(Vector2 pixel) => new((pixel.X - foot.X) / Sprite.PixelsPerUnit, (foot.Y - pixel.Y) / Sprite.PixelsPerUnit, 0);

    /// <summary>From now on it is a part of something that hops as a whole.</summary>
    public void HopWith(Node body)
    {
        mood.Complete();
        Figure.SetParent(body);
        hopping = body;
    }

    public void Rejoice()
    {
        Voice.Play();
        ParticlesPlayer.PlayParticlesSimple(Hearts, Node.ToWorld(PlaceOf(new(256, 120))));
        Hop();
    }

    /// <summary>Also to be noticed.</summary>
    public void Hop()
    {
        mood.Complete();
        mood = Motion.Sequence(
            hopping.ScaleTo(new Vector3(1.06f, 0.9f, 1), 0.12f, Ease.OutSine),
            Motion.Together(hopping.ScaleTo(new Vector3(0.96f, 1.06f, 1), 0.16f, Ease.OutSine), hopping.MoveYTo(0.5f, 0.2f, Ease.OutSine)),
            hopping.MoveYTo(0, 0.18f, Ease.InSine),
            hopping.ScaleTo(new Vector3(1.05f, 0.93f, 1), 0.08f, Ease.OutSine),
            hopping.ScaleTo(1, 0.2f, Ease.OutBack)).Play();
    }

    /// <summary>As when something tickles or the water runs.</summary>
    public void Shake()
    {
        mood.Complete();
        mood = hopping.PunchAngles(new(0, 0, 3), 0.5f, 8).Play();
    }

    public void Munch() => Motion.Sequence(
        Head.ScaleTo(new Vector3(1.03f, 0.95f, 1), 0.1f, Ease.InOutSine), Head.ScaleTo(1, 0.1f, Ease.InOutSine)).Play(0, cycles: 4);

    protected override void OnCreated() => Get<InteractionDetector>()!.OnTouchDown += (_, _) => Rejoice();

    protected override void OnStep()
    {
        var time = (float)Time.Now + rhythm;
        Turn("tail", 14 * MathF.Sin(time * MathF.Tau / 0.6f) * (0.5f + 0.5f * MathF.Sin(time * 0.9f)));
        Head.Angle = 4 * MathF.Sin(time * 0.8f);
        untilBlink -= Time.Delta;
        Head.Part("lids").Scale = new(1, untilBlink < 0.12f ? 1 : 0, 1);
        if (untilBlink < 0)
            untilBlink = Session.Random.Range(2f, 5);
    }

    public static ParticleTemplate Hearts => new(Effects.Sparkle.Effect with
    {
        Sprites = [Art.Particles.Heart],
        Colors = [Color.Hex("#F2604F"), Color.Hex("#FF8FB0")],
        Burst = 5,
        Life = (0.9f, 1.4f),
        Speed = (1, 2.4f),
        Direction = (40, 140),
        Size = (0.35f, 0.6f),
        Spin = (-30, 30),
    });

    private void Turn(string part, float angle) => Figure.Children[0].Part(part).Angle = angle;
}
