namespace Subscription.Auth;

/// <summary>The sign-in of a store, as its platform offers it. Answers come once, on the game's thread.</summary>
public interface IIdentityProvider
{
    /// <summary>Shows the platform's own dialog.</summary>
    void SignIn(Action<IdentityAnswer> answer);

    /// <summary>Asks without a dialog whether a user who signed in before still counts. Platforms that don't know find nobody.</summary>
    void AskForState(string userId, Action<CredentialState, IdentityAnswer> answer) => answer(CredentialState.NotFound, new(""));

    /// <param name="answer">Receives what went wrong, or an empty text.</param>
    void SignOut(Action<string> answer);
}

/// <param name="Token">Proves to the account service who it is. Empty when it failed.</param>
/// <param name="Error">Why it failed.</param>
/// <param name="UserId">By which the platform knows this user again, if it does.</param>
public sealed record IdentityAnswer(string Token, string Error = "", string UserId = "");

public enum CredentialState
{
    Revoked = 0,
    Authorized = 1,
    NotFound = 2,
}
