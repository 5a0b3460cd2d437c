namespace Activities.JumpAndSpell;

/// <summary>The animal whose name is spelled: its letters fly away from it, and in the end it comes back for them.</summary>
public sealed class AnimalOnStage : Component
{
    /// <summary>Of the platforms in the end.</summary>
    public const float RiseSeconds = 0.6f;

    private const float LetterDelay = 0.12f;
    private const float LetterSize = 165;
    private const float LetterStep = 1.9f;
    private const float NameWidth = 8.6f;
    private const float RoomForLetter = 1.6f; // those of long names are smaller
    private const float Height = 7.95f;
    private const float HeadHeight = 5.2f;
    private const float AboveHead = 9.4f; // also while it jumps
    private const float FirstSize = 0.8f;
    private const float PlatformSize = 2.5f;
    private const float PerchSize = 1.46f;
    private const float DropSeconds = 0.4f;
    private const float GoSeconds = 0.3f;
    private const float HelmetAboveFace = 0.35f; // in the drawing
    private const float HelmetRadius = 2.34f;
    private const int Order = 20;

    /// <summary>Of the figure, in shares of its height: it stands in the middle of what it stands on.</summary>
    private const float FeetBelowFigure = -0.086f;

    private static readonly Vector3 onGround = new(2, -3.6f, 0);
    private static readonly Vector3 inMiddle = new(1.86f, -1.43f, 0);
    private static readonly Vector3 perchPlace = new(-5.4f, -0.5f, 0); // from there

    private readonly List<Node> letters = [];

    /// <summary>From letter to letter, above its head.</summary>
    private float Step => MathF.Min(LetterStep, NameWidth / (letters.Count - 1));

    public required JumperAnimalWorldSpineController Animal { get; init; }

    public required Node Light { get; init; }

    public required Node Platform { get; init; }

    public required Node Shadow { get; init; }

    /// <summary>Where the Wumble stands beside it at the end.</summary>
    public required Node Perch { get; init; }

    /// <summary>What the Wumble looks at.</summary>
    public Vector3 Attraction => letters.Find(letter => letter.Exists())?.WorldPosition ?? Node.WorldPosition + new Vector3(0, HeadHeight / 2, 0);

    public static AnimalOnStage Add(Node scene, AnimalData animal, JumperThemeData theme, IReadOnlyList<LetterData> name)
    {
        var platforms = theme.PlatformSprites;
        var node = scene.Add("Animal", onGround);
        node.Scale = new(FirstSize);
        var light = node.Add("Light", new(0, HeadHeight / 2, 0));
        light.Add(new SpriteRenderer { Sprite = Art.Particles.Sunburst, Order = Order - 2, Alpha = 0.6f });
        light.Scale = Vector3.Zero;
        var platform = AddPlatform("Platform", platforms[0], default, PlatformSize);
        var perch = AddPlatform("Perch", platforms[1], perchPlace, PerchSize);
        perch.Active = false;
        var shadow = node.Add("Shadow", new(0, 0.05f, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(4.3f, 0.63f), Order = Order });
        var figure = AddFigure(node, animal, theme, new(0, FeetBelowFigure * Height, 0), Height, Order + 1);
        var stage = node.Add(new AnimalOnStage { Animal = figure, Light = light, Platform = platform, Shadow = shadow, Perch = perch });
        foreach (var character in name)
        {
            var letter = node.Add(character.name, new(0, AboveHead, 0));
            letter.Add(LetterLabels.Make(character.name, LetterSize / FirstSize, theme.LettersColor, Order + 3));
            letter.Scale = Vector3.Zero;
            stage.letters.Add(letter);
        }
        return stage;

        Node AddPlatform(string part, Sprite sprite, Vector3 at, float size)
        {
            var platform = node.Add(part, at);
            platform.Add(new SpriteRenderer { Sprite = sprite with { Pivot = WorldPlatform.Pivot }, Order = Order - 1 });
            platform.Scale = new(size);
            return platform;
        }
    }

    /// <summary>In space it needs air, as the Wumble does.</summary>
    public static JumperAnimalWorldSpineController AddFigure(Node parent, AnimalData animal, JumperThemeData theme, Vector3 at, float height, int order = 0)
    {
        var figure = parent.AddJumperAnimal("Figure", animal.SkinPath, at, height, order);
        if (theme.ThemeName != ThemeType.Space)
            return figure;
        var skeleton = figure.SkeletonAnimation;
        var head = figure.Node.Add("Head");
        head.Add(new BoneFollower { Figure = skeleton, Bone = "face", Turns = true, Stretches = true });
        var size = height / (skeleton.Figure.Size.Y / Sprite.PixelsPerUnit);
        var (wider, taller, higher) = HasLongEars(animal) ? (1.08f, 1.27f, 0.27f) : (1.22f, 1.22f, 0.14f); // with room for them
        var helmet = head.Add("Helmet", new Vector3(0, HelmetAboveFace + HelmetRadius * higher, 0) * size);
        helmet.Scale = new Vector3(wider, taller, 1) * size;
        helmet.Add(new SpriteRenderer { Sprite = (Sprite)Art.Costumes.SpaceHelmet with { Pivot = new(0.5f, 0.5f) }, Order = order + 1 });
        return figure;
    }

    /// <summary>Once more on the stage of the end screen, in a bow above the animal.</summary>
    /// <param name="place">Where it stands.</param>
    public static void WriteName(Node place, AnimalData animal, IReadOnlyList<LetterData> name, JumperThemeData theme)
    {
        const float Size = 62;
        const float Step = 66;
        var top = HasLongEars(animal) ? 632 : theme.ThemeName == ThemeType.Space ? 590 : 545; // a helmet reaches higher
        for (var i = 0; i < name.Count; i++)
        {
            var fromMiddle = i - (name.Count - 1) / 2f;
            var letter = place.AddUi(name[i].name, new(Step * 2), at: new(fromMiddle * Step, top - 3.4f * fromMiddle * fromMiddle));
            letter.Angle = -3.5f * fromMiddle;
            letter.Add(LetterLabels.Make(name[i].name, Size, theme.LettersColor));
        }
    }

    /// <summary>The name bursts out above the animal, can be read for a moment and flies off. Then the animal slips away.</summary>
    public IEnumerator<Wait?> ScatterLetters()
    {
        Jump();
        var size = MathF.Min(1, Step / RoomForLetter);
        for (var i = 0; i < letters.Count; i++)
        {
            var letter = letters[i];
            AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/CollectSound"), volume: 0.5f, pitch: 1 + 0.06f * i);
            Motion.Together(
                letter.ScaleTo(size, 0.25f, Ease.OutBack),
                letter.MoveTo(PlaceAbove(i), 0.5f, Ease.OutSine),
                letter.TurnTo(Session.Random.Range(-12f, 12f), 0.5f, Ease.OutSine)).Play();
            yield return Wait.Seconds(LetterDelay);
        }
        yield return Wait.Seconds(0.9f);
        foreach (var letter in letters)
        {
            letter.Add("Trail").Add(new ParticleSystem { Effect = LetterFlight.Trail, Order = Order + 2 });
            letter.MoveTo(letter.Position + new Vector3(letter.X * 0.5f, 16, 0), 0.7f, Ease.InSine).Play(letter.Destroy);
            yield return Wait.Seconds(LetterDelay / 2);
        }
        Node.ScaleTo(0, GoSeconds, Ease.InBack).Play();
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>Two platforms rise, and it drops onto the large one.</summary>
    public IEnumerator<Wait?> ComeBack()
    {
        Node.Position = inMiddle;
        Node.Scale = Vector3.One;
        Perch.Active = true;
        Shadow.Scale = Vector3.Zero;
        var (figure, rest) = (Animal.Node, Animal.Node.Position);
        figure.Position = rest + new Vector3(0, 16, 0);
        Rise(Platform, default);
        Rise(Perch, perchPlace);
        Light.ScaleTo(1.5f, 0.9f, Ease.OutBack).Play();
        Light.TurnTo(-360, 24, Ease.Linear).Loop();
        yield return Wait.Seconds(RiseSeconds / 2);
        figure.MoveTo(rest, DropSeconds, Ease.InQuad).Play();
        Shadow.ScaleTo(1, DropSeconds, Ease.InQuad).Play();
        yield return Wait.Seconds(DropSeconds);
        AudioController.TryPlaySound(SoundClip.Find("sounds/JumpAndSpell/LandSound"));
        Platform.PunchScale(new(0.12f, -0.12f, 0), 0.3f, 6).Play();
        figure.PunchScale(new(0.08f, -0.08f, 0), 0.3f, 6).Play();
        ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Node.WorldPosition + new Vector3(0, HeadHeight, 0));
        Jump();

        static void Rise(Node platform, Vector3 to)
        {
            platform.Position = to - new Vector3(0, 12, 0);
            platform.MoveTo(to, RiseSeconds, Ease.OutBack).Play();
        }
    }

    private static bool HasLongEars(AnimalData animal) => animal.Name == AnimalName.Rabbit;

    private void Jump() =>
        Animal.PlayAnimation(JumperAnimalSpineAnimationName.Jump, loop: false, () => Animal.PlayAnimation(JumperAnimalSpineAnimationName.IdleOn, loop: true));

    /// <summary>In an arc, by turns lower and higher, so that long names fit too.</summary>
    private Vector3 PlaceAbove(int index)
    {
        var fromMiddle = index - (letters.Count - 1) / 2f;
        var x = fromMiddle * Step;
        return new((x - onGround.X) / FirstSize, (8.5f - 0.07f * x * x + index % 2 * 1.2f) / FirstSize, 0);
    }
}
