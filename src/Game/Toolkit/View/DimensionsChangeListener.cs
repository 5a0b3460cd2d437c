namespace Utility;

/// <summary>One notice for everybody that the screen has another shape.</summary>
public static class DimensionsChangeListener
{
    public static event Action OnDimensionsChanged
    {
        add => Session.Current.ScreenChanged += value;
        remove => Session.Current.ScreenChanged -= value;
    }
}
