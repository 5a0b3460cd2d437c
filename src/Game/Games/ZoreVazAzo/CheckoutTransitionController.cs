using static Wumbles.Art.Games.ZoreVazAzo;

namespace Activities.ZoreVazAzo;

/// <summary>A card slides over the counter, and the eye goes close to the terminal.</summary>
public sealed class CheckoutTransitionController : Component
{
    private const float CardReaderPatternAlpha = 0.395f;
    private const float CardSeconds = 0.6f;
    private const float ZoomSeconds = 0.8f;
    private const float SlipSeconds = 0.4f;

    private static readonly Vector3 cardOnCounter = new(-2.6f, -2.3f, 0);
    private static readonly Vector3 cardInTerminal = new(6.5f, 3.42f, 0);

    public required Node Card { get; init; }

    /// <summary>All that is seen while paying.</summary>
    public required Node Screen { get; init; }

    public required SpriteRenderer Background { get; init; }

    public required SpriteRenderer Pattern { get; init; }

    public required Node Terminal { get; init; }

    /// <summary>The terminal comes near.</summary>
    public event Action? OnScreenOpened;

    public event Action? OnTransitionCompleted;

    public static CheckoutTransitionController Add(Node scene, Node screen, Node terminal)
    {
        var card = scene.Add("Card", new(-17, -4, 0));
        card.Add(new SpriteRenderer { Sprite = PaymentCard, Order = 80 });
        return scene.Add("Transition").Add(new CheckoutTransitionController
        {
            Card = card,
            Screen = screen,
            Background = screen.Add("Background").Add(new Backdrop { Sprite = BgTerminal, IsSeenFromAbove = true, Order = 100, Alpha = 0 }),
            Pattern = screen.Add("Pattern").Add(new Backdrop { Sprite = TerminalPattern, IsSeenFromAbove = true, Order = 101, Alpha = 0 }),
            Terminal = terminal,
        });
    }

    public void StartTransition() => Run(Transition());

    protected override void OnCreated() => Screen.Active = false;

    private IEnumerator<Wait?> Transition()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/ZoreVazAzo/AppearSound"));
        Card.MoveTo(cardOnCounter, CardSeconds, Ease.OutBack).Play();
        Card.TurnTo(12, CardSeconds, Ease.OutQuart).Play();
        yield return Wait.Seconds(CardSeconds);
        Card.PunchScale(new(-0.1f, -0.1f, 0), 0.3f, 3).Play();
        yield return Wait.Seconds(0.3f);

        AudioController.TryPlayGenericSoundByName(GenericSoundName.Transition02);
        Screen.Active = true;
        OnScreenOpened?.Invoke();
        Background.FadeTo(1, ZoomSeconds / 2, Ease.OutQuart).Play();
        Pattern.FadeTo(CardReaderPatternAlpha, ZoomSeconds, Ease.OutQuart).Play();
        var place = Terminal.Position;
        Terminal.Position = cardOnCounter;
        Terminal.Scale = new(0.1f);
        Terminal.MoveTo(place, ZoomSeconds, Ease.OutSine).Play();
        Terminal.ScaleTo(1, ZoomSeconds, Ease.OutSine).Play();
        yield return Wait.Seconds(ZoomSeconds);

        Card.Get<SpriteRenderer>()!.Order = 104; // behind the terminal
        Card.Position = cardInTerminal + new Vector3(0.2f, 4, 0);
        Card.Angle = -6;
        Card.MoveTo(cardInTerminal, SlipSeconds, Ease.OutBack).Play();
        yield return Wait.Seconds(SlipSeconds);
        OnTransitionCompleted?.Invoke();
    }
}
