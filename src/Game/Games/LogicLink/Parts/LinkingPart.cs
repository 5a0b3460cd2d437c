using Wumbles.Engine.Testing;

namespace Activities.LogicLink;

/// <summary>Some magnets slide in; when all are robots, they dance and are pushed out.</summary>
public sealed class LinkingPart : ActivityPartBase<LogicLinkPartName>, IOffersTouches
{
    private const float TopRowY = 2;
    private const float BottomRowY = -2.39f;
    private const float CelebrationDelay = 1.25f;
    private const float CelebrationDuration = 2;
    private const float HideDelay = 0.26f;
    private const float WrongPartnerDistance = 3.2f;
    private const float BoxesDelay = 0.3f; // until the Wumble is out of their way

    private readonly List<Magnet> magnets = [];
    private int magnetsConnected;

    public required MagnetBoxSlotsManager BoxSlotsManager { get; init; }

    public required LinkThemeData Theme { get; init; }

    /// <summary>Looks on, and takes the robots along in the end.</summary>
    public required LinkWumble Wumble { get; init; }

    public IReadOnlyList<Magnet> Magnets => magnets;

    public Action? OnAllMagnetsInSlots { get; set; }

    /// <summary>How many are robots by now.</summary>
    public Action<int>? OnMagnetConnected { get; set; }

    public Action? OnCelebrationFinished { get; set; }

    /// <summary>While the scene is built, so that all pictures are ready when it opens.</summary>
    public static LinkingPart Add(Node parent, LinkThemeData theme, IReadOnlyList<MagnetIconsData> iconPairs, LinkWumble wumble)
    {
        var node = parent.Add("Part");
        node.Active = false;
        var part = parent.Add(new LinkingPart { PartObject = node, Theme = theme, Wumble = wumble, BoxSlotsManager = new(Columns(iconPairs.Count), TopRowY, BottomRowY) });
        part.CreateMagnets(node, iconPairs);
        part.Hint = new() { Target = () => part.OpenMagnets.SelectMany(static magnet => (Node[])[magnet.BottomBox.Node, magnet.TopBox.Node]), Goal = part.PartnerOf };
        return part;
    }

    public override void Begin(Action<ActivityPartBase<LogicLinkPartName>> onPartCompleted)
    {
        foreach (var magnet in magnets)
            magnet.SetBoxesStartPositions(Theme.TopRowSpawnDirection, Theme.BottomRowSpawnDirection, MainCam.WideView);
        base.Begin(onPartCompleted);
        Wumble.Asked = PointOutNext;
        var delay = Wumble.IsOut ? 0 : BoxesDelay;
        Wumble.LeapOntoPodium();
        Run(MoveMagnetBoxesToSlots(delay));
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (!InProgress)
            return;
        var open = magnets.Where(magnet => !magnet.IsConnected).ToList();
        foreach (var box in open.SelectMany(magnet => (MagnetBox[])[magnet.TopBox, magnet.BottomBox]).Where(box => box is { IsIdle: true, IsInteractive: true }))
        {
            foreach (var other in open)
                touches.Add(RobotTouch.Drag(box.Node, (box.RowDirection == Direction.Up ? other.BottomBox : other.TopBox).Node));
        }
    }

    protected override void OnStep()
    {
        var isReaching = false;
        for (var i = 0; i < magnets.Count; i++)
            isReaching |= magnets[i].IsReaching;
        Wumble.IsExcited = isReaching;
    }

    private IEnumerable<Magnet> OpenMagnets => magnets.Where(static magnet => magnet is { IsConnected: false, TopBox.IsInteractive: true, BottomBox.IsInteractive: true });

    private Node PartnerOf(Node box)
    {
        var magnet = magnets.First(magnet => magnet.Contains(box.Get<MagnetBox>()!));
        return (magnet.TopBox.Node == box ? magnet.BottomBox : magnet.TopBox).Node;
    }

    // The podium with the Wumble stands to the left of them all.
    private static float[] Columns(int count) => count switch
    {
        2 => [-2.2f, 4],
        3 => [-3.4f, 1.3f, 6],
        _ => [-3.94f, -0.24f, 3.46f, 7.16f],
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
            var magnet = Magnet.Add(parent, Theme, iconPairs[i], skins[i], RobotSize(iconPairs.Count));
            var top = BoxSlotsManager.GetRandomFreeSlot(Direction.Up, random);
            magnet.SetOccupiedSlots(top, BoxSlotsManager.GetRandomFreeSlot(Direction.Down, random, partner: top));
            magnet.OnMagnetConnected = HandleMagnetConnected;
            magnet.OnBoxReturned = HandleBoxReturned;
            magnet.IsHeldAgainstAnother = IsHeldAgainstAnother;
            magnets.Add(magnet);
        }
    }

    private void HandleMagnetConnected(MagnetBoxSlot abandonedSlot, int anchoredSlotColumnIndex)
    {
        magnetsConnected++;
        Hint.NoteProgress();
        Wumble.React(magnetsConnected == magnets.Count ? NPCResponseType.Success : NPCResponseType.GoodChoice);
        BoxSlotsManager.RegisterConnection(abandonedSlot, anchoredSlotColumnIndex);
        Progress = magnetsConnected / (float)magnets.Count;
        OnMagnetConnected?.Invoke(magnetsConnected);
        if (magnetsConnected == magnets.Count)
            Run(StartCelebration());
    }

    /// <summary>Dropped somewhere it is only forgotten; held against a wrong picture it is a mistake.</summary>
    private void HandleBoxReturned(MagnetBox box)
    {
        if (HeldAgainst(box, WrongPartnerDistance) is not { } other || other.Contains(box))
            return;
        MistakesCount++;
        Wumble.React(NPCResponseType.BadChoice);
        NarrationRequests.GiveNegativeFeedback();
        if (other.Icons.Amount > 0)
            Run(Magnet.Compare(box, box.RowDirection == Direction.Up ? other.BottomBox : other.TopBox));
    }

    private bool IsHeldAgainstAnother(MagnetBox box) => HeldAgainst(box, Magnet.ConnectionDistance)?.Contains(box) == false;

    /// <returns>The open magnet whose box of the other row is nearest to this one, if any is near.</returns>
    private Magnet? HeldAgainst(MagnetBox box, float distance)
    {
        Magnet? nearest = null;
        foreach (var magnet in magnets)
        {
            var other = box.RowDirection == Direction.Up ? magnet.BottomBox : magnet.TopBox;
            if (magnet.IsConnected || box.DistanceTo(other) > distance)
                continue;
            (nearest, distance) = (magnet, box.DistanceTo(other));
        }
        return nearest;
    }

    private IEnumerator<Wait?> MoveMagnetBoxesToSlots(float delay)
    {
        yield return Wait.Seconds(delay);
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

    /// <summary>Who asks the Wumble is shown a box that can find its partner now.</summary>
    private void PointOutNext()
    {
        if (!InProgress || OpenMagnets.FirstOrDefault() is not { } magnet)
            return;
        Wumble.Point();
        magnet.TopBox.Beckon();
    }

    private IEnumerator<Wait?> StartCelebration()
    {
        yield return Wait.Seconds(CelebrationDelay);
        foreach (var magnet in magnets)
            magnet.Robot.PlayRandomHappyAnimation();
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/CelebrationSound"));
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, default);
        yield return Wait.Seconds(CelebrationDuration);
        foreach (var magnet in magnets)
            magnet.Robot.PlayRandomIdleAnimation();
        OnCelebrationFinished?.Invoke();
        yield return Wait.Seconds(HideDelay);
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/MoveOutSound"));
        yield return Wait.For(HideRobots());
        Complete();
    }

    /// <summary>The first is pushed by the Wumble, and each of them pushes the next.</summary>
    private IEnumerator<Wait?> HideRobots()
    {
        var robots = magnets.Select(magnet => magnet.Robot).OrderBy(robot => robot.Node.X).ToList();
        while (!Wumble.IsOut)
        {
            var front = Wumble.HandsX;
            foreach (var robot in robots)
            {
                if (robot.Node.X - robot.HalfWidth < front)
                    robot.RollTo(front + robot.HalfWidth);
                front = robot.Node.X + robot.HalfWidth;
            }
            yield return null;
        }
    }
}
