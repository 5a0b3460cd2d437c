using Utility;
using Wumbles.Characters;

namespace Activities;

/// <summary>
/// A Wumble that belongs to a game's scene: it greets, idles with variety, walks about and answers what the child does.
/// </summary>
public class WumbleNPCAnimator : Component
{
    private const int Emotion = (int)SpineAnimationTrack.Emotion;
    private const float MixDuration = WumbleWorldSpineController.MIX_DURATION;

    private bool isIdle;
    private float idleTime;
    private Node? transformToFollow;

    public required WumbleWorldSpineController SpineController { get; init; }

    /// <summary>What it does when the child has chosen; a kind that is missing is not answered.</summary>
    public IReadOnlyDictionary<NPCResponseType, WumbleSpineAnimationsMixType> ResponseAnimations { get; init; } =
        new Dictionary<NPCResponseType, WumbleSpineAnimationsMixType>
        {
            [NPCResponseType.Success] = WumbleSpineAnimationsMixType.HappyMix,
            [NPCResponseType.GoodChoice] = WumbleSpineAnimationsMixType.GoodChoice,
            [NPCResponseType.BadChoice] = WumbleSpineAnimationsMixType.BadChoice,
            [NPCResponseType.Funny] = WumbleSpineAnimationsMixType.FunnyMix,
        };

    public bool SelfInit { get; init; } = true;

    public bool IdleOnInitialize { get; init; } = true;

    /// <summary>The bone that can follow an object, see <see cref="BeginFollowingWithBone"/>.</summary>
    public Bone? Bone => SpineController.Bone;

    public Vector3 WorldPosition
    {
        get => Node.WorldPosition;
        set => Node.WorldPosition = value;
    }

    public Vector3 LocalPosition
    {
        get => Node.Position;
        set => Node.Position = value;
    }

    public Vector3 LocalScale
    {
        get => Node.Scale;
        set => Node.Scale = value;
    }

    /// <summary>For those who play a mix on the controller themselves: whether it idles on from there.</summary>
    public WumbleSpineAnimationsMixType CurrentPlayingMix
    {
        set => isIdle = value is WumbleSpineAnimationsMixType.IdleStandingFrontal
            or WumbleSpineAnimationsMixType.IdleStandingMix or WumbleSpineAnimationsMixType.IdleSittingMix;
    }

    protected bool IsInitialized { get; private set; }

    /// <summary>Only the first call counts.</summary>
    public virtual void Initialize()
    {
        if (IsInitialized)
            return;
        IsInitialized = true;
        isIdle = IdleOnInitialize;
        SpineController.Initialize();
    }

    public void PlayReaction(NPCResponseType responseType, bool loopReaction = false, bool idleAfterPlaying = true, Action? onReactionFinished = null)
    {
        if (!ResponseAnimations.TryGetValue(responseType, out var mix))
            return;
        SpineController.SetEmptyAnimation(Emotion, MixDuration);
        SpineController.PlayRandomAnimation(mix, loopReaction, () =>
        {
            onReactionFinished?.Invoke();
            if (idleAfterPlaying)
                PlayRandomIdleAnimation();
        });
        CurrentPlayingMix = mix;
    }

    /// <param name="directionAfterMeeting">Left or right, to look there afterwards.</param>
    public void MeetThePlayer(Direction directionAfterMeeting = Direction.None, Action? onMeetingFinished = null)
    {
        isIdle = false;
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.Greetings, loop: false, () =>
        {
            if (directionAfterMeeting == Direction.Right)
                SpineController.PlayAnimation(WumbleSpineAnimationName.RightDirectionStanding, loop: true);
            else if (directionAfterMeeting == Direction.Left)
                SpineController.PlayAnimation(WumbleSpineAnimationName.LeftDirectionStanding, loop: true);
            PlayRandomIdleAnimation();
            onMeetingFinished?.Invoke();
        });
    }

    public virtual void PlayRandomIdleAnimation()
    {
        SpineController.SetEmptyAnimation(Emotion, MixDuration);
        isIdle = true;
        idleTime = SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleStandingMix, loop: true);
    }

    public void PlayWalkRightAnimation() => Move(WumbleSpineAnimationsMixType.WalkRight);

    public void PlayWalkLeftAnimation() => Move(WumbleSpineAnimationsMixType.WalkLeft);

    public void PlayRunRightAnimation() => Move(WumbleSpineAnimationsMixType.RunRight);

    public void PlayPushRightAnimation() => Move(WumbleSpineAnimationsMixType.PushRight);

    public void PlayJumpAnimation() => Move(WumbleSpineAnimationsMixType.JumpMix);

    public void ForceSimpleIdleAnimation()
    {
        isIdle = false;
        SpineController.PlayAnimation(WumbleSpineAnimationName.IdleStandingMix12, loop: true);
    }

    public void StopAllAnimations()
    {
        isIdle = false;
        SpineController.ClearAllTracks();
        SpineController.TryStopAnimationSound();
    }

    public void StopAnimationSound() => SpineController.TryStopAnimationSound();

    public void SetSkin(WumbleSkins skin) => SpineController.SetSkin(skin);

    public void SetRandomUniqueSkin(params WumbleSkins[] excludedSkins) => SpineController.SetRandomUniqueSkin(excludedSkins);

    public void Mute() => SpineController.Mute();

    public void Unmute() => SpineController.Unmute();

    /// <summary>Looks after an object wherever it goes.</summary>
    public void BeginFollowingWithBone(Node target)
    {
        if (Bone == null)
        {
            Log.Error("WumbleNPCAnimator: Cannot begin following, Bone is null.");
            return;
        }
        transformToFollow = target;
        ForceSimpleIdleAnimation();
    }

    public void StopFollowingWithBone()
    {
        if (Bone == null)
        {
            Log.Error("WumbleNPCAnimator: Cannot stop following, Bone is null.");
            return;
        }
        transformToFollow = null;
        Bone.Move = default;
    }

    /// <summary>Looks after a thing whenever it is carried.</summary>
    public void Watch(DraggableWorldObject thing)
    {
        thing.OnDragStart += BeginFollowingWithBone;
        thing.OnDragEnd += _ =>
        {
            StopFollowingWithBone();
            PlayRandomIdleAnimation();
        };
    }

    protected override void OnEnabled() => SpineController.AddAnimationUpdateLocalDelegate(UpdateBoneLocalPosition);

    protected override void OnDisabled() => SpineController.RemoveAnimationUpdateLocalDelegate(UpdateBoneLocalPosition);

    protected override void OnStarted()
    {
        if (SelfInit)
            Initialize();
    }

    protected override void OnStep()
    {
        if (!isIdle)
            return;
        idleTime -= Time.Delta;
        if (idleTime <= 0)
            PlayRandomIdleAnimation();
    }

    private void Move(WumbleSpineAnimationsMixType mix)
    {
        isIdle = false;
        SpineController.PlayRandomAnimation(mix, loop: true);
    }

    private void UpdateBoneLocalPosition(Skeleton skeleton)
    {
        if (Bone != null && transformToFollow.Exists())
            Bone.Move = SpineController.SkeletonAnimation.ToDrawing(transformToFollow.WorldPosition) - Bone.At;
    }
}
