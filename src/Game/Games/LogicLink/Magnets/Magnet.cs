namespace Activities.LogicLink;

/// <summary>Two boxes whose pictures belong together. When they meet, they are a robot.</summary>
public sealed class Magnet : Component
{
    private const int RobotOrder = 10;
    private const int SparkOrder = 9;

    /// <summary>Between the boxes' middles: they reach out for each other, and from the next one on they hold on.</summary>
    private const float ReachingDistance = 4.25f;
    public const float ConnectionDistance = 3.85f;

    private (MagnetBoxSlot Top, MagnetBoxSlot Bottom) occupiedSlots;

    private enum VisualState
    {
        Boxes = 0,
        Robot = 1,
    }

    public required MagnetBoxesController Boxes { get; init; }

    public required MagnetVisualController Visuals { get; init; }

    public bool IsConnected { get; private set; }

    /// <summary>The slot that the dragged box has left, and the column in which the robot stands.</summary>
    public Action<MagnetBoxSlot, int>? OnMagnetConnected { get; set; }

    /// <summary>Another picture is nearer to this box than its partner.</summary>
    public required Func<MagnetBox, bool> IsHeldAgainstAnother { get; set; }

    public static Magnet Add(Node parent, LinkThemeData theme, MagnetIconsData icons, string robotSkin, float robotSize)
    {
        var node = parent.Add("Magnet");
        var near = NearConnection.Add(node, SparkOrder);
        var top = MagnetBox.Add(node, theme.TopBox, icons.TopIcon);
        var bottom = MagnetBox.Add(node, theme.BottomBox, icons.BottomIcon);
        var magnet = node.Add(new Magnet
        {
            Boxes = new(top, bottom),
            Visuals = new()
            {
                TopClaw = MagnetClaw.Add(node, theme.TopBox, top.Node),
                BottomClaw = MagnetClaw.Add(node, theme.BottomBox, bottom.Node),
                NearConnection = near,
                Robot = MagnetRobot.Add(node, robotSkin, icons, robotSize, RobotOrder),
            },
            IsHeldAgainstAnother = static _ => false,
        });
        magnet.SetVisualState(VisualState.Boxes);
        return magnet;
    }

    public bool Contains(MagnetBox box) => box == Boxes.Top || box == Boxes.Bottom;

    public void SetOccupiedSlots(MagnetBoxSlot top, MagnetBoxSlot bottom)
    {
        occupiedSlots = (top, bottom);
        top.SetOccupant(this);
        bottom.SetOccupant(this);
    }

    /// <summary>Outside the view, from where they come in.</summary>
    public void SetBoxesStartPositions((Direction Top, Direction Bottom) spawnDirections, Rect view) => Boxes.SetStartPositions(spawnDirections, occupiedSlots, view);

    public void MoveBoxesToSlots(Action onComplete) => Boxes.MoveBoxesToSlots(occupiedSlots, onComplete);

    /// <summary>Makes room for a robot.</summary>
    public void EvictBoxToNewSlot(Direction row, MagnetBoxSlot newSlot)
    {
        if (row == Direction.Up)
            occupiedSlots.Top = newSlot;
        else
            occupiedSlots.Bottom = newSlot;
        Visuals.TryStartBoxClawAudioSequence();
        Boxes.EvictBoxToNewSlot(row, newSlot, Visuals.StopBoxClawAudioSequence);
    }

    /// <summary>The nearer a dragged box is to its partner, the further their necks stretch out.</summary>
    public void Reach(MagnetBox box)
    {
        var partner = Boxes.TryGetAnchoredBox(box);
        var distance = box.DistanceTo(partner);
        var reach = Math.Clamp((ReachingDistance - distance) / (ReachingDistance - ConnectionDistance), 0, 1);
        box.Neck.ReachFor(partner.Neck.Node.WorldPosition, reach);
        partner.Neck.ReachFor(box.Neck.Node.WorldPosition, reach);
        if (distance <= ConnectionDistance)
            Visuals.PlayNearConnectionParticles(box.Neck, partner.Neck, Math.Clamp((ConnectionDistance + 1 - distance) / 2, 0.3f, 1));
        else
            Visuals.StopNearConnectionParticles();
    }

    /// <summary>A box was let go.</summary>
    /// <returns>It has found its partner: they are a robot, and it doesn't return.</returns>
    public bool TryConnect(MagnetBox box)
    {
        var partner = Boxes.TryGetAnchoredBox(box);
        Visuals.StopNearConnectionParticles();
        partner.Neck.ReachFor(default, 0);
        if (IsConnected || box.DistanceTo(partner) > ConnectionDistance || IsHeldAgainstAnother(box))
            return false;
        IsConnected = true;
        partner.Settle(); // it may still be on its way, and the robot stands in its column
        Visuals.HideBoxClaw(partner.RowDirection);
        Visuals.PlayConnectionParticles((box.Node.WorldPosition + partner.Node.WorldPosition) / 2);
        SetVisualState(VisualState.Robot, partner);
        var (abandoned, anchored) = box == Boxes.Top ? occupiedSlots : (occupiedSlots.Bottom, occupiedSlots.Top);
        OnMagnetConnected?.Invoke(abandoned, anchored.ColumnIndex);
        return true;
    }

    public void PlayRobotIdleAnimation() => Visuals.Robot.PlayRandomIdleAnimation();

    public void PlayRobotHappyAnimation() => Visuals.Robot.PlayRandomHappyAnimation();

    public float GetRobotWorldX() => Visuals.Robot.Node.WorldPosition.X;

    /// <param name="anchoredBox">Where the robot stands.</param>
    private void SetVisualState(VisualState state, MagnetBox? anchoredBox = null)
    {
        Boxes.Top.Node.Active = Boxes.Bottom.Node.Active = state == VisualState.Boxes;
        if (anchoredBox == null)
            Visuals.DisableRobot();
        else
            Visuals.EnableRobot(anchoredBox.Node.Position.XY());
    }
}
