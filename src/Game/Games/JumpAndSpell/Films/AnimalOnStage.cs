namespace Activities.JumpAndSpell;

/// <summary>The animal whose name is spelled, dressed for its world.</summary>
public static class AnimalOnStage
{
    private const float HelmetAboveFace = 0.35f; // in the drawing
    private const float HelmetRadius = 2.34f;

    /// <summary>In space it needs air, as the Wumble does.</summary>
    public static JumperAnimalWorldSpineController AddFigure(Node parent, AnimalData animal, JumperThemeData theme, float height, int order)
    {
        var figure = parent.AddJumperAnimal("Figure", animal.SkinPath, new(0, -LowestPoint(animal.Name) * height, 0), height, order);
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

    /// <summary>Of its drawing, in shares of the height: those without feet end higher up.</summary>
    private static float LowestPoint(AnimalName animal) => animal switch
    {
        AnimalName.Starfish => 0.227f,
        AnimalName.Crab => 0.156f,
        _ => 0.118f,
    };

    private static bool HasLongEars(AnimalData animal) => animal.Name == AnimalName.Rabbit;
}
