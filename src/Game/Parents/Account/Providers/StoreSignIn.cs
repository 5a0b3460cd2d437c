using Subscription.Database;
using Subscription.Database.DataStructures;

namespace Subscription.Auth;

/// <summary>Turns the sign-in of a store into one at the account service.</summary>
public abstract class StoreSignIn(IIdentityProvider provider)
{
    protected IIdentityProvider Provider => provider;

    protected abstract Authentication.Providers Kind { get; }

    protected abstract string SignInUrl { get; }

    /// <summary>How reports call it.</summary>
    protected abstract string LoginAction { get; }

    protected virtual string SignedOutMessage => $"{GetType().Name} - signed out successfully.";

    /// <summary>Before anybody signs in.</summary>
    public virtual void Init()
    {
    }

    /// <summary>A fresh proof of who it is, or nothing.</summary>
    public virtual void RequestToken(Action<string?> callback) => provider.SignIn(answer => callback(answer.Token.Length > 0 ? answer.Token : null));

    public void SignIn(int attempt) => RequestToken((token, error) =>
    {
        if (!Authentication.IsCurrentAttempt(attempt))
            return;
        if (token == null)
        {
            Authentication.SignedInFailedCallback(Kind, error);
            return;
        }
        Authentication.WhenDeviceIsKnown(_ => Request.Post(SignInUrl, MakeForm(token), (UserData? data) =>
        {
            if (!Authentication.IsCurrentAttempt(attempt))
                return;
            if (data is not { pseudoId.Length: > 0 } || !IsAccepted(data))
            {
                Authentication.SignedInFailedCallback(Kind, "Failed to sign in.");
                return;
            }
            Authentication.SignedInSuccessfullyCallback($"{GetType().Name} - signed in successfully.", data, null);
            ReportSignIn();
        }));
    });

    public virtual void SignOut() => provider.SignOut(error =>
    {
        if (error.Length == 0)
            Authentication.SignedOutSuccessfullyCallback(SignedOutMessage);
        else
            Authentication.SignedOutFailedCallback(error);
    });

    public abstract void DeleteAccount(string token, Action<bool> callback);

    /// <param name="callback">The token, or nothing and what to tell the parent.</param>
    protected virtual void RequestToken(Action<string?, string> callback) =>
        provider.SignIn(answer => callback(answer.Token.Length > 0 ? answer.Token : null, answer.Error.Length > 0 ? answer.Error : "Failed to sign in."));

    /// <summary>The account service knows who it is.</summary>
    protected virtual void ReportSignIn() => SubscriptionAnalyticsTracker.AccountBasicEvent(LoginAction);

    protected virtual bool IsAccepted(UserData data) => true;

    protected virtual WWWForm MakeForm(string token) => new WWWForm()
        .AddField("device_id_singular", Authentication.DeviceID)
        .AddField("token", token)
        .AddField("deviceId", Authentication.DeviceID)
        .AddField("country", AppConfig.info?.country);
}
