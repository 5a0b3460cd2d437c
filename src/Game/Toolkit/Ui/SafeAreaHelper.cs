namespace Utility;

/// <summary>Holds its object's frame inside the safe area, and tells how much of each edge of the screen is covered.</summary>
public sealed class SafeAreaHelper : Component
{
    private sealed class Slot
    {
        public Watch? Watch;
    }

    /// <summary>Looks in each step, from the first listener or frame on, whatever scene is open.</summary>
    private sealed class Watch : Component
    {
        public readonly List<UiRect> Transforms = [];
        public Rect LastSafeArea;
        public ScreenOrientation LastOrientation = ScreenOrientation.LandscapeLeft;
        public Action? SafeAreaChanged;
        public Action? OrientationChanged;

        protected override void OnStep()
        {
            var (area, orientation) = (SafeArea, DeviceScreen.Current.Orientation);
            if (area == LastSafeArea && orientation == LastOrientation)
                return;
            foreach (var rect in Transforms)
                UpdateRectTransform(rect);
            var hasTurned = orientation != LastOrientation;
            LastSafeArea = area;
            LastOrientation = orientation;
            if (hasTurned)
                OrientationChanged?.Invoke();
            SafeAreaChanged?.Invoke();
        }
    }

    private static Watch Shared
    {
        get
        {
            var slot = Session.Current.Get<Slot>();
            if (slot.Watch != null)
                return slot.Watch;
            var node = Session.Current.Kept.Add("SafeAreaWatch");
            slot.Watch = node.Add(new Watch());
            node.Wake();
            return slot.Watch;
        }
    }

    public static event Action OnSafeAreaChanged
    {
        add => Shared.SafeAreaChanged += value;
        remove => Shared.SafeAreaChanged -= value;
    }

    public static event Action OnScreenOrientationChanged
    {
        add => Shared.OrientationChanged += value;
        remove => Shared.OrientationChanged -= value;
    }

    private static Rect SafeArea => DeviceScreen.Current.SafeArea;

    private static Vector2 Screen => Session.Current.Screen.Size;

    private static bool IsLandscape => Screen.X >= Screen.Y;

    /// <summary>For a frame's lower left corner.</summary>
    public static Vector2 OffsetMin() => IsLandscape ? new(SafeArea.X, 0) : new(0, SafeArea.Y);

    /// <summary>For its upper right corner.</summary>
    public static Vector2 OffsetMax() => IsLandscape ? new(SafeArea.Right - Screen.X, 0) : new(0, SafeArea.Top - Screen.Y);

    // A camera hole is above in portrait and on the left in landscape, so the other two edges have none.
    public static float LeftNotchSize() => IsLandscape ? MathF.Abs(SafeArea.X) : 0;

    public static float RightNotchSize() => 0;

    public static float TopNotchSize() => IsLandscape ? 0 : MathF.Abs(SafeArea.Top - Screen.Y);

    public static float BottomNotchSize() => 0;

    public static void UpdateRectTransform(UiRect rect) => UpdateRectTransform(rect, OffsetMin(), OffsetMax());

    public static void UpdateRectTransform(UiRect rect, Vector2 offsetMin, Vector2 offsetMax)
    {
        rect.OffsetMin = offsetMin;
        rect.OffsetMax = offsetMax;
    }

    protected override void OnEnabled()
    {
        Shared.Transforms.Add(Node.Rect!);
        UpdateRectTransform(Node.Rect!);
    }

    protected override void OnDisabled() => Shared.Transforms.Remove(Node.Rect!);
}
