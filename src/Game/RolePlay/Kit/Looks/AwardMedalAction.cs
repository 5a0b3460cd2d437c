namespace Zudadezadar.Gameplay.Shared;

/// <summary>A medal comes up large before a burst of light, and then hangs on a Wumble's chest, with all that goes with it.</summary>
public sealed class AwardMedalAction : MotionAction
{
    private const float LargeSize = 1.5f;
    private const float GrowSeconds = 0.5f;
    private const float ShownSeconds = 1.3f;
    private const float FlySeconds = 0.6f;
    private const int BeforeAllElse = 55;

    private static readonly Rect chest = new(186, 432, 140, 171); // on the sheet of the figure
    private static readonly Vector3 middle = new(0, 1.9f, 0);

    private readonly Node medal;
    private readonly Node rays;

    public AwardMedalAction(Node place, DrawingName drawing)
    {
        Medal = drawing;
        rays = place.Put(Art.Particles.Sunburst, 960, 540, 1, BeforeAllElse);
        medal = place.Put(drawing, 960, 540, 1, BeforeAllElse + 1);
        (medal.Active, rays.Active) = (false, false);
    }

    public DrawingName Medal { get; }

    public required WumbleNPCAnimator Wearer { get; init; }

    protected override IEnumerable<Motion> MakeMotions()
    {
        var figure = Wearer.Get<SkeletonRenderer>()!;
        var full = 6 / rays.Get<SpriteRenderer>()!.Bounds.Height;
        (medal.Active, rays.Active) = (true, true);
        (medal.Position, rays.Position) = (middle, middle);
        (medal.Scale, rays.Scale) = (Vector3.Zero, Vector3.Zero);
        rays.TurnTo(-60, GrowSeconds + ShownSeconds + FlySeconds, Ease.Linear).Play();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        var size = chest.Width / medal.Get<SpriteRenderer>()!.Sprite!.Size.X * Wearer.Node.WorldScale.X;
        yield return Motion.Sequence(
            Motion.Together(medal.ScaleTo(LargeSize, GrowSeconds, Ease.OutBack), rays.ScaleTo(full, GrowSeconds, Ease.OutSine)),
            medal.PunchAngles(new(0, 0, 8), ShownSeconds, 3),
            Motion.Together(
                medal.HopTo(OnChest, 0.8f, FlySeconds, Ease.InOutSine),
                medal.ScaleTo(size, FlySeconds, Ease.InOutSine),
                rays.ScaleTo(0, FlySeconds, Ease.InSine)),
            Motion.Call(() =>
            {
                (medal.Active, rays.Active) = (false, false);
                figure.PutOn("belly", Medal, chest);
                Wearer.PlayReaction(NPCResponseType.Success);
                ParticlesPlayer.PlayParticlesSimple(Effects.Stars, OnChest());
                ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
                ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            }));

        // The figure stands on the 625th row of its sheet.
        Vector3 OnChest() => Wearer.Node.ToWorld(new Vector3(chest.Center.X - 256, 625 - chest.Center.Y, 0) / Sprite.PixelsPerUnit);
    }
}
