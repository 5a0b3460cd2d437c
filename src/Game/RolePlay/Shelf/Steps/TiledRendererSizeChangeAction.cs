namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets a tiled picture grow or shrink. What is left out stays as it is.</summary>
public sealed class TiledRendererSizeChangeAction : MotionAction
{
    public required TiledSpriteRenderer SpriteRenderer { get; init; }

    public float Duration { get; init; } = 1;

    public float? TargetWidth { get; init; }

    public float? TargetHeight { get; init; }

    protected override IEnumerable<Motion> MakeMotions()
    {
        var size = SpriteRenderer.Bounds.Size;
        yield return NodeMotions.Between(SpriteRenderer, Duration, Ease.InOutSine, () => size, new(TargetWidth ?? size.X, TargetHeight ?? size.Y), value => SpriteRenderer.Size = value);
    }
}
