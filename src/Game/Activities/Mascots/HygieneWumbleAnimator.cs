/*
 * Adds to the Wumble a front piece whose depth can be changed, and a goodbye. Initialize remembers
 * the drawn depth before moving the piece, and SetBodyToFront brings it back.
 */
namespace Activities;

/// <summary>The Wumble that is washed and brushed: a piece of its front can come before what lies on it.</summary>
public class HygieneWumbleAnimator : WumbleNPCAnimator
{
    private const float BODY_FRONT_HIDDEN_Z = -0.01f;

    private float initialBodyFrontZ;

    public Node? BodyFrontTransform { get; init; }

    public string GoodbyeAnimation { get; init; } = nameof(WumbleSpineAnimationName.Wave02);

    public override void Initialize()
    {
        // Checked before the base call, which sets the flag; a second pass would remember the
        // hidden depth as the initial one.
        if (IsInitialized)
            return;
        base.Initialize();
        initialBodyFrontZ = BodyFrontTransform?.Z ?? 0;
        SetBodyFrontZ(BODY_FRONT_HIDDEN_Z);
    }

    public void SetBodyToFront() => SetBodyFrontZ(initialBodyFrontZ);

    public void SetBodyFrontZ(float z)
    {
        if (BodyFrontTransform != null)
            BodyFrontTransform.Z = z;
    }

    public void PlayGoodbyeAnimation(Action? onComplete = null)
    {
        // Not an idle mix, so the pastime ends and OnStep won't interrupt the wave.
        CurrentPlayingMix = WumbleSpineAnimationsMixType.Goodbye;
        SpineController.TryPlayAnimation((int)SpineAnimationTrack.Main, GoodbyeAnimation, loop: false, onComplete);
    }
}
