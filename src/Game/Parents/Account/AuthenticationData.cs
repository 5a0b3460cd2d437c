/*
 * Keeps the account's state in SavedData and tells listeners when it changes. The properties read
 * through GetBool and GetString, where a missing key counts as false or empty, and write through
 * SetBool and SetString. Those compare first, then store, save and announce, in that order. The
 * listeners hang on the current Session, not on this static class. Clear uses the same setters, so
 * forgetting an account is announced like any other change.
 */
namespace Subscription.Auth;

/// <summary>What is remembered of the parent's account. Real changes are saved at once and announced.</summary>
public static class AuthenticationData
{
    /// <summary>
    /// These strings are the keys in the saved data. Changing one makes the value saved under the
    /// old key read as missing, which looks like a parent who never signed in.
    /// </summary>
    public const string SUBSCRIPTION_SIGNED_IN = "subscription_signed_in";
    public const string SUBSCRIPTION_PSEUDO_ID = "subscription_pseudo_id";
    public const string SUBSCRIPTION_DISPLAY_EMAIL = "subscription_display_email";
    public const string SUBSCRIPTION_SIGNED_IN_USING_EMAIL = "subscription_signed_in_with_email";
    public const string SUBSCRIPTION_EMAIL_ADDED = "subscription_email_added";
    public const string SUBSCRIPTION_ANONYMOUS_USER = "subscription_anonymous_user";
    public const string SUBSCRIPTION_PROMOTIONS_CONSENT = "subscription_promotions_consent";
    public const string SUBSCRIPTION_NEWSLETTER_CONSENT = "subscription_newsletter_consent";

    private sealed class Listeners
    {
        public Action<bool>? SignedIn;
        public Action<string>? PseudoId;
        public Action<string>? Email;
        public Action<bool>? UsingEmail;
        public Action<bool>? EmailAdded;
        public Action<bool>? Anonymous;
    }

    /// <summary>
    /// Looked up at each access, so a listener has to be removed while the session it was added in
    /// is still the current one.
    /// </summary>
    private static Listeners Heard => Session.Current.Get<Listeners>();

    public static event Action<bool>? OnSignedInStateChanged { add => Heard.SignedIn += value; remove => Heard.SignedIn -= value; }

    public static event Action<string>? OnPseudoIdChanged { add => Heard.PseudoId += value; remove => Heard.PseudoId -= value; }

    public static event Action<string>? OnEmailAddressChanged { add => Heard.Email += value; remove => Heard.Email -= value; }

    public static event Action<bool>? OnSignedInUsingEmailValueChanged { add => Heard.UsingEmail += value; remove => Heard.UsingEmail -= value; }

    public static event Action<bool>? OnEmailAddedValueChanged { add => Heard.EmailAdded += value; remove => Heard.EmailAdded -= value; }

    public static event Action<bool>? OnAnonymousUserValueChanged { add => Heard.Anonymous += value; remove => Heard.Anonymous -= value; }

    /// <summary>
    /// The listeners are fetched before SetBool runs. Delegates are immutable, so a handler added
    /// while the change is being announced first hears the next one.
    /// </summary>
    public static bool SignedIn { get => GetBool(SUBSCRIPTION_SIGNED_IN); set => SetBool(SUBSCRIPTION_SIGNED_IN, value, Heard.SignedIn); }

    /// <summary>The service's own name for the account.</summary>
    public static string PseudoID { get => GetString(SUBSCRIPTION_PSEUDO_ID); set => SetString(SUBSCRIPTION_PSEUDO_ID, value, Heard.PseudoId); }

    /// <summary>Empty for accounts of a store.</summary>
    public static string DisplayEmail { get => GetString(SUBSCRIPTION_DISPLAY_EMAIL); set => SetString(SUBSCRIPTION_DISPLAY_EMAIL, value, Heard.Email); }

    public static bool SignedInUsingEmail { get => GetBool(SUBSCRIPTION_SIGNED_IN_USING_EMAIL); set => SetBool(SUBSCRIPTION_SIGNED_IN_USING_EMAIL, value, Heard.UsingEmail); }

    public static bool EmailAdded { get => GetBool(SUBSCRIPTION_EMAIL_ADDED); set => SetBool(SUBSCRIPTION_EMAIL_ADDED, value, Heard.EmailAdded); }

    public static bool AnonymousUser { get => GetBool(SUBSCRIPTION_ANONYMOUS_USER); set => SetBool(SUBSCRIPTION_ANONYMOUS_USER, value, Heard.Anonymous); }

    /// <summary>
    /// The two consents pass null for the listeners: a change is saved, but nobody is told.
    /// </summary>
    public static bool PromotionsConsent { get => GetBool(SUBSCRIPTION_PROMOTIONS_CONSENT); set => SetBool(SUBSCRIPTION_PROMOTIONS_CONSENT, value, null); }

    public static bool NewsletterConsent { get => GetBool(SUBSCRIPTION_NEWSLETTER_CONSENT); set => SetBool(SUBSCRIPTION_NEWSLETTER_CONSENT, value, null); }

    public static string DeviceID => Authentication.DeviceID;

    /// <summary>Forgets the account.</summary>
    public static void Clear()
    {
        // SignedIn goes first, so its listeners run while PseudoID and DisplayEmail still hold the
        // old account. Each value that really changes is saved on its own; those already false or
        // empty cause neither a save nor a call.
        SignedIn = false;
        AnonymousUser = false;
        EmailAdded = false;
        SignedInUsingEmail = false;
        PromotionsConsent = false;
        NewsletterConsent = false;
        PseudoID = "";
        DisplayEmail = "";
    }

    /// <summary>
    /// Only a stored 1 is true; any other number reads as false.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) => SavedData.GetIntOrDefault(key, defaultValue ? 1 : 0) == 1;

    public static string GetString(string key, string defaultValue = "") => SavedData.GetString(key, defaultValue);

    public static int GetInt(string key, int defaultValue) => SavedData.GetIntOrDefault(key, defaultValue);

    public static void SetInt(string key, int value)
    {
        // HasKey is asked because a missing key reads as 0: without it, a first SetInt(key, 0)
        // would store nothing.
        if (SavedData.HasKey(key) && value == SavedData.GetIntOrDefault(key, 0))
            return;
        SavedData.SetInt(key, value);
        SavedData.Save();
    }

    public static void SetBool(string key, bool value, Action<bool>? changed = null)
    {
        // A missing key reads as false, so setting false for the first time writes nothing and
        // calls nobody. Setting true then stores 1, saves and announces.
        if (value == GetBool(key))
            return;
        SavedData.SetInt(key, value ? 1 : 0);
        SavedData.Save();
        // Called after saving, so a handler that reads the property gets the new value.
        changed?.Invoke(value);
    }

    public static void SetString(string key, string value, Action<string>? changed = null)
    {
        // As in SetBool, a missing key equals the default, here the empty string.
        if (GetString(key) == value)
            return;
        SavedData.SetString(key, value);
        SavedData.Save();
        changed?.Invoke(value);
    }
}
