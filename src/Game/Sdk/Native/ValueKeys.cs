/*
 * Supplies password, salt and vector for the cipher of the protected values. CreateCipher takes
 * them from the settings when all three are there; otherwise OwnKeys reads them from a file, or
 * draws new ones and has Keep write them. Values can be read only with the keys that encrypted
 * them, so a change of source or file makes the earlier ones unreadable.
 */
using System.Security.Cryptography;

namespace Wumbles.Sdk;

/// <summary>What protects the values on this device: the settings', or made once and readable by this user only.</summary>
internal static class ValueKeys
{
    private const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    internal sealed record Keys(string Password, string Salt, string Vector);

    public static AES CreateCipher()
    {
        var settings = SdkSettings.Current;
        // All or nothing: with a password but no salt, the settings are left out entirely.
        if (settings is { ValuePassword.Length: > 0, ValueSalt.Length: > 0, ValueVector.Length: > 0 })
            return new(settings.ValuePassword, settings.ValueSalt, settings.ValueVector);
        var own = OwnKeys(Path.Combine(Preferences.EngineFolder, "keys.json"));
        return new(own.Password, own.Salt, own.Vector);
    }

    private static Keys OwnKeys(string path)
    {
        if (File.Exists(path))
        {
            try
            {
                // AES works in blocks of 16 bytes, and 16 ASCII characters give just that; a
                // vector of 15, or one with an accented letter, is refused.
                if (SdkJson.Read<Keys>(File.ReadAllText(path)) is { Password.Length: > 0, Salt.Length: > 0, Vector.Length: 16 } known && known.Vector.All(char.IsAscii))
                    return known;
                NobiLogger.LogError($"{path} holds no keys, so values protected with them are lost.");
            }
            catch (Exception exception) when (exception is System.Text.Json.JsonException or IOException or UnauthorizedAccessException)
            {
                NobiLogger.LogError($"{path} can't be read, so values protected with it are lost: {exception.Message}");
            }
            // Reached by unreadable and by incomplete files alike, so that the new keys don't
            // overwrite what is left of the old.
            SafeFile.PutAside(path);
        }
        var keys = new Keys(RandomNumberGenerator.GetString(Letters, 50), RandomNumberGenerator.GetString(Letters, 50),
            RandomNumberGenerator.GetString(Letters, 16));
        try
        {
            Keep(keys, path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            NobiLogger.LogError($"{path} can't be written, so protected values last only for this run: {exception.Message}");
        }
        // Returned even when writing failed, so the app can still protect values in this run.
        return keys;
    }

    private static void Keep(Keys keys, string path)
    {
        SafeFile.CreateFolder(Path.GetDirectoryName(path)!);
        SafeFile.Replace(path, SdkJson.Write(keys)); // without whole keys all that they protect is lost
    }
}
