namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows objects, each with the animation by which it comes.</summary>
public sealed class ObjectAppearAction : ActionBase
{
    public required IReadOnlyList<IAppearPlayableAnimation> ObjectsToAppear { get; init; }

    /// <summary>Off: they are seen from the start, and come once more.</summary>
    public bool HideObjectsOnSceneStart { get; init; } = true;

    public override bool IsActionCompleteOnStartAllowed => true;

    /// <summary>They grow from nothing.</summary>
    public static ObjectAppearAction Grow(params IEnumerable<Node> objects) =>
        new() { ObjectsToAppear = [.. objects.Select(static node => new ObjectAppearAnimationFunctionality { TargetObject = node })] };

    public override void StartAction()
    {
        base.StartAction();
        foreach (var animation in ObjectsToAppear)
        {
            if (!animation.ObjectToAppear.Exists())
                continue;
            animation.ObjectToAppear.Active = true;
            animation.PlayAnimation();
        }
        CompleteWhen(() => ObjectsToAppear.All(static animation => !animation.IsPlaying));
    }

    public override void StopAction()
    {
        base.StopAction();
        foreach (var animation in ObjectsToAppear)
            animation.StopAnimation();
    }

    protected override void OnCreated()
    {
        foreach (var animation in ObjectsToAppear)
            animation.ObjectToAppear.Active &= !HideObjectsOnSceneStart;
    }
}
