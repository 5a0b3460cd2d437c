using System.Numerics;

namespace Wumbles.Engine;

/// <summary>
/// A living figure. It stands with its feet on its object's place, in the world or in a user interface.
/// </summary>
public class SkeletonRenderer : Renderer, IUsesPictures
{
    private readonly Figure figure = null!;
    private Canvas? canvas;
    private bool wasPosed;

    public required Figure Figure
    {
        get => figure;
        init
        {
            figure = value;
            Skeleton = new(value);
        }
    }

    public Skeleton Skeleton { get; private init; } = null!;

    /// <summary>How tall the drawing stands, in the object's units. Zero for its resting size.</summary>
    public float Height { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Plays from the start, in a loop.</summary>
    public string? Clip { get; init; }

    /// <summary>After each new pose: for what follows a bone.</summary>
    public event Action? Posed;

    private bool IsOnScreen => canvas is { IsOnScreen: true };

    /// <summary>One unit of the drawing in the object's units.</summary>
    private float Unit => Height > 0 ? Height / figure.Size.Y : canvas != null ? 1 : 1 / Sprite.PixelsPerUnit;

    /// <summary>From the drawing's units to the object's.</summary>
    public Matrix3x2 DrawingToLocal
    {
        get
        {
            var unit = Unit;
            return new(unit, 0, 0, -unit, -figure.Foot.X * unit, figure.Foot.Y * unit);
        }
    }

    /// <summary>The figure at rest.</summary>
    public Rect Body => new Rect(0, 0, figure.Size.X, figure.Size.Y).Transform(DrawingToLocal);

    /// <summary>With room for leaps, raised arms and hats.</summary>
    public override Rect Bounds => Body.Grow(figure.Size.Y * Unit * 0.3f);

    /// <summary>Where a bone's joint is now, in the world.</summary>
    public Vector3 PlaceOf(Bone bone) => Node.ToWorld(Vector2.Transform(bone.Place, DrawingToLocal).WithZ(0));

    /// <summary>From the world to the drawing's units, in which bones move.</summary>
    public Vector2 ToDrawing(Vector3 world) =>
        Matrix3x2.Invert(DrawingToLocal, out var inverse) ? Vector2.Transform(Node.ToLocal(world).XY(), inverse) : default;

    public void ListPictures(PictureNeeds needs)
    {
        canvas = Node.GetAbove<Canvas>();
        var scale = MathF.Abs(Node.WorldScale.Y) * Unit * (IsOnScreen ? 1 : Sprite.PixelsPerUnit);
        Skeleton.ListPictures(needs, scale);
    }

    protected internal override void OnEnabled()
    {
        canvas = Node.GetAbove<Canvas>();
        if (Clip != null && Skeleton.Tracks[0] == null)
            Skeleton.Tracks.Set(0, Clip, loop: true);
        wasPosed = false;
    }

    protected internal override void OnLateStep()
    {
        Skeleton.Tracks.Advance(Session.Clock.Delta * Speed);
        if (wasPosed && !IsInView())
            return;
        wasPosed = true;
        Skeleton.UpdatePose();
        Posed?.Invoke();
    }

    private bool IsInView()
    {
        if (IsOnScreen)
            return WorldBounds.Overlaps(Rect.Around(Session.Screen.Size / 2, Session.Screen.WindowSize));
        return Session.MainCamera is not { } camera || WorldBounds.Overlaps(camera.WideView);
    }

    protected internal override void Draw(DrawList list) => Skeleton.Draw(list, DrawingToLocal * Node.WorldMatrix, Color, Material);
}
