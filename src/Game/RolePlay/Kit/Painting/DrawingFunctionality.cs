namespace Zudadezadar.Gameplay.Shared;

/// <summary>A picture, flat or bent as a <see cref="Ribbon"/>, that is painted in or wiped away. When enough of it is done, the rest follows by itself.</summary>
public sealed class DrawingFunctionality : Component
{
    private const int Side = 128;
    private const float RestSeconds = 0.3f;

    private readonly DrawingMask mask = new(Side);
    private bool isPaintTakenOver;
    private Task<PicturePixels>? shape;
    private Tween rest;

    public DrawMode DrawMode { get; init; } = DrawMode.Draw;

    /// <summary>The share of a brush that fades out: small for what is thick, such as cream.</summary>
    public float SoftEdge { get; init; } = 0.3f;

    /// <summary>This share will do.</summary>
    public float RequiredCompletionPercentage { get; init; } = 0.8f;

    public bool IsCompleted { get; private set; }

    /// <summary>The finished share.</summary>
    public float Progress => DrawMode == DrawMode.Draw ? mask.SeenShare : 1 - mask.SeenShare;

    /// <summary>All the paint on it. It can be handed on to another picture, also in a later scene: see <see cref="TakeOver"/>.</summary>
    public DrawingMask Paint => mask;

    /// <summary>Where it lies, in the world.</summary>
    public Rect Area => Get<Ribbon>()?.Area ?? Get<SpriteRenderer>()!.WorldBounds;

    /// <summary>A place in the world where there is still something to do.</summary>
    public Vector3 FindUndone()
    {
        if (Get<SpriteRenderer>() is not { } picture)
            return Area.Center.WithZ(0);
        var (area, share) = (picture.Bounds, mask.FindUndone(DrawMode));
        share = new(picture.FlipX ? 1 - share.X : share.X, picture.FlipY ? 1 - share.Y : share.Y);
        return Node.ToWorld(new(area.X + share.X * area.Width, area.Top - share.Y * area.Height, 0));
    }

    /// <param name="from">In the world.</param>
    /// <param name="mode">Left out, it is the picture's own.</param>
    /// <returns>Whether the picture was met there.</returns>
    public bool Stroke(Vector3 from, Vector3 to, float radius, DrawMode? mode = null)
    {
        var ((start, _), (end, whole)) = (Find(from), Find(to));
        var size = new Vector2(radius) / (whole * Vector2.Abs(Node.WorldScale.XY()));
        // A fast finger crosses it between two steps.
        if (!Rect.Between(Vector2.Min(start, end), Vector2.Max(start, end)).Overlaps(new(-size.X, -size.Y, 1 + 2 * size.X, 1 + 2 * size.Y)))
            return false;
        mask.Stroke(start, end, size, mode ?? DrawMode, SoftEdge);
        return true;
    }

    /// <returns>True once, when enough is done.</returns>
    public bool TryComplete()
    {
        if (IsCompleted || Progress < RequiredCompletionPercentage)
            return false;
        Complete();
        return true;
    }

    /// <summary>The rest follows by itself.</summary>
    public void Complete()
    {
        IsCompleted = true;
        var goal = (byte)(DrawMode == DrawMode.Draw ? 255 : 0);
        Motion.Of(RestSeconds, Ease.Linear, t => mask.Fill(goal, t >= 1 ? 1 : 0.2f), Node).Play(ref rest);
    }

    /// <summary>As it was at first.</summary>
    public void ResetDrawing()
    {
        rest.Stop();
        IsCompleted = false;
        mask.Fill((byte)(DrawMode == DrawMode.Draw ? 0 : 255));
    }

    /// <summary>Is painted as another picture was.</summary>
    public void TakeOver(DrawingMask paint)
    {
        isPaintTakenOver = true;
        rest.Stop();
        mask.TakeOver(paint);
        IsCompleted = Progress >= RequiredCompletionPercentage;
    }

    protected override void OnCreated()
    {
        // Where the picture is clear nobody has to paint. Reading it takes a while, so it begins at once and elsewhere.
        var picture = Get<Renderer>()!;
        var sprite = picture is Ribbon ribbon ? ribbon.Sprite : ((SpriteRenderer)picture).Sprite!;
        var scale = Side / MathF.Max(sprite.Size.X, sprite.Size.Y);
        shape = Task.Run(() => Drawings.ReadPixels(sprite, scale));
        picture.OwnMaterial("Mask").Set("_MaskTex", mask.Picture);
        if (!isPaintTakenOver)
            ResetDrawing();
    }

    protected override void OnStarted()
    {
        mask.Count(shape!.Result);
        if (isPaintTakenOver)
            IsCompleted = Progress >= RequiredCompletionPercentage;
    }

    /// <returns>Which point of the picture lies there, as a share from its upper left corner, and how large the whole is.</returns>
    private (Vector2 Share, Vector2 Size) Find(Vector3 world)
    {
        var place = Node.ToLocal(world).XY();
        if (Get<Ribbon>() is { } ribbon)
            return ribbon.Find(place);
        var picture = Get<SpriteRenderer>()!;
        var area = picture.Bounds;
        var share = new Vector2((place.X - area.X) / area.Width, (area.Top - place.Y) / area.Height);
        return (new(picture.FlipX ? 1 - share.X : share.X, picture.FlipY ? 1 - share.Y : share.Y), area.Size);
    }
}
