/*
 * Builds and moves one numbered piece. Add assembles it not yet interactive and with its numeral
 * at scale zero; FlyOut sends it from the middle to Home, UpscaleNumber lets the numeral pop up
 * and EnableFloating starts the drift. A tap goes out through OnNumberSubmit; Refuse shakes the
 * piece, FlyIn brings it back and Vanish takes it out of sight and touch. The node carries
 * position, collider and flight, while its child Picture carries the looks and the drift. Flight,
 * scale, numeral and turning each play into a tween field of their own.
 */
using Pictures = Wumbles.Art.Games.CountingGalaxy;

namespace Activities.CountingGalaxy;

/// <summary>A piece of the large one, with its number.</summary>
public sealed class NumberObject : DraggableWorldObject
{
    private const float PictureScale = 0.95f;
    private const float NumeralScale = 0.63f;
    private const float DotsRaise = 0.1f;
    private const float DotsRotation = 8; // turned further, their pattern is lost
    private const float DotDelay = 0.25f;
    private const float TouchRadius = 1.25f;
    private const float RandomRotation = 20;
    private const float PathCurveStr = 0.3f;
    private const float PathCurveRandomness = 0.1f;
    private const float ReturnAnimFreq = 10;
    private const float ReturnAnimScaleStr = 0.2f;
    private const float ShadowAlpha = 0.5f;
    private const float BeforeFace = -3.5f;
    private const float BehindLargeOne = 3; // a flame from below must not hide its foot
    private const float RoundFace = 3.4f;

    private static readonly Vector3 shadowPlace = new(0.08f, -0.14f, 0);

    private Tween moveTween;
    private Tween scaleTween;
    private Tween numberScaleTween;
    /// <summary>
    /// Holds the sideways shake of Refuse as well as the turning in FlyIn.
    /// </summary>
    private Tween rotationTween;

    // Around the number, or one couldn't read it.
    private static ParticleTemplate NumberBurst => Effects.Sparkle with
    {
        Effect = Effects.Sparkle.Effect with { Shape = EmitterShape.Ring, EmitterSize = new(0.9f, 0.9f), FliesApart = true },
    };

    public required int AssignedNumber { get; init; }

    /// <summary>From the middle of the large one.</summary>
    public required Vector2 Home { get; init; }

    /// <summary>Drifts, while the object itself stays for fingers to hit.</summary>
    public required Node Picture { get; init; }

    public required Node Number { get; init; }

    public required Sprite Sprite { get; init; }

    public required FloatingObject FloatingObject { get; init; }

    /// <summary>Of the number, once it has popped up.</summary>
    public required float NumberScale { get; init; }

    /// <summary>It shows so many dots in place of a numeral.</summary>
    public bool HasDots { get; init; }

    /// <summary>What it leaves behind on its way.</summary>
    public required ParticleSystem TrailParticles { get; init; }

    /// <summary>It was tapped.</summary>
    public event Action<NumberObject>? OnNumberSubmit;

    public static NumberObject Add(Node parent, int number, int count, bool hasDots, Vector2 home, Sprite picture, NumberObjectVisuals look, ParticleEffect trail, Color shadowColor)
    {
        // The node's scale and the size that is seen differ. Of five, number 1 has a node scale of
        // 0.6 but is to be seen at 0.84, so picture and collider are enlarged by 1.4; for number 5
        // all three are 1. Dividing by size cancels the node's scale, so the pieces look as large
        // as NumberPlaces reckons when it spaces them.
        var size = 0.5f + 0.5f * number / count;
        var seen = NumberPlaces.SizeOf(number, count) / size; // the pictures differ less
        // Smaller z is nearer, so a lower number lies before a higher one: 1 at -1.95, 5 at -1.75.
        var node = parent.Add($"Number_{number}", home.WithZ(-2 + 0.05f * number));
        node.Scale = new(size);
        node.Add(new CircleCollider { Radius = TouchRadius * seen });
        var particles = node.Add("Trail").Add(new ParticleSystem { Effect = trail, PlaysOnStart = false });
        SpritesComparer.Prepare([picture]);
        var body = node.Add("Picture");
        body.Scale = new(PictureScale * seen);
        var shadow = body.Add("Shadow", shadowPlace);
        shadow.Add(new SpriteRenderer { Sprite = Wumbles.Art.Particles.Glow, Size = new(3), Color = shadowColor.WithAlpha(ShadowAlpha) });
        if (look.EnableCandle)
        {
            var candle = body.Add("Candle", new(0, 0.48f, BehindLargeOne)).AddParts(Pictures.Candle);
            candle.Scale = new(0.58f);
            foreach (var part in candle.Children)
                part.Position -= new Vector3(0, -0.9f, 0); // stands on its lower end
            candle.Part("flame").Angle = -6;
            candle.Part("flame").TurnTo(6, 0.4f, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
        body.Add("Body").Add(new SpriteRenderer { Sprite = picture });
        var numeral = body.Add("Numeral", look.NumberLocalOffset.WithZ(0));
        numeral.Scale = Vector3.Zero;
        var drawing = new DrawingName($"games/CountingGalaxy/{(hasDots ? "dots" : "number")}-{number}");
        if (hasDots)
        {
            numeral.Y += DotsRaise;
            // CountDots looks these parts up by name, from dot-1 to the number itself, so the
            // drawing must have them all.
            numeral.AddParts(drawing);
        }
        else
        {
            numeral.Add(new SpriteRenderer { Sprite = drawing });
        }
        var floating = body.Add(new FloatingObject { IsEnabled = false, FloatSettings = new() { MinAmplitude = 0.06f, MaxAmplitude = 0.12f, MinSpeed = 0.25f, MaxSpeed = 0.45f } });
        node.Add(new HeldLook { Scale = 1.1f, Shadow = shadow });
        return node.Add(new NumberObject
        {
            AssignedNumber = number,
            Home = home,
            Picture = body,
            Number = numeral,
            Sprite = picture,
            FloatingObject = floating,
            NumberScale = hasDots ? look.DotsScale : NumeralScale,
            HasDots = hasDots,
            TrailParticles = particles,
            ReturnOnRelease = true,
            ReturnDuration = 0.5f,
            ZDragOffset = -3,
            ClickSound = GenericSoundName.None,
            DragStartSound = GenericSoundName.ClickStart,
            TapsMaySlide = true,
            IsInteractive = false,
        });
    }

    /// <summary>Its picture drifts about its place, once it can be taken.</summary>
    public void EnableFloating() => FloatingObject.BeginFloating();

    public void DisableFloating() => FloatingObject.IsEnabled = false;

    /// <summary>Shoots out of the large one.</summary>
    public void FlyOut(float seconds, Action onReach)
    {
        // Starts at the parent's origin, from which Home is measured too. Z is kept, so the order
        // in depth among the pieces holds.
        Node.Position = new(0, 0, Node.Z);
        Node.Scale = Vector3.Zero;
        ScaleTo(InitScale.X, seconds, Ease.OutBack);
        FollowPath(Home, seconds, Ease.OutSine, onReach);
    }

    /// <summary>Flies back to the large one and gets smaller on the way. What comes from above goes round the face.</summary>
    public void FlyIn(Node goal, float seconds, Action onReach)
    {
        // Cleared first, so that letting go during the flight starts no return in EndDragging.
        IsInteractive = false;
        DisableFloating();
        CancelScaleTween();
        Number.ScaleTo(0, seconds, Ease.InQuad).Play(ref numberScaleTween);
        ScaleTo(0, seconds, Ease.InBack);
        RotateTo(0, seconds);
        // Lifted before start is read, so the whole path runs in front of the face.
        Node.WorldPosition = Node.WorldPosition with { Z = BeforeFace };
        var start = Node.WorldPosition;
        var side = start.X < goal.WorldPosition.X ? -1 : 1;
        // What comes from above swings out to its own side: from (-2, 3) to a goal at (0, 0) aside
        // is (-3.4, 0), so the path bulges left and reaches the goal from the left. With equal x
        // it goes right. From below aside is zero, the inner control points fall on the ends and
        // the path is a straight line.
        var aside = start.Y > goal.WorldPosition.Y ? new Vector3(side * RoundFace, 0, 0) : default;
        TrailParticles.Play();
        Motion.Of(seconds, Ease.InOutSine, t =>
        {
            // Read anew at each step, so the piece still arrives if the goal moves meanwhile.
            var end = goal.WorldPosition with { Z = BeforeFace };
            Node.WorldPosition = Bezier.EvaluateCubic3D(start, start + aside / 2, end + aside, end, t);
        }, Node).Play(ref moveTween, () =>
        {
            TrailParticles.Stop();
            onReach();
        });
    }

    /// <summary>It has become part of the large one.</summary>
    public void Vanish()
    {
        IsInteractive = false;
        Get<CircleCollider>()!.IsEnabled = false;
        Picture.Active = false;
        TrailParticles.Stop();
    }

    public void UpscaleNumber(float duration, bool isHeard)
    {
        Number.ScaleTo(NumberScale, duration, Ease.OutBack).Play(ref numberScaleTween);
        var light = Color.Lerp(SpritesComparer.CalculateDominantColor(Sprite), Color.White, 0.6f); // the piece's colour: all numerals have the same
        ParticlesPlayer.PlayParticlesSimple(NumberBurst, Number.WorldPosition with { Z = -4 }, light, 1);
        if (isHeard)
            AudioController.TryPlayGenericSoundByName(Session.Random.Pick([GenericSoundName.Pop01, GenericSoundName.Pop02, GenericSoundName.Pop03]));
    }

    /// <summary>One dot after the other, as a finger would.</summary>
    public void CountDots()
    {
        if (!HasDots)
            return;
        // Dot 1 jumps after 0.25 seconds, dot 3 after 0.75. A jump lasts 0.4, so each overlaps the
        // next a little.
        for (var dot = 1; dot <= AssignedNumber; dot++)
            Number.Part($"dot-{dot}").PunchScale(new(0.35f), 0.4f, 2).Play(DotDelay * dot);
    }

    /// <summary>It isn't its turn.</summary>
    public void Refuse()
    {
        // Brings an earlier shake to its end first. On quick taps the next would otherwise start
        // from a picture that is off its place, and leave it there.
        rotationTween.Complete();
        Picture.PunchPosition(new(0.3f, 0, 0), 0.5f, 6).Play(ref rotationTween);
    }

    public override void Click()
    {
        base.Click();
        // The piece doesn't judge whether it is its turn; it hands itself to the listeners.
        OnNumberSubmit?.Invoke(this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Up to 8 either way with dots, up to 20 with a numeral. FlyIn turns it back to 0.
        var most = HasDots ? DotsRotation : RandomRotation;
        Node.Angle = Session.Random.Range(-most, most);
    }

    protected override void BeginDragging()
    {
        base.BeginDragging();
        // Holds the drift only while the piece is in hand; BeginIdle lets it go on.
        // DisableFloating uses the other switch, IsEnabled.
        FloatingObject.IsFloating = false;
        TrailParticles.Play();
    }

    protected override void EndDragging()
    {
        base.EndDragging();
        // A piece that flies in is no longer interactive. The pulse would play into the same
        // scaleTween as its shrinking and set it back to full size.
        if (IsInteractive)
            AnimateReturning();
    }

    protected override void BeginIdle()
    {
        base.BeginIdle();
        FloatingObject.IsFloating = true;
        // EndDragging leaves the trail on, so it lasts until the piece is idle again.
        TrailParticles.Stop();
    }

    private void ScaleTo(float targetScale, float duration, Ease ease) => Node.ScaleTo(targetScale, duration, ease).Play(ref scaleTween);

    private void RotateTo(float targetZ, float duration) => Node.TurnTo(targetZ, duration, Ease.OutSine).Play(ref rotationTween);

    private void AnimateReturning()
    {
        CancelScaleTween();
        // The pulse swings about the scale it finds, so full size is set first, whatever a
        // cancelled tween has left. It lasts as long as the return, ReturnDuration.
        Node.Scale = InitScale;
        Node.PunchScale(InitScale * ReturnAnimScaleStr, ReturnDuration, ReturnAnimFreq, ease: Ease.OutSine).Play(ref scaleTween);
    }

    private void FollowPath(Vector2 target, float seconds, Ease ease, Action onReach)
    {
        var start = Node.Position;
        var end = target.WithZ(start.Z);
        // Worked out once, before the motion: with some randomness in the bends, the path must not
        // change from step to step.
        var (bend1, bend2) = Bezier.GetAsymmetricSCurveControlPoints(start, end, PathCurveStr, PathCurveRandomness);
        TrailParticles.Play();
        Motion.Of(seconds, ease, t => Node.Position = Bezier.EvaluateCubic3D(start, bend1, bend2, end, t), Node).Play(ref moveTween, () =>
        {
            TrailParticles.Stop();
            onReach();
        });
    }
}
