using System.Security.Cryptography;
using System.Text;

namespace Tormalyn;

/// <summary>
/// Encrypts and decrypts texts with AES. The password, salt and initialization vector are settings of the build, not
/// part of the code. Throws an exception if they are missing.
/// </summary>
public static partial class ZelkUtils
{
    const int blockSize = 16;
    const int keySize = 32;
    const int iterationCount = 1000;

    /// <summary>
    /// Encrypts a text. Zero characters at its end are lost, since zeros are added to fill the last block.
    /// </summary>
    public static string EncryptString(string plainText)
    {
        byte[] plain = Encoding.UTF8.GetBytes(plainText);
        int blockCount = (plain.Length + blockSize - 1) / blockSize;
        Array.Resize(ref plain, blockCount * blockSize);

        using var aes = CreateAes();
        return Convert.ToBase64String(aes.EncryptCbc(plain, GetInitializationVector(), PaddingMode.None));
    }

    public static string DecryptString(string encryptedText)
    {
        using var aes = CreateAes();
        byte[] encrypted = Convert.FromBase64String(encryptedText);
        byte[] plain = aes.DecryptCbc(encrypted, GetInitializationVector(), PaddingMode.None);
        return Encoding.UTF8.GetString(plain).TrimEnd('\0');
    }

    static Aes CreateAes()
    {
        string password = GetCipherSetting("PasswordHash");
        byte[] salt = Encoding.ASCII.GetBytes(GetCipherSetting("SaltKey"));
        var aes = Aes.Create();
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(password, salt, iterationCount, HashAlgorithmName.SHA1, keySize);
        return aes;
    }

    static byte[] GetInitializationVector() => Encoding.ASCII.GetBytes(GetCipherSetting("VIKey"));

    static string GetCipherSetting(string name) => AppContext.GetData("Tormalyn.Cipher." + name) as string
        ?? throw new InvalidOperationException($"This build has no setting Tormalyn.Cipher.{name}.");
}
