namespace Zudadezadar.Gameplay.Police;

/// <summary>Something stands half before what is looked for, and hops aside when it is touched. What still looks out glints.</summary>
public sealed class HidingPlace : Component
{
    private const float HiddenShare = 0.4f;
    private const float Aside = 0.6f;
    private const float GlintEvery = 3;

    private static readonly ParticleTemplate glint = new(Effects.Sparkle.Effect with { Burst = 2, Speed = (0, 0.3f), Size = (0.3f, 0.5f) });

    private readonly Node lost;
    private readonly Node cover;
    private readonly BoxCollider seen;
    private readonly float ownPlace;
    private readonly int side; // of the cover, from what it hides
    private float untilGlint = GlintEvery;

    /// <param name="cover">It stands at its own place, and gets there again with some touches.</param>
    public HidingPlace(Node lost, Node cover)
    {
        (this.lost, this.cover, ownPlace) = (lost, cover, cover.X);
        side = MathF.Sign(cover.X - lost.X);
        seen = lost.Get<BoxCollider>()!;
        var hidden = HiddenShare * seen.Size.X;
        cover.X = lost.X + side * (WidthOf(cover) / 2 + (0.5f - HiddenShare) * WidthOf(lost));
        cover.Get<SpriteRenderer>()!.Order++;
        // A finger on the rest of it never meets the cover.
        seen.Size -= new Vector2(hidden, 0);
        seen.Offset -= new Vector2(side * hidden / 2, 0);
    }

    public bool IsCover(Node thing) => thing == cover;

    /// <returns>Where the cover stands from now on.</returns>
    public float GiveWay() => cover.X = side > 0 ? MathF.Min(cover.X + Aside, ownPlace) : MathF.Max(cover.X - Aside, ownPlace);

    protected override void OnStep()
    {
        untilGlint -= Time.Delta;
        if (untilGlint > 0)
            return;
        untilGlint = GlintEvery;
        ParticlesPlayer.PlayParticlesSimple(glint, seen.WorldBounds.Center.WithZ(0), lost.Parent);
    }

    private static float WidthOf(Node thing) => thing.Get<BoxCollider>()!.Size.X * thing.Scale.X;
}
