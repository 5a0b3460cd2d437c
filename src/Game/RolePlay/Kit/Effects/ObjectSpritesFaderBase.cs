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

    protected void Show() => ApplyFadeType(FadeType);
}

public sealed class ClickableObjectsSpriteFader : ObjectSpritesFaderBase
{
    private InteractionDetector interactionDetector => Get<InteractionDetector>()!;

    protected override ObjectFadeGraphicsTypes FadeType => interactionDetector is { IsDetectionAllowed: true, IsPressed: false } ? ObjectFadeGraphicsTypes.Active : ObjectFadeGraphicsTypes.Inactive;

    protected override void Listen()
    {
        interactionDetector.OnDetectionAllowedChanged += _ => Show();
        interactionDetector.OnTouchDown += (_, _) => Show();
        interactionDetector.OnTouchUp += (_, _) => Show();
    }
}

public class DraggableObjectSpriteFader : ObjectSpritesFaderBase
{
    protected DraggableObject DraggableObject => Get<DraggableObject>()!;

    protected override ObjectFadeGraphicsTypes FadeType => DraggableObject is { IsDraggingAllowed: true, IsDragging: false } ? ObjectFadeGraphicsTypes.Inactive : ObjectFadeGraphicsTypes.Active;

    protected override void Listen()
    {
        DraggableObject.OnDragAllowed += _ => Show();
        DraggableObject.OnDragStarted += Show;
        DraggableObject.OnDragEnded += Show;
    }
}

/// <summary>What lies where it belongs is done with.</summary>
public sealed class DraggableToTargetObjectSpriteFader : DraggableObjectSpriteFader
{
    protected override ObjectFadeGraphicsTypes FadeType => DraggableObject is DraggableToTargetObject { IsDraggedToTarget: true } ? ObjectFadeGraphicsTypes.Active : base.FadeType;
}
