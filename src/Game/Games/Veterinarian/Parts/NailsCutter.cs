namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Cuts the nail on which its point rests for a moment.</summary>
public sealed class NailsCutter : Component, ICutter
{
    private const float CuttingDistanceThreshold = 0.2f;
    private const float TimeBeforeCut = 0.1f;
    private const float WayToNext = 0.4f; // a finger that only stays cuts one nail

    private Nail? currentCuttingNail;
    private float beforeCutTimer;
    private Vector2? latestCut; // where the finger was

    public required Node CuttingPoint { get; init; }

    public required IReadOnlyList<Nail> NailsToCut { get; init; }

    /// <summary>Off: the clipper lies there.</summary>
    public required DraggableObject Clipper { get; init; }

    public event Action? OnCutted;

    /// <summary>That can be cut now.</summary>
    public Nail? Nearest(Vector2 place)
    {
        Nail? nearest = null;
        if (latestCut is { } latest && Vector2.Distance(latest, Clipper.Aim.Finger) < WayToNext)
            return nearest;
        for (var i = 0; i < NailsToCut.Count; i++)
        {
            var nail = NailsToCut[i];
            if (!nail.IsCutted && nail.Node.ActiveInTree && (nearest == null || Distance(nail, place) < Distance(nearest, place)))
                nearest = nail;
        }
        return nearest;
    }

    protected override void OnCreated() => Clipper.OnDragStarted += () => latestCut = null;

    protected override void OnLateStep()
    {
        var point = CuttingPoint.WorldPosition.XY();
        if (!Clipper.IsDragging || Nearest(point) is not { } nail || Distance(nail, point) >= CuttingDistanceThreshold)
            return;
        if (nail != currentCuttingNail)
            (currentCuttingNail, beforeCutTimer) = (nail, TimeBeforeCut);
        beforeCutTimer -= Time.Delta;
        if (beforeCutTimer > 0)
            return;
        currentCuttingNail = null;
        latestCut = Clipper.Aim.Finger;
        nail.CutNail();
        OnCutted?.Invoke();
    }

    private static float Distance(Nail nail, Vector2 place) => Vector2.Distance(nail.CutTargetTransform.WorldPosition.XY(), place);
}
