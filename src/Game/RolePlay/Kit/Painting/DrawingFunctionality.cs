namespace Zudadezadar.Gameplay.Shared;

/// <summary>One picture for one brush, which paints it in or wipes it away. When enough of it is done, the rest follows by itself.</summary>
public sealed class DrawingFunctionality
{
    private const float RestSeconds = 0.3f;

    private bool isPrepared;
    private Tween rest;

    /// <summary>The picture: a <see cref="SpriteRenderer"/>, or a <see cref="Ribbon"/>.</summary>
    public required Renderer DrawingRenderer { get; init; }

    public DrawMode DrawMode { get; init; } = DrawMode.Draw;

    /// <summary>The share of a brush that fades out: small for what is thick, such as cream.</summary>
    public float SoftEdge { get; init; } = 0.3f;

    /// <summary>Off: it begins with what is painted there already.</summary>
    public bool SetInitialTextureColor { get; init; } = true;

    /// <summary>The paint. Given to a second brush, that one wipes away what this one paints; given to another picture, that one looks as this one does.</summary>
    public DrawingRenderTexturesHolder RenderTexturesHolder { get; init; } = new();

    public DrawingProgressDetector DrawingProgressDetector { get; init; } = new();

    /// <summary>What there is to paint.</summary>
    public Sprite Sprite => DrawingRenderer is Ribbon ribbon ? ribbon.Sprite : ((SpriteRenderer)DrawingRenderer).Sprite!;

    /// <summary>Where it lies, in the world.</summary>
    public Rect Area => DrawingRenderer is Ribbon ribbon ? ribbon.Area : ((SpriteRenderer)DrawingRenderer).WorldBounds;

    /// <summary>From then on no more is seen of the picture than its paint shows. Whoever has a <see cref="DrawingController"/> needn't care.</summary>
    public void PrepareDrawing()
    {
        if (isPrepared)
            return;
        isPrepared = true;
        DrawingRenderer.OwnMaterial("Mask").Set("_MaskTex", RenderTexturesHolder.MaskRenderTexture);
        ResetDrawing();
        DrawingProgressDetector.PrepareDetection(this);
        DrawingProgressDetector.OnDrawingCompleted += CompleteDrawing;
    }

    /// <summary>A place in the world where there is still something to do.</summary>
    public Vector3 FindUndone() =>
        DrawingRenderer is SpriteRenderer picture ? WorldPositionToUVConverter.ConvertSpriteUVToWorldPosition(picture, DrawingProgressDetector.FindUndone()) : Area.Center.WithZ(0);

    /// <param name="uv">In shares of the picture, from its upper left corner.</param>
    /// <param name="radius">In shares of its width and height.</param>
    /// <returns>Whether the brush met the picture.</returns>
    public bool DrawCircle(Vector2 uv, Vector2 radius) => DrawLine(uv, uv, radius);

    /// <inheritdoc cref="DrawCircle"/>
    public bool DrawLine(Vector2 startUV, Vector2 endUV, Vector2 radius) => TryPrepareRadius(radius) && RenderTexturesHolder.Stroke(startUV, endUV, radius, DrawMode, SoftEdge);

    /// <summary>The rest follows by itself.</summary>
    public void CompleteDrawing() => Motion.Of(RestSeconds, Ease.Linear, t => Fill(DrawMode == DrawMode.Draw, t >= 1 ? 1 : 0.2f), DrawingRenderer.Node).Play(ref rest);

    /// <summary>As it was at first.</summary>
    public void ResetDrawing()
    {
        rest.Stop();
        if (SetInitialTextureColor)
            Fill(DrawMode == DrawMode.Erase);
    }

    private bool TryPrepareRadius(Vector2 radius)
    {
        if (radius.X > 0 && radius.Y > 0)
            return true;
        ConsoleLogger.LogWarning("Brush radius is too small DrawingFunctionality, please increase it.", DrawingRenderer);
        return false;
    }

    private void Fill(bool isSeen, float share = 1) => RenderTexturesHolder.ClearRenderTexture((byte)(isSeen ? 255 : 0), share);
}
