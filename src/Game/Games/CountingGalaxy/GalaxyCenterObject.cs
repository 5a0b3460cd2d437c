/*
 * Shows how much has been counted through size, colour, shine and face. CountingPart drives it:
 * UpdateFill and Pulsate take the share that is back, the face methods set the mood, and
 * ShineForever ends the round. OnStep moves the wave and the blinking in between. The fill field
 * is shared: ShowFill writes it, while the wave and the sad face read it. Tweens are kept in
 * fields so that a new one can take over from one still running.
 */
using Pictures = Wumbles.Art.Games.CountingGalaxy;

namespace Activities.CountingGalaxy;

/// <summary>The large thing in the middle. With each number it fills with colour, grows and smiles; it is the only lamp of the scene.</summary>
public sealed class GalaxyCenterObject : AnimatableButton
{
    public const float PictureScale = 1.55f;

    private const float SMALLEST_SCALE = 0.5f;
    private const float SCROLL_ACCELERATION = 0.005f;
    private const float PULSATE_STRENGTH = 0.1f;
    private const float PULSATE_DURATION = 0.8f;
    private const float PULSATE_FREQ = 2;
    private const float CLOSED_EYES_DURATION = 0.2f;
    private const float DELAY_BETWEEN_BLINKS = 0.4f;
    private const float MIN_BLINK_COOLDOWN = 2;
    private const float MAX_BLINK_COOLDOWN = 5;
    private const int MAX_BLINKS = 3;
    private const float Consoled = 0.4f; // the share from which it smiles again
    private const float DimShine = 0.45f;
    private const float FullShineScale = 1.15f;

    private static readonly Color coldCandle = Color.Hex("#D9CDE4");

    private readonly float[] waveOffset = [0]; // changed in place, as it does so in every frame
    private float waveIdleSpeed = 0.12f;
    private float fill;
    private float blinkCooldown;
    private int blinksLeft;
    private bool areEyesShut;
    private bool isHappy;
    private Material fillMaterial = null!;
    private Tween pulsateTween;
    private Tween fillTween;
    private Tween shineTween;

    public required ObjectSkinName SkinName { get; init; }

    public required Node Body { get; init; }

    public required SpriteRenderer Eyes { get; init; }

    public required SpriteRenderer Mouth { get; init; }

    private SpriteRenderer Shine => Body.Part("shine").Get<SpriteRenderer>()!;

    /// <summary>
    /// Only some drawings have a candle, and likewise a flame; without them those steps are left
    /// out.
    /// </summary>
    private SpriteRenderer? Candle => Body.Child("candle")?.Get<SpriteRenderer>();

    public static GalaxyCenterObject Add(Node parent, ObjectSkinName kind)
    {
        var look = ObjectVisuals.Of(kind).Center;
        var node = parent.Add("Center");
        node.Scale = new(SMALLEST_SCALE);
        node.Add(new CircleCollider { Size = 2.6f });
        var body = node.Add("Body").AddParts(look.Drawing);
        body.Scale = new(PictureScale);
        var face = body.Add("Face", look.FaceLocalOffset.WithZ(0));
        var mouth = face.Add("Mouth").Add(new SpriteRenderer { Sprite = Pictures.FaceMouthSad });
        var eyes = face.Add("Eyes").Add(new SpriteRenderer { Sprite = Pictures.FaceEyesOpen });
        node.Add(new LaterPictures { Sprites = [Pictures.FaceMouthHappy, Pictures.FaceMouthSmile, Pictures.FaceEyesClosed, Pictures.FaceEyesBlink] });
        return node.Add(new GalaxyCenterObject { SkinName = kind, Body = body, Eyes = eyes, Mouth = mouth, ClickSound = GenericSoundName.None });
    }

    /// <summary>After the sneeze: all colour has gone, and it sinks in.</summary>
    public void Deflate(float seconds)
    {
        // Starts at the size of the sneezing figure, whose place it takes, and shrinks from there.
        // It uses the tween field of Pulsate, as both drive the scale of Node.
        Node.Scale = new(CountingGalaxyFilm.Scale);
        Node.ScaleTo(SMALLEST_SCALE, seconds, Ease.OutBack).Play(ref pulsateTween);
    }

    public void UpdateFill(float targetFrac)
    {
        // Starts from what is shown now, so an arrival during an earlier fill goes on without a
        // jump. The wave also gets a little faster with each call, by 0.005 when it runs to its
        // end.
        var (start, startSpeed) = (fill, waveIdleSpeed);
        Motion.Of(PULSATE_DURATION, Ease.OutSine, t =>
        {
            ShowFill(Maths.Lerp(start, targetFrac, Math.Clamp(t, 0, 1)));
            waveIdleSpeed = startSpeed + SCROLL_ACCELERATION * t;
        }, Node).Play(ref fillTween);
    }

    /// <param name="sizeFrac">The share that is back in it, from 0 to 1.</param>
    public void Pulsate(float sizeFrac)
    {
        var start = Node.Scale.X;
        // Grows from half to full size: with 3 of 5 back, 0.5 + 0.5 * 0.6 = 0.8.
        var size = SMALLEST_SCALE + (1 - SMALLEST_SCALE) * Math.Clamp(sizeFrac, 0, 1);
        // The button has a resting size and a scale tween of its own; both must give way, or they
        // would work against the new size.
        InitScale = new(size);
        CancelScaleTween();
        Motion.Of(PULSATE_DURATION, Ease.Linear, t =>
        {
            // Makes 0.8 * 2 = 1.6 swings that fade to nothing at t = 1, so it ends at exactly the
            // new size.
            var swing = PULSATE_STRENGTH * (1 - t) * MathF.Sin(t * PULSATE_DURATION * PULSATE_FREQ * MathF.Tau);
            // The growth itself is done after a third of the time; the rest is only swinging.
            Node.Scale = new(Maths.Lerp(start, size, Eases.At(Ease.OutSine, MathF.Min(t * 3, 1))) + swing);
        }, Node).Play(ref pulsateTween);
    }

    public void PulsateShine()
    {
        // A punch that was cut short may have left another scale, which the new one would start
        // from.
        Shine.Node.Scale = Vector3.One;
        Shine.Node.PunchScale(new(0.25f), PULSATE_DURATION, PULSATE_FREQ).Play(ref shineTween);
    }

    /// <summary>It is whole again.</summary>
    public void ShineForever()
    {
        Body.Part("empty").Active = false;
        if (Body.Child("flame") is { } flame)
        {
            flame.Active = true;
            flame.Scale = Vector3.Zero;
            flame.ScaleTo(1, 0.4f, Ease.OutBack).Play();
        }
        Shine.Node.ScaleTo(FullShineScale, 0.4f, Ease.OutBack).Play(ref shineTween);
    }

    public void SetFaceSad()
    {
        isHappy = false;
        // Goes by the fill shown at this moment, which may still be rising. The part calls this
        // 0.5 seconds after an arrival, but the fill takes 0.8, so with 2 of 5 back it is still
        // below 0.4 and the mouth stays sad.
        Mouth.Sprite = fill < Consoled ? Pictures.FaceMouthSad : Pictures.FaceMouthSmile;
        ShowEyes(shut: false);
    }

    public void SetFaceHappy()
    {
        // Set before ShowEyes, which chooses between the happy and the blinking lids by it.
        isHappy = true;
        Mouth.Sprite = Pictures.FaceMouthHappy;
        ShowEyes(shut: true);
    }

    /// <summary>Something came that has to wait.</summary>
    public void BeginBlinking()
    {
        if (isHappy)
            return;
        // As if a pause had just run out: the next step shuts the eyes and draws a new number of
        // blinks.
        blinksLeft = 0;
        areEyesShut = false;
        blinkCooldown = 0;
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
        fillMaterial = Body.Part("full").Get<SpriteRenderer>()!.OwnMaterial("Fill");
        fillMaterial.Set("_WaveHeight", 0.022f);
        fillMaterial.Set("_CrestHeight", 0.035f);
        if (Body.Child("flame") is { } flame)
            flame.Active = false;
        // Needs fillMaterial, so it comes after the material is set.
        ShowFill(0);
    }

    protected override void OnStep()
    {
        base.OnStep();
        // Empty or full there is no edge for a wave, so the material is left alone.
        if (fill is > 0 and < 1)
        {
            waveOffset[0] = (waveOffset[0] + Time.Delta * waveIdleSpeed) % 1;
            fillMaterial.Set("_WaveOffset", waveOffset);
        }
        // While it is happy the cooldown does not even count down, so the shut eyes stay shut.
        if (!isHappy && (blinkCooldown -= Time.Delta) <= 0)
            Blink();
    }

    private void Blink()
    {
        // Draws 1 to 3 blinks at the start of a series. With 2: shut for 0.2 seconds, open for
        // 0.4, shut for 0.2, then open for a pause of 2 to 5 seconds, as the count has reached 0.
        if (!areEyesShut && blinksLeft == 0)
            blinksLeft = Session.Random.Next(MAX_BLINKS) + 1;
        ShowEyes(!areEyesShut);
        blinkCooldown = areEyesShut ? CLOSED_EYES_DURATION
            : --blinksLeft > 0 ? DELAY_BETWEEN_BLINKS
            : Session.Random.Range(MIN_BLINK_COOLDOWN, MAX_BLINK_COOLDOWN);
    }

    private void ShowEyes(bool shut)
    {
        areEyesShut = shut;
        Eyes.Sprite = !shut ? Pictures.FaceEyesOpen : isHappy ? Pictures.FaceEyesClosed : Pictures.FaceEyesBlink;
    }

    /// <summary>
    /// The only place that changes fill, so material, shine and candle always agree with it.
    /// </summary>
    private void ShowFill(float share)
    {
        fill = share;
        fillMaterial.Set("_FillAmount", share);
        Shine.Alpha = Maths.Lerp(DimShine, 1, share);
        if (Candle is { } candle)
            candle.Color = Color.Lerp(coldCandle, Color.White, share);
    }
}
