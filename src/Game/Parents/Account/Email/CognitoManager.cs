/*
 * Carries the user pool's operations to the account service. The public methods build a JSON
 * payload and name the operation; PostRequest puts both as form fields into a request to one
 * shared address, and Read turns the reply into a Response. Callbacks get a Response even when the
 * reply can't be read. Requests go straight to Request.Post, so they don't queue in
 * DatabaseConnector and don't carry its authentication fields.
 */
using System.Text.Json;
using Subscription.Auth.AWS_Cognito.Responses;
using Subscription.Database;

namespace Subscription.Auth.AWS_Cognito;

/// <summary>What the pool of e-mail accounts can be asked for, by way of the account service.</summary>
public static class CognitoManager
{
    /// <summary>
    /// Sent as the "service" field. These are Amazon Cognito's own operation names, so their
    /// spelling is fixed from outside.
    /// </summary>
    public const string SERVICE_LOGIN = "InitiateAuth";
    public const string SERVICE_SIGNUP = "SignUp";
    public const string SERVICE_CONFIRM_CODE = "ConfirmSignUp";
    public const string SERVICE_RESEND_CODE = "ResendConfirmationCode";
    public const string SERVICE_FORGOT_PASSWORD = "ForgotPassword";
    public const string SERVICE_CONFIRM_PASSWORD_RESET = "ConfirmForgotPassword";
    public const string SERVICE_DELETE_USER = "DeleteUser";
    public const string SERVICE_GET_USER = "GetUser";
    public const string SERVICE_CHANGE_PASSWORD = "ChangePassword";

    /// <summary>
    /// Here the credentials sit in a nested object under upper-case keys, unlike the top-level
    /// "Username" and "Password" of the other operations.
    /// </summary>
    public static void InitiateAuth(string email, string password, Action<Response<LoginResponse>> callback) => PostRequest(
        SERVICE_LOGIN,
        new JSONBuilder().AddKeyValue("AuthFlow", "USER_PASSWORD_AUTH")
            .AddKeyObject("AuthParameters", new JSONBuilder().AddKeyValue("USERNAME", email).AddKeyValue("PASSWORD", password)),
        callback);

    /// <summary>
    /// The consents are no part of the pool's sign-up, so they travel as form fields beside the
    /// payload.
    /// </summary>
    public static void SignUp(string email, string password, bool promotions, bool newsletter, Action<Response<SignUpResponse>> callback) => PostRequest(
        SERVICE_SIGNUP, new JSONBuilder().AddKeyValue("Password", password).AddKeyValue("Username", email), callback,
        form => form.AddField("promotions", promotions).AddField("newsletter", newsletter));

    public static void ConfirmSignUp(string email, string code, Action<Response<bool>> callback) =>
        PostRequest(SERVICE_CONFIRM_CODE, new JSONBuilder().AddKeyValue("ConfirmationCode", code).AddKeyValue("Username", email), callback);

    public static void ResendConfirmationCode(string email, Action<Response<bool>> callback) =>
        PostRequest(SERVICE_RESEND_CODE, new JSONBuilder().AddKeyValue("Username", email), callback);

    public static void ForgotPassword(string email, Action<Response<bool>> callback) =>
        PostRequest(SERVICE_FORGOT_PASSWORD, new JSONBuilder().AddKeyValue("Username", email), callback);

    /// <summary>
    /// The code is the one the pool sends out after ForgotPassword, so that has to be called first.
    /// </summary>
    public static void ConfirmForgotPassword(string email, string password, string code, Action<Response<bool>> callback) => PostRequest(
        SERVICE_CONFIRM_PASSWORD_RESET,
        new JSONBuilder().AddKeyValue("Password", password).AddKeyValue("Username", email).AddKeyValue("ConfirmationCode", code), callback);

    /// <summary>
    /// Takes the access token a login returned; the token itself tells which account is meant, so
    /// no address is sent.
    /// </summary>
    public static void DeleteUser(string accessToken, Action<Response<bool>> callback) =>
        PostRequest(SERVICE_DELETE_USER, new JSONBuilder().AddKeyValue("AccessToken", accessToken), callback);

    public static void GetUser(string accessToken, Action<Response<GetUserDataResponse>> callback) =>
        PostRequest(SERVICE_GET_USER, new JSONBuilder().AddKeyValue("AccessToken", accessToken), callback);

    /// <summary>
    /// For a parent who knows the old password and holds a token; ConfirmForgotPassword does
    /// without both.
    /// </summary>
    public static void ChangePassword(string accessToken, string oldPassword, string newPassword, Action<Response<bool>> callback) => PostRequest(
        SERVICE_CHANGE_PASSWORD,
        new JSONBuilder().AddKeyValue("AccessToken", accessToken).AddKeyValue("PreviousPassword", oldPassword).AddKeyValue("ProposedPassword", newPassword), callback);

    private static void PostRequest<T>(string service, JSONBuilder payload, Action<Response<T>> callback, Action<WWWForm>? addFields = null)
    {
        var form = new WWWForm().AddField("service", service).AddField("payload", payload.Build());
        addFields?.Invoke(form);
        // A refusal tells its reason whatever the status is.
        Request.Post(AuthenticationConfig.db_connector_aws_authentication, form, (_, text) => callback(Read<T>(text)));
    }

    /// <summary>
    /// For bool, Data just repeats whether the request succeeded and the payload is not read.
    /// Otherwise the payload is JSON of its own and is read in a second step, only after success; a
    /// refusal leaves Data unset and is told by its error.
    /// </summary>
    private static Response<T> Read<T>(string text)
    {
        try
        {
            // A reply of the JSON word null is read as null; throwing here sends it the same way
            // as malformed text.
            var response = SdkJson.Read<Response<T>>(text) ?? throw new JsonException("There is no answer.");
            if (typeof(T) == typeof(bool))
                response.Data = (T)(object)response.Successfull;
            else if (response.Successfull)
                response.Data = SdkJson.Read<T>(response.payload);
            return response;
        }
        catch (JsonException exception)
        {
            Log.Error($"The account service's answer can't be read: {exception.GetType().Name}"); // it may hold a token
            // The exception's name is none of the ErrorCodes, so AWSErrorConverter turns it into
            // the general sentence.
            return new() { status = 500, error = exception.GetType().Name };
        }
    }
}
