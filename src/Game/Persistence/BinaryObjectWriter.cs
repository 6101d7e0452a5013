/*
 * Turns a graph of objects into a stream of binary records, using reflection to find the fields.
 * Write creates one writer per stream, and WriteStream puts the root into a queue and writes
 * queued items until none are left. Writing an item can add more: WriteValue writes numbers, texts
 * and value types in place, but only a reference for other objects, which GetObjectId queues on
 * first sight. The ids, the queue and the list of known classes are shared by the whole run, so an
 * instance serves for a single stream.
 */
using System.Collections;

namespace Tormalyn;

/// <summary>
/// Writes objects in the binary format that older versions of the game used for saved games. Dungeon files still use
/// it. Fields of types that saved games don't support are left out.
/// </summary>
public sealed class BinaryObjectWriter
{
    /// <summary>The first byte of each record in the stream.</summary>
    enum RecordType : byte
    {
        /// <summary>
        /// These numbers go into the stream, and names without one count on from the name before:
        /// Text is 6, Null is 10 and Library is 12. Inserting or reordering names would change the
        /// format.
        /// </summary>
        Header, ObjectOfKnownClass, ObjectOfSystemClass = 4, ObjectOfGameClass, Text, Array, Reference = 9, Null, End,
        Library, PrimitiveArray = 15, TextArray = 17,
    }

    /// <summary>Describes the type of a field or of an array's elements.</summary>
    enum ValueType : byte { Primitive, Text, SystemClass = 3, GameClass, TextArray = 6, PrimitiveArray }

    const int libraryId = 1;
    const string libraryName = "Tormalyn";

    /// <summary>The codes of the primitive types in the stream.</summary>
    static readonly Dictionary<Type, byte> primitiveCodes = new()
    {
        [typeof(bool)] = 1, [typeof(int)] = 8, [typeof(float)] = 11, [typeof(ulong)] = 16,
    };

    readonly BinaryWriter writer;
    /// <summary>
    /// Compares by identity, not with Equals. An object that is referenced twice is written once,
    /// while two equal objects stay separate.
    /// </summary>
    readonly Dictionary<object, int> objectIds = new(ReferenceEqualityComparer.Instance);

    /// <summary>The id of the first object of each class. Later objects refer to its list of fields.</summary>
    readonly Dictionary<Type, int> firstObjectIds = [];

    /// <summary>Objects that have an id, but are not written yet.</summary>
    readonly Queue<object> pendingObjects = [];
    /// <summary>
    /// Objects and the library share one range of numbers. Starting at the library's id gives the
    /// root the id 2 and keeps the library's id unique.
    /// </summary>
    int lastId = libraryId;

    BinaryObjectWriter(Stream stream) => writer = new(stream);

    public static byte[] Write(object root)
    {
        var stream = new MemoryStream();
        new BinaryObjectWriter(stream).WriteStream(root);
        return stream.ToArray();
    }

    void WriteStream(object root)
    {
        const int headerId = -1, majorVersion = 1, minorVersion = 0;
        Write(RecordType.Header);
        // This call also puts the root into the queue, without which the loop below would have
        // nothing to write.
        writer.Write(GetObjectId(root));
        writer.Write(headerId);
        writer.Write(majorVersion);
        writer.Write(minorVersion);

        Write(RecordType.Library);
        writer.Write(libraryId);
        writer.Write(libraryName);

        // Objects are written after the records that refer to them. The loop ends even if objects
        // refer to each other in a circle, because each gets its id, and its place in the queue,
        // only once.
        while (pendingObjects.TryDequeue(out object? item))
        {
            if (item is Array array) WriteArray(array, objectIds[item]);
            else WriteObject(item, objectIds[item]);
        }

        Write(RecordType.End);
    }

    void Write(RecordType type) => writer.Write((byte)type);

    /// <summary>Returns the id of an object. A new object gets an id and is written later.</summary>
    int GetObjectId(object item)
    {
        if (objectIds.TryGetValue(item, out int id)) return id;

        pendingObjects.Enqueue(item);
        lastId++;
        objectIds[item] = lastId;
        return lastId;
    }

    void WriteArray(Array array, int id)
    {
        var elementType = array.GetType().GetElementType()!;
        if (primitiveCodes.TryGetValue(elementType, out byte code))
        {
            // The type code is written once for the whole array, so the elements follow as bare
            // values without a record type.
            Write(RecordType.PrimitiveArray);
            writer.Write(id);
            writer.Write(array.Length);
            writer.Write(code);
        }
        else if (elementType == typeof(string))
        {
            Write(RecordType.TextArray);
            writer.Write(id);
            writer.Write(array.Length);
        }
        else
        {
            // The declared types matter, because they choose the overload of Write: a byte takes
            // one byte in the stream and an int takes four.
            const byte singleDimensional = 0;
            const int dimensionCount = 1;
            Write(RecordType.Array);
            writer.Write(id);
            writer.Write(singleDimensional);
            writer.Write(dimensionCount);
            writer.Write(array.Length);
            writer.Write((byte)GetValueType(elementType));
            WriteTypeDetails(elementType);
        }

        foreach (object? value in array) WriteValue(elementType, value);
    }

    void WriteObject(object item, int id)
    {
        var type = item.GetType();
        var fields = GetFields(item);
        if (firstObjectIds.TryGetValue(type, out int firstObjectId))
        {
            // The fields were described with the first object of this class, so only its id is
            // written. An object with two Color fields, for instance, describes Color at most
            // once.
            Write(RecordType.ObjectOfKnownClass);
            writer.Write(id);
            writer.Write(firstObjectId);
        }
        else
        {
            firstObjectIds[type] = id;
            WriteClass(type, id, fields);
        }

        // The values carry no names. They have to come in the same order in which WriteClass lists
        // the fields.
        foreach (var field in fields) WriteValue(field.Type, field.Value);
    }

    void WriteClass(Type type, int id, List<(string Name, Type Type, object? Value)> fields)
    {
        Write(IsList(type) ? RecordType.ObjectOfSystemClass : RecordType.ObjectOfGameClass);
        writer.Write(id);
        writer.Write(GetTypeName(type));
        writer.Write(fields.Count);
        // The format groups the description by kind: first all names, then all type codes, then
        // the details of those types that have some. One combined loop would mix them up.
        foreach (var field in fields) writer.Write(field.Name);
        foreach (var field in fields) writer.Write((byte)GetValueType(field.Type));
        foreach (var field in fields) WriteTypeDetails(field.Type);
        // Lists belong to .NET, so their record has no library id.
        if (!IsList(type)) writer.Write(libraryId);
    }

    static List<(string Name, Type Type, object? Value)> GetFields(object item)
    {
        var type = item.GetType();
        // An enum is written as an object with a single number. BinaryObjectReader recognizes
        // enums by this field name.
        if (type.IsEnum) return [("value__", typeof(int), Convert.ToInt32(item))];

        if (item is Color color)
        {
            return
            [
                ("r", typeof(float), color.R),
                ("g", typeof(float), color.G),
                ("b", typeof(float), color.B),
                ("a", typeof(float), color.A),
            ];
        }

        // Lists are written with .NET's internal field names, and BinaryObjectReader looks for
        // _items and _size. The array is a copy with exactly Count elements, so no spare capacity
        // gets into the stream.
        if (IsList(type))
        {
            var list = (IList)item;
            var items = Array.CreateInstance(type.GetGenericArguments()[0], list.Count);
            list.CopyTo(items, 0);
            return
            [
                ("_items", items.GetType(), items),
                ("_size", typeof(int), list.Count),
                ("_version", typeof(int), 0),
            ];
        }

        // Type.GetFields returns only public fields, so private fields and properties are not
        // saved. Fields of unsupported types are dropped here, before their names are written,
        // which keeps names and values in step.
        return
        [
            .. type.GetFields()
                .Where(field => !field.IsStatic && CanBeSaved(field.FieldType))
                .Select(field => (field.Name, field.FieldType, field.GetValue(item))),
        ];
    }

    /// <summary>
    /// Chooses the record by the value itself. The declared type only serves to tell value types
    /// from references.
    /// </summary>
    void WriteValue(Type type, object? value)
    {
        switch (value)
        {
            case bool flag:
                writer.Write(flag);
                break;
            case int number:
                writer.Write(number);
                break;
            case float number:
                writer.Write(number);
                break;
            case ulong number:
                writer.Write(number);
                break;
            case null:
                Write(RecordType.Null);
                break;
            case string text:
                Write(RecordType.Text);
                // A text needs an id of its own, but nothing refers to it later, so it isn't added
                // to objectIds. The same text in two fields is written twice.
                lastId++;
                writer.Write(lastId);
                writer.Write(text);
                break;
            // Enums, colors and other structs arrive here boxed. A box has no lasting identity
            // that objectIds could track, so the value gets a new id and is written in place
            // instead of being queued.
            case not null when type.IsValueType:
                lastId++;
                WriteObject(value, lastId);
                break;
            default:
                Write(RecordType.Reference);
                writer.Write(GetObjectId(value));
                break;
        }
    }

    static bool IsList(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);

    static bool IsGameType(Type type) => type.Assembly == typeof(BinaryObjectWriter).Assembly;

    /// <summary>
    /// Looks through arrays and lists to their elements: List&lt;string&gt; is accepted because
    /// string is, and List&lt;DateTime&gt; is refused.
    /// </summary>
    static bool CanBeSaved(Type type)
    {
        if (primitiveCodes.ContainsKey(type) || type == typeof(string) || type == typeof(Color)) return true;
        // An array has the assembly of its element type. Without the array check, a
        // two-dimensional array of a game type would be accepted, although WriteArray writes just
        // one dimension.
        if (IsGameType(type) && !type.IsArray) return true;
        if (type.IsSZArray) return CanBeSaved(type.GetElementType()!);

        return IsList(type) && CanBeSaved(type.GetGenericArguments()[0]);
    }

    static ValueType GetValueType(Type type)
    {
        if (primitiveCodes.ContainsKey(type)) return ValueType.Primitive;
        if (type == typeof(string)) return ValueType.Text;
        if (type == typeof(string[])) return ValueType.TextArray;
        if (type.IsArray && primitiveCodes.ContainsKey(type.GetElementType()!)) return ValueType.PrimitiveArray;

        // Everything left counts as a game class, including Color and arrays of game types.
        return IsList(type) ? ValueType.SystemClass : ValueType.GameClass;
    }

    /// <summary>
    /// Must match the code from GetValueType, since a reader decides by that code what follows.
    /// Text and TextArray need no details, so nothing is written for them.
    /// </summary>
    void WriteTypeDetails(Type type)
    {
        switch (GetValueType(type))
        {
            case ValueType.Primitive:
                writer.Write(primitiveCodes[type]);
                break;
            case ValueType.PrimitiveArray:
                writer.Write(primitiveCodes[type.GetElementType()!]);
                break;
            case ValueType.SystemClass:
                writer.Write(GetTypeName(type));
                break;
            case ValueType.GameClass:
                writer.Write(GetTypeName(type));
                writer.Write(libraryId);
                break;
        }
    }

    /// <summary>
    /// Returns the name of a type as older versions wrote it: the game's own types have no namespace.
    /// </summary>
    static string GetTypeName(Type type)
    {
        if (type.IsArray) return GetTypeName(type.GetElementType()!) + "[]";

        if (IsList(type))
        {
            var itemType = type.GetGenericArguments()[0];
            string assemblyName = IsGameType(itemType) ? libraryName : "mscorlib";
            // For List<int> this gives "System.Collections.Generic.List`1[[System.Int32,
            // mscorlib]]".
            return $"System.Collections.Generic.List`1[[{GetTypeName(itemType)}, {assemblyName}]]";
        }

        if (type == typeof(Color)) return "MyColor";
        if (!IsGameType(type)) return type.FullName!;

        // Cuts off the namespace and the dot after it. "Tormalyn" has 8 letters, so
        // "Tormalyn.PlayerDef" is cut at 9 and becomes "PlayerDef". Saved types have to be
        // declared in a namespace, because Namespace is null for others.
        int namespaceLength = type.Namespace!.Length + 1;
        return type.FullName![namespaceLength..];
    }
}
