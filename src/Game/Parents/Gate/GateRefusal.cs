/*
 * Plays the answer to a wrong year on the gate's own nodes and puts them back afterwards. Begin
 * changes the words, pales the keys, shakes the boxes and the lock, and lets the guest peek in;
 * End undoes all of it. End also runs on creation and on disabling, so the gate starts and leaves
 * at rest.
 */
using MVC_PortraitNavigation.Base;

namespace Subscription.ParentalGate;

/// <summary>
/// What a wrong year looks like. Who only mistyped must see that it was heard, and that the keys are done.
/// </summary>
public sealed class GateRefusal : Component
{
    private const string Refused = "Oops, that's not it.\nOpen it again to try once more.";
    private const float ShakeWay = 18;
    private const float ShakeSeconds = 0.4f;
    private const float LockAngle = 9;
    private const float PeekSeconds = 0.35f;
    private const float DuckDepth = 240;
    private const float PaleKeys = 0.35f;

    /// <summary>
    /// What Begin has started, so that End can stop it even half-way.
    /// </summary>
    private readonly List<Tween> tweens = [];

    public required string Question { get; init; }

    /// <summary>Where the question stands.</summary>
    public required Label Words { get; init; }

    public required Node Lock { get; init; }

    public required Node Boxes { get; init; }

    public required UiGroup Keys { get; init; }

    public required ParentalGateInputDisplayController Display { get; init; }

    /// <summary>Looks over the window's edge.</summary>
    public required Node Guest { get; init; }

    public required IReadOnlyList<Node> Paws { get; init; }

    protected override void OnCreated() => End();

    protected override void OnDisabled() => End();

    /// <summary>
    /// Counts on the state that End leaves: the paws grow from zero, and the boxes and the lock
    /// shake around their resting places.
    /// </summary>
    public void Begin()
    {
        (Words.Text, Words.Color) = (Refused, Palette.PlumShade);
        Display.ShowRefused(true);
        Keys.Alpha = PaleKeys;
        Guest.Active = true;
        // Starts 240 below its place and rises to 0.
        Guest.Y = -DuckDepth;
        tweens.Add(Boxes.PunchPosition(new(ShakeWay, 0, 0), ShakeSeconds, 6).Play(unscaled: true));
        tweens.Add(Lock.PunchAngles(new(0, 0, LockAngle), ShakeSeconds, 6).Play(unscaled: true));
        tweens.Add(Guest.MoveYTo(0, PeekSeconds, Ease.OutBack).Play(unscaled: true));
        foreach (var paw in Paws)
            tweens.Add(paw.ScaleTo(1, PeekSeconds, Ease.OutBack).Play(unscaled: true));
    }

    public void End()
    {
        // Stopped before anything is put back, or a running tween could overwrite the values set
        // below. Those are set by hand because a tween may have been cut off in the middle.
        foreach (var tween in tweens)
            tween.Stop();
        tweens.Clear();
        (Words.Text, Words.Color) = (Question, ButtonColor.SoftInk);
        Display.ShowRefused(false);
        Keys.Alpha = 1;
        Guest.Active = false;
        Boxes.X = 0;
        Lock.Angle = 0;
        foreach (var paw in Paws)
            paw.Scale = Vector3.Zero;
    }
}
