using System.Collections;

namespace Tormalyn;

/// <summary>
/// Writes records in the older binary form, which dungeon files have as well. Fields of kinds that no save holds are
/// left out.
/// </summary>
public sealed class BinaryObjectWriter
{
    enum Tag : byte
    {
        Header, KnownClass, SystemClass = 4, Class, Text, Array, Reference = 9, Null, End, Library, PrimitiveArray = 15, TextArray = 17,
    }

    // How a member says what it is.
    enum Form : byte { Primitive, Text, SystemClass = 3, Class, TextArray = 6, PrimitiveArray }

    const int LibraryId = 1;
    const string LibraryName = "Tormalyn";

    static readonly Dictionary<Type, byte> primitives = new()
    {
        [typeof(bool)] = 1, [typeof(int)] = 8, [typeof(float)] = 11, [typeof(ulong)] = 16,
    };

    readonly BinaryWriter writer;
    readonly Dictionary<object, int> ids = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<Type, int> known = [];
    readonly Queue<object> waiting = [];
    int lastId = LibraryId;

    BinaryObjectWriter(Stream stream) => writer = new(stream);

    public static byte[] Write(object root)
    {
        var stream = new MemoryStream();
        new BinaryObjectWriter(stream).WriteAll(root);
        return stream.ToArray();
    }

    void WriteAll(object root)
    {
        Write(Tag.Header);
        writer.Write(IdOf(root));
        writer.Write(-1);
        writer.Write(1);
        writer.Write(0);
        Write(Tag.Library);
        writer.Write(LibraryId);
        writer.Write(LibraryName);
        while (waiting.TryDequeue(out object? item))
            if (item is Array array) WriteArray(array, ids[item]);
            else WriteObject(item, ids[item]);
        Write(Tag.End);
    }

    void Write(Tag tag) => writer.Write((byte)tag);

    int IdOf(object item)
    {
        if (ids.TryGetValue(item, out int id)) return id;
        waiting.Enqueue(item);
        return ids[item] = ++lastId;
    }

    void WriteArray(Array array, int id)
    {
        var type = array.GetType().GetElementType()!;
        bool isPrimitive = primitives.TryGetValue(type, out byte code);
        Write(isPrimitive ? Tag.PrimitiveArray : type == typeof(string) ? Tag.TextArray : Tag.Array);
        writer.Write(id);
        if (!isPrimitive && type != typeof(string))
        {
            writer.Write((byte)0);
            writer.Write(1);
        }
        writer.Write(array.Length);
        if (isPrimitive) writer.Write(code);
        else if (type != typeof(string))
        {
            writer.Write((byte)FormOf(type));
            WriteDetails(type);
        }
        foreach (object? value in array) WriteValue(type, value);
    }

    void WriteObject(object item, int id)
    {
        var type = item.GetType();
        var members = Members(item);
        if (known.TryGetValue(type, out int first))
        {
            Write(Tag.KnownClass);
            writer.Write(id);
            writer.Write(first);
        }
        else
        {
            known[type] = id;
            Write(IsList(type) ? Tag.SystemClass : Tag.Class);
            writer.Write(id);
            writer.Write(NameOf(type));
            writer.Write(members.Count);
            foreach (var member in members) writer.Write(member.Name);
            foreach (var member in members) writer.Write((byte)FormOf(member.Type));
            foreach (var member in members) WriteDetails(member.Type);
            if (!IsList(type)) writer.Write(LibraryId);
        }
        foreach (var member in members) WriteValue(member.Type, member.Value);
    }

    static List<(string Name, Type Type, object? Value)> Members(object item)
    {
        var type = item.GetType();
        if (type.IsEnum) return [("value__", typeof(int), Convert.ToInt32(item))];
        if (item is Color color)
            return [("r", typeof(float), color.R), ("g", typeof(float), color.G), ("b", typeof(float), color.B),
                ("a", typeof(float), color.A)];
        if (!IsList(type))
            return [.. type.GetFields().Where(field => !field.IsStatic && IsSaved(field.FieldType))
                .Select(field => (field.Name, field.FieldType, field.GetValue(item)))];
        var list = (IList)item;
        var items = Array.CreateInstance(type.GetGenericArguments()[0], list.Count);
        list.CopyTo(items, 0);
        return [("_items", items.GetType(), items), ("_size", typeof(int), list.Count), ("_version", typeof(int), 0)];
    }

    void WriteValue(Type type, object? value)
    {
        switch (value)
        {
            case bool flag: writer.Write(flag); break;
            case int number: writer.Write(number); break;
            case float number: writer.Write(number); break;
            case ulong number: writer.Write(number); break;
            case null: Write(Tag.Null); break;
            case string text:
                Write(Tag.Text);
                writer.Write(++lastId);
                writer.Write(text);
                break;
            case not null when type.IsValueType: WriteObject(value, ++lastId); break;
            default:
                Write(Tag.Reference);
                writer.Write(IdOf(value));
                break;
        }
    }

    static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
    static bool IsOurs(Type type) => type.Assembly == typeof(BinaryObjectWriter).Assembly;

    static bool IsSaved(Type type) => primitives.ContainsKey(type) || type == typeof(string)
        || type == typeof(Color) || IsOurs(type) && !type.IsArray
        || type.IsSZArray && IsSaved(type.GetElementType()!) || IsList(type) && IsSaved(type.GetGenericArguments()[0]);

    static Form FormOf(Type type) =>
        primitives.ContainsKey(type) ? Form.Primitive
        : type == typeof(string) ? Form.Text
        : type == typeof(string[]) ? Form.TextArray
        : type.IsArray && primitives.ContainsKey(type.GetElementType()!) ? Form.PrimitiveArray
        : IsList(type) ? Form.SystemClass
        : Form.Class;

    void WriteDetails(Type type)
    {
        switch (FormOf(type))
        {
            case Form.Primitive: writer.Write(primitives[type]); break;
            case Form.PrimitiveArray: writer.Write(primitives[type.GetElementType()!]); break;
            case Form.SystemClass: writer.Write(NameOf(type)); break;
            case Form.Class:
                writer.Write(NameOf(type));
                writer.Write(LibraryId);
                break;
        }
    }

    // Our own classes go without their namespace.
    static string NameOf(Type type) =>
        type.IsArray ? NameOf(type.GetElementType()!) + "[]"
        : IsList(type) && type.GetGenericArguments() is [var entry]
            ? $"System.Collections.Generic.List`1[[{NameOf(entry)}, {(IsOurs(entry) ? LibraryName : "mscorlib")}]]"
        : type == typeof(Color) ? "MyColor"
        : IsOurs(type) ? type.FullName![(type.Namespace!.Length + 1)..]
        : type.FullName!;
}
