namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Who waits today, and with what. The bench remembers it for as long as the app runs.</summary>
public sealed class Day
{
    private static readonly DataTransferGetter<Day> latest = new("Veterinarian/Day") { RemoveDataAfterGetting = false };
    private const int Pets = 3;

    private readonly int turn; // by how many pets the complaints have moved on
    private readonly HashSet<string> cured = [];

    private Day(int turn) => this.turn = turn;

    public bool IsOver => cured.Count == Pets;

    /// <summary>By its name: whose turn it is, also for a child that has gone home meanwhile.</summary>
    public string? Patient { get; set; }

    /// <summary>That the child has chosen for the sore paw.</summary>
    public Sprite? Plaster { get; set; }

    /// <summary>Once all have their medals, the next one begins.</summary>
    public static Day Today()
    {
        var first = Session.Current.Random.Next(Pets); // drawn in any case: who comes back finds all other chances again
        if (!latest.TryGetData(out var day) || day.IsOver)
            DataTransferService.Current.Set(latest.Key, day = new(day == null ? first : day.turn + 1));
        return day;
    }

    /// <param name="seat">From left to right.</param>
    public Complaint ComplaintAt(int seat) => (Complaint)((seat + turn) % Pets);

    public bool IsCured(string pet) => cured.Contains(pet);

    public void Cure(string pet)
    {
        cured.Add(pet);
        Patient = null;
    }
}
