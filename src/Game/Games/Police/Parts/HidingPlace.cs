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
    private readonly BoxCollider whole; // also above the cover, which lies before it
    private readonly BoxCollider seen; // beside the cover: there a hand points
    private readonly float ownPlace;
    private readonly int side; // of the cover, from what it hides
    private float coverPlace;
    private float untilGlint = GlintEvery;

    /// <param name="cover">It stands at its own place, and gets there again with some touches.</param>
    public HidingPlace(Node lost, Node cover)
    {
        (this.lost, this.cover, ownPlace) = (lost, cover, cover.X);
        side = MathF.Sign(cover.X - lost.X);
        seen = lost.Get<BoxCollider>()!;
        whole = lost.Add(new BoxCollider { Size = seen.Size, Offset = seen.Offset });
        cover.Get<SpriteRenderer>()!.Order++;
        cover.X = coverPlace = lost.X + side * (WidthOf(cover) / 2 + (0.5f - HiddenShare) * WidthOf(lost));
        FindRest();
    }

    public bool IsCover(Node thing) => thing == cover;

    /// <returns>Where the cover is to stand from now on.</returns>
    public float GiveWay()
    {
        coverPlace = side > 0 ? MathF.Min(coverPlace + Aside, ownPlace) : MathF.Max(coverPlace - Aside, ownPlace);
        FindRest();
        return coverPlace;
    }

    protected override void OnStep()
    {
        untilGlint -= Time.Delta;
        if (untilGlint > 0)
            return;
        untilGlint = GlintEvery;
        ParticlesPlayer.PlayParticlesSimple(glint, seen.WorldBounds.Center.WithZ(0), lost.Parent);
    }

    private void FindRest()
    {
        var hidden = MathF.Max(0, (WidthOf(cover) + whole.Size.X * lost.Scale.X) / 2 - MathF.Abs(coverPlace - lost.X)) / lost.Scale.X;
        seen.Size = whole.Size - new Vector2(hidden, 0);
        seen.Offset = whole.Offset - new Vector2(side * hidden / 2, 0);
    }

    private static float WidthOf(Node thing) => thing.Get<BoxCollider>()!.Size.X * thing.Scale.X;
}
