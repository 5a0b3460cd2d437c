/*
 * Drives one Wumble's animations through its SpineController. The pastime says what it does when
 * nobody asks for more, and pastimeSeconds counts down in OnStep to the next idle mix or fidget.
 * Reactions, greetings and walks change the pastime so that OnStep leaves them alone, and
 * reactions and greetings come back to idling through their completion callbacks. Independently of
 * that, a bone can follow a node: BeginFollowingWithBone sets the target, and a delegate on the
 * skeleton's update moves the bone until StopFollowingWithBone.
 */
namespace Activities;

/// <summary>
/// A Wumble that belongs to a game's scene: it greets, idles with variety, walks about and answers what the child does.
/// </summary>
public class WumbleNPCAnimator : Component
{
    private const int Emotion = (int)SpineAnimationTrack.Emotion;
    private const float BeforeIdling = 1.2f; // who has only just looked elsewhere
    private const float MixDuration = WumbleWorldSpineController.MIX_DURATION;

    /// <summary>
    /// Needs an entry for each NPCResponseType, as PlayReaction looks it up without a fallback and
    /// a missing one would throw.
    /// </summary>
    private static readonly Dictionary<NPCResponseType, WumbleSpineAnimationsMixType> responseAnimations = new()
    {
        [NPCResponseType.Success] = WumbleSpineAnimationsMixType.HappyMix,
        [NPCResponseType.GoodChoice] = WumbleSpineAnimationsMixType.GoodChoice,
        [NPCResponseType.BadChoice] = WumbleSpineAnimationsMixType.BadChoice,
        [NPCResponseType.Funny] = WumbleSpineAnimationsMixType.FunnyMix,
    };

    private Pastime pastime;
    /// <summary>
    /// Counts down while idling or watching. It begins at 0, so a Wumble that starts out idling
    /// picks its first mix in the next OnStep.
    /// </summary>
    private float pastimeSeconds; // until something else
    private Node? transformToFollow;

    /// <summary>What it does while nothing else is asked of it.</summary>
    private enum Pastime
    {
        None,
        Idling,
        Watching,
        Walking,
    }

    public required WumbleWorldSpineController SpineController { get; init; }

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
        // Leaves pastimeSeconds as it is: what remains of it decides when OnStep replaces the idle
        // mix that the caller has started.
        set => pastime = value is WumbleSpineAnimationsMixType.IdleStandingFrontal
            or WumbleSpineAnimationsMixType.IdleStandingMix or WumbleSpineAnimationsMixType.IdleSittingMix ? Pastime.Idling : Pastime.None;
    }

    /// <summary>It stands and looks after something.</summary>
    public bool IsWatching => pastime == Pastime.Watching;

    public bool IsWalking => pastime == Pastime.Walking;

    protected bool IsInitialized { get; private set; }

    /// <summary>Only the first call counts.</summary>
    public virtual void Initialize()
    {
        if (IsInitialized)
            return;
        IsInitialized = true;
        pastime = IdleOnInitialize ? Pastime.Idling : Pastime.None;
        SpineController.Initialize();
    }

    /// <summary>
    /// The callback runs before the return to idling, which would replace an animation it starts;
    /// pass idleAfterPlaying as false if it plays one of its own.
    /// </summary>
    public void PlayReaction(NPCResponseType responseType, bool loopReaction = false, bool idleAfterPlaying = true, Action? onReactionFinished = null)
    {
        var mix = responseAnimations[responseType];
        // Fades out whatever is on the emotion track, so that it doesn't lie over the reaction.
        SpineController.SetEmptyAnimation(Emotion, MixDuration);
        SpineController.PlayRandomAnimation(mix, loopReaction, () =>
        {
            onReactionFinished?.Invoke();
            if (idleAfterPlaying)
                PlayRandomIdleAnimation();
        });
        // None of the four mixes is an idle one, so this sets the pastime to None and OnStep can't
        // cut the reaction short.
        CurrentPlayingMix = mix;
    }

    /// <param name="directionAfterMeeting">Left or right, to look there afterwards.</param>
    public void MeetThePlayer(Direction directionAfterMeeting = Direction.None, Action? onMeetingFinished = null)
    {
        // Keeps OnStep from starting an idle mix in the middle of the greeting.
        pastime = Pastime.None;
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

    /// <summary>
    /// Sets out on a new round of idling: the length of the chosen mix becomes the countdown, after
    /// which OnStep calls this again for another one. The loop keeps the Wumble moving until then.
    /// </summary>
    public virtual void PlayRandomIdleAnimation()
    {
        SpineController.SetEmptyAnimation(Emotion, MixDuration);
        pastime = Pastime.Idling;
        pastimeSeconds = SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.IdleStandingMix, loop: true);
    }

    public void PlayWalkRightAnimation() => Move(WumbleSpineAnimationsMixType.WalkRight);

    public void PlayWalkLeftAnimation() => Move(WumbleSpineAnimationsMixType.WalkLeft);

    public void PlayRunRightAnimation() => Move(WumbleSpineAnimationsMixType.RunRight);

    public void PlayPushRightAnimation() => Move(WumbleSpineAnimationsMixType.PushRight);

    public void PlayJumpAnimation() => Move(WumbleSpineAnimationsMixType.JumpMix);

    /// <summary>
    /// With the pastime at None it stays in this one animation until another method is called.
    /// </summary>
    public void ForceSimpleIdleAnimation()
    {
        pastime = Pastime.None;
        SpineController.PlayAnimation(WumbleSpineAnimationName.IdleStandingMix12, loop: true);
    }

    public void StopAllAnimations()
    {
        pastime = Pastime.None;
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
        // Comes before the next line because it sets the pastime to None, which would end the
        // watching at once.
        ForceSimpleIdleAnimation();
        (pastime, pastimeSeconds) = (Pastime.Watching, PauseBetweenFidgets());
    }

    /// <summary>Waves to a child who hesitates, and looks on.</summary>
    public void Beckon()
    {
        // While it walks, idles or reacts the call does nothing, so a hint can't break off
        // something else.
        if (pastime == Pastime.Watching)
            WatchOnAfter(WumbleSpineAnimationsMixType.Greetings);
    }

    /// <summary>Looks there for a moment, and lifts its arm on that side.</summary>
    public void PointAt(Node thing)
    {
        BeginFollowingWithBone(thing);
        // A thing at x = 3 is to the right of a Wumble at x = 1; at the same x the left arm goes
        // up.
        var isRight = thing.WorldPosition.X > WorldPosition.X;
        SpineController.PlayRandomAnimation(isRight ? WumbleSpineAnimationsMixType.RightArmUpMix : WumbleSpineAnimationsMixType.LeftArmUpMix, loop: false, () =>
        {
            if (transformToFollow != thing)
                return; // something else is more important by now
            StopFollowingWithBone();
            PlayRandomIdleAnimation();
        });
    }

    public void StopFollowingWithBone()
    {
        if (Bone == null)
        {
            Log.Error("WumbleNPCAnimator: Cannot stop following, Bone is null.");
            return;
        }
        transformToFollow = null;
        // Takes away the offset, so that the bone is back where the animation puts it.
        Bone.Move = default;
        // Only watching turns into idling; a walk or a reaction begun in the meantime keeps its
        // own pastime. The standing animation goes on for 1.2 seconds before OnStep picks an idle
        // mix.
        if (pastime == Pastime.Watching)
            (pastime, pastimeSeconds) = (Pastime.Idling, BeforeIdling);
    }

    protected override void OnEnabled() => SpineController.AddAnimationUpdateLocalDelegate(UpdateBoneLocalPosition);

    /// <summary>
    /// The bone is no longer updated from here on, but the target is kept, so following resumes
    /// when this is enabled again.
    /// </summary>
    protected override void OnDisabled() => SpineController.RemoveAnimationUpdateLocalDelegate(UpdateBoneLocalPosition);

    protected override void OnStarted()
    {
        // With SelfInit false the owner has to call Initialize, as WumbleNPCManager does for its
        // group.
        if (SelfInit)
            Initialize();
    }

    protected override void OnStep()
    {
        // A walk loops until another method ends it, and None waits for a callback or a caller.
        if (pastime is Pastime.None or Pastime.Walking)
            return;
        pastimeSeconds -= Time.Delta;
        if (pastimeSeconds > 0)
            return;
        if (pastime == Pastime.Idling)
            PlayRandomIdleAnimation();
        else
            WatchOnAfter(WumbleSpineAnimationsMixType.IdleStandingMix); // even who watches doesn't stand like a picture
    }

    /// <summary>
    /// Plays the mix once and then stands again, with the pastime still at Watching. A mix of 2
    /// seconds and a pause of 3 make the next fidget come after 5.
    /// </summary>
    private void WatchOnAfter(WumbleSpineAnimationsMixType mix)
    {
        var seconds = SpineController.PlayRandomAnimation(mix, loop: false,
            () => SpineController.PlayAnimation(WumbleSpineAnimationName.IdleStandingMix12, loop: true));
        pastimeSeconds = seconds + PauseBetweenFidgets();
    }

    private float PauseBetweenFidgets() => Session.Random.Range(2.5f, 5);

    private void Move(WumbleSpineAnimationsMixType mix)
    {
        // Covers jumping and pushing as well. KeepsCompany reads this through IsWalking and
        // doesn't turn such a Wumble towards what is carried.
        pastime = Pastime.Walking;
        SpineController.PlayRandomAnimation(mix, loop: true);
    }

    private void UpdateBoneLocalPosition(Skeleton skeleton)
    {
        // Depends on the target, not on the pastime, so the bone also follows during a reaction.
        // The offset is the target in the skeleton's own space less the bone's place: 120 less 100
        // moves it by 20.
        if (Bone != null && transformToFollow.Exists())
            Bone.Move = SpineController.SkeletonAnimation.ToDrawing(transformToFollow.WorldPosition) - Bone.At;
    }
}
