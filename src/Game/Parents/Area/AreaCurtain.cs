namespace Wumbles.Parents;

/// <summary>
/// The parents' area on the screen, with the evening behind its cards. Where the screen has to turn, it does so under a
/// plain sheet, so that the menu is never seen upright.
/// </summary>
public sealed class AreaCurtain : Component
{
    private const float FadeSeconds = 0.3f;

    private Tween fade;

    /// <summary>All of the area; hidden while it is closed.</summary>
    public required Node Area { get; init; }

    public required UiImage Sheet { get; init; }

    public void Open()
    {
        fade.Stop();
        Area.Active = true;
        Sheet.Alpha = 1;
        Sheet.CatchesTouches = false;
        Fade(0, null);
    }

    /// <param name="delay">Until the last card has gone.</param>
    /// <param name="turnBack">Runs when nothing can be seen.</param>
    public void Close(float delay, Action turnBack)
    {
        fade.Stop();
        Sheet.CatchesTouches = true; // the menu below is none of the parent's business yet
        fade = Motion.Pause(delay - FadeSeconds).Play(() => Fade(1, () =>
        {
            Area.Active = false;
            turnBack();
            Sheet.CatchesTouches = false;
            Fade(0, null);
        }), unscaled: true);
    }

    private void Fade(float alpha, Action? onDone) =>
        fade = NodeMotions.Between(this, FadeSeconds, Ease.InOutSine, () => Sheet.Alpha, alpha, value => Sheet.Alpha = value).Play(onDone, unscaled: true);
}
