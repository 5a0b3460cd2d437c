namespace Activities.LogicLink;

/// <summary>Holds a box in its row. It lets go while the box is dragged.</summary>
public sealed class MagnetClaw : Component
{
    private const float ShowDuration = 0.32f;
    private const float HideDuration = 0.42f;
    private const float LocalYOffset = 5;
    private const float Size = 0.92f;
    private const float DrawingHeight = 322;

    private bool isHolding = true;
    private Vector3 home; // where it has held its box last
    private float away; // from 0, at its box, to 1
    private Tween moving;

    public required Direction RowDirection { get; init; }

    /// <summary>Goes where this goes.</summary>
    public required Node Box { get; init; }

    private float Side => RowDirection == Direction.Up ? 1 : -1;

    public static MagnetClaw Add(Node magnet, Direction row, Node box, int order)
    {
        var isTop = row == Direction.Up;
        Sprite sprite = isTop ? Art.Games.LogicLink.ClawTop : Art.Games.LogicLink.ClawBottom;
        var node = magnet.Add("Claw");
        node.Scale = new(Size);
        node.Add(new SpriteRenderer { Sprite = sprite with { Pivot = new(0.5f, 1 - (isTop ? 286 : 36) / DrawingHeight) }, Order = order });
        return node.Add(new MagnetClaw { RowDirection = row, Box = box });
    }

    public void Show()
    {
        if (isHolding)
            return;
        isHolding = true;
        MoveToLocalTargetY(0, ShowDuration, () =>
        {
            AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/CatchSound"));
            Box.PunchScale(new(0.03f, -0.03f, 0), 0.2f, 8).Play();
        });
    }

    public void Hide()
    {
        isHolding = false;
        MoveToLocalTargetY(1, HideDuration, null);
    }

    protected override void OnLateStep()
    {
        const float Edge = 1.06f; // from the box's middle
        if (isHolding)
            home = Box.Position;
        Node.Position = home with { Y = home.Y + Side * (Edge + away * LocalYOffset) };
    }

    private void MoveToLocalTargetY(float to, float seconds, Action? onDone) =>
        NodeMotions.Between(this, seconds, Ease.OutSine, () => away, to, value => away = value).Play(ref moving, onDone);
}
