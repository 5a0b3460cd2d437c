/*
 * Builds a draggable tool whose node lies at the tip of the drawing, so that turning, scaling and
 * distance checks all work from the tip. Add leaves it inactive and not yet interactive; Appear
 * brings it up from below to Home and opens it to the hand on arrival. While it is dragged, IsOver
 * tells whether the tip is near a place. Disappear closes it again and drops it out of view.
 */
namespace Activities.TeethCleaning;

/// <summary>Works with its tip, which is its own point, and glides home when it is let go.</summary>
public sealed class HygieneTool : DraggableWorldObject
{
    private const float AppearSeconds = 0.4f;
    private const int Order = 60;

    private static readonly Vector2 shadowFall = new(0.2f, -0.36f);

    private float scale;
    private Tween moveTween;
    private Tween shakeTween;

    public required Node Picture { get; init; }

    public required Vector3 Home { get; init; }

    /// <param name="size">Of the drawing, in pixels.</param>
    /// <param name="tip">In the drawing, from its upper left corner.</param>
    public static HygieneTool Add(Node room, DrawingName drawing, Vector2 size, Vector2 tip, float scale, float angle, Vector3 home)
    {
        var node = room.Add($"{drawing}", home);
        node.Scale = new(scale);
        node.Angle = angle;
        // From the tip to the middle of the drawing, with y turned round because the drawing
        // counts downwards. A drawing of 200 by 400 with its tip at (100, 0) gives (0, -200)
        // pixels: the picture hangs below the node.
        var middle = new Vector2(size.X / 2 - tip.X, tip.Y - size.Y / 2) / Sprite.PixelsPerUnit;
        var picture = node.Add("Picture", middle.WithZ(0));
        picture.Add(new SpriteRenderer { Sprite = drawing, Order = Order });
        // Turned back by the tool's own angle, so the shadow falls the same way however the tool
        // is tilted.
        var shadow = picture.Add("Shadow", Vector2.Transform(shadowFall, Matrix3x2.CreateRotation(-angle * MathF.PI / 180)).WithZ(0));
        shadow.Add(new SpriteRenderer { Sprite = drawing, Order = Order - 1, Color = Color.Hex("#5A2A66").WithAlpha(0.3f) });
        node.Add(new BoxCollider { Size = size / Sprite.PixelsPerUnit, Offset = middle });
        node.Active = false;
        return node.Add(new HygieneTool { Picture = picture, Home = home, scale = scale, ReturnOnRelease = true, ReturnDuration = 0.7f, ZDragOffset = 0, ClickSound = GenericSoundName.None, PointerDownSound = GenericSoundName.Pop01, IsInteractive = false, ScaleDownMultiplier = 1.04f });
    }

    public void Appear(bool isInteractive = true)
    {
        Node.Active = true;
        Node.WorldPosition = Home + new Vector3(0, -8, 0);
        TeethSounds.Play("Whoosh");
        Node.MoveWorldTo(Home, AppearSeconds, Ease.OutBack).Play(ref moveTween, () =>
        {
            // Only on arrival, when the tool stands at Home; before that it is still on its way.
            CacheInitPosition();
            IsInteractive = isInteractive;
        });
    }

    public void Disappear()
    {
        IsInteractive = false;
        // Otherwise letting go would send it home while it is dropping.
        ReturnOnRelease = false;
        Node.MoveWorldTo(Node.WorldPosition + new Vector3(0, -10, 0), AppearSeconds, Ease.InBack).Play(ref moveTween, () => Node.Active = false);
    }

    /// <summary>The hand feels that it has met something.</summary>
    public void Shake()
    {
        // A punch that is under way runs to its end, so calls in quick succession don't pile up.
        if (!shakeTween.IsRunning)
            shakeTween = Picture.PunchAngles(new(0, 0, 6), 0.25f, 6).Play();
    }

    /// <summary>
    /// A tool that lies at home or glides back touches nothing, however near it is.
    /// </summary>
    public bool IsOver(Vector2 place, float within) => IsDragging && Vector2.Distance(Node.WorldPosition.XY(), place) < within;

    protected override void OnCreated()
    {
        base.OnCreated();
        // After the base, so that the scale given to Add is the one that counts.
        InitScale = new(scale);
    }
}
