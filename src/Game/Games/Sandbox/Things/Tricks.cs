using Utility;
using Zudadezadar.Gameplay.Shared;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What things do when they are tapped.</summary>
public static class Tricks
{
    private const float TownEnd = 4800;

    public static Motion Hop(SandboxDynamicItem item) => item.Body.Hop(0.24f);

    public static Motion Sway(SandboxDynamicItem item) => item.Body.Swing(7, 3, 1.4f, fades: true);

    public static Motion Spin(SandboxDynamicItem item) => item.Body.Flip(1.2f, 2);

    public static Motion Float(SandboxDynamicItem item) =>
        Motion.Sequence(item.Body.MoveYTo(2.2f, 1.8f, Ease.InOutSine), item.Body.Swing(8, 1, 1), item.Body.MoveYTo(0, 1.8f, Ease.InOutSine));

    /// <summary>Somebody sleeps in there.</summary>
    public static Motion Breathe(SandboxDynamicItem item) =>
        Moves.Wave(2, 3, fades: false, t => item.Body.Scale = new(1 - 0.05f * t, 1 + 0.06f * t, 1), item.Body);

    public static Motion HopAway(SandboxDynamicItem item)
    {
        const float Step = 0.6f;
        const int Steps = 3;
        var (ground, place) = (item.Town.Ground, item.Node.Position);
        var side = item.Session.Random.Next(2) == 0 ? -1 : 1;
        if (ground.IsWater(After(Steps)))
            side = -side;
        if (ground.IsWater(After(Steps)))
            return Hop(item);
        item.Face(side);
        return Motion.Sequence([.. Enumerable.Range(1, Steps).Select(i => item.Node.HopTo(After(i), 0.3f, 0.32f, Ease.Linear))]);

        Vector3 After(int steps) => ground.Below(place + new Vector3(side * Step * steps, 0, 0));
    }

    /// <summary>Whoever is near comes along.</summary>
    public static Motion Invite(SandboxDynamicItem item)
    {
        if (Guest(item) is { } guest)
        {
            var side = guest.Node.X < item.Node.X ? -1 : 1;
            var place = item.Town.Ground.Below(item.Node.Position + new Vector3(side * 0.9f, -0.12f, 0));
            guest.Join(Motion.Sequence(guest.Node.HopTo(Vector3.Lerp(guest.Node.Position, place, 0.5f), 0.6f, 0.4f, Ease.Linear), guest.Node.HopTo(place, 0.6f, 0.4f, Ease.Linear)));
        }
        return Hop(item);
    }

    /// <summary>Whoever is near climbs up and slides down.</summary>
    public static Motion Slide(SandboxDynamicItem item)
    {
        if (Guest(item) is { } guest)
        {
            var (top, end) = (item.Node.Position + new Vector3(-0.25f, 1.5f, 0), item.Node.Position + new Vector3(0.8f, -0.05f, 0));
            guest.Join(Motion.Sequence(guest.Node.HopTo(top, 1, 0.7f, Ease.Linear), Motion.Pause(0.2f), guest.Node.MoveTo(end, 0.6f, Ease.InQuad), guest.Body.Hop()));
        }
        return Hop(item);
    }

    private static SandboxDynamicItem? Guest(SandboxDynamicItem host)
    {
        const float Near = 6;
        return host.Town.Items.Where(other => other != host && other.Kind.IsAlive && !other.IsBusy && Distance(other) < Near).MinBy(Distance);

        float Distance(SandboxDynamicItem other) => Vector3.Distance(other.Node.Position, host.Node.Position);
    }

    /// <summary>Along the street; who leaves the town comes back on its other side.</summary>
    public static Motion Drive(SandboxDynamicItem item)
    {
        const float Way = 7, Outside = 1.5f;
        var (left, right) = (Props.At(0, 0).X - Outside, Props.At(TownEnd, 0).X + Outside);
        var (x, goal) = (item.Node.X, item.Node.X + Way);
        return Motion.Together(
            Motion.Of(2.8f, Ease.InOutSine, t =>
            {
                var place = Maths.Lerp(x, goal, t);
                item.Node.X = place > right ? place - right + left : place;
            }, item.Node),
            item.Body.Swing(1.5f, 9, 2.8f),
            Motion.Sequence(Motion.Call(item.StartEngine), Puffs(item), Motion.Call(item.StopEngine)));
    }

    private static Motion Puffs(SandboxDynamicItem item) => Motion.Sequence([.. Enumerable.Range(0, 6).SelectMany(_ => (Motion[])
    [
        Motion.Call(() => item.Town.Burst(Effects.Dust.Effect, item.Node.Position + new Vector3(-0.8f, 0.2f, 0), item.Node.Position)), Motion.Pause(0.4f),
    ])]);
}
