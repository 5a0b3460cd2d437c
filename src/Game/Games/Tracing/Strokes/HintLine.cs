namespace Activities.Tracing;

/// <summary>The dots that show the way ahead, and an arrow at its end. They vanish one by one under the Wumble.</summary>
public sealed class HintLine : Renderer, IUsesPictures
{
    private const float Spacing = 0.44f;
    private const float DotSize = 0.24f;
    private const float ArrowSize = 0.8f;
    private const float ArrowNudge = 0.1f;
    private const float ArrowRoom = 0.55f;
    private const float ClearWay = 2.2f; // this much of the way ahead is as bright as can be
    private const float FarAlpha = 0.4f;
    private const float AppearSeconds = 0.25f;
    private const float AppearDelay = 0.03f;

    private readonly Sprite dot = Art.Games.Tracing.TraceDot;
    private readonly Sprite arrow = Art.Games.Tracing.TraceArrow;
    private float seconds;

    public required SplineData Stroke { get; init; }

    public bool ShowsArrow { get; init; } = true;

    /// <summary>How far the Wumble has come.</summary>
    public float Reached { get; set; }

    public override Rect Bounds => Rect.Everywhere;

    public void ListPictures(PictureNeeds needs)
    {
        needs.Add(dot);
        needs.Add(arrow);
    }

    protected override void OnStep() => seconds += Time.Delta;

    protected override void Draw(DrawList list)
    {
        var done = Reached * Stroke.Length;
        var index = 0;
        for (var distance = Spacing; distance < Stroke.Length - ArrowRoom; distance += Spacing, index++)
        {
            var ahead = distance - done;
            if (ahead <= 0)
                continue;
            var size = DotSize * Appeared(index) * Math.Clamp(ahead / Spacing, 0, 1);
            var alpha = Maths.Lerp(1, FarAlpha, Maths.InverseLerp(ClearWay, 2 * ClearWay, ahead));
            Put(list, dot, Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(Stroke.At(distance / Stroke.Length)), alpha);
        }
        if (!ShowsArrow)
            return;
        var direction = Stroke.DirectionAt(1);
        var nudge = ArrowNudge * MathF.Sin(seconds * MathF.Tau / 0.8f);
        var left = Math.Clamp((Stroke.Length - done) / ArrowRoom, 0, 1);
        Put(list, arrow, Matrix3x2.CreateScale(ArrowSize * Appeared(index) * left)
            * Matrix3x2.CreateRotation(MathF.Atan2(direction.Y, direction.X))
            * Matrix3x2.CreateTranslation(Stroke.At(1) + direction * nudge), 1);
    }

    private float Appeared(int index) => Eases.At(Ease.OutBack, Math.Clamp((seconds - index * AppearDelay) / AppearSeconds, 0, 1));

    private void Put(DrawList list, Sprite sprite, Matrix3x2 place, float alpha) =>
        list.Quad(sprite.Picture, sprite.Uv, new(-0.5f, -0.5f, 1, 1), place * Node.WorldMatrix, Color.White.WithAlpha(alpha));
}
