/*
 * A germ that pops up, wobbles and can be tapped away. Appear starts its round: it grows, and only
 * at full size can it be pressed. OnPressed raises OnPoked at once, squashes the germ, and raises
 * OnTap when it has shrunk to nothing; a listener may then call Appear to start the round again.
 */
namespace Activities.TeethCleaning;

/// <summary>Cheeky until it is tapped. It reacts to the press itself.</summary>
public sealed class Germ : AnimatableButton
{
    public const int Order = 30;

    private const float SmallestReach = 1; // for a finger

    private Sprite picture = null!;
    private Sprite ouch = null!;
    private Tween wobbleTween;
    private Tween hideTween;

    public required SpriteRenderer Renderer { get; init; }

    public bool IsAlive { get; private set; }

    /// <summary>At once.</summary>
    public event Action? OnPoked;

    /// <summary>It has gone.</summary>
    public event Action<Germ>? OnTap;

    public static Germ Add(Node mouth, int kind, Vector2 at, float scale)
    {
        var node = mouth.Add($"Germ {kind}", at.WithZ(0));
        node.Scale = new(scale);
        // The radius is in the node's own units, so dividing by the scale keeps a reach of at
        // least 1 in the mouth: scale 0.5 gives 2, scale 1 gives 1.3.
        node.Add(new CircleCollider { Radius = MathF.Max(1.3f, SmallestReach / scale) });
        Sprite picture = new DrawingName($"games/TeethCleaning/germ-{kind}");
        return node.Add(new Germ
        {
            Renderer = node.Add(new SpriteRenderer { Sprite = picture, Order = Order }),
            picture = picture,
            ouch = new DrawingName($"games/TeethCleaning/germ-{kind}-ouch"),
            InitScale = new(scale),
            IsInteractive = false,
            ClickSound = Audio.GenericSoundName.None,
        });
    }

    public void Appear(float delay)
    {
        IsAlive = true;
        // A shrinking still under way from the last tap would work against the growing.
        hideTween.Stop();
        Renderer.Sprite = picture;
        Node.Scale = Vector3.Zero;
        Show(0.3f, delay, Ease.OutBack, () => IsInteractive = true);
        Node.Angle = -4;
        wobbleTween.Stop();
        wobbleTween = Node.TurnTo(4, 0.5f, Ease.InOutSine).Loop(Cycle.Yoyo);
        TeethSounds.Play("BacteriaAppear");
    }

    public override void OnPressed(PointerEvent pointer)
    {
        if (!IsInteractive)
            return;
        // Both are cleared before OnPoked, so a second press is ignored and listeners no longer
        // find this germ alive.
        IsInteractive = false;
        IsAlive = false;
        OnPoked?.Invoke();
        Renderer.Sprite = ouch;
        TeethSounds.Play("Tap");
        TeethSounds.Play("BacteriaScream");
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, Node.WorldPosition);
        CancelScaleTween();
        Motion.Sequence(
            Node.ScaleTo(InitScale * new Vector3(1.22f, 0.86f, 1), 0.1f, Ease.OutQuad),
            Motion.Pause(0.15f),
            Node.ScaleTo(0, 0.2f, Ease.OutSine)).Play(ref hideTween, () => OnTap?.Invoke(this));
    }
}
