namespace Activities.RozivedArad;

/// <summary>One of the many that drift past.</summary>
public sealed class RozivedAradSmallEgg : RozivedAradEggBase
{
    private const float Size = 0.82f;
    private const int Order = 10;
    private const int BehindPlane = -5;
    private const float RandomScaleVariation = 0.05f;
    private const float ScaleAwayDuration = 0.6f;
    private const float ScaleAwayDurationVariation = 0.15f;
    private const float DelayToStartSplat = 0.45f;
    private const float SplatAppearDuration = 0.2f;
    private const float DelayToFadeOutSplat = 0.8f;
    private const float SplatDisappearDuration = 1.9f;
    private const float SplatDisappearMovementSize = 1;

    private static readonly DrawingName[] eggSplatSprites = [Art.Games.RozivedArad.Splat1, Art.Games.RozivedArad.Splat2, Art.Games.RozivedArad.Splat3];

    private Action<RozivedAradSmallEgg>? onEggClicked;
    private Action<RozivedAradSmallEgg>? onEggDone;
    private Tween reaction;
    private bool isClicked;
    private bool isScalingAway;
    private bool reachedByLaser;

    public required SpriteRenderer EggSplatRenderer { get; init; }

    /// <summary>Near the plane it flies on behind it: else it would hide the pilot's face.</summary>
    public required TreeRenderer Passing { get; init; }

    public RozivedAradSmallEggType EggType { get; private set; }

    public LetterName LetterName { get; private set; }

    public bool IsEmptyEgg => EggType == RozivedAradSmallEggType.Empty;

    /// <summary>It drifts on until the beam has reached it.</summary>
    public bool ShouldMove => !reachedByLaser;

    public bool CanBeClicked => !isClicked && !isScalingAway;

    /// <summary>All that it may show later.</summary>
    public static IEnumerable<Sprite> Pictures =>
        [.. eggSplatSprites.Select(splat => (Sprite)splat), Art.Games.RozivedArad.EggEmpty, Art.Games.RozivedArad.EggLetter, Art.Games.RozivedArad.EggRainbow, Art.Games.RozivedArad.EggGlow];

    public static RozivedAradSmallEgg Add(Node parent)
    {
        var node = parent.Add("Egg");
        var splat = node.Add("Splat").Add(new SpriteRenderer { Order = Order - 2 });
        var passing = node.Add(new TreeRenderer { Order = BehindPlane, IsEnabled = false });
        return node.Add(new RozivedAradSmallEgg { Body = EggBody.Add(node, Size, Order), EggSplatRenderer = splat, Passing = passing });
    }

    public void InitEmptyEgg(Action<RozivedAradSmallEgg> onClick, Action<RozivedAradSmallEgg> onEggDone) =>
        BaseInit(RozivedAradSmallEggType.Empty, onClick, onEggDone);

    public void InitLetterEgg(Action<RozivedAradSmallEgg> onClick, Action<RozivedAradSmallEgg> onEggDone, LetterName letter, Color color)
    {
        BaseInit(RozivedAradSmallEggType.Letter, onClick, onEggDone);
        LetterName = letter;
        SetEggShellLook(Art.Games.RozivedArad.EggLetter);
        SetEggLetter(letter, color);
    }

    public void InitRainbowEgg(Action<RozivedAradSmallEgg> onClick, Action<RozivedAradSmallEgg> onEggDone)
    {
        BaseInit(RozivedAradSmallEggType.Rainbow, onClick, onEggDone);
        SetEggShellLook(Art.Games.RozivedArad.EggRainbow);
    }

    /// <summary>The level is over for it: each egg goes in its own time.</summary>
    public void TryScaleAway()
    {
        if (!CanBeClicked)
            return;
        isScalingAway = true;
        TryStoppingEggFloating();
        Node.ScaleTo(0, Session.Random.Range(ScaleAwayDuration - ScaleAwayDurationVariation, ScaleAwayDuration), Ease.InQuint).Play(ref reaction, Finish);
    }

    public override void OnLaserHit()
    {
        reachedByLaser = true;
        EnableGlowSkin();
        switch (EggType)
        {
            case RozivedAradSmallEggType.Letter:
                AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/HitLetterEgg"));
                NarrationRequests.AnnounceLetterPhonetics(LetterName, withDelay: true, pitch: RandomPitch());
                Vanish(RozivedAradEffects.LetterSparkles);
                break;
            case RozivedAradSmallEggType.Rainbow:
                AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/HitRainbowEgg"));
                Vanish(RozivedAradEffects.RainbowExplosion);
                break;
            default:
                MakeMess();
                break;
        }
    }

    protected override void OnPointerClick()
    {
        if (!CanBeClicked)
            return;
        isClicked = true;
        Body.Reach.CatchesTouches = false; // another egg may drift past what is left of it
        TryStoppingEggFloating();
        onEggClicked?.Invoke(this);
    }

    // Back in the pool it must not go on with what it did: it may be another egg by then.
    protected override void OnDisabled()
    {
        TryStoppingEggFloating();
        reaction.Stop();
    }

    private void BaseInit(RozivedAradSmallEggType type, Action<RozivedAradSmallEgg> onClick, Action<RozivedAradSmallEgg> onDone)
    {
        (EggType, onEggClicked, onEggDone) = (type, onClick, onDone);
        isClicked = isScalingAway = reachedByLaser = Passing.IsEnabled = false;
        Body.Reach.CatchesTouches = true;
        SetDefaultEggShell();
        EggSplatRenderer.Node.Active = false;
        Node.Scale = new(Session.Random.Range(1 - RandomScaleVariation, 1 + RandomScaleVariation));
        Node.Angle = Session.Random.Range(-7f, 7f);
        Body.EggPartHolder.Scale = Vector3.One;
        Body.Shape.Scale = new(Size, Size, 1);
        Body.Shape.Angle = 0;
        Body.Shape.Active = true;
        StartFloating();
    }

    private void Finish() => onEggDone?.Invoke(this);

    /// <summary>Squeezed by the beam, it swells and bursts into sparks.</summary>
    private void Vanish(ParticleTemplate burst) => Motion.Sequence(
        Body.Shape.ScaleTo(new Vector3(1.18f * Size, 0.84f * Size, 1), 0.08f, Ease.OutSine),
        Body.Shape.ScaleTo(new Vector3(0.94f * Size, 1.12f * Size, 1), 0.1f, Ease.InOutSine),
        Body.Shape.ScaleTo(new Vector3(1.12f * Size, 1.12f * Size, 1), 0.14f, Ease.OutSine),
        Motion.Call(() => ParticlesPlayer.PlayParticlesSimple(burst, HitPoint)),
        Body.Shape.ScaleTo(0, 0.18f, Ease.InBack)).Play(ref reaction, Finish);

    private void MakeMess()
    {
        var splat = EggSplatRenderer.Node;
        Motion.Sequence(
            Body.Shape.PunchAngles(new(0, 0, 9), DelayToStartSplat, 12),
            Motion.Call(Break),
            Motion.Together(splat.ScaleTo(0.62f, SplatAppearDuration, Ease.OutBack), EggSplatRenderer.FadeTo(1, SplatAppearDuration, Ease.OutSine)),
            Motion.Call(() =>
            {
                AudioController.TryPlaySound(SoundClip.Find("sounds/RozivedArad/HitEmptyEgg"));
                ParticlesPlayer.PlayParticlesSimple(RozivedAradEffects.Feathers, HitPoint);
            }),
            Motion.Pause(DelayToFadeOutSplat),
            Motion.Together(
                splat.MoveYTo(Body.EggPartHolder.Y - SplatDisappearMovementSize, SplatDisappearDuration, Ease.InSine),
                EggSplatRenderer.FadeTo(0, SplatDisappearDuration, Ease.InSine))).Play(ref reaction, Finish);
    }

    private void Break()
    {
        Body.Shape.Active = false;
        EggSplatRenderer.Sprite = Session.Random.Pick(eggSplatSprites);
        EggSplatRenderer.Alpha = 0;
        EggSplatRenderer.Node.Position = Body.EggPartHolder.Position;
        EggSplatRenderer.Node.Scale = new(0.2f);
        EggSplatRenderer.Node.Active = true;
    }
}
