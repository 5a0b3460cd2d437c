/*
 * Builds one washer or dryer out of sprites and animates its door, button, drum and socks. Add
 * assembles the nodes and hands them to the component, and the stages then drive it: DoorOpen,
 * Invite while the pile is carried, DoorClose, ButtonOn, ButtonWork and at last Idle. ButtonWork
 * starts loops and a looping sound that don't end by themselves, so Idle has to follow it. Whether
 * socks hang over the lip depends on both isOpen and HasSocks, and a change of either has to pass
 * through HangOut.
 */
using Activities.Toolkit;
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>The washer or the dryer. Its own point is the middle of its upper edge, its measures are those of its drawing.</summary>
public sealed class Machine : Component
{
    public const int Order = 10;

    private const float Scale = 0.88f;
    private const float DrumTurnSeconds = 1.2f;
    private const float SwaySeconds = 0.8f;

    /// <summary>
    /// The endless motions of a working machine. ButtonWork fills the list, Idle stops and empties
    /// it.
    /// </summary>
    private readonly List<Tween> running = [];
    private Tween glowTween;
    private Tween lightTween;
    /// <summary>
    /// Both motions of the lip play through this one field, as door and socks may change in quick
    /// succession.
    /// </summary>
    private Tween hanging;
    private AudioObject? sound;
    private bool isOpen;

    public required MachineType MachineType { get; init; }

    /// <summary>On the drum, for all socks at once.</summary>
    public required SortObject_VuzaDadaraz SortObject { get; init; }

    public required Node Door { get; init; }

    public required Node OpenDoor { get; init; }

    public required Node Glow { get; init; }

    public required AnimatableButton Button { get; init; }

    public required SpriteRenderer ButtonPicture { get; init; }

    public required Node ButtonGlow { get; init; }

    public required AnimatedText_VuzaDadaraz Text { get; init; }

    public required DrumLoad Load { get; init; }

    /// <summary>Socks that hang out of the open door.</summary>
    public required Node OverLip { get; init; }

    /// <summary>Foam or warm air, before the socks.</summary>
    public required Node Weather { get; init; }

    /// <summary>
    /// There is no field behind it: the active state of the load's node is the answer. The sock
    /// pile sets it false when it is taken out and true when it lies in the drum, and the setter
    /// lets the lip follow.
    /// </summary>
    public bool HasSocks
    {
        get => Load.Node.Active;
        set
        {
            Load.Node.Active = value;
            HangOut();
        }
    }

    private bool IsWasher => MachineType == MachineType.Washer;

    public static Machine Add(Node room, MachineType machineType, Vector2 at)
    {
        var isWasher = machineType == MachineType.Washer;
        var node = room.Add(isWasher ? "Washer" : "Dryer", at.WithZ(0));
        node.Scale = new(Scale);
        node.Add("Shadow", Place(300, 704)).Add(new SpriteRenderer { Sprite = Wumbles.Art.Shadow, Size = new(7.4f, 0.64f), Order = Order - 1 });
        AddSprite(node, isWasher ? Washer : Dryer, 300, 356, Order);
        var glow = AddSprite(node, DoorGlow, 300, 412, Order + 1);
        glow.Scale = new(0.95f);
        glow.Active = false;
        // It belongs to the glow's node, which is inactive until Invite, so the front takes taps
        // while the machine invites.
        glow.Add(new CircleCollider { Radius = 2.2f });
        var front = glow.Add(new TouchButton { ClickSound = GenericSoundName.Pop01 }); // many tap what shines, and not the socks
        var drum = AddSprite(node, isWasher ? WasherDrum : DryerDrum, 300, 412, Order + 1);
        // It stays off until the sock pile is given this machine as its goal, and goes off again
        // once the pile is dropped.
        drum.Add(new CircleCollider { Radius = 2.9f, CatchesTouches = false, IsEnabled = false }); // the whole front counts
        var inDrum = node.Add("Place", Place(300, 412)); // it doesn't turn
        // The pile has size 1 wherever it lies, so its place carries the size. 0.8 / 0.88 is about
        // 0.91, and the machine's own 0.88 brings it back to 0.8.
        inDrum.Scale = new(SockPile_VuzaDadaraz.Size / Scale);
        var load = DrumLoad.Add(node, Place(300, 412), isWet: isWasher);
        var overLip = node.Add("OverLip", Place(300, 552));
        overLip.Add("Socks", new(0, 0.8f, 0)).Add(new SpriteRenderer { Sprite = PileLip, Order = Order + 3 });
        // Flat at first, as the door is shut. HangOut unfolds it downwards from the lip.
        overLip.Scale = new(1, 0, 1);
        // Set on the node itself, since HasSocks needs the machine, which is added further down.
        load.Node.Active = false;
        var weather = node.Add("Weather", Place(300, 412));
        if (isWasher)
            weather.AddParts(DrumSuds, Order + 3);
        else
            weather.Add(new SpriteRenderer { Sprite = DryerAir, Order = Order + 3 });
        weather.Active = false;
        // The drum of a closed door is seen through its glass.
        var door = node.Add("Door", Place(506, 412));
        // The node is the hinge at the right, and the picture's middle lies (100 - 300) / 100 = -2
        // from it. So scaling x to 0 folds the door towards its hinge.
        AddSprite(door, isWasher ? WasherDoor : DryerDoor, 100, 0, Order + 4);
        var open = node.Add("OpenDoor", Place(498, 412));
        // Here the middle lies 0.92 to the right of the hinge, so the open door unfolds away from
        // the drum.
        AddSprite(open, isWasher ? WasherDoorOpen : DryerDoorOpen, 392, 0, Order + 4);
        // No width: the open door is there but can't be seen until DoorOpen.
        open.Scale = new(0, 1, 1);
        // The full name is needed, as the plain one would mean this class's own property.
        var buttonGlow = AddSprite(node, Wumbles.Art.Games.VuzaDadaraz.ButtonGlow, 474, 95, Order + 4);
        buttonGlow.Active = false;
        var button = AddSprite(node, ButtonOff, 474, 95, Order + 5);
        button.Scale = new(0.86f);
        button.Add(new CircleCollider { Radius = 1.1f });
        var label = node.Add("Label", Place(385, 0)); // beside the bottle on its shelf
        AddSprite(label, isWasher ? LabelWasher : LabelDryer, 300, -93, DetergentBottle_VuzaDadaraz.Order + 2);
        var machine = node.Add(new Machine
        {
            MachineType = machineType,
            SortObject = drum.Add(new SortObject_VuzaDadaraz { SortTransforms = [inDrum] }),
            Door = door,
            OpenDoor = open,
            Glow = glow,
            Button = button.Add(new TouchButton { IsInteractive = false, ClickSound = GenericSoundName.None }),
            ButtonPicture = button.Get<SpriteRenderer>()!,
            ButtonGlow = buttonGlow,
            Text = label.Add(new AnimatedText_VuzaDadaraz()),
            Load = load,
            OverLip = overLip,
            Weather = weather,
        });
        // A tap on the shining front just makes the machine bounce.
        front.OnClick += machine.Thud;
        return machine;
    }

    /// <summary>What is inside flops out.</summary>
    public void DoorOpen()
    {
        (IsWasher ? SoundType_VuzaDadaraz.WashingOpenWashingMachine : SoundType_VuzaDadaraz.DryingOpenDryer).PlayClip();
        // One after the other: the shut door folds away in 0.15 s, and then the open one unfolds.
        Motion.Sequence(Door.ScaleTo(new Vector3(0, 1, 1), 0.15f, Ease.InSine), OpenDoor.ScaleTo(1, 0.2f, Ease.OutBack)).Play();
        // Before HangOut, which reads it.
        isOpen = true;
        HangOut();
        OverLip.PunchAngles(new(0, 0, 6), 1, 2).Play(0.3f);
    }

    /// <summary>
    /// The socks are drawn in within 0.1 s, while the open door takes 0.15 s to fold, so they are
    /// gone before the door shuts. The thud comes when it has shut.
    /// </summary>
    public void DoorClose()
    {
        (IsWasher ? SoundType_VuzaDadaraz.WashingCloseWashingMachine : SoundType_VuzaDadaraz.DryingCloseDryer).PlayClip();
        isOpen = false;
        HangOut();
        Motion.Sequence(OpenDoor.ScaleTo(new Vector3(0, 1, 1), 0.15f, Ease.InSine), Door.ScaleTo(1, 0.2f, Ease.OutBack)).Play(Thud);
    }

    /// <summary>"Here": while the socks are to be brought. It beats while somebody carries them.</summary>
    public void Invite(bool isInviting, bool isCarrying = false)
    {
        // Called again at each start and end of a drag, so the old beat is stopped before a new
        // one may begin. Without that, two loops would pull at the same scale.
        Glow.Active = isInviting;
        glowTween.Stop();
        if (isCarrying)
            glowTween = Glow.ScaleTo(1.03f, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    /// <summary>It shines: press it.</summary>
    public void ButtonOn()
    {
        (IsWasher ? SoundType_VuzaDadaraz.WashingTurningWashingMachineOn : SoundType_VuzaDadaraz.DryingTurnDryerOn).PlayClip();
        // The full name again, since the plain one is this method.
        ButtonPicture.Sprite = Wumbles.Art.Games.VuzaDadaraz.ButtonOn;
        ButtonGlow.Active = true;
        lightTween = ButtonGlow.ScaleTo(1.08f, 0.35f, Ease.InOutSine).Loop(Cycle.Yoyo);
        Button.IsInteractive = true;
    }

    /// <summary>
    /// The answer to the press that ButtonOn asked for. The button is locked first, so that a
    /// second tap can't add a second set of loops.
    /// </summary>
    public void ButtonWork()
    {
        Button.IsInteractive = false;
        lightTween.Stop();
        ButtonGlow.Active = false;
        ButtonPicture.Sprite = ButtonPressed;
        Weather.Active = Load.IsTurning = true;
        // Linear, so that one turn runs into the next without a halt. The pile's place is beside
        // the drum and not in it, and stays upright.
        running.Add(SortObject.Node.TurnTo(-360, DrumTurnSeconds, Ease.Linear).Loop());
        running.Add(Node.MoveXTo(Node.X + 0.03f, 0.06f, Ease.InOutSine).Loop(Cycle.Yoyo));
        if (IsWasher)
        {
            ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, Node.WorldPosition);
            // These named parts come with the suds, which Add gives to the washer alone. The
            // dryer's air is a single picture and turns as a whole.
            running.Add(Weather.Part("water").TurnTo(5, SwaySeconds, Ease.InOutSine).Loop(Cycle.Yoyo));
            running.Add(Weather.Part("heap").TurnTo(-5, SwaySeconds, Ease.InOutSine).Loop(Cycle.Yoyo));
            running.Add(Weather.Part("drops").MoveYTo(Weather.Part("drops").Y - 0.3f, SwaySeconds, Ease.InQuad).Loop());
        }
        else
        {
            running.Add(Weather.TurnTo(360, SwaySeconds, Ease.Linear).Loop());
        }
        // Kept, so that Idle can fade it out.
        sound = (IsWasher ? SoundType_VuzaDadaraz.WashingMachineActive : SoundType_VuzaDadaraz.DryingDryerActive).PlayLoopingClip();
    }

    /// <summary>
    /// Undoes ButtonWork: loops, weather, drum load, button picture and sound. The thud comes last,
    /// when the shaking has been stopped.
    /// </summary>
    public void Idle()
    {
        foreach (var motion in running)
            motion.Stop();
        running.Clear();
        Weather.Active = Load.IsTurning = false;
        ButtonPicture.Sprite = ButtonOff;
        sound?.StopSound(0.3f);
        (IsWasher ? SoundType_VuzaDadaraz.WashingFinished : SoundType_VuzaDadaraz.DryingDryerFinished).PlayClip();
        Thud();
    }

    /// <summary>
    /// Socks hang out if the door is open and the drum is full. An empty dryer that opens shows
    /// none, but once the pile lands HasSocks calls this again and they drop over the lip. The
    /// pause of 0.15 s lets the shut door fold away first.
    /// </summary>
    private void HangOut()
    {
        if (isOpen && HasSocks)
            Motion.Sequence(Motion.Pause(0.15f), OverLip.ScaleTo(1, 0.3f, Ease.OutBounce)).Play(ref hanging);
        else
            OverLip.ScaleTo(new Vector3(1, 0, 1), 0.1f, Ease.InSine).Play(ref hanging);
    }

    private void Thud() => Node.PunchPosition(new(0, 0.06f, 0), 0.3f, 6).Play();

    /// <summary>
    /// From the drawing's pixels to units: x = 300 is the middle, y = 0 the upper edge, y counts
    /// downwards, and 100 pixels are one unit. Place(506, 412) gives (2.06, -4.12, 0).
    /// </summary>
    private static Vector3 Place(float x, float y) => new((x - 300) / 100, -y / 100, 0);

    /// <summary>
    /// The place is relative to the parent, so x = 300, y = 0 is the parent's own point.
    /// </summary>
    private static Node AddSprite(Node parent, DrawingName drawing, float x, float y, int order)
    {
        var node = parent.Add($"{drawing}", Place(x, y));
        node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
        return node;
    }
}
