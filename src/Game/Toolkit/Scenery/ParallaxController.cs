namespace Activities.Scenery;

/// <summary>Moves backdrops along with the camera, but less, so that they seem far away.</summary>
public sealed class ParallaxController : Component
{
    public Node? CameraTransform { get; set; }

    public IReadOnlyList<ParallaxLayer> Layers { get; init; } = [];

    public float RuntimeMultiplier { get; set; } = 1;

    public void OverwriteRuntimeMultiplier(float value) => RuntimeMultiplier = value;

    protected override void OnStarted()
    {
        CameraTransform ??= Session.MainCamera?.Node;
        foreach (var layer in Layers)
        {
            if (layer.Exists() && CameraTransform.Exists())
                layer.Init(CameraTransform.WorldPosition);
        }
    }

    protected override void OnLateStep()
    {
        if (!CameraTransform.Exists())
            return;
        for (var i = 0; i < Layers.Count; i++)
            Layers[i].UpdateLayer(CameraTransform.WorldPosition, RuntimeMultiplier);
    }
}
