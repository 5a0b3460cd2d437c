namespace Activities.RozivedArad;

/// <summary>An egg of the menu: new with its ribbon, or, once it was won, open and aglow with its prize.</summary>
public sealed class RozivedAradScrollMenuItem : CircularScrollMenuItemBase
{
    private static readonly Vector2 eggSize = new(256, 320);
    private static readonly Vector2 sparklesReach = new(150, 180);

    public required UiImage Glow { get; init; }

    public required UiImage EggBack { get; init; }

    public required UiImage Prize { get; init; }

    public required UiImage EggImage { get; init; }

    public required UiImage RibbonImage { get; init; }

    public required Label Letter { get; init; }

    public required ParticleSystem CompletedParticles { get; init; }

    public static RozivedAradScrollMenuItem Add(Node wheel)
    {
        var node = wheel.AddUi("Egg", eggSize);
        node.Add(new UiImage { Color = Color.Clear });
        return node.Add(new RozivedAradScrollMenuItem
        {
            Button = node.Add(new AnimatableButton()),
            Glow = AddImage("Glow"),
            EggBack = AddImage("EggBack"),
            Prize = AddImage("Prize"),
            EggImage = AddImage("Egg"),
            RibbonImage = AddImage("Ribbon"),
            Letter = node.AddUi("Letter", eggSize).Add(new Label { Weight = 185, Wraps = false }),
            CompletedParticles = node.AddUi("Sparkles", default).Add(new ParticleSystem { Effect = LevelWheelEffects.Sparkles(sparklesReach), PlaysOnStart = false }),
        });

        UiImage AddImage(string name) => node.AddUi(name, eggSize).Add(new UiImage { CatchesTouches = false });
    }

    public void SetMenuItem(RozivedAradScrollMenuItemData data, RozivedAradScrollMenuItemStyleData style, bool completed, Action<string> onClick)
    {
        Init(data.ItemName, onClick, completed);
        Glow.Node.Active = EggBack.Node.Active = Prize.Node.Active = completed;
        RibbonImage.Node.Active = !completed;
        Letter.Text = data.ItemName;
        if (completed)
        {
            CompletedParticles.Play();
            var drawings = Session.Get<Drawings>();
            Show(Glow, Art.Games.RozivedArad.EggGlow, 0.8f, new(0, -10));
            Show(EggBack, drawings.Sprite(style.Cup, "back"), 1, default);
            Show(Prize, data.PrizePicture, 0.86f, new(0, 62));
            Show(EggImage, drawings.Sprite(style.Cup, "front"), 1, default);
            WriteLetter(style.LetterColor, 84, new(0, -75));
        }
        else
        {
            CompletedParticles.Stop(clear: true);
            Show(EggImage, style.EggSprite, 1, default);
            Show(RibbonImage, style.RibbonSprite, 0.62f, new(0, 113));
            WriteLetter(style.LetterColor, 180, new(-2, -20));
        }
    }

    protected override void OnStep() => Node.Angle = -MathF.Atan2(Node.X, Node.Y) / Maths.DegreesToRadians; // upright on the wheel's rim

    private void WriteLetter(Color color, float size, Vector2 place)
    {
        Letter.Color = color;
        Letter.ShadowColor = new(color.R * 0.8f, color.G * 0.8f, color.B * 0.8f);
        Letter.ShadowOffset = new Vector2(0.024f, -0.03f) * size;
        Letter.Size = size;
        Letter.Node.Rect!.Offset = place;
    }

    private static void Show(UiImage image, Sprite sprite, float size, Vector2 place)
    {
        image.Sprite = sprite;
        image.Node.Rect!.SizeDelta = sprite.Size * size;
        image.Node.Rect.Offset = place + sprite.Offset * size;
    }
}
