using Subscription.Database;
using Subscription.Database.DataStructures;

namespace Subscription.Auth.AWS_Cognito;

/// <summary>Signs in with an address and a password: first at the user pool, then with its token at the account service.</summary>
public static class AWSCognitoWrapper
{
    /// <param name="callback">Whether it worked; then the service's reply, otherwise why not.</param>
    public static void Login(string email, string password, Action<bool, string> callback)
    {
        var attempt = Authentication.BeginAttempt();
        RequestToken(email, password, (token, error) =>
        {
            if (!string.IsNullOrEmpty(token))
            {
                SignInAsync(token, email, callback, attempt);
                return;
            }
            callback(false, error);
            if (Authentication.IsCurrentAttempt(attempt)) // or another way of signing in would take it for its own
                Authentication.SignedInFailedCallback(Authentication.Providers.EMAIL_PASS, error);
        });
    }

    /// <summary>Checks the password. For a deletion, too, which wants a fresh token.</summary>
    /// <param name="callback">The token, or nothing and why.</param>
    public static void RequestToken(string email, string password, Action<string?, string> callback) =>
        CognitoManager.InitiateAuth(email, password, response =>
        {
            var token = response.Successfull ? response.Data?.AccessToken : null;
            callback(token, string.IsNullOrEmpty(token) ? AWSErrorConverter.GetMessage(response.error) : "");
        });

    /// <summary>Gets the app's account for a token of the pool.</summary>
    /// <param name="callback">Whether it worked; then the service's reply, otherwise why not. The reply names the account: it belongs into no log.</param>
    public static void SignInAsync(string token, string email, Action<bool, string> callback) => SignInAsync(token, email, callback, Authentication.BeginAttempt());

    private static void SignInAsync(string token, string email, Action<bool, string> callback, int attempt) => Authentication.WhenDeviceIsKnown(isKnown =>
    {
        if (!isKnown)
        {
            Fail("");
            return;
        }
        var form = new WWWForm()
            .AddField("device_id_singular", Authentication.DeviceID)
            .AddField("token", token)
            .AddField("deviceId", Authentication.DeviceID)
            .AddField("country", AppConfig.info?.country);
        Request.Post(AuthenticationConfig.email_pass_sign_in_url, form, (success, text) =>
        {
            if (!Authentication.IsCurrentAttempt(attempt))
            {
                callback(success, ""); // the parent was told already that it took too long
                return;
            }
            if (!success || Request.Read<UserData>(text) is not { pseudoId.Length: > 0 } data)
            {
                Fail(success ? "" : text);
                return;
            }
            Authentication.SignedInSuccessfullyCallback("AWSCognitoWrapper - signed in successfully.", data, email);
            callback(true, text);
        });

        void Fail(string error)
        {
            var message = AWSErrorConverter.GetMessage(error);
            Authentication.SignedInFailedCallback(Authentication.Providers.EMAIL_PASS, message);
            callback(false, message);
        }
    });
}
