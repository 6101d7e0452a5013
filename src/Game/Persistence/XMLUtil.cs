using System.Text;
using System.Xml;
using System.Xml.Serialization;

namespace Tormalyn;

/// <summary>Reads records from XML, where elements are named after types and fields, and writes them.</summary>
public static class XMLUtil
{
    /// <summary>
    /// A record from a text that ships with the game. None when there is no such text, or when it can't be read.
    /// </summary>
    public static T? LoadXMLAsFromResources<T>(string path, bool decryptXML = false) where T : class
    {
        if (Resources.Load<string>(path) is not { } text) return null;
        try { return Read<T>(decryptXML ? ZelkUtils.DecryptString(text) : text); }
        catch (Exception fault) when (fault is InvalidOperationException or XmlException or FormatException)
        {
            Log.Error($"{path} can't be read: {fault.InnerException?.Message ?? fault.Message}");
            return null;
        }
    }

    /// <summary>A record from a file. A missing file is made, and an empty one gives a new record.</summary>
    public static T? LoadXMLAs<T>(string path, bool decryptXML = false) where T : class, new()
    {
        if (decryptXML && File.Exists(path)) DecryptXML(path);
        if (!File.Exists(path)) WriteAllText(path, "");
        string text = ReadAllText(path);
        return text == "" ? new() : Read<T>(text);
    }

    public static void SaveXMLAs<T>(T item, string path, bool encryptXML = false)
    {
        var text = new Utf8Text();
        new XmlSerializer(typeof(T)).Serialize(text, item);
        WriteAllText(path, encryptXML ? ZelkUtils.EncryptString(text.ToString()) : text.ToString());
    }

    public static void EncryptXML(string path) => WriteAllText(path, ZelkUtils.EncryptString(ReadAllText(path)));
    public static void DecryptXML(string path) => WriteAllText(path, ZelkUtils.DecryptString(ReadAllText(path)));

    public static string ReadAllText(string path) => File.Exists(path) ? File.ReadAllText(path) : "";
    public static void WriteAllText(string path, string content) => SafeFile.Write(path, Encoding.UTF8.GetBytes(content));

    /// <summary>So that the document's first line names the encoding that the file has.</summary>
    sealed class Utf8Text : StringWriter
    {
        public override Encoding Encoding => Encoding.UTF8;
    }

    static T? Read<T>(string text) where T : class
    {
        using var reader = XmlReader.Create(new StringReader(text));
        return new XmlSerializer(typeof(T)).Deserialize(reader) as T;
    }
}
