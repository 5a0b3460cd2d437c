namespace Zudadezadar.Gameplay.Shared;

/// <summary>One thing for each touch.</summary>
public sealed class ClickObjectSpawningTool : ObjectSpawningToolBase
{
    protected override void OnCreated()
    {
        InteractionDetector.SetDetectionAllowed(false);
        InteractionDetector.OnTouchDown += (_, place) =>
        {
            if (IsInUse)
                SpawnObject(place);
        };
    }
}
