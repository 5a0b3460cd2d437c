/*
 * Makes the items nod in turn for as long as the card has the focus. Gaining it starts an endless
 * routine, and losing it stops the routine and its tweens and puts the items back.
 */
namespace Wumbles.Shell.Onboarding;

/// <summary>What the child gets. The items nod one after another.</summary>
public sealed class ViewBenefits : OnboardingView
{
    private const float SCALE_PUNCH_AMOUNT = -0.12f;
    private const float SCALE_PUNCH_DURATION = 0.5f;
    private const float DELAY_EACH_SCALE = 0.152f;
    private const float DELAY_EACH_LOOP = 2;

    private readonly List<Tween> punches = [];
    private Routine? animateBenefitsCoroutine;

    public required IReadOnlyList<Node> BenefitItems { get; init; }

    protected override void HandleViewFocused()
    {
        base.HandleViewFocused();
        // Stopped first, so that two routines can never run side by side.
        StopAnimation();
        animateBenefitsCoroutine = Run(Animate());
    }

    protected override void HandleViewLostFocus()
    {
        base.HandleViewLostFocus();
        StopAnimation();
    }

    private IEnumerator<Wait?> Animate()
    {
        while (true)
        {
            punches.Clear();
            foreach (var item in BenefitItems)
            {
                punches.Add(item.PunchScale(new(SCALE_PUNCH_AMOUNT), SCALE_PUNCH_DURATION, ease: Ease.OutBack).Play());
                // Shorter than a punch, so the nods overlap: they start at 0, 0.152 and 0.304
                // seconds, and each lasts 0.5.
                yield return Wait.Seconds(DELAY_EACH_SCALE);
            }
            yield return Wait.Seconds(DELAY_EACH_LOOP);
        }
    }

    private void StopAnimation()
    {
        animateBenefitsCoroutine?.Stop();
        animateBenefitsCoroutine = null;
        foreach (var punch in punches)
            punch.Stop();
        // A punch stopped halfway leaves its item shrunken, so the resting pose is set by hand.
        foreach (var item in BenefitItems)
            (item.Angles, item.Scale) = (Vector3.Zero, Vector3.One);
    }
}
