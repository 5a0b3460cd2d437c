using System.Numerics;

namespace Wumbles.Engine.Testing;

/// <summary>Something that a child could do now. Places are on the virtual screen, y up.</summary>
/// <param name="To">Equal to <paramref name="From"/> for a tap.</param>
public readonly record struct RobotTouch(Vector2 From, Vector2 To, string What)
{
    /// <summary>Where a path matters, as in tracing: the finger goes through all of these.</summary>
    public IReadOnlyList<Vector2>? Path { get; init; }

    public static RobotTouch Tap(Vector2 at, string what = "") => new(at, at, what);

    /// <summary>Taps the middle of an object, in the world or in the user interface.</summary>
    public static RobotTouch Tap(Node node) => Tap(OnScreen(node), node.Path);

    public static RobotTouch Drag(Vector2 from, Vector2 to, string what = "") => new(from, to, what);

    public static RobotTouch Drag(Node node, Node to) => new(OnScreen(node), OnScreen(to), $"{node.Path} to {to.Name}");

    public static RobotTouch Trace(IReadOnlyList<Vector2> path, string what = "") => new(path[0], path[^1], what) { Path = path };

    /// <summary>All that a child could do now, as far as it is on the screen.</summary>
    public static List<RobotTouch> AllOffered(Session session)
    {
        var touches = new List<RobotTouch>();
        foreach (var part in session.Scene.AllBelow<IOffersTouches>().Concat(session.Kept.AllBelow<IOffersTouches>()))
        {
            if (part is not Component { IsActiveAndEnabled: false })
                part.OfferTouches(touches);
        }
        var screen = Rect.Around(session.Screen.Size / 2, session.Screen.WindowSize);
        touches.RemoveAll(touch => !screen.Contains(touch.From));
        return touches;
    }

    /// <summary>Where an object's middle is seen.</summary>
    public static Vector2 OnScreen(Node node)
    {
        if (node.Rect is { } frame && node.GetAbove<Canvas>() is { IsOnScreen: true })
            return frame.OnScreen.Center;
        return node.Session.MainCamera?.WorldToScreen(node.WorldPosition) ?? node.WorldPosition.XY();
    }
}

/// <summary>A component that knows what a child could touch now. It offers what is seen, never the answer alone.</summary>
public interface IOffersTouches
{
    void OfferTouches(List<RobotTouch> touches);
}

/// <summary>A component that knows when its scene was played to the end.</summary>
public interface IReachesEnd
{
    bool HasEnded { get; }
}
