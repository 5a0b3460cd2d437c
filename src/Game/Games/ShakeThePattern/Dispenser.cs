namespace Activities.ShakeThePattern;

/// <summary>A slushie machine: a tap, and out comes a layer.</summary>
public sealed class Dispenser : AnimatableButton
{
    private const float PoseSeconds = 0.1f;
    private const float SecondTapSeconds = 0.5f; // small children tap twice, and mean one layer

    private static readonly Vector3 middle = new(0, 3.1f, 0); // of the drawing, above the tray
    private static readonly Vector3 nozzle = new(0, 2.6f, 0);
    private static readonly Vector3 inactivePose = new(0.9f, 1.1f, 1);

    private Tween pose;
    private Tween slop;
    private bool isInAnimation;

    public required SlotPositionType SlotPositionType { get; init; }

    public required SpriteRenderer Tank { get; init; }

    public required SpriteRenderer Knob { get; init; }

    public SlushieSpriteParticlePair SlushieSprite { get; private set; } = SlushieSpriteParticlePairData.Lemon;

    public event Action<Dispenser>? OnDispenserClick;

    public Vector3 SpawnFromPosition => Node.ToWorld(nozzle);

    /// <summary>Waits for a tap.</summary>
    public bool IsReady => IsInteractive && !isInAnimation;

    /// <param name="at">The middle of its tray.</param>
    public static Dispenser Add(Node parent, SlotPositionType slot, Vector3 at, int order)
    {
        var node = parent.Add($"Place{slot}", at).Add(slot.ToString());
        node.Add("Shadow", new(0, -0.12f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(3.3f, 0.6f), Order = order });
        node.Add(new BoxCollider { Offset = new(0, 4.3f), Size = new(2.9f, 4.1f) });
        var picture = node.Add("Picture", middle).AddParts(Art.Games.ShakeThePattern.Dispenser, order, "back", "glass");
        var tank = picture.Add("Tank", new(0, 0.5f, 0)).Add(new SpriteRenderer { Order = order });
        picture.AddParts(Art.Games.ShakeThePattern.Dispenser, order, "front");
        var knob = picture.Add("Knob", new(0, 0.4f, 0));
        knob.Scale = new(0.88f);
        var dispenser = node.Add(new Dispenser
        {
            SlotPositionType = slot,
            Tank = tank,
            Knob = knob.Add(new SpriteRenderer { Order = order }),
            ClickSound = GenericSoundName.None,
            ClickCancelThreshPixels = AnimatableButton.SlidingTap,
            ScaleDownMultiplier = 0.78f,
            IsInteractive = false,
        });
        dispenser.SetScaleTarget(knob);
        return dispenser;
    }

    public void TryInit(SlushieSpriteParticlePair slushie)
    {
        SlushieSprite = slushie;
        SetupDispenser();
    }

    public override void Click()
    {
        if (isInAnimation)
            return;
        base.Click();
        HandleButtonClick();
    }

    /// <summary>On its way, or not in use.</summary>
    public void AnimateInactive()
    {
        IsInteractive = false;
        TakePose(inactivePose);
    }

    public void AnimateDisabled()
    {
        IsInteractive = false;
        TakePose(new(0.9f, 0.9f, 1));
    }

    public void AnimateBackToActive() => Motion.Sequence(
        Node.ScaleTo(1, 2 * PoseSeconds, Ease.OutBack),
        Motion.Pause(SecondTapSeconds - 2 * PoseSeconds)).Play(ref pose, () => isInAnimation = false);

    private void SetupDispenser()
    {
        Tank.Sprite = SlushieSprite.TankSprite;
        Knob.Sprite = SlushieSprite.KnobSprite;
    }

    private void HandleButtonClick()
    {
        isInAnimation = true;
        TakePose(inactivePose);
        slop.Complete();
        slop = Tank.Node.PunchAngles(new(0, 0, 2), 0.8f, 4).Play();
        OnDispenserClick?.Invoke(this);
    }

    private void TakePose(Vector3 scale) => Node.ScaleTo(scale, PoseSeconds, Ease.OutQuad).Play(ref pose);
}
