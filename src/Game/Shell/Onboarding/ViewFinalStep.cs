/*
 * Celebrates when the card gets the focus, with a sound and confetti at the middle of the card,
 * and reports both the showing and the step onward.
 */
using Wumbles.Analytics;

namespace Wumbles.Shell.Onboarding;

/// <summary>All is set: off to the menu.</summary>
public sealed class ViewFinalStep : OnboardingView
{
    protected override void ReportFocus()
    {
        AnalyticsTracker.TrackAllSetShow();
        AudioController.TryPlayGenericSoundByName(GenericSoundName.TaskComplete01);
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti.OnCanvas(), Node.Rect!.OnScreen.Center.WithZ(0), Node.Parent);
    }

    protected override void ReportForward() => AnalyticsTracker.TrackAllSetContinue();
}
