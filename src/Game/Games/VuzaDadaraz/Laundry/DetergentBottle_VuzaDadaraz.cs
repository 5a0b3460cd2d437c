using Activities.Toolkit;
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Waits on its shelf until a paw fetches it, then tips over the open drawer and pours when it is touched, or pulled. Its own point is the spout.</summary>
public sealed class DetergentBottle_VuzaDadaraz : TouchButton
{
    private const float OnShelf = 0.44f;
    private const float Pouring = 0.66f;
    private const float MoveSeconds = 0.5f;
    private const float PourSeconds = 2.6f;
    private const float TipAngle = 145;

    public const int Order = 40;

    /// <summary>Where a paw holds it, in the units of its body.</summary>
    public static readonly Vector2 Grip = new(0, -2.6f);

    private static readonly Vector3 shelf = new(5.18f, 4.34f, 0);

    private AudioObject? sound;
    private Tween swayTween;

    public required Node Body { get; init; }

    public required SpriteRenderer Picture { get; init; }

    public required Node Glow { get; init; }

    public required Node Stream { get; init; }

    public required Node Tray { get; init; }

    public required Node Soap { get; init; }

    public required Node Drawer { get; init; }

    /// <summary>Where a finger would touch it.</summary>
    public Node Middle => Glow;

    public bool IsPouring { get; private set; }

    public bool IsEmpty { get; private set; }

    public static DetergentBottle_VuzaDadaraz Add(Node room, Node washer)
    {
        var tray = washer.Add("Tray", new(-1.54f, -1.1f, 0));
        tray.Add(new SpriteRenderer { Sprite = WasherTray, Order = 14 });
        var soap = tray.Add("Soap");
        soap.Add(new SpriteRenderer { Sprite = WasherTraySoap, Order = 15, Alpha = 0 });
        tray.Active = false;
        var drawer = washer.Add("Drawer", new(-1.54f, -0.96f, 0));
        drawer.Add(new SpriteRenderer { Sprite = WasherDrawer, Order = 18 });

        var node = room.Add("Detergent", shelf);
        var stream = node.Add("Stream");
        stream.Add("Liquid", new(0, -1.46f, 0)).Add(new SpriteRenderer { Sprite = DetergentStream, Order = 16 });
        stream.Scale = new(0.56f, 0, 1);
        var body = node.Add("Body");
        body.Scale = new(OnShelf);
        var glow = body.Add("Glow", new(0.04f, -1.35f, 0));
        glow.Add(new SpriteRenderer { Sprite = BottleGlow, Order = Order - 2 });
        glow.Active = false;
        var picture = body.Add("Bottle", new(0.04f, -1.35f, 0)).Add(new SpriteRenderer { Sprite = Detergent, Order = Order });
        node.Add(new CircleCollider { Radius = 1.5f, Offset = new(0.5f, 0.8f) });
        return node.Add(new DetergentBottle_VuzaDadaraz { Body = body, Picture = picture, Glow = glow, Stream = stream, Tray = tray, Soap = soap, Drawer = drawer, IsInteractive = false, ClickSound = GenericSoundName.None });
    }

    public void ComeTo(Vector3 place)
    {
        Picture.Sprite = DetergentOpen;
        Drawer.MoveYTo(Drawer.Y - 0.58f, 0.3f, Ease.OutBack).Play();
        Tray.Active = true;
        Node.MoveWorldTo(place, MoveSeconds, Ease.InOutSine).Play(onDone: () => Glow.Active = true);
        Body.TurnTo(TipAngle, MoveSeconds, Ease.InOutSine).Play(onDone: () => swayTween = Body.TurnTo(TipAngle + 4, 0.7f, Ease.InOutSine).Loop(Cycle.Yoyo));
        Body.ScaleTo(Pouring, MoveSeconds, Ease.InOutSine).Play();
    }

    public override void Click()
    {
        base.Click();
        IsInteractive = false;
        IsPouring = true;
        Run(Pour());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        sound?.StopSound();
    }

    private IEnumerator<Wait?> Pour()
    {
        swayTween.Stop();
        Glow.Active = false;
        sound = SoundData_VuzaDadaraz.Play("WashingPourWashingDetergent", loop: true);
        Stream.ScaleTo(0.56f, 0.15f, Ease.OutSine).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, Tray.WorldPosition);
        Soap.Get<SpriteRenderer>()!.FadeTo(1, PourSeconds, Ease.Linear).Play();
        Body.PunchAngles(new(0, 0, 4), PourSeconds, 3, fades: false).Play();
        yield return Wait.Seconds(PourSeconds);
        sound?.StopSound(0.2f);
        Stream.ScaleTo(new Vector3(0.56f, 0, 1), 0.15f, Ease.InSine).Play();
        Motion.Together(Node.MoveTo(shelf, MoveSeconds, Ease.InOutSine), Body.TurnTo(0, MoveSeconds, Ease.InOutSine), Body.ScaleTo(OnShelf, MoveSeconds, Ease.InOutSine)).Play();
        yield return Wait.Seconds(MoveSeconds);
        Picture.Sprite = Detergent;
        Drawer.MoveYTo(Drawer.Y + 0.58f, 0.3f, Ease.OutSine).Play(onDone: () => Tray.Active = false);
        IsEmpty = true;
    }
}
