using System.Collections.Concurrent;
using System.Net;
using System.Text.Json;
using System.Web;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using Subscription.Auth.AWS_Cognito;
using Subscription.Auth.AWS_Cognito.Responses;
using Subscription.Database.DataStructures;

namespace Wumbles.Parents;

/// <summary>
/// Stands in for the account service where none is set: it takes the same requests, and everything stays on this computer.
/// It can't send letters, so new accounts count at once.
/// </summary>
public sealed class LocalAccountService : HttpMessageHandler
{
    private readonly LocalAccounts accounts = Session.Current.Get<LocalAccounts>();
    private readonly ConcurrentDictionary<string, string> tokens = []; // of addresses

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var form = HttpUtility.ParseQueryString(await request.Content!.ReadAsStringAsync(cancellationToken).ConfigureAwait(false));
        string Field(string name) => form[name] ?? "";

        var answer = request.RequestUri!.Segments[^1] switch
        {
            "awsAuthentication" => Authenticate(Field("service"), Field("payload"), Field("promotions") == "1", Field("newsletter") == "1"),
            "signInWithEmailPass" => SignIn(Field("token")),
            "silentSignIn" => SdkJson.Write(SignInSilently(accounts.All.FirstOrDefault(account => account.PseudoId == Field("pseudoId")))),
            "deleteEmailPassUser" => Delete(Field("token")),
            "submitFeedback" => accounts.KeepFeedback(Field("timestamp"), Field("email"), Field("text")) ? "" : null,
            _ => null,
        };
        return new(answer == null ? HttpStatusCode.BadRequest : HttpStatusCode.OK) { Content = new StringContent(answer ?? "") };
    }

    private string Authenticate(string service, string payload, bool promotions, bool newsletter)
    {
        var body = JsonElement.Parse(payload);
        switch (service)
        {
            case CognitoManager.SERVICE_SIGNUP:
                return accounts.Add(Text(body, "Username"), Text(body, "Password"), promotions, newsletter)
                    ? Accept(new SignUpResponse { UserConfirmed = true })
                    : Refuse(ErrorCodes.UsernameExistsException);
            case CognitoManager.SERVICE_LOGIN:
                var given = body.GetProperty("AuthParameters");
                var email = Text(given, "USERNAME");
                if (accounts.Check(email, Text(given, "PASSWORD")) is not { } account)
                {
                    return Refuse(accounts.AreLost ? ErrorCodes.AccountsLostException
                        : !EmailValidator.IsValid(email, out _) ? ErrorCodes.NoEmailException
                        : accounts.Find(email) == null ? ErrorCodes.NotOnThisComputerException
                        : ErrorCodes.NotAuthorizedException);
                }
                var token = LocalAccounts.MakeSecret();
                tokens[token] = account.Email;
                return Accept(new LoginResponse { AuthenticationResult = new() { AccessToken = token } });
            case CognitoManager.SERVICE_FORGOT_PASSWORD:
                return Refuse(ErrorCodes.CodeDeliveryFailureException);
            default:
                return Refuse(ErrorCodes.InvalidParameterException);
        }
    }

    private string? SignIn(string token) => Owner(token) is not { } account ? null : SdkJson.Write(new UserData
    {
        status = "OK",
        pseudoId = account.PseudoId,
        emailAdded = true,
        promotionsConsent = account.Promotions,
        newsletterConsent = account.Newsletter,
    });

    private static SilentSignInData SignInSilently(LocalAccount? account) => account == null
        ? new() { status = "OK", canLogin = false }
        : new() { status = "OK", canLogin = true, emailAdded = true, promotionsConsent = account.Promotions, newsletterConsent = account.Newsletter };

    private string? Delete(string token) =>
        Owner(token) is { } account && accounts.Remove(account.Email) ? SdkJson.Write(new DeleteUserData { status = "OK", successfullyDeleted = true }) : null;

    private LocalAccount? Owner(string token) => tokens.TryGetValue(token, out var email) ? accounts.Find(email) : null;

    private static string Text(JsonElement body, string name) => body.GetProperty(name).GetString() ?? "";

    private static string Accept<T>(T payload) => SdkJson.Write(new Response<T> { status = 200, payload = SdkJson.Write(payload) });

    private static string Refuse(string error) => SdkJson.Write(new Response<bool> { status = 400, error = error });
}
