namespace Activities.JumpAndSpell;

/// <summary>The animal whose name is spelled, dressed for its world.</summary>
public static class AnimalOnStage
{
    private const float HelmetAboveFace = 0.35f; // in the drawing
    private const float HelmetRadius = 2.34f;

    /// <summary>In space it needs air, as the Wumble does.</summary>
    /// <param name="at">Where it stands.</param>
    public static JumperAnimalWorldSpineController AddFigure(Node parent, AnimalData animal, JumperThemeData theme, Vector3 at, float height, int order = 0)
    {
        var figure = parent.AddJumperAnimal("Figure", animal.SkinPath, at - new Vector3(0, LowestPoint(animal.Name) * height, 0), height, order);
        figure.PlayAnimation(JumperAnimalSpineAnimationName.IdleOn, loop: true); // on firm ground
        if (theme.ThemeName != ThemeType.Space)
            return figure;
        var skeleton = figure.SkeletonAnimation;
        var head = figure.Node.Add("Head");
        head.Add(new BoneFollower { Figure = skeleton, Bone = "face", Turns = true, Stretches = true });
        var size = height / (skeleton.Figure.Size.Y / Sprite.PixelsPerUnit);
        var (wider, taller, higher) = HasLongEars(animal) ? (1.08f, 1.27f, 0.27f) : (1.1f, 1.1f, 0.05f); // with room for them
        var helmet = head.Add("Helmet", new Vector3(0, HelmetAboveFace + HelmetRadius * higher, 0) * size);
        helmet.Scale = new Vector3(wider, taller, 1) * size;
        helmet.Add(new SpriteRenderer { Sprite = (Sprite)Art.Games.JumpAndSpell.HelmetSpace with { Pivot = new(0.5f, 0.5f) }, Order = order + 1 });
        return figure;
    }

    /// <summary>Beside the Wumble in the end, with its name in a bow above it.</summary>
    public static void AddTo(EndScreen endScreen, AnimalData animal, JumperThemeData theme, IReadOnlyList<LetterData> name)
    {
        var isInSpace = theme.ThemeName == ThemeType.Space;
        var place = endScreen.MakeRoom(1, isInSpace ? 520 : 430, 1)[0];
        // As tall as the Wumble, unless a helmet over long ears leaves no room for the name. A helmet reaches higher than a head.
        var (height, top) = (HasLongEars(animal), isInSpace) switch
        {
            (true, true) => (5.8f, 680f),
            (true, false) => (6.4f, 732),
            (false, true) => (6.4f, 690),
            _ => (6.4f, 645),
        };
        AddFigure(place, animal, theme, default, height);
        AddName(place.Parent!, name, theme.LettersColor, top);
    }

    /// <summary>In a bow, each letter whole: it has as much room as it is wide.</summary>
    /// <param name="top">The height of its middle.</param>
    public static void AddName(Node parent, IReadOnlyList<LetterData> name, Color color, float top)
    {
        const float Size = 62;
        const float Bend = 3.5f; // in degrees, over so many virtual pixels:
        const float BendStep = 66;
        Label[] labels = [.. name.Select(letter => LetterLabels.Make(letter.name, Size, color))];
        var x = -labels.Sum(static label => label.PreferredSize.X) / 2;
        foreach (var label in labels)
        {
            var width = label.PreferredSize.X;
            var bends = (x + width / 2) / BendStep;
            var letter = parent.AddUi(label.Text, new(Size * 2), at: new(x + width / 2, top - Bend * bends * bends));
            letter.Angle = -Bend * bends;
            letter.Add(label);
            x += width;
        }
    }

    /// <summary>Of its drawing, in shares of the height: those without feet end higher up.</summary>
    private static float LowestPoint(AnimalName animal) => animal switch
    {
        AnimalName.Starfish => 0.227f,
        AnimalName.Crab => 0.156f,
        _ => 0.118f,
    };

    private static bool HasLongEars(AnimalData animal) => animal.Name == AnimalName.Rabbit;
}
