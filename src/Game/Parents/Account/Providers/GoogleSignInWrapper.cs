using Subscription.Database;
using Subscription.Database.DataStructures;

namespace Subscription.Auth;

/// <summary>Its dialog gives a code, which the account service exchanges for a token.</summary>
public sealed class GoogleSignInWrapper(IIdentityProvider provider) : StoreSignIn(provider)
{
    protected override Authentication.Providers Kind => Authentication.Providers.GOOGLE;

    protected override string SignInUrl => AuthenticationConfig.google_api_sign_in_url;

    protected override string LoginAction => "login_android";

    public override void RequestToken(Action<string?> callback) => Provider.SignIn(answer =>
    {
        if (answer.Token.Length == 0)
        {
            callback(null);
            return;
        }
        var form = new WWWForm()
            .AddField("code", answer.Token)
            .AddField("project_id", AuthenticationConfig.google_api_project_id)
            .AddField("deviceId", Authentication.DeviceID);
        Request.Post(AuthenticationConfig.google_api_refresh_access_token_url, form, (success, text) => callback(success && text.Length > 0 ? text : null));
    });

    public override void DeleteAccount(string token, Action<bool> callback) => DatabaseConnector.DeleteGoogleAccount(token, callback);

    protected override void RequestToken(Action<string?, string> callback) => RequestToken(token => callback(token, "Failed to acquire access token."));

    protected override bool IsAccepted(UserData data) => data.status.Contains("OK", StringComparison.Ordinal);

    protected override WWWForm MakeForm(string token) => new WWWForm()
        .AddField("device_id_singular", Authentication.DeviceID)
        .AddField("token", token)
        .AddField("project_id", AuthenticationConfig.google_api_project_id)
        .AddField("deviceId", Authentication.DeviceID)
        .AddField("country", AppConfig.info?.country);
}
