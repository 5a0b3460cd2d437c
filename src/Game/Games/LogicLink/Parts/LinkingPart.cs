using Wumbles.Engine.Testing;

namespace Activities.LogicLink;

/// <summary>Some magnets slide in; when all are robots, they dance and are pushed out.</summary>
public sealed class LinkingPart : ActivityPartBase<LogicLinkPartName>, IOffersTouches
{
    private const float TopRowY = 2;
    private const float BottomRowY = -2.39f;
    private const float SmallRobots = 0.8f; // four must fit side by side
    private const float LargeRobots = 0.98f;
    private const float CelebrationDelay = 1.25f;
    private const float CelebrationDuration = 2;
    private const float HideDelay = 0.26f;
    private const float WrongPartnerDistance = 3.2f;
    private const float BeyondView = 3;

    private readonly List<Magnet> magnets = [];
    private int magnetsConnected;

    public required MagnetBoxSlotsManager BoxSlotsManager { get; init; }

    public required LinkThemeData Theme { get; init; }

    /// <summary>Comes from the left and takes the robots along.</summary>
    public required LinkWumble Pusher { get; init; }

    /// <summary>Looks on meanwhile.</summary>
    public required LinkSpectator Spectator { get; init; }

    public IReadOnlyList<Magnet> Magnets => magnets;

    public Action? OnAllMagnetsInSlots { get; set; }

    /// <summary>How many are robots by now.</summary>
    public Action<int>? OnMagnetConnected { get; set; }

    public Action? OnCelebrationFinished { get; set; }

    /// <summary>While the scene is built, so that all pictures are ready when it opens.</summary>
    public static LinkingPart Add(Node parent, LinkThemeData theme, IReadOnlyList<MagnetIconsData> iconPairs, LinkWumble pusher, LinkSpectator spectator)
    {
        var node = parent.Add("Part");
        node.Active = false;
        var part = parent.Add(new LinkingPart { PartObject = node, Theme = theme, Pusher = pusher, Spectator = spectator, BoxSlotsManager = new(Columns(iconPairs.Count), TopRowY, BottomRowY) });
        part.CreateMagnets(node, iconPairs);
        part.Hint = new() { Target = () => part.NextMagnet?.BottomBox.Node, Goal = () => part.NextMagnet?.TopBox.Node };
        return part;
    }

    public override void Begin(Action<ActivityPartBase<LogicLinkPartName>> onPartCompleted)
    {
        foreach (var magnet in magnets)
            magnet.SetBoxesStartPositions(Theme.TopRowSpawnDirection, Theme.BottomRowSpawnDirection, MainCam.WideView);
        base.Begin(onPartCompleted);
        Spectator.Come(Columns(magnets.Count)[0]);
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

    private Magnet? NextMagnet => magnets.FirstOrDefault(magnet => magnet is { IsConnected: false, TopBox.IsInteractive: true, BottomBox.IsInteractive: true });

    private static float[] Columns(int count) => count switch
    {
        1 => [0],
        2 => [-3.2f, 3.2f],
        3 => [-5.6f, 0, 5.6f],
        _ => [-6.6f, -2.2f, 2.2f, 6.6f],
    };

    private void CreateMagnets(Node parent, IReadOnlyList<MagnetIconsData> iconPairs)
    {
        var random = Session.Random;
        var skins = Theme.RobotSkins.Shuffled();
        for (var i = 0; i < iconPairs.Count; i++)
        {
            var magnet = Magnet.Add(parent, Theme, iconPairs[i], skins[i], iconPairs.Count > 3 ? SmallRobots : LargeRobots);
            var top = BoxSlotsManager.GetRandomFreeSlot(Direction.Up, random);
            magnet.SetOccupiedSlots(top, BoxSlotsManager.GetRandomFreeSlot(Direction.Down, random, besides: top.ColumnIndex));
            magnet.OnMagnetConnected = HandleMagnetConnected;
            magnet.OnBoxReturned = HandleBoxReturned;
            magnets.Add(magnet);
        }
    }

    private void HandleMagnetConnected(MagnetBoxSlot abandonedSlot, int anchoredSlotColumnIndex)
    {
        magnetsConnected++;
        Hint.NoteProgress();
        Spectator.React(magnetsConnected == magnets.Count ? NPCResponseType.Success : NPCResponseType.GoodChoice);
        BoxSlotsManager.RegisterConnection(abandonedSlot, anchoredSlotColumnIndex);
        Progress = magnetsConnected / (float)magnets.Count;
        OnMagnetConnected?.Invoke(magnetsConnected);
        if (magnetsConnected == magnets.Count)
            Run(Celebrate());
    }

    /// <summary>Dropped somewhere it is only forgotten; held against a wrong picture it is a mistake.</summary>
    private void HandleBoxReturned(MagnetBox box)
    {
        var place = box.Node.Position.XY();
        if (!magnets.Any(magnet => !magnet.IsConnected && Vector2.Distance(Opposite(magnet).Node.Position.XY(), place) < WrongPartnerDistance))
            return;
        MistakesCount++;
        Spectator.React(NPCResponseType.BadChoice);
        NarrationRequests.GiveNegativeFeedback();

        MagnetBox Opposite(Magnet magnet) => box.RowDirection == Direction.Up ? magnet.BottomBox : magnet.TopBox;
    }

    private IEnumerator<Wait?> Celebrate()
    {
        yield return Yielder.WaitForSeconds(CelebrationDelay);
        foreach (var magnet in magnets)
            magnet.Robot.PlayRandomHappyAnimation();
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/CelebrationSound"));
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, default);
        yield return Yielder.WaitForSeconds(CelebrationDuration);
        foreach (var magnet in magnets)
            magnet.Robot.PlayRandomIdleAnimation();
        Spectator.Leave();
        OnCelebrationFinished?.Invoke();
        yield return Yielder.WaitForSeconds(HideDelay);
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/MoveOutSound"));
        yield return Wait.For(RollOut());
        Complete();
    }

    /// <summary>The first is pushed by the Wumble, and each of them pushes the next.</summary>
    private IEnumerator<Wait?> RollOut()
    {
        var robots = magnets.Select(magnet => magnet.Robot).OrderBy(robot => robot.Node.X).ToList();
        while (robots[0].Node.X < MainCam.WideView.Right + BeyondView)
        {
            var front = Pusher.HandsX;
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
