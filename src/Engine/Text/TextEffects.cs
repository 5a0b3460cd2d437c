using System.Numerics;

namespace Wumbles.Engine;

/// <summary>How a letter is moved at a moment.</summary>
/// <param name="Offset">In shares of the letter's size.</param>
/// <param name="Angle">Degrees against the clock.</param>
public readonly record struct LetterMove(Vector2 Offset, float Angle, float Scale)
{
    public static readonly LetterMove None = new(default, 0, 1);

    public static LetterMove operator +(LetterMove a, LetterMove b) => new(a.Offset + b.Offset, a.Angle + b.Angle, a.Scale * b.Scale);
}

/// <summary>Movements of single letters. In a label's text each is a tag of its name.</summary>
public static class TextEffects
{
    /// <summary>Null when no movement has this name.</summary>
    public static Func<int, double, LetterMove>? Find(ReadOnlySpan<char> name) => name switch
    {
        "jump" => Jump,
        "swing" => Swing,
        "sketchy" => Sketchy,
        _ => null,
    };

    /// <summary>One after another, then a short rest.</summary>
    private static LetterMove Jump(int letter, double time)
    {
        const double Round = 1.3;
        const double Hop = 0.42;
        var now = (time - letter * 0.08) % Round;
        if (now < 0)
            now += Round;
        if (now >= Hop)
            return LetterMove.None;
        var share = (float)(now / Hop);
        return new(new(0, 0.29f * 4 * share * (1 - share)), 0, 1);
    }

    private static LetterMove Swing(int letter, double time) =>
        new(default, 9 * MathF.Sin((float)(time * 5 % (2 * Math.PI)) - letter * 0.5f), 1);

    /// <summary>As if each picture were drawn anew by hand.</summary>
    private static LetterMove Sketchy(int letter, double time)
    {
        var drawing = (int)(time / 0.14 % 1000);
        return new(new(Noise(letter, drawing, 1) * 0.014f, Noise(letter, drawing, 2) * 0.014f), Noise(letter, drawing, 3) * 2.2f, 1);
    }

    private static float Noise(int letter, int drawing, int kind)
    {
        var hash = (uint)(letter * 374761393 + drawing * 668265263 + kind * 1274126177);
        hash = (hash ^ hash >> 13) * 1274126177;
        return ((hash ^ hash >> 16) & 0xFFFF) / 32767.5f - 1;
    }
}
