/*
 * Runs a loop of tweens: SpreadOut sends the balls from the middle onto a circle, Turn rotates
 * their holder, GatherIn brings them back and leads to SpreadOut again. The end of each step
 * starts the next, with underWay counting the balls still moving. Initialize must come between Add
 * and the first Show, since it works out the angle between the balls. Hide breaks the loop by
 * stopping the tweens.
 */
using Wumbles.Shell;

namespace Subscription.BufferingScreen;

/// <summary>Balls that spread out from the middle, turn together and gather again, for as long as it is shown.</summary>
public sealed class BufferingScreen : Component
{
    private const int Order = 900; // over every window, below the loading screen

    private float angleOffset;
    private int underWay;
    private Tween rotation;

    public float IndicatorRadius { get; init; } = 50;

    public float RotateByDegrees { get; init; } = 180;

    public float InitialAngleOffset { get; init; }

    public float IndicatorMoveInOutTime { get; init; } = 0.15f;

    public float IndicatorRotateTime { get; init; } = 0.15f;

    public float StartDelay { get; init; }

    public required Node IndicatorsHolder { get; init; }

    public required IReadOnlyList<BufferingIndicator> BufferingIndicators { get; init; }

    public static BufferingScreen Add(Node parent)
    {
        var canvas = parent.AddCanvas("BufferingScreen", Order, showsSurroundings: true);
        FillsWindow.Add(canvas, "Overlay").Add(new UiImage { Color = Color.Hex("#3A2A78AD") });
        canvas.AddUi("Plate", new(360)).Add(new UiImage { Color = Palette.Cream, Radius = 180 });
        var holder = canvas.AddUi("Indicators", new(300));
        Color[] colors = [Palette.Tomato, Palette.Sunny, Palette.Leaf, Palette.Sky, Palette.Plum, Palette.Rose];
        return canvas.Add(new BufferingScreen
        {
            IndicatorsHolder = holder,
            BufferingIndicators = [.. colors.Select(color => AddIndicator(holder, color))],
            IndicatorRadius = 92,
            IndicatorMoveInOutTime = 0.35f,
            IndicatorRotateTime = 0.5f,
        });
    }

    public void Initialize()
    {
        // The six balls from Add stand 60 degrees apart. With no balls the float division would
        // give infinity, not an exception.
        angleOffset = BufferingIndicators.Count == 0 ? 0 : 360f / BufferingIndicators.Count;
        Hide();
    }

    public void Show()
    {
        Node.Active = true;
        SpreadOut();
    }

    public void Hide()
    {
        Node.Active = false;
        rotation.Stop();
        foreach (var indicator in BufferingIndicators)
            indicator.Stop();
    }

    private void SpreadOut()
    {
        var angle = InitialAngleOffset;
        // Set before the first ball starts, so that an early arrival can't bring the count to
        // zero. With an empty list nobody calls AfterAll and the loop rests here.
        underWay = BufferingIndicators.Count;
        foreach (var indicator in BufferingIndicators)
        {
            indicator.Node.Position = Vector3.Zero;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            // With six balls and the radius of 92 from Add, the second ball has an angle of 60
            // degrees and goes to about (46, 79.7).
            indicator.MoveToTargetPosition(new(cos * IndicatorRadius, sin * IndicatorRadius, 0), IndicatorMoveInOutTime, StartDelay, () => AfterAll(Turn));
            angle += angleOffset;
        }
    }

    private void Turn()
    {
        rotation.Stop();
        // The last round left the holder turned; from zero, each turn starts alike.
        IndicatorsHolder.Angles = Vector3.Zero;
        rotation = IndicatorsHolder.TurnTo(RotateByDegrees, IndicatorRotateTime, Ease.InOutSine).Play(GatherIn, unscaled: true);
    }

    private void GatherIn()
    {
        underWay = BufferingIndicators.Count;
        foreach (var indicator in BufferingIndicators)
            indicator.MoveToTargetPosition(Vector3.Zero, IndicatorMoveInOutTime, 0, () => AfterAll(SpreadOut));
    }

    /// <summary>
    /// Each ball calls this once as it arrives. Of six calls, five only count down and the sixth
    /// runs the next step.
    /// </summary>
    private void AfterAll(Action next)
    {
        if (--underWay == 0)
            next();
    }

    private static BufferingIndicator AddIndicator(Node holder, Color color)
    {
        var node = holder.AddUi("Indicator", new(52));
        node.Add(new UiImage { Color = color, Radius = 26 });
        return node.Add(new BufferingIndicator());
    }
}
