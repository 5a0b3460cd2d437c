using Wumbles.Analytics;
using Wumbles.Sdk;

namespace Wumbles.Shell.Onboarding;

/// <summary>Says hello.</summary>
public sealed class ViewIntro : OnboardingView
{
    public const string FIREBASE_EVENT_KEY = "Firebase_Intro_Event_Sent";

    private static bool IsFirebaseEventSent
    {
        get => SavedData.GetIntOrDefault(FIREBASE_EVENT_KEY) == 1;
        set => SavedData.SetInt(FIREBASE_EVENT_KEY, value ? 1 : 0);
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
