namespace Wumbles.Shell.Onboarding;

/// <summary>Comes up from behind the card with a kind word, once.</summary>
public sealed class AppearingWumble : Component
{
    private const float APPEAR_DURATION = 0.6f;
    private const float APPEAR_OFFSET = -40;

    private float initY;
    private Tween appearSequence;

    public required UiImage WumbleImage { get; init; }

    public required Label WumbleText { get; init; }

    /// <summary>The bubble around the text fades with it.</summary>
    public UiGroup? Bubble { get; init; }

    public bool HasAppeared { get; private set; }

    public void Initialize()
    {
        initY = WumbleImage.Node.Y;
        WumbleImage.Node.Y = initY + APPEAR_OFFSET;
        WumbleImage.Alpha = 0;
        SetTextAlpha(0);
    }

    public void Appear()
    {
        appearSequence.Stop();
        appearSequence = Motion.Sequence(
            Motion.Together(
                NodeMotions.Between(this, APPEAR_DURATION, Ease.OutSine, () => WumbleImage.Alpha, 1, alpha => WumbleImage.Alpha = alpha),
                WumbleImage.Node.MoveYTo(initY, APPEAR_DURATION, Ease.OutSine)),
            NodeMotions.Between(this, APPEAR_DURATION, Ease.OutSine, () => WumbleText.Alpha, 1, SetTextAlpha)).Play();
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
