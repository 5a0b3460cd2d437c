/*
 * Builds an overlay in the session's kept nodes and refreshes its frame rate about once a second.
 * Add creates the canvas with chart and label, and wakes the node last. From then on OnStep
 * updates the text and, if asked to, looks for taps in the corner. Visibility is that of the
 * canvas alone.
 */
using System.Globalization;

namespace Wumbles.Analytics.Performance;

/// <summary>A developer's overlay: the frame rate at the top, and below a bar for the time of each picture.</summary>
public sealed class PerformanceMonitor : Singleton<PerformanceMonitor>
{
    private const float fpsUpdateRate = 1;

    // Of the screen, at the upper left.
    private const float CornerWidth = 0.12f;
    private const float CornerHeight = 0.065f;

    private float deltaTime;
    private long countedFrames;
    private Label text = null!;

    /// <summary>A tap in the upper left corner shows and hides it. For programs that no child uses.</summary>
    public bool FollowsCornerTap { get; init; }

    /// <summary>
    /// Switches the canvas above the label, and so label and chart together. This component sits on
    /// the node over the canvas, so it can still see the tap that brings them back.
    /// </summary>
    public bool IsShown
    {
        get => text.Node.Parent!.Active;
        set => text.Node.Parent!.Active = value;
    }

    public static PerformanceMonitor Add(bool followsCornerTap = false, bool isShown = true)
    {
        var monitor = new PerformanceMonitor { FollowsCornerTap = followsCornerTap };
        var node = Session.Current.Kept.Add("PerformanceMonitor");
        var canvas = node.AddCanvas("PerformanceMonitorCanvas", order: 2900);
        canvas.AddUi("Mask", new(FrameTimeChart.Columns, 90), new(48, 57), Vector2.Zero, Vector2.Zero).Add(new FrameTimeChart());
        // Must be set before the node wakes, since OnStep and IsShown use it unchecked.
        monitor.text = canvas.AddUi("Fps", new(400, 80), default, new(0, 1), new(0, 1))
            .Add(new Label { Size = 72, Color = new(0, 0, 0.5f), OutlineColor = Color.White, Align = TextAlign.Left });
        canvas.Active = isShown;
        node.Add(monitor);
        node.Wake();
        return monitor;
    }

    protected override void OnStep()
    {
        CalculateFps();
        if (FollowsCornerTap)
            CheckToTurnOffOnGraph();
    }

    private void CalculateFps()
    {
        deltaTime += TimeUtils.capped_unscaled_delta_time;
        // Waits until more than one second has been added up.
        if (deltaTime <= 1 / fpsUpdateRate)
            return;
        // Takes pictures from the clock instead of counting steps, as several steps can belong to
        // one picture. 61 pictures in 1.02 seconds read 59.8 fps.
        var frames = Session.Clock.Frames;
        text.Text = string.Create(CultureInfo.InvariantCulture, $"{(frames - countedFrames) / deltaTime:0.0} fps");
        countedFrames = frames;
        deltaTime = 0;
    }

    private void CheckToTurnOffOnGraph()
    {
        var touches = Session.Input.Touches;
        for (var i = 0; i < touches.Count; i++)
        {
            // Y grows upwards: on a screen of 1920 by 1080 the corner is X up to 230.4 and Y from
            // 1009.8.
            if (touches[i].Phase == TouchPhase.Began && touches[i].Position.X <= Session.Screen.Width * CornerWidth
                && touches[i].Position.Y >= Session.Screen.Height * (1 - CornerHeight))
                IsShown = !IsShown;
        }
    }
}
