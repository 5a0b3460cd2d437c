/*
 * Reads the paints from the Python source of the cards and writes them as a C# class of colours.
 * Write finds them with the pattern in Paint and gives back the text; DrawingNames puts it into
 * the file.
 */
using System.Text.RegularExpressions;

namespace Wumbles.Workshop.Drawings;

/// <summary>Gives the paints of our drawings their names in code, so that a softer red is softer everywhere.</summary>
public static partial class PaintNames
{
    public const string File = "Palette.cs";

    /// <summary>
    /// The order is that of the colours in a paint's brackets, and there is no name for a fourth.
    /// </summary>
    private static readonly string[] tones = ["", "Shade", "Light"];

    public static string Write()
    {
        // RED = ("#E05040", "#B03020", "#F08070") gives Red, RedShade and RedLight. The tone is
        // chosen before pure white is left out, so a white one doesn't shift the names of the
        // others. System.IO.File is written in full because the constant File hides it here.
        var paints =
            from paint in Paint().Matches(System.IO.File.ReadAllText(Path.Combine(Project.Root, "tools/Workshop/Drawings/Cards/kit.py")))
            let name = paint.Groups["name"].Value
            from tone in paint.Groups["hex"].Captures.Select((hex, i) => (Name: name[..1] + name[1..].ToLowerInvariant() + tones[i], Hex: hex.Value))
            where tone.Hex != "#FFFFFF"
            select $"    public static readonly Color {tone.Name} = Color.Hex(\"{tone.Hex}\");";
        return string.Join('\n',
        [
            "// Written by the workshop from Drawings/Cards/kit.py: dotnet run --project tools/Workshop -- names",
            "namespace Wumbles;",
            "",
            "/// <summary>The paints of our drawings, each with its shade and its light.</summary>",
            "public static class Palette",
            "{",
            .. paints,
            "}",
            "",
        ]);
    }

    /// <summary>
    /// The group hex is captured once for each colour, and Write reads all its captures. A paint
    /// must fill its whole line and have a name of capital letters alone; other lines are passed
    /// over.
    /// </summary>
    [GeneratedRegex("""^(?<name>[A-Z]+) = \(?"(?<hex>#\w{6})"(, "(?<hex>#\w{6})")*\)?$""", RegexOptions.Multiline)]
    private static partial Regex Paint();
}
