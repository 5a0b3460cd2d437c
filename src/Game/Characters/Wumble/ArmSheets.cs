using System.Xml.Linq;

namespace Wumbles.Characters;

/// <summary>What covers an arm down to its wrist.</summary>
public readonly record struct Sleeve(Dye Cloth, Dye Cuff);

/// <summary>Long arms and closing paws for all looks, each painted when first seen.</summary>
public sealed class ArmSheets
{
    /// <summary>In the order of <see cref="ArmPiece"/>.</summary>
    private static readonly string[] groups = ["arm", "arm-dark", "sleeve", "sleeve-dark", "palm", "palm-dark", "fingers", "fingers-dark"];

    private readonly Dictionary<(WumbleLook, Sleeve?), Sheet> sheets = [];
    private readonly Lazy<WumblePainter> painter = new(static () =>
    {
        var folder = Path.Combine(Session.Current.Options.ContentFolder, "characters");
        return new(XElement.Parse(PackedText.Read(Path.Combine(folder, "arm.svg"))), XElement.Parse(PackedText.Read(Path.Combine(folder, "wumble-looks.svg"))));
    });

    public Sheet Find(WumbleLook look, Sleeve? sleeve)
    {
        if (!sheets.TryGetValue((look, sleeve), out var sheet))
        {
            var source = painter.Value;
            sheets[(look, sleeve)] = sheet = new($"arm {look.Skin}", () => source.PaintArm(look, sleeve), groups, width: 1060);
        }
        return sheet;
    }
}

/// <summary>Each is followed by its side in the shade.</summary>
internal enum ArmPiece
{
    Arm = 0,
    Sleeve = 2,
    Palm = 4,
    Fingers = 6,
}
