namespace Zudadezadar.Gameplay.Shared;

/// <summary>Gives the figures of its object an outline. That has no width until somebody gives it one, as <see cref="ClickableObjectSpineOutlineInteractions"/> does.</summary>
public sealed class SpineOutlineCreator : Component
{
    public const float OutlineThreshold = 0.6f;
    public const float DisabledOutlineWidth = 0;
    public const float DisabledOutlineThreshold = 1;

    private Material[]? createdOutlineMaterials;

    /// <summary>One for each figure. It makes them if there are none yet.</summary>
    public IReadOnlyList<Material> CreatedOutlineMaterials => createdOutlineMaterials ?? CreateOutlines();

    public IReadOnlyList<Material> CreateOutlines() => createdOutlineMaterials ??=
        [.. Node.AllBelow<SkeletonRenderer>(inactiveToo: true).ToArray().Select(static figure => SpineOutlineCopyMesh.Add(figure).Line)];

    protected override void OnCreated() => CreateOutlines();
}
