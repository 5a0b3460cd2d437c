/*
 * Starts one endless motion for a part of the character, chosen by the words in its node's name.
 * The tests run from top to bottom and the first hit wins; a part whose name holds none of the
 * words stays still. Hopping parts wait 0.08 seconds per index, so number 3 starts after 0.24.
 */
namespace Activities.VadoZurez;

/// <summary>How the parts of a living character move about their joints.</summary>
public static class CharacterMoves
{
    /// <param name="index">Things that hop do it one after another.</param>
    public static void Begin(Node part, int index)
    {
        var name = part.Name;
        if (Has("wheel"))
            part.TurnTo(-360, 1.6f, Ease.Linear).Loop();
        else if (Has("rotor"))
            part.ScaleTo(new Vector3(0.15f, 1, 1), 0.12f, Ease.InOutSine).Loop(Cycle.Yoyo);
        else if (Has("tail") || Has("arm") || Has("wand") || Has("ears"))
            Sway(9, 0.45f);
        else if (Has("head") || Has("face") || Has("book"))
            Sway(4, 0.6f);
        else if (Has("scoop") || Has("cake") || Has("icing") || Has("bun") || Has("cherry") || Has("cheese") || Has("tomato") || Has("lettuce") || Has("crown"))
            part.MoveYTo(part.Y + 0.14f, 0.35f, Ease.OutSine).Play(0.08f * index, -1, Cycle.Yoyo);

        // Matches anywhere in the name and minds upper and lower case.
        bool Has(string word) => name.Contains(word, StringComparison.Ordinal);

        // Swings evenly about zero: 9 gives -4.5 to 4.5 degrees, whatever angle the part had
        // before.
        void Sway(float angle, float seconds)
        {
            part.Angle = -angle / 2;
            part.TurnTo(angle / 2, seconds, Ease.InOutSine).Loop(Cycle.Yoyo);
        }
    }
}
