
namespace Activities.LogicLink;

/// <summary>The workshop with its rail above and its belt below. Both go on as far as the window.</summary>
public sealed class LinkBackground : Component
{
    private const int BeltOrder = 2;
    private const int RailOrder = 5;
    private const float CoverHeight = 4;
    private const float TreadSpeed = 1.6f; // world units a second
    private const float TreadPattern = 0.8f; // after which it looks the same
    private const float PieceLength = 21.6f;
    private const int WheelsCount = 23;
    private const float StartXPosition = -13;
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
        AddRow(theme.Rail, "head", 4.4f, RailOrder);
        AddRow(theme.Belt, "front", -4.62f, BeltOrder);
        var tread = AddRow(theme.Belt, "tread", -4.62f, BeltOrder);
        var wheels = new List<Node>();
        for (var i = 0; i < WheelsCount; i++)
        {
            var wheel = node.Add("Wheel", new(StartXPosition + i * WheelSpacing, -4.86f, 0));
            wheel.Scale = new(0.9f);
            wheel.Add(new SpriteRenderer { Sprite = theme.Wheel, Order = BeltOrder + 1 });
            wheels.Add(wheel);
        }
        // High windows see more wall and floor. There the claws that have let go would come out again.
        Sprite workshop = theme.Workshop;
        AddCover("Ceiling", drawings.Sprite(theme.Rail, "head"), 0.12f, 5.4f, RailOrder);
        AddCover("Floor", workshop, 0.99f, -5.4f - CoverHeight, BeltOrder - 1);
        return node.Add(new LinkBackground { Tread = tread, Wheels = wheels });

        // One row of a drawing, as high as is needed.
        void AddCover(string name, Sprite sprite, float row, float y, int order) => node.Add(name, new(0, y, 0)).Add(new SpriteRenderer
        {
            Sprite = sprite with { Uv = new(sprite.Uv.X, sprite.Uv.Y + row * sprite.Uv.Height, sprite.Uv.Width, 0.002f * sprite.Uv.Height), Pivot = new(0.5f, 0) },
            Size = new(PieceLength, CoverHeight),
            Order = order,
        });

        // The drawings reach beyond the screen, and fit onto themselves where the pattern has come round.
        Node AddRow(DrawingName drawing, string group, float y, int order)
        {
            var row = node.Add(group, new(0, y, 0));
            var sprite = drawings.Sprite(drawing, group);
            for (var i = -1; i <= 1; i++)
                row.Add("Piece", (sprite.Offset / Sprite.PixelsPerUnit).WithZ(0) + new Vector3(i * PieceLength, 0, 0)).Add(new SpriteRenderer { Sprite = sprite, Order = order });
            return row;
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
