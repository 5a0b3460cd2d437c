namespace Zudadezadar.Gameplay.Shared;

/// <summary>Things fall from the finger as long as it is on the area, such as sprinkles, or follow it as a line, such as dabs of icing.</summary>
public sealed class DragToSpawnObjectTool : ObjectSpawningToolBase
{
    private const float IntervalBetweenObjectsSpawn = 0.3f;

    private Vector2? finger;
    private Vector2? latest;
    private float untilNext;

    /// <summary>How far the finger goes from one to the next; 0 for one after the other, wherever it is.</summary>
    public float SpawnStep { get; init; }

    /// <summary>Seen at the finger while it is at work.</summary>
    public Node? Held { get; init; }

    public override void StopTool()
    {
        base.StopTool();
        LetGo(); // the finger may still be down, but nothing falls any more
    }

    protected override void OnCreated()
    {
        LetGo();
        InteractionDetector.SetDetectionAllowed(false);
        InteractionDetector.OnTouchDown += (_, place) =>
        {
            if (IsInUse)
                (finger, latest, untilNext) = (place, null, 0);
        };
        InteractionDetector.OnTouchMove += (_, place) => finger = finger == null ? null : place;
        InteractionDetector.OnTouchUp += (_, _) => LetGo();
    }

    protected override void OnStep()
    {
        untilNext -= Time.Delta;
        if (finger is not { } place || !InteractionDetector.InteractionColliders.Any(area => area.IsUnder(place)))
            return;
        var spot = Fit?.Invoke(place) ?? place;
        if (Held != null)
            (Held.Active, Held.WorldPosition) = (true, spot.WithZ(0));
        if (SpawnStep > 0 ? latest is { } before && Vector2.Distance(before, spot) < SpawnStep : untilNext > 0)
            return;
        (latest, untilNext) = (spot, IntervalBetweenObjectsSpawn);
        SpawnObject(place);
    }

    private void LetGo()
    {
        finger = null;
        if (Held != null)
            Held.Active = false;
    }
}
