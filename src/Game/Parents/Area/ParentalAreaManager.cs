/*
 * Runs the grown-ups' area from the knock at the gate to the way back to the menu. A door leads to
 * OpenParentalGate, and the gate's answer comes to TryOpen, which opens the curtain, lets the
 * screen follow the window and shows a card. The events wired in InitializeViews then switch
 * between cards, until Close gives the doors back and leaves it to the curtain to call TurnBack.
 * The flag hasEditedProfile carries an edit from EditChildData to the moment the editor is left,
 * when it is reported.
 */
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Views;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth;
using Subscription.ParentalGate;
using Wumbles.Analytics;
using Wumbles.Parents;

namespace MVC_PortraitNavigation.ParentalArea.Controllers;

/// <summary>
/// The parents' cards over the menu: behind the gate, and made only when a grown-up first knocks.
/// </summary>
public sealed class ParentalAreaManager : BaseViewsController
{
    private const string CLOSED_FUNNEL_PREFIX = "Closed_";
    private const string PROFILE_EDITED_FUNNEL_PREFIX = "ProfileEdited";

    private ParentalAreaAnalyticsTracker analyticsTracker = null!;
    private bool hasEditedProfile;

    /// <summary>Of the scene; each asks for a grown-up first.</summary>
    public required IReadOnlyList<AnimatableButton> OpenParentalAreaButtons { get; init; }

    /// <summary>Builds the cards, home first.</summary>
    public required Func<IReadOnlyList<BaseView>> MakeViews { get; init; }

    /// <summary>Shown while the area is open.</summary>
    public required AreaCurtain Curtain { get; init; }

    public required SafeAreaFitter SafeAreaFitter { get; init; }

    protected override void OnCreated() => analyticsTracker = new();

    protected override void OnEnabled()
    {
        foreach (var button in OpenParentalAreaButtons)
            button.AddTriggerAction(OpenParentalGate);
    }

    protected override void OnDisabled()
    {
        foreach (var button in OpenParentalAreaButtons)
            button.RemoveTriggerAction(OpenParentalGate);
    }

    protected override void OnStarted() => Authentication.Start();

    /// <summary>Has the cards made, for which there is time while a year of birth is typed.</summary>
    public void Prepare()
    {
        // Cards that exist are kept, so the gate, TryOpen and the side panel may all call this. A
        // second pass would build a second set of cards.
        if (Views.Count > 0)
            return;
        Views = MakeViews();
        InitializeViews();
    }

    // Whatever comes next is made for a lying screen.
    protected override void OnDestroyed()
    {
        if (CurrentCard != null)
            TurnBack();
    }

    private void TurnBack()
    {
        // Unhooked before the turn, so that a change of screen brought about by the landscape call
        // can't lead back into FollowWindow.
        Session.ScreenChanged -= ScreenOrientationHelper.FollowWindow;
        ScreenOrientationHelper.SetAutoLandscape();
    }

    public void OpenParentalGate()
    {
        Prepare();
        ParentalGateManager.ShowPopup(TryOpen);
    }

    protected override void InitializeViews()
    {
        base.InitializeViews();
        // Cards are looked up by type, and one that MakeViews didn't supply just leaves its events
        // unwired.
        if (TryGetView<ViewParentsAreaNavigation>(out var home))
        {
            home.InitializeChildrenContainer(OpenEditProfile, HandleAddChildButtonPressed);
            home.OnPrintablesClicked += ShowView<ViewPrintableWorksheets>;
            home.OnNewsClicked += ShowView<ViewNews>;
            home.OnQuestionsClicked += ShowView<ViewFAQ>;
            home.OnFeedbackClicked += ShowView<ViewFeedbackForm>;
            home.OnSettingsClicked += ShowView<ViewSettings>;
            home.OnSignInClicked += ShowView<ViewSignIn>;
            home.OnPrivacyPolicyClicked += TermsAndPrivacy.OpenPrivacyPolicyLink;
            home.OnTermsOfUseClicked += TermsAndPrivacy.OpenTermsOfServiceLink;
            home.OnViewFocused += ClearViewsHistory; // back from here leaves the area
        }
        if (TryGetView<ViewEditChild>(out var editor))
        {
            editor.OnDelete += DeleteChildData;
            editor.OnEdit += EditChildData;
        }
        if (TryGetView<ViewSignIn>(out var signIn))
        {
            signIn.OnCreateAccountRequested += ShowView<ViewCreateAccount>;
            signIn.OnSignInSuccess += ShowView<ViewParentsAreaNavigation>;
        }
        if (TryGetView<ViewCreateAccount>(out var create))
            create.OnReadyToSignIn += SignInAfterCreation;
    }

    public override void TryOpen(bool success)
    {
        // Tracked before the check, so that failed attempts are counted too.
        analyticsTracker.TrackParentalGateCompleteAttempt(success);
        if (!success)
        {
            Log.Info("Parental gate failed to pass.");
            return;
        }
        // Does nothing after OpenParentalGate, but OpenSignInView gets here without having
        // prepared the cards.
        Prepare();
        Curtain.Open();
        ScreenOrientationHelper.FollowWindow();
        // Removing a handler that isn't there does nothing, so this pair leaves exactly one
        // subscription, whether or not TurnBack has run since the last opening.
        Session.ScreenChanged -= ScreenOrientationHelper.FollowWindow; // opened again while it was still closing
        Session.ScreenChanged += ScreenOrientationHelper.FollowWindow;
        base.TryOpen(true);
        analyticsTracker.ResetActionIndex();
        // Has to follow base.TryOpen, as there must be a current card by now: a null one would
        // throw.
        analyticsTracker.TrackViewOpened(CurrentCard!.GetType().Name);
        SafeAreaFitter.ApplySafeAreaAfterFrames(2);
        SafeAreaFitter.UpdateContinuously = true;
        foreach (var button in OpenParentalAreaButtons)
        {
            // The doors are both dead and hidden while the area is open; Close has to undo both.
            button.IsInteractive = false;
            button.Hide(0, Ease.OutSine);
        }
    }

    public override void Close()
    {
        base.Close();
        SafeAreaFitter.UpdateContinuously = false;
        foreach (var button in OpenParentalAreaButtons)
        {
            button.IsInteractive = true;
            button.Show(0);
        }
        // TurnBack is handed over, not called, as the sheet must cover the screen first. The
        // curtain starts its fade so that it ends when MoveDuration is up: with 0.5 seconds and a
        // fade of 0.3, it would run from 0.2 to 0.5.
        Curtain.Close(BaseView.MoveDuration, TurnBack);
    }

    public override void ShowView<T>(T view)
    {
        base.ShowView(view);
        analyticsTracker.TrackViewOpened(view.GetType().Name);
    }

    public override void ShowView<T>()
    {
        base.ShowView<T>();
        analyticsTracker.TrackViewOpened(typeof(T).Name);
    }

    public override void TryShowPreviousView()
    {
        // Has to come before the base call, which may change CurrentCard. However many edits were
        // made during the visit to the editor, they give one report.
        if (CurrentCard is ViewEditChild && hasEditedProfile)
        {
            // This is the edited child, because EditChildData has selected it.
            var profile = ProfileDataController.CurrentSelectedProfile;
            analyticsTracker.TrackProfileUpdated(profile.AvatarType.ToString(), ""); // a child's name stays out of all reports
            analyticsTracker.TrackActionFunnel(PROFILE_EDITED_FUNNEL_PREFIX);
            hasEditedProfile = false;
        }
        // Leaving the news gives "Closed_ViewNews"; without a current card only the prefix is
        // left.
        analyticsTracker.TrackActionFunnel(CLOSED_FUNNEL_PREFIX + CurrentCard?.GetType().Name);
        base.TryShowPreviousView();
    }

    private void SignInAfterCreation(string email)
    {
        if (!TryGetView<ViewSignIn>(out var signIn))
            return;
        ShowView(signIn);
        LeadBackToFirstView();
        signIn.EmailInputField.InputField.Text = email;
    }

    /// <summary>For those who have passed the gate already.</summary>
    public void AddNewProfile()
    {
        // Comes first, as it makes sure that the cards exist and the area is open before the
        // editor is shown.
        TryOpen(true);
        HandleAddChildButtonPressed();
    }

    /// <summary>For those who have passed the gate already.</summary>
    public void OpenSignInView()
    {
        // Also reports a passed gate, since TryOpen tracks its argument before anything else.
        TryOpen(true);
        ShowView<ViewSignIn>();
    }

    public void HandleAddChildButtonPressed()
    {
        // The child that is there from the start has no name yet: the first to be added is that one.
        if (ProfileDataController.ProfileDataWrapper is not { IsInitialProfileModified: true })
        {
            // Reached as well when there is no wrapper at all, since null doesn't match the
            // pattern. No profile is generated and no creation is tracked on this path.
            OpenEditor(ProfileDataController.CurrentSelectedProfile, isAdding: true);
            return;
        }
        // Checked before AddProfile: OpenEditor would give up without an editor, and a profile
        // that nobody could fill in would stay behind.
        if (!TryGetView<ViewEditChild>(out _))
            return;
        analyticsTracker.TrackProfileCreated();
        // Held in a local, so that the object added to the list is the very one that is edited.
        var profile = ProfileDataController.GenerateNewProfileData;
        ProfileDataController.AddProfile(profile);
        OpenEditor(profile, isAdding: true);
    }

    public void OpenEditProfile(ProfileData profileData) => OpenEditor(profileData, isAdding: false);

    private void OpenEditor(ProfileData profileData, bool isAdding)
    {
        if (!TryGetView<ViewEditChild>(out var editor))
            return;
        // The mode and the child are set before the card is shown, so that it never appears with
        // those of the last visit.
        editor.IsAdding = isAdding;
        editor.CurrentEditingProfile = profileData;
        ShowView(editor);
    }

    public void EditChildData(ProfileData profile)
    {
        hasEditedProfile = true;
        ProfileDataController.EditProfile(profile);
        ProfileDataController.CurrentSelectedProfile = profile;
    }

    public void DeleteChildData(ProfileData profile)
    {
        ProfileDataController.RemoveProfile(profile);
        hasEditedProfile = false; // or a neighbour would be reported as changed
        // Goes last, because it reads the flag cleared above and the editor's child is gone by
        // now.
        TryShowPreviousView();
    }
}
