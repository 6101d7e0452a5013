using System.Text;
using System.Xml;
using System.Xml.Serialization;

namespace Tormalyn;

/// <summary>Reads objects from XML and writes them. The XML elements are named after types and fields.</summary>
public static class XMLUtil
{
    /// <summary>
    /// Loads an object from a text file that is part of the game. Returns null if the file doesn't exist or can't be
    /// read.
    /// </summary>
    public static T? LoadXMLAsFromResources<T>(string path, bool decryptXML = false) where T : class
    {
        if (Resources.Load<string>(path) is not { } text) return null;

        try
        {
            return Deserialize<T>(decryptXML ? ZelkUtils.DecryptString(text) : text);
        }
        catch (Exception exception) when (exception is InvalidOperationException or XmlException or FormatException)
        {
            Log.Error($"{path} can't be read: {exception.InnerException?.Message ?? exception.Message}");
            return null;
        }
    }

    /// <summary>
    /// Loads an object from a file. Returns a new object if the file is empty or doesn't exist, and creates a missing
    /// file.
    /// </summary>
    public static T? LoadXMLAs<T>(string path, bool decryptXML = false) where T : class, new()
    {
        if (decryptXML && File.Exists(path)) DecryptXML(path);
        if (!File.Exists(path)) WriteAllText(path, "");

        string text = ReadAllText(path);
        return text == "" ? new() : Deserialize<T>(text);
    }

    public static void SaveXMLAs<T>(T item, string path, bool encryptXML = false)
    {
        var writer = new Utf8StringWriter();
        new XmlSerializer(typeof(T)).Serialize(writer, item);
        WriteAllText(path, encryptXML ? ZelkUtils.EncryptString(writer.ToString()) : writer.ToString());
    }

    public static void EncryptXML(string path) => WriteAllText(path, ZelkUtils.EncryptString(ReadAllText(path)));
    public static void DecryptXML(string path) => WriteAllText(path, ZelkUtils.DecryptString(ReadAllText(path)));

    public static string ReadAllText(string path) => File.Exists(path) ? File.ReadAllText(path) : "";

    public static void WriteAllText(string path, string content) =>
        SafeFile.Write(path, Encoding.UTF8.GetBytes(content));

    /// <summary>
    /// A <see cref="StringWriter"/> that reports UTF-8, because the XML declaration must name the encoding of the file.
    /// </summary>
    sealed class Utf8StringWriter : StringWriter
    {
        public override Encoding Encoding => Encoding.UTF8;
    }

    static T? Deserialize<T>(string text) where T : class
    {
        using var reader = XmlReader.Create(new StringReader(text));
        return new XmlSerializer(typeof(T)).Deserialize(reader) as T;
    }
}
