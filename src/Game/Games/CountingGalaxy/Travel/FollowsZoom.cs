namespace Activities.CountingGalaxy;

/// <summary>Keeps its size on the screen while the camera sees more or less of the world.</summary>
public sealed class FollowsZoom : Component
{
    private float startSize;

    protected override void OnCreated() => startSize = Session.MainCamera!.Size;

    protected override void OnLateStep()
    {
        var scale = Session.MainCamera!.Size / startSize;
        if (Node.Scale.X != scale)
            Node.Scale = new(scale, scale, 1);
    }
}
