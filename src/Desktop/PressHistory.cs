namespace Wumbles.Desktop;

/// <summary>The left button went down or up while the mouse was there.</summary>
internal readonly record struct ButtonChange(bool IsDown, Vector2 Place);

/// <summary>
/// Raylib looks at the button once in each turn. On a slow computer a turn is long enough for a whole tap, or for the mouse to be far
/// from where it grasped something. So the desktop is listened to as well, and this brings together what both know.
/// </summary>
internal sealed class PressHistory
{
    private const int Patience = 4;

    private readonly List<ButtonChange> heard = [];
    private readonly List<ButtonChange> changes = [];
    private bool isDown; // as the game knows it
    private int turnsKept; // a press waits for its end

    /// <summary>What the game has to learn in this turn. Downs and ups follow each other.</summary>
    public IReadOnlyList<ButtonChange> Changes => changes;

    public void Hear(ButtonChange change) => heard.Add(change);

    /// <param name="isDownNow">The window knows the button like that.</param>
    /// <param name="mouse">Where it is now.</param>
    public void Settle(bool isDownNow, Vector2 mouse)
    {
        changes.Clear();
        foreach (var change in heard)
        {
            if (change.IsDown != isDown)
                Tell(change);
        }
        heard.Clear();
        if (isDown && !isDownNow && changes is [.., { IsDown: true } press])
        {
            // The window learns of it a turn later, or the button is up again, which will be heard soon. If not, something else has taken the press.
            turnsKept = changes.Count > 1 ? 1 : turnsKept + 1;
            if (turnsKept < Patience)
                heard.Add(press);
            changes.RemoveAt(changes.Count - 1);
            isDown = false;
        }
        else
        {
            turnsKept = 0;
        }
        var isJustUp = changes is [.., { IsDown: false }]; // the window may know it a turn later
        if (isDown != isDownNow && !isJustUp)
            Tell(new(isDownNow, mouse)); // it will be heard later, or never
    }

    private void Tell(ButtonChange change)
    {
        changes.Add(change);
        isDown = change.IsDown;
    }
}
