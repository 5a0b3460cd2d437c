namespace Wumbles.Shell;

/// <summary>The hills behind the menu. They rise a little while a list is scrolled down, the near ones more.</summary>
public sealed class MenuLandscape : Component
{
    private const float Follow = 0.25f; // of the way that is left, in each step: they settle softly when another list opens
    private const float Unseen = 0.001f;

    /// <summary>Top: of the hill, from the screen's. Rise: how far it comes up until a list's end.</summary>
    private static readonly (DrawingName Drawing, float Top, float Rise)[] hills =
    [
        (Art.Screens.MenuHillFar, 340, 30),
        (Art.Screens.MenuHillMid, 520, 70),
        (Art.Screens.MenuHillNear, 800, 130),
    ];

    private readonly List<Node> layers = [];
    private float risen;

    /// <summary>The open tab's: the hills follow it.</summary>
    public ScrollView? List { get; set; }

    public EnvironmentController Environment { get; private set; } = null!;

    /// <summary>At the lower right, where a high window has no cards: between cards, houses would look like torn ones.</summary>
    public Node City { get; private set; } = null!;

    /// <summary>The same further off, where a wide window has room beside the cards.</summary>
    public Node FarTown { get; private set; } = null!;

    public static MenuLandscape Add(Node canvas, Color skyColor)
    {
        var landscape = canvas.Add(new MenuLandscape());
        var sky = FillsWindow.Add(canvas, "Sky").Add(new UiImage { Color = skyColor, CatchesTouches = false });
        var view = canvas.AddUiFill("View");
        view.Add(new CoversWindow { Size = new(1920, 1080) });
        view.AddImage("Haze", Art.Screens.MenuHaze, at: new(0, 180), size: new(2320, 480)).CatchesTouches = false; // its soft ends lie outside
        AddCloud(view, new(-480, 300), 1.1f, 90, 34);
        AddCloud(view, new(620, 280), 1.3f, -120, 46);
        AddCloud(view, new(120, 205), 0.7f, 70, 27);
        foreach (var (drawing, top, _) in hills)
        {
            Sprite picture = drawing;
            landscape.layers.Add(view.AddUi("Hill", picture.Size, at: new(0, -top), anchor: new(0.5f, 1), pivot: new(0.5f, 1)));
        }
        landscape.City = AddTown(landscape.layers[2], new(478, -68), 0.22f);
        landscape.FarTown = AddTown(landscape.layers[1], new(662, -130), 0.28f);
        for (var i = 0; i < hills.Length; i++) // after the towns, whose feet they hide
            landscape.layers[i].AddUiFill("Grass").Add(new UiImage { Sprite = hills[i].Drawing, CatchesTouches = false });
        var seeds = view.AddUi("Seeds", Vector2.Zero).Add(new ParticleSystem { Effect = MakeSeeds() });
        landscape.Environment = canvas.Add(new EnvironmentController { BackgroundImage = sky, BackgroundParticles = seeds });
        return landscape;
    }

    protected override void OnStep()
    {
        var way = 1 - Math.Clamp(List?.VerticalPosition ?? 1, 0, 1) - risen;
        if (MathF.Abs(way) < Unseen)
            return;
        risen += way * Follow;
        for (var i = 0; i < hills.Length; i++)
            layers[i].Rect!.Offset = new(0, hills[i].Rise * risen - hills[i].Top);
    }

    /// <param name="at">Its foot, from the middle of the hill's upper edge.</param>
    private static Node AddTown(Node hill, Vector2 at, float scale)
    {
        Sprite picture = Art.Screens.City;
        var town = hill.AddUi("Town", picture.Size * scale, at, new(0.5f, 1), new(0.5f, 0));
        town.Add(new UiImage { Sprite = picture, CatchesTouches = false });
        town.Active = false;
        return town;
    }

    private static void AddCloud(Node view, Vector2 at, float scale, float way, float seconds)
    {
        var cloud = view.AddImage("Cloud", Art.Screens.MenuCloud, at).Node;
        cloud.Get<UiImage>()!.CatchesTouches = false;
        cloud.Scale = new(scale);
        cloud.MoveXTo(cloud.X + way, seconds, Ease.InOutSine).Adorn(Cycle.Yoyo);
    }

    private static ParticleEffect MakeSeeds() => new()
    {
        Sprites = [Art.Particles.Dot, Art.Particles.Bubble],
        Colors = [Color.White.WithAlpha(0.7f)],
        Loops = true,
        IsOrnament = true,
        Rate = 1.4f,
        Life = (9, 14),
        Speed = (25, 60),
        Direction = (20, 160),
        Size = (10, 26),
        Shape = EmitterShape.Box,
        EmitterSize = new(1900, 900),
        AlphaOverLife = new(new(0, 0), new(0.2f, 1), new(0.7f, 1), new(1, 0)),
        Most = 24,
    };
}
