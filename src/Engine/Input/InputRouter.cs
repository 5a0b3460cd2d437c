using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// Turns what fingers do into events. A step sees at most one change of each finger, however fast they came, so a
/// tap between two steps is never lost.
/// </summary>
public sealed partial class InputRouter
{
    /// <summary>Fingers wander this far, in virtual pixels, before a drag begins. Buttons give up their click there too.</summary>
    public const float DragThreshold = 30;

    private readonly Session session;
    private readonly List<Finger> fingers = [];
    private readonly List<Touch> touches = [];
    private readonly Queue<(int Id, TouchPhase Phase, Vector2 Position)> waiting = new();
    private readonly List<(int Id, TouchPhase Phase, Vector2 Position)> later = [];
    private int stepsLeft = 1;

    internal InputRouter(Session session) => this.session = session;

    /// <summary>The fingers of this step, including those that just left.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the mouse is, pressed or not; for mascots that look at it.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>Since somebody last touched, typed or moved the mouse.</summary>
    public float IdleSeconds { get; private set; }

    /// <summary>Off: nothing is touched, as while a scene changes.</summary>
    public bool IsEnabled { get; set; } = true;

    /// <summary>On: a second finger counts. Off: the first one has the game for itself.</summary>
    public bool MultiTouch { get; set; } = true;

    public void Press(Vector2 position, int id = 0) => waiting.Enqueue((id, TouchPhase.Began, position));

    public void Move(Vector2 position, int id = 0)
    {
        IdleSeconds = 0;
        Pointer = position;
        if (fingers.Exists(finger => finger.Event.Id == id) || waiting.Count > 0)
            waiting.Enqueue((id, TouchPhase.Moved, position));
    }

    public void Release(Vector2 position, int id = 0) => waiting.Enqueue((id, TouchPhase.Ended, position));

    /// <summary>
    /// The window looks at the fingers once for each picture. Where that takes several steps, they go their way in as many parts: who
    /// wipes, draws or pulls shall not leap because the computer is slow.
    /// </summary>
    /// <param name="steps">That belong to the next picture.</param>
    public void BeginPicture(int steps) => stepsLeft = steps;

    /// <summary>What this finger has pressed hears no more of it.</summary>
    /// <returns>What that was.</returns>
    public Node? TakeAway(int id)
    {
        foreach (var finger in fingers)
        {
            if (finger.Event.Id != id)
                continue;
            var pressed = finger.PressHandler;
            finger.PressHandler = null;
            return pressed.Exists() ? pressed : null;
        }
        return null;
    }

    /// <returns>False when this finger has left.</returns>
    public bool IsDown(int id, out Touch touch)
    {
        foreach (var each in touches)
        {
            if (each.Id != id || !each.IsDown)
                continue;
            touch = each;
            return true;
        }
        touch = default;
        return false;
    }

    /// <summary>What this finger has pressed, wherever it is now.</summary>
    public Node? PressedBy(int id) => fingers.Find(finger => finger.Event.Id == id)?.PressHandler is { } node && node.Exists() ? node : null;

    /// <summary>A finger that is down lets go of what it has, and has pressed this.</summary>
    public void HandOver(int id, Node node)
    {
        if (fingers.Find(finger => finger.Event.Id == id) is not { Touch.IsDown: true } finger)
            return;
        Tell(finger.PressHandler, finger.Event, static (IReleaseHandler handler, PointerEvent e) => handler.OnReleased(e));
        (finger.PressHandler, finger.ClickHandler, finger.DragHandler) = (node, null, null);
        Tell(node, finger.Event, static (IPressHandler handler, PointerEvent e) => handler.OnPressed(e));
    }

    internal void Step()
    {
        IdleSeconds = waiting.Count + keys.Count + typed.Count > 0 || wheel != 0 || fingers.Count > 0 ? 0 : IdleSeconds + Clock.StepSeconds;
        StepKeys();
        StepSecondTap();
        for (var i = fingers.Count - 1; i >= 0; i--)
        {
            fingers[i].Changed = false;
            if (!fingers[i].Touch.IsDown)
                fingers.RemoveAt(i);
        }
        later.Clear();
        while (waiting.TryDequeue(out var change))
        {
            // Later changes of the same finger wait with it, or they would overtake.
            if (IsLate(change.Id) || !Take(change.Id, change.Phase, change.Position))
                later.Add(change);
        }
        foreach (var change in later)
            waiting.Enqueue(change);
        stepsLeft = Math.Max(stepsLeft - 1, 1);
        foreach (var finger in fingers)
        {
            if (!finger.Changed)
                finger.Touch = finger.Touch with { Phase = TouchPhase.Stationary, Delta = default };
        }
        touches.Clear();
        foreach (var finger in fingers)
            touches.Add(finger.Touch);
        for (var i = 0; i < fingers.Count; i++)
            Route(fingers[i]);
    }

    private bool IsLate(int id) => later.Exists(other => other.Id == id);

    private bool Take(int id, TouchPhase phase, Vector2 position)
    {
        var finger = fingers.Find(finger => finger.Event.Id == id);
        if (phase == TouchPhase.Began)
        {
            if (finger != null)
            {
                // Its release got lost: let it go first, or it would press for ever.
                if (finger.Touch.IsDown && !finger.Changed)
                    (finger.Touch, finger.Changed) = (finger.Touch with { Phase = TouchPhase.Canceled, Delta = default }, true);
                return false;
            }
            if (!MultiTouch && fingers.Count > 0)
                return true;
            Pointer = position;
            finger = new Finger { Touch = new(id, phase, position, default, position), Changed = true };
            finger.Event.Id = id;
            fingers.Add(finger);
            return true;
        }
        if (finger == null)
            return true;
        if (finger.Changed && !(phase == TouchPhase.Moved && finger.Touch.Phase == TouchPhase.Moved))
            return false;
        // What comes after it needs steps, too.
        var parts = phase == TouchPhase.Moved ? Math.Max(stepsLeft - waiting.Count, 1) : 1;
        position = Vector2.Lerp(finger.Touch.Position, position, 1f / parts);
        Pointer = position;
        var delta = position - finger.Touch.Position + (finger.Changed ? finger.Touch.Delta : default);
        finger.Touch = finger.Touch with { Phase = phase, Position = position, Delta = delta };
        finger.Changed = true;
        return parts == 1;
    }

    private void Route(Finger finger)
    {
        var touch = finger.Touch;
        var pointer = finger.Event;
        pointer.Position = touch.Position;
        pointer.Delta = touch.Delta;
        if (touch.Phase is TouchPhase.Moved or TouchPhase.Stationary)
            Tell(finger.PressHandler, pointer, static (IHoldHandler handler, PointerEvent e) => handler.OnHeld(e));
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                pointer.Start = touch.Position;
                var below = IsEnabled ? session.PickNear(touch.Position) : null;
                pointer.Pressed = pointer.Over = IsSecondTap(touch.Position, below) ? null : below;
                finger.PressHandler = HandlerOf<IPressHandler>(pointer.Pressed) ?? HandlerOf<IReleaseHandler>(pointer.Pressed);
                finger.ClickHandler = HandlerOf<IClickHandler>(pointer.Pressed);
                finger.DragHandler = HandlerOf<IDragHandler>(pointer.Pressed);
                Tell(finger.PressHandler, pointer, static (IPressHandler handler, PointerEvent e) => handler.OnPressed(e));
                break;

            case TouchPhase.Moved:
                if (!pointer.IsDragging && finger.DragHandler.Exists()
                    && Vector2.DistanceSquared(pointer.Start, pointer.Position) > DragThreshold * DragThreshold)
                    BeginDrag(finger);
                if (pointer.IsDragging)
                    Tell(finger.DragHandler, pointer, static (IDragHandler handler, PointerEvent e) => handler.OnDragged(e));
                break;

            case TouchPhase.Ended or TouchPhase.Canceled:
                pointer.Over = IsEnabled ? session.PickNear(touch.Position) : null;
                Tell(finger.PressHandler, pointer, static (IReleaseHandler handler, PointerEvent e) => handler.OnReleased(e));
                // A button that gives way under a finger at its edge is still the one that was meant.
                var stayed = Vector2.DistanceSquared(pointer.Start, pointer.Position) <= DragThreshold * DragThreshold;
                if (touch.Phase == TouchPhase.Ended && !pointer.IsDragging && finger.ClickHandler.Exists() && (stayed || HandlerOf<IClickHandler>(pointer.Over) == finger.ClickHandler))
                    Tell(finger.ClickHandler, pointer, static (IClickHandler handler, PointerEvent e) => handler.OnClicked(e));
                if (pointer.IsDragging)
                    Tell(finger.DragHandler, pointer, static (IDragHandler handler, PointerEvent e) => handler.OnDragEnded(e));
                break;
        }
    }

    private void BeginDrag(Finger finger)
    {
        var pointer = finger.Event;
        pointer.IsDragging = true;
        while (finger.DragHandler.Exists())
        {
            pointer.PassOn = false;
            pointer.PassOnTo = null;
            pointer.Dragged = finger.DragHandler;
            Tell(finger.DragHandler, pointer, static (IDragHandler handler, PointerEvent e) => handler.OnDragBegan(e));
            if (!pointer.PassOn)
                return;
            finger.DragHandler = HandlerOf<IDragHandler>(pointer.PassOnTo ?? finger.DragHandler.Parent);
        }
        // Nobody wanted it after all.
        pointer.IsDragging = false;
        pointer.Dragged = null;
    }

    /// <summary>Whether a touch on it would have any effect.</summary>
    internal static bool Answers(Node node) =>
        HandlerOf<IPressHandler>(node) != null || HandlerOf<IReleaseHandler>(node) != null || HandlerOf<IClickHandler>(node) != null || HandlerOf<IDragHandler>(node) != null;

    /// <summary>The nearest object, from this one up, with an active component that handles such events.</summary>
    public static Node? HandlerOf<T>(Node? node) where T : class
    {
        for (; node.Exists(); node = node.Parent)
        {
            foreach (var component in node.Components)
            {
                if (component is T && component.IsActiveAndEnabled)
                    return node;
            }
        }
        return null;
    }

    private static void Tell<T>(Node? node, PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        if (!node.Exists())
            return;
        // A handler may add or remove components of its own object.
        for (var i = 0; i < node.Components.Count; i++)
        {
            var component = node.Components[i];
            if (component is not T handler || !component.IsActiveAndEnabled)
                continue;
            try
            {
                call(handler, pointer);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, component.ToString());
            }
        }
    }

    private sealed class Finger
    {
        public readonly PointerEvent Event = new();
        public Touch Touch;
        public bool Changed;
        public Node? PressHandler;
        public Node? ClickHandler;
        public Node? DragHandler;
    }
}
