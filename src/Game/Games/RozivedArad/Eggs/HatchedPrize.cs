namespace Activities.RozivedArad;

/// <summary>What looks out of the lower half of a big egg, with a line of text below.</summary>
public sealed class HatchedPrize : Component
{
    private const float CupLandingSeconds = 0.12f;
    private const float PrizeScaleUpDuration = 0.55f;
    private const float PrizeMoveDuration = 0.1f;
    private const float PrizeSize = 0.93f; // of the cup's
    private const float PrizeHeight = 0.66f;
    private const float PrizeTextPunchScale = 1.1f;
    private const float PrizeTextScaleDuration = 0.375f;
    private const float CapSeconds = 0.8f;
    private const float RaysTurnSeconds = 24;

    private static readonly Color highlight = Color.Hex("#F2604F");

    private Tween capFlight;

    /// <summary>Of the egg that it comes from.</summary>
    public required float Size { get; init; }

    public required Node Cup { get; init; }

    public required SpriteRenderer CupBack { get; init; }

    public required SpriteRenderer CupFront { get; init; }

    public required SpriteRenderer Picture { get; init; }

    public required SpriteRenderer Cap { get; init; }

    public required SpriteRenderer Rays { get; init; }

    public required Label Text { get; init; }

    public static HatchedPrize Add(Node egg, float size, int order)
    {
        var node = egg.Add("Prize");
        node.Active = false;
        var rays = node.Add("Rays", new(0, 1.4f, 0));
        rays.Add(new ZRotateAnimator { StartRotateOnStart = true, RotateLoop = true, RotateDurationSeconds = RaysTurnSeconds });
        var light = rays.Add(new SpriteRenderer { Sprite = Art.Particles.Sunburst, Order = order, Size = new(18, 18), Blend = Blend.Add });
        var shadow = node.Add("Shadow", new(0, -2.7f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Order = order, Size = new(4.8f, 0.9f) });
        var cup = node.Add("Cup");
        var back = cup.Add("Back").Add(new SpriteRenderer { Order = order });
        var picture = cup.Add("Picture").Add(new SpriteRenderer { Order = order });
        var front = cup.Add("Front").Add(new SpriteRenderer { Order = order });
        var cap = node.Add("Cap").Add(new SpriteRenderer { Order = order });
        cap.Node.Scale = new(size);
        return node.Add(new HatchedPrize
        {
            Size = size,
            Cup = cup,
            CupBack = back,
            CupFront = front,
            Picture = picture,
            Cap = cap,
            Rays = light,
            Text = node.Add("Text", new(0, -3.85f, 0)).Add(new Label
            {
                Order = order,
                Size = 150,
                Weight = 150,
                Color = Color.Hex("#6C50B8"),
                OutlineColor = Color.White,
                OutlineWidth = 100,
                ShadowColor = Color.Hex("#B9A2F0"),
            }),
        });
    }

    public void Hide() => Cup.Active = Cap.Node.Active = Rays.Node.Active = Text.Node.Active = false;

    public void PopOut(RozivedAradLevelData level)
    {
        var drawings = Session.Get<Drawings>();
        var look = new RozivedAradBigEggLook(level.EggColor);
        Show(CupBack, drawings.Part(look.Cup, "back"));
        Show(CupFront, drawings.Part(look.Cup, "front"));
        Show(Cap, drawings.Part(look.Cap, "cap"));
        Picture.Sprite = level.PrizePicture;
        Text.Text = StringTagInserter.InsertColorTagForPattern(level.PrizeText, level.Name, highlight);
        Cup.Active = Cap.Node.Active = Rays.Node.Active = Text.Node.Active = true;

        Cup.Scale = new(1.15f * Size, 0.85f * Size, 1);
        Cup.ScaleTo(new Vector3(Size, Size, 1), CupLandingSeconds, Ease.OutBack).Play();
        Picture.Node.Scale = new(0.3f);
        Picture.Node.Position = default;
        Motion.Together(Picture.Node.ScaleTo(PrizeSize, PrizeScaleUpDuration, Ease.OutBounce), Picture.Node.MoveYTo(PrizeHeight, PrizeMoveDuration, Ease.OutSine)).Play();
        Rays.Alpha = 0;
        Rays.FadeTo(0.28f, 0.4f, Ease.OutSine).Play();
        Text.Node.Scale = Vector3.Zero;
        Text.Node.ScaleTo(1, 0.3f, Ease.OutBack).Play(0.25f);
        ThrowCap();
        ParticlesPlayer.PlayParticlesSimple(RozivedAradEffects.ShellPieces, Node.WorldPosition, RozivedAradColorDataset.GetColor(level.EggColor), 1);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Node.WorldPosition);
    }

    public void PulseText() => Motion.Sequence(
        Text.Node.ScaleTo(PrizeTextPunchScale, PrizeTextScaleDuration, Ease.InSine),
        Text.Node.ScaleTo(1, PrizeTextScaleDuration, Ease.OutSine)).Play();

    protected override void OnDisabled() => capFlight.Stop();

    private void ThrowCap()
    {
        var cap = Cap.Node;
        cap.Angle = 0;
        Cap.Alpha = 1;
        Motion.Together(
            cap.HopTo(Node.ToWorld(new(6, -1, 0)), height: 4, CapSeconds, Ease.Linear),
            cap.TurnTo(-150, CapSeconds, Ease.Linear),
            Motion.Sequence(Motion.Pause(CapSeconds * 0.7f), Cap.FadeTo(0, CapSeconds * 0.3f, Ease.Linear))).Play(ref capFlight);
    }

    private static void Show(SpriteRenderer part, Sprite sprite)
    {
        part.Sprite = sprite;
        part.Node.Position = (sprite.Offset / Sprite.PixelsPerUnit).WithZ(0) * part.Node.Scale;
    }
}
