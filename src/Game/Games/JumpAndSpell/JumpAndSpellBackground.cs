namespace Activities.JumpAndSpell;

/// <summary>The world behind the platforms: its ground stays below, its clouds come back above.</summary>
public sealed class JumpAndSpellBackground : Component
{
    private const float MoveSeconds = 0.32f;
    private const float FarShare = 0.12f; // how much less the hills sink
    private const float Top = 11.5f;
    private const float Bottom = -11.5f;
    private const int CloudsCount = 7;
    private const float FieldWidth = 10.8f;
    private const float ShadeAlpha = 0.3f;

    private static readonly Color shade = Color.Hex("#3A2A78");

    private readonly List<Node> clouds = [];
    private Tween farTween;
    private Tween nearTween;
    private int sunk;

    public required IReadOnlyList<Sprite> CloudSprites { get; init; }

    public required Node Far { get; init; }

    public required Node Ground { get; init; }

    /// <summary>A tap anywhere means: jump to this side.</summary>
    public required AnimatableButton Background { get; init; }

    public static JumpAndSpellBackground Add(Node scene, JumperThemeData theme)
    {
        var far = scene.AddBackdrop(theme.Background);
        var ground = scene.Add("Ground", new(0, -6, 0));
        ground.Add(new Backdrop { Sprite = theme.Ground, Order = -80 }); // as wide as the window
        AddSideShade(scene, -1);
        AddSideShade(scene, 1);
        var sky = scene.Add("Touch", new(0, 0, 30));
        sky.Add(new BoxCollider { Size = new(40, 25) });
        var node = scene.Add("Clouds");
        node.Add(new LaterPictures { Sprites = theme.CloudSprites });
        return node.Add(new JumpAndSpellBackground
        {
            CloudSprites = theme.CloudSprites,
            Far = far,
            Ground = ground,
            Background = sky.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = GenericSoundName.None }),
        });
    }

    /// <summary>What a wide window shows more on each side.</summary>
    private float RoomBeside => Session.Screen.Margin.X / Sprite.PixelsPerUnit;

    /// <summary>With each jump.</summary>
    public void MoveDown()
    {
        sunk++;
        if (Ground.Active)
            Ground.MoveYTo(-6 - sunk * PlatformsManager.LayerHeight, MoveSeconds, Ease.OutSine).Play(ref nearTween, () => Ground.Active = sunk < 4);
        // The hills stay in sight, only a little lower each time.
        Far.MoveYTo(-MathF.Min(sunk, 6) * FarShare, MoveSeconds, Ease.OutSine).Play(ref farTween);
        foreach (var cloud in clouds)
            cloud.MoveYTo(cloud.Y - PlatformsManager.LayerHeight * 0.6f, MoveSeconds, Ease.OutSine).Play(() => Reuse(cloud));
    }

    // Not before: the window is measured anew when the screen has been turned.
    protected override void OnStarted()
    {
        var count = (int)(CloudsCount * (1 + RoomBeside / FieldWidth));
        for (var i = 0; i < count; i++)
            AddCloud(Session.Random.Pick(CloudSprites), Bottom + (i + 0.5f) * (Top - Bottom) / count);
    }

    /// <summary>In a wide window it keeps the eye on the way up in the middle.</summary>
    private static void AddSideShade(Node scene, int side)
    {
        const float Width = 20;
        Sprite sprite = Art.Games.JumpAndSpell.SideShade;
        var node = scene.Add("Shade", new(side * (FieldWidth + Width) / 2, 0, 0));
        node.Scale = new(side * Width / sprite.Size.X * Sprite.PixelsPerUnit, 2.2f * Top / sprite.Size.Y * Sprite.PixelsPerUnit, 1);
        node.Add(new SpriteRenderer { Sprite = sprite, Color = shade, Alpha = ShadeAlpha, Order = -70 });
    }

    private float AnyX() => Session.Random.Range(-0.5f, 0.5f) * (FieldWidth + 2 * RoomBeside);

    private void AddCloud(Sprite sprite, float y)
    {
        var cloud = Node.Add("Cloud", new(AnyX(), y, 0));
        cloud.Scale = new(Session.Random.Range(0.7f, 1f));
        var picture = cloud.Add("Picture");
        picture.Add(new SpriteRenderer { Sprite = sprite, Order = -90, FlipX = Session.Random.Next(2) == 0 });
        picture.ScaleTo(1.03f, Session.Random.Range(2f, 3f), Ease.InOutSine).Loop(Cycle.Yoyo);
        clouds.Add(cloud);
    }

    private void Reuse(Node cloud)
    {
        if (cloud.Y < Bottom)
            cloud.Position = new(AnyX(), Top, 0);
    }
}
