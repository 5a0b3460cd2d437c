namespace Activities.CountingGalaxy;

/// <summary>Something far away that drifts, and passes by when the game travels on.</summary>
public sealed class FloatingPlanet : FloatingObject
{
    private Tween moveTween;

    public void MoveToPositionAnimated(Vector3 targetPos, float duration)
    {
        IsFloating = false;
        Node.MoveTo(targetPos, duration, Ease.InOutSine).Play(ref moveTween, () =>
        {
            IsFloating = true;
            BeginFloating();
        });
    }
}
