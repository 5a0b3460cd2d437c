namespace Zudadezadar.Gameplay.Shared;

public enum ObjectFadeGraphicsTypes
{
    /// <summary>Of a thing to tap: that can be done now. Of a thing to drag: it is held, or can't be dragged.</summary>
    Active = 0,

    Inactive = 1,
}

/// <summary>Fades pictures whenever the state of their object changes.</summary>
public abstract class ObjectSpritesFaderBase : Component
{
    private readonly Dictionary<ObjectFadeGraphicsTypes, SpriteFadeFunctionality> fadeFunctionalityByState = [];

    /// <summary>The state in which the object is now.</summary>
    protected abstract ObjectFadeGraphicsTypes FadeType { get; }

    public void AddSettings(ObjectFadeGraphicsTypes fadeType, params IReadOnlyList<SpriteFadeSettings> settings)
    {
        if (fadeFunctionalityByState.TryGetValue(fadeType, out var fade))
            fade.AddSettings(settings);
        else
            fadeFunctionalityByState[fadeType] = new(settings);
    }

    /// <summary>A state without settings changes nothing.</summary>
    public void ApplyFadeType(ObjectFadeGraphicsTypes fadeType)
    {
        if (!fadeFunctionalityByState.TryGetValue(fadeType, out var fade))
            return;
        StopFadeFunctionalities();
        fade.FadeRenderers();
    }

    public void StopFadeFunctionalities()
    {
        foreach (var fade in fadeFunctionalityByState.Values)
            fade.Stop();
    }

    protected override void OnStarted()
    {
        Listen();
        Show();
    }

    /// <summary>Lets <see cref="Show"/> be called at each change.</summary>
    protected abstract void Listen();

    /// <summary>The pictures of the state in which the object is now.</summary>
    public void Show() => ApplyFadeType(FadeType);
}
