/*
 * Plays the award of a medal to one figure and, if there are any, to its friends. The constructor
 * puts the medal and its rays in place, hidden; MakeMotions shows them and yields one sequence for
 * the wearer and one for each friend. Each sequence ends in HangOn, which swaps the flying medal
 * for a piece of the figure's own skeleton.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>A medal comes up large before a burst of light, and then hangs on a Wumble's chest, with all that goes with it.</summary>
public sealed class AwardMedalAction : MotionAction
{
    private const float LargeSize = 1.5f;
    private const float GrowSeconds = 0.5f;
    private const float ShownSeconds = 1.3f;
    private const float FlySeconds = 0.6f;
    private const int BeforeAllElse = 55;

    /// <summary>
    /// Serves both as the goal of the flight and as the place of the worn piece, so the medal
    /// appears where it has landed.
    /// </summary>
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

    /// <summary>They have helped, and get one as well.</summary>
    public IReadOnlyList<WumbleNPCAnimator> Friends { get; init; } = [];

    protected override IEnumerable<Motion> MakeMotions()
    {
        // Scales the burst to a height of 6: one that measures 3 gets a scale of 2.
        var full = 6 / rays.Get<SpriteRenderer>()!.Bounds.Height;
        (medal.Active, rays.Active) = (true, true);
        (medal.Position, rays.Position) = (middle, middle);
        (medal.Scale, rays.Scale) = (Vector3.Zero, Vector3.Zero);
        // Runs beside the sequence for its whole length, 0.5 + 1.3 + 0.6 = 2.4 seconds, so the
        // rays turn until they are hidden.
        rays.TurnTo(-60, GrowSeconds + ShownSeconds + FlySeconds, Ease.Linear).Play();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        yield return Motion.Sequence(
            Motion.Together(medal.ScaleTo(LargeSize, GrowSeconds, Ease.OutBack), rays.ScaleTo(full, GrowSeconds, Ease.OutSine)),
            medal.PunchAngles(new(0, 0, 8), ShownSeconds, 3),
            Motion.Together(FlyTo(Wearer, medal), rays.ScaleTo(0, FlySeconds, Ease.InSine)),
            Motion.Call(() =>
            {
                rays.Active = false;
                HangOn(Wearer, medal);
                ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
                ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            }));
        foreach (var friend in Friends)
        {
            // Waits hidden at the spot and size of the large medal, one order behind it, and shows
            // itself after 0.5 + 1.3 = 1.8 seconds, just as long as the large one takes before it
            // flies.
            var own = medal.Parent!.Put(Medal, 960, 540, LargeSize, BeforeAllElse);
            own.Position = middle;
            own.Active = false;
            yield return Motion.Sequence(
                Motion.Pause(GrowSeconds + ShownSeconds),
                Motion.Call(() => own.Active = true),
                FlyTo(friend, own),
                Motion.Call(() => HangOn(friend, own)));
        }
    }

    private static Motion FlyTo(WumbleNPCAnimator wearer, Node medal)
    {
        // The scale at which the medal is as wide as the chest: 140 on the sheet at 0.01 a unit is
        // 1.4, and a medal 2 wide needs 0.7. The goal below is a function, so the flight follows a
        // wearer that moves.
        var size = chest.Width * wearer.Get<SkeletonRenderer>()!.DrawingToLocal.M11 * wearer.Node.WorldScale.X / medal.Get<SpriteRenderer>()!.Bounds.Width;
        return Motion.Together(medal.HopTo(() => ChestOf(wearer), 0.8f, FlySeconds, Ease.InOutSine), medal.ScaleTo(size, FlySeconds, Ease.InOutSine));
    }

    private void HangOn(WumbleNPCAnimator wearer, Node medal)
    {
        // Hidden in the same call that dresses the figure, or two medals would be seen.
        medal.Active = false;
        wearer.Get<SkeletonRenderer>()!.PutOn("belly", Medal, chest);
        wearer.PlayReaction(NPCResponseType.Success);
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, ChestOf(wearer));
    }

    // The figure stands on the 625th row of its sheet.
    private static Vector3 ChestOf(WumbleNPCAnimator wearer) =>
        wearer.Node.ToWorld(Vector2.Transform(chest.Center, wearer.Get<SkeletonRenderer>()!.DrawingToLocal).WithZ(0));
}
