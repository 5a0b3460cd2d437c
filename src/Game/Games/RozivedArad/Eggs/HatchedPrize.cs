/*
 * Add builds the cup, the picture between its two halves, the cap, the rays and the words once,
 * and PopOut dresses them for the given settings each time an egg opens. The cup then grows to
 * full size, the picture pops up out of it, and the cap flies off. Touching the picture makes the
 * cup hop. Growing and hopping share one tween, so that they never pull at the cup together.
 */
namespace Activities.RozivedArad;

/// <summary>What looks out of the lower half of a big egg, with a line of text below.</summary>
public sealed class HatchedPrize : Component
{
    public const int LightOrder = -75; // behind the meadow and everybody on it

    private const float GrowSeconds = 0.25f;
    private const float PrizeScaleUpDuration = 0.55f;
    private const float PrizePopInMoveDuration = 0.1f;
    private const float Size = RozivedAradBossEgg.Size; // the halves are that egg's
    /// <summary>
    /// The picture is a child of the cup, so both scales multiply.
    /// </summary>
    private const float PrizeSize = 0.81f; // of the cup's
    /// <summary>
    /// Divided by Size because the cup's scale multiplies it again: at full size the picture stands
    /// 1.45 above the cup's middle.
    /// </summary>
    private const float PrizePopInTargetY = 1.45f / Size;
    private const float CapSeconds = 0.8f;
    private const float RaysTurnSeconds = 40;

    private Tween capFlight;
    private Tween hopping;

    public required Node Cup { get; init; }

    public required SpriteRenderer CupBack { get; init; }

    public required SpriteRenderer CupFront { get; init; }

    public required SpriteRenderer Picture { get; init; }

    public required SpriteRenderer Cap { get; init; }

    public required SpriteRenderer Rays { get; init; }

    public required PrizeWords Words { get; init; }

    public static HatchedPrize Add(Node egg, int order)
    {
        var node = egg.Add("Prize");
        node.Active = false;
        var rays = node.Add("Rays", new(0, 1.2f, 0));
        rays.Add(new ZRotateAnimator { StartRotateOnStart = true, RotateLoop = true, RotateDurationSeconds = RaysTurnSeconds });
        var light = rays.Add(new SpriteRenderer { Sprite = Art.Particles.Sunburst, Order = LightOrder, Size = new(26, 26) });
        var glow = node.Add("Glow", new(0, 1.2f, 0));
        glow.Scale = new(2.3f);
        glow.Add(new SpriteRenderer { Sprite = Art.Games.RozivedArad.EggGlow, Order = LightOrder });
        var cup = node.Add("Cup");
        var back = cup.Add("Back").Add(new SpriteRenderer { Order = order });
        var picture = cup.Add("Picture").Add(new SpriteRenderer { Order = order });
        var front = cup.Add("Front").Add(new SpriteRenderer { Order = order });
        var cap = node.Add("Cap").Add(new SpriteRenderer { Order = order });
        picture.Node.Add(new CircleCollider { Radius = 1.3f });
        var prize = node.Add(new HatchedPrize
        {
            Cup = cup,
            CupBack = back,
            CupFront = front,
            Picture = picture,
            Cap = cap,
            Rays = light,
            Words = PrizeWords.Add(node, new(0, -3.78f, 0), order),
        });
        picture.Node.Add(new EggTouch()).OnClick += prize.Hop;
        return prize;
    }

    /// <summary>
    /// Switches off the parts but not the node itself, so the glow, which isn't among them, still
    /// shows while the node is active.
    /// </summary>
    public void Hide() => Cup.Active = Cap.Node.Active = Rays.Node.Active = Words.Node.Active = false;

    /// <param name="size">That the egg has just then.</param>
    public void PopOut(RozivedAradGameplaySettings settings, float size)
    {
        var drawings = Session.Get<Drawings>();
        var style = settings.BossEggStyle;
        Show(CupBack, drawings.Part(style.Cup, "back"));
        Show(CupFront, drawings.Part(style.Cup, "front"));
        // Before Show, which reads this scale to place the cap. The cup's halves need no such
        // step, as their parent is scaled.
        Cap.Node.Scale = new(size);
        Show(Cap, drawings.Part(style.Cap, "cap"));
        Picture.Sprite = settings.PrizePicture;
        Words.Write(settings);
        Cup.Active = Cap.Node.Active = Rays.Node.Active = Words.Node.Active = true;

        // It grows from its foot.
        var sunk = RozivedAradBossEgg.Foot * (1 - size / Size);
        // A smaller egg has its foot nearer to its middle, so everything starts lower by the
        // difference: at half of Size by half of Foot, at full Size not at all. It is subtracted
        // here because Show has just set the cap's position.
        Cap.Node.Y -= sunk;
        (Cup.Scale, Cup.Y) = (new(size, size, 1), -sunk);
        // Scale and height share their time and easing, so the foot stays on its spot all the
        // while, even where OutBack overshoots.
        Motion.Together(Cup.ScaleTo(new Vector3(Size, Size, 1), GrowSeconds, Ease.OutBack), Cup.MoveYTo(0, GrowSeconds, Ease.OutBack)).Play(ref hopping);
        // Undoes the end state of the last prize, so that the picture rises from inside the cup
        // again.
        Picture.Node.Scale = new(0.3f);
        Picture.Node.Position = default;
        Motion.Together(Picture.Node.ScaleTo(PrizeSize, PrizeScaleUpDuration, Ease.OutBounce), Picture.Node.MoveYTo(PrizePopInTargetY, PrizePopInMoveDuration, Ease.OutSine)).Play();
        Rays.Alpha = 0;
        Rays.FadeTo(0.5f, 0.4f, Ease.OutSine).Play();
        ThrowCap();
        ParticlesPlayer.PlayParticlesSimple(RozivedAradEffects.ShellPieces, Node.WorldPosition, RozivedAradColorDataset.GetColor(style.EggColor), 1);
        ParticlesPlayer.PlayParticlesSimple(RozivedAradEffects.PrizeConfetti, Picture.Node.WorldPosition + new Vector3(0, 1.5f, 0));
    }

    protected override void OnDisabled()
    {
        // Both would otherwise go on moving parts that the next PopOut places anew.
        capFlight.Stop();
        hopping.Stop();
    }

    /// <summary>Touched, it says nothing: its own words come one after the other.</summary>
    private void Hop()
    {
        // This also holds while the cup still grows: a hop would then fight over its height and
        // cut the growing short.
        if (hopping.IsRunning)
            return;
        AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/JumpSound"));
        Motion.Sequence(
            Cup.MoveYTo(0.5f, 0.14f, Ease.OutSine),
            Cup.MoveYTo(0, 0.16f, Ease.InSine)).Play(ref hopping);
    }

    /// <summary>
    /// The cap flies to a point 6 to the right of the prize and 1 below it, given in world space.
    /// </summary>
    private void ThrowCap()
    {
        var cap = Cap.Node;
        // The last throw left it turned by -150 degrees and invisible.
        cap.Angle = 0;
        Cap.Alpha = 1;
        // Fading starts after 0.56 of the 0.8 seconds and takes the remaining 0.24, so the cap is
        // gone just as it lands.
        Motion.Together(
            cap.HopTo(Node.ToWorld(new(6, -1, 0)), height: 4, CapSeconds, Ease.Linear),
            cap.TurnTo(-150, CapSeconds, Ease.Linear),
            cap.ScaleTo(Size, GrowSeconds, Ease.OutSine),
            Motion.Sequence(Motion.Pause(CapSeconds * 0.7f), Cap.FadeTo(0, CapSeconds * 0.3f, Ease.Linear))).Play(ref capFlight);
    }

    private static void Show(SpriteRenderer part, Sprite sprite)
    {
        part.Sprite = sprite;
        // Each part is cut from a larger drawing, and its offset in pixels puts it back in its
        // place there. The offset shrinks with the part's own scale: at 0.5 it lies half as far
        // out, so the scale has to be set first.
        part.Node.Position = (sprite.Offset / Sprite.PixelsPerUnit).WithZ(0) * part.Node.Scale;
    }
}
