/*
 * Reads a speed from 0 to 1 off the node's own movement, whoever moves it, and makes sound, smoke
 * and swinging depend on it. OnStep first smooths that speed, then sets the springs and the loose
 * part, switches the hum and counts down to the next puff.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>What one notices of a car that drives: it hums, puffs and bounces, and what stands on it follows half a beat later.</summary>
public sealed class RoadFeel : Component
{
    private const float FullSpeed = 9; // units a second
    private const float PuffEvery = 0.28f;
    private const float BeatSeconds = 0.42f;

    private readonly AudioPlayerFunctionality engine = "role-play/Engine";
    private ParticleSystem puffs = null!;
    private Vector3 rest;
    private float latestX;
    private float speed;
    private float beat;
    private float untilPuff;
    private bool isHeard;

    public required Node Springs { get; init; }

    public required Node Loose { get; init; }

    public required Node Exhaust { get; init; }

    /// <summary>Of its smoke.</summary>
    public required int Order { get; init; }

    protected override void OnCreated()
    {
        rest = Springs.Position;
        puffs = Exhaust.Add(new ParticleSystem { Effect = Smoke, PlaysOnStart = false, Order = Order });
    }

    protected override void OnStep()
    {
        var way = MathF.Abs(Node.WorldPosition.X - latestX);
        latestX = Node.WorldPosition.X;
        // In a step of 1/60 second, a way of 0.075 is 4.5 units a second and gives 0.5. More than
        // 1 unit in a step counts as a jump, not as driving.
        var aim = way > 1 ? 0 : MathF.Min(way / Time.Delta / FullSpeed, 1); // it may have been put elsewhere
        // Each step closes a tenth of the gap: from 0 towards 1 it is 0.1, then 0.19. It would
        // only creep towards zero, hence the cut below.
        speed += (aim - speed) * 0.1f;
        if (speed < 0.01f)
            speed = 0;
        beat += Time.Delta * MathF.Tau / BeatSeconds;
        Springs.Position = rest + new Vector3(0, 0.05f * speed * MathF.Sin(beat), 0);
        Springs.Angle = 0.8f * speed * MathF.Sin(beat / 2);
        // Swings at half the beat's pace like the springs' angle, but a quarter of its own swing
        // later, which is half a beat, or 0.21 seconds.
        Loose.Angle = 4 * speed * MathF.Sin(beat / 2 - MathF.PI / 2);
        Hum(speed > 0.1f);
        // Runs slower with less speed: a puff every 0.28 seconds at full speed, every 0.56 at
        // half, and no countdown at a standstill.
        untilPuff -= Time.Delta * speed;
        if (untilPuff > 0)
            return;
        untilPuff = PuffEvery;
        if (speed > 0)
            puffs.Emit(1);
    }

    /// <summary>
    /// No step would stop the looped sound any more. It also clears isHeard, so the hum can begin
    /// again later.
    /// </summary>
    protected override void OnDisabled() => Hum(false);

    private void Hum(bool isOn)
    {
        // Called in each step, so only a change may get through, or the loop would be started over
        // and over.
        if (isOn == isHeard)
            return;
        isHeard = isOn;
        if (isOn)
            engine.PlayLooped();
        else
            engine.Stop();
    }

    private static ParticleEffect Smoke => new()
    {
        Sprites = [Art.Particles.Smoke],
        Colors = [Color.White.WithAlpha(0.75f)],
        Life = (0.9f, 1.3f),
        Speed = (0.6f, 1.4f),
        Direction = (140, 200),
        Size = (0.9f, 1.4f),
        SizeOverLife = new(new(0, 0.4f), new(1, 1.6f)),
        Most = 12,
    };
}
