namespace Activities.Tracing;

/// <summary>The small Wumble that is led over the letter, in the light of its ring.</summary>
public static class TracingFollower
{
    private const int Order = 5;
    private const float Height = 2.18f;
    private const float RingSize = 3.12f / 2.56f;

    /// <summary>Its belly is on the line, a little above the finger's place.</summary>
    private const float FeetBelow = 0.87f;

    public static SplineDraggingObject Add(Node letter, WumbleSkins skin)
    {
        var node = letter.Add("Follower");
        var figure = node.Add("Figure");
        figure.Scale = Vector3.Zero;
        var ring = figure.Add("Ring");
        ring.Scale = new(RingSize);
        ring.Add(new SpriteRenderer { Sprite = Art.Games.Tracing.FollowerRing, Order = Order });
        var trail = node.Add("Trail").Add(new ParticleSystem { Effect = TracingEffects.Trail, PlaysOnStart = false, Order = Order + 1 });
        return node.Add(new SplineDraggingObject
        {
            ObjectAnimator = figure.Add(new SplineDraggingObjectAnimator
            {
                Wumble = figure.AddWumble("Wumble", skin, new(0, -FeetBelow, 0), Height, Order + 2),
                Ring = ring.Add(new ScalePulse { ScaleAmplitude = 0.06f, PulseSpeed = 2.6f, PulseSpeedRandomness = 0 }),
                Trail = trail,
            }),
        });
    }
}
