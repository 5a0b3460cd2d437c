using Wumbles.Parents;

namespace Wumbles.Shell;

/// <summary>The title of a row gives way to the child's name plate: it moves up a little, and fades where that isn't enough.</summary>
internal sealed class RowTitle : Component
{
    private const float Gap = 8;
    private const float FadeWay = 40;

    public required UiGroup Plate { get; init; }

    /// <summary>Up to the title of the row before.</summary>
    public required float RoomAbove { get; init; }

    protected override void OnStep()
    {
        var mostUp = RoomAbove - Gap;
        var covered = ParentsArea.NamePlateTop + Gap - (Node.Rect!.OnScreen.Y + Session.Screen.Margin.Y);
        Plate.Node.Rect!.Offset = new(0, Math.Clamp(covered, 0, mostUp));
        Plate.Alpha = 1 - Math.Clamp((covered - mostUp) / FadeWay, 0, 1);
    }
}
