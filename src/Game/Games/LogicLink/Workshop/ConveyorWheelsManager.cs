/*
 * Turns a row of wheels and shifts the tread, both by one shared speed between 0 and 1. Add makes
 * the wheels and the component, and OnCreated lines them up. StartWheels and StopWheels ease the
 * speed over 0.4 seconds, and OnStep reads it to move both, so wheels and tread start and stop
 * together.
 */
namespace Activities.LogicLink;

/// <summary>The wheels below the belt, and the tread that moves with them.</summary>
public sealed class ConveyorWheelsManager : Component
{
    private const int WheelsCount = 23;
    private const float StartXPosition = -13;
    private const float Spacing = 1.2f;
    private const float AxleY = -4.86f;
    private const float TurnSeconds = 1.2f;
    private const float TreadSpeed = 1.6f; // world units a second
    private const float TreadPattern = 0.8f; // after which it looks the same

    private float moved;
    private float speed;
    private Tween starting;

    public required Node Tread { get; init; }

    public required IReadOnlyList<Node> Wheels { get; init; }

    public static ConveyorWheelsManager Add(Node belt, Node tread, DrawingName wheel, int order) =>
        belt.Add(new ConveyorWheelsManager { Tread = tread, Wheels = CreateWheels(belt, wheel, order) });

    public void StartWheels() => ChangeSpeed(1);

    public void StopWheels() => ChangeSpeed(0);

    protected override void OnStep()
    {
        if (speed <= 0)
            return;
        // Full speed is 1.6 units a second, so the tread jumps back by one pattern of 0.8 twice a
        // second, unseen because the drawing repeats there.
        moved = (moved + speed * TreadSpeed * Time.Delta) % TreadPattern;
        Tread.X = moved;
        // Full speed takes off 300 degrees a second, and the remainder keeps the angle from
        // growing without end.
        for (var i = 0; i < Wheels.Count; i++)
            Wheels[i].Angle = (Wheels[i].Angle - speed * 360 / TurnSeconds * Time.Delta) % 360;
    }

    protected override void OnCreated() => PositionWheels();

    private static Node[] CreateWheels(Node belt, DrawingName drawing, int order)
    {
        var wheels = new Node[WheelsCount];
        for (var i = 0; i < WheelsCount; i++)
        {
            wheels[i] = belt.Add("Wheel");
            wheels[i].Scale = new(0.9f);
            wheels[i].Add(new SpriteRenderer { Sprite = drawing, Order = order });
        }
        return wheels;
    }

    private void PositionWheels()
    {
        for (var i = 0; i < Wheels.Count; i++)
            Wheels[i].Position = new(StartXPosition + i * Spacing, AxleY, 0);
    }

    /// <summary>
    /// Begins at the speed of the moment, so a stop during a start slows down from there without a
    /// jump.
    /// </summary>
    private void ChangeSpeed(float to) => NodeMotions.Between(this, 0.4f, Ease.InOutSine, () => speed, to, value => speed = value).Play(ref starting);
}
