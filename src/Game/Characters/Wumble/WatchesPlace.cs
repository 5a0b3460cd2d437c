namespace Wumbles.Characters;

/// <summary>Lets a Wumble in the world look at what matters at the moment.</summary>
public sealed class WatchesPlace : Component
{
    public required WumbleWorldSpineController Wumble { get; init; }

    /// <summary>In the world. None: it looks wherever its movement does.</summary>
    public required Func<Vector3?> Place { get; init; }

    protected override void OnEnabled() => Wumble.AddAnimationUpdateLocalDelegate(Look);

    protected override void OnDisabled() => Wumble.RemoveAnimationUpdateLocalDelegate(Look);

    private void Look(Skeleton skeleton)
    {
        if (Wumble.Bone is { } eyes)
            eyes.Move = Place() is { } place ? Wumble.SkeletonAnimation.ToDrawing(place) - eyes.At : default;
    }
}
