namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets a frame of the screen drop in from above the window, and takes it back there. It waits unseen.</summary>
public sealed class UIAppearFromTopAnimation : Component
{
    private readonly TweenHolder tweenHolder = new();
    private Vector2 shownPos;

    public float AnimationDuration { get; init; } = 0.6f;

    /// <summary>How far it swings beyond its place, in virtual pixels.</summary>
    public float Overshoot { get; init; } = 30;

    private UiRect Frame => Node.Rect!;

    // One screen further up.
    private Vector2 HiddenPos => shownPos + new Vector2(0, Session.Screen.Size.Y);

    public void Appear()
    {
        tweenHolder.StopTween();
        Frame.Offset = HiddenPos;
        tweenHolder.SetTweenToHold(Motion.Sequence(
            MoveTo(shownPos - new Vector2(0, Overshoot), 0.75f * AnimationDuration, Ease.OutBack),
            MoveTo(shownPos, 0.25f * AnimationDuration, Ease.OutSine)).Play());
    }

    public void Hide()
    {
        tweenHolder.StopTween();
        tweenHolder.SetTweenToHold(MoveTo(HiddenPos, 0.8f * AnimationDuration, Ease.InBack).Play());
    }

    protected override void OnCreated()
    {
        shownPos = Frame.Offset;
        Frame.Offset = HiddenPos;
    }

    private Motion MoveTo(Vector2 to, float seconds, Ease ease) =>
        NodeMotions.Between(Node, seconds, ease, () => Frame.Offset, to, value => Frame.Offset = value);
}
