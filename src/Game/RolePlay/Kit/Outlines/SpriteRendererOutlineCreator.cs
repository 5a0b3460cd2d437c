namespace Zudadezadar.Gameplay.Shared;

/// <summary>Outlines the pictures of its object while a child can do something with it, and not while it is held.</summary>
public sealed class SpriteRendererOutlineCreator : Component
{
    /// <summary>Lies within the others, and its edge is none of the object's.</summary>
    public Node? Inlay { get; init; }

    /// <summary>Then no line runs between its parts.</summary>
    public bool IsGlass { get; init; }

    /// <summary>In virtual pixels.</summary>
    public float Width { get; init; } = OutlineShaderController.UsualWidth;

    public IReadOnlyList<Renderer> CreatedOutlineRenderers { get; private set; } = [];

    public void RemoveOutline()
    {
        foreach (var outline in CreatedOutlineRenderers)
            outline.Node.Destroy();
        CreatedOutlineRenderers = [];
    }

    protected override void OnCreated() => CreateOutline();

    // They lie beside its pictures, not below.
    protected override void OnDestroyed() => RemoveOutline();

    private void CreateOutline()
    {
        CreatedOutlineRenderers = [.. Node.AllBelow<SpriteRenderer>(inactiveToo: true)
            .Where(picture => picture is { Sprite: not null } and not GroundShadow && picture.Node != Inlay).ToArray()
            .Select(picture => OutlineShaderController.Add(picture, Width))];
        if (!IsGlass)
            return;
        foreach (var outline in CreatedOutlineRenderers)
        {
            outline.Node.SetParent(Node);
            outline.Node.Index = 0;
        }
    }

    // By now its object has all that fingers need.
    protected override void OnStarted()
    {
        var (seen, unseen) = (new SpriteFadeSettings(CreatedOutlineRenderers) { FadeType = FadeType.FadeIn }, new SpriteFadeSettings(CreatedOutlineRenderers) { FadeType = FadeType.FadeOut });
        if (Get<DraggableObject>() is { } thing)
            AddFader(thing is DraggableToTargetObject ? new DraggableToTargetObjectSpriteFader() : new DraggableObjectSpriteFader(), active: unseen, inactive: seen);
        else if (Get<InteractionDetector>() != null)
            AddFader(new ClickableObjectsSpriteFader(), active: seen, inactive: unseen);
    }

    private void AddFader(ObjectSpritesFaderBase fader, SpriteFadeSettings active, SpriteFadeSettings inactive)
    {
        fader.AddSettings(ObjectFadeGraphicsTypes.Active, active);
        fader.AddSettings(ObjectFadeGraphicsTypes.Inactive, inactive);
        Node.Add(fader);
    }
}
