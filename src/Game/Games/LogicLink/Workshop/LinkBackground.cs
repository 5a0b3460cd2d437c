using Utility;
using Wumbles;

namespace Activities.LogicLink;

/// <summary>The workshop with its rail above and its belt below. Both go on as far as the window.</summary>
public sealed class LinkBackground : Component
{
    private const int BeltOrder = 2;
    private const int RailOrder = 5;
    private const float TreadSpeed = 1.6f; // world units a second
    private const float TreadPattern = 0.8f; // after which it looks the same
    private const int WheelsCount = 23;
    private const float FirstWheelX = -13;
    private const float WheelSpacing = 1.2f;
    private const float WheelTurnSeconds = 1.2f;

    private readonly MachineSound sound = new("Conveyor");
    private float tread;
    private float speed;
    private Tween starting;

    public required Node Tread { get; init; }

    public required IReadOnlyList<Node> Wheels { get; init; }

    public static LinkBackground Add(Node scene, LinkThemeData theme)
    {
        scene.AddBackdrop(theme.Workshop);
        var drawings = scene.Session.Get<Drawings>();
        var node = scene.Add("Machines");
        node.Add("Rail", new(0, 4.4f, 0)).Add(new Backdrop { Sprite = theme.Rail, Order = RailOrder });
        var belt = node.Add("Belt", new(0, -4.62f, 0));
        var front = AddPart("front");
        var wheels = new List<Node>();
        for (var i = 0; i < WheelsCount; i++)
        {
            var wheel = node.Add("Wheel", new(FirstWheelX + i * WheelSpacing, -4.86f, 0));
            wheel.Scale = new(0.9f);
            wheel.Add(new SpriteRenderer { Sprite = theme.Wheel, Order = BeltOrder + 1 });
            wheels.Add(wheel);
        }
        return node.Add(new LinkBackground { Tread = AddPart("tread"), Wheels = wheels });

        Node AddPart(string group)
        {
            var sprite = drawings.Sprite(theme.Belt, group);
            var part = belt.Add(group, (sprite.Offset / Sprite.PixelsPerUnit).WithZ(0));
            part.Add(new Backdrop { Sprite = sprite, Order = BeltOrder });
            return part;
        }
    }

    public void StartWheels()
    {
        sound.Start();
        ChangeSpeed(1);
    }

    public void StopWheels()
    {
        sound.Stop();
        ChangeSpeed(0);
    }

    protected override void OnStep()
    {
        if (speed <= 0)
            return;
        tread = (tread + speed * TreadSpeed * Time.Delta) % TreadPattern;
        Tread.X = tread;
        for (var i = 0; i < Wheels.Count; i++)
            Wheels[i].Angle = (Wheels[i].Angle - speed * 360 / WheelTurnSeconds * Time.Delta) % 360;
    }

    private void ChangeSpeed(float to) => NodeMotions.Between(this, 0.4f, Ease.InOutSine, () => speed, to, value => speed = value).Play(ref starting);
}
