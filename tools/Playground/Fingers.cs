namespace Wumbles.Playground;

/// <summary>Makes the taps and drags from the command line at their moments.</summary>
internal sealed class Fingers(Session session, List<Gesture> gestures)
{
    private const int TapSteps = 5;
    private const int DragSteps = 30;

    private int step;

    public void Step()
    {
        for (var id = 0; id < gestures.Count; id++)
        {
            var (from, to, at) = gestures[id];
            var length = from == to ? TapSteps : DragSteps;
            var since = step - (int)(at * Clock.StepsPerSecond);
            if (since == 0)
                session.Input.Press(Turn(from), id);
            else if (since > 0 && since < length && from != to)
                session.Input.Move(Turn(Vector2.Lerp(from, to, since / (float)(length - 1))), id);
            else if (since == length)
                session.Input.Release(Turn(to), id);
        }
        step++;
    }

    private Vector2 Turn(Vector2 fromTop) => fromTop with { Y = session.Screen.Height - fromTop.Y };
}
