/*
 * Leads from the counter to the terminal in two chains that StartTransition sets going together.
 * The card's animation ends in OnCardAnimationFinished, which shows the screen and brings the
 * terminal near. Meanwhile the coroutine waits a fixed time, slips the card in and raises
 * OnTransitionCompleted. Only their durations keep the two in step.
 */
using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>A card is put on the counter, and the eye goes close to the terminal.</summary>
public sealed class CheckoutTransitionController : Component
{
    private const float CardReaderPatternAlpha = 0.395f;
    /// <summary>
    /// The card moves for 0.6 and turns for 0.3 seconds, then the zoom takes 0.8: 1.7 in all. If
    /// one of them grows, this has to grow too, or the card slips into a terminal that is still
    /// moving.
    /// </summary>
    private const float TransitionDurationSeconds = 1.7f; // until the terminal is near
    private const float ZoomSeconds = 0.8f;

    public required DebitCard DebitCard { get; init; }

    /// <summary>All that is seen while paying.</summary>
    public required Node Screen { get; init; }

    public required SpriteRenderer Background { get; init; }

    public required SpriteRenderer Pattern { get; init; }

    public required Node Terminal { get; init; }

    public event Action? OnTransitionCompleted;

    public static CheckoutTransitionController Add(Node scene, Node screen, Node terminal, WumbleNPCAnimator payer) => scene.Add("Transition").Add(new CheckoutTransitionController
    {
        DebitCard = DebitCard.Add(scene, payer),
        Screen = screen,
        Background = screen.Add("Background").Add(new Backdrop { Sprite = BgTerminal, IsSeenFromAbove = true, Order = 100, Alpha = 0 }),
        Pattern = screen.Add("Pattern").Add(new Backdrop { Sprite = TerminalPattern, IsSeenFromAbove = true, Order = 101, Alpha = 0 }),
        Terminal = terminal,
    });

    public void StartTransition() => Run(TransitionToNextStep());

    protected override void OnCreated() => Screen.Active = false;

    private IEnumerator<Wait?> TransitionToNextStep()
    {
        DebitCard.StartAnimateCard(OnCardAnimationFinished);
        yield return Wait.Seconds(TransitionDurationSeconds);
        DebitCard.SlipIntoTerminal();
        OnTransitionCompleted?.Invoke();
    }

    private void OnCardAnimationFinished()
    {
        AudioController.TryPlayGenericSoundByName(GenericSoundName.Transition02);
        Screen.Active = true;
        Background.FadeTo(1, ZoomSeconds / 2, Ease.OutQuart).Play();
        Pattern.FadeTo(CardReaderPatternAlpha, ZoomSeconds, Ease.OutQuart).Play();
        // Kept before the terminal is put where the card lies, as this is where its move has to
        // end.
        var place = Terminal.Position;
        Terminal.Position = DebitCard.Node.Position;
        Terminal.Scale = new(0.1f);
        Terminal.MoveTo(place, ZoomSeconds, Ease.OutSine).Play();
        Terminal.ScaleTo(1, ZoomSeconds, Ease.OutSine).Play();
    }
}
