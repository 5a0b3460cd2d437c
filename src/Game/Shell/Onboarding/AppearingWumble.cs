/*
 * Brings a Wumble, its paws and a word of praise into view over a card. Initialize has to run
 * first: it notes the resting heights, then hides the parts by moving, fading or shrinking them.
 * Appear animates them back to what was noted and plays a sound.
 */
namespace Wumbles.Shell.Onboarding;

/// <summary>Comes up from behind the card with a kind word, once, and holds on to its edge.</summary>
public sealed class AppearingWumble : Component
{
    private const float APPEAR_DURATION = 0.6f;
    private const float APPEAR_OFFSET = -40;
    private const float GripSeconds = 0.22f;
    private const float RiseSeconds = 0.45f;
    private const float DuckDepth = 420;

    private float initY;
    private float restHeight;
    private Tween appearSequence;

    /// <summary>Fades as one picture.</summary>
    public required UiGroup WumbleImage { get; init; }

    public required Label WumbleText { get; init; }

    /// <summary>The bubble around the text fades with it.</summary>
    public UiGroup? Bubble { get; init; }

    /// <summary>Ducks behind the card until then.</summary>
    public required Node Wumble { get; init; }

    public required IReadOnlyList<Node> Paws { get; init; }

    /// <summary>
    /// Set as soon as Appear has started its motions, not when they have ended.
    /// </summary>
    public bool HasAppeared { get; private set; }

    /// <summary>
    /// Call it once, with the nodes at rest: a second call would note the lowered places as resting
    /// ones, 40 and 420 units too low.
    /// </summary>
    public void Initialize()
    {
        initY = WumbleImage.Node.Y;
        WumbleImage.Node.Y = initY + APPEAR_OFFSET;
        WumbleImage.Alpha = 0;
        SetTextAlpha(0);
        restHeight = Wumble.Y;
        Wumble.Y -= DuckDepth;
        foreach (var paw in Paws)
            paw.Scale = Vector3.Zero;
    }

    public void Appear()
    {
        appearSequence.Stop();
        // The words wait for the picture: 0.6 s for that, then 0.6 s for text and bubble. Wumble
        // and paws below run beside this sequence, not after it.
        appearSequence = Motion.Sequence(
            Motion.Together(
                NodeMotions.Between(this, APPEAR_DURATION, Ease.OutSine, () => WumbleImage.Alpha, 1, alpha => WumbleImage.Alpha = alpha),
                WumbleImage.Node.MoveYTo(initY, APPEAR_DURATION, Ease.OutSine)),
            NodeMotions.Between(this, APPEAR_DURATION, Ease.OutSine, () => WumbleText.Alpha, 1, SetTextAlpha)).Play();
        Wumble.MoveYTo(restHeight, RiseSeconds, Ease.OutBack).Play();
        foreach (var paw in Paws)
            paw.ScaleTo(1, GripSeconds, Ease.OutBack).Play();
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Wave"));
        HasAppeared = true;
    }

    private void SetTextAlpha(float alpha)
    {
        WumbleText.Alpha = alpha;
        if (Bubble != null)
            Bubble.Alpha = alpha;
    }
}
