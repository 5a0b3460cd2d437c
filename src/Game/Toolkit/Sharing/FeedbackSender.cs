using Subscription.Database;

namespace Utility;

/// <summary>Lets parents write to the makers.</summary>
public static class FeedbackSender
{
    /// <summary>Hands a message to the account service, or keeps it where none is set.</summary>
    public static void SendToFirebase(string sender, string body, Action<bool> completion) => DatabaseConnector.SubmitFeeback(sender, body, completion);

    /// <summary>Opens the mail program on a prepared message.</summary>
    public static void SendToEmail(string? recipientEmail, string? subject, string? body)
    {
        if (string.IsNullOrEmpty(recipientEmail))
        {
            Log.Error("EmailSender: Recipient email cannot be null or empty.");
            return;
        }
        var url = $"mailto:{recipientEmail}?subject={Uri.EscapeDataString(subject ?? "")}&body={Uri.EscapeDataString(body ?? "")}";
        Log.Info($"EmailSender: Opening mail client for {recipientEmail}");
        NobiURLHandler.OpenAppStore(url);
    }
}
