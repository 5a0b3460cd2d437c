/*
 * Shows frame rate and memory use in two Indicator rows of a window that can be dragged. Show
 * builds the window under a kept canvas whose name serves Shown and Hide to find it again. In each
 * step the digits are written into fixed character arrays, which go to the indicators together
 * with the number for the graph. Folding comes from the base class, which calls OnExpand and
 * OnCollapse.
 */
namespace Wumbles.Analytics.Performance;

/// <summary>A developer's window over the game: frame rate and memory now, and unfolded over the last minute.</summary>
public sealed class PerformancePopUp : NobiDragableUI
{
    // Asking the system for it takes longer than all the rest here.
    private const double MemoryInterval = 0.5;

    private static readonly Color good = Color.Hex("#3FBF6A");
    private static readonly Color fair = Color.Hex("#E8B93A");
    private static readonly Color bad = Color.Hex("#E2574C");

    /// <summary>
    /// UpdateFPS writes to places 5 to 7 by index, so a change to the wording must change the
    /// indices too.
    /// </summary>
    private readonly char[] frameData = "FPS: ___".ToCharArray();
    /// <summary>
    /// Used memory lies at 8 to 12, the total at 19 to 23, and the percentage at 29, 30 and 32
    /// around its point.
    /// </summary>
    private readonly char[] memoryData = "Memory: _____ MB / _____ MB (__._ %)".ToCharArray();
    private int fps;
    private float percent;
    /// <summary>
    /// Starts at 0, so the first step already reads the memory.
    /// </summary>
    private double nextMemory;

    public required Indicator frameIndicator { get; init; }
    public required Indicator memoryIndicator { get; init; }

    /// <summary>The one that is open, over all scenes.</summary>
    public static PerformancePopUp? Shown => Session.Current.Kept.Child(nameof(PerformancePopUp))?.GetBelow<PerformancePopUp>();

    public static void Show(int order = 3000)
    {
        // Keeps a second window from being opened over the first.
        if (Shown != null)
            return;
        var canvas = Session.Current.Kept.AddCanvas(nameof(PerformancePopUp), order);
        var window = canvas.AddUi("Window", new(680, 100), new(-360, -20), new(1, 1), new(0.5f, 1));
        window.Add(new UiImage { Color = Color.Hex("#20242E").WithAlpha(0.9f), Radius = 16 });
        var button = AddRow(window, "Button", 50).AddUi("Expand", new(200, 44)).Add(new UiButton());
        button.Node.Add(new UiImage { Color = Color.Hex("#4A5468"), Radius = 10 });
        var frames = AddRow(window, "Frames", 50);
        var memory = AddRow(window, "Memory", 50);
        // The bands' last numbers are their upper ends, in pictures per second for the one graph
        // and in percent for the other. Low is bad for the frame rate, high is bad for memory,
        // hence useMaxValueForIndicator.
        window.Add(new PerformancePopUp
        {
            expandCollapseButton = button,
            expandCollapseButtonText = button.Node.AddUiFill("Text").Add(new Label { Text = "Expand", Size = 28, Color = Color.White }),
            frameIndicator = Indicator.Add(frames, new Graph { sections = [Band(bad, 50, 30), Band(fair, 50, 50), Band(good, 70, 70)] }),
            memoryIndicator = Indicator.Add(memory, new Graph { sections = [Band(good, 70, 50), Band(fair, 50, 80), Band(bad, 50, 100)], useMaxValueForIndicator = true }),
        });
        canvas.Wake();
    }

    public static void Hide() => Session.Current.Kept.Child(nameof(PerformancePopUp))?.Destroy();

    /// <returns>One decimal place of a number; a blank for a zero that isn't to be shown.</returns>
    public static char GetPlace(int _value, int _place, bool _showZero)
    {
        // Shifts the wanted digit to the end: 144 at place 1 becomes 14, which gives '4'. Place 0
        // is the ones.
        for (; _place > 0; _place--)
            _value /= 10;
        return _value % 10 == 0 && !_showZero ? ' ' : (char)('0' + _value % 10);
    }

    /// <summary>
    /// Only resizes the rows; the base class arranges them afterwards.
    /// </summary>
    protected override void OnExpand()
    {
        frameIndicator.Expand();
        memoryIndicator.Expand();
    }

    protected override void OnCollapse()
    {
        frameIndicator.Collapse();
        memoryIndicator.Collapse();
    }

    protected override void OnStep()
    {
        UpdateFPS();
        if (Time.UnscaledNow >= nextMemory)
        {
            nextMemory = Time.UnscaledNow + MemoryInterval;
            UpdateMemory(NobiTools.GetCurrentlyUsedMemory(), NobiTools.GetTotalAvailableMemory());
        }
        // Runs in each step, also between two memory readings, when the last text and percentage
        // are used again.
        frameIndicator.SetValue(frameData, fps);
        memoryIndicator.SetValue(memoryData, percent * 100);
    }

    private static Node AddRow(Node window, string name, float height) =>
        window.AddUi(name, new(window.Rect!.Size.X, height), default, new(0.5f, 1), new(0.5f, 1));

    private static GraphVerticalSection Band(Color color, int size, int value) => new(color.WithAlpha(0.35f), color, size, value);

    private void UpdateFPS()
    {
        // The lower limit of 0.001 seconds prevents a division by zero. A picture of 0.0167
        // seconds gives 60, written with a blank in front.
        fps = (int)MathF.Round(1 / MathF.Max(Session.Clock.FrameSeconds, 0.001f));
        frameData[5] = GetPlace(fps, 2, false);
        frameData[6] = GetPlace(fps, 1, true);
        frameData[7] = GetPlace(fps, 0, true);
    }

    private void UpdateMemory(int used, int total)
    {
        Write(memoryData.AsSpan(8, 5), used);
        Write(memoryData.AsSpan(19, 5), total);
        // A share from the total, 0 if the total is unknown or zero; OnStep turns it into percent
        // for the graph.
        percent = total > 0 ? (float)used / total : 0;
        // Tenths of a percent, cut off and not rounded: 4096 of 16384 is 250, written as 25.0.
        var perMille = (int)(percent * 1000);
        memoryData[29] = GetPlace(perMille, 2, false);
        memoryData[30] = GetPlace(perMille, 1, true);
        memoryData[32] = GetPlace(perMille, 0, true);
    }

    private static void Write(Span<char> places, int number)
    {
        for (var i = 0; i < places.Length; i++)
        {
            var place = places.Length - 1 - i;
            // Blanks zeros in front but keeps those inside, and the last digit is shown even if
            // zero: 4096 in five places is " 4096".
            places[i] = GetPlace(number, place, place == 0 || number >= Math.Pow(10, place));
        }
    }
}
