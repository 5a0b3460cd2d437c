/*
 * Runs the life of one germ: Add makes it unseen, Show lets it grow and opens it to taps, and
 * OnPressed closes it, raises OnPoked, shrinks it and then raises OnTap. After that the same germ
 * can be shown again. IsAlive holds from the call of Show until the tap, while IsInteractive
 * begins only when it has grown. Each step also moves the picture, but not the node, away from a
 * finger that is near.
 */
namespace Activities.TeethCleaning;

/// <summary>Cheeky until it is tapped. It cowers before a finger, but only its picture does: it is as easily hit as ever.</summary>
public sealed class Bacteria : AnimatableButton
{
    public const int Order = 30;

    private const float SmallestReach = 1; // for a finger
    private const int HintTapLoopCount = 4;
    private const float HintScaleDuration = 0.2f;
    private const float HintTapScale = 1.3f;
    private const float SeesFinger = 2.4f;
    private const float CowersBy = 0.24f; // of its own size, as is the next
    private const float CowersSpeed = 14;
    private const float BraveAfter = 0.6f; // seconds in which the finger rests

    private static readonly Vector3 cowering = new(1.1f, 0.84f, 1);

    private Sprite picture = null!;
    private Sprite ouch = null!;
    private Tween wobbleTween;
    private Tween hideTween;
    private Vector2 finger;
    private float fingerRests = BraveAfter;

    public required SpriteRenderer Renderer { get; init; }

    public bool IsAlive { get; private set; }

    /// <summary>Tapped, and out of sight.</summary>
    public bool IsGone => !IsAlive && Node.Scale.X == 0;

    /// <summary>At once.</summary>
    public event Action? OnPoked;

    /// <summary>It has gone.</summary>
    public event Action<Bacteria>? OnTap;

    public static Bacteria Add(Node mouth, int kind, Vector2 at, float scale)
    {
        var node = mouth.Add($"Germ {kind}", at.WithZ(0));
        node.Scale = Vector3.Zero;
        // The radius is scaled with the node, so a small germ gets a larger one: at 0.6 it is 1 /
        // 0.6 + 0.24 = 1.91, about 1.14 in the mouth. At 1 it is 1.54. The added part covers the
        // picture when it has shrunk aside.
        node.Add(new CircleCollider { Radius = MathF.Max(1.3f, SmallestReach / scale) + CowersBy });
        var (picture, ouch) = (Pictures(kind)[0], Pictures(kind)[1]);
        SpritesComparer.Prepare([picture]);
        return node.Add(new Bacteria
        {
            Renderer = node.Add("Picture").Add(new SpriteRenderer { Sprite = picture, Order = Order }),
            picture = picture,
            ouch = ouch,
            InitScale = new(scale),
            IsInteractive = false,
            ClickSound = Audio.GenericSoundName.None,
        });
    }

    /// <summary>Cheeky, and tapped.</summary>
    public static Sprite[] Pictures(int kind) => [new DrawingName($"games/TeethCleaning/germ-{kind}"), new DrawingName($"games/TeethCleaning/germ-{kind}-ouch")];

    public override void Show(float time, float delay = 0, Ease ease = Ease.OutBack, Action? onShowCompleted = null)
    {
        // Set before the delay, so a germ that is still to come is not taken for gone.
        IsAlive = true;
        hideTween.Stop();
        Renderer.Sprite = picture;
        Node.Scale = Vector3.Zero;
        // Taps count only once it has grown; until then OnPressed ignores them.
        base.Show(time, delay, ease, () =>
        {
            IsInteractive = true;
            onShowCompleted?.Invoke();
        });
        Node.Angle = -4;
        wobbleTween.Stop();
        wobbleTween = Node.TurnTo(4, 0.5f, Ease.InOutSine).Loop(Cycle.Yoyo);
        Motion.Pause(delay).Play(static () => TeethSounds.Play("BacteriaAppear"));
    }

    /// <summary>Here I am!</summary>
    public void PlayHint()
    {
        Node.Scale = InitScale;
        ScaleAnimatedEase(InitScale * HintTapScale, HintScaleDuration, ease: Ease.OutSine, cycles: HintTapLoopCount, mode: Cycle.Yoyo);
    }

    protected override void OnStep()
    {
        base.OnStep();
        // The rest grows only while the pointer stands still and nothing touches. A finger held
        // down keeps it at 0, and a mouse that lies still is forgotten after 0.6 seconds.
        fingerRests = Session.Input.Pointer == finger && Session.Input.Touches.Count == 0 ? fingerRests + Time.Delta : 0;
        finger = Session.Input.Pointer;
        var away = Node.WorldPosition.XY() - Session.MainCamera!.ScreenToWorld(finger).XY();
        var isAfraid = IsInteractive && fingerRests < BraveAfter && away.Length() < SeesFinger;
        var picture = Renderer.Node;
        // At 60 steps a second this is about 0.23 of the way. The limit of 1 keeps a long step
        // from overshooting: 0.1 seconds would give 1.4.
        var step = MathF.Min(1, CowersSpeed * Time.Delta);
        // A finger exactly on the middle gives no direction, and normalizing zero would give NaN,
        // so the picture then stays centred and only squashes.
        picture.Position = Vector3.Lerp(picture.Position, isAfraid && away != default ? CowersBy * Vector2.Normalize(away).WithZ(0) : default, step);
        picture.Scale = Vector3.Lerp(picture.Scale, isAfraid ? cowering : Vector3.One, step);
    }

    public override void OnPressed(PointerEvent pointer)
    {
        if (!IsInteractive)
            return;
        IsInteractive = false;
        // Before OnPoked, as its listeners light the germs that are still alive and must leave
        // this one out.
        IsAlive = false;
        OnPoked?.Invoke();
        Renderer.Sprite = ouch;
        TeethSounds.Play("Tap");
        TeethSounds.Play("BacteriaScream");
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Node.WorldPosition, SpritesComparer.CalculateDominantColor(picture), 1);
        // A swelling hint would otherwise pull at the same scale as the squash below.
        CancelScaleTween();
        // Squashed, held and shrunk in 0.45 seconds. OnTap comes last, when the scale is 0 and
        // IsGone holds, so a listener may show this very germ again.
        Motion.Sequence(
            Node.ScaleTo(InitScale * new Vector3(1.22f, 0.86f, 1), 0.1f, Ease.OutQuad),
            Motion.Pause(0.15f),
            Node.ScaleTo(0, 0.2f, Ease.OutSine)).Play(ref hideTween, () => OnTap?.Invoke(this));
    }
}
