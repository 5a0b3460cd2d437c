namespace Activities.Tracing;

/// <summary>A digit with a face, arms and legs. Its object is the ground between its feet.</summary>
public sealed class NumberFigure : Component
{
    private const float Middle = 280;
    private const float Ground = 742;
    private const float ArmAtRest = -40;
    private const float StepAngle = 24;
    private const float SwayAngle = 5;
    private const float BreathSeconds = 2.6f;
    private const float PeekSeconds = 0.8f;

    /// <summary>Half a beat of the music.</summary>
    private const float BeatSeconds = 0.375f;

    private const float HandToHand = 1.53f;
    public const float PairSize = 0.75f;

    private readonly Node[] arms = new Node[2];
    private readonly Node[] legs = new Node[2];
    private SpriteRenderer face = null!;
    private float seconds;
    private float peekSeconds;

    public required int Digit { get; init; }

    /// <summary>Seconds by which it dances after its neighbour.</summary>
    public float Delay { get; init; }

    /// <summary>Otherwise it sleeps until it dances.</summary>
    public bool IsAwake { get; init; }

    public bool IsDancing { get; private set; }

    public static IEnumerable<Sprite> Pictures(int digit) =>
    [
        FigureShape.Of(digit).Drawing, Art.Games.Tracing.FigureFaceAsleep, Art.Games.Tracing.FigureFaceAwake,
        Limb(Art.Games.Tracing.FigureArm, "arm"), Limb(Art.Games.Tracing.FigureLeg, "leg"),
    ];

    /// <summary>A number, its digits hand in hand.</summary>
    public static void AddAll(Node parent, string digits)
    {
        var distance = 0f;
        if (digits.Length > 1) // a one is slim: two of them stand closer together
            distance = HandToHand + PairSize * (FigureShape.Of(digits[0] - '0').ArmRight.X - FigureShape.Of(digits[1] - '0').ArmLeft.X) / Sprite.PixelsPerUnit;
        for (var i = 0; i < digits.Length; i++)
        {
            var place = parent.Add("Digit", new((i - (digits.Length - 1) / 2f) * distance, 0, 0));
            place.Scale = new(digits.Length > 1 ? PairSize : 1);
            place.Add("Figure").Add(new NumberFigure { Digit = digits[i] - '0', Delay = i * 2 * BeatSeconds });
        }
    }

    /// <summary>Something is going on, so it looks up for a moment and sleeps on.</summary>
    public void Peek()
    {
        if (IsDancing)
            return;
        peekSeconds = PeekSeconds;
        face.Sprite = Art.Games.Tracing.FigureFaceAwake;
    }

    public void Dance()
    {
        IsDancing = true;
        seconds = -Delay;
        face.Sprite = Art.Games.Tracing.FigureFaceAwake;
    }

    protected override void OnCreated()
    {
        var shape = FigureShape.Of(Digit);
        legs[0] = AddLimb("LegLeft", Art.Games.Tracing.FigureLeg, "leg", shape.LegLeft, -1);
        legs[1] = AddLimb("LegRight", Art.Games.Tracing.FigureLeg, "leg", shape.LegRight, 1);
        arms[0] = AddLimb("ArmLeft", Art.Games.Tracing.FigureArm, "arm", shape.ArmLeft, -1);
        arms[1] = AddLimb("ArmRight", Art.Games.Tracing.FigureArm, "arm", shape.ArmRight, 1);
        Node.Add("Body", Place(new(Middle, 380))).Add(new SpriteRenderer { Sprite = shape.Drawing });
        face = Node.Add("Face", Place(shape.Face)).Add(new SpriteRenderer { Sprite = IsAwake ? Art.Games.Tracing.FigureFaceAwake : Art.Games.Tracing.FigureFaceAsleep });
        arms[0].Angle = arms[1].Angle = ArmAtRest;
    }

    protected override void OnStep()
    {
        seconds += Time.Delta;
        if (!IsDancing)
        {
            if (peekSeconds > 0 && (peekSeconds -= Time.Delta) <= 0)
                face.Sprite = Art.Games.Tracing.FigureFaceAsleep;
            Node.Scale = new(1, 1 + 0.02f * MathF.Sin(seconds * MathF.Tau / BreathSeconds), 1);
            return;
        }
        var beat = MathF.Max(seconds, 0) / BeatSeconds;
        var swing = MathF.Sin(beat * MathF.PI); // to one side on each beat, and to the other on the next
        var squash = MathF.Abs(MathF.Cos(beat * MathF.PI));
        Node.Angle = SwayAngle * swing;
        Node.Scale = new(1.04f - 0.04f * squash, 1.08f * (0.93f + 0.07f * squash), 1);
        arms[0].Angle = 45 + 25 * swing;
        arms[1].Angle = 45 - 25 * swing;
        legs[0].Angle = StepAngle * MathF.Max(swing, 0);
        legs[1].Angle = StepAngle * MathF.Max(-swing, 0);
    }

    private static Vector3 Place(Vector2 inDrawing) => new((inDrawing.X - Middle) / Sprite.PixelsPerUnit, (Ground - inDrawing.Y) / Sprite.PixelsPerUnit, 0);

    private static Sprite Limb(DrawingName drawing, string group) => Session.Current.Get<Drawings>().Part(drawing, group);

    /// <param name="side">-1 shows it mirrored.</param>
    private Node AddLimb(string name, DrawingName drawing, string group, Vector2 joint, int side)
    {
        var mirror = Node.Add(name, Place(joint));
        mirror.Scale = new(side, 1, 1);
        var limb = mirror.Add("Joint");
        limb.Add(new SpriteRenderer { Sprite = Limb(drawing, group) });
        return limb;
    }
}
