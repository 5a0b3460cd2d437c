using Subscription.Auth.AWS_Cognito;
using Subscription.Database;
using Subscription.Database.DataStructures;
using Wumbles.Analytics;

namespace Subscription.Auth;

/// <summary>
/// The parent's account: signs in and out, deletes, and asks once at each start whether the account still counts. Nothing
/// that a child does needs it.
/// </summary>
public sealed class Authentication : MonoSingleton<Authentication>
{
    public const string AMAZON_DEVICE_ID_KEY = "subscription_amazon_device_id";

    private const float LongestWait = 30;

    /// <summary>The service knows them by number and name.</summary>
    public enum Providers
    {
        NONE = 0,
        GOOGLE = 1,
        APPLE = 2,
        LOCAL_GOOGLE_PLAY = 3,
        LOCAL_APPLE = 4,
        AMAZON = 5,
        LOCAL_AMAZON = 6,
        ANONYMOUS = 8,
        EMAIL_PASS = 9,
    }

    private sealed class State
    {
        public string DeviceId = "";
        public int Attempt;
        public StoreSignIn? Store;
        public Action<string, UserData>? SignedIn;
        public Action<string>? SignInFailed;
        public Action<string>? SignedOut;
        public Action<string>? SignOutFailed;
        public Action<bool>? Deleted;
    }

    private bool isDeleting;

    private static State Current => Session.Current.Get<State>();

    public static event Action<string, UserData>? UserSignedInSuccessfully { add => Current.SignedIn += value; remove => Current.SignedIn -= value; }

    public static event Action<string>? UserSignedInFailed { add => Current.SignInFailed += value; remove => Current.SignInFailed -= value; }

    public static event Action<string>? UserSignedOutSuccessfully { add => Current.SignedOut += value; remove => Current.SignedOut -= value; }

    public static event Action<string>? UserSignedOutFailed { add => Current.SignOutFailed += value; remove => Current.SignOutFailed -= value; }

    /// <summary>Told by <see cref="UserAccountDeletionCallback"/>. A deletion that is asked for here answers whoever asked.</summary>
    public static event Action<bool>? OnUserAccountDeletion { add => Current.Deleted += value; remove => Current.Deleted -= value; }

    /// <summary>Empty until the device has answered.</summary>
    public static string DeviceID { get => Current.DeviceId; set => Current.DeviceId = value; }

    /// <summary>The way in with the account of a store. A computer has none.</summary>
    public static StoreSignIn? Store { get => Current.Store; set => Current.Store = value; }

    public static Providers AuthenticationProvider => GetCurrentAuthProvider();

    /// <summary>Asks once whether the account still counts. Later calls do nothing.</summary>
    public static void Start() => _ = Instance;

    protected override void ValidAwake()
    {
        Node.KeepAcrossScenes();
        Run(GetDeviceID());
    }

    protected override void OnStarted()
    {
        Init();
        Run(SignInOnceLoaded());
    }

    /// <summary>Readies the way in of this build's store.</summary>
    public static void Init()
    {
        Log.Info("Init Authentication");
        Store?.Init();
    }

    /// <summary>Runs the one of the store for which this copy was built.</summary>
    public static void ExecuteOnPlatform(Action? android, Action? apple, Action? amazon, Action? editor)
    {
        var action = PlatformUtils.GetCurrentPlatformName() switch
        {
            "android" => android,
            "ios" => apple,
            "amazon" => amazon,
            _ => editor,
        };
        action?.Invoke();
    }

    private static IEnumerator<Wait?> SignInOnceLoaded()
    {
        while (AuthenticationDataStringValue.IsAnyValueLoading)
            yield return null;
        SignInSilently();
    }

    private IEnumerator<Wait?> GetDeviceID()
    {
        yield return Wait.Until(static () => NobiTools.instance != null);
        if (PlatformUtils.GetCurrentPlatformName() == "amazon")
        {
            // There the device forgets its number with the app, so it is kept.
            NobiTools.instance!.GetValueAsync(AMAZON_DEVICE_ID_KEY, static id =>
            {
                if (id.Length > 0)
                {
                    OnDeviceIdReceived(id);
                    return;
                }
                NobiTools.onReceivedDeviceAppSetId += CacheAmazonDeviceId;
                NobiTools.instance!.RequestDeviceId();
            });
            yield break;
        }
        NobiTools.onReceivedDeviceAppSetId += OnDeviceIdReceived;
        NobiTools.instance!.RequestDeviceId();
    }

    private static void CacheAmazonDeviceId(string id)
    {
        NobiTools.onReceivedDeviceAppSetId -= CacheAmazonDeviceId;
        NobiTools.instance?.SetValueAsync(AMAZON_DEVICE_ID_KEY, id);
        OnDeviceIdReceived(id);
    }

    /// <summary>The attribution service tells an account's devices apart by it. It is kept in memory only.</summary>
    public static void SetSingularCustomUserId(string id) => SingularSDK.instance?.SetCustomUserId(id);

    public static void UnsetSingularCustomUserId() => SingularSDK.instance?.UnsetCustomUserId();

    private static void OnDeviceIdReceived(string id)
    {
        NobiTools.onReceivedDeviceAppSetId -= OnDeviceIdReceived;
        DeviceID = id;
    }

    /// <param name="callback">Told false when the device doesn't answer.</param>
    internal static void WhenDeviceIsKnown(Action<bool> callback)
    {
        Instance.Run(WaitForDevice());

        IEnumerator<Wait?> WaitForDevice()
        {
            var limit = Time.UnscaledNow + LongestWait;
            while (DeviceID.Length == 0 && Time.UnscaledNow < limit)
                yield return null;
            callback(DeviceID.Length > 0);
        }
    }

    // ---- Signing in

    public static void SignInSilently()
    {
        if (IsAllDataSet())
        {
            SignOutThirdParty(); // its own session only serves to get a token
            var asked = AuthenticationData.PseudoID;
            DatabaseConnector.SignInSilently(data =>
            {
                if (AuthenticationData.PseudoID == asked) // or somebody else has signed in meanwhile
                    OnSilentSignIn(data);
            });
        }
        else
        {
            ForgetAccount();
        }
    }

    /// <param name="data">Nothing when the service can't be reached. Then, and after an answer to another question, the account stays as it was.</param>
    public static void OnSilentSignIn(SilentSignInData? data)
    {
        data?.Print();
        if (data?.canLogin is not { } canLogin)
            return;
        if (!canLogin)
        {
            ForgetAccount();
            return;
        }
        if (!AuthenticationData.SignedIn)
            return; // signed out meanwhile
        SetSingularCustomUserId(AuthenticationData.PseudoID);
        AuthenticationData.AnonymousUser = data.anonymousUser;
        AuthenticationData.EmailAdded = data.emailAdded;
        AuthenticationData.PromotionsConsent = data.promotionsConsent;
        AuthenticationData.NewsletterConsent = data.newsletterConsent;
    }

    /// <summary>With the account of the store. The events tell how it ended.</summary>
    public static void SignIn() => Store?.SignIn(BeginAttempt());

    /// <summary>Numbers the tries: an answer that comes after its try was given up must not sign anybody in.</summary>
    internal static int BeginAttempt() => ++Current.Attempt;

    internal static bool IsCurrentAttempt(int attempt) => Current.Attempt == attempt;

    /// <summary>Whoever waited has stopped waiting.</summary>
    public static void AbandonAttempt() => Current.Attempt++;

    /// <param name="email">Empty for the account of a store.</param>
    public static void SignedInSuccessfullyCallback(string message, UserData? data, string? email)
    {
        if (data == null)
            return;
        SetSingularCustomUserId(data.pseudoId);
        AuthenticationData.PseudoID = data.pseudoId;
        AuthenticationData.AnonymousUser = data.anonymousUser;
        AuthenticationData.EmailAdded = data.emailAdded;
        AuthenticationData.PromotionsConsent = data.promotionsConsent;
        AuthenticationData.NewsletterConsent = data.newsletterConsent;
        AuthenticationData.DisplayEmail = email ?? "";
        AuthenticationData.SignedInUsingEmail = !string.IsNullOrEmpty(email);
        AuthenticationData.SignedIn = true;
        Current.SignedIn?.Invoke(message, data);
    }

    public static void SignedInFailedCallback(Providers provider, string message)
    {
        if (provider is not (Providers.GOOGLE or Providers.APPLE or Providers.AMAZON or Providers.EMAIL_PASS))
            return;
        Current.SignInFailed?.Invoke(message);
        Log.Info(message);
    }

    // ---- Signing out

    /// <summary>The account is forgotten here, whatever the store answers.</summary>
    public static void SignOut()
    {
        AbandonAttempt();
        ForgetAccount();
    }

    private static void ForgetAccount()
    {
        UnsetSingularCustomUserId();
        AuthenticationData.Clear();
        SignOutThirdParty();
    }

    public static void SignedOutSuccessfullyCallback(string message)
    {
        UnsetSingularCustomUserId();
        Current.SignedOut?.Invoke(message);
    }

    public static void SignedOutFailedCallback(string message) => Current.SignOutFailed?.Invoke(message);

    private static void SignOutThirdParty() => Store?.SignOut();

    // ---- Deleting

    public static void UserAccountDeletionCallback(bool deleted) => Current.Deleted?.Invoke(deleted);

    public static void DeleteAccountEmail(Action<bool>? onActionCompleted, string email, string password) => Delete(onActionCompleted,
        answer => AWSCognitoWrapper.RequestToken(email, password, answer), DatabaseConnector.DeleteEmailPassAccount);

    public static void DeleteAccountOAuth(Action<bool>? onActionCompleted) => Delete(onActionCompleted,
        answer =>
        {
            if (Store is { } store)
                store.RequestToken(token => answer(token, ""));
            else
                answer(null, "");
        },
        (token, answer) => Store!.DeleteAccount(token, answer));

    private static void Delete(Action<bool>? onActionCompleted, Action<Action<string?, string>> requestToken, Action<string, Action<bool>> delete)
    {
        if (!AuthenticationData.SignedIn)
        {
            Log.Info("User is not signed in, cannot delete account.");
            onActionCompleted?.Invoke(false);
            return;
        }
        if (Instance.isDeleting)
        {
            Log.Info("Account deletion is already in progress.");
            return;
        }
        Instance.isDeleting = true;
        Instance.Run(Instance.DeleteWithToken(onActionCompleted, requestToken, delete));
    }

    private IEnumerator<Wait?> DeleteWithToken(Action<bool>? onActionCompleted, Action<Action<string?, string>> requestToken, Action<string, Action<bool>> delete)
    {
        var (hasAnswered, token, refusal) = (false, (string?)null, "");
        var isWaiting = true;
        requestToken((answer, error) =>
        {
            if (isWaiting)
                (hasAnswered, token, refusal) = (true, answer, error);
        });
        var limit = Session.Clock.UnscaledNow + LongestWait;
        while (!hasAnswered && Session.Clock.UnscaledNow < limit)
            yield return null;
        isWaiting = false;
        isDeleting = false;
        if (!string.IsNullOrEmpty(token))
        {
            delete(token, success => onActionCompleted?.Invoke(success));
            yield break;
        }
        Log.Error("Failed to retrieve token for account deletion.");
        if (refusal.Length > 0)
            Log.Error(refusal);
        onActionCompleted?.Invoke(false);
    }

    // ---- What it is

    /// <summary>Where the account is at home, not how the parent signed in.</summary>
    public static Providers GetCurrentAuthProvider() => AuthenticationData.PseudoID.Length == 0 ? Providers.NONE : PlatformUtils.GetCurrentPlatformName() switch
    {
        "android" => Providers.LOCAL_GOOGLE_PLAY,
        "ios" => Providers.LOCAL_APPLE,
        "amazon" => Providers.LOCAL_AMAZON,
        _ => Providers.NONE,
    };

    public static bool IsAllDataSet()
    {
        var isMissing = AuthenticationData.PseudoID.Length == 0;
        Log.Info($"Subscription Data: \nSigned in: '{AuthenticationData.SignedIn}',\nPseudo ID null or empty: '{isMissing}'\n");
        return AuthenticationData.SignedIn && !isMissing;
    }
}
