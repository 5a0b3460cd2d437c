using System.Diagnostics.CodeAnalysis;

namespace Activities.CountingBites;

/// <summary>Sends the nearest free arm.</summary>
public sealed class WumbleArmsController : Component
{
    public required IReadOnlyList<WumbleArm> Arms { get; init; }

    /// <summary>It is its own arm that grows so long.</summary>
    public required Skeleton Owner { get; init; }

    public void Initialize()
    {
        foreach (var arm in Arms)
            arm.Initialize();
    }

    protected override void OnCreated() => Owner.Posed += HideShortArm;

    /// <returns>False when all are busy.</returns>
    public bool TryReachTheObject(Ingredient ingredient, Action onConsume)
    {
        if (!TryGetClosestAvailablePaw(ingredient.Node.WorldPosition, out var arm))
            return false;
        arm.Reach(ingredient, onConsume);
        return true;
    }

    public bool TryGetClosestAvailablePaw(Vector3 target, [NotNullWhen(true)] out WumbleArm? closest)
    {
        closest = Arms.Where(arm => arm.IsAvailable).MinBy(arm => Vector3.Distance(arm.Node.WorldPosition, target));
        return closest != null;
    }

    private void HideShortArm(Skeleton skeleton)
    {
        if (Arms.Any(arm => !arm.IsAvailable))
            skeleton.FindBone("arm-right")!.Scale = Vector2.Zero;
    }
}
