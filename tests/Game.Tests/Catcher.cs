/*
 * Drives a session step by step and disturbs what can be carried in it. Step looks for a visible
 * thing only while no touch is down; Catch then performs the whole gesture, stepping the session
 * itself, so one call of Step can take many steps. Things that do not finish their way home are
 * gathered in Hanging for the caller.
 */
namespace Wumbles.Game.Tests;

/// <summary>
/// A child who pulls each thing away, lets go of it over the floor and touches it once while it flies home. That happens
/// between the touches of a robot, and again with what lies elsewhere later on.
/// </summary>
internal sealed class Catcher(Session session)
{
    private const int PullSteps = 8;
    private const int FlightSteps = 6;
    private const float Near = 100;

    private static readonly Vector2[] floor = [new(250, 150), new(960, 150), new(1670, 150), new(250, 930), new(960, 930), new(1670, 930)];

    /// <summary>
    /// A fixed seed, so that the same run drops things in the same places.
    /// </summary>
    private readonly Random random = new(5);
    /// <summary>
    /// Places are rounded to cells of 100 units: x = 430 and x = 440 both give 4, while 470 gives
    /// 5. A thing is caught again only when it lies in another cell.
    /// </summary>
    private readonly HashSet<(Node Thing, Vector2 Place)> caught = [];

    /// <summary>What stayed in mid-air.</summary>
    public HashSet<string> Hanging { get; } = [];

    public void Step()
    {
        session.Step();
        if (session.Input.Touches.Any(touch => touch.IsDown))
            return;
        var screen = new Rect(0, 0, session.Screen.Size.X, session.Screen.Size.Y);
        foreach (var thing in session.Scene.AllBelow<ICarried>().Where(thing => thing is Component { IsActiveAndEnabled: true }))
        {
            var place = RobotTouch.OnScreen(thing.Node);
            // The screen is checked first, so that a thing out of sight is not entered as caught.
            if (screen.Contains(place) && caught.Add((thing.Node, Vector2.Round(place / Near))))
            {
                Catch(thing.Node, random.Pick(floor));
                return;
            }
        }
    }

    private void Catch(Node thing, Vector2 place)
    {
        var wasAtHome = !IsMoving(thing);
        var home = RobotTouch.OnScreen(thing);
        session.Input.Press(home);
        for (var step = 1; step <= PullSteps; step++)
        {
            // The finger moves in eighths of the way, with a step before each move, so that the
            // session sees a drag and not a jump.
            session.Step();
            session.Input.Move(Vector2.Lerp(home, place, step / (float)PullSteps));
        }
        session.Step();
        session.Input.Release(place);
        Wait();
        // Measured before the second touch, as only a thing that was in flight can be stopped by
        // it.
        var wasFlying = IsMoving(thing);
        place = RobotTouch.OnScreen(thing);
        session.Input.Press(place);
        Wait();
        session.Input.Release(place);
        Wait();
        var returns = thing.Get<DraggableWorldObject>() is { ReturnOnRelease: true, IsIdle: true, CanDrag: true, IsInteractive: true };
        // Counts only a thing that lay still at first, flew after its release and is free to
        // return. If it is still within one unit of the touch after two waits of six steps, it has
        // stopped on its way.
        if (wasAtHome && wasFlying && returns && Vector2.Distance(RobotTouch.OnScreen(thing), place) < 1)
            Hanging.Add(thing.Path);
    }

    /// <summary>
    /// Tells movement by comparing places across one step, so each call also moves the session on.
    /// </summary>
    private bool IsMoving(Node thing)
    {
        var place = RobotTouch.OnScreen(thing);
        session.Step();
        return Vector2.Distance(RobotTouch.OnScreen(thing), place) > 0.5f;
    }

    private void Wait()
    {
        for (var step = 0; step < FlightSteps; step++)
            session.Step();
    }
}
