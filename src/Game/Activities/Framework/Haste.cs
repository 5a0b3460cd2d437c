using Utility.UI;
using Wumbles.Engine.Testing;

namespace Activities;

/// <summary>
/// Whoever taps in vain while there is nothing to do has seen enough: all goes on faster until there is something again. What is
/// said keeps its time, and a tap on a thing that answers is play.
/// </summary>
public sealed class Haste : Component
{
    private const float Pace = 2.5f;
    private const float StaySeconds = 1.5f; // a busy child's last taps go on for a moment, and would take away what it has earned
    private const float TapSeconds = 0.3f;
    private const int StepsBetweenLooks = 6;

    private double busyAt;
    private float held;
    private bool hasLooked; // since then
    private bool isWaiting;
    private bool isWanted;
    private bool isOn;

    /// <summary>The child plays, though there may be nothing to touch for a moment.</summary>
    public Func<bool>? IsPlaying { get; init; }

    /// <summary>For those who know what comes.</summary>
    public void Begin() => isWaiting = isWanted = true;

    public void End()
    {
        isWaiting = isWanted = hasLooked = false;
        busyAt = Time.UnscaledNow;
    }

    protected override void OnStarted() => busyAt = Time.UnscaledNow;

    protected override void OnStep()
    {
        var touches = Session.Input.Touches;
        held = touches.Count > 0 ? held + Time.UnscaledDelta : 0;
        if (held > TapSeconds || LoadingScreen.Instance is { IsLoadingScreenActive: true })
            End();
        foreach (var touch in touches)
        {
            if (touch.Phase != TouchPhase.Began)
                continue;
            if (isWaiting)
                isWanted |= Session.Input.PressedBy(touch.Id) is not { } thing || Session.IsBackground(thing);
            else if (IsLongAgo)
                End(); // what it does now may take a while
        }
        // Not at the touch, which may have been the last thing to do.
        if (isWaiting ? Time.Step % StepsBetweenLooks == 0 : !hasLooked && IsLongAgo)
            Look();
        Change(isWanted && !NarratorPlayer.IsAnyoneSpeaking);
    }

    // Or the whole app would stay fast.
    protected override void OnDisabled() => Change(false);

    private bool IsLongAgo => Time.UnscaledNow > busyAt + StaySeconds;

    private void Look()
    {
        hasLooked = true;
        isWaiting = IsPlaying?.Invoke() != true && RobotTouch.AllOffered(Session).Count == 0;
        isWanted &= isWaiting;
    }

    private void Change(bool on)
    {
        if (on == isOn || on && Time.Scale != 1) // somebody else's slow motion
            return;
        isOn = on;
        Time.Scale = on ? Pace : 1;
    }
}
