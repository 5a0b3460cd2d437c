namespace Activities.CountingGalaxy;

/// <summary>The large thing in the middle. With each number it fills with colour, grows and smiles; it is the only lamp of the scene.</summary>
public sealed class GalaxyCenterObject : AnimatableButton
{
    public const float PictureScale = 1.55f;

    /// <summary>As it is seen while nothing is in it, of its full size. Its own scale is lower still.</summary>
    public const float EmptyLook = 2 / 3f;

    private const float SmallestScale = 0.5f;
    private const float ScrollAcceleration = 0.005f;
    private const float PulsateStrength = 0.1f;
    private const float PulsateDuration = 0.8f;
    private const float PulsateFreq = 2;
    private const float ClosedEyesDuration = 0.2f;
    private const float DelayBetweenBlinks = 0.4f;
    private const float MinBlinkCooldown = 2;
    private const float MaxBlinkCooldown = 5;
    private const int MinBlinks = 1;
    private const int MaxBlinks = 3;
    private const float DimShine = 0.55f;
    private const float FullShineScale = 1.15f;
    private const float Reaching = 0.6f; // beyond its outline: whatever touches it when it is let go
    private const float Breath = 0.008f;
    private const float BreathSpeed = 2.2f;
    private const float Lean = 5; // degrees
    private const float AppetiteDistance = 1.1f; // from its rim; from there on it catches what is let go
    private const float HopHeight = 0.6f;
    private const float GlanceSeconds = 1.5f;
    private const string FillAmountId = "_FillAmount";

    private readonly float[] waveOffset = [0]; // changed in place, as it does so in every frame
    private float waveIdleSpeed = 0.12f;
    private float fill; // as it is seen; it rises to what is filled
    private float filled;
    private float blinkCooldown;
    private int blinksLeft;
    private bool areEyesShut;
    private bool isHappy;
    private bool isMouthOpen;
    private float breath;
    private float squash;
    private float hop;
    private float lean;
    private Vector2 gaze;
    private Vector2 facePlace;
    private Node? carried;
    private Node? glancedAt;
    private float glanceLeft;
    private Material fillMaterial = null!;
    private Tween pulsateTween;
    private Tween fillTween;
    private Tween shineTween;
    private Tween squashTween;
    private Tween hopTween;
    private Tween flameTween;
    private Node? dancer;

    public required ObjectSkinName SkinName { get; init; }

    public required FaceVisuals FaceVisuals { get; init; }

    /// <summary>Leans, squashes and hops, with all that is seen of it.</summary>
    public required Node Pose { get; init; }

    /// <summary>Its drawing, and the area that can be touched.</summary>
    public required Node Body { get; init; }

    /// <summary>The area from which it catches what is let go.</summary>
    public required Node Reach { get; init; }

    public required Outline Outline { get; init; }

    public required Node FaceTransform { get; init; }

    public required SpriteRenderer EyesRenderer { get; init; }

    public required SpriteRenderer MouthRenderer { get; init; }

    private SpriteRenderer CenterObjectShine => Body.Part("shine").Get<SpriteRenderer>()!;

    public static GalaxyCenterObject Add(Node parent, ObjectSkinName kind, CenterObjectVisuals look)
    {
        var node = parent.Add("Center");
        node.Scale = new(SmallestScale);
        var pose = node.Add("Pose");
        var body = pose.Add("Body").AddParts(look.Drawing);
        body.Scale = new(PictureScale * EmptyLook / SmallestScale);
        body.Add(new PolygonCollider { Points = look.Outline.Corners(0) });
        var reach = body.Add("Reach");
        reach.Add(new PolygonCollider { Points = look.Outline.Corners(Reaching), CatchesTouches = false });
        var face = body.Add("Face", look.Face.FaceLocalOffset.WithZ(0));
        var mouth = face.Add("Mouth").Add(new SpriteRenderer { Sprite = look.Face.MouthSad });
        var eyes = face.Add("Eyes").Add(new SpriteRenderer { Sprite = look.Face.EyesOpen });
        node.Add(new LaterPictures { Sprites = [look.Face.MouthHappy, look.Face.MouthOpen, look.Face.EyesClosed, look.Face.EyesBlink] });
        return node.Add(new GalaxyCenterObject
        {
            SkinName = kind,
            FaceVisuals = look.Face,
            Pose = pose,
            Body = body,
            Reach = reach,
            Outline = look.Outline,
            FaceTransform = face,
            EyesRenderer = eyes,
            MouthRenderer = mouth,
            ScaleOnPointerDown = false, // it squashes
            ClickSound = GenericSoundName.None,
        });
    }

    /// <summary>How large its drawing is seen, with this share of the pieces in it.</summary>
    public static float SeenScale(float share) => PictureScale * Maths.Lerp(EmptyLook, 1, share);

    /// <summary>The point of its outline on the way to there, as large as it will be when it has grown. What is inside stays where it is.</summary>
    public Vector3 RimTowards(Vector3 place)
    {
        var way = (place - Node.WorldPosition).XY();
        var distance = way.Length();
        var rim = Outline.Towards(way) * SeenScale(filled);
        return distance <= rim ? place : (Node.WorldPosition.XY() + way * (rim / distance)).WithZ(place.Z);
    }

    /// <summary>After the sneeze: all colour has gone, and it sinks in.</summary>
    public void Deflate(float seconds)
    {
        Node.Scale = new(SmallestScale * CountingGalaxyCutsceneObjectBase.Scale / EmptyLook);
        Node.ScaleTo(SmallestScale, seconds, Ease.OutBack).Play(ref pulsateTween);
    }

    public void UpdateFill(float targetFrac)
    {
        var (start, startSpeed) = (fill, waveIdleSpeed);
        Motion.Of(PulsateDuration, Ease.OutSine, t =>
        {
            ShowFill(Maths.Lerp(start, targetFrac, Math.Clamp(t, 0, 1)));
            waveIdleSpeed = startSpeed + ScrollAcceleration * t;
        }, Node).Play(ref fillTween);
    }

    /// <param name="sizeFrac">The share that is back in it, from 0 to 1.</param>
    public void Pulsate(float sizeFrac)
    {
        var share = Math.Clamp(sizeFrac, 0, 1);
        filled = share;
        var (start, startLook) = (Node.Scale.X, Body.Scale.X);
        var size = Maths.Lerp(SmallestScale, 1, share);
        InitScale = new(size);
        CancelScaleTween();
        Motion.Of(PulsateDuration, Ease.Linear, t =>
        {
            var swing = PulsateStrength * (1 - t) * MathF.Sin(t * PulsateDuration * PulsateFreq * MathF.Tau);
            var grown = Eases.At(Ease.OutSine, MathF.Min(t * 3, 1));
            Node.Scale = new(Maths.Lerp(start, size, grown) + swing);
            Body.Scale = new(Maths.Lerp(startLook, SeenScale(share) / size, grown));
        }, Node).Play(ref pulsateTween);
    }

    public void PulsateShine()
    {
        CenterObjectShine.Node.Scale = Vector3.One;
        CenterObjectShine.Node.PunchScale(new(0.25f), PulsateDuration, PulsateFreq).Play(ref shineTween);
    }

    /// <summary>It is whole again, and hops for joy.</summary>
    public void ShineForever()
    {
        if (Body.Child("flame") is { } flame)
        {
            flame.Scale = Vector3.Zero;
            Motion.Sequence(
                Motion.Pause(PulsateDuration), // until the colour has reached the candle
                Motion.Call(() => flame.Active = true),
                flame.ScaleTo(1, 0.4f, Ease.OutBack)).Play(ref flameTween);
        }
        CenterObjectShine.Node.ScaleTo(FullShineScale, 0.4f, Ease.OutBack).Play(ref shineTween);
        Motion.Sequence(
            Motion.Value(0, HopHeight, 0.25f, Ease.OutQuad, height => hop = height, Node),
            Motion.Value(HopHeight, 0, 0.2f, Ease.InQuad, height => hop = height, Node),
            Motion.Call(() => Squash(0.08f))).Play(ref hopTween);
    }

    /// <summary>The wind of a journey.</summary>
    public void BlowOutCandle() => Body.Child("flame")?.ScaleTo(0, 0.3f, Ease.InBack).Play(ref flameTween);

    /// <summary>At the end of it a piece of the next one takes its place.</summary>
    public void Shrink(float seconds, float delay) => Body.ScaleTo(0, seconds, Ease.InBack).Play(delay);

    /// <summary>A figure with arms becomes its body. Its light and its rim dance along.</summary>
    public void GiveWayTo(SkeletonRenderer figure)
    {
        foreach (var part in Body.Children)
            part.Active = part.Name is "shine" or "edge";
        var joint = figure.Skeleton.FindBone("body")!;
        dancer = Node.Add("Dancer");
        dancer.WorldPosition = figure.Node.ToWorld(Vector2.Transform(joint.At, figure.DrawingToLocal).WithZ(0)).XY().WithZ(Body.WorldPosition.Z);
        Body.SetParent(dancer);
        dancer.Add(new BoneFollower { Figure = figure, Bone = joint.Name, Turns = true, Stretches = true });
    }

    public void SetFaceSad()
    {
        isHappy = false;
        ShowMouth();
        CancelBlinking();
    }

    public void SetFaceHappy()
    {
        CancelBlinking();
        isHappy = true;
        ShowMouth();
        ShowEyes(shut: true);
    }

    /// <summary>Something came that has to wait.</summary>
    public void BeginBlinking()
    {
        if (isHappy)
            return;
        CancelBlinking();
        blinkCooldown = 0;
    }

    /// <summary>With open eyes, whatever it was about to do.</summary>
    private void CancelBlinking()
    {
        blinksLeft = 0;
        ShowEyes(shut: false);
        blinkCooldown = DelayBetweenBlinks;
    }

    /// <summary>Gives way like jelly and springs back.</summary>
    public void Squash(float strength) => Motion.Sequence(
        Motion.Value(squash, strength, 0.12f, Ease.OutQuad, value => squash = value, Node),
        Motion.Value(strength, 0, 0.3f, Ease.OutBack, value => squash = value, Node)).Play(ref squashTween);

    /// <summary>Its eyes are on what is brought, and it opens its mouth when that comes near.</summary>
    /// <param name="thing">None once it was let go.</param>
    public void Expect(Node? thing) => carried = thing;

    public void GlanceAt(Node thing) => (glancedAt, glanceLeft) = (thing, GlanceSeconds);

    public override void OnPressed(PointerEvent pointer)
    {
        base.OnPressed(pointer);
        Squash(0.08f);
    }

    /// <summary>The largest thing on the screen is not dead to a finger.</summary>
    public override void Click()
    {
        base.Click();
        AudioController.TryPlaySound(SoundClip.Find("sounds/CountingGalaxy/Laugh-2"), volume: 0.4f);
        BeginBlinking();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        facePlace = FaceTransform.Position.XY();
        var full = Body.Part("full");
        var renderer = full.Get<SpriteRenderer>()!;
        fillMaterial = renderer.OwnMaterial("Fill");
        full.Add(new SpriteShaderAtlasHelper { SpriteRenderer = renderer });
        fillMaterial.Set("_WaveHeight", 0.022f);
        fillMaterial.Set("_CrestHeight", 0.035f);
        if (Body.Child("flame") is { } flame)
            flame.Active = false;
        ShowFill(0);
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (fill is > 0 and < 1)
        {
            waveOffset[0] = (waveOffset[0] + Time.Delta * waveIdleSpeed) % 1;
            fillMaterial.Set("_WaveOffset", waveOffset);
        }
        if (!isHappy && (blinkCooldown -= Time.Delta) <= 0)
            Blink();
        if ((glanceLeft -= Time.Delta) <= 0)
            glancedAt = null;
        if (dancer == null)
            Move();
    }

    private void Move()
    {
        var way = (carried ?? glancedAt) is { IsDestroyed: false } thing ? (thing.WorldPosition - Node.WorldPosition).XY() : default;
        var isNear = carried != null && way.Length() < AppetiteDistance + Outline.Towards(way) * Body.WorldScale.X;
        if (isMouthOpen != isNear)
        {
            isMouthOpen = isNear;
            ShowMouth();
        }
        var speed = 1 - MathF.Exp(-10 * Time.Delta);
        lean += ((isNear ? -Lean * Math.Clamp(way.X, -1, 1) : 0) - lean) * speed;
        gaze += (way / MathF.Max(way.Length(), 1) - gaze) * speed;
        FaceTransform.Position = (facePlace + gaze * 0.08f).WithZ(0);
        EyesRenderer.Node.Position = (gaze * 0.05f).WithZ(0);

        breath += Session.Ornaments.Delta * BreathSpeed;
        var pressed = squash + Breath * MathF.Sin(breath);
        Pose.Scale = new(1 + pressed, 1 - pressed, 1);
        Pose.Position = new(0, hop - pressed * Outline.Down * Body.Scale.Y, 0); // its foot stays
        Pose.Angle = lean;
    }

    private void Blink()
    {
        if (!areEyesShut && blinksLeft == 0)
            blinksLeft = Session.Random.Next(MinBlinks, MaxBlinks + 1);
        ShowEyes(!areEyesShut);
        blinkCooldown = areEyesShut ? ClosedEyesDuration
            : --blinksLeft > 0 ? DelayBetweenBlinks
            : Session.Random.Range(MinBlinkCooldown, MaxBlinkCooldown);
    }

    private void ShowEyes(bool shut)
    {
        areEyesShut = shut;
        EyesRenderer.Sprite = !shut ? FaceVisuals.EyesOpen : isHappy ? FaceVisuals.EyesClosed : FaceVisuals.EyesBlink;
    }

    private void ShowMouth() => MouthRenderer.Sprite =
        isHappy ? FaceVisuals.MouthHappy
        : isMouthOpen ? FaceVisuals.MouthOpen
        : FaceVisuals.MouthSad;

    private void ShowFill(float share)
    {
        fill = share;
        fillMaterial.Set(FillAmountId, share);
        Body.Part("empty").Active = share < 1;
        CenterObjectShine.Alpha = Maths.Lerp(DimShine, 1, share);
    }
}
