namespace Activities.CountingGalaxy;

/// <summary>Something far away that drifts, and passes by when the game travels on.</summary>
public sealed class FloatingPlanet : FloatingObject
{
    private Tween moveTween;

    public required SpriteRenderer Renderer { get; init; }

    public Sprite? Sprite { get => Renderer.Sprite; set => Renderer.Sprite = value; }

    /// <summary>Where it belongs in the view that is being made.</summary>
    public Vector3 InitPos { get; private set; }

    public void SetPosition(Vector3 place)
    {
        moveTween.Stop();
        Node.Position = InitPos = place;
        BeginFloating();
    }

    /// <summary>So far away from its place that it can come from there.</summary>
    public void SetPositionToDirection(Vector3 direction, float distance) =>
        SetPosition(InitPos + (direction.Length() > 1e-5f ? Vector3.Normalize(direction) * distance : default));

    public void MoveToPositionAnimated(Vector3 targetPos, float duration)
    {
        IsFloating = false;
        InitPos = targetPos;
        Node.MoveTo(targetPos, duration, Ease.InOutSine).Play(ref moveTween, () =>
        {
            IsFloating = true;
            BeginFloating();
        });
    }
}
