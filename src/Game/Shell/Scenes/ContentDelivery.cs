namespace Wumbles.Shell;

public enum DeliveryState
{
    Loading,
    Succeeded,
    Failed,
}

/// <summary>
/// Brings content that is not part of the program. All of it lies beside the program today, so it is there at once;
/// everybody who asks is ready for the day when it isn't.
/// </summary>
public sealed class ContentDelivery
{
    /// <summary>Tests make it slow or let it fail here.</summary>
    public Func<string, DeliveryState>? Trouble { get; set; }

    public DeliveryState StateOf(string key) => Trouble?.Invoke(key) ?? DeliveryState.Succeeded;
}
