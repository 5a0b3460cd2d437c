namespace Zudadezadar.Gameplay.Shared;

/// <summary>A figure's bone goes along with a tool, as batter does with a spoon. Done when the tool was held for long enough.</summary>
public sealed class WhiskChangeBonePositionAction : ChildsTurnAction
{
    private readonly SpriteFadeFunctionality spriteFadeFunctionality = new();
    private float actionTimer;
    private SpineBoneTransformFollower follower = null!;

    public float ActionDuration { get; init; } = 2;

    public required DraggableObject Draggable { get; init; }

    public required SkeletonRenderer SkeletonAnimation { get; init; }

    public required string BoneName { get; init; }

    /// <summary>What comes or goes as soon as the tool is taken.</summary>
    public IReadOnlyList<SpriteFadeSettings> SpriteFadeOnDragStartedSettings { get; init; } = [];

    public float SpriteFadeOnDragStartAnimDuration { get; init; } = 0.3f;

    /// <summary>They change their pictures while the tool is held, each one ahead of the one before.</summary>
    public IReadOnlyList<SpriteRenderer> RenderersToAnimate { get; init; } = [];

    public IReadOnlyList<Sprite> AnimatedSprites { get; init; } = [];

    /// <summary>Seconds of each picture.</summary>
    public float AnimationDuration { get; init; } = 0.1f;

    private ChangingPictures pictures => field ??= new(RenderersToAnimate, AnimatedSprites, AnimationDuration);

    public override IEnumerable<Chance> Chances => [new(Draggable.Node, SkeletonAnimation.Node)];

    public override void StartAction()
    {
        base.StartAction();
        actionTimer = 0;
        Draggable.SetIsDraggingAllowed(true);
    }

    public override void StopAction()
    {
        base.StopAction();
        spriteFadeFunctionality.Stop();
        Draggable.SetIsDraggingAllowed(false);
    }

    protected override void OnCreated()
    {
        follower = Node.Add(new SpineBoneTransformFollower { TargetTransformToFollow = Draggable.Node, SkeletonAnimation = SkeletonAnimation, BoneName = BoneName });
        Draggable.SetIsDraggingAllowed(false);
        Draggable.OnDragStarted += follower.StartFollowing;
        Draggable.OnDragStarted += () => spriteFadeFunctionality.FadeRenderers(SpriteFadeOnDragStartAnimDuration, SpriteFadeOnDragStartedSettings);
        Draggable.OnDragEnded += follower.StopFollowing;
    }

    protected override void OnStep()
    {
        if (!IsWorking || !Draggable.IsDragging)
            return;
        actionTimer += Time.Delta;
        pictures.Step();
        NoteProgress();
        if (actionTimer < ActionDuration)
            return;
        Draggable.SetIsDraggingAllowed(false);
        ActionCompleted();
    }
}
