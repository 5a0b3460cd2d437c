namespace Zudadezadar.Gameplay.Shared;

/// <summary>Things fall from the finger as long as it is on the area, such as sprinkles.</summary>
public sealed class DragToSpawnObjectTool : ObjectSpawningToolBase
{
    private const float IntervalBetweenObjectsSpawn = 0.3f;

    private Vector2? finger;
    private float untilNext;

    public override void Stop()
    {
        base.Stop();
        finger = null; // it may still be down, but nothing falls any more
    }

    protected override void OnCreated()
    {
        InteractionDetector.SetDetectionAllowed(false);
        InteractionDetector.OnTouchDown += (_, place) => (finger, untilNext) = (place, 0);
        InteractionDetector.OnTouchMove += (_, place) => finger = finger == null ? null : place;
        InteractionDetector.OnTouchUp += (_, _) => finger = null;
    }

    protected override void OnStep()
    {
        untilNext -= Time.Delta;
        if (finger is not { } place || untilNext > 0 || !InteractionDetector.InteractionColliders.Any(area => area.IsUnder(place)))
            return;
        untilNext = IntervalBetweenObjectsSpawn;
        SpawnObject(place);
    }
}
