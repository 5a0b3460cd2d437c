namespace Activities.NumbersParty;

/// <summary>Who comes to a party, round by round.</summary>
public sealed record Party(IReadOnlyList<PartSettings> Rounds)
{
    /// <summary>How many sit on each step of the cake at the end.</summary>
    public IReadOnlyList<int> RowLengths
    {
        get
        {
            var rows = new List<int>();
            foreach (var round in Rounds)
            {
                if (round.JoinsRow)
                    rows[^1] += (int)round.Number;
                else
                    rows.Add((int)round.Number);
            }
            return rows;
        }
    }
}
