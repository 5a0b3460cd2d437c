using System.Numerics;

namespace Wumbles.Engine;

/// <summary>What a touched object is told. One record serves all objects on the way up.</summary>
public sealed class PointerEvent
{
    public int Id { get; internal set; }

    /// <summary>Where the finger is, in virtual pixels.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 Delta { get; internal set; }

    /// <summary>Where it came down.</summary>
    public Vector2 Start { get; internal set; }

    /// <summary>The topmost thing under the finger when it came down.</summary>
    public Node? Pressed { get; internal set; }

    /// <summary>The topmost thing under it now.</summary>
    public Node? Over { get; internal set; }

    /// <summary>The object that follows the drag.</summary>
    public Node? Dragged { get; internal set; }

    public bool IsDragging { get; internal set; }

    /// <summary>A handler may set this when a drag begins, to hand it to the next one above.</summary>
    public bool PassOn { get; set; }

    /// <summary>The one that gets it then, wherever that is.</summary>
    public Node? PassOnTo { get; set; }
}

public interface IPressHandler
{
    void OnPressed(PointerEvent pointer);
}

public interface IHoldHandler
{
    /// <summary>In each step in which the finger that pressed this is still on the screen, wherever it is by then.</summary>
    void OnHeld(PointerEvent pointer);
}

public interface IReleaseHandler
{
    /// <summary>The finger that pressed this left the screen, wherever it is by then.</summary>
    void OnReleased(PointerEvent pointer);
}

public interface IClickHandler
{
    /// <summary>Pressed and let go over the same object, without a drag. Comes after the release.</summary>
    void OnClicked(PointerEvent pointer);
}

public interface IDragHandler
{
    void OnDragBegan(PointerEvent pointer);
    void OnDragged(PointerEvent pointer);
    void OnDragEnded(PointerEvent pointer);
}

public interface IScrollHandler
{
    void OnScrolled(PointerEvent pointer, float wheel);
}

/// <summary>A component with an area that can be touched. The topmost one under the finger gets the touch.</summary>
public interface IPickable
{
    /// <param name="point">In the world for world objects, on the virtual screen for the user interface.</param>
    bool IsUnder(Vector2 point);

    /// <summary>Off: fingers reach what lies behind.</summary>
    bool CatchesTouches { get; }
}
