/*
 * Runs the detergent bottle from its shelf to the washer's drawer and back. The caller sends it
 * with ComeTo, makes it touchable with Initialize, runs PourInto after the click and ends with
 * GoBack. The node itself only travels; tipping and scaling happen on its body, so the spout stays
 * in place while the bottle turns about it.
 */
using Activities.Toolkit;
using static Wumbles.Art.Games.VuzaDadaraz;

namespace Activities.VuzaDadaraz;

/// <summary>Waits on its shelf until a paw fetches it, then tips over the open drawer and pours when it is touched, or pulled. Its own point is the spout.</summary>
public sealed class DetergentBottle_VuzaDadaraz : TouchButton
{
    public const int Order = 40;

    /// <summary>From its shelf to the drawer.</summary>
    public const float BottleAnimationDuration = 0.5f;

    /// <summary>Its handle, in the units of its body.</summary>
    public static readonly Vector2 Grip = new(1.02f, -1.45f);

    private const float OnShelf = 0.44f;
    private const float NewDetergentScale = 0.66f;
    private const float BottleRotationWhenPouring = -145; // its body is on the Wumble's side
    private const float DetergentGlowIdleDuration = 3.5f; // while it pours
    private const float StreamWidth = 0.56f;

    /// <summary>
    /// In the room's own space, unlike the place given to ComeTo, which is a world position.
    /// </summary>
    private static readonly Vector3 shelf = new(5.18f, 4.34f, 0);

    private Action<DetergentBottle_VuzaDadaraz>? clickCallback;
    private AudioObject? sound;
    private Tween swayTween;

    /// <summary>It turns about the spout.</summary>
    public required Node ScalePivot { get; init; }

    public required SpriteRenderer Picture { get; init; }

    /// <summary>In its middle, where a finger would touch it.</summary>
    public required Node Glow { get; init; }

    public required Node Stream { get; init; }

    public static DetergentBottle_VuzaDadaraz Add(Node room)
    {
        var node = room.Add("Detergent", shelf);
        // A child of the node and not of the body, so the liquid falls straight down however far
        // the bottle is tipped.
        var stream = node.Add("Stream");
        stream.Add("Liquid", new(0, -1.46f, 0)).Add(new SpriteRenderer { Sprite = DetergentStream, Order = 16 });
        // No height means no liquid. The picture hangs below this point, so the stream grows
        // downwards from the spout.
        stream.Scale = new(StreamWidth, 0, 1);
        var body = node.Add("Body");
        body.Scale = new(OnShelf);
        var glow = body.Add("Glow", new(0.04f, -1.35f, 0));
        glow.Add(new SpriteRenderer { Sprite = BottleGlow, Order = Order - 2 });
        glow.Active = false;
        var picture = body.Add("Bottle", new(0.04f, -1.35f, 0)).Add(new SpriteRenderer { Sprite = Detergent, Order = Order });
        node.Add(new CircleCollider { Radius = 1.5f, Offset = new(-0.5f, 0.8f) });
        // Not touchable until Initialize has set the callback.
        return node.Add(new DetergentBottle_VuzaDadaraz { ScalePivot = body, Picture = picture, Glow = glow, Stream = stream, IsInteractive = false, ClickSound = GenericSoundName.None });
    }

    /// <summary>It waits to be touched, once.</summary>
    public void Initialize(Action<DetergentBottle_VuzaDadaraz> clickCallback)
    {
        this.clickCallback = clickCallback;
        IsInteractive = true;
    }

    public void ComeTo(Vector3 place)
    {
        // The open picture and the glow wait for the arrival, so they do not show on the way.
        Node.MoveWorldTo(place, BottleAnimationDuration, Ease.InOutSine).Play(onDone: () =>
        {
            Picture.Sprite = DetergentOpen;
            Glow.Active = true;
        });
        // Once tipped, it sways between -145 and -149 degrees without end, until PourInto stops
        // it.
        ScalePivot.TurnTo(BottleRotationWhenPouring, BottleAnimationDuration, Ease.InOutSine).Play(onDone: () => swayTween = ScalePivot.TurnTo(BottleRotationWhenPouring - 4, 0.7f, Ease.InOutSine).Loop(Cycle.Yoyo));
        ScalePivot.ScaleTo(NewDetergentScale, BottleAnimationDuration, Ease.InOutSine).Play();
    }

    public override void Click()
    {
        base.Click();
        HandleClick();
    }

    public IEnumerator<Wait?> PourInto(WasherDrawer drawer)
    {
        // ComeTo must have finished by now. Its end switches on the sway and the glow, and if that
        // came later, it would undo these two lines. The sway also has to end before the punch
        // below turns the same body.
        swayTween.Stop();
        Glow.Active = false;
        sound = SoundType_VuzaDadaraz.WashingPourWashingDetergent.PlayLoopingClip();
        Stream.ScaleTo(StreamWidth, 0.15f, Ease.OutSine).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, drawer.Tray.WorldPosition);
        drawer.Soap.FadeTo(1, DetergentGlowIdleDuration, Ease.Linear).Play();
        ScalePivot.PunchAngles(new(0, 0, 4), DetergentGlowIdleDuration, 3, fades: false).Play();
        // As long as the soap takes to appear in the tray, so that both are finished together.
        yield return Wait.Seconds(DetergentGlowIdleDuration);
        sound?.StopSound(0.2f);
        // Not waited for: the routine ends while the stream is still closing.
        Stream.ScaleTo(new Vector3(StreamWidth, 0, 1), 0.15f, Ease.InSine).Play();
    }

    /// <summary>To its shelf.</summary>
    public void GoBack()
    {
        Picture.Sprite = Detergent;
        Motion.Together(
            Node.MoveTo(shelf, BottleAnimationDuration, Ease.InOutSine),
            ScalePivot.TurnTo(0, BottleAnimationDuration, Ease.InOutSine),
            ScalePivot.ScaleTo(OnShelf, BottleAnimationDuration, Ease.InOutSine)).Play();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // If the bottle is disabled while it pours, the routine may not reach its own stop, and
        // the looping sound would remain.
        sound?.StopSound();
    }

    private void HandleClick()
    {
        // Switched off before the callback, so that a second touch cannot pour again, while a
        // callback that calls Initialize can still make the bottle touchable.
        IsInteractive = false;
        clickCallback?.Invoke(this);
    }
}
