/*
 * Listens to Town.Happened and picks the one of three spots that is farthest from the items afloat
 * nearby. The choice is kept in home, and GoHome swims there. PaddleAbout is the trick for a tap:
 * while it runs, isPaddling lets Look change home without starting a second swim, and its last
 * step goes to whatever home is by then.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Lives on the pond, and paddles to its free side when somebody comes in.</summary>
public sealed class Duck : Component
{
    private const float Side = 0.85f; // from the middle
    private const float Reach = 2.5f;
    private const float Speed = 1.1f;

    private float home;
    private bool isPaddling;
    private Tween swim;

    public required Town Town { get; init; }

    public required Node Picture { get; init; }

    public static Duck Add(Place pond, DrawingName drawing)
    {
        var duck = pond.Put(drawing, 248, 874, 310, 960);
        // The endless drift moves the joint, so Picture.X stays free for swimming.
        var drift = duck.OnJoint();
        drift.MoveXTo(drift.X + 0.3f, 4, Ease.InOutSine).Adorn(Cycle.Yoyo);
        return drift.Add(new Duck { Town = pond.Town, Picture = duck });
    }

    /// <summary>To both ends of the free water, and back.</summary>
    public Motion PaddleAbout()
    {
        swim.Stop();
        isPaddling = true;
        return Motion.Sequence(SwimTo(-0.9f, 1), SwimTo(0.6f, 1.3f), Motion.Call(() =>
        {
            isPaddling = false;
            GoHome();
        }));
    }

    protected override void OnCreated() => Town.Happened += Look;

    protected override void OnDestroyed() => Town.Happened -= Look;

    private void Look(Vector3 place)
    {
        var middle = Node.WorldPosition;
        if (Vector3.Distance(place, middle) > Reach)
            return;
        var swimmers = Town.Items.Where(item => item.IsAfloat && Vector3.Distance(item.Node.Position, middle) < Reach).Select(item => item.Node.X - middle.X).ToArray();
        // Takes the spot whose nearest swimmer is farthest away. With one swimmer at 0.5 the
        // distances are 0.5, 1.35 and 0.35, so -0.85 wins.
        var best = swimmers.Length == 0 ? 0 : new[] { 0, -Side, Side }.MaxBy(x => swimmers.Min(other => MathF.Abs(other - x)));
        if (best == home)
            return;
        home = best;
        if (!isPaddling)
            GoHome();
    }

    /// <summary>
    /// From 0.25 to -0.85 it takes 0.2 + 1.1 / 1.1 = 1.2 seconds.
    /// </summary>
    private void GoHome() => SwimTo(home, 0.2f + MathF.Abs(home - Picture.X) / Speed).Play(ref swim, () => Picture.Scale = Vector3.One);

    private Motion SwimTo(float x, float seconds) => Motion.Sequence(
        Motion.Call(() => Picture.Scale = new(x < Picture.X ? -1 : 1, 1, 1)),
        Picture.MoveXTo(x, seconds, Ease.InOutSine));
}
