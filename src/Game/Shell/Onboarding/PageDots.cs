/*
 * Builds a row of dots on a parent node and stretches the one for the current chapter into a pill.
 * Add creates the row and its images once; every later Show animates each dot from the width and
 * colour it has at that moment, so the caller may jump forward or back by any number of chapters.
 */
using MVC_PortraitNavigation.Base;

namespace Wumbles.Shell.Onboarding;

/// <summary>How far the parent has come: what is done, where we are, what is left.</summary>
public sealed class PageDots : Component
{
    private const float DotSize = 24;
    private const float CurrentWidth = 68;
    private const float Seconds = 0.35f;

    private static readonly Color done = Palette.Tangerine;
    private readonly List<UiImage> dots = [];

    public static PageDots Add(Node parent, int count, Vector2 at)
    {
        var row = parent.AddUi("Dots", new(340, 64), at);
        row.Add(new RowLayout { Spacing = 26 });
        var pill = row.AddUiFill("Pill");
        // The pill fills the row as a background, so the RowLayout must not line it up among the
        // dots.
        pill.Rect!.IgnoresLayout = true;
        pill.Add(new UiImage { Color = Palette.SkyShade.WithAlpha(0.32f), Radius = 32, CatchesTouches = false }); // or clouds would swallow the dots
        LyingLayout.Of(parent).Put(row, 1484, 72, 340, 64).AtTop().Show(pill, whenLying: true);
        var dots = row.Add(new PageDots());
        for (var i = 0; i < count; i++)
            dots.dots.Add(row.AddUi("Dot", new(DotSize)).Add(new UiImage { Radius = DotSize / 2, CatchesTouches = false }));
        return dots;
    }

    public void Show(int chapter)
    {
        for (var i = 0; i < dots.Count; i++)
        {
            var dot = dots[i];
            // Chapters count from 0: with four dots, Show(1) ends at widths 24, 68, 24, 24.
            NodeMotions.Between(dot, Seconds, Ease.OutCubic, () => dot.Node.Rect!.Size.X, i == chapter ? CurrentWidth : DotSize, width => dot.Node.Rect!.SetSize(width, DotSize)).Play();
            NodeMotions.Between(dot, Seconds, Ease.OutSine, () => dot.Color, i <= chapter ? done : Color.White, color => dot.Color = color).Play();
        }
    }
}
