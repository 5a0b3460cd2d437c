namespace Activities.Tracing;

/// <summary>
/// A card of the collection: the empty letter with its dots, or, once it was finished, its picture above the coloured
/// letter, in a glow.
/// </summary>
public sealed class TracingScrollMenuItem : CircularScrollMenuItemBase
{
    private const float MinGlowScale = 0.94f;
    private const float MaxGlowScale = 1.06f;
    private const float GlowSpeed = 1.4f; // it grows or shrinks so often in a second
    private const float LetterSize = 34; // virtual pixels for a world unit
    private const float WidestLetter = 224;

    private static readonly PenLayer[] empty = [new(Color.White, 1.7f), new(Color.Hex("#CFC0EC"), 1.24f), new(Color.Hex("#E4DAF6"), 1.12f)];

    private Node? collectionImage;

    public static IEnumerable<Sprite> Pictures => [Art.Games.Tracing.EntryGlow, Art.Particles.Sparkle, .. TracingScrollMenuItemStyleDataset.Pictures];

    public required UiImage BackgroundBaseImage { get; init; }

    public required UiImage BackgroundGlowImage { get; init; }

    public required ParticleSystem CompletedCollectionParticleSystem { get; init; }

    /// <summary>A share of the glow's pulse, so that neighbours don't breathe as one.</summary>
    public required float AnimationDelay { get; init; }

    public static TracingScrollMenuItem Add(Node wheel)
    {
        var node = wheel.AddUi("Entry", new(320, 420));
        var glow = node.AddUi("Glow", new(512, 600)).Add(new UiImage { Sprite = Art.Games.Tracing.EntryGlow, CatchesTouches = false });
        var card = node.AddUi("Card", new(320, 420)).Add(new UiImage());
        return node.Add(new TracingScrollMenuItem
        {
            Button = node.Add(new AnimatableButton()),
            BackgroundBaseImage = card,
            BackgroundGlowImage = glow,
            CompletedCollectionParticleSystem = node.AddUi("Sparkles", default).Add(new ParticleSystem { Effect = LevelWheelEffects.Sparkles(new(175, 225)), PlaysOnStart = false }),
            AnimationDelay = wheel.Children.Count * 0.3f,
        });
    }

    public void SetMenuItem(TracingScrollMenuItemData data, TracingScrollMenuItemStyleData style, bool completed, Action<string> onClick)
    {
        Init(data.ItemName, onClick, completed);
        BackgroundBaseImage.Sprite = style.BackgroundBaseSprite;
        BackgroundGlowImage.Color = style.FilledParticleColor;
        BackgroundGlowImage.Node.Active = completed;
        collectionImage?.Destroy();
        collectionImage = Node.AddUi("Picture", new(320, 420));
        CompletedCollectionParticleSystem.Node.Index = Node.Children.Count - 1; // before the picture
        if (completed)
        {
            ShowCompleted(collectionImage, data.Collection);
            CompletedCollectionParticleSystem.StartColor = style.FilledParticleColor;
            CompletedCollectionParticleSystem.Play();
        }
        else
        {
            ShowEmpty(collectionImage, data.Collection);
            CompletedCollectionParticleSystem.Stop(clear: true);
        }
        collectionImage.Wake();
    }

    protected override void OnStep()
    {
        // It stands upright on the wheel's rim.
        Node.Angle = -MathF.Atan2(Node.X, Node.Y) / Maths.DegreesToRadians;
        if (!Completed)
            return;
        var upAndDown = 1 - MathF.Abs((Time.Sway * GlowSpeed + AnimationDelay) % 2 - 1);
        BackgroundGlowImage.Node.Scale = new(Maths.Lerp(MinGlowScale, MaxGlowScale, upAndDown));
    }

    private static void ShowEmpty(Node parent, TracingCollectionGenericData collection)
    {
        var strokes = Strokes(collection);
        var letter = AddLetter(parent, strokes, empty, new(0, 10), LetterSize);
        foreach (var stroke in strokes)
            letter.Add("Dots").Add(new HintLine { Stroke = stroke, ShowsWay = false });
    }

    private static void ShowCompleted(Node parent, TracingCollectionGenericData collection)
    {
        if (collection is TracingLetterCollectionData letter)
        {
            var color = FillColor.Of(collection.Text[0]);
            PenLayer[] layers = [new(Palette.PlumShade, 1.9f, new(0, -0.25f)), new(Color.White, 1.9f), new(color.Shade, 1.24f), new(color.Base, 1.12f, new(-0.04f, 0.04f))];
            parent.AddImage("Word", letter.WordData.Picture, new(0, 88), new(170, 170)).CatchesTouches = false;
            AddLetter(parent, Strokes(collection), layers, new(0, -70), 17);
            return;
        }
        var figures = parent.Add("Figures", new(0, -120, 0));
        figures.Scale = new(collection.Text.Length > 1 ? 28 : 38);
        NumberFigure.AddAll(figures, collection.Text);
        foreach (var figure in figures.AllBelow<NumberFigure>())
            figure.WakeUp();
    }

    private static IReadOnlyList<SplineData> Strokes(TracingCollectionGenericData collection) => [.. collection.TracingParts.SelectMany(part => part.Strokes)];

    private static Node AddLetter(Node parent, IReadOnlyList<SplineData> strokes, PenLayer[] layers, Vector2 place, float size)
    {
        var node = parent.Add("Letter", place.WithZ(0));
        var pen = node.Add(new PenRenderer { Strokes = strokes, Layers = layers, IsFine = true });
        node.Scale = new(MathF.Min(size, WidestLetter / pen.Bounds.Width));
        return node;
    }
}
