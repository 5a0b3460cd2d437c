using Activities.Toolkit;

namespace Activities.JumpAndSpell;

/// <summary>The world behind the platforms. It sinks as the Wumble climbs: the ground is soon left behind, the sides come again and again.</summary>
public sealed class JumpAndSpellBackgroundController : Component
{
    /// <summary>Its drawings are made for a window in which this many of their pixels are a unit.</summary>
    public const float PixelsPerUnit = 70;

    private const float AmbienceVolume = 0.85f;

    // What follows is in hundreds of the drawings' pixels. The first ones are for a single jump.
    private const float FarStep = 0.24f;
    private const float SideStep = 1.2f;
    private const float GroundStep = PlatformsManager.VerticalPlatformsSpacing * PixelsPerUnit / Sprite.PixelsPerUnit;
    private const float SideHeight = 14.4f;
    private const float GroundY = -3.2f;
    private const int JumpsToLeaveGround = 4;
    private const float HazeShare = 0.28f; // of the window's height

    private const float FeetY = -2.52f; // where the Wumble stands on the ground
    private const float SmallestGround = 0.75f;

    private static readonly (float Upright, float Lying) sideX = (6.1f, 8.3f);
    private static readonly Vector2 drawnWindow = new Vector2(2560, 1440) / PixelsPerUnit;
    private static readonly float wholeGround = 1920 / PixelsPerUnit; // the window's width in which all is seen that stands on it

    private readonly List<BackgroundCloud> clouds = [];
    private readonly List<Node> sides = [];
    private JumperThemeData theme = null!;
    private AnimatableButton background = null!;
    private Node far = null!;
    private Node ground = null!;
    private AudioObject? groundAmbienceObject;
    private SpriteRenderer haze = null!; // all that sinks past the buttons and the bar fades behind them
    private Tween moveTween;
    private float groundSize = 1; // narrow windows would cut through the mill and the barn
    private int jumps;
    private float height; // in jumps, on the way to the one above

    /// <summary>A tap anywhere means: jump to this side.</summary>
    public Action<Vector3>? OnBackgroundClick { get; set; }

    public bool IsBackgroundInteractive
    {
        get => background.IsInteractive;
        set => background.IsInteractive = value;
    }

    public bool IsGroundActive => ground.Active;

    public static JumpAndSpellBackgroundController Add(Node scene, JumperThemeData theme)
    {
        var touch = scene.Add("Touch", new(0, 0, 40));
        touch.Add(new BoxCollider { Size = new(60, 30) });
        var window = scene.Add("Backdrop", new(0, 0, 50));
        var node = window.Add("World");
        node.Scale = new(Sprite.PixelsPerUnit / PixelsPerUnit);
        var controller = node.Add(new JumpAndSpellBackgroundController
        {
            theme = theme,
            background = touch.Add(new TouchButton { ClickSound = GenericSoundName.None, IsInteractive = false }),
        });
        controller.background.AddTriggerAction(controller.NotifyBackgroundClick);
        controller.AddPieces();
        return controller;
    }

    /// <param name="share">0 is an upright window, whose sides are nearer to the middle.</param>
    /// <param name="view">What the window shows of the world.</param>
    public void Fit(float share, Rect view)
    {
        Node.Parent!.Scale = new(MathF.Max(1, MathF.Max(view.Width / drawnWindow.X, view.Height / drawnWindow.Y)));
        groundSize = Maths.Lerp(1, Math.Clamp(view.Width / wholeGround, SmallestGround, 1), share);
        ground.Scale = new(groundSize);
        Climb(height);
        haze.Size = new(view.Width, view.Height * HazeShare);
        haze.Node.WorldPosition = new(view.Center.X, view.Top - haze.Size.Value.Y / 2, 0);
        var x = Maths.Lerp(sideX.Upright, sideX.Lying, share);
        foreach (var (i, side) in sides.Index())
            side.X = i % 2 == 0 ? -x : x;
    }

    public void PlayAmbience()
    {
        PlayLoop(theme.SkyAmbience, Node);
        SetGroundActive(true);
    }

    /// <summary>With what one hears on it.</summary>
    public void SetGroundActive(bool isActive)
    {
        ground.Active = isActive;
        groundAmbienceObject?.StopSound();
        groundAmbienceObject = isActive ? PlayLoop(theme.GroundAmbience, ground) : null;
    }

    /// <summary>With each jump.</summary>
    public void MoveBackgroundElementsDown()
    {
        jumps++;
        NodeMotions.Between(this, PlatformsManager.MoveDurationSeconds, Ease.OutSine, () => height, jumps, Climb).Play(ref moveTween);
    }

    private void AddPieces()
    {
        AddPiece("Sky", theme.Sky, -100);
        far = Node.Add("Far");
        Sprite horizon = Session.Get<Drawings>().Part(theme.Far, "layer-2-far");
        far.Add("Picture", new(horizon.Offset / Sprite.PixelsPerUnit, 0)).Add(new Backdrop { Sprite = horizon, Order = -95, SidesOnly = true, HeightOnly = true });
        TryInitializeClouds();
        for (var i = 0; i < 2; i++)
        {
            sides.Add(AddPiece("Left", theme.LeftSide, -85));
            sides.Add(AddPiece("Right", theme.RightSide, -85));
        }
        ground = AddPiece("Ground", theme.Ground, -80);
        haze = Node.Add("Haze").Add(new SpriteRenderer { Sprite = Art.Games.JumpAndSpell.Haze, Color = theme.SkyColor, Order = -79 });
        Climb(0);
    }

    private static AudioObject? PlayLoop(string name, Node place) =>
        AudioController.TryPlaySoundOnObject(SoundClip.Find($"sounds/ambience/{name}"), place, loop: true, volume: AmbienceVolume);

    private void NotifyBackgroundClick() => OnBackgroundClick?.Invoke(background.LastClickWorldPosValid);

    private void TryInitializeClouds()
    {
        for (var i = 0; i < theme.CloudsCount; i++)
            clouds.Add(BackgroundCloud.Add(Node, theme.CloudSprites));
        TryPositionClouds();
    }

    /// <summary>One above the other, as far as the window goes.</summary>
    private void TryPositionClouds()
    {
        foreach (var (i, cloud) in clouds.Index())
            cloud.PlaceAt(i / (float)clouds.Count);
    }

    private Node AddPiece(string name, DrawingName drawing, int order)
    {
        var piece = Node.Add(name);
        piece.Add(new Backdrop { Sprite = drawing, Order = order, SidesOnly = true, HeightOnly = true });
        return piece;
    }

    /// <summary>All places follow from one height: however fast a child jumps, nothing is left behind.</summary>
    private void Climb(float to)
    {
        TryMoveCloudsDown((to - height) * SideStep);
        height = to;
        far.Y = -height * FarStep;
        TryMoveGroundDown();
        var sunk = height * SideStep % SideHeight;
        foreach (var (i, side) in sides.Index())
            side.Y = (i < 2 ? 0 : SideHeight) - sunk;
    }

    private void TryMoveCloudsDown(float distance)
    {
        foreach (var cloud in clouds)
            cloud.MoveDown(distance);
    }

    private void TryMoveGroundDown()
    {
        if (!IsGroundActive)
            return;
        ground.Y = FeetY + (GroundY - FeetY) * groundSize - height * GroundStep;
        TryDisableGround();
    }

    private void TryDisableGround()
    {
        if (height >= JumpsToLeaveGround)
            SetGroundActive(false);
    }
}
