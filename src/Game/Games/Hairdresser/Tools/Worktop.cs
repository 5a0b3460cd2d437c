using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Tools stand in two caddies before the guest. A tap on the box beside them brings pots of dye and decorations in their place, and one on the small caddy the tools again.</summary>
public sealed class Worktop
{
    private const float Hidden = -4;
    private const float Seconds = 0.3f;

    private readonly Salon salon;
    private readonly Node things;
    private Tween sliding;
    private Node shown; // or on its way

    public Worktop(Salon salon)
    {
        this.salon = salon;
        things = salon.Things.Add("Worktop");
        shown = Tools = things.Add("Tools");
        AddCaddy(Tools, CaddyFourBack, CaddyFourFront, 294, 952, 1);
        AddCaddy(Tools, CaddyTwoBack, CaddyTwoFront, 1556, 952, 1);
        var box = Tools.Put(DecoBox, 1808, 1040, 0.52f, Salon.InCaddy, new(200, 322));
        box.Put(DecoFlower, 880, 325, 0.6f, Salon.InCaddy - 1);
        box.Put(DecoBowLagoon, 1040, 330, 0.62f, Salon.InCaddy - 1, angle: 12);
        box.Put(DecoHeart, 962, 305, 0.6f, Salon.InCaddy - 1);

        Colors = things.Add("Colours");
        Colors.Put(ToolTowel, 284, 921, order: Salon.Counter + 1);
        Colors.Put(ToolTowel, 1636, 921, order: Salon.Counter + 1).Get<SpriteRenderer>()!.FlipX = true;
        var caddy = Colors.Add("Caddy", Props.At(120, 750)); // clear of the red pot, which would take its taps
        AddCaddy(caddy, CaddyTwoBack, CaddyTwoFront, 960, 540, 0.6f);
        caddy.Put(Brush, 918, 540, 0.24f, Salon.InCaddy, new(160, 632), 3);
        caddy.Put(ScissorsShort, 1000, 540, 0.24f, Salon.InCaddy, new(200, 120), 180);

        things.Active = Colors.Active = false;
        LeadsTo(box, Colors, new(0, 1.5f), new(4, 3.4f));
        var waving = box.Add(new IdleRotateAnimation { RotationAngle = 7, RotationDuration = 0.8f, PauseDuration = 3 });
        box.Get<AnimatableButton>()!.OnClick += () => waving.IsEnabled = false; // the child has found what is in it
        LeadsTo(caddy, Tools, new(0, 0.4f), new(2, 2));
    }

    /// <summary>For washing, cutting and drying.</summary>
    public Node Tools { get; }

    /// <summary>For everything that makes a guest colourful.</summary>
    public Node Colors { get; }

    /// <summary>With a guest in the chair, work can begin.</summary>
    public void Bring()
    {
        things.Active = true;
        things.Y = Hidden;
        things.MoveYTo(0, Seconds * 2, Ease.OutBack).Play(ref sliding);
    }

    public void Show(Node side)
    {
        if (side == shown)
            return;
        shown = side;
        salon.LowerChair(side == Colors);
        Motion.Sequence(
            things.MoveYTo(Hidden, Seconds, Ease.InSine),
            Motion.Call(() => (Tools.Active, Colors.Active) = (side == Tools, side == Colors)),
            things.MoveYTo(0, Seconds, Ease.OutBack)).Play(ref sliding);
    }

    /// <summary>Nothing more is to be done.</summary>
    public void SinkAway()
    {
        sliding.Complete();
        things.MoveYTo(Hidden, Seconds, Ease.InSine).Play(ref sliding);
    }

    public void PutAway()
    {
        sliding.Complete();
        salon.LowerChair(false);
        things.Active = false;
    }

    private static void AddCaddy(Node parent, DrawingName back, DrawingName front, float x, float y, float scale)
    {
        parent.Put(back, x, y, scale, Salon.InCaddy - 1);
        parent.Put(front, x, y, scale, Salon.InCaddy + 1);
    }

    private void LeadsTo(Node button, Node side, Vector2 middle, Vector2 size)
    {
        button.Add(new AnimatableButton { ClickSound = GenericSoundName.Pop01 }).AddTriggerAction(() => Show(side));
        button.Add(new BoxCollider { Offset = middle, Size = size });
    }
}
