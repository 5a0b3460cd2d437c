/*
 * Turns a tap on a thing into a Motion that is handed back to the caller. The plain tricks move
 * only item.Body, so the thing keeps its place on the ground, while HopAway and Drive move the
 * thing itself and store where it will end in item.Goal. Places to land come from Ground and
 * Crowd, and a trick that finds none, or whose thing is afloat, falls back to Hop. Invite,
 * LetDrive and Slide also set others in motion through Do or Join.
 */
namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>What things do when they are tapped.</summary>
public static class Tricks
{
    private const float TownEnd = 4800;
    /// <summary>
    /// How far two things may differ in height and still share a lane.
    /// </summary>
    private const float Lane = 0.45f;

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
        if (item.IsAfloat)
            return Hop(item);
        const float Step = 0.6f;
        const int Steps = 3;
        var (ground, place) = (item.Town.Ground, item.Node.Position);
        // After reads side anew at each call, so turning it round mirrors the test, the goal and
        // the leaps together. Only the last landing place is tested, 3 * 0.6 = 1.8 units away.
        var side = item.Session.Random.Next(2) == 0 ? -1 : 1;
        if (!IsOpen(After(Steps)))
            side = -side;
        if (!IsOpen(After(Steps)))
            return Hop(item);
        item.Face(side);
        item.Goal = After(Steps);
        // Each leap is counted from the place at the start, not from the one before: 0.6, 1.2 and
        // 1.8 units.
        return Motion.Sequence([.. Enumerable.Range(1, Steps).Select(i => item.Leap(After(i), 0.3f, 0.32f))]);

        bool IsOpen(Vector3 goal) => !ground.IsWater(goal) && Crowd.IsFree(item, goal);

        Vector3 After(int steps) => ground.Below(place + new Vector3(side * Step * steps, 0, 0));
    }

    /// <summary>Whoever is near comes along.</summary>
    public static Motion Invite(SandboxDynamicItem item)
    {
        Invite(item.Town, item.Node.Position, 0.9f, item);
        return Hop(item);
    }

    /// <param name="distance">At which the guest stops beside it.</param>
    public static void Invite(Town town, Vector3 place, float distance, SandboxDynamicItem? host = null)
    {
        if (Guest(town, place, host) is not { } guest)
            return;
        if (guest.IsAfloat)
        {
            guest.Do(Hop); // it would like to
            return;
        }
        // The guest stops on the side from which it comes and needn't pass the host: from x = 2 to
        // a place at x = 5 with distance 0.9 it heads for 4.1, or for a free spot near that.
        var side = guest.Node.X < place.X ? -1 : 1;
        var goal = Crowd.FreeNear(guest, town.Ground.Below(place + new Vector3(side * distance, -0.12f, 0)));
        guest.Join(_ => Motion.Sequence(guest.Leap(Vector3.Lerp(guest.Node.Position, goal, 0.5f), 0.6f, 0.4f), guest.Leap(goal, 0.6f, 0.4f)));
        guest.Goal = goal;
    }

    /// <summary>Green: all that waits near it drives on, one after the other.</summary>
    public static Motion LetDrive(SandboxDynamicItem item)
    {
        const float Near = 11, Gap = 0.4f;
        // Cars drive to the right, so the rightmost starts first and clears the way for those
        // behind it. Who takes part is settled here, but Start asks again, since a car can become
        // busy during the pauses.
        var cars = item.Town.Items.Where(car => car.Kind.HasMotor && !car.IsBusy && Vector3.Distance(car.Node.Position, item.Node.Position) < Near).OrderByDescending(car => car.Node.X);
        return Motion.Sequence([Hop(item), .. cars.SelectMany(car => (Motion[])[Motion.Call(() => Start(car)), Motion.Pause(Gap)])]);

        static void Start(SandboxDynamicItem car)
        {
            if (car.IsBusy)
                return; // somebody has taken it meanwhile
            car.Kind.Sound.Play();
            car.Do(Drive);
        }
    }

    /// <summary>Whoever is near climbs up and slides down.</summary>
    public static Motion Slide(SandboxDynamicItem item)
    {
        // Guest puts those afloat last, so getting one of them means that nobody on dry ground is
        // near, and the slide only hops.
        if (Guest(item.Town, item.Node.Position, item) is { IsAfloat: false } guest)
            SlideDown(guest, item, 1, 0.7f);
        return Hop(item);
    }

    /// <summary>Who is let go at a slide slides.</summary>
    /// <returns>False when none is there.</returns>
    public static bool SlideDown(SandboxDynamicItem friend)
    {
        if (!friend.Kind.IsAlive || friend.Town.Items.Find(IsBelow) is not { } slide)
            return false;
        slide.Kind.Sound.Play();
        SlideDown(friend, slide, 0.2f, 0.3f);
        return true;

        bool IsBelow(SandboxDynamicItem other)
        {
            var way = friend.Middle - other.Middle;
            // A slide is known by its trick being this very method; a kind that wrapped Slide in a
            // lambda would not be found. The friend's middle may be up to 2.5 above that of the
            // slide, or 0.5 below.
            return other.Kind.Trick == Slide && !other.IsHeld && !other.IsAfloat && MathF.Abs(way.X) < 1 && way.Y is > -0.5f and < 2.5f;
        }
    }

    private static void SlideDown(SandboxDynamicItem friend, SandboxDynamicItem slide, float height, float seconds)
    {
        const float Top = 1.35f;
        var foot = slide.Node.Position + new Vector3(-0.25f, -0.05f, 0);
        var start = friend.Body.Y; // it may come out of the air
        // Up to the top, then down to the right: from 0.25 left of the slide to 0.85 right of it.
        // Room is made only at the end, when the friend stands where it stays.
        friend.Join(_ => Motion.Sequence(friend.Leap(foot, height, seconds, from: start, end: Top), Motion.Pause(0.2f), friend.Leap(foot + new Vector3(1.1f, 0, 0), 0, 0.6f, from: Top), friend.Body.Hop(), Motion.Call(() => Crowd.MakeRoom(friend))));
    }

    private static SandboxDynamicItem? Guest(Town town, Vector3 place, SandboxDynamicItem? host)
    {
        const float Near = 6;
        // False sorts before true, so a friend on dry ground wins over a nearer one afloat. Null
        // when nobody is free within reach.
        return town.Items.Where(other => other != host && other.Kind.IsAlive && !other.IsBusy && Distance(other) < Near).OrderBy(static other => other.IsAfloat).ThenBy(Distance).FirstOrDefault();

        float Distance(SandboxDynamicItem other) => Vector3.Distance(other.Node.Position, place);
    }

    /// <summary>Along the street; who leaves the town comes back on its other side.</summary>
    public static Motion Drive(SandboxDynamicItem item) => Drive(item, 7);

    public static Motion Drive(SandboxDynamicItem item, float way)
    {
        if (item.IsAfloat)
            return Hop(item); // on its raft
        const float Seconds = 2.8f, Outside = 1.5f, Gap = 0.1f, Shortest = 0.5f;
        // Both ends lie outside the town, so the jump from one to the other happens beyond its
        // edges.
        var (left, right) = (Props.At(0, 0).X - Outside, Props.At(TownEnd, 0).X + Outside);
        var start = item.Node.X;
        item.Goal = item.Node.Position; // or a full street would send itself on for ever
        // LetNextGoOn runs before the search, so the car ahead has chosen its own goal by the time
        // this one looks for a gap behind it.
        if (FindGoal(LetNextGoOn()) is not { } goal)
            return Hop(item);
        item.Goal = PlaceAt(goal);
        foreach (var friend in item.Town.Items.Where(IsInTheWay).ToArray())
            friend.Do(_ => friend.GoTo(Crowd.FreeNear(friend, item.Town.Ground.BesideRoad(friend.Node.Position))));
        // The goal is not wrapped and may lie beyond the right end; PlaceAt wraps each step of the
        // way, so the car drives out and comes in again on the left.
        return Motion.Sequence(
            Motion.Together(item.Body.Swing(1.5f, 9, Seconds), Motion.Of(Seconds, Ease.InOutSine, t => item.Node.X = PlaceAt(Maths.Lerp(start, goal, t)).X, item.Node)),
            Motion.Call(() => Crowd.MakeRoom(item)));

        // Whoever is next in this lane drives on as well, at the same pace: nobody drives through it.
        float LetNextGoOn()
        {
            var next = item.Town.Items.Where(other => other != item && other.Kind.HasMotor && !other.IsHeld && !other.IsAfloat && IsInLane(other)).MinBy(other => WayTo(other.Node.X));
            if (next == null)
                return float.MaxValue;
            var room = item.Kind.Room + next.Kind.Room + Gap;
            // With way 7 and Room 1 for both, room is 2.1: a car 8 ahead is sent on, as 8 < 9.1,
            // but one 10 ahead may stay, for it leaves 7.9. Spot is read only afterwards, so that
            // it can tell the new goal.
            if (!next.IsOnItsWay && WayTo(next.Node.X) < way + room)
                next.Do(other => Drive(other, way));
            return start + WayTo(next.Spot.X) - room;
        }

        // Neither outside nor behind a tree.
        float? FindGoal(float farthest)
        {
            // First the full way or farther, in steps of 1, for at most the width of the town. If
            // the car ahead is too close for that, this loop doesn't run at all.
            for (var x = start + way; x < MathF.Min(farthest, start + way + TownEnd / Sprite.PixelsPerUnit); x++)
            {
                if (CanStopAt(x))
                    return x;
            }
            // Then shorter ways. From 10 with the limit at 12.2 it tries 12.2, 11.7, 11.2 and
            // 10.7; anything up to 10.5 is not worth a drive.
            for (var x = MathF.Min(farthest, start + way); x > start + Shortest; x -= Shortest)
            {
                if (CanStopAt(x))
                    return x;
            }
            return null;
        }

        // Ground.Below must give back exactly the same point; a place that it would shift is no
        // place to stop.
        bool CanStopAt(float x) => item.Town.Ground.Below(PlaceAt(x)) == PlaceAt(x);

        Vector3 PlaceAt(float x) => item.Node.Position with { X = x > right ? x - right + left : x };

        bool IsInLane(SandboxDynamicItem other) => MathF.Abs(other.Node.Y - item.Node.Y) < Lane;

        bool IsInTheWay(SandboxDynamicItem other) =>
            other.Kind.IsAlive && !other.IsHeld && IsInLane(other) && item.Town.Ground.IsOnRoad(other.Node.Position) && WayTo(other.Node.X) < goal - start + item.Kind.Room;

        // Always ahead, round the end of the town if need be: if left and right are 51 apart, a
        // car 5 behind is 46 ahead.
        float WayTo(float x) => x >= start ? x - start : x - start + right - left;
    }
}
