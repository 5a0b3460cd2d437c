namespace Subscription;

public static class SubscriptionUtils
{
    private sealed class Orders
    {
        public int Next = 200;
    }

    /// <summary>Where the next window is drawn: those made later lie above.</summary>
    public static int CanvasSortOrder
    {
        get => Session.Current.Get<Orders>().Next;
        set => Session.Current.Get<Orders>().Next = value;
    }
}
