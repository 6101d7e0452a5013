using System.Security.Cryptography;
using System.Text;

namespace Tormalyn;

/// <summary>
/// Texts that only this build can read. The three texts behind it belong to the build's settings, never to the code;
/// without them it fails.
/// </summary>
public static partial class ZelkUtils
{
    const int BlockSize = 16;

    static string Setting(string name) => AppContext.GetData("Tormalyn.Cipher." + name) as string
        ?? throw new InvalidOperationException($"This build has no setting Tormalyn.Cipher.{name}.");

    static Aes Cipher()
    {
        var aes = Aes.Create();
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(Setting("PasswordHash"), Encoding.ASCII.GetBytes(Setting("SaltKey")),
            1000, HashAlgorithmName.SHA1, 32);
        return aes;
    }

    static byte[] Start => Encoding.ASCII.GetBytes(Setting("VIKey"));

    /// <summary>Filled up with zeros, which is why a text can't end in them.</summary>
    public static string EncryptString(string plainText)
    {
        byte[] plain = Encoding.UTF8.GetBytes(plainText);
        Array.Resize(ref plain, (plain.Length + BlockSize - 1) / BlockSize * BlockSize);
        using var aes = Cipher();
        return Convert.ToBase64String(aes.EncryptCbc(plain, Start, PaddingMode.None));
    }

    public static string DecryptString(string encryptedText)
    {
        using var aes = Cipher();
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(encryptedText), Start, PaddingMode.None)).TrimEnd('\0');
    }
}
