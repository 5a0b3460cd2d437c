/*
 * Builds a hidden overlay with a dancing figure and a line of text, and later swaps it in for a
 * set of cards. Add prepares everything and leaves the node inactive; Come activates it, fades the
 * cards out and lets figure and text grow from nothing. The cards are not deactivated here, they
 * only lose their alpha.
 */
using MVC_PortraitNavigation.Base;
using Wumbles.Parents;

namespace Wumbles.Shell.Onboarding;

/// <summary>Keeps a family company in the meadow when the cards are over and the menu isn't ready yet.</summary>
public sealed class WaitingWumble : Component
{
    /// <summary>
    /// Longer than Come's own motion, which ends after 0.15 + 0.45 = 0.6 seconds.
    /// </summary>
    public const float ArrivalSeconds = 0.9f;

    private const float GoneSeconds = 0.3f;
    private const float Height = 620;

    public required WumbleUISpineController Wumble { get; init; }

    public required Node Place { get; init; }

    public required Node Words { get; init; }

    /// <summary>What gives way.</summary>
    public required IReadOnlyList<UiGroup> Cards { get; init; }

    public static WaitingWumble Add(Node page, params IEnumerable<Node> cards)
    {
        var node = page.AddUiFill("Waiting");
        var place = node.AddUi("Place", Vector2.Zero, OnboardingCards.At(540, 1560));
        place.AddShadow(new(0, 4), new Vector2(0.62f, 0.08f) * Height);
        var wumble = place.AddUiWumble("Wumble", WumbleSkins.OrangeFluff, height: Height);
        var words = node.AddUi("Text", new(1000, 130), OnboardingCards.At(540, 800));
        words.Add(new Label { Text = "<jump>Getting everything ready</>", Size = 76, Weight = 130, Color = ButtonColor.Ink, Wraps = false });
        LyingLayout.Of(node).Set(place, new(0, -440)).AtBottom().Set(words, new(0, 290));
        node.Active = false;
        // Each card gets a group of its own here, whose alpha Come then fades.
        return node.Add(new WaitingWumble { Wumble = wumble, Place = place, Words = words, Cards = [.. cards.Select(static card => card.Add(new UiGroup { FadesAsOne = true }))] });
    }

    public void Come()
    {
        Node.Active = true;
        Node.Wake();
        (Place.Scale, Words.Scale) = (Vector3.Zero, Vector3.Zero);
        Wumble.PlayAnimation(WumbleSpineAnimationName.Dance01, loop: true);
        foreach (var card in Cards)
            NodeMotions.Between(card, GoneSeconds, Ease.OutSine, () => card.Alpha, 0, alpha => card.Alpha = alpha).Play();
        // The pause is half the cards' fade, so the growth starts after 0.15 seconds, while they
        // are still on their way out.
        Motion.Sequence(Motion.Pause(GoneSeconds / 2), Motion.Together(Place.ScaleTo(1, 0.45f, Ease.OutBack), Words.ScaleTo(1, 0.45f, Ease.OutBack))).Play();
    }
}
