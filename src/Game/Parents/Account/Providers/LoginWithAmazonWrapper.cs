using Subscription.Database;

namespace Subscription.Auth;

public sealed class LoginWithAmazonWrapper(IIdentityProvider provider) : StoreSignIn(provider)
{
    protected override Authentication.Providers Kind => Authentication.Providers.AMAZON;

    protected override string SignInUrl => AuthenticationConfig.amazon_sign_in_url;

    protected override string LoginAction => "login_amazon";

    protected override string SignedOutMessage => "Amazon successfully signed out.";

    public override void DeleteAccount(string token, Action<bool> callback) => DatabaseConnector.DeleteAmazonAccount(token, callback);

    protected override WWWForm MakeForm(string token) => new WWWForm()
        .AddField("token", token)
        .AddField("device_id_singular", Authentication.DeviceID)
        .AddField("project_id", AuthenticationConfig.google_api_project_id)
        .AddField("deviceId", Authentication.DeviceID)
        .AddField("country", AppConfig.info?.country);
}
