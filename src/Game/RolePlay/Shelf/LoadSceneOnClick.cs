namespace Zudadezadar.Gameplay.Shared;

/// <summary>A thing that leads to another scene.</summary>
public sealed class LoadSceneOnClick : Component
{
    public required Scenes SceneToLoad { get; init; }

    /// <summary>Left out, it is that of its own object.</summary>
    public InteractionDetector ClickDetector
    {
        get => field ??= Node.GetOrAdd<InteractionDetector>();
        init;
    }

    protected override void OnCreated() => ClickDetector.OnDetectorClick += _ => ScenesManager.Instance.LoadScene(SceneToLoad);
}
