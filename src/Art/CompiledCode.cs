using System.Buffers.Binary;
using System.Collections;
using System.Collections.Frozen;
using System.Globalization;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

/// <summary>
/// Finds out whether the code that creates an image or a sound has changed. It reads the compiled code of this program,
/// where each instruction refers to the method, field or type that it uses. Comments don't change the result.
/// </summary>
sealed class CompiledCode
{
    const BindingFlags allMembers = BindingFlags.Public | BindingFlags.NonPublic
        | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    static readonly Module program = typeof(CompiledCode).Module;

    static readonly FrozenDictionary<short, OpCode> instructions = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToFrozenDictionary(instruction => instruction.Value);

    /// <summary>The members of this program that have been found so far, each with its position in the list.</summary>
    readonly List<MemberInfo> members = [];
    readonly Dictionary<MemberInfo, int> positions = [];

    /// <summary>The instructions and names that the hash is calculated from.</summary>
    readonly StringBuilder text = new();

    /// <summary>A text that changes with every change to this program or to its libraries, even to a comment.</summary>
    public static string ProgramVersion => program.ModuleVersionId + ReadProjectFile();

    /// <summary>
    /// Returns a hash of all code in this program that these functions use, directly or through other methods, and of
    /// the values that they have captured.
    /// </summary>
    public static string Hash(params IEnumerable<Delegate> functions)
    {
        var code = new CompiledCode();
        code.text.Append(ReadProjectFile());
        foreach (var function in functions) code.AddValue(function);

        // The list grows while its members are read.
        for (int i = 0; i < code.members.Count; i++) code.AddMember(code.members[i]);

        // The text can have millions of characters, so it is hashed in pieces instead of being copied.
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var piece in code.text.GetChunks()) hash.AppendData(MemoryMarshal.AsBytes(piece.Span));
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    /// <summary>Returns the text of the project file, which has the versions of the libraries.</summary>
    static string ReadProjectFile() => string.Concat(Directory.GetFiles(".", "*.csproj").Select(File.ReadAllText));

    void AddValue(object? value)
    {
        text.Append('\n');
        switch (value)
        {
            case null or IConvertible:
                text.Append(Convert.ToString(value, CultureInfo.InvariantCulture));
                break;
            case Delegate function:
                AddReference(function.Method);
                AddValue(function.Target);
                break;
            case IEnumerable values:
                foreach (object? element in values) AddValue(element);
                break;
            case var instance when instance is ValueType || instance.GetType().Module == program:
                AddReference(instance.GetType());
                for (var type = instance.GetType(); type is not null; type = type.BaseType)
                {
                    foreach (var field in type.GetFields(allMembers).Where(field => !field.IsStatic))
                        AddValue(field.GetValue(instance));
                }
                break;
            default:
                throw new NotSupportedException($"Changes to a {value.GetType()} can't be noticed.");
        }
    }

    void AddMember(MemberInfo member)
    {
        // Names with a "<" are made up by the compiler. They contain numbers that depend on unrelated code.
        text.Append('\n').Append(member.Name.Contains('<') ? "" : member.Name);
        if (member is Type type)
        {
            AddMembersOf(type);
            return;
        }

        AddReference(member.DeclaringType!);
        AddInitializer(member);
        if (member is FieldInfo field) AddReference(field.FieldType);
        if (member is MethodInfo { ReturnType: var returnType }) AddReference(returnType);
        if (member is not MethodBase method) return;

        foreach (var parameter in method.GetParameters()) AddReference(parameter.ParameterType);
        if (method.GetMethodBody() is { } body) AddInstructions(method, body);
    }

    /// <summary>
    /// Adds the members that a program can use without referring to them: constructors, overridden methods, the fields
    /// of values that are copied as a whole, and the names in an enum.
    /// </summary>
    void AddMembersOf(Type type)
    {
        if (type.BaseType is not null) AddReference(type.BaseType);
        foreach (var method in type.GetMembers(allMembers).OfType<MethodBase>())
        {
            if (method.IsVirtual || method.IsConstructor) AddReference(method);
        }

        foreach (var field in type.GetFields(allMembers))
        {
            if (!field.IsStatic) AddReference(field);
            else if (type.IsEnum) text.Append($" {field.Name} {field.GetRawConstantValue()}");
        }
    }

    /// <summary>Adds the code that sets the static fields of a type, if it runs before this member is used.</summary>
    void AddInitializer(MemberInfo member)
    {
        var type = member.DeclaringType!;
        bool runsOnlyForFields = type.Attributes.HasFlag(TypeAttributes.BeforeFieldInit);
        if (runsOnlyForFields && member is not FieldInfo { IsStatic: true }) return;
        if (type.TypeInitializer is { } initializer) AddReference(initializer);
    }

    void AddInstructions(MethodBase method, MethodBody body)
    {
        foreach (var variable in body.LocalVariables) AddReference(variable.LocalType);
        foreach (var handler in body.ExceptionHandlingClauses) text.Append(handler);

        Type[] typeArguments = method.DeclaringType!.GetGenericArguments();
        Type[] methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : [];
        ReadOnlySpan<byte> code = body.GetILAsByteArray();
        while (!code.IsEmpty)
        {
            // Some instructions have two bytes, and all of these start with the same one.
            const byte prefix = 0xFE;
            short number = code[0] == prefix ? BinaryPrimitives.ReadInt16BigEndian(code) : code[0];
            var instruction = instructions[number];
            code = code[instruction.Size..];
            text.Append(' ').Append(number);

            var operand = code[..GetOperandSize(instruction, code)];
            code = code[operand.Length..];
            switch (instruction.OperandType)
            {
                case OperandType.InlineString:
                    text.Append(program.ResolveString(BitConverter.ToInt32(operand)));
                    break;
                case OperandType.InlineMethod or OperandType.InlineField:
                case OperandType.InlineType or OperandType.InlineTok:
                    int token = BitConverter.ToInt32(operand);
                    AddReference(program.ResolveMember(token, typeArguments, methodArguments)!);
                    break;
                default:
                    text.Append(Convert.ToHexString(operand));
                    break;
            }
        }
    }

    static int GetOperandSize(OpCode instruction, ReadOnlySpan<byte> operand) => instruction.OperandType switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(operand),
        _ => 4,
    };

    /// <summary>
    /// Adds the position of a member in the list, or the full name of a member of a library. The type arguments of a
    /// generic member follow.
    /// </summary>
    void AddReference(MemberInfo member)
    {
        text.Append(' ');
        if (member is Type { HasElementType: true } type)
        {
            // Only the brackets or the ampersand: the element can have a name made up by the compiler.
            var elementType = type.GetElementType()!;
            text.Append(type.Name.AsSpan(elementType.Name.Length));
            AddReference(elementType);
            return;
        }
        if (member is Type { IsGenericParameter: true } || member.DeclaringType is { IsArray: true })
        {
            text.Append(member);
            return;
        }

        var definition = member.Module.ResolveMember(member.MetadataToken)!;
        if (definition.Module == program) text.Append(GetPosition(definition));
        else text.Append(definition.DeclaringType).Append('.').Append(definition);

        Type[] typeArguments = (member as Type ?? member.DeclaringType)?.GetGenericArguments() ?? [];
        Type[] methodArguments = member is MethodInfo method ? method.GetGenericArguments() : [];
        foreach (var argument in typeArguments.Concat(methodArguments)) AddReference(argument);
    }

    int GetPosition(MemberInfo definition)
    {
        if (positions.TryGetValue(definition, out int position)) return position;
        members.Add(definition);
        return positions[definition] = members.Count;
    }
}
