namespace Subscription.Database.DataStructures;

/// <summary>What the account service answers when an account is asked for again at a start.</summary>
public sealed class SilentSignInData
{
    public string status { get; set; } = "";
    public bool canLogin { get; set; }
    public bool anonymousUser { get; set; }
    public bool emailAdded { get; set; }
    public bool promotionsConsent { get; set; }
    public bool newsletterConsent { get; set; }
}

/// <summary>What it answers to a sign-in.</summary>
public sealed class UserData
{
    public string status { get; set; } = "";
    public string pseudoId { get; set; } = "";
    public bool isNewUser { get; set; }
    public bool anonymousUser { get; set; }
    public bool emailAdded { get; set; }
    public bool promotionsConsent { get; set; }
    public bool newsletterConsent { get; set; }
}

/// <summary>What it answers to a deletion. Where the flag is missing, the answer itself says that it worked.</summary>
public sealed class DeleteUserData
{
    public string status { get; set; } = "";
    public bool? successfullyDeleted { get; set; }
}
