/*
 * Answers questions about touches in the current session from two sources: the session's touch
 * list, for screen positions and phases, and a pick at the finger, for what lies under it. World
 * queries go through Hits, which picks anew on each call into one list kept per session.
 * TryGetTouch reads the first touch and the other methods the last, so with two fingers down their
 * answers can concern different fingers.
 */
namespace Utility;

/// <summary>Where fingers are and what they touch. The last finger of the list counts, unless said otherwise.</summary>
public static class InputProvider
{
    private sealed class Buffer
    {
        /// <summary>
        /// Shared by the world queries of a session and refilled by each of them. A loop over it
        /// must not start another such query: the Clear in Hits would change the list under the
        /// loop, and the loop would throw.
        /// </summary>
        public readonly List<Node> Hits = new(10);

        /// <summary>
        /// Lets go of the old scene's nodes at once instead of holding them until the next query.
        /// </summary>
        public Buffer() => Session.Current.SceneUnloaded += _ => Hits.Clear();
    }

    private static IReadOnlyList<Touch> Touches => Session.Current.Input.Touches;

    private static Camera? MainCamera => Session.Current.MainCamera;

    public static bool TryGetTouchScreenPos(out Vector2 screenPos)
    {
        var touches = Touches;
        screenPos = touches.Count > 0 ? touches[^1].Position : default;
        return touches.Count > 0;
    }

    public static bool TryGetTouchScreenPos(out Vector3 screenPos)
    {
        var touched = TryGetTouchScreenPos(out Vector2 flat);
        screenPos = flat.WithZ(0);
        return touched;
    }

    /// <summary>The first finger's.</summary>
    public static bool TryGetTouch(out Vector3 screenPos)
    {
        var touches = Touches;
        screenPos = touches.Count > 0 ? touches[0].Position.WithZ(0) : default;
        return touches.Count > 0;
    }

    /// <summary>
    /// Being listed isn't enough: a last touch that is no longer down gives false here, while
    /// TryGetTouchScreenPos still reports its position.
    /// </summary>
    public static bool IsTouching() => Touches is { Count: > 0 } touches && touches[^1].IsDown;

    public static bool IsScreenTouchedThisFrame() => Touches is { Count: > 0 } touches && touches[^1].Phase == TouchPhase.Began;

    /// <summary>Where the finger meets something in the world.</summary>
    public static bool TryGetTouchWorldPos(out Vector3 worldPos) => TryGetTouchWorldPos(null, out worldPos);

    /// <param name="tag">Only things with this tag.</param>
    public static bool TryGetTouchWorldPos(string? tag, out Vector3 worldPos)
    {
        worldPos = default;
        foreach (var node in Hits())
        {
            // Hits come nearest first, so the first node that passes is the nearest with this tag,
            // even if others lie in front of it.
            if (tag != null && node.Tag != tag)
                continue;
            worldPos = TouchPointOn(node);
            return true;
        }
        return false;
    }

    public static bool IsWorldTouchedThisFrame(out Vector3 worldPos) => IsWorldTouchedThisFrame(null, out worldPos);

    public static bool IsWorldTouchedThisFrame(string? tag, out Vector3 worldPos)
    {
        worldPos = default;
        // The touch is tested first: unless it has just begun, nothing is picked and worldPos
        // stays default.
        return IsScreenTouchedThisFrame() && TryGetTouchWorldPos(tag, out worldPos);
    }

    /// <summary>Whether the nearest thing under the finger is a <typeparamref name="T"/>.</summary>
    public static bool IsTouching<T>(out T? found) where T : class
    {
        // Asks only the front node. If that has no T the answer is false, even with a T right
        // behind it; the overload with a list looks through them all.
        found = Hits() is { Count: > 0 } hits ? hits[0].Get<T>() : null;
        return found != null;
    }

    /// <summary>All under the finger, nearest first.</summary>
    public static bool IsTouching<T>(out List<T> found) where T : class
    {
        found = [];
        foreach (var node in Hits())
        {
            if (node.Get<T>() is { } component)
                found.Add(component);
        }
        return found.Count > 0;
    }

    /// <param name="found">As above.</param>
    /// <param name="touchPoints">Where the finger meets each of them.</param>
    /// <returns>Whether anything at all is under the finger.</returns>
    public static bool IsTouching<T>(out List<T> found, out List<Vector3> touchPoints) where T : class
    {
        (found, touchPoints) = ([], []);
        var hits = Hits();
        foreach (var node in hits)
        {
            // A node without a T is left out of both lists, so touchPoints[i] always belongs to
            // found[i].
            if (node.Get<T>() is not { } component)
                continue;
            found.Add(component);
            touchPoints.Add(TouchPointOn(node));
        }
        // Counts hits, not finds: two nodes without a T give true and two empty lists.
        return hits.Count > 0;
    }

    /// <summary>
    /// The type of the discard chooses the list overload, so a T behind other things counts too.
    /// </summary>
    public static bool IsObjectTouchedThisFrame<T>() where T : class => IsScreenTouchedThisFrame() && IsTouching(out List<T> _);

    public static bool IsTouchingUI<T>(out T? found) where T : class
    {
        found = null;
        // Picks by screen position, so unlike the world queries it needs no main camera.
        if (TryGetTouchScreenPos(out Vector2 screen))
            found = Session.Current.PickNear(screen)?.GetAbove<T>();
        return found != null;
    }

    private static Vector3 TouchPointOn(Node hit)
    {
        // The result can be ignored and the camera taken for granted, because callers pass a node
        // from Hits, which holds some only when there are both a finger and a camera.
        TryGetTouchScreenPos(out Vector2 screen);
        return MainCamera!.ScreenToWorld(screen, hit.WorldPosition.Z);
    }

    private static List<Node> Hits()
    {
        var hits = Session.Current.Get<Buffer>().Hits;
        hits.Clear();
        if (MainCamera is { } camera && TryGetTouchScreenPos(out Vector2 screen))
            Session.Current.PickAll(camera.ScreenToWorld(screen).XY(), hits);
        return hits;
    }
}
