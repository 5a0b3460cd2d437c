using System.Security.Cryptography;
using System.Text.Json;

namespace Wumbles.Parents;

/// <param name="PseudoId">How the rest of the app knows the account.</param>
/// <param name="Hash">Of the password, with the salt. The password itself is kept nowhere.</param>
internal sealed record LocalAccount(string Email, string PseudoId, string Salt, string Hash, bool Promotions, bool Newsletter);

/// <summary>The accounts and the feedback that stay on this computer, in files that only this user can read.</summary>
internal sealed class LocalAccounts
{
    private const int Rounds = 210_000;
    private const int HashLength = 32;

    private readonly Lock gate = new();
    private readonly string folder = Preferences.EngineFolder;
    private List<LocalAccount>? all;

    public IReadOnlyList<LocalAccount> All
    {
        get
        {
            lock (gate)
                return [.. all ??= Read()];
        }
    }

    /// <summary>There were accounts, but no copy of them can be read.</summary>
    public bool AreLost => All.Count == 0 && Files.Any(static file => SafeFile.PutAsideOf(file).Length > 0);

    /// <summary>Every note that a parent has written.</summary>
    public string FeedbackFile => Path.Combine(folder, "feedback.txt");

    /// <summary>One of them is always whole.</summary>
    private string[] Files => [Path.Combine(folder, "accounts.json"), Path.Combine(folder, "accounts_backup.json")];

    public static string MakeSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    public LocalAccount? Find(string email) => All.FirstOrDefault(account => account.Email == Plain(email));

    /// <returns>Null when there is no such account or the password is another.</returns>
    public LocalAccount? Check(string email, string password) =>
        Find(email) is { } account && CryptographicOperations.FixedTimeEquals(Convert.FromHexString(account.Hash), Hash(password, account.Salt)) ? account : null;

    /// <returns>False when there is one of that address.</returns>
    public bool Add(string email, string password, bool promotions, bool newsletter)
    {
        var salt = MakeSecret();
        var account = new LocalAccount(Plain(email), MakeSecret(), salt, Convert.ToHexString(Hash(password, salt)), promotions, newsletter);
        return Change(accounts =>
        {
            if (accounts.Exists(other => other.Email == account.Email))
                return false;
            accounts.Add(account);
            return true;
        });
    }

    public bool Remove(string email)
    {
        if (!Change(accounts => accounts.RemoveAll(account => account.Email == Plain(email)) > 0))
            return false;
        foreach (var damaged in Files.SelectMany(SafeFile.PutAsideOf))
            File.Delete(damaged); // the address may stand in there too
        return true;
    }

    public bool KeepFeedback(string time, string email, string text)
    {
        lock (gate)
        {
            PrepareFolder();
            SafeFile.Append(FeedbackFile, $"{time} {email}".TrimEnd() + $"\n{text}\n\n");
        }
        return true;
    }

    private bool Change(Func<List<LocalAccount>, bool> change)
    {
        lock (gate)
        {
            var changed = new List<LocalAccount>(all ??= Read());
            if (!change(changed))
                return false;
            PrepareFolder();
            foreach (var file in Files)
                SafeFile.Replace(file, SdkJson.Write(changed));
            all = changed; // only what is on the disk counts
            return true;
        }
    }

    private List<LocalAccount> Read() => Files.Select(Read).FirstOrDefault(static accounts => accounts != null) ?? [];

    private static List<LocalAccount>? Read(string file)
    {
        if (!File.Exists(file))
            return null;
        try
        {
            var accounts = SdkJson.Read<List<LocalAccount?>>(File.ReadAllText(file)) ?? [];
            if (accounts.Exists(static account => account is not { Email: not null, PseudoId: not null, Salt: not null, Hash: not null }))
                throw new JsonException("An account is not whole.");
            return accounts!;
        }
        catch (JsonException exception)
        {
            Log.Error($"The accounts can't be read: {exception.Message}");
            SafeFile.PutAside(file);
            return null;
        }
    }

    private void PrepareFolder()
    {
        Directory.CreateDirectory(folder);
        if (!OperatingSystem.IsWindows()) // there a user's folders are closed to others already
            File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    private static byte[] Hash(string password, string salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, Convert.FromHexString(salt), Rounds, HashAlgorithmName.SHA512, HashLength);

    private static string Plain(string email) => email.Trim().ToLowerInvariant();
}
