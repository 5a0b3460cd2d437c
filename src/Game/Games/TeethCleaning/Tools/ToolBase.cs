namespace Activities.TeethCleaning;

/// <summary>
/// Lies ready and breathes, so that one sees what to take, and glides home when it is let go. Its own point is where it works, or
/// the foot of what stands.
/// </summary>
public sealed class ToolBase : DraggableWorldObject
{
    public const int Order = 60;

    private const float AppearSeconds = 0.4f;
    private const float BreathSpeed = 2.5f;
    private const float BreathSize = 0.0175f;
    private const float RubbingSpeed = 1;
    private const float RestSeconds = 0.25f; // at each turn a hand stands still

    private static readonly Vector2 shadowFall = new(0.2f, -0.36f);

    private float scale;
    private float rested;
    private Tween moveTween;
    private Tween shakeTween;

    public required Node Picture { get; init; }

    public required Vector3 Home { get; init; }

    /// <summary>By an arm from below, which mustn't swing so high that one sees its end.</summary>
    public bool IsHeldOut { get; set; }

    /// <summary>A hand moves it to and fro.</summary>
    public bool IsRubbing => IsDragging && rested < RestSeconds;

    /// <param name="size">Of the drawing, in pixels.</param>
    /// <param name="at">Its own point in the drawing, from the upper left corner.</param>
    /// <param name="tip">With which it works, if that is another point.</param>
    public static ToolBase Add(Node room, DrawingName drawing, Vector2 size, Vector2 at, float scale, float angle, Vector3 home, Vector2? tip = null)
    {
        var node = room.Add($"{drawing}", home);
        node.Scale = new(scale);
        node.Angle = angle;
        var middle = new Vector2(size.X / 2 - at.X, at.Y - size.Y / 2) / Sprite.PixelsPerUnit;
        var picture = node.Add("Picture", middle.WithZ(0));
        picture.Add(new SpriteRenderer { Sprite = drawing, Order = Order });
        if (tip == null) // what stands has its shadow on the ground
        {
            var shadow = picture.Add("Shadow", Vector2.Transform(shadowFall, Matrix3x2.CreateRotation(-angle * MathF.PI / 180)).WithZ(0));
            shadow.Add(new SpriteRenderer { Sprite = drawing, Order = Order - 2, Color = Color.Hex("#5A2A66").WithAlpha(0.3f) });
        }
        node.Add(new BoxCollider { Size = size / Sprite.PixelsPerUnit + new Vector2(2 * Aim.FingersWidth / scale), Offset = middle });
        node.Active = false;
        return node.Add(new ToolBase
        {
            Picture = picture,
            Home = home,
            Tip = tip is { } point ? node.Add("Tip", new Vector3(point.X - at.X, at.Y - point.Y, 0) / Sprite.PixelsPerUnit) : node,
            scale = scale,
            ReturnOnRelease = true,
            ReturnDuration = 0.7f,
            ZDragOffset = 0,
            ClickSound = GenericSoundName.None,
            PointerDownSound = GenericSoundName.Pop01,
            IsInteractive = false,
            ScaleDownMultiplier = 1.04f,
        });
    }

    public void Appear(bool isInteractive = true)
    {
        Node.Active = true;
        Node.WorldPosition = Home + new Vector3(0, -8, 0);
        TeethSounds.Play("Whoosh");
        Node.MoveWorldTo(Home, AppearSeconds, IsHeldOut ? Ease.OutQuad : Ease.OutBack).Play(ref moveTween, () => Settle(isInteractive));
    }

    /// <summary>For what stands: it isn't there yet, then it is.</summary>
    public void PopUp(bool isInteractive)
    {
        Node.Active = true;
        Node.Scale = Vector3.Zero;
        TeethSounds.Play("Whoosh");
        Node.ScaleTo(scale, AppearSeconds, Ease.OutBack).Play(ref moveTween, () => Settle(isInteractive));
    }

    public void Disappear()
    {
        TakeOver();
        Node.MoveWorldTo(Node.WorldPosition + new Vector3(0, -10, 0), AppearSeconds, IsHeldOut ? Ease.InQuad : Ease.InBack).Play(ref moveTween, () => Node.Active = false);
    }

    /// <summary>Out of the child's hand: it stays where it is until the game moves it.</summary>
    public void TakeOver()
    {
        IsInteractive = false;
        ReturnOnRelease = false;
        LetGo();
    }

    /// <summary>The hand feels that it has met something.</summary>
    public void Shake()
    {
        if (!shakeTween.IsRunning)
            shakeTween = Picture.PunchAngles(new(0, 0, 6), 0.25f, 6).Play();
    }

    /// <summary>For what works at its tip, as one watches it there.</summary>
    public bool IsOver(Vector2 place, float within) => IsDragging && Vector2.Distance(Node.WorldPosition.XY(), place) < within;

    /// <summary>Held low by its handle, its tip doesn't come down to the lower teeth, but the finger does.</summary>
    public bool IsFingerOn(Vector2 place) => IsDragging && Vector2.Distance(Aim.Finger, place) < Aim.FingersWidth;

    /// <summary>For what is only to be brought somewhere.</summary>
    public bool HasArrivedAt(Vector2 place, float within) => IsDragging && Aim.DistanceTo(place) < within;

    protected override void OnCreated()
    {
        base.OnCreated();
        InitScale = new(scale);
    }

    protected override void UpdateIdleState()
    {
        if (!IsInteractive)
            return;
        var breath = 1 + BreathSize * MathF.Sin((float)Time.Now * BreathSpeed);
        Node.Scale = new(scale * breath, scale * breath, 1);
    }

    protected override void ApplyDragPosition(Vector3 targetPos)
    {
        var speed = Vector3.Distance(targetPos, Node.WorldPosition) / Time.Delta;
        rested = speed > RubbingSpeed ? 0 : rested + Time.Delta;
        base.ApplyDragPosition(targetPos);
    }

    private void Settle(bool isInteractive)
    {
        CacheInitPosition();
        IsInteractive = isInteractive;
    }
}
