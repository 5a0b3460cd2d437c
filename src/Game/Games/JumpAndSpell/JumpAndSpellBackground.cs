using Audio;
using Utility;

namespace Activities.JumpAndSpell;

/// <summary>The world behind the platforms: its ground stays below, its clouds come back above.</summary>
public sealed class JumpAndSpellBackground : Component
{
    private const float MoveSeconds = 0.32f;
    private const float FarShare = 0.12f; // how much less the hills sink
    private const float Top = 11.5f;
    private const float Bottom = -11.5f;
    private const int CloudsCount = 7;

    private readonly List<Node> clouds = [];
    private Tween farTween;
    private Tween nearTween;
    private int sunk;

    public required Node Far { get; init; }

    public required Node Ground { get; init; }

    /// <summary>A tap anywhere means: jump to this side.</summary>
    public required AnimatableButton Background { get; init; }

    public static JumpAndSpellBackground Add(Node scene, JumperThemeData theme)
    {
        var far = scene.AddBackdrop(theme.Background);
        var ground = scene.Add("Ground", new(0, -6, 0));
        ground.Add(new Backdrop { Sprite = theme.Ground, Order = -80 }); // as wide as the window
        ground.Scale = new(1.1f); // once more on either side, it reaches the edges of a wide one
        var sky = scene.Add("Touch", new(0, 0, 30));
        sky.Add(new BoxCollider { Size = new(40, 25) });
        var node = scene.Add("Clouds");
        var background = node.Add(new JumpAndSpellBackground
        {
            Far = far,
            Ground = ground,
            Background = sky.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = GenericSoundName.None }),
        });
        for (var i = 0; i < CloudsCount; i++)
            background.AddCloud(scene.Session.Random.Pick(theme.CloudSprites), Bottom + (i + 0.5f) * (Top - Bottom) / CloudsCount);
        return background;
    }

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

    private void AddCloud(Sprite sprite, float y)
    {
        var cloud = Node.Add("Cloud", new(Session.Random.Range(-5f, 5f), y, 0));
        cloud.Scale = new(Session.Random.Range(0.7f, 1f));
        var picture = cloud.Add("Picture");
        picture.Add(new SpriteRenderer { Sprite = sprite, Order = -90, FlipX = Session.Random.Next(2) == 0 });
        picture.ScaleTo(1.03f, Session.Random.Range(2f, 3f), Ease.InOutSine).Loop(Cycle.Yoyo);
        clouds.Add(cloud);
    }

    private void Reuse(Node cloud)
    {
        if (cloud.Y < Bottom)
            cloud.Position = new(Session.Random.Range(-5f, 5f), Top, 0);
    }
}
