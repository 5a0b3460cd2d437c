/*
 * Lets the node trail a target that moves about home, which follows Center while that exists. Each
 * step adds slow noise and a small sine wiggle to home and smooths the node towards the sum, with
 * velocity carried over between steps. Depth and angles come from the last SetHomeToCurrent.
 */
namespace Utility;

/// <summary>A slow, living drift about a home point.</summary>
public sealed class SoftRandomObjectWander : Component
{
    private Vector2 home;
    private Vector2 velocity;
    private Vector3 startRot;
    private float time;
    private float xSeed;
    private float ySeed;
    private float zKeep;

    /// <summary>An object to stay near.</summary>
    public Node? Center { get; set; }

    public Vector2 Amplitude { get; init; } = new(0.25f, 0.15f);

    public Vector2 Frequency { get; init; } = new(0.04f, 0.06f);

    public float MicroWiggle { get; init; } = 0.08f;

    public float MicroWiggleFrequency { get; init; } = 3;

    public float SmoothTime { get; init; } = 0.6f;

    public float Intensity { get; set; } = 0.75f;

    public bool MaintainRotation { get; init; } = true;

    public void SetCenter(Node? newCenter)
    {
        Center = newCenter;
        // Without a new centre the last home stays, and the drift goes on about that place.
        if (newCenter.Exists())
            home = newCenter.WorldPosition.XY();
    }

    public void SetHomeToCurrent()
    {
        home = Node.WorldPosition.XY();
        zKeep = Node.WorldPosition.Z;
        startRot = Node.Angles;
    }

    protected override void OnCreated()
    {
        SetHomeToCurrent();
        if (Center.Exists())
            home = Center.WorldPosition.XY();
        // Separate seeds give the two axes, and several objects, courses of their own.
        xSeed = 10 + Session.Random.Range(0f, 1000);
        ySeed = 20 + Session.Random.Range(0f, 1000);
    }

    protected override void OnStep()
    {
        if (Center.Exists())
            home = Center.WorldPosition.XY();
        time += Time.Delta;
        var target = home + Amplitude * new Vector2(Drift(xSeed, Frequency.X), Drift(ySeed, Frequency.Y)) * Intensity;
        if (MicroWiggle > 0)
        {
            var wiggle = new Vector2(MathF.Sin((time + xSeed) * MicroWiggleFrequency), MathF.Sin((time + ySeed) * MicroWiggleFrequency * 0.87f));
            target += wiggle * Amplitude * (MicroWiggle * 0.25f * Intensity);
        }
        Node.WorldPosition = Maths.SmoothDamp(Node.WorldPosition.XY(), target, ref velocity, SmoothTime, Time.Delta).WithZ(zKeep);
        if (MaintainRotation)
            Node.Angles = startRot;
    }

    private float Drift(float seed, float frequency)
    {
        var noise = 2 * Noise.At(seed, time * frequency) - 1;
        // Goes 35 percent of the way to a sine curve, which leaves -1, 0 and 1 in place and pushes
        // values between them outwards: 0.5 becomes about 0.57.
        return noise + (MathF.Sin(noise * MathF.PI / 2) - noise) * 0.35f;
    }
}
