
namespace Activities.LogicLink;

/// <summary>The workshop with its rail above and its belt below. Both go on as far as the window.</summary>
public sealed class LinkBackground : Component
{
    private const int BeltOrder = 2;
    private const int RailOrder = 5;
    private const float CoverHeight = 4;
    private const float PieceLength = 21.6f;

    private readonly MachineSound sound = new("Conveyor");

    public required ConveyorWheelsManager Conveyor { get; init; }

    public static LinkBackground Add(Node scene, LinkThemeData theme)
    {
        scene.AddBackdrop(theme.Workshop);
        var drawings = scene.Session.Get<Drawings>();
        var node = scene.Add("Machines");
        AddRow(theme.Rail, "head", 4.4f, RailOrder);
        AddRow(theme.Belt, "front", -4.62f, BeltOrder);
        var tread = AddRow(theme.Belt, "tread", -4.62f, BeltOrder);
        var conveyor = ConveyorWheelsManager.Add(node, tread, theme.Wheel, BeltOrder + 1);
        // High windows see more wall and floor. There the claws that have let go would come out again.
        Sprite workshop = theme.Workshop;
        AddCover("Ceiling", drawings.Sprite(theme.Rail, "head"), 0.12f, 5.4f, RailOrder);
        AddCover("Floor", workshop, 0.99f, -5.4f - CoverHeight, BeltOrder - 1);
        return node.Add(new LinkBackground { Conveyor = conveyor });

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
        Conveyor.StartWheels();
    }

    public void StopWheels()
    {
        sound.Stop();
        Conveyor.StopWheels();
    }
}
