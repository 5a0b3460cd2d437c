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

    private readonly Lazy<byte[]> key;
    private readonly byte[] vector;

    /// <param name="vector">16 letters.</param>
    public AES(string password, string salt, string vector)
    {
        this.vector = Encoding.UTF8.GetBytes(vector);
        if (this.vector.Length != VectorBytes)
            throw new ArgumentException($"The vector has {this.vector.Length} bytes. Set one of {VectorBytes}.", nameof(vector));
        key = new(() => Rfc2898DeriveBytes.Pbkdf2(password, Encoding.UTF8.GetBytes(salt), Iterations, HashAlgorithmName.SHA1, KeyBytes));
    }

    /// <summary>May be called from any thread.</summary>
    public string Encrypt(string plainText)
    {
        using var aes = Create();
        return Convert.ToBase64String(aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), vector));
    }

    /// <exception cref="FormatException">It isn't Base64.</exception>
    /// <exception cref="CryptographicException">It was protected otherwise.</exception>
    public string Decrypt(string cipherText)
    {
        using var aes = Create();
        var bytes = Convert.FromBase64String(cipherText.Replace(' ', '+')); // a plus sign doesn't survive in addresses
        return Encoding.UTF8.GetString(aes.DecryptCbc(bytes, vector)).TrimEnd('\0');
    }

    private Aes Create()
    {
        var aes = Aes.Create();
        aes.Key = key.Value;
        return aes;
    }
}
