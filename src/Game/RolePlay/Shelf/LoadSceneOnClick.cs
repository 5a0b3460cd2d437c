namespace Zudadezadar.Gameplay.Shared;

/// <summary>A thing that leads to another scene.</summary>
public sealed class LoadSceneOnClick : Component
{
    public required Scenes SceneToLoad { get; init; }

    /// <summary>Left out, it is that of its own object, or of the one to which that belongs.</summary>
    public InteractionDetector ClickDetector
    {
        get => field ??= Node.GetAbove<InteractionDetector>() ?? Node.Add(new InteractionDetector());
        init;
    }

    protected override void OnCreated() => ClickDetector.OnClick += () => ScenesManager.Instance.LoadScene(SceneToLoad);
}
