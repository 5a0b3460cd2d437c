/*
 * Builds the onboarding page layer by layer, then ties its shared parts to the controller. Layers
 * are added from back to front: hills, the area where the Wumble ducks, the cards, and a front
 * layer for dots and windows. The controller decides which card is shown; the handler of
 * CardChanged only lets the Wumble, the dots and the slide follow.
 */
using MVC_PortraitNavigation.Base;
using Wumbles.Parents;

namespace Wumbles.Shell.Onboarding;

/// <summary>The first launch: a few cards for the parent.</summary>
public static class LandingScene
{
    private const int Chapters = 5;
    /// <summary>
    /// Becomes (0, 320). The cards with a mascot start their frame at the same 640, so both have to
    /// change together.
    /// </summary>
    private static readonly Vector2 edge = OnboardingCards.At(540, 640);

    public static void Build(Node scene)
    {
        var sky = Palette.SkyLight;
        scene.Add("Camera").Add(new Camera { Background = sky, ShowsSurroundings = true });
        var page = scene.AddCanvas("Onboarding");
        page.Add(new UsesKeyboard());
        CardBackdrop.Add(page, Art.Onboarding.BgHills, Art.Onboarding.BgHills);
        var behind = page.AddUiFill("Behind");
        (behind.Rect!.OffsetMin, behind.Rect.OffsetMax) = (new(-2000, 130), new(2000, -130)); // who ducks must not show below the card
        behind.Add(new ClipArea());
        LyingLayout.Of(behind).Set(behind, new(0, 60), new(4000, -40));
        var viewport = page.AddUiFill("Cards");
        var front = page.AddUiFill("Front");
        LyingLayout.Of(front).GrowsWithWindow = true;
        var wumble = PeekingWumble.Add(behind, front, edge);
        var dots = PageDots.Add(front, Chapters, OnboardingCards.At(540, 120));

        var cards = new OnboardingCards(viewport, front);
        // Kept in variables, like the others here, where both lists of the controller hold the
        // same instance.
        var intro = cards.AddIntro();
        var interests = cards.AddInterests();
        var personalization = cards.AddPersonalization();
        var final = cards.AddFinalStep();
        var messages = front.AddMessageWindow();
        var signIn = AccountCards.AddSignIn(viewport, messages, AccountCards.AddForgotPassword(front, messages, front.AddWarningWindow()));
        var create = AccountCards.AddCreateAccount(viewport, messages);
        messages.Node.Index = front.Children.Count - 1; // tells how the others ended
        var controller = page.Add(new LandingScreenController
        {
            Veil = Veil.Add(scene, sky),
            CardHideDirection = Direction.Right,
            CardAppearDirection = Direction.Left,
            Views = [intro, cards.AddAge(), interests, .. cards.AddQuestions(), personalization, cards.AddBenefits(), final, signIn, create],
            BVersionOnlyViews = [intro, interests, personalization, final, signIn, create],
        });
        // Index of the onboarding card shown last, -1 until there is one. Account cards return
        // before it is set, and the cast below relies on that.
        var last = -1;
        controller.CardChanged += index =>
        {
            if (index < 0)
                return;
            // The index counts in the list that the controller uses now, which may be the shorter
            // one, so the view is looked up there each time.
            dots.Node.Active = controller.Views[index] is OnboardingView;
            if (controller.Views[index] is not OnboardingView card)
            {
                wumble.Change(false, toLeft: true); // another one looks over these cards
                return;
            }
            wumble.Change(card.HasMascot, toLeft: index > last);
            dots.Show(card.Chapter);
            if (last >= 0)
                card.SlideIn((OnboardingView)controller.Views[last], fromRight: index > last);
            last = index;
        };
        scene.Add(new OnboardingMusic());
    }

    private sealed class OnboardingMusic : Component
    {
        protected override void OnStarted() => AudioController.TryPlayBackgroundMusic(SoundClip.Find("music/Onboarding"), volume: 0.6f);
    }
}
