/*
 * Moves the socks in a machine's drum between a still heap and a tumbling round. Setting IsTurning
 * is enough: OnStep eases speed up or down and advances time, and Place works out each sock's
 * position, angle and size from these two. Nothing else is stored for a single sock, so its index
 * must match its entry in heap.
 */
namespace Activities.VuzaDadaraz;

/// <summary>
/// The socks in a drum. They lie in a heap; while it turns, each rides up the wall, lets go, and falls through the middle.
/// In the units of the machine's drawing, from the middle of the drum.
/// </summary>
public sealed class DrumLoad : Component
{
    private const float RideSeconds = 0.9f;
    private const float Radius = 0.95f;
    private const float StartAngle = -75;
    private const float EndAngle = 150;
    private const float SpinSpeed = 200;
    private const float EaseSeconds = 0.6f;
    private const float SockScale = 0.5f;

    /// <summary>
    /// The order matters: the index sets a sock's turn in the round and the direction of its spin.
    /// More entries put the socks closer together on their way.
    /// </summary>
    private static readonly (string Design, Vector3 At, float Angle)[] heap =
    [
        ("night", new(-0.72f, -0.3f, 0), 30),
        ("stripes", new(0.74f, -0.28f, 0), -60),
        ("daisies", new(0, -0.12f, 0), 100),
        ("hearts", new(-0.42f, -0.72f, 0), -35),
        ("bee", new(0.46f, -0.74f, 0), 20),
        ("white-lines", new(0.2f, -0.48f, 0), -100),
        ("zigzag", new(-0.1f, -0.86f, 0), 75),
    ];

    private float time;
    private float speed; // 0: they lie, 1: they fly

    public required bool IsWet { get; init; }

    public required Node[] Socks { get; init; }

    public bool IsTurning { get; set; }

    /// <summary>
    /// Dry socks float down more slowly than wet ones.
    /// </summary>
    private float FallSeconds => IsWet ? 0.5f : 0.8f;

    public static DrumLoad Add(Node machine, Vector3 at, bool isWet)
    {
        var node = machine.Add("Load", at);
        var load = node.Add(new DrumLoad { IsWet = isWet, Socks = [.. heap.Select(sock => node.Add(sock.Design))] });
        foreach (var sock in load.Socks)
            sock.Add(new SpriteRenderer { Sprite = new SockDesign(sock.Name).NormalSockSprite, Order = Machine.Order + 2 });
        // Puts the socks in their heap at once, because OnStep does nothing while the drum is at
        // rest.
        load.Place();
        return load;
    }

    /// <summary>While the heap in which they were carried fades away.</summary>
    public void FadeIn(float seconds)
    {
        foreach (var sock in Socks)
        {
            var picture = sock.Get<SpriteRenderer>()!;
            picture.Alpha = 0;
            picture.FadeTo(1, seconds, Ease.InQuad).Play();
        }
    }

    protected override void OnStep()
    {
        // Goes on after IsTurning is cleared, until speed has reached 0 and the socks lie again.
        if (!IsTurning && speed <= 0)
            return;
        speed = Math.Clamp(speed + (IsTurning ? Time.Delta : -Time.Delta) / EaseSeconds, 0, 1);
        // Time slows with the drum, so the tumbling runs out and does not break off.
        time += Time.Delta * speed;
        Place();
    }

    private void Place()
    {
        var round = RideSeconds + FallSeconds;
        var share = Eases.At(Ease.InOutSine, speed);
        for (var i = 0; i < Socks.Length; i++)
        {
            var (_, at, angle) = heap[i];
            // Socks follow each other at even distances. Wet, a round lasts 0.9 + 0.5 = 1.4
            // seconds, so seven socks are 0.2 seconds apart.
            var (flying, puff) = OnTheWay((time + i * round / Socks.Length) % round);
            Socks[i].Position = Vector3.Lerp(at, flying, share);
            // Not blended with the heap as the place is, so a sock keeps the angle it has reached
            // when the drum stops.
            Socks[i].Angle = angle + time * SpinSpeed * (i % 2 == 0 ? 1 : -1);
            Socks[i].Scale = new(SockScale * Maths.Lerp(1, puff, share));
        }
    }

    private (Vector3 Place, float Puff) OnTheWay(float seconds)
    {
        if (seconds < RideSeconds)
            return (OnWall(Maths.Lerp(StartAngle, EndAngle, seconds / RideSeconds)), 1);
        // From 0 at the top to 1 at the bottom, where the next ride begins at the same point. A
        // dry sock swells on the way, up to 1.1 times its size at 0.5.
        var fall = (seconds - RideSeconds) / FallSeconds;
        return (Vector3.Lerp(OnWall(EndAngle), OnWall(StartAngle), Eases.At(Ease.InQuad, fall)), IsWet ? 1 : 1 + 0.1f * MathF.Sin(fall * MathF.PI));
    }

    private static Vector3 OnWall(float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new(cos * Radius, sin * Radius, 0);
    }
}
