namespace Activities.LogicLink;

/// <summary>Two boxes whose pictures belong together. When they meet, they are a robot.</summary>
public sealed class Magnet : Component
{
    private const int TopClawOrder = 4;
    private const int BottomClawOrder = 0;
    private const int RobotOrder = 10;
    private const int SparkOrder = 9;

    /// <summary>Between the boxes' middles: they reach out for each other, and from the next one on they hold on.</summary>
    private const float ReachingDistance = 4.25f;
    public const float ConnectionDistance = 3.85f;
    private const float MeetSeconds = 0.14f;
    private const float LookSeconds = 0.4f; // at both pictures
    private const float MeetingDistance = 3.3f; // one above the other, with their necks between them
    private const float ClapSeconds = 0.1f;
    private const float KnockSeconds = 0.1f;
    private const float BoundsPadding = 6;
    private const float RobotZPosition = -1;

    private readonly MachineSound clawSound = new("Claw");
    private MagnetBoxSlot topSlot = null!;
    private MagnetBoxSlot bottomSlot = null!;

    public required MagnetIconsData Icons { get; init; }

    public required string RobotSkin { get; init; }

    public required MagnetBox TopBox { get; init; }

    public required MagnetBox BottomBox { get; init; }

    public required MagnetRobot Robot { get; init; }

    public required NearConnection NearConnection { get; init; }

    public bool IsConnected { get; private set; }

    /// <summary>Its boxes stretch out their necks for each other.</summary>
    public bool IsReaching { get; private set; }

    /// <summary>The slot that the dragged box has left, and the column in which the robot stands.</summary>
    public Action<MagnetBoxSlot, int>? OnMagnetConnected { get; set; }

    /// <summary>Another picture is nearer to this box than its partner.</summary>
    public required Func<MagnetBox, bool> IsHeldAgainstAnother { get; set; }

    /// <summary>A box was let go, but not at its partner.</summary>
    public Action<MagnetBox>? OnBoxReturned { get; set; }

    public static Magnet Add(Node parent, LinkThemeData theme, MagnetIconsData icons, string robotSkin, float robotSize)
    {
        var node = parent.Add("Magnet");
        var near = NearConnection.Add(node, SparkOrder);
        var top = MagnetBox.Add(node, Direction.Up, Art.Games.LogicLink.BoxTomato, Art.Games.LogicLink.NeckTomato, icons.TopIcon, icons.Amount, TopClawOrder);
        var bottom = MagnetBox.Add(node, Direction.Down, theme.BottomBox, theme.BottomNeck, icons.BottomIcon, icons.Amount, BottomClawOrder);
        return node.Add(new Magnet
        {
            Icons = icons,
            RobotSkin = robotSkin,
            TopBox = top,
            BottomBox = bottom,
            Robot = MagnetRobot.Add(node, robotSkin, icons, robotSize, RobotOrder),
            NearConnection = near,
            IsHeldAgainstAnother = static _ => false,
        });
    }

    /// <summary>Each of two pictures gives as many knocks as it holds, so that one hears the difference.</summary>
    public static IEnumerator<Wait?> Compare(MagnetBox first, MagnetBox second)
    {
        foreach (var box in (MagnetBox[])[first, second])
        {
            for (var i = 0; i < box.Amount; i++)
            {
                box.Knock();
                yield return Wait.Seconds(KnockSeconds);
            }
            yield return Wait.Seconds(3 * KnockSeconds);
        }
    }

    public bool Contains(MagnetBox box) => box == TopBox || box == BottomBox;

    public void SetOccupiedSlots(MagnetBoxSlot top, MagnetBoxSlot bottom)
    {
        (topSlot, bottomSlot) = (top, bottom);
        top.OccupyingMagnet = bottom.OccupyingMagnet = this;
    }

    /// <summary>Outside the view, from where they come in.</summary>
    public void SetBoxesStartPositions(Direction topSpawnDirection, Direction bottomSpawnDirection, Rect view)
    {
        TopBox.Node.Position = GetStartPositionForDirection(topSlot.Position, topSpawnDirection, view);
        BottomBox.Node.Position = GetStartPositionForDirection(bottomSlot.Position, bottomSpawnDirection, view);
    }

    public void MoveBoxesToSlots(Action onComplete)
    {
        var arrived = 0;
        TopBox.MoveBoxToTargetPosition(topSlot.Position, Count);
        BottomBox.MoveBoxToTargetPosition(bottomSlot.Position, Count);

        void Count()
        {
            if (++arrived == 2)
                onComplete();
        }
    }

    /// <summary>Makes room for a robot.</summary>
    public void EvictBoxToNewSlot(Direction row, MagnetBoxSlot newSlot)
    {
        if (row == Direction.Up)
            topSlot = newSlot;
        else
            bottomSlot = newSlot;
        clawSound.Start();
        var box = BoxOf(row);
        box.MoveBoxToTargetPosition(newSlot.Position, () =>
        {
            clawSound.Stop();
            box.HopPicture();
        });
    }

    protected override void OnCreated()
    {
        foreach (var box in (ReadOnlySpan<MagnetBox>)[TopBox, BottomBox])
        {
            box.Moved = Reach;
            box.IsAtPartner = IsAtPartner;
            box.Released = TryConnect;
        }
    }

    private static Vector3 GetStartPositionForDirection(Vector2 slot, Direction direction, Rect view) => direction switch
    {
        Direction.Left => new(slot.X + view.X - BoundsPadding, slot.Y, 0),
        Direction.Right => new(slot.X + view.Right + BoundsPadding, slot.Y, 0),
        _ => slot.WithZ(0),
    };

    private MagnetBox BoxOf(Direction row) => row == Direction.Up ? TopBox : BottomBox;

    private MagnetBox TryGetAnchoredBox(MagnetBox box) => box == TopBox ? BottomBox : TopBox;

    private void Reach(MagnetBox box)
    {
        var partner = TryGetAnchoredBox(box);
        var distance = box.DistanceTo(partner);
        IsReaching = distance < ReachingDistance;
        var reach = Math.Clamp((ReachingDistance - distance) / (ReachingDistance - ConnectionDistance), 0, 1);
        box.Neck.ReachFor(partner.Neck.Node.WorldPosition, reach);
        partner.Neck.ReachFor(box.Neck.Node.WorldPosition, reach);
        var strength = distance <= ConnectionDistance ? Math.Clamp((ConnectionDistance + 1 - distance) / 2, 0.3f, 1) : 0;
        NearConnection.Show((box.Neck.TipPosition + partner.Neck.TipPosition) / 2, strength);
    }

    private bool IsAtPartner(MagnetBox box) => !IsConnected && box.DistanceTo(TryGetAnchoredBox(box)) <= ConnectionDistance && !IsHeldAgainstAnother(box);

    private bool TryConnect(MagnetBox box)
    {
        var partner = TryGetAnchoredBox(box);
        IsReaching = false;
        NearConnection.Show(default, 0);
        partner.Neck.ReachFor(default, 0);
        if (!IsAtPartner(box))
        {
            OnBoxReturned?.Invoke(box);
            return false;
        }
        IsConnected = true;
        partner.Settle(); // it may still be sliding aside for another robot
        TopBox.Retire();
        BottomBox.Retire();
        partner.Claw.Hide();
        Run(Clap(box, partner));
        var (abandoned, anchored) = box == TopBox ? (topSlot, bottomSlot) : (bottomSlot, topSlot);
        OnMagnetConnected?.Invoke(abandoned, anchored.ColumnIndex);
        return true;
    }

    // Neck to neck, so that both pictures are seen once more. Then they are one.
    private IEnumerator<Wait?> Clap(MagnetBox box, MagnetBox anchored)
    {
        var side = box == TopBox ? 1 : -1;
        var (goal, neckToNeck) = (anchored.Node.Position with { Z = RobotZPosition }, new Vector3(0, side * MeetingDistance, 0));
        anchored.Node.Position = goal;
        box.Neck.ReachFor(default, 0);
        box.Node.MoveTo(goal + neckToNeck, MeetSeconds, Ease.OutBack).Play();
        yield return Wait.Seconds(MeetSeconds);
        AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/ConnectionSound"));
        ParticlesPlayer.PlayParticlesSimple(LinkEffects.Connection, anchored.Node.WorldPosition + neckToNeck / 2);
        TopBox.Beckon();
        BottomBox.Beckon();
        yield return Wait.Seconds(LookSeconds);
        box.Node.MoveTo(goal, ClapSeconds, Ease.InQuad).Play();
        yield return Wait.Seconds(ClapSeconds);
        TopBox.Node.Active = BottomBox.Node.Active = false;
        Robot.Enable(goal.XY());
    }
}
