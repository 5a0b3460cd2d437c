namespace Activities;

/// <summary>
/// Shows what to do when no finger has come for a while, again and again, and takes the hand away as soon as one does.
/// On the object of a part it waits only while that part runs.
/// </summary>
public sealed class IdleHint : Component
{
    private float idleSeconds;
    private bool isShown;

    public float Seconds { get; init; } = 5;

    /// <summary>Asks the <see cref="HintHandManager"/> for a hand.</summary>
    public required Action Show { get; init; }

    protected override void OnStep()
    {
        if (Session.Input.Touches.Count > 0)
        {
            Rest();
            return;
        }
        idleSeconds += Time.Delta;
        if (idleSeconds < Seconds)
            return;
        Rest();
        isShown = true;
        Show();
    }

    protected override void OnDisabled() => Rest();

    private void Rest()
    {
        idleSeconds = 0;
        if (isShown)
            HintHandManager.HideAllHints();
        isShown = false;
    }
}
