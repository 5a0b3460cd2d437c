using System.Numerics;

namespace Wumbles.Engine;

public enum ScrollMovement
{
    /// <summary>Can be pulled past its ends and springs back.</summary>
    Elastic,
    Clamped,
    Unrestricted,
}

/// <summary>
/// Moves a content behind the frame of its own object: it follows the finger, glides on and springs back at its ends.
/// </summary>
public class ScrollView : Component, IDragHandler, IScrollHandler, ITouchScope
{
    private const float WheelStep = 160; // virtual pixels for a notch
    private const float RubberPull = 0.55f; // how much of a pull past the end is followed at first
    private const float SlowestGlide = 10;
    private const float Tolerance = 0.01f;

    // A finger that lands on something gliding wants to catch it, not to open what happens to be below.
    private const float CatchSpeed = 300;

    private readonly Vector2[] lately = new Vector2[4];
    private int latelyIndex;
    private int steps;
    private int? finger;
    private Vector2 fingerStart;
    private Vector2 contentStart;
    private Vector2 wheel;
    private Vector2 lastPosition;

    /// <summary>A frame directly below the viewport, usually with a layout that fits its content.</summary>
    public Node? Content { get; set; }

    /// <summary>The window onto the content; the frame above the content if left out.</summary>
    public UiRect? Viewport
    {
        get => field ?? Content?.Parent?.Rect ?? Node.Rect;
        set;
    }

    public bool Horizontal { get; set; } = true;

    public bool Vertical { get; set; } = true;

    public ScrollMovement Movement { get; set; }

    public bool HasInertia { get; set; } = true;

    /// <summary>What is left of a glide's speed after a second.</summary>
    public float Deceleration { get; set; } = 0.135f;

    /// <summary>Seconds in which most of a pull past the end springs back.</summary>
    public float Elasticity { get; set; } = 0.1f;

    /// <summary>Virtual pixels a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>The content was moved, by whatever. Gets the new <see cref="NormalizedPosition"/>.</summary>
    public event Action<Vector2>? Changed;

    /// <summary>A finger moves it now.</summary>
    public bool IsHeld => finger != null;

    /// <summary>The mouse's wheel moves it now.</summary>
    public bool IsWheeled => wheel != default;

    /// <summary>From 0, left or bottom, to 1, right or top. Content that fits its window stays at the start: (0, 1).</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            if (!TryMeasure(out var view, out var content))
                return new(0, 1);
            var spare = content.Size - view.Size;
            return new(
                spare.X > 0 ? (view.X - content.X) / spare.X : 0,
                spare.Y > 0 ? (view.Y - content.Y) / spare.Y : 1);
        }
        set
        {
            if (!TryMeasure(out var view, out var content))
                return;
            var spare = Vector2.Max(content.Size - view.Size, default);
            var at = Content!.Position.XY();
            if (spare.X > 0)
                at.X += view.X - value.X * spare.X - content.X;
            if (spare.Y > 0)
                at.Y += view.Y - value.Y * spare.Y - content.Y;
            wheel = default;
            contentStart += at - Content.Position.XY(); // a finger that holds it goes on from there
            MoveContent(at);
        }
    }

    public float HorizontalPosition
    {
        get => NormalizedPosition.X;
        set => NormalizedPosition = NormalizedPosition with { X = value };
    }

    public float VerticalPosition
    {
        get => NormalizedPosition.Y;
        set => NormalizedPosition = NormalizedPosition with { Y = value };
    }

    public void StopGliding()
    {
        Velocity = default;
        wheel = default;
    }

    /// <summary>Puts the content's object at a place. All movement goes through here.</summary>
    protected virtual void MoveContent(Vector2 position)
    {
        if (Content is { } content)
            content.Position = position.WithZ(content.Z);
    }

    public virtual void OnDragBegan(PointerEvent pointer)
    {
        if (finger != null || Content == null)
            return;
        finger = pointer.Id;
        StopGliding();
        Array.Clear(lately);
        fingerStart = InView(pointer.Position);
        contentStart = Unstretch(Content.Position.XY());
    }

    public virtual void OnDragged(PointerEvent pointer)
    {
        if (finger != pointer.Id || Content == null)
            return;
        var way = InView(pointer.Position) - fingerStart;
        var wanted = contentStart + new Vector2(Horizontal ? way.X : 0, Vertical ? way.Y : 0);
        if (Movement != ScrollMovement.Unrestricted)
        {
            var back = WayBack(wanted);
            wanted += back;
            if (Movement == ScrollMovement.Elastic && Viewport is { } view)
                wanted -= new Vector2(Stretch(back.X, view.Size.X), Stretch(back.Y, view.Size.Y));
        }
        MoveContent(wanted);
    }

    public virtual void OnDragEnded(PointerEvent pointer)
    {
        if (finger != pointer.Id)
            return;
        finger = null;
        Velocity = HasInertia ? lately.Aggregate(static (a, b) => a + b) / lately.Length : default;
    }

    /// <summary>Lets go without a glide, as when it is switched off under the finger.</summary>
    protected void Release() => finger = null;

    public void OnScrolled(PointerEvent pointer, float wheel)
    {
        // The wheel turns up and down: a row leaves it to the page around it, if there is one.
        if (!Vertical && OuterView() is { Vertical: true } outer)
        {
            outer.OnScrolled(pointer, wheel);
            return;
        }
        Velocity = default;
        this.wheel += Vertical ? new Vector2(0, -wheel * WheelStep) : Horizontal ? new Vector2(wheel * WheelStep, 0) : default;
    }

    /// <summary>The nearest one around this.</summary>
    protected ScrollView? OuterView()
    {
        for (var node = Node.Parent; node != null; node = node.Parent)
        {
            if (node.Get<ScrollView>() is { IsActiveAndEnabled: true } view)
                return view;
        }
        return null;
    }

    bool ITouchScope.LetsTouchesIn(Vector2 screen) => true;

    bool ITouchScope.KeepsTouches => finger == null && Velocity.LengthSquared() > CatchSpeed * CatchSpeed;

    protected internal override void OnDisabled()
    {
        finger = null;
        StopGliding();
    }

    protected internal override void OnLateStep()
    {
        if (Content is not { } content || Viewport == null)
            return;
        var seconds = Session.Clock.UnscaledDelta;
        var position = content.Position.XY();
        if (steps < 2)
        {
            // The first layout brings the content to its size: that is no reason to be seen springing.
            steps++;
            if (Movement != ScrollMovement.Unrestricted && WayBack(position) is var first && first != default)
                MoveContent(position + first);
        }
        else if (finger != null)
        {
            lately[latelyIndex++ % lately.Length] = (position - lastPosition) / seconds;
        }
        else
        {
            if (HasNewTouch())
                StopGliding();
            Glide(position, seconds);
        }
        position = content.Position.XY();
        if (position == lastPosition)
            return;
        lastPosition = position;
        Changed?.Invoke(NormalizedPosition);
        if (finger != null)
            lastPosition = content.Position.XY(); // who corrects a movement doesn't make it faster
    }

    private void Glide(Vector2 position, float seconds)
    {
        var start = position;
        if (wheel != default)
        {
            var part = wheel.LengthSquared() < 1 ? wheel : wheel * 0.25f;
            wheel -= part;
            position += part;
            position += WayBack(position);
        }
        var velocity = Velocity;
        var back = Movement == ScrollMovement.Elastic ? WayBack(position) : default;
        for (var axis = 0; axis < 2; axis++)
        {
            if (back[axis] != 0)
            {
                var speed = velocity[axis];
                var target = position[axis] + back[axis];
                position[axis] = Maths.SmoothDamp(position[axis], target, ref speed, Elasticity, seconds);
                if (MathF.Abs(speed) < 1 && MathF.Abs(position[axis] - target) < 0.5f)
                {
                    position[axis] = target;
                    speed = 0;
                }
                velocity[axis] = speed;
            }
            else if (velocity[axis] != 0)
            {
                velocity[axis] *= HasInertia ? MathF.Pow(Deceleration, seconds) : 0;
                if (MathF.Abs(velocity[axis]) < SlowestGlide)
                    velocity[axis] = 0;
                position[axis] += velocity[axis] * seconds;
            }
        }
        if (Movement == ScrollMovement.Clamped && WayBack(position) is var edge && edge != default)
        {
            position += edge;
            velocity = new(edge.X != 0 ? 0 : velocity.X, edge.Y != 0 ? 0 : velocity.Y);
        }
        Velocity = velocity;
        if (position != start)
            MoveContent(position);
    }

    private bool HasNewTouch()
    {
        var touches = Session.Input.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            if (touches[i].Phase == TouchPhase.Began && Viewport!.Contains(touches[i].Position))
                return true;
        }
        return false;
    }

    private Vector2 InView(Vector2 screen) => Viewport!.Node.ToLocal(screen.WithZ(0)).XY();

    /// <summary>Window and content in the window's units.</summary>
    private bool TryMeasure(out Rect view, out Rect content)
    {
        (view, content) = (default, default);
        if (Content is not { Rect: { } frame } node || Viewport is not { } window)
            return false;
        view = window.Local;
        var local = frame.Local;
        content = new(node.X + local.X * node.Scale.X, node.Y + local.Y * node.Scale.Y, local.Width * node.Scale.X, local.Height * node.Scale.Y);
        return true;
    }

    /// <summary>From a place of the content to the nearest one at which it fills its window.</summary>
    protected Vector2 WayBack(Vector2 position)
    {
        if (!TryMeasure(out var view, out var content))
            return default;
        var moved = position - Content!.Position.XY();
        var min = content.Min + moved;
        var max = content.Max + moved;
        var back = Vector2.Zero;
        if (Horizontal)
            back.X = min.X > view.X || content.Width <= view.Width ? view.X - min.X : MathF.Max(0, view.Right - max.X);
        if (Vertical)
            back.Y = max.Y < view.Top || content.Height <= view.Height ? view.Top - max.Y : MathF.Min(0, view.Y - min.Y);
        return new(MathF.Abs(back.X) < Tolerance ? 0 : back.X, MathF.Abs(back.Y) < Tolerance ? 0 : back.Y);
    }

    /// <summary>The further it is pulled, the less it follows.</summary>
    private static float Stretch(float pull, float size) =>
        size <= 0 ? 0 : MathF.CopySign((1 - 1 / (MathF.Abs(pull) * RubberPull / size + 1)) * size, pull);

    /// <summary>Where the content would be if it had followed the finger all the way.</summary>
    private Vector2 Unstretch(Vector2 position)
    {
        if (Movement != ScrollMovement.Elastic || Viewport is not { } view)
            return position;
        var back = WayBack(position);
        return position + back - new Vector2(Pull(back.X, view.Size.X), Pull(back.Y, view.Size.Y));

        static float Pull(float stretch, float size)
        {
            var share = size <= 0 ? 0 : MathF.Min(MathF.Abs(stretch) / size, 0.95f);
            return MathF.CopySign((1 / (1 - share) - 1) * size / RubberPull, stretch);
        }
    }
}
