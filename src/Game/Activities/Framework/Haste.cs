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
    private const int StepsBetweenLooks = 6;

    private double busyAt;
    private bool isBusy;
    private bool isWanted;
    private bool isOn;

    /// <summary>The child plays, though there may be nothing to touch for a moment.</summary>
    public Func<bool>? IsPlaying { get; init; }

    private bool CanDoSomething => IsPlaying?.Invoke() == true || RobotTouch.AllOffered(Session).Count > 0;

    /// <summary>For those who know what comes.</summary>
    public void Begin() => isWanted = true;

    public void End() => isWanted = false;

    protected override void OnStep()
    {
        foreach (var touch in Session.Input.Touches)
        {
            if (touch.Phase == TouchPhase.Began)
                Note(touch);
        }
        isBusy &= Session.Input.Touches.Count > 0;
        if (isBusy || LoadingScreen.Instance is { IsLoadingScreenActive: true })
            busyAt = Time.UnscaledNow;
        if (isWanted && Time.Step % StepsBetweenLooks == 0 && CanDoSomething)
            isWanted = false;
        Change(isWanted && !NarratorPlayer.IsAnyoneSpeaking);
    }

    // Or the whole app would stay fast.
    protected override void OnDisabled() => Change(false);

    private void Note(in Touch touch)
    {
        var thing = Session.Input.PressedBy(touch.Id);
        isBusy = thing != null && !Session.IsBackground(thing) || CanDoSomething;
        isWanted |= !isBusy && Time.UnscaledNow > busyAt + StaySeconds;
    }

    private void Change(bool on)
    {
        if (on == isOn || on && Time.Scale != 1) // somebody else's slow motion
            return;
        isOn = on;
        Time.Scale = on ? Pace : 1;
    }
}
