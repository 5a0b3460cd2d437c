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
    private float localY; // from there, away from the boxes
    private Tween moving;

    public required Direction RowDirection { get; init; }

    /// <summary>Goes where this goes.</summary>
    public required Node Box { get; init; }

    private float Side => RowDirection == Direction.Up ? 1 : -1;

    public static MagnetClaw Add(Node magnet, MagnetBoxData data, Node box)
    {
        var node = magnet.Add("Claw");
        node.Scale = new(Size);
        node.Add(new SpriteRenderer { Sprite = (Sprite)data.Claw with { Pivot = new(0.5f, 1 - data.ClawGrip / DrawingHeight) }, Order = data.ClawOrder });
        return node.Add(new MagnetClaw { RowDirection = data.Position, Box = box });
    }

    public void Show()
    {
        if (isHolding)
            return;
        isHolding = true;
        MoveToLocalTargetY(0, ShowDuration, () =>
        {
            PlayCatchSound();
            Box.PunchScale(new(0.03f, -0.03f, 0), 0.2f, 8).Play();
        });
    }

    public void Hide()
    {
        isHolding = false;
        MoveToLocalTargetY(LocalYOffset, HideDuration);
    }

    protected override void OnLateStep()
    {
        const float Edge = 1.06f; // from the box's middle
        if (isHolding)
            home = Box.Position;
        Node.Position = home with { Y = home.Y + Side * (Edge + localY) };
    }

    private void MoveToLocalTargetY(float targetY, float duration, Action? onComplete = null) =>
        NodeMotions.Between(this, duration, Ease.OutSine, () => localY, targetY, value => localY = value).Play(ref moving, onComplete);

    private static void PlayCatchSound() => AudioController.TryPlaySound(SoundClip.Find("sounds/LogicLink/CatchSound"));
}
