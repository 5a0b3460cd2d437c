namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>A spot of mud on the car. Under the sponge it gets wet, then small, and then it is gone.</summary>
public sealed class MudSpot : ToolTargetBase
{
    private const float SecondsToRub = 1.6f;
    private const float Wet = 1 / 3f; // of the work
    private const float Least = 0.4f; // of its size, when it is nearly gone

    private static readonly Vector2 middle = new(120, 92);

    private readonly AudioPlayerFunctionality squelch = "Mechanic/Plop";
    private SpriteRenderer dry = null!;
    private SpriteRenderer wet = null!;
    private float size;
    private float rubbed;
    private Tween wobbling;

    /// <summary>How much of it is done, from 0 to 1.</summary>
    public event Action<float>? Rubbed;

    /// <summary>With a bare finger.</summary>
    public event Action? Touched;

    public required InteractionDetector Fingers { get; init; }

    /// <param name="place">On the car's sheet.</param>
    /// <param name="car">Its shape, to which the mud is cut; without it the mud sticks out.</param>
    public static MudSpot Add(Node parent, (DrawingName Dry, DrawingName Wet) drawings, Vector2 place, float size, float angle, int order, Lazy<PicturePixels>? car)
    {
        var spot = parent.Add("Mud", GrannysCar.OnBody(place.X, place.Y));
        spot.Scale = new(size);
        spot.Angle = -angle;
        var wet = Put(drawings.Wet);
        wet.Alpha = 0;
        spot.Add(new CircleCollider { Radius = 0.8f });
        return spot.Add(new MudSpot { size = size, wet = wet, dry = Put(drawings.Dry), Fingers = spot.Add(new InteractionDetector()) });

        SpriteRenderer Put(DrawingName drawing)
        {
            var picture = spot.Put(drawing, 960, 540, 1, order, middle).Get<SpriteRenderer>()!;
            if (car != null)
                picture.Sprite = CutMud.Cut(picture.Sprite!, middle, place, size, angle, car);
            return picture;
        }
    }

    protected override void OnCreated()
    {
        Fingers.OnTouchDown += (_, _) =>
        {
            if (!wobbling.IsRunning)
                Node.PunchAngles(new(0, 0, 7), 0.6f, 6).Play(ref wobbling);
            squelch.Play();
            Touched?.Invoke();
        };
    }

    public void Rub(float seconds)
    {
        rubbed += seconds;
        var share = MathF.Min(rubbed / SecondsToRub, 1);
        dry.Alpha = 1 - MathF.Min(share / Wet, 1);
        wet.Alpha = MathF.Min(share / Wet, 1);
        Node.Scale = new(size * (1 - (1 - Least) * MathF.Max(0, share - Wet) / (1 - Wet)));
        Rubbed?.Invoke(share);
        if (share < 1 || IsCompleted)
            return;
        new ObjectDisappearAnimationFunctionality { TargetObject = Node, DisappearTime = 0.2f }.PlayAnimation();
        TargetComplete();
    }
}
