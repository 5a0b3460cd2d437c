/*
 * Shows two brief signs on the road, both hidden until needed. A touch in the movement's touch
 * area starts the ring, which stays where the finger came down; a change of line starts the
 * arrows. Each sign has its own tween, which hides it at the end. The arrows' tween only drives
 * `way` and the alpha; OnLateStep turns `way` into a place beside the moving engine.
 */
namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Answers a finger on the road: a ring where it is, and arrows on the lane to which the engine goes.</summary>
public sealed class LaneLight : Component
{
    private const float FrontWheel = 6.2f;
    private const float ArrowsRun = 0.6f;
    private const float InSeconds = 0.1f;
    private const float OutSeconds = 0.5f;

    private Tween shining;
    private Tween ringing;
    private float way;

    public required Node Arrows { get; init; }

    public required Node Ring { get; init; }

    public required RunnerLinesMovementController Movement { get; init; }

    public static void Add(Node road, RunnerLinesMovementController movement, int order)
    {
        var arrows = road.Put(Wumbles.Art.Games.Firefighter.LaneLight, 960, 540, 1, order, new(0, 65));
        var ring = road.Put(Wumbles.Art.Particles.Ring, 960, 540, 1, order + 1);
        road.Add("Lane light").Add(new LaneLight { Arrows = arrows, Ring = ring, Movement = movement });
    }

    protected override void OnCreated()
    {
        (Arrows.Active, Ring.Active) = (false, false);
        Movement.OnLineChanged += Shine;
        Movement.TouchArea!.OnTouchDown += (_, place) => ShowRing(place);
    }

    // It drives along.
    protected override void OnLateStep()
    {
        // X is taken from the engine anew in each late step, so the arrows keep up with it while
        // `way` carries them up to 0.6 further ahead.
        if (Arrows.Active)
            Arrows.WorldPosition = new(Movement.Node.WorldPosition.X + FrontWheel + way, Movement.LineY + Movement.MiddleAboveLine, 0);
    }

    private void Shine()
    {
        Arrows.Active = true;
        var light = Arrows.Get<SpriteRenderer>()!;
        light.Alpha = 0;
        // Both halves last 0.6 seconds: 0.1 to appear and 0.5 to fade, against one run of `way`.
        Motion.Together(
            Motion.Sequence(light.FadeTo(1, InSeconds, Ease.Linear), light.FadeTo(0, OutSeconds, Ease.InSine)),
            Motion.Value(0, ArrowsRun, InSeconds + OutSeconds, Ease.OutSine, value => way = value, Node)).Play(ref shining, () => Arrows.Active = false);
    }

    private void ShowRing(Vector2 place)
    {
        // The scale at which the ring is 1.1 wide: with bounds of 2.2 it is 0.5, and the ring
        // grows from 0.25 to that.
        var full = 1.1f / Ring.Get<SpriteRenderer>()!.Bounds.Width;
        Ring.Active = true;
        Ring.WorldPosition = place.WithZ(0);
        Ring.Scale = new(full / 2);
        Ring.Get<SpriteRenderer>()!.Alpha = 1;
        Motion.Together(Ring.ScaleTo(full, 0.35f, Ease.OutSine), Ring.Get<SpriteRenderer>()!.FadeTo(0, 0.35f, Ease.InQuad)).Play(ref ringing, () => Ring.Active = false);
    }
}
