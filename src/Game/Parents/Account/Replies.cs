namespace Subscription.Database.DataStructures;

/// <summary>What the account service answers when an account is asked for again at a start. Without <see cref="canLogin"/> it is another answer.</summary>
public sealed class SilentSignInData
{
    public string status { get; set; } = "";
    public bool? canLogin { get; set; }
    public bool anonymousUser { get; set; }
    public bool emailAdded { get; set; }
    public bool promotionsConsent { get; set; }
    public bool newsletterConsent { get; set; }

    public void Print() => Log.Info($"SilentSignInData\n{SdkJson.Write(this)}");
}

/// <summary>What it answers to a sign-in. Without <see cref="pseudoId"/> nobody is signed in.</summary>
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

/// <summary>What it answers to a deletion. Where the flag is missing, the status tells.</summary>
public sealed class DeleteUserData
{
    public string status { get; set; } = "";
    public bool? successfullyDeleted { get; set; }

    /// <summary>Other answers than the right one, such as a notice of maintenance, can be read too.</summary>
    internal bool IsDone => successfullyDeleted ?? string.Equals(status, "OK", StringComparison.OrdinalIgnoreCase);

    public void Print() => Log.Info($"DeleteUserData::Status:{status}, Successfully deleted: {successfullyDeleted}");
}

public sealed class UserConsentContactByEmail
{
    public bool consentToContactByEmail { get; set; }
}

/// <summary>What a parent writes to the maker, with where it comes from.</summary>
public sealed class ConfigData
{
    public string email { get; set; } = "";
    public string text { get; set; } = "";
    public string bundleId { get; set; } = "";
    public string platform { get; set; } = "";
    public string timestamp { get; set; } = "";
    public string country { get; set; } = "";
}
