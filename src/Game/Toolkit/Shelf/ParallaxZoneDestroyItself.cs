namespace Activities.Scenery;

/// <summary>Removes a stretch of backdrop once the camera has left it.</summary>
public sealed class ParallaxZoneDestroyItself : Component, IContactHandler
{
    private const string CameraProxyTag = "CameraProxy";

    public float DestroyDelay { get; init; } = 0.25f;

    public void OnContactBegan(Collider own, Collider other)
    {
    }

    public void OnContactEnded(Collider own, Collider other)
    {
        if (other.Node.Tag == CameraProxyTag)
            Node.Destroy(DestroyDelay);
    }
}
