namespace Wumbles.DevTools;

/// <summary>The hidden place to tap on: a strip in the middle of the upper edge. Whatever lies there gets its touches too.</summary>
public sealed class ActionButton(Session session)
{
    private static readonly Vector2 size = new(320, 90);

    /// <summary>Taps in a row; one elsewhere begins anew.</summary>
    public int ActionCounted { get; private set; }

    private Rect Area => new((session.Screen.Width - size.X) / 2, session.Screen.Height - size.Y, size.X, size.Y);

    public void Reset() => ActionCounted = 0;

    public void CountTaps()
    {
        var touches = session.Input.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            if (touches[i].Phase == TouchPhase.Began)
                ActionCounted = Area.Contains(touches[i].Position) ? ActionCounted + 1 : 0;
        }
    }
}
