/*
 * Runs one round of the game, from boxes sliding in to robots pushed out of view. Add builds the
 * magnets in advance under an inactive node and gives them the callbacks through which they report
 * back. Tell is the round's course: it sends the boxes to their slots, waits until
 * HandleMagnetConnected has counted all magnets, then runs StartCelebration and HideRobots.
 * BoxSlotsManager knows which slots are taken and moves boxes out of a robot's column. The
 * controller that deals the rounds listens through the three actions.
 */
using Wumbles.Engine.Testing;

namespace Activities.LogicLink;

/// <summary>Some magnets slide in; when all are robots, they dance and are pushed out.</summary>
public sealed class LinkingPart : GuidedPart<LogicLinkPartName>
{
    private const float TopRowY = 2;
    private const float BottomRowY = -2.39f;
    private const float CelebrationDelay = 1.25f;
    private const float CelebrationDuration = 2;
    private const float HideDelay = 0.26f;
    private const float ArmLength = 0.3f; // a robot's, beyond its half width

    private readonly List<Magnet> magnets = [];
    private int magnetsConnected;

    public required MagnetBoxSlotsManager BoxSlotsManager { get; init; }

    public required LinkThemeData Theme { get; init; }

    /// <summary>Takes the robots along in the end.</summary>
    public required LinkWumble Wumble { get; init; }

    public IReadOnlyList<Magnet> Magnets => magnets;

    public Action? OnAllMagnetsInSlots { get; set; }

    /// <summary>How many are robots by now.</summary>
    public Action<int>? OnMagnetConnected { get; set; }

    public Action? OnCelebrationFinished { get; set; }

    /// <summary>
    /// Worked out anew at each use, so it follows what can be dragged at that moment.
    /// </summary>
    private IEnumerable<Magnet> OpenMagnets => magnets.Where(static magnet => magnet is { IsConnected: false, Boxes: { Top.IsInteractive: true, Bottom.IsInteractive: true } });

    /// <summary>While the scene is built, so that all pictures are ready when it opens.</summary>
    public static LinkingPart Add(Node parent, LinkThemeData theme, IReadOnlyList<MagnetIconsData> iconPairs, LinkWumble wumble)
    {
        var node = parent.Add("Part");
        node.Active = false;
        var part = parent.Add(new LinkingPart
        {
            PartObject = node,
            Theme = theme,
            Wumble = wumble,
            BoxSlotsManager = new(Columns(iconPairs.Count), TopRowY, BottomRowY),
            Reminder = new(ActivityName.LogicLink_Easy, "Reminder"),
        });
        // Needs BoxSlotsManager and Theme, so it can only come after the part has been made.
        part.CreateMagnets(node, iconPairs);
        return part;
    }

    /// <summary>Each open box to all in the other row: that is how one errs.</summary>
    public override void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        var open = magnets.Where(static magnet => !magnet.IsConnected).ToList();
        foreach (var box in open.SelectMany(static magnet => (MagnetBox[])[magnet.Boxes.Top, magnet.Boxes.Bottom]).Where(static box => box is { IsIdle: true, IsInteractive: true }))
        {
            // Includes the box's own partner, so right moves are offered too. Three open magnets
            // with all boxes at rest give 6 * 3 = 18 drags.
            foreach (var other in open)
                touches.Add(RobotTouch.Drag(box.Node, other.Boxes.TryGetAnchoredBox(box).Node));
        }
    }

    protected override IEnumerator<Wait?> Tell()
    {
        // All start places are set before any box moves.
        foreach (var magnet in magnets)
            magnet.SetBoxesStartPositions((Theme.TopRowSpawnDirection, Theme.BottomRowSpawnDirection), MainCam.WideView);
        MoveMagnetBoxesToSlots();
        yield return Wait.Until(() => magnetsConnected == magnets.Count);
        yield return Wait.For(StartCelebration());
        yield return Wait.For(HideRobots());
    }

    protected override IEnumerable<Chore> FindChores()
    {
        foreach (var magnet in OpenMagnets)
        {
            var (top, bottom) = (magnet.Boxes.Top.Node, magnet.Boxes.Bottom.Node);
            // Both ways round, as either box may be dragged to the other.
            yield return new(bottom, top);
            yield return new(top, bottom);
        }
    }

    /// <summary>
    /// Has room for up to four pairs: a fifth would find no free slot. RobotSize must be changed
    /// along with it. With four, columns are 3.6 apart, and two half widths of 6.4 * 0.72 * 0.34
    /// make about 3.13, so neighbours don't touch.
    /// </summary>
    private static float[] Columns(int count) => count switch
    {
        2 => [-3.1f, 3.1f],
        3 => [-4.7f, 0, 4.7f],
        _ => [-5.4f, -1.8f, 1.8f, 5.4f],
    };

    private static float RobotSize(int count) => count switch
    {
        2 => 0.98f,
        3 => 0.86f,
        _ => 0.72f,
    };

    private void CreateMagnets(Node parent, IReadOnlyList<MagnetIconsData> iconPairs)
    {
        var random = Session.Random;
        var skins = Theme.RobotSkinPaths.Shuffled();
        for (var i = 0; i < iconPairs.Count; i++)
        {
            // Takes a skin by index from the shuffled list, so no place in it is used twice; the
            // theme needs at least as many skins as there are pairs.
            var magnet = Magnet.Add(parent, Theme, iconPairs[i], skins[i], RobotSize(iconPairs.Count));
            // The top slot is picked first, because the bottom one is chosen to lie away from it.
            // Both must be occupied before the next magnet picks, or two could get the same slot.
            var top = BoxSlotsManager.GetRandomFreeSlot(Direction.Up, random);
            magnet.SetOccupiedSlots(top, BoxSlotsManager.GetRandomFreeSlot(Direction.Down, random, partner: top));
            magnet.OnMagnetConnected = HandleMagnetConnected;
            magnet.IsHeldAgainstAnother = IsHeldAgainstAnother;
            magnets.Add(magnet);
        }
    }

    private void MoveMagnetBoxesToSlots()
    {
        // Shared by all the callbacks below, so only the last magnet to arrive reports.
        var arrived = 0;
        foreach (var magnet in magnets)
        {
            magnet.MoveBoxesToSlots(() =>
            {
                if (++arrived == magnets.Count)
                    OnAllMagnetsInSlots?.Invoke();
            });
        }
    }

    /// <summary>
    /// Counts first, so that progress and listeners see the new number, and clears the column
    /// before it tells them. The last call also ends the wait in Tell.
    /// </summary>
    private void HandleMagnetConnected(MagnetBoxSlot abandonedSlot, int anchoredSlotColumnIndex)
    {
        magnetsConnected++;
        BoxSlotsManager.RegisterConnection(abandonedSlot, anchoredSlotColumnIndex);
        // Without the cast, whole numbers would be divided and 1 of 4 would give 0 instead of
        // 0.25.
        Progress = magnetsConnected / (float)magnets.Count;
        OnMagnetConnected?.Invoke(magnetsConnected);
    }

    /// <summary>Where boxes stand close together, the nearest one counts.</summary>
    private bool IsHeldAgainstAnother(MagnetBox box)
    {
        // The distance starts as the limit and shrinks with each nearer box, so one further away
        // than ConnectionDistance is never taken. At equal distance the later magnet wins.
        var (nearest, distance) = ((Magnet?)null, Magnet.ConnectionDistance);
        foreach (var magnet in magnets)
        {
            var other = magnet.Boxes.TryGetAnchoredBox(box);
            if (magnet.IsConnected || box.DistanceTo(other) > distance)
                continue;
            (nearest, distance) = (magnet, box.DistanceTo(other));
        }
        // Null, when nothing is near, is not equal to false, so the answer is no. It is also no if
        // the nearest is the box's own partner, even when a wrong one is within reach too.
        return nearest?.Contains(box) == false;
    }

    private IEnumerator<Wait?> StartCelebration()
    {
        yield return Wait.Seconds(CelebrationDelay);
        PlayRobotsCelebration();
        yield return Wait.Seconds(CelebrationDuration);
        foreach (var magnet in magnets)
            magnet.PlayRobotIdleAnimation();
        // Called before Tell goes on to HideRobots. The Wumble must be pushing when HideDelay is
        // over, or the loop there ends at once and the robots stay where they are.
        OnCelebrationFinished?.Invoke();
    }

    private void PlayRobotsCelebration()
    {
        foreach (var magnet in magnets)
            magnet.PlayRobotHappyAnimation();
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/CelebrationSound"));
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, default);
    }

    /// <summary>The first is pushed by the Wumble, and each of them pushes the next. As soon as none is seen any more the next boxes may come.</summary>
    private IEnumerator<Wait?> HideRobots()
    {
        yield return Wait.Seconds(HideDelay);
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/MoveOutSound"));
        // From left to right, as the push is handed on in this order. The first is then also the
        // last to leave, so the loop has to watch only that one.
        var robots = magnets.OrderBy(static magnet => magnet.GetRobotWorldX()).Select(static magnet => magnet.Visuals.Robot).ToList();
        while (Wumble.IsPushing && robots[0].Node.X - robots[0].HalfWidth < MainCam.WideView.Right + ArmLength)
        {
            var front = Wumble.HandsX;
            foreach (var robot in robots)
            {
                // Moves a robot only if what is behind it has reached it. With hands at -3 and
                // half widths of 2, a robot at -4.7 goes to -1 and its front is 1; the next, at 0,
                // would overlap and goes to 3.
                if (robot.Node.X - robot.HalfWidth < front)
                    robot.RollTo(front + robot.HalfWidth);
                // Also set for a robot that wasn't moved, so that the next is measured against its
                // edge.
                front = robot.Node.X + robot.HalfWidth;
            }
            yield return null;
        }
    }
}
