using Subscription.Database;

namespace Subscription.Auth;

public sealed class SignInWithAppleWrapper(IIdentityProvider provider) : StoreSignIn(provider)
{
    protected override Authentication.Providers Kind => Authentication.Providers.APPLE;

    protected override string SignInUrl => AuthenticationConfig.apple_sign_in_url;

    protected override string LoginAction => "login_apple";

    public override void DeleteAccount(string token, Action<bool> callback) => DatabaseConnector.DeleteAppleAccount(token, callback);
}
