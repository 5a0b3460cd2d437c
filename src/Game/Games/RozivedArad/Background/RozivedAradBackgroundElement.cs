namespace Activities.RozivedArad;

public enum RozivedAradBackgroundElementType
{
    Corn = 0,
    Goose = 1,
    Piggy = 2,
}

/// <summary>Something with wings that has no business in the air.</summary>
public sealed class RozivedAradBackgroundElement : Component
{
    private const int Order = -20;
    private const float Opacity = 0.92f;
    private const float WingAngle = -150;
    private const float WingSwing = 30;
    private const float WingBeats = 4; // a second
    private const float Nod = 4;
    private const float ViewportBoundsPadding = 0.25f; // in shares of the view; wide windows show more than it

    private float age;
    private float movementSpeed;
    private Action<RozivedAradBackgroundElement>? onExitingBounds;

    /// <summary>One drawing with its wing for each type.</summary>
    public required IReadOnlyList<Node> Looks { get; init; }

    /// <summary>With the scenery, in this step.</summary>
    public Vector2 SidewaysMovement { get; set; }

    private Node? look;

    public static RozivedAradBackgroundElement Add(Node parent)
    {
        var node = parent.Add("Flyer");
        return node.Add(new RozivedAradBackgroundElement
        {
            Looks =
            [
                AddLook(node, Art.Foods.Corn, 0.56f, 34, new(-0.14f, 0.02f, 0)),
                AddLook(node, Art.Games.RozivedArad.FlyerGoose, 0.52f, 0, new(-0.3f, -0.16f, 0)),
                AddLook(node, Art.Games.RozivedArad.FlyerPiggy, 0.5f, 0, new(-0.08f, 0.2f, 0)),
            ],
        });
    }

    /// <param name="speed">Against the wind, in world units a second.</param>
    public void Init(RozivedAradBackgroundElementType type, float speed, Action<RozivedAradBackgroundElement> onOutOfBounds)
    {
        (movementSpeed, onExitingBounds) = (speed, onOutOfBounds);
        for (var i = 0; i < Looks.Count; i++)
            Looks[i].Active = i == (int)type;
        look = Looks[(int)type];
    }

    protected override void OnStep()
    {
        if (look == null)
            return;
        age += Time.Delta;
        Node.Position += new Vector3(movementSpeed * Time.Delta + SidewaysMovement.X, SidewaysMovement.Y, 0);
        Node.Angle = Nod * MathF.Sin(age * 2.4f);
        look.Part("Wing").Angle = WingAngle + WingSwing * MathF.Sin(age * WingBeats * MathF.Tau);
        if (ScreenSpawnUtility.IsOutsideViewport(Session.MainCamera, Node.WorldPosition, ViewportBoundsPadding))
            onExitingBounds?.Invoke(this);
    }

    private static Node AddLook(Node node, Sprite sprite, float size, float tilt, Vector3 wingJoint)
    {
        var look = node.Add("Look");
        look.Scale = new(size);
        var body = look.Add("Body");
        body.Angle = -tilt;
        body.Add(new SpriteRenderer { Sprite = sprite, Order = Order, Alpha = Opacity });
        var wing = look.Add("Wing", wingJoint);
        wing.Scale = new(0.95f);
        wing.Add(new SpriteRenderer { Sprite = node.Session.Get<Drawings>().Part(Art.Games.RozivedArad.WingWhite, "wing"), Order = Order, Alpha = Opacity });
        return look;
    }
}
