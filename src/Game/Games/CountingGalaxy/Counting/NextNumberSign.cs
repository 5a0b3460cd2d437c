/*
 * Marks one number with a light and, where there is room, a trail of particles towards the large
 * one. Add builds the nodes with the light off; LeadFrom shows light and trail, FlashAt the light
 * alone for a moment, and Hide ends both. They share the number and the flash tween, so a pending
 * flash is stopped before the light is set anew. While the light is on, OnStep calls Follow, which
 * keeps the light and the ends of the trail in place as things move.
 */
namespace Activities.CountingGalaxy;

/// <summary>Light and a ring that widens, behind the number whose turn it is, and a trail from there to the large one.</summary>
public sealed class NextNumberSign : Component
{
    private const float RingSeconds = 1.2f;
    private const float RingSize = 3.1f;
    private const int PicturesInTrail = 5;
    private const float LargestInTrail = 0.8f;
    private const float LeastTrail = 0.5f; // on less room it would only flicker

    private NumberObject? number;
    private Tween flash;

    public required Node Light { get; init; }

    public required GalaxyCenterObject Center { get; init; }

    public required ParticlesTrailController ParticlesTrailController { get; init; }

    public required Node TrailStart { get; init; }

    public required Node ParticlesTargetPivot { get; init; }

    public static NextNumberSign Add(Node parent, GalaxyCenterObject center, ParticleEffect trail, Color color)
    {
        var node = parent.Add("NextNumberSign");
        var light = node.Add("Light");
        light.Add("Glow").Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Glow, Size = new(4.6f), Color = Color.Lerp(color, Color.White, 0.6f).WithAlpha(0.7f) }); // light, also before a pale sky
        var ring = light.Add("Ring");
        var picture = ring.Add(new SpriteRenderer { Sprite = Wumbles.Art.Games.CountingGalaxy.NextRing, Size = new(RingSize), Alpha = 0.9f });
        Motion.Together(ring.ScaleTo(1.25f, RingSeconds, Ease.OutSine), picture.FadeTo(0, RingSeconds, Ease.InQuad)).Loop();
        light.Active = false;
        var (start, end) = (node.Add("TrailStart"), node.Add("ParticlesTargetPivot"));
        var particles = start.Add("Trail").Add(new ParticleSystem { Effect = trail, PlaysOnStart = false });
        return node.Add(new NextNumberSign
        {
            Light = light,
            Center = center,
            ParticlesTrailController = node.Add(new ParticlesTrailController { Particles = particles, Speed = 1.2f }),
            TrailStart = start,
            ParticlesTargetPivot = end,
        });
    }

    public void LeadFrom(NumberObject number)
    {
        ShowAt(number);
        // ShowAt has just placed both ends through Follow, so this is the length for the new
        // number.
        var length = Vector3.Distance(TrailStart.Position, ParticlesTargetPivot.Position);
        if (length < LeastTrail)
            return;
        var trail = ParticlesTrailController.Particles!;
        // Size and rate keep five pictures on the way at whatever length, as each needs length /
        // speed seconds to cross. At speed 1.2 a length of 2 gives 3 a second of size 0.6; a
        // length of 3 gives 2 a second, with the size capped at 0.8.
        var size = MathF.Min(LargestInTrail, length / PicturesInTrail * 1.5f);
        trail.Effect = trail.Effect with { Rate = PicturesInTrail * ParticlesTrailController.Speed / length, Size = (size, size) };
        ParticlesTrailController.SetTarget(TrailStart, ParticlesTargetPivot);
    }

    /// <summary>Only the light, for a moment, unless it is there already.</summary>
    public void FlashAt(NumberObject number)
    {
        if (Light.Active)
            return;
        ShowAt(number);
        flash = Motion.Pause(RingSeconds).Play(Hide);
    }

    public void Hide()
    {
        flash.Stop();
        Light.Active = false;
        ParticlesTrailController.StopTrail();
    }

    protected override void OnStep()
    {
        if (Light.Active)
            Follow();
    }

    private void ShowAt(NumberObject number)
    {
        // LeadFrom may come during a flash, whose end would otherwise hide the new light and
        // trail.
        flash.Stop();
        this.number = number;
        Light.Active = true;
        Follow();
    }

    // From the ring to the rim: the trail never lies on a face.
    private void Follow()
    {
        var picture = number!.Picture;
        Light.WorldPosition = picture.WorldPosition + new Vector3(0, 0, 0.01f);
        Light.Scale = picture.WorldScale;
        var (from, to) = (number.Node.WorldPosition, Center.RimTowards(number.Node.WorldPosition));
        ParticlesTargetPivot.WorldPosition = to;
        var length = Vector3.Distance(from, to);
        // The start lies 1.55 times the light's scale from the number: at scale 1 and length 3.1
        // that is half way. The 0.01 avoids a division by zero. If the ring reaches the rim, the
        // cap of 1 puts the start on the end, and LeadFrom finds no room for a trail.
        TrailStart.WorldPosition = Vector3.Lerp(from, to, MathF.Min(RingSize / 2 * Light.Scale.X / MathF.Max(length, 0.01f), 1));
    }
}
