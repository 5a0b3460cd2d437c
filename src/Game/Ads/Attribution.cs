namespace Wumbles.Ads;

/// <summary>Asks for leave to track, where a platform wants that. No computer does, so nobody answers.</summary>
public static class ATTRequest
{
    private sealed class Waiting
    {
        public Action<string>? Callback;
    }

    public static void Request(Action<string> callback) => Session.Current.Get<Waiting>().Callback = callback;

    public static void GetStatus(Action<string> callback) => Session.Current.Get<Waiting>().Callback = callback;
}

/// <summary>Tells a platform's store which ad an installation came from. No computer's store asks.</summary>
public static class AdNetworksAttribution
{
    public static void Register()
    {
    }

    public static void UpdateConversionValue(int value)
    {
    }
}

// Networks by the ids that such a store knows, as JSON has them.

public sealed record SkadNetworkData(IReadOnlyList<Skadnetworks> skadnetworks);

/// <param name="mediation">One for each service that mediates.</param>
public sealed record Skadnetworks(IReadOnlyList<Mediation> mediation);

public sealed record Mediation(IReadOnlyList<AdNetwork> ad_networks);

public sealed record AdNetwork(string name, IReadOnlyList<string> skadnetworks_ids);
