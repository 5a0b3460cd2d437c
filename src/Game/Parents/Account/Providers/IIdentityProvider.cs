namespace Subscription.Auth;

/// <summary>The sign-in of a store, as its platform offers it. Answers come once, on the game's thread.</summary>
public interface IIdentityProvider
{
    /// <summary>Shows the platform's own dialog.</summary>
    void SignIn(Action<IdentityAnswer> answer);

    /// <param name="answer">Receives what went wrong, or an empty text.</param>
    void SignOut(Action<string> answer);
}

/// <param name="Token">Proves to the account service who it is. Empty when it failed.</param>
/// <param name="Error">Why it failed.</param>
public sealed record IdentityAnswer(string Token, string Error = "");
