using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.ParentalGate;
using Utility.UI;

namespace Wumbles.Shell.Onboarding;

/// <summary>Leads a parent through the cards of the first launch, and then to the menu.</summary>
public sealed class LandingScreenController : BaseViewsController
{
    public const string KEY = "Onboarding_Completed";

    private const int TEST_ID = 2;
    private const int VERSION_B_VARIANT_ID = 2;

    private SceneWarmup? menu;

    public Scenes MainMenuScene { get; init; } = Scenes.MainMenu;

    /// <summary>The first card leads to the menu.</summary>
    public bool InstantSkipOnStart { get; init; }

    public required Veil Veil { get; init; }

    /// <summary>The cards of the shorter way.</summary>
    public IReadOnlyList<BaseView> BVersionOnlyViews { get; init; } = [];

    public static bool HasCompletedOnboarding
    {
        get => SavedData.GetIntOrDefault(KEY) == 1;
        set => SavedData.SetInt(KEY, value ? 1 : 0);
    }

    public static bool IsVersionB =>
        ABTesting.state == ABTesting.STATE_ENABLED && ABTesting.test_id == TEST_ID && ABTesting.variant_id == VERSION_B_VARIANT_ID;

    protected override void OnCreated()
    {
        var (chosen, other) = IsVersionB ? (BVersionOnlyViews, Views) : (Views, BVersionOnlyViews);
        foreach (var view in other.Except(chosen))
            view.Node.Active = false; // nobody would ever move it out of the way
        Views = chosen;
        // At once, where a tablet would need a moment to turn: the cards take their size from the screen.
        ScreenOrientationHelper.FollowWindow();
        Session.ScreenChanged += ScreenOrientationHelper.FollowWindow;
        base.OnCreated();
        LoadingScreen.TryHideLoadingScreen();
        FrameRateManager.SetAdaptiveFrameRate();
        Log.Info(FormattableString.Invariant($"Total time taken since app launch: {Session.Clock.Real - InitialSceneLoader.InitStartTime:00.00} seconds"));
    }

    // Whatever comes next, a game or the message after trouble, is made for a lying screen.
    protected override void OnDestroyed()
    {
        Session.ScreenChanged -= ScreenOrientationHelper.FollowWindow;
        ScreenOrientationHelper.SetAutoLandscape();
    }

    /// <summary>Signing in lies beside the way, not on it.</summary>
    public override bool CanShowNextCard => NextCard is OnboardingView;

    protected override void InitializeViews()
    {
        base.InitializeViews();
        if (TryGetView<ViewIntro>(out var intro))
            intro.OnSignInRequested += OpenParentalGate;
        if (TryGetView<ViewSignIn>(out var signIn))
        {
            signIn.OnCreateAccountRequested += ShowView<ViewCreateAccount>;
            signIn.OnSignInSuccess += FinishOnboarding;
        }
        if (TryGetView<ViewCreateAccount>(out var create))
            create.OnAccountRegisteredSuccess += FinishOnboarding;
        if (TryGetView<ViewPersonalizationLoading>(out var loading))
            loading.OnLoadingStarted = PrepareMenu;
        if (TryGetView<ViewInterestSelection>(out var interests))
            interests.IsVersionB = IsVersionB;
        TryOpen(true);
    }

    public override void TryShowNextView()
    {
        if (CanShowNextCard && !InstantSkipOnStart)
            base.TryShowNextView();
        else
            FinishOnboarding();
    }

    /// <summary>Accounts are nothing for children.</summary>
    public void OpenParentalGate() => ParentalGateManager.ShowPopup(TryOpenSignInView);

    public void TryOpenSignInView(bool gatePassed)
    {
        if (gatePassed)
            ShowView<ViewSignIn>();
    }

    public void FinishOnboarding()
    {
        HasCompletedOnboarding = true;
        LoadMainMenu();
    }

    /// <summary>Back from the first card. The next launch begins here again.</summary>
    public override void Close()
    {
        base.Close();
        LoadMainMenu();
    }

    private void LoadMainMenu()
    {
        CurrentCard?.DisableInteractivity();
        AudioController.TryFadeBackgroundMusic(0);
        Veil.Close(() => SceneLoader.LoadScene(MainMenuScene));
    }

    private void PrepareMenu() => menu ??= new(Node, SceneList.Find(MainMenuScene.ToString()));
}
