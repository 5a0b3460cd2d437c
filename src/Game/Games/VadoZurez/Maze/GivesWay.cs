namespace Activities.VadoZurez;

/// <summary>Slides up out of the picture while the Wumble is below it, so that it cuts off no ears.</summary>
public sealed class GivesWay : Component
{
    private const float SlideSeconds = 0.25f;
    private const float Ahead = 60; // it is away before the Wumble's ears arrive, but stays for who walks one path below

    private bool isAway;
    private Tween slide;

    /// <summary>What would lie over the Wumble. It is this object or something below it.</summary>
    public required UiRect Frame { get; init; }

    public required MazeWumble Wumble { get; init; }

    public float Distance { get; init; } = 130;

    protected override void OnLateStep()
    {
        if (Session.MainCamera is not { } camera)
            return;
        var covered = Frame.OnScreen;
        covered = covered with { Y = covered.Y - Node.Rect!.Offset.Y - Ahead, Height = covered.Height + Ahead }; // where it would be
        var isInTheWay = Wumble.Node.ActiveInTree && covered.Overlaps(Wumble.Body.Transform(camera.ToScreen));
        if (isInTheWay == isAway)
            return;
        isAway = isInTheWay;
        var rest = Node.Y - Node.Rect.Offset.Y;
        Node.MoveYTo(isAway ? rest + Distance : rest, SlideSeconds, Ease.InOutSine).Play(ref slide);
    }
}
