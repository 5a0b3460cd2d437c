/*
 * Plays a finger through the session's input, with steps between the events so that the game meets
 * each of them in turn. Both methods return after the release has been handled, and callers can
 * check results at once.
 */
namespace Wumbles.Engine.Tests.Ui;

/// <summary>Real touches, a place for each step.</summary>
internal static class Finger
{
    public static void Tap(this Session session, Vector2 at)
    {
        session.Input.Press(at);
        session.StepFor(0.1f);
        session.Input.Release(at);
        session.StepFor(0.05f);
    }

    public static void Drag(this Session session, Vector2 from, Vector2 to, int steps = 10, float restBeforeRelease = 0)
    {
        session.Input.Press(from);
        session.Step();
        for (var i = 1; i <= steps; i++)
        {
            // The cast keeps i / steps from being a whole-number division, which would give 0
            // until the last step. A way of 300 in 10 steps moves 30 at a time.
            session.Input.Move(Vector2.Lerp(from, to, i / (float)steps));
            session.Step();
        }
        // The finger stays down without moving, so a scroll view can forget its speed.
        session.StepFor(restBeforeRelease);
        session.Input.Release(to);
        session.Step();
    }
}
