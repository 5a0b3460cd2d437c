namespace Subscription.Localization;

/// <summary>The texts that were set last, by key. Until then all are empty, and the screens keep their own.</summary>
public static class SubscriptionLocalizationManager
{
    private sealed class Bindings
    {
        public readonly Dictionary<string, string> Texts = new Translations().All.ToDictionary(static text => text.Key, static _ => "");
    }

    private static Dictionary<string, string> Texts => Session.Current.Get<Bindings>().Texts;

    public static void SetUIBindings(Translations? translations)
    {
        foreach (var (key, text) in translations?.All ?? [])
        {
            if (text != null)
                Texts[key] = text;
        }
    }

    /// <returns>An empty text for a key that nobody knows.</returns>
    public static string GetUIValue(string key) => Texts.GetValueOrDefault(key, "");

    public static IReadOnlyCollection<string> GetUIBindingKeys() => Texts.Keys;
}
