namespace Utility;

/// <summary>Gives a panel the same distance from the upper edge on every screen.</summary>
public sealed class TopNotchImitator : Component
{
    private const float TopNotchOffset = -40;

    protected override void OnStarted() => TryApplyTopNotchOffset();

    public void TryApplyTopNotchOffset()
    {
        var area = DeviceScreen.Current.SafeArea;
        if (area.Top > Session.Screen.Height || Node.Rect is not { } rect)
            return;
        if (Get<SafeAreaFitter>() is { } fitter)
            fitter.IsEnabled = false;
        rect.OffsetMax = rect.OffsetMax with { Y = TopNotchOffset };
        rect.OffsetMin = rect.OffsetMin with { Y = area.Y };
    }
}
