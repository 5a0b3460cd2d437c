namespace Activities.RozivedArad;

/// <summary>An egg that floats until it is touched, and glows when the lamp's beam has reached it.</summary>
public abstract class RozivedAradEggBase : Component
{
    private const float FloatingSpeed = 1; // seconds for half a swing
    private const float FloatingMinRange = 0.5f;
    private const float FloatingMaxRange = 1;
    private const int MaxSemitoneChangeMultiplier = 2;
    private const int MinSemitoneChangeMultiplier = 1;
    private const float GlowFrom = 0.4f;
    private const float GlowSeconds = 0.1f;

    private Vector3 glowScale;
    private Tween floatingSequence;
    private Tween glowing;

    public required EggBody Body { get; init; }

    /// <summary>Where the beam aims.</summary>
    public Vector3 HitPoint => Body.EggPartHolder.WorldPosition;

    /// <summary>Up to one half-tone higher or two lower, so that the same letter never sounds like a machine.</summary>
    public static float RandomPitch() =>
        Session.Current.Random.Range(1 - MaxSemitoneChangeMultiplier * NarrationRequests.SEMITONE_PITCH_CHANGE, 1 + MinSemitoneChangeMultiplier * NarrationRequests.SEMITONE_PITCH_CHANGE);

    protected abstract void OnPointerClick();

    /// <summary>The beam has arrived.</summary>
    public abstract void OnLaserHit();

    public virtual void TryStoppingEggFloating() => floatingSequence.Stop();

    protected override void OnCreated()
    {
        glowScale = Body.Glow.Node.Scale;
        Body.Touch.OnClick += OnPointerClick;
    }

    protected void StartFloating()
    {
        floatingSequence.Stop();
        Body.EggPartHolder.Y = 0;
        floatingSequence = Body.EggPartHolder.MoveYTo(-Session.Random.Range(FloatingMinRange, FloatingMaxRange), FloatingSpeed, Ease.InOutSine).Loop(Cycle.Yoyo);
    }

    protected void SetEggShellLook(Sprite shell) => Body.Shell.Sprite = shell;

    protected void SetEggLetter(LetterName letter, Color color)
    {
        Body.Letter.Node.Active = true;
        Body.Letter.Write(letter, color);
    }

    /// <summary>With neither letter nor glow.</summary>
    protected void SetDefaultEggShell()
    {
        Body.Glow.Node.Active = Body.Letter.Node.Active = false;
        SetEggShellLook(Art.Games.RozivedArad.EggEmpty);
    }

    protected void EnableGlowSkin()
    {
        var glow = Body.Glow.Node;
        if (glow.Active)
            return;
        glow.Active = true;
        glow.Scale = glowScale * GlowFrom;
        glow.ScaleTo(glowScale, GlowSeconds, Ease.OutSine).Play(ref glowing);
    }
}
