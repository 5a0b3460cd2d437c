namespace Zudadezadar.Gameplay.Shared;

/// <summary>Outlines its object while a child can do something with it, and not while it is held.</summary>
public sealed class SpriteRendererOutlineCreator : Component
{
    private const float FadeSpeed = 4; // a second

    private Renderer[] outlines = [];

    /// <summary>Lies within the others, and its edge is none of the object's.</summary>
    public Node? Inlay { get; init; }

    /// <summary>Then no line runs between its parts.</summary>
    public bool IsGlass { get; init; }

    protected override void OnCreated()
    {
        SpriteRenderer[] pictures = [.. Node.AllBelow<SpriteRenderer>(inactiveToo: true).Where(picture => picture is { Sprite: not null } and not GroundShadow && picture.Node != Inlay)];
        SkeletonRenderer[] figures = [.. Node.AllBelow<SkeletonRenderer>(inactiveToo: true)];
        outlines = [.. pictures.Select(OutlineShaderController.Add), .. figures.Select(SpineOutlineCopyMesh.Add)];
        if (!IsGlass)
            return;
        foreach (var outline in outlines)
        {
            outline.Node.SetParent(Node);
            outline.Node.Index = 0;
        }
    }

    protected override void OnStep()
    {
        var isOpen = Get<DraggableObject>() is { } thing ? thing.IsDraggingAllowed && !thing.IsDragging : Get<InteractionDetector>() is { IsDetectionAllowed: true, IsPressed: false };
        foreach (var outline in outlines)
            outline.Alpha = Math.Clamp(outline.Alpha + (isOpen ? 1 : -1) * FadeSpeed * Time.Delta, 0, 1);
    }
}
