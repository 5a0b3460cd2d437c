using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>The washer or the dryer. Its own point is the middle of its upper edge, its measures are those of its drawing.</summary>
public sealed class Machine : Component
{
    private const float Scale = 0.88f;
    private const float DrumTurnSeconds = 1.2f;
    private const int Order = 10;

    private Tween shakeTween;
    private Tween drumTween;
    private Tween glowTween;
    private Tween lightTween;
    private AudioObject? sound;

    public required bool IsWasher { get; init; }

    public required Node Drum { get; init; }

    public required Node Door { get; init; }

    public required Node OpenDoor { get; init; }

    public required Node Glow { get; init; }

    public required AnimatableButton Button { get; init; }

    public required SpriteRenderer ButtonPicture { get; init; }

    public required Node ButtonGlow { get; init; }

    public required Node Label { get; init; }

    /// <summary>The socks that turn inside.</summary>
    public required Node Inside { get; init; }

    public static Machine Add(Node room, bool isWasher, Vector2 at)
    {
        var node = room.Add(isWasher ? "Washer" : "Dryer", at.WithZ(0));
        node.Scale = new(Scale);
        AddSprite(node, isWasher ? Washer : Dryer, 300, 356, Order);
        var glow = AddSprite(node, DoorGlow, 300, 412, Order + 1);
        glow.Scale = new(0.95f);
        glow.Active = false;
        var drum = AddSprite(node, isWasher ? WasherDrum : DryerDrum, 300, 412, Order + 1);
        var inside = AddSprite(node, PileCarriedWet, 300, 412, Order + 2);
        inside.Scale = new(0.56f);
        inside.Active = false;
        var weather = AddSprite(node, isWasher ? WasherWater : DryerAir, 300, 412, Order + 3);
        weather.TurnTo(isWasher ? 5 : 360, isWasher ? 1.1f : 0.8f, isWasher ? Ease.InOutSine : Ease.Linear).Loop(isWasher ? Cycle.Yoyo : Cycle.Restart);
        weather.Active = false;
        var door = node.Add("Door", Place(506, 412));
        AddSprite(door, isWasher ? WasherDoor : DryerDoor, 100, 0, Order + 4);
        var open = node.Add("OpenDoor", Place(498, 412));
        AddSprite(open, isWasher ? WasherDoorOpen : DryerDoorOpen, 392, 0, Order + 4);
        open.Scale = new(0, 1, 1);
        var buttonGlow = AddSprite(node, Wumbles.Art.Games.VuzaDadaraz.ButtonGlow, 474, 95, Order + 4);
        buttonGlow.Active = false;
        var button = AddSprite(node, ButtonOff, 474, 95, Order + 5);
        button.Scale = new(0.86f);
        button.Add(new CircleCollider { Size = 1.1f });
        var label = node.Add("Label", Place(300, 0));
        AddSprite(label, isWasher ? LabelWasher : LabelDryer, 300, -93, Order + 5);
        label.Scale = Vector3.Zero;
        // The drum of a closed door is seen through its glass.
        return node.Add(new Machine
        {
            IsWasher = isWasher,
            Drum = drum,
            Door = door,
            OpenDoor = open,
            Glow = glow,
            Button = button.Add(new AnimatableButton { IsInteractive = false, ClickSound = GenericSoundName.None }),
            ButtonPicture = button.Get<SpriteRenderer>()!,
            ButtonGlow = buttonGlow,
            Label = label,
            Inside = inside,
            Weather = weather,
        });
    }

    public required Node Weather { get; init; }

    public void Open()
    {
        LaundrySounds.Play(IsWasher ? "WashingOpenWashingMachine" : "DryingOpenDryer");
        Motion.Sequence(Door.ScaleTo(new Vector3(0, 1, 1), 0.15f, Ease.InSine), OpenDoor.ScaleTo(1, 0.2f, Ease.OutBack)).Play();
    }

    public void Close()
    {
        LaundrySounds.Play(IsWasher ? "WashingCloseWashingMachine" : "DryingCloseDryer");
        Motion.Sequence(OpenDoor.ScaleTo(new Vector3(0, 1, 1), 0.15f, Ease.InSine), Door.ScaleTo(1, 0.2f, Ease.OutBack)).Play(Thud);
    }

    /// <summary>"Here": while somebody carries the socks.</summary>
    public void Invite(bool isInviting)
    {
        Glow.Active = isInviting;
        glowTween.Stop();
        if (isInviting)
            glowTween = Glow.ScaleTo(1.03f, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    public void ShowLabel(bool isShown) => Label.ScaleTo(isShown ? 0.88f : 0, 0.25f, isShown ? Ease.OutBack : Ease.InBack).Play();

    public void LightButton()
    {
        LaundrySounds.Play(IsWasher ? "WashingTurningWashingMachineOn" : "DryingTurnDryerOn");
        ButtonPicture.Sprite = ButtonOn;
        ButtonGlow.Active = true;
        lightTween = ButtonGlow.ScaleTo(1.08f, 0.35f, Ease.InOutSine).Loop(Cycle.Yoyo);
        Button.IsInteractive = true;
    }

    public void Start()
    {
        Button.IsInteractive = false;
        lightTween.Stop();
        ButtonGlow.Active = false;
        ButtonPicture.Sprite = ButtonPressed;
        Weather.Active = true;
        if (IsWasher)
            ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, Node.WorldPosition);
        drumTween = Drum.TurnTo(-360, DrumTurnSeconds, Ease.Linear).Loop();
        insideTween = Inside.TurnTo(-360, 2 * DrumTurnSeconds, Ease.Linear).Loop();
        shakeTween = Node.MoveXTo(Node.X + 0.03f, 0.06f, Ease.InOutSine).Loop(Cycle.Yoyo);
        sound = LaundrySounds.Play(IsWasher ? "WashingMachineActive" : "DryingDryerActive", loop: true);
    }

    public void Stop()
    {
        shakeTween.Stop();
        drumTween.Stop();
        insideTween.Stop();
        Weather.Active = false;
        ButtonPicture.Sprite = ButtonOff;
        sound?.StopSound(0.3f);
        LaundrySounds.Play(IsWasher ? "WashingFinished" : "DryingDryerFinished");
        Thud();
    }

    private Tween insideTween;

    private void Thud() => Node.PunchPosition(new(0, 0.06f, 0), 0.3f, 6).Play();

    private static Vector3 Place(float x, float y) => new((x - 300) / 100, -y / 100, 0);

    private static Node AddSprite(Node parent, DrawingName drawing, float x, float y, int order)
    {
        var node = parent.Add($"{drawing}", Place(x, y));
        node.Add(new SpriteRenderer { Sprite = drawing, Order = order });
        return node;
    }
}
