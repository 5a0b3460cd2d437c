using Subscription.Database;

namespace Subscription.Auth;

/// <summary>Remembers who signed in last: as long as the platform still knows them, no dialog is needed.</summary>
public sealed class SignInWithAppleWrapper(IIdentityProvider provider) : StoreSignIn(provider)
{
    private const string APPLE_UUID_KEY = "sign_in_with_apple_uuid";

    private bool login_in_progress;

    protected override Authentication.Providers Kind => Authentication.Providers.APPLE;

    protected override string SignInUrl => AuthenticationConfig.apple_sign_in_url;

    protected override string LoginAction => "login_apple";

    /// <summary>Always with a dialog. A second request meanwhile is dropped.</summary>
    public override void RequestToken(Action<string?> callback)
    {
        if (login_in_progress)
            return;
        login_in_progress = true;
        base.RequestToken(token =>
        {
            login_in_progress = false;
            callback(token);
        });
    }

    /// <summary>Only this game forgets who it was.</summary>
    public override void SignOut()
    {
        SavedData.SetString(APPLE_UUID_KEY, "");
        Authentication.SignedOutSuccessfullyCallback(SignedOutMessage);
    }

    public override void DeleteAccount(string token, Action<bool> callback) => DatabaseConnector.DeleteAppleAccount(token, callback);

    protected override void RequestToken(Action<string?, string> callback)
    {
        var userId = SavedData.GetString(APPLE_UUID_KEY);
        if (userId.Length == 0)
        {
            Login(callback);
            return;
        }
        Provider.AskForState(userId, (state, answer) =>
        {
            if (state == CredentialState.Authorized && answer.Token.Length > 0)
                callback(answer.Token, "");
            else
                Login(callback);
        });
    }

    // Done at the dialog: a known user signs in without one.
    protected override void ReportSignIn()
    {
    }

    private void Login(Action<string?, string> callback) => Provider.SignIn(answer =>
    {
        var hasWorked = answer.Token.Length > 0;
        SavedData.SetString(APPLE_UUID_KEY, hasWorked ? answer.UserId : "");
        if (hasWorked)
            SubscriptionAnalyticsTracker.AccountBasicEvent(LoginAction);
        callback(hasWorked ? answer.Token : null, "Failed to sign in.");
    });
}
