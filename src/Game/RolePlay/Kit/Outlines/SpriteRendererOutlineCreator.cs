namespace Zudadezadar.Gameplay.Shared;

/// <summary>Outlines the pictures of its object while a child can do something with it, and not while it is held.</summary>
public sealed class SpriteRendererOutlineCreator : Component
{
    private readonly List<Renderer> outlines = [];
    private ObjectSpritesFaderBase? fader;

    /// <summary>Lies within the others, and its edge is none of the object's.</summary>
    public Node? Inlay { get; init; }

    /// <summary>Then no line runs between its parts.</summary>
    public bool IsGlass { get; init; }

    /// <summary>In virtual pixels.</summary>
    public float Width { get; init; } = OutlineShaderController.UsualWidth;

    public IReadOnlyList<Renderer> CreatedOutlineRenderers => outlines;

    /// <summary>There is one from the start, and this brings back what <see cref="RemoveOutline"/> has taken.</summary>
    public IReadOnlyList<Renderer> CreateOutline()
    {
        if (outlines.Count > 0)
        {
            ConsoleLogger.LogWarning($"Outline renderers already created in SpriteRendererOutlineCreator attached to {Node.Name}.");
            return outlines;
        }
        outlines.AddRange(Node.AllBelow<SpriteRenderer>(inactiveToo: true)
            .Where(picture => picture is { Sprite: not null } and not GroundShadow && picture.Node != Inlay).ToArray()
            .Select(picture => OutlineShaderController.Add(picture, Width)));
        for (var i = 0; i < outlines.Count && IsGlass; i++)
        {
            outlines[i].Node.SetParent(Node);
            outlines[i].Node.Index = 0;
        }
        fader?.Show();
        return outlines;
    }

    public void RemoveOutline()
    {
        foreach (var outline in outlines)
            outline.Node.Destroy();
        outlines.Clear();
    }

    protected override void OnCreated() => CreateOutline();

    // They lie beside its pictures, not below.
    protected override void OnDestroyed() => RemoveOutline();

    // By now its object has all that fingers need.
    protected override void OnStarted()
    {
        var (seen, unseen) = (new SpriteFadeSettings(outlines) { FadeType = FadeType.FadeIn }, new SpriteFadeSettings(outlines) { FadeType = FadeType.FadeOut });
        if (Get<DraggableObject>() is { } thing)
            AddFader(thing is DraggableToTargetObject ? new DraggableToTargetObjectSpriteFader() : new DraggableObjectSpriteFader(), active: unseen, inactive: seen);
        else if (Get<InteractionDetector>() != null)
            AddFader(new ClickableObjectsSpriteFader(), active: seen, inactive: unseen);
    }

    private void AddFader(ObjectSpritesFaderBase fader, SpriteFadeSettings active, SpriteFadeSettings inactive)
    {
        fader.AddSettings(ObjectFadeGraphicsTypes.Active, active);
        fader.AddSettings(ObjectFadeGraphicsTypes.Inactive, inactive);
        this.fader = Node.Add(fader);
    }
}
