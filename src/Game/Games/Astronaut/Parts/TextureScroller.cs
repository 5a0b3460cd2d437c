namespace Zudadezadar.Gameplay.Astronaut;

/// <summary>A picture whose ends meet runs through its frame in small jumps, as on an old screen.</summary>
public sealed class TextureScroller : SpriteRenderer
{
    private float elapsedTime;
    private float nextUpdateTime;
    private float offset; // in shares of the picture
    private int currentStep;

    /// <summary>Jumps a second.</summary>
    public float SampleRate { get; init; } = 6;

    /// <summary>Seconds until the whole picture has passed.</summary>
    public float AnimationDuration { get; init; } = 1;

    protected override void OnStarted() => nextUpdateTime = 1 / SampleRate;

    protected override void OnStep()
    {
        elapsedTime += Time.Delta;
        if (elapsedTime < nextUpdateTime)
            return;
        nextUpdateTime += 1 / SampleRate;
        var steps = SampleRate * AnimationDuration;
        if (currentStep >= MathF.Ceiling(steps))
            currentStep = 0;
        offset = currentStep++ / steps;
    }

    protected override void Draw(DrawList list)
    {
        if (Sprite is not { } sprite)
            return;
        var smooth = 1.5f / sprite.Picture.Width; // the picture's ends are half see-through, and would leave a gap where they meet
        var (frame, uv) = (Bounds, new Rect(sprite.Uv.X + smooth, sprite.Uv.Y, sprite.Uv.Width - 2 * smooth, sprite.Uv.Height));
        var seam = frame.Width * (1 - offset);
        list.Quad(sprite.Picture, new(uv.X + uv.Width * offset, uv.Y, uv.Width * (1 - offset), uv.Height), new(frame.X, frame.Y, seam, frame.Height), Node.WorldMatrix, Color, Blend, Material);
        list.Quad(sprite.Picture, new(uv.X, uv.Y, uv.Width * offset, uv.Height), new(frame.X + seam, frame.Y, frame.Width - seam, frame.Height), Node.WorldMatrix, Color, Blend, Material);
    }
}
