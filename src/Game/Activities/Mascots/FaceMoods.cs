namespace Activities;

/// <summary>
/// What a face feels: looks that lie over it, one at a time. Each hides what it draws itself, and passes on its own, so that the eyes
/// can look about again.
/// </summary>
public sealed class FaceMoods : Component
{
    private const float Squash = 0.06f;
    private const float ChangeSeconds = 0.24f;

    private readonly Dictionary<string, (Node Look, Node[] Hidden)> moods = [];
    private string? current;
    private float left;
    private Tween squash;

    /// <summary>The face looks as it is drawn.</summary>
    public bool IsResting => current == null;

    /// <param name="look">Below the head, so that it moves along.</param>
    public void Add(string name, Node look, params Node[] hidden)
    {
        moods.Add(name, (look, hidden));
        look.Active = false;
    }

    public void Show(string name, float seconds = 3)
    {
        left = seconds;
        if (current == name)
            return;
        Switch(false);
        current = name;
        Switch(true);
        squash.Complete();
        squash = Node.PunchScale(new(0, -Squash, 0), ChangeSeconds, 2).Play();
    }

    public void Rest()
    {
        Switch(false);
        current = null;
    }

    protected override void OnStep()
    {
        if (current != null && (left -= Time.Delta) <= 0)
            Rest();
    }

    private void Switch(bool isOn)
    {
        if (current == null)
            return;
        var (look, hidden) = moods[current];
        look.Active = isOn;
        foreach (var part in hidden)
            part.Active = !isOn;
    }
}
