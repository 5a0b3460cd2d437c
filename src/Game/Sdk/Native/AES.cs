using System.Security.Cryptography;
using System.Text;

namespace Wumbles.Sdk;

/// <summary>
/// Protects keys and values that are kept on the device. The same text always gives the same result, or a protected key
/// could not be found again.
/// </summary>
public sealed class AES
{
    private const int Iterations = 1000;
    private const int KeyBytes = 32;
    private const int VectorBytes = 16;

    private readonly string password;
    private readonly Lazy<byte[]> ownKey;

    /// <param name="initialVector">16 letters.</param>
    public AES(string password, string salt, string initialVector)
    {
        this.password = password;
        SaltBytes = Encoding.UTF8.GetBytes(salt);
        InitVectorBytes = VectorOf(initialVector);
        ownKey = new(() => DeriveKey(password, SaltBytes));
    }

    private byte[] SaltBytes { get; }

    private byte[] InitVectorBytes { get; }

    /// <summary>May be called from any thread, as all of these.</summary>
    public string Encrypt(string plainText) => Convert.ToBase64String(EncryptToBytes(plainText));

    /// <summary>What is left out, or empty, is this cipher's own.</summary>
    public byte[] EncryptToBytes(string plainText, string password = "", string salt = "", string initialVector = "") =>
        EncryptToBytes(Encoding.UTF8.GetBytes(plainText), password, salt, initialVector);

    public byte[] EncryptToBytes(byte[] plainTextBytes, string password = "", string salt = "", string initialVector = "")
    {
        using var aes = Create(password, salt);
        return aes.EncryptCbc(plainTextBytes, initialVector.Length > 0 ? VectorOf(initialVector) : InitVectorBytes);
    }

    /// <exception cref="FormatException">It isn't Base64.</exception>
    /// <exception cref="CryptographicException">It was protected otherwise.</exception>
    public string Decrypt(string cipherText) =>
        Decrypt(Convert.FromBase64String(cipherText.Replace(' ', '+'))).TrimEnd('\0'); // a plus sign doesn't survive in addresses

    /// <exception cref="CryptographicException">It was protected otherwise.</exception>
    public string Decrypt(byte[] cipherTextBytes, string password = "", string salt = "", string initialVector = "")
    {
        using var aes = Create(password, salt);
        return Encoding.UTF8.GetString(aes.DecryptCbc(cipherTextBytes, initialVector.Length > 0 ? VectorOf(initialVector) : InitVectorBytes));
    }

    private Aes Create(string otherPassword, string otherSalt)
    {
        var aes = Aes.Create();
        aes.Key = otherPassword.Length == 0 && otherSalt.Length == 0
            ? ownKey.Value
            : DeriveKey(otherPassword.Length > 0 ? otherPassword : password, otherSalt.Length > 0 ? Encoding.UTF8.GetBytes(otherSalt) : SaltBytes);
        return aes;
    }

    private static byte[] DeriveKey(string password, byte[] salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, Iterations, HashAlgorithmName.SHA1, KeyBytes);

    private static byte[] VectorOf(string letters)
    {
        var vector = Encoding.UTF8.GetBytes(letters);
        return vector.Length == VectorBytes
            ? vector
            : throw new ArgumentException($"The vector has {vector.Length} bytes. Set one of {VectorBytes}.", nameof(letters));
    }
}
