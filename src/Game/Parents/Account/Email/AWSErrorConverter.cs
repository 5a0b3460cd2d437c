/*
 * Turns the name of an error into a sentence a parent can act on. ErrorCodes holds the names as
 * constants, and AWSErrorConverter, which imports them by "using static", matches them in one
 * switch. AWSCognitoWrapper sends its failures through GetMessage before they reach its callbacks,
 * so what arrives there is text to show, no longer a name to compare. Neither class keeps any
 * state.
 */
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;
using static Subscription.Auth.AWS_Cognito.ErrorCodes;

namespace Subscription.Auth.AWS_Cognito;

/// <summary>The names by which the user pool tells what went wrong.</summary>
public static class ErrorCodes
{
    /// <summary>
    /// By nameof, each value is the constant's own identifier. Renaming a constant therefore
    /// changes the text that is compared with the service's answer, and the match is lost without a
    /// compile error. They have to be const, as the switch below takes only constants as patterns.
    /// </summary>
    public const string AliasExistsException = nameof(AliasExistsException);
    /// <summary>
    /// Kept apart from ExpiredCodeException because the remedy differs: here the parent types the
    /// code again, there a new one has to be requested.
    /// </summary>
    public const string CodeMismatchException = nameof(CodeMismatchException);
    public const string ExpiredCodeException = nameof(ExpiredCodeException);
    public const string ForbiddenException = nameof(ForbiddenException);
    public const string InternalErrorException = nameof(InternalErrorException);
    public const string InvalidLambdaResponseException = nameof(InvalidLambdaResponseException);
    public const string InvalidParameterException = nameof(InvalidParameterException);
    public const string LimitExceededException = nameof(LimitExceededException);
    public const string NotAuthorizedException = nameof(NotAuthorizedException);
    public const string ResourceNotFoundException = nameof(ResourceNotFoundException);
    public const string TooManyFailedAttemptsException = nameof(TooManyFailedAttemptsException);
    public const string TooManyRequestsException = nameof(TooManyRequestsException);
    public const string UnexpectedLambdaException = nameof(UnexpectedLambdaException);
    public const string UserLambdaValidationException = nameof(UserLambdaValidationException);
    public const string UserNotFoundException = nameof(UserNotFoundException);
    public const string UserNotConfirmedException = nameof(UserNotConfirmedException);
    public const string UsernameExistsException = nameof(UsernameExistsException);
    public const string CodeDeliveryFailureException = nameof(CodeDeliveryFailureException);

    /// <summary>Only of accounts that stay on this computer.</summary>
    public const string AccountsLostException = nameof(AccountsLostException);

    /// <summary>As the one above.</summary>
    public const string NotOnThisComputerException = nameof(NotOnThisComputerException);

    /// <summary>As the one above: nothing was typed yet, or something else.</summary>
    public const string NoEmailException = nameof(NoEmailException);
}

/// <summary>Says it so that a parent knows what to do.</summary>
public static class AWSErrorConverter
{
    /// <summary>
    /// Matches the whole name, including case: "CodeMismatchException" gets its own sentence, while
    /// the same name with a prefix, in lower case or inside a longer reply gets the last one. Null
    /// and empty text end there too, so a caller may pass on an error that was never filled in. A
    /// new code needs both a constant and an arm here; with the constant alone, the parent sees the
    /// general sentence. Pass in names only: a sentence that was converted already would come back
    /// as the unknown error.
    /// </summary>
    public static string GetMessage(string? error) => error switch
    {
        AliasExistsException => "This email or phone number is already linked to another account.",
        CodeMismatchException => "The code you entered is incorrect. Please try again.",
        ExpiredCodeException => "The code has expired. Please request a new one.",
        ForbiddenException => "Access is restricted. Please check your permissions.",
        InternalErrorException => "A server error occurred. Please try again later.",
        InvalidLambdaResponseException => "A service response was invalid. Please try again.",
        InvalidParameterException => "Some information provided is invalid. Please review and try again.",
        LimitExceededException => "A limit has been reached. Please wait and try again.",
        NotAuthorizedException => "Invalid credentials. Please check your email and password.",
        ResourceNotFoundException => "The requested resource could not be found.",
        TooManyFailedAttemptsException => "Too many failed attempts. Please try again later.",
        TooManyRequestsException => "Too many requests. Please slow down and try again.",
        UnexpectedLambdaException => "An unexpected error occurred. Please try again.",
        UserLambdaValidationException => "User validation failed. Please check your details.",
        UserNotFoundException => "No account found with the provided information.",
        UserNotConfirmedException => "Your account is not confirmed. Please check your email or phone for instructions.",
        UsernameExistsException => "This username is already taken. Please choose another.",
        CodeDeliveryFailureException => "We couldn't deliver the verification code. Please check your contact details.",
        AccountsLostException => "The account on this computer can't be read. Please create it again.",
        NotOnThisComputerException => "There is no account with this address on this computer.",
        NoEmailException => EmailValidator.INVALID_EMAIL_FORMAT_MESSAGE,
        _ => "An unknown error occurred. Please try again.",
    };
}
