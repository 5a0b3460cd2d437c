/*
 * Each flyer holds one ready-built drawing per entry of the settings list, and shows just the one
 * that its current type calls for. Add builds them on a new node; Init then picks the drawing,
 * finds its wing and legs, and sets the start, heading and speed, so it has to run before the
 * first step. Each step beats the wing, swings the legs, turns the flyer if the scenery begins to
 * move against it, and adds its own way to that of the scenery. Once out of bounds it calls the
 * action given to Init, and whoever passed that takes it back for another flight.
 */
namespace Activities.RozivedArad;

/// <summary>Something with wings that has no business in the air.</summary>
public sealed class RozivedAradBackgroundElement : Component
{
    private const int Order = -20;
    /// <summary>
    /// The wing swings around this angle by WingSwing to each side, so between -180 and -120
    /// degrees.
    /// </summary>
    private const float WingAngle = -150;
    private const float WingSize = 0.95f;
    private const float WingSwing = 30;
    private const float WingBeats = 4; // a second
    private const float Nod = 4;
    private const float ViewportBoundsPadding = 0.25f; // in shares of the view; wide windows show more than it

    private const float LegReach = 0.1f; // by which a foot swings to and fro
    private const float LegSwing = 26;
    private const float TurnSeconds = 0.25f;

    private float age;
    private float movementSpeed;
    /// <summary>
    /// An angle in radians that only grows; Walk takes its sine.
    /// </summary>
    private float stride; // in which a foot goes forward and back
    private RozivedAradBackgroundElementSettings activeSettings = RozivedAradBackgroundElementSettingsDataset.ElementSettings[0];
    private Node wing = null!;
    private List<Node> legs = [];
    private Direction heading;
    private Tween turning;
    private Action<RozivedAradBackgroundElement>? onExitingBounds;

    /// <summary>A drawing with its wing for each of the settings.</summary>
    public required IReadOnlyList<Node> Looks { get; init; }

    /// <summary>With the scenery, in this step.</summary>
    public Vector2 SidewaysMovement { get; set; }

    /// <summary>The drawings look to the right.</summary>
    private Vector3 Facing => new(heading == Direction.Left ? -1 : 1, 1, 1);

    public static RozivedAradBackgroundElement Add(Node parent)
    {
        var node = parent.Add("Flyer");
        // Looks must keep the order of ElementSettings, since Init matches the two lists by index.
        return node.Add(new RozivedAradBackgroundElement
        {
            Looks = [.. RozivedAradBackgroundElementSettingsDataset.ElementSettings.Select(settings => AddLook(node, settings))],
        });
    }

    /// <param name="shouldMove">The scenery does, so it comes towards the plane.</param>
    public void Init(RozivedAradBackgroundElementType type, bool shouldMove, Action<RozivedAradBackgroundElement> onOutOfBounds)
    {
        (activeSettings, onExitingBounds) = (RozivedAradBackgroundElementSettingsDataset.GetSettingsByType(type), onOutOfBounds);
        // The settings are records and compare by value, and their types differ, so one drawing
        // stays active. The legs of corn come out as an empty list, which Walk passes over.
        for (var i = 0; i < Looks.Count; i++)
        {
            Looks[i].Active = RozivedAradBackgroundElementSettingsDataset.ElementSettings[i] == activeSettings;
            if (Looks[i].Active)
            {
                wing = Looks[i].Part("Wing");
                legs = [.. Looks[i].Part("Body").Children.Where(static part => part.Name.StartsWith("leg", StringComparison.Ordinal))];
            }
        }
        var band = shouldMove ? activeSettings.MovingSpawn : activeSettings.IdleSpawn;
        // The margin is turned from pixels into world units, so that in a wide window the flyer
        // still starts out of sight. The start must stay within ViewportBoundsPadding, or the
        // first step would already report it as gone.
        band = band with { OutsideOffset = band.OutsideOffset + Session.Screen.Margin.X / Sprite.PixelsPerUnit };
        Node.WorldPosition = ScreenSpawnUtility.GetSpawnPoint(Session.MainCamera, band, Session.Random.Range(0f, 1f));
        // This has to fit the band chosen above: from the right edge it goes left, from the left
        // edge it goes right.
        heading = shouldMove ? Direction.Left : Direction.Right;
        Node.Scale = Facing;
        movementSpeed = Session.Random.Range(activeSettings.SpeedMin, activeSettings.SpeedMax);
    }

    /// <summary>
    /// A turn that went on would write over the scale that Init sets for the next flight.
    /// </summary>
    protected override void OnDisabled() => turning.Stop();

    protected override void OnStep()
    {
        age += Time.Delta;
        wing.Angle = WingAngle + WingSwing * MathF.Sin(age * WingBeats * MathF.Tau);
        Walk();
        // It turns once at most: nothing but Init sets the heading back to the right, so it flies
        // on to the left when the scenery stops.
        if (SidewaysMovement.X < 0 && heading == Direction.Right)
        {
            heading = Direction.Left; // or the scenery would carry it along backwards
            Node.ScaleTo(Facing, TurnSeconds, Ease.InOutSine).Play(ref turning);
        }
        // Its own speed is per second and needs Time.Delta, but SidewaysMovement is already the
        // way of this step. Heading left at speed 1 with a delta of 0.02, it moves by -0.02 plus
        // the scenery's share. The direction changes at once, while the drawing takes TurnSeconds
        // to follow.
        Node.Position += new Vector3(Facing.X * movementSpeed * Time.Delta + SidewaysMovement.X, SidewaysMovement.Y, 0);
        Node.Angle = Nod * MathF.Sin(age * 2.4f);
        if (ScreenSpawnUtility.IsOutsideViewport(Session.MainCamera, Node.WorldPosition, ViewportBoundsPadding))
            onExitingBounds?.Invoke(this);
    }

    /// <summary>As quickly as it gets on over the ground.</summary>
    private void Walk()
    {
        // A swing of LegReach at this rate is at its fastest just as fast as the flyer itself: at
        // speed 0.8 the angle grows by 8 radians a second.
        stride += movementSpeed / LegReach * Time.Delta;
        // Neighbouring legs are half a turn apart: when the first is at 26 degrees, the second is
        // at -26.
        for (var i = 0; i < legs.Count; i++)
            legs[i].Angle = LegSwing * MathF.Sin(stride + i * MathF.PI);
    }

    private static Node AddLook(Node node, RozivedAradBackgroundElementSettings settings)
    {
        // Init looks the children up as "Body" and "Wing", so these names have to match.
        var look = node.Add("Look");
        look.Scale = new(settings.Size);
        var body = look.Add("Body");
        // Only the body is turned upright. The wing hangs on the look, so the tilt changes neither
        // its joint nor its beat.
        body.Angle = -settings.Tilt;
        // With legs the picture is added in parts, so that each leg has a node to turn.
        if (settings.HasLegs)
            body.AddParts(settings.Picture, Order);
        else
            body.Add(new SpriteRenderer { Sprite = settings.Picture, Order = Order });
        var wing = look.Add("Wing", settings.WingJoint);
        wing.Scale = new(WingSize);
        wing.Add(new SpriteRenderer { Sprite = node.Session.Get<Drawings>().Part(Art.Games.RozivedArad.WingWhite, "wing"), Order = Order });
        return look;
    }
}
