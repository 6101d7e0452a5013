/*
 * Wraps reflection to find the members, methods and attributes of types and to compare method
 * signatures. Member searches either walk up the base types one by one, which also reaches private
 * members of base types, or ask reflection once, which doesn't. Two static delegates hold memoized
 * lookups, and replacing them discards the stored results. Searches for methods by return type
 * share one check of parameter types, and the test for extension methods decides whether the first
 * parameter is treated as "this".
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>Finds the fields, properties, methods and attributes of types.</summary>
public static partial class ZelkUtils
{
    /// <summary>
    /// DeclaredOnly keeps the walk in GetAllMembers free of repeats: without it, a derived type
    /// would list inherited members that its base type lists again.
    /// </summary>
    const BindingFlags declaredMembers = BindingFlags.DeclaredOnly
        | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    static Func<Type, MemberInfo[]> getCachedMembers = CreateMembersCache();
    static Func<Tuple<Type, string>, MemberInfo?> getCachedMember = CreateMemberCache();

    static Func<Type, MemberInfo[]> CreateMembersCache() =>
        Memoize<Type, MemberInfo[]>(static type => [.. GetMembers(type)]);

    /// <summary>
    /// Tuples compare by value, so a new key with the same type and name matches an earlier one. If
    /// members share a name, as overloads do, the first that reflection returns is taken. Private
    /// members of base types aren't found here, although CachedGetMembers includes them.
    /// </summary>
    static Func<Tuple<Type, string>, MemberInfo?> CreateMemberCache() => Memoize<Tuple<Type, string>, MemberInfo?>(
        static key => key.Item1.GetMember(key.Item2, Flags.StaticInstanceAnyVisibility).FirstOrDefault());

    /// <summary>Empties the cache of <see cref="CachedGetMembers"/> and <see cref="CachedGetMember"/>.</summary>
    public static void CacheMembers()
    {
        getCachedMembers = CreateMembersCache();
        getCachedMember = CreateMemberCache();
    }

    public static MemberInfo[] CachedGetMembers(Type type) => getCachedMembers(type);
    public static MemberInfo? CachedGetMember(Type objType, string memberName) =>
        getCachedMember(Tuple.Create(objType, memberName));

    /// <summary>
    /// Returns the members of a type, then those of its base types. Stops before the base type <paramref name="peak"/>.
    /// </summary>
    public static IEnumerable<MemberInfo> GetAllMembers(Type? type, Type peak, BindingFlags flags = declaredMembers)
    {
        // Null ends the walk after object, or after an interface, which has no base type. So if
        // peak isn't among the base types, the members of object are included. For C : B : A with
        // peak A, the result is C's members, then B's.
        if (type is null || type == peak) return [];
        return type.GetMembers(flags).Concat(GetAllMembers(type.BaseType, peak, flags));
    }

    public static IEnumerable<MemberInfo> GetAllMembers(Type type) => GetAllMembers(type, typeof(object));
    public static IEnumerable<MemberInfo> GetMembers(Type type) => GetAllMembers(type);

    /// <summary>
    /// Derived types come first, so a member that hides one of the same name in a base type wins.
    /// The comparison is case-sensitive.
    /// </summary>
    public static MemberInfo? GetMemberFromAll(Type type, string memberName, Type peak, BindingFlags flags) =>
        GetAllMembers(type, peak, flags).FirstOrDefault(member => member.Name == memberName);
    /// <summary>
    /// For subclasses of Component, the search ends before Component, so members declared there or
    /// higher up aren't found.
    /// </summary>
    public static MemberInfo? GetMemberFromAll(Type type, string memberName, BindingFlags flags) =>
        GetMemberFromAll(type, memberName, IsSubclassOf<Component>(type) ? typeof(Component) : typeof(object), flags);

    /// <summary>
    /// Returns the members that a type inherits from <paramref name="other"/> or from types between the two.
    /// </summary>
    /// <param name="includeGenArgMembers">
    /// If false, members declared by <paramref name="other"/> itself are left out.
    /// </param>
    public static IEnumerable<MemberInfo> GetMembersBeneath(Type type, Type other, BindingFlags flags,
        bool includeGenArgMembers = false) =>
        type.GetMembers(flags).Where(member =>
            IsA(member.DeclaringType!, other) && (includeGenArgMembers || member.DeclaringType != other));

    public static IEnumerable<MemberInfo> GetMembersBeneath(Type type, Type other, bool includeGenArgMembers = false) =>
        GetMembersBeneath(type, other, Flags.AllMembers, includeGenArgMembers);
    public static IEnumerable<MemberInfo> GetMembersBeneath<T>(Type type, BindingFlags flags,
        bool includeGenArgMembers = false) =>
        GetMembersBeneath(type, typeof(T), flags, includeGenArgMembers);
    public static IEnumerable<MemberInfo> GetMembersBeneath<T>(Type type, bool includeGenArgMembers = false) =>
        GetMembersBeneath(type, typeof(T), includeGenArgMembers);

    /// <summary>
    /// Throws if the array contains a constructor, event or nested type, since no fallback is
    /// passed. GetAllMembers can return these, so filter its result first.
    /// </summary>
    public static Type[] GetMembersTypes(MemberInfo[] members) =>
        Array.ConvertAll(members, static member => GetDataType(member));

    /// <summary>Returns the type of a field or property, or the return type of a method.</summary>
    public static Type GetDataType(MemberInfo memberInfo, Func<MemberInfo, Type>? fallbackType = null) =>
        memberInfo switch
        {
            FieldInfo field => field.FieldType,
            PropertyInfo property => property.PropertyType,
            MethodInfo method => method.ReturnType,
            _ => fallbackType?.Invoke(memberInfo) ?? throw new InvalidOperationException(
                "Member is not a field, property, method nor does it have a fallback type"),
        };

    /// <summary>
    /// A property has no static flag of its own, so its first accessor decides; getter and setter
    /// agree on this. Non-public accessors are requested because a private property would otherwise
    /// give an empty array, and the index would fail.
    /// </summary>
    public static bool IsStatic(MemberInfo member) => member switch
    {
        FieldInfo field => field.IsStatic,
        PropertyInfo property => property.GetAccessors(nonPublic: true)[0].IsStatic,
        MethodInfo method => method.IsStatic,
        _ => throw new NotSupportedException(
            $"Unable to determine IsStatic for member {member.Name}.{Environment.NewLine}"
            + $"MemberType was {member.MemberType} but only fields, properties and methods are supported."),
    };

    public static bool IsAutoProperty(PropertyInfo pinfo)
    {
        // This also rejects auto-properties without a setter, even though they have a backing
        // field.
        if (!CanReadWrite(pinfo)) return false;

        // The compiler stores the value of an auto-property in a field whose name contains "<PropertyName>".
        const BindingFlags privateFields = BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;
        // Reflection doesn't return private fields of base types, so an inherited property must be
        // checked on the type that declares it.
        var fields = pinfo.DeclaringType!.GetFields(privateFields);
        // The brackets prevent partial matches: "<Health>" doesn't occur in
        // "<MaxHealth>k__BackingField".
        return fields.Any(field => field.Name.Contains($"<{pinfo.Name}>"));
    }

    public static bool IsIndexer(PropertyInfo property) => property.GetIndexParameters().Length > 0;
    public static bool CanReadWrite(PropertyInfo property) => property is { CanRead: true, CanWrite: true };

    /// <summary>
    /// Passes no arguments, so a method with parameters fails. The target is ignored for static
    /// methods, and an exception thrown by the method arrives wrapped in a
    /// TargetInvocationException.
    /// </summary>
    public static object? Invoke(MethodInfo method, object? target) => method.Invoke(target, null);

    public static bool IsExtensionMethod(MethodInfo method) =>
        CanContainExtensionMethods(method.DeclaringType!)
        && method.IsDefined(typeof(ExtensionAttribute), inherit: false);

    /// <summary>
    /// C# allows extension methods only in static classes that are neither generic nor nested, and
    /// static classes are sealed in metadata. Ordinary sealed classes pass too, so
    /// IsExtensionMethod must still check the attribute.
    /// </summary>
    static bool CanContainExtensionMethods(Type type) =>
        type is { IsSealed: true, IsGenericType: false, IsNested: false };

    /// <summary>Returns the parameters of a method, without the "this" parameter of an extension method.</summary>
    public static ParameterInfo[] GetActualParams(MethodInfo method)
    {
        var parameters = method.GetParameters();
        return IsExtensionMethod(method) ? parameters[1..] : parameters;
    }

    public static string GetParamsNames(MethodInfo method) =>
        string.Join(", ", GetActualParams(method)
            .Select(static parameter => $"{NiceName(parameter.ParameterType)} {parameter.Name}"));

    public static string GetFullName(MethodInfo method, string extensionMethodPrefix = "[ext] ")
    {
        string prefix = IsExtensionMethod(method) ? extensionMethodPrefix : "";
        return $"{prefix}{method.Name}({GetParamsNames(method)})";
    }

    static Type[] GetParameterTypes(MethodInfo method) =>
        Array.ConvertAll(method.GetParameters(), static parameter => parameter.ParameterType);

    /// <summary>
    /// Returns true if both are the same method, even if one was found through a derived type.
    /// </summary>
    public static bool AreMethodsEqualForDeclaringType(MethodInfo first, MethodInfo second) =>
        GetFromDeclaringType(first) == GetFromDeclaringType(second);

    static MethodInfo? GetFromDeclaringType(MethodInfo method)
    {
        // Reflection returns unequal objects for one method found through its declaring type and
        // through a derived type, so both must come from the declaring type before they are
        // compared. An override is declared by the overriding type and stays different from the
        // base method.
        if (method.ReflectedType == method.DeclaringType) return method;
        return method.DeclaringType!.GetMethod(method.Name, GetParameterTypes(method));
    }

    public static bool IsDeclaredIn(MethodInfo method, Type type) => method.DeclaringType == type;

    /// <summary>
    /// Returns true if a type has this method, unless the method is declared by <see cref="object"/>.
    /// </summary>
    public static bool IsMethodImplemented(Type src, string methodName, params Type[] paramTypes) =>
        src.GetMethods().Any(method => method.Name == methodName
            && method.DeclaringType != typeof(object)
            && GetParameterTypes(method).SequenceEqual(paramTypes));

    /// <summary>
    /// ExactBinding keeps the binder from accepting a method whose parameters could merely take the
    /// given types, such as an object parameter for string.
    /// </summary>
    public static MethodInfo? GetMethod(Type source, string methodName, Type[] paramTypes, BindingFlags flags) =>
        source.GetMethod(methodName, flags | BindingFlags.ExactBinding, paramTypes);

    /// <summary>
    /// The return type must be identical even if exactBinding is false. If paramTypes is null,
    /// parameters aren't checked, but an empty array selects methods without parameters.
    /// </summary>
    public static MethodInfo[] GetMethods(Type source, Type returnType, Type[]? paramTypes, BindingFlags flags,
        bool exactBinding) =>
    [
        .. from method in source.GetMethods(flags)
           where method.ReturnType == returnType
           where paramTypes is null || AreCompatible(paramTypes, GetParameterTypes(method), exactBinding)
           select method,
    ];

    /// <summary>
    /// Returns the extension methods for a type. Includes those for its base types, up to
    /// <paramref name="higherType"/>, unless <paramref name="exactBinding"/> is true.
    /// </summary>
    public static MethodInfo[] GetExtensionMethods(Type forType, Assembly asm, Type higherType, Type returnType,
        Type[]? paramTypes, BindingFlags modifiers, bool exactBinding) =>
    [
        .. from type in asm.GetTypes()
           where CanContainExtensionMethods(type)
           from method in type.GetMethods(modifiers | BindingFlags.Static)
           where IsExtensionMethod(method) && method.ReturnType == returnType
           let types = GetParameterTypes(method)
           let extendedType = types[0]
           where exactBinding ? extendedType == forType : IsA(forType, extendedType) && IsA(extendedType, higherType)
           where paramTypes is null || AreCompatible(types[1..], paramTypes, exactBinding)
           select method,
    ];

    /// <summary>
    /// Static is added to the modifiers, but visibility isn't: without Public or NonPublic, nothing
    /// is found. Results follow the order of the assemblies, and an assembly listed twice gives its
    /// methods twice.
    /// </summary>
    public static MethodInfo[] GetExtensionMethods(Type forType, Assembly[] asms, Type higherType, Type returnType,
        Type[]? paramTypes, BindingFlags modifiers, bool exactBinding) =>
    [
        .. asms.SelectMany(asm =>
            GetExtensionMethods(forType, asm, higherType, returnType, paramTypes, modifiers, exactBinding)),
    ];

    static bool AreCompatible(Type[] to, Type[] from, bool exactBinding)
    {
        // Zip stops at the end of the shorter array, so without this check [int] could match [int,
        // string].
        if (to.Length != from.Length) return false;
        return exactBinding ? IsEqualTo(to, from) : IsAssignableFrom(to, from);
    }

    /// <summary>
    /// Compares by position: object accepts string, but string doesn't accept object. Different
    /// lengths aren't rejected here, so compare them first, as AreCompatible does. Two empty arrays
    /// give true.
    /// </summary>
    public static bool IsAssignableFrom(Type[] to, Type[] from) =>
        to.Zip(from).All(static pair => pair.First.IsAssignableFrom(pair.Second));

    public static Attribute[] GetAttributes(MemberInfo member) => Attribute.GetCustomAttributes(member, inherit: false);
    public static T[] GetAttributes<T>(MemberInfo member) where T : Attribute =>
        [.. member.GetCustomAttributes<T>(inherit: false)];
    /// <summary>
    /// Takes the first attribute if there are several, where reflection's own GetCustomAttribute
    /// would throw.
    /// </summary>
    public static T? GetAttribute<T>(MemberInfo member) where T : Attribute =>
        GetAttributes<T>(member).FirstOrDefault();
    public static T? GetAttribute<T>(IEnumerable<Attribute> attributes) where T : Attribute =>
        attributes.OfType<T>().FirstOrDefault();

    /// <summary>
    /// Returns true if the class of one of these attributes is itself marked with the attribute
    /// <typeparamref name="T"/>.
    /// </summary>
    public static bool AnyDefined<T>(IEnumerable<Attribute> attributes) where T : Attribute =>
        attributes.Any(static attribute => IsDefined<T>(attribute.GetType()));

    /// <summary>
    /// Unlike GetAttributes, this can include attributes of base types, if inherit is true and the
    /// attribute class allows inheritance.
    /// </summary>
    public static IEnumerable<T> GetCustomAttributes<T>(Type type, bool inherit = false) where T : Attribute =>
        type.GetCustomAttributes<T>(inherit);
    public static T? GetCustomAttribute<T>(Type type, bool inherit = false) where T : Attribute =>
        GetCustomAttributes<T>(type, inherit).FirstOrDefault();

    /// <summary>
    /// Attributes of classes derived from T count too.
    /// </summary>
    public static bool IsDefined<T>(MemberInfo member, bool inherit = false) where T : Attribute =>
        member.IsDefined(typeof(T), inherit);
    public static bool IsDefined(MemberInfo minfo, Type type) => minfo.IsDefined(type, inherit: false);
}
