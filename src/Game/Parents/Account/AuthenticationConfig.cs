/*
 * Builds the addresses the account service is asked at, and passes on the Google settings. Nothing
 * is stored here: the properties read SdkSettings.Current anew at each access, so a changed
 * setting shows at the next read. The endpoint addresses start with HOST_URL, which depends on
 * IsLocal. DatabaseConnector also uses the finished strings as keys for its running requests.
 */
namespace Subscription.Auth;

/// <summary>The addresses of the account service. Where none is set, accounts stay on this computer.</summary>
public static class AuthenticationConfig
{
    /// <summary>
    /// Still needed without a service: DatabaseConnector refuses an empty address, and tells its
    /// running requests apart by address.
    /// </summary>
    private const string OnThisComputer = "http://localhost"; // never reached: requests end before the network

    /// <summary>Accounts, feedback and all else of the service stay on this computer.</summary>
    public static bool IsLocal => SdkSettings.Current.AccountHost.Length == 0;

    /// <summary>
    /// Slashes at the end of the host are cut, so "host", "host/" and "host//" all give "host/v2/".
    /// It ends in a slash itself, so endpoint names are appended without one.
    /// </summary>
    public static string HOST_URL => (IsLocal ? OnThisComputer : SdkSettings.Current.AccountHost.TrimEnd('/')) + "/v2/";

    public static string google_api_project_id => SdkSettings.Current.GoogleApiProjectId;

    public static string google_api_web_client_id => SdkSettings.Current.GoogleApiWebClientId;

    public static string google_api_refresh_access_token_url => HOST_URL + "refreshGoogleToken";
    public static string google_api_sign_in_url => HOST_URL + "signInWithGoogle";
    public static string google_delete_account_url => HOST_URL + "deleteGoogleUser";
    public static string apple_sign_in_url => HOST_URL + "signInWithApple";
    public static string apple_delete_account_url => HOST_URL + "deleteAppleUser";
    public static string amazon_sign_in_url => HOST_URL + "signInWithAmazon";
    public static string amazon_delete_account_url => HOST_URL + "deleteAmazonUser";
    public static string email_pass_sign_in_url => HOST_URL + "signInWithEmailPass";
    public static string email_pass_delete_account_url => HOST_URL + "deleteEmailPassUser";
    public static string set_contact_by_email_consent => HOST_URL + "setContactByEmailConsent";
    public static string db_connector_silent_sign_in => HOST_URL + "silentSignIn";
    public static string db_connector_add_feedback_email => HOST_URL + "addFeedbackEmail";
    public static string db_connector_aws_authentication => HOST_URL + "awsAuthentication";
    public static string db_connector_update_omnisend_contact => HOST_URL + "updateOmnisendContact";
    public static string db_connector_submit_feedback => HOST_URL + "submitFeedback";
}
