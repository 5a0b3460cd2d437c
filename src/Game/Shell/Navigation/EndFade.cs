namespace MVC_PortraitNavigation.Base;

/// <summary>A list or text fades into its paper at the lower end, as long as more lies below: the last line is as clear as the others.</summary>
internal sealed class EndFade : Component
{
    private const float Way = 90; // before the end

    public required ScrollView View { get; init; }

    public required UiImage Fade { get; init; }

    protected override void OnLateStep()
    {
        var hidden = View.VerticalPosition * MathF.Max(0, View.Content!.Rect!.Size.Y - View.Viewport!.Size.Y);
        Fade.Alpha = Math.Clamp(hidden / Way, 0, 1);
    }
}
