/*
 * Judges an address by its shape and, separately, by whether its domain is on a short list.
 * IsValid matches a cleaned copy and leaves the caller's string as it was, while IsTrustedProvider
 * splits the string it is given, so blanks left at its end count as part of the domain.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

public static partial class EmailValidator
{
    public const string INVALID_EMAIL_FORMAT_MESSAGE = "Please enter a valid email address format.";
    public const string UNTRUSTED_PROVIDER_MESSAGE = "Please use an email from a supported provider (e.g., Gmail, Outlook).";

    private static readonly HashSet<string> allowedDomains =
        ["gmail.com", "outlook.com", "hotmail.com", "yahoo.com", "icloud.com", "aol.com", "live.com", "proton.me"];

    public static bool IsValid(string email, out string errorMessage)
    {
        var isValid = EmailFormatRegex().IsMatch(Clean(email));
        errorMessage = isValid ? "" : INVALID_EMAIL_FORMAT_MESSAGE;
        return isValid;
    }

    /// <param name="email">One that is valid.</param>
    public static bool IsTrustedProvider(string email, out string errorMessage)
    {
        var isTrusted = allowedDomains.Contains((email.Split('@').ElementAtOrDefault(1) ?? "").ToLowerInvariant());
        errorMessage = isTrusted ? "" : UNTRUSTED_PROVIDER_MESSAGE;
        return isTrusted;
    }

    /// <summary>Without blanks around it and without what can't be seen, which comes along when an address is copied.</summary>
    public static string Clean(string email) => string.Concat(email.Where(static letter => char.GetUnicodeCategory(letter)
        is not (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.Surrogate or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned))).Trim();

    [GeneratedRegex(@"^[^@\s]+@[^@\s]+\.[^@\s]+\z")]
    private static partial Regex EmailFormatRegex();
}
