namespace Activities.VadoZurez;

/// <summary>The view slides on below a finger that rests. For a moment that finger still means the place that it has touched.</summary>
public sealed class RestingFinger
{
    private const float MeantMove = 40; // on the screen
    private const float UnawareSeconds = 0.4f;
    private const float HoldSeconds = 1; // then it means where it is now

    private Vector2 latest; // on the screen
    private Vector2 resting; // the same, when the view began to slide
    private float viewX;
    private float seenX; // before it slid
    private double slidAt;

    public bool IsResting { get; private set; }

    /// <summary>So far the view has just slid. A hand on its way goes on to where it saw things; then it is 0.</summary>
    public float UnseenSlide { get; private set; }

    /// <summary>The same, for as long as a hand may be on its way. One that rests means where it was before.</summary>
    public float LatestSlide(double now) => !IsResting && now - slidAt < HoldSeconds ? viewX - seenX : 0;

    /// <param name="finger">On the screen.</param>
    public void Begin(Vector2 finger, float view) => (latest, viewX, slidAt, IsResting) = (finger, view, double.NegativeInfinity, false);

    /// <summary>In each step.</summary>
    /// <param name="isAtGoal">What it has sent stands there, and stays as long as it rests.</param>
    public void Follow(Vector2 finger, float view, double now, bool isAtGoal)
    {
        if (view != viewX)
        {
            if (now - slidAt > UnawareSeconds)
                (IsResting, resting, seenX) = (true, latest, viewX);
            (viewX, slidAt) = (view, now);
        }
        latest = finger;
        UnseenSlide = now - slidAt < UnawareSeconds ? viewX - seenX : 0;
        IsResting &= Vector2.Distance(finger, resting) < MeantMove && (now - slidAt < HoldSeconds || isAtGoal);
    }
}
