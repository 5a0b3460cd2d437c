namespace Zudadezadar.Gameplay.Shared;

/// <summary>Shows objects, each with the animation by which it comes.</summary>
public sealed class ObjectAppearAction : ActionBase
{
    public required IReadOnlyList<IAppearPlayableAnimation> ObjectsToAppear { get; init; }

    /// <summary>Off: they are seen from the start, and come once more.</summary>
    public bool HideObjectsOnSceneStart { get; init; } = true;

    public override bool IsActionCompleteOnStartAllowed => true;

    private ObjectsEnableStateSwitchersHandler enableStateSwitchers =>
        field ??= new(new ObjectsEnableStateSwitcher { On = [.. ObjectsToAppear.Select(static animation => animation.ObjectToAppear)] }) { StartHidden = HideObjectsOnSceneStart };

    private AnimationsPlayer playAnimationFunctionality => field ??= new(ObjectsToAppear);

    /// <summary>They grow from nothing.</summary>
    public static ObjectAppearAction Grow(params IEnumerable<Node> objects) =>
        new() { ObjectsToAppear = [.. objects.Select(static node => new ObjectAppearAnimationFunctionality { TargetObject = node })] };

    public override void StartAction()
    {
        base.StartAction();
        enableStateSwitchers.Apply();
        playAnimationFunctionality.PlayAnimations();
        CompleteWhen(playAnimationFunctionality.IsAllAnimationsCompleted);
    }

    public override void StopAction()
    {
        base.StopAction();
        playAnimationFunctionality.StopAnimations();
    }

    protected override void OnCreated() => enableStateSwitchers.SceneStarted();
}
