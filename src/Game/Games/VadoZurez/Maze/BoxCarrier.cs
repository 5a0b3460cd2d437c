/*
 * Shows the Wumble walking, standing, looking back and celebrating, with box, arms, skin and lean
 * fitting the direction it faces. TryUpdateDirectionalWalkAnimation is called in each step of the
 * way and ChangeState when it stops; both can turn it through TryUpdateCurrentDirection, which
 * plays a short turn and lets ShowSide swap the pictures halfway. Pose adjusts the bones at each
 * animation update while the component is enabled. OnStep lets go of watched things when their
 * time is up and turns an idle Wumble back to the front.
 */
namespace Activities.VadoZurez;

/// <summary>How the Wumble with its box looks on the way: from the side, from before or from behind.</summary>
public sealed class BoxCarrier : Component, IUsesPictures
{
    private const float BoxScale = 0.34f;
    private const float BoxAside = 0.16f;
    private const float LeanAngle = 4;
    private const float Narrow = 0.85f;
    private const float TurnSeconds = 0.12f;
    private const float LooksBackSeconds = 0.6f;
    private const float LooksIntoBoxSeconds = 0.9f;
    private const float HopSeconds = 0.45f;
    private const int ArmsTrack = (int)SpineAnimationTrack.Emotion;
    private const int DirectionTrack = (int)SpineAnimationTrack.Direction;

    // In the units of its drawing; the first two are added to what its clips do.
    private const float FaceAside = 20;
    private const float BellyAside = 27;
    private const float ArmsForward = 24;
    private const float TailWag = 10;

    private static readonly Vector3 boxInArms = new(0, 0.17f, 0);

    /// <summary>
    /// Standing with Up or Down has no entry, and SetDirectionalAnimation then empties the track.
    /// Walking away uses the same clip as walking towards us; the skin from ShowSide makes the
    /// difference.
    /// </summary>
    private static readonly Dictionary<(Cell Direction, bool IsWalking), WumbleSpineAnimationName> animationsMap = new()
    {
        [(Cell.Left, false)] = WumbleSpineAnimationName.LeftDirectionStanding,
        [(Cell.Left, true)] = WumbleSpineAnimationName.LeftDirectionWalking,
        [(Cell.Right, false)] = WumbleSpineAnimationName.RightDirectionStanding,
        [(Cell.Right, true)] = WumbleSpineAnimationName.RightDirectionWalking,
        [(Cell.Up, true)] = WumbleSpineAnimationName.DownDirectionWalking,
        [(Cell.Down, true)] = WumbleSpineAnimationName.DownDirectionWalking,
    };

    private Skin front = null!;
    private Skin behind = null!;
    /// <summary>
    /// Matches the front skin it starts with, so a first call with Down plays no turn.
    /// </summary>
    private Cell currentDirection = Cell.Down;
    private WumbleState currentWumbleState;
    /// <summary>
    /// Grows only while it stands idle and looks aside; each step of the way and each LookAlong
    /// sets it back.
    /// </summary>
    private float standingSeconds;
    private Node? watched;
    private float watchingSeconds;
    private Tween leaning;
    private Tween turning;

    public required WumbleWorldSpineController Wumble { get; init; }

    /// <summary>What it has found lies in here.</summary>
    public required WumbleBox Box { get; init; }

    public required SlotsInFront LeftArm { get; init; }

    public required SlotsInFront RightArm { get; init; }

    /// <param name="order">The box has the next one, and the arms the one after that.</param>
    public static BoxCarrier Add(Node parent, MazeThemeData theme, IReadOnlyList<AssemblyObjectData> things, Vector3 feet, float height, int order)
    {
        var wumble = parent.AddWumble("Figure", theme.WumbleSkinName, feet, height, order);
        var figure = wumble.SkeletonAnimation;
        var lap = wumble.Node.Add("Lap");
        // The lap follows the belly, and the box hangs on the lap, so it goes along with the
        // body's motion.
        lap.Add(new BoneFollower { Figure = figure, Bone = "belly" });
        var box = WumbleBox.Add(lap, theme.WumbleBox, things, BoxScale, order + 1);
        box.Node.Position = boxInArms;
        var carrier = wumble.Node.Add(new BoxCarrier
        {
            Wumble = wumble,
            Box = box,
            LeftArm = wumble.Node.Add(new SlotsInFront("arm-left") { Figure = figure, Order = order + 2 }),
            RightArm = wumble.Node.Add(new SlotsInFront("arm-right") { Figure = figure, Order = order + 2 }),
            front = figure.Skeleton.Skin,
            behind = WumbleFigure.FromBehind(theme.WumbleSkinName),
        });
        // Asked anew each time, so it sees what Watch has set by then, and null once the thing is
        // gone.
        wumble.Node.Add(new WatchesPlace { Wumble = wumble, Place = () => carrier.watched.Exists() ? carrier.watched.WorldPosition : null });
        return carrier;
    }

    public void ListPictures(PictureNeeds needs) => WumbleFigure.ListPictures(needs, Wumble.SkeletonAnimation, behind);

    /// <summary>Told in each step of its way.</summary>
    public void TryUpdateDirectionalWalkAnimation(Cell way)
    {
        standingSeconds = 0;
        // The direction must be tried first, for that call also starts the turn; behind the state
        // test it would be skipped on the first step after standing. Walking on the same way
        // returns here and leaves the clip running.
        if (!TryUpdateCurrentDirection(way) && currentWumbleState == WumbleState.Walking)
            return;
        currentWumbleState = WumbleState.Walking;
        // Leans into the way: -4 degrees for an X of 1, 4 for -1, upright for up and down.
        LeanTo(-way.X * LeanAngle);
        SetDirectionalAnimation(isWalking: true);
    }

    /// <summary>It walks by <see cref="TryUpdateDirectionalWalkAnimation"/>.</summary>
    public void ChangeState(WumbleState state)
    {
        if (currentWumbleState == state)
            return; // it breathes and looks about already
        currentWumbleState = state;
        LeanTo(0);
        // Celebrating and nodding are played to the front; idle keeps the direction, and OnStep
        // turns it back later.
        if (state != WumbleState.Idle)
            TryUpdateCurrentDirection(Cell.Down);
        SetDirectionalAnimation(isWalking: false);
        if (state == WumbleState.Celebrating)
            PlayHappyAnimation();
        else if (state == WumbleState.Nodding)
            PlayBadChoiceAnimation();
        else
            Wumble.PlayAnimation(WumbleSpineAnimationName.IdleStandingFrontal01, loop: true);
    }

    public void FaceUs() => LookAlong(Cell.Down);

    /// <summary>That is where the way begins. A moment later it looks at us again.</summary>
    public void LookAlong(Cell way)
    {
        ChangeState(WumbleState.Idle);
        // Starts the 0.6 seconds anew, even if it was idle already and ChangeState did nothing.
        standingSeconds = 0;
        if (TryUpdateCurrentDirection(way))
            SetDirectionalAnimation(isWalking: false);
    }

    /// <summary>Its eyes follow this thing, until it is told of another or of none.</summary>
    public void Watch(Node? thing, float seconds = float.PositiveInfinity) => (watched, watchingSeconds) = (thing, seconds);

    /// <summary>One part more lies in the box.</summary>
    public void LookIntoBox()
    {
        Watch(Box.Node, LooksIntoBoxSeconds);
        Wumble.PlayAnimationSound("sounds/characters/Giggle", loop: false);
    }

    public void PutDownBox(Node ground, Vector3 place)
    {
        // The state comes first: ShowSide, called halfway through a turn, leaves the box alone
        // once it is Celebrating, and would otherwise set it back to its place in the arms.
        ChangeState(WumbleState.Celebrating);
        Box.Node.Active = true;
        Box.Node.SetParent(ground);
        Box.Node.Angle = 0;
        Box.Node.HopTo(place, 0.5f, HopSeconds, Ease.InOutSine).Play(onDone: Box.Land);
    }

    protected override void OnCreated() => EnableItemsBox();

    protected override void OnEnabled() => Wumble.AddAnimationUpdateLocalDelegate(Pose);

    protected override void OnDisabled() => Wumble.RemoveAnimationUpdateLocalDelegate(Pose);

    protected override void OnStep()
    {
        // Without a given time the rest is infinite and stays so, and the thing is watched until
        // the next Watch.
        if ((watchingSeconds -= Time.Delta) <= 0)
            watched = null;
        if (currentWumbleState == WumbleState.Idle && currentDirection != Cell.Down && (standingSeconds += Time.Delta) > LooksBackSeconds)
            FaceUs();
    }

    private void EnableItemsBox() => Wumble.AnimationState.Set(ArmsTrack, nameof(WumbleSpineAnimationName.Hold02), loop: true);

    private void PlayHappyAnimation()
    {
        // The box leaves the arms, so they needn't be drawn before it, and the holding clip gives
        // way to the happy one.
        LeftArm.IsEnabled = RightArm.IsEnabled = false;
        Wumble.SetEmptyAnimation(ArmsTrack, WumbleWorldSpineController.MIX_DURATION);
        Wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.HappyMix, loop: true);
    }

    /// <summary>Oh!</summary>
    private void PlayBadChoiceAnimation() => Wumble.PlayAnimation(WumbleSpineAnimationName.Surprised, loop: false, () => ChangeState(WumbleState.Idle));

    /// <summary>Its eyes look where it goes. Standing still it looks about.</summary>
    private void SetDirectionalAnimation(bool isWalking)
    {
        if (animationsMap.TryGetValue((currentDirection, isWalking), out var animation))
            Wumble.PlayAnimation(animation, loop: true);
        else
            Wumble.SetEmptyAnimation(DirectionTrack, WumbleWorldSpineController.MIX_DURATION);
    }

    private bool TryUpdateCurrentDirection(Cell way)
    {
        if (currentDirection == way)
            return false;
        currentDirection = way;
        // Narrows to 0.85 in 0.06 seconds, swaps the pictures at the narrowest point and widens
        // again, which covers the jump from one skin to the other.
        Motion.Sequence(
            Node.ScaleTo(new Vector3(Narrow, 1, 1), TurnSeconds / 2, Ease.InQuad),
            Motion.Call(ShowSide),
            Node.ScaleTo(1, TurnSeconds / 2, Ease.OutQuad)).Play(ref turning);
        return true;
    }

    private void ShowSide()
    {
        // Reads the direction at this moment, so after two quick turns it shows the latest one.
        var isAway = currentDirection == Cell.Up;
        Wumble.SkinsSetter!.SetSkin(isAway ? behind : front);
        if (currentWumbleState == WumbleState.Celebrating) // the box stands on the ground
            return;
        Box.Node.Active = !isAway;
        // Facing right, with an X of 1, the box moves 0.16 to the right and tilts by -4 degrees.
        Box.Node.Position = boxInArms + new Vector3(currentDirection.X * BoxAside, 0, 0);
        Box.Node.Angle = -currentDirection.X * LeanAngle;
        LeftArm.IsEnabled = !isAway && currentDirection != Cell.Left; // the far one lies behind the box
        RightArm.IsEnabled = !isAway && currentDirection != Cell.Right;
    }

    private void LeanTo(float angle) => Node.TurnTo(angle, 0.2f, Ease.OutQuad).Play(ref leaning);

    private void Pose(Skeleton skeleton)
    {
        var belly = skeleton.FindBone("belly")!;
        if (currentDirection.X != 0)
        {
            skeleton.FindBone("face")!.Move += new Vector2(currentDirection.X * FaceAside, 0);
            belly.Move += new Vector2(currentDirection.X * BellyAside, 0);
        }
        else if (currentDirection == Cell.Up)
        {
            PointForward("arm-left", -ArmsForward);
            PointForward("arm-right", ArmsForward);
            // One full wag in each round of the walking clip, so it closes without a jump: 10
            // degrees after a quarter, 0 at half, -10 after three quarters.
            if (Wumble.AnimationState[DirectionTrack] is { Clip: { } steps } walk)
                belly.Angle = TailWag * MathF.Sin(MathF.Tau * walk.ClipTime / steps.Seconds);
        }

        void PointForward(string name, float angle)
        {
            // Replaces what the clip gave the arm, while face and belly only get something added.
            var arm = skeleton.FindBone(name)!;
            (arm.Angle, arm.Move) = (angle, default);
        }
    }
}
