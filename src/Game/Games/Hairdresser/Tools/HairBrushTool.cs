namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Takes the hair along, and leaves it smooth.</summary>
public sealed class HairBrushTool : HairTool
{
    private const float CombsPerUnit = 0.45f;

    protected override bool Tickles => true;

    /// <summary>Into which it brings the hair.</summary>
    public HairPose Pose { get; set; } = HairPose.Combed;

    public override float Done(HairLock strand) => Pose == HairPose.Styled ? MathF.Min(strand.Combed, strand.Styled) : strand.Combed;

    protected override void Work(HairLock strand, float share, Vector2 way)
    {
        var (before, work) = (strand.Combed, way.Length() * CombsPerUnit);
        strand.Combed = MathF.Min(1, before + work);
        strand.Styled = Pose == HairPose.Styled ? MathF.Min(1, strand.Styled + work) : MathF.Max(0, strand.Styled - work / 2);
        strand.Bend(share, way);
        strand.Push(way * 140);
        if (before < 1 && strand.Combed == 1)
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, strand.PlaceAt(0.7f));
    }

    protected override void Complete()
    {
        foreach (var strand in Wanted)
            (strand.Combed, strand.Styled) = (1, Pose == HairPose.Styled ? 1 : strand.Styled);
    }
}
