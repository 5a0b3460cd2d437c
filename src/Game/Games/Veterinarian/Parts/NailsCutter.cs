namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Cuts the nail on which its point rests for a moment.</summary>
public sealed class NailsCutter : Component, ICutter
{
    private const float CuttingDistanceThreshold = 0.2f;
    private const float TimeBeforeCut = 0.1f;
    private const float HelpfulDistance = 0.6f; // for a hand that can't aim: the point goes to a nail that is near

    private Nail? currentCuttingNail;
    private float beforeCutTimer;

    public required Node CuttingPoint { get; init; }

    public required IReadOnlyList<Nail> NailsToCut { get; init; }

    /// <summary>Off: the clipper lies there.</summary>
    public required DraggableObject Clipper { get; init; }

    public event Action? OnCutted;

    protected override void OnLateStep()
    {
        if (!Clipper.IsDragging || Detect() is not { } nail)
            return;
        if (nail != currentCuttingNail)
            (currentCuttingNail, beforeCutTimer) = (nail, TimeBeforeCut);
        beforeCutTimer -= Time.Delta;
        if (beforeCutTimer > 0)
            return;
        currentCuttingNail = null;
        nail.CutNail();
        OnCutted?.Invoke();
    }

    private Nail? Detect()
    {
        var open = NailsToCut.Where(static nail => !nail.IsCutted && nail.Node.ActiveInTree);
        var nearest = open.MinBy(nail => Vector3.DistanceSquared(nail.Node.WorldPosition, Clipper.Tip!.WorldPosition));
        CuttingPoint.WorldPosition = nearest != null && Distance(nearest, Clipper.Tip!) < HelpfulDistance ? nearest.Node.WorldPosition : Clipper.Tip!.WorldPosition;
        return open.FirstOrDefault(nail => Distance(nail, CuttingPoint) < CuttingDistanceThreshold);
    }

    private static float Distance(Nail nail, Node point) => Vector3.Distance(nail.Node.WorldPosition, point.WorldPosition);
}
