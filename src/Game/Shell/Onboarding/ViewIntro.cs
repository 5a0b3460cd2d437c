/*
 * Offers two ways on: forward through the base class, or a sign-in request raised as an event.
 * Each step forward is reported to AnalyticsTracker, but to FirebaseWrapper only until a flag in
 * SavedData says it was sent.
 */
using Wumbles.Analytics;

namespace Wumbles.Shell.Onboarding;

/// <summary>Says hello.</summary>
public sealed class ViewIntro : OnboardingView
{
    public const string FIREBASE_EVENT_KEY = "Firebase_Intro_Event_Sent";

    /// <summary>For families that know the app already.</summary>
    public required AnimatableButton SignInButton { get; init; }

    public event Action? OnSignInRequested;

    private static bool IsFirebaseEventSent
    {
        get => SavedData.GetIntOrDefault(FIREBASE_EVENT_KEY) == 1;
        set => SavedData.SetInt(FIREBASE_EVENT_KEY, value ? 1 : 0);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Paired with the removal in OnDisabled, or a card enabled again would ask twice for one
        // tap.
        SignInButton.AddTriggerAction(RequestSignIn);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        SignInButton.RemoveTriggerAction(RequestSignIn);
    }

    private void RequestSignIn()
    {
        // Ignored once the card is left or out of focus. Asking does not itself leave the card, so
        // it may be repeated.
        if (IsAnswerable)
            OnSignInRequested?.Invoke();
    }

    protected override void ReportFocus() => AnalyticsTracker.TrackShowStart();

    protected override void ReportForward()
    {
        AnalyticsTracker.TrackClickedStart();
        if (IsFirebaseEventSent)
            return;
        FirebaseWrapper.TrackGenericEvent("clicked_start");
        IsFirebaseEventSent = true;
    }
}
