namespace MVC_PortraitNavigation.Base;

/// <summary>A list or text fades into its paper at an end, as long as more lies beyond: the first and the last line are as clear as the others.</summary>
public sealed class EndFade : Component
{
    private const float Way = 90; // before the end

    public required ScrollView View { get; init; }

    public required UiImage Fade { get; init; }

    public bool IsUpper { get; init; }

    /// <summary>Less than 1 where something else marks the end.</summary>
    public float Strength { get; set; } = 1;

    /// <param name="end">Covers the part of the view that fades.</param>
    public static void Add(Node end, ScrollView view, bool isUpper = false)
    {
        end.Angle = isUpper ? 180 : 0;
        end.Add(new EndFade { View = view, IsUpper = isUpper, Fade = end.Add(new UiImage { Sprite = Art.Parents.ListFade, CatchesTouches = false }) });
    }

    protected override void OnLateStep()
    {
        var hidden = (IsUpper ? 1 - View.VerticalPosition : View.VerticalPosition) * MathF.Max(0, View.Content!.Rect!.Size.Y - View.Viewport!.Size.Y);
        Fade.Alpha = Strength * Math.Clamp(hidden / Way, 0, 1);
    }
}
