using System.Numerics;

namespace Wumbles.Engine;

/// <summary>Finding what is under a finger: what is drawn on top comes first.</summary>
public sealed partial class Session
{
    private const float FingersWidth = 50; // virtual pixels

    private readonly List<Component> touched = [];

    /// <summary>What a finger means that comes down there: beside all things, or before a mere background, the nearest one within its width.</summary>
    public Node? PickNear(Vector2 screen)
    {
        var there = Pick(screen);
        var ground = there?.Get<Collider>();
        if (camera == null || (there != null && (ground == null || !IsGround(ground))))
            return there;
        var finger = camera.ScreenToWorld(screen).XY();
        var reach = FingersWidth / camera.ToScreen.M11;
        foreach (var area in colliders)
        {
            if (!area.IsLive || !area.CatchesTouches || IsGround(area) || (ground != null && IsInFront(ground, area)))
                continue;
            var distance = area.DistanceTo(finger);
            if (distance < reach)
                (there, reach) = (area.Node, distance);
        }
        return there;
    }

    /// <summary>
    /// The object that is touched at this place of the virtual screen: the one that is seen there, on top of others. Areas are wider
    /// than their pictures, as small fingers need it; where only such margins meet, the nearest middle wins.
    /// </summary>
    public Node? Pick(Vector2 screen)
    {
        ListThings();
        for (var i = canvases.Count - 1; i >= 0; i--)
        {
            if (PickTree(canvases[i].Node, screen) is { } found)
                return found;
        }
        return camera == null ? null : PickWorld(camera.ScreenToWorld(screen).XY());
    }

    private Node? PickWorld(Vector2 finger)
    {
        touched.Clear();
        foreach (var pickable in worldPickables)
        {
            var component = (Component)pickable;
            if (!component.IsLive || !IsUnder(component, finger))
                continue;
            var place = touched.FindIndex(other => IsInFront(component, other));
            touched.Insert(place < 0 ? touched.Count : place, component);
        }
        if (touched.Count == 0)
            return null;
        var best = touched[0];
        for (var i = 1; i < touched.Count && !IsSeenAt(best.Node, finger); i++)
        {
            var next = touched[i];
            if (LiesOn(best, next) || !InputRouter.Answers(next.Node))
                break;
            if (IsSeenAt(next.Node, finger) || Vector2.Distance(finger, MiddleOf(next)) < Vector2.Distance(finger, MiddleOf(best)))
                best = next;
        }
        touched.Clear(); // or its scene would outlast the next ones
        return best.Node;
    }

    // It doesn't answer, or fills the view.
    private bool IsGround(Collider area) => !InputRouter.Answers(area.Node) || (area.WorldBounds is var all && all.Contains(camera!.View.Min) && all.Contains(camera.View.Max));

    // As a button on its board. Of two neighbours, only the margins reach that far.
    private static bool LiesOn(Component thing, Component board) =>
        IsUnder(board, MiddleOf(thing)) && (board.Node.GetBelow<Renderer>() == null || IsSeenAt(board.Node, MiddleOf(thing)));

    /// <summary>What fails to say where it is isn't there.</summary>
    /// <param name="letsThrough">It counts also where fingers reach what lies behind.</param>
    private static bool IsUnder(Component thing, Vector2 finger, bool letsThrough = false)
    {
        try
        {
            return thing is IPickable area && (letsThrough || area.CatchesTouches) && area.IsUnder(finger);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, thing.ToString());
            return false;
        }
    }

    private static Vector2 MiddleOf(Component area) =>
        area is Collider shape ? shape.WorldBounds.Center : area is Renderer picture ? picture.WorldBounds.Center : area.Node.WorldPosition.XY();

    private static bool IsSeenAt(Node thing, Vector2 place)
    {
        foreach (var picture in thing.AllBelow<Renderer>())
        {
            if (picture is { IsLive: true, Alpha: > 0 } and not ParticleSystem && picture.Bounds.Contains(picture.Node.ToLocal(place.WithZ(picture.Node.WorldPosition.Z)).XY()))
                return true;
        }
        return false;
    }

    /// <summary>All touchable objects at a point of the world, nearest first.</summary>
    public void PickAll(Vector2 world, List<Node> found)
    {
        ListThings();
        found.Clear();
        foreach (var pickable in worldPickables)
        {
            var component = (Component)pickable;
            if (component.IsLive && IsUnder(component, world, letsThrough: true) && !found.Contains(component.Node))
                found.Add(component.Node);
        }
        found.Sort(static (a, b) => a.WorldPosition.Z.CompareTo(b.WorldPosition.Z));
    }

    private static Node? PickTree(Node node, Vector2 screen)
    {
        if (!node.Active)
            return null;
        var components = node.Components;
        var keeps = false;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not ITouchScope scope || !components[i].IsLive)
                continue;
            if (!scope.LetsTouchesIn(screen))
                return null;
            keeps |= scope.KeepsTouches;
        }
        for (var i = node.Children.Count - 1; i >= 0; i--)
        {
            if (PickTree(node.Children[i], screen) is { } found)
                return keeps ? node : found;
        }
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i].IsLive && IsUnder(components[i], screen))
                return node;
        }
        return null;
    }

    // What is drawn on top is touched first: a shape counts as the picture of its object.
    private static bool IsInFront(Component a, Component b)
    {
        var pictureA = a.Node.Get<Renderer>() ?? a.Node.GetBelow<Renderer>();
        var pictureB = b.Node.Get<Renderer>() ?? b.Node.GetBelow<Renderer>();
        if (pictureA != null && pictureB != null)
            return Compare(pictureA, pictureB) > 0;
        return a.Node.WorldPosition.Z <= b.Node.WorldPosition.Z;
    }
}
