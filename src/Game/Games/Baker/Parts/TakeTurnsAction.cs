namespace Zudadezadar.Gameplay.Baker;

/// <summary>Friends eat one after the other. Whoever is touched comes next; if nobody is, the next one helps itself.</summary>
public sealed class TakeTurnsAction : ChildsTurnAction
{
    private const float TurnSeconds = 1.6f;
    private const float Patience = 2.5f;
    private const float FirstPatience = 4; // until it is said who may choose

    private Node? wanted;
    private Node? eating;
    private float seconds;
    private int turn;

    /// <summary>In the order in which they help themselves.</summary>
    public required IReadOnlyList<Node> Friends { get; init; }

    public int Turns { get; init; } = 12;

    public event Action<Node>? Begun;

    public override IEnumerable<Chance> Chances => Friends.Where(friend => turn < Turns && friend != eating).Select(static friend => new Chance(friend));

    public override void StartAction()
    {
        base.StartAction();
        (wanted, eating, seconds, turn) = (null, null, 0, 0);
    }

    public void Ask(Node friend)
    {
        if (!IsWorking)
            return;
        wanted = friend;
        NoteProgress();
    }

    protected override void OnStep()
    {
        if (!IsWorking)
            return;
        seconds += Time.Delta;
        if (turn > 0 && seconds < TurnSeconds)
            return; // with a full mouth
        if (turn == Turns)
        {
            ActionCompleted();
            return;
        }
        if (wanted == null && seconds < (turn == 0 ? FirstPatience : Patience))
            return;
        eating = wanted ?? Friends[turn % Friends.Count];
        (wanted, seconds) = (null, 0);
        turn++;
        Begun?.Invoke(eating);
    }
}
