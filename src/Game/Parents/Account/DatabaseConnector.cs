/*
 * Sends forms to the account service and hands the reply back as a bool or a parsed object. The
 * public methods pick an address from AuthenticationConfig, fill a form and end in the private
 * PostRequest, which runs PostRequestAsync on the singleton. That coroutine waits until the
 * address is free, marks it in the shared list, adds the device's details if asked to, posts, and
 * frees the address before calling back. Deletions pass through Delete, which also looks into the
 * reply, since success there needs more than a good status.
 */
using System.Globalization;
using Subscription.Auth;
using Subscription.Database.DataStructures;
using Wumbles.DevTools;

namespace Subscription.Database;

/// <summary>Speaks to the account service: one request for each address at a time.</summary>
public sealed class DatabaseConnector : MonoSingleton<DatabaseConnector>
{
    private const float LongestWait = 30; // for what the service has to know about this device

    /// <summary>
    /// Keyed by address alone: two requests to the same address wait for each other even if their
    /// forms differ, while different addresses run side by side.
    /// </summary>
    private readonly CurrentlyRunningRequestsList running = new();

    public static bool SilentSignInRunning => Instance.running.Contains(AuthenticationConfig.db_connector_silent_sign_in);

    /// <summary>
    /// Hears true when the silent sign-in's address is marked and false when it is freed.
    /// Subscribing does not report a request already running, so read SilentSignInRunning for the
    /// state at that moment.
    /// </summary>
    public static event Action<bool>? OnSilentSignInRunningValueChanged
    {
        add => Instance.running.AddEvent(AuthenticationConfig.db_connector_silent_sign_in, value);
        remove => Instance.running.RemoveEvent(AuthenticationConfig.db_connector_silent_sign_in, value);
    }

    /// <summary>
    /// The list of running addresses and the waiting coroutines belong to this instance, so it has
    /// to outlive the scene it was made in.
    /// </summary>
    protected override void ValidAwake() => Node.KeepAcrossScenes();

    public static void SignInSilently(Action<SilentSignInData?> callback) =>
        PostRequest(AuthenticationConfig.db_connector_silent_sign_in, new(), callback, addAuthParams: true);

    public static void DeleteGoogleAccount(string token, Action<bool> callback) => Delete(AuthenticationConfig.google_delete_account_url,
        new WWWForm().AddField("token", token).AddField("project_id", AuthenticationConfig.google_api_project_id), callback);

    public static void DeleteAppleAccount(string token, Action<bool> callback) =>
        Delete(AuthenticationConfig.apple_delete_account_url, new WWWForm().AddField("token", token), callback);

    public static void DeleteAmazonAccount(string token, Action<bool> callback) =>
        Delete(AuthenticationConfig.amazon_delete_account_url, new WWWForm().AddField("token", token), callback);

    public static void DeleteEmailPassAccount(string token, Action<bool> callback) =>
        Delete(AuthenticationConfig.email_pass_delete_account_url, new WWWForm().AddField("token", token), callback);

    /// <summary>
    /// Goes out without the authentication fields, so feedback need not wait for the country or
    /// identifier. "Not sure" is sent only where AppConfig.info or its country is null; an empty
    /// country is sent as it is. The invariant culture keeps the time in the Gregorian calendar
    /// with colons, whatever the device's language.
    /// </summary>
    public static void SubmitFeeback(string sender, string body, Action<bool> callback) => PostRequest(
        AuthenticationConfig.db_connector_submit_feedback,
        new WWWForm()
            .AddField("email", sender)
            .AddField("text", body)
            .AddField("bundleId", SystemUtils.GetBundleID())
            .AddField("platform", PlatformUtils.GetCurrentPlatformName())
            .AddField("timestamp", Session.Current.Clock.Calendar().UtcDateTime.ToString("yyyy-MM-ddTHH:mm:ss.fffZ", CultureInfo.InvariantCulture))
            .AddField("country", AppConfig.info?.country ?? "Not sure"),
        callback, addAuthParams: false);

    public static void SetEmailConsent(bool promotions, bool newsletter, Action<bool> callback) => PostRequest(
        AuthenticationConfig.set_contact_by_email_consent,
        new WWWForm().AddField("promotions", promotions).AddField("newsletter", newsletter), callback, addAuthParams: true);

    public static void AddFeedbackEmail(string email, Action<bool> callback) =>
        PostRequest(AuthenticationConfig.db_connector_add_feedback_email, new WWWForm().AddField("emailToAdd", email), callback, addAuthParams: true);

    /// <summary>
    /// Names the account itself, as addAuthParams is false and nothing else would add the pseudo
    /// id. One contentTypes[] entry is added per consent given, so with neither the form holds
    /// none.
    /// </summary>
    public static void UpdateOmnisedContact(bool promotions, bool newsletter, Action<bool> callback)
    {
        var form = new WWWForm().AddField("pseudoId", AuthenticationData.PseudoID).AddField("email", AuthenticationData.DisplayEmail).AddField("origin", "app");
        if (promotions)
            form.AddField("contentTypes[]", "nbz_promotional");
        if (newsletter)
            form.AddField("contentTypes[]", "nbz_newsletter");
        PostRequest(AuthenticationConfig.db_connector_update_omnisend_contact, form, callback, addAuthParams: false);
    }

    /// <param name="addAuthParams">Adds who and what asks.</param>
    public static void PostRequest<T>(string? url, WWWForm form, Action<T?> callback, bool addAuthParams) =>
        PostRequest(url, form, (success, text) => callback(Request.Convert<T>(success, text)), addAuthParams);

    /// <summary>
    /// The two-parameter lambdas of the generic overload and of Delete lead here. An empty address
    /// fails at once, before this method returns; otherwise the callback comes from the coroutine.
    /// </summary>
    private static void PostRequest(string? url, WWWForm form, Action<bool, string> callback, bool addAuthParams)
    {
        if (string.IsNullOrEmpty(url))
            callback(false, "");
        else
            Instance.Run(Instance.PostRequestAsync(url, form, callback, addAuthParams));
    }

    // A refusal may come with a good status.
    private static void Delete(string url, WWWForm form, Action<bool> callback) => PostRequest(url, form, (success, text) =>
        callback(success && (text.Length == 0 || Request.Read<DeleteUserData>(text) is { IsDone: true })), addAuthParams: true);

    private IEnumerator<Wait?> PostRequestAsync(string url, WWWForm form, Action<bool, string> callback, bool addAuthParams)
    {
        // Looks again at each turn. Nothing yields between the last look and Add, so two waiting
        // coroutines can't both take the address.
        while (running.Contains(url))
            yield return null;
        // Marked before the wait for the device's details, so that wait, too, counts as running
        // and holds back others.
        running.Add(url);
        if (addAuthParams)
        {
            yield return Wait.For(AddAuthenticationParams(form));
            // AddAuthenticationParams returns no result, so the outcome is checked here. The
            // address must be freed before leaving, or later requests to it would wait forever.
            if (!KnowsDevice)
            {
                Log.Error("The account service is not asked: this device's country or identifier is not known.");
                running.Remove(url);
                callback(false, "");
                yield break;
            }
        }
        Request.Post(url, form, (success, text) =>
        {
            // Freed first, so that the callback can ask the same address again without waiting,
            // and listeners hear the end before the caller gets the reply.
            running.Remove(url);
            callback(success, text);
        });
    }

    /// <summary>
    /// False while info is null or its country is empty, so info can be used without a null check
    /// once this is true.
    /// </summary>
    private static bool KnowsDevice => AppConfig.info is { country.Length: > 0 } && Authentication.DeviceID.Length > 0;

    /// <summary>Adds who and what asks, as soon as that is known. After half a minute without it, the form stays as it is.</summary>
    public static IEnumerator<Wait?> AddAuthenticationParams(WWWForm form)
    {
        // Fixed once, on the unscaled clock: begun at 100, the wait gives up at 130. If the device
        // is known already, the loop is skipped.
        var limit = Time.UnscaledNow + LongestWait;
        while (!KnowsDevice && Time.UnscaledNow < limit)
            yield return null;
        if (!KnowsDevice)
            yield break;
        // Read after the wait, so it is the provider at the time of sending.
        var provider = Authentication.GetCurrentAuthProvider();
        form.AddField("device_id_singular", Authentication.DeviceID)
            .AddField("deviceId", Authentication.DeviceID)
            .AddField("auth_provider", (int)provider)
            .AddField("country", AppConfig.info!.country)
            .AddField("platform", AppConfig.platform_name);
        // A missing key is worth an error only where a host is set. The pseudo id may rightly be
        // empty before the first sign-in, so that is not reported.
        form.TryAddField("publicKey", AppConfig.settings?.app_key, printError: !AuthenticationConfig.IsLocal);
        form.TryAddField("pseudoId", AuthenticationData.PseudoID, printError: false);
        form.AddField("debug", $"{AuthenticationData.SignedIn};{AuthenticationData.PseudoID};{provider};1.0;1011;{GeneratorConstants.VERSION}");
        if (DebugConsole.console_open)
            form.AddField("print_logs", "1");
    }
}
