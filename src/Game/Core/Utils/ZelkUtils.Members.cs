using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>The fields, properties and methods of types, and the marks on them.</summary>
public static partial class ZelkUtils
{
    const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    static (Func<Type, MemberInfo[]> All, Func<Tuple<Type, string>, MemberInfo?> One) known = Remember();

    static (Func<Type, MemberInfo[]>, Func<Tuple<Type, string>, MemberInfo?>) Remember() => (
        Memoize<Type, MemberInfo[]>(static type => [.. GetMembers(type)]),
        Memoize<Tuple<Type, string>, MemberInfo?>(static key =>
            key.Item1.GetMember(key.Item2, Flags.StaticInstanceAnyVisibility).FirstOrDefault()));

    /// <summary>Forgets what was found out about members.</summary>
    public static void CacheMembers() => known = Remember();
    public static MemberInfo[] CachedGetMembers(Type type) => known.All(type);
    public static MemberInfo? CachedGetMember(Type objType, string memberName) => known.One(Tuple.Create(objType, memberName));

    /// <summary>Those of the type first, then those of what it derives from, up to but not with the peak.</summary>
    public static IEnumerable<MemberInfo> GetAllMembers(Type? type, Type peak, BindingFlags flags = Declared) =>
        type is null || type == peak ? [] : type.GetMembers(flags).Concat(GetAllMembers(type.BaseType, peak, flags));
    public static IEnumerable<MemberInfo> GetAllMembers(Type type) => GetAllMembers(type, typeof(object));
    public static IEnumerable<MemberInfo> GetMembers(Type type) => GetAllMembers(type);

    public static MemberInfo? GetMemberFromAll(Type type, string memberName, Type peak, BindingFlags flags) =>
        GetAllMembers(type, peak, flags).FirstOrDefault(member => member.Name == memberName);
    public static MemberInfo? GetMemberFromAll(Type type, string memberName, BindingFlags flags) =>
        GetMemberFromAll(type, memberName, IsSubclassOf<Component>(type) ? typeof(Component) : typeof(object), flags);

    /// <summary>Those declared by the other type or by what derives from it; its own only when asked for.</summary>
    public static IEnumerable<MemberInfo> GetMembersBeneath(Type type, Type other, BindingFlags flags, bool includeGenArgMembers = false) =>
        type.GetMembers(flags).Where(member =>
            IsA(member.DeclaringType!, other) && (includeGenArgMembers || member.DeclaringType != other));
    public static IEnumerable<MemberInfo> GetMembersBeneath(Type type, Type other, bool includeGenArgMembers = false) =>
        GetMembersBeneath(type, other, Flags.AllMembers, includeGenArgMembers);
    public static IEnumerable<MemberInfo> GetMembersBeneath<T>(Type type, BindingFlags flags, bool includeGenArgMembers = false) =>
        GetMembersBeneath(type, typeof(T), flags, includeGenArgMembers);
    public static IEnumerable<MemberInfo> GetMembersBeneath<T>(Type type, bool includeGenArgMembers = false) =>
        GetMembersBeneath(type, typeof(T), includeGenArgMembers);

    public static Type[] GetMembersTypes(MemberInfo[] members) => Array.ConvertAll(members, static member => GetDataType(member));

    public static Type GetDataType(MemberInfo memberInfo, Func<MemberInfo, Type>? fallbackType = null) => memberInfo switch
    {
        FieldInfo field => field.FieldType,
        PropertyInfo property => property.PropertyType,
        MethodInfo method => method.ReturnType,
        _ => fallbackType?.Invoke(memberInfo)
            ?? throw new InvalidOperationException("Member is not a field, property, method nor does it have a fallback type"),
    };

    public static bool IsStatic(MemberInfo member) => member switch
    {
        FieldInfo field => field.IsStatic,
        PropertyInfo property => property.GetAccessors(nonPublic: true)[0].IsStatic,
        MethodInfo method => method.IsStatic,
        _ => throw new NotSupportedException($"Unable to determine IsStatic for member {member.Name}.{Environment.NewLine}"
            + $"MemberType was {member.MemberType} but only fields, properties and methods are supported."),
    };

    public static bool IsAutoProperty(PropertyInfo pinfo) => CanReadWrite(pinfo)
        && pinfo.DeclaringType!.GetFields(BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static)
            .Any(field => field.Name.Contains($"<{pinfo.Name}>"));
    public static bool IsIndexer(PropertyInfo property) => property.GetIndexParameters().Length > 0;
    public static bool CanReadWrite(PropertyInfo property) => property is { CanRead: true, CanWrite: true };

    public static object? Invoke(MethodInfo method, object? target) => method.Invoke(target, null);
    static bool HoldsExtensions(Type type) => type is { IsSealed: true, IsGenericType: false, IsNested: false };
    public static bool IsExtensionMethod(MethodInfo method) =>
        HoldsExtensions(method.DeclaringType!) && method.IsDefined(typeof(ExtensionAttribute), inherit: false);
    public static ParameterInfo[] GetActualParams(MethodInfo method) => method.GetParameters()[(IsExtensionMethod(method) ? 1 : 0)..];
    public static string GetParamsNames(MethodInfo method) =>
        string.Join(", ", GetActualParams(method).Select(static given => $"{NiceName(given.ParameterType)} {given.Name}"));
    public static string GetFullName(MethodInfo method, string extensionMethodPrefix = "[ext] ") =>
        $"{(IsExtensionMethod(method) ? extensionMethodPrefix : "")}{method.Name}({GetParamsNames(method)})";

    static Type[] Parameters(MethodInfo method) => Array.ConvertAll(method.GetParameters(), static given => given.ParameterType);
    static MethodInfo? AsDeclared(MethodInfo method) =>
        method.ReflectedType == method.DeclaringType ? method : method.DeclaringType!.GetMethod(method.Name, Parameters(method));

    public static bool AreMethodsEqualForDeclaringType(MethodInfo first, MethodInfo second) => AsDeclared(first) == AsDeclared(second);
    public static bool IsDeclaredIn(MethodInfo method, Type type) => method.DeclaringType == type;
    public static bool IsMethodImplemented(Type src, string methodName, params Type[] paramTypes) =>
        src.GetMethods().Any(method =>
            method.Name == methodName && method.DeclaringType != typeof(object) && Parameters(method).SequenceEqual(paramTypes));
    public static MethodInfo? GetMethod(Type source, string methodName, Type[] paramTypes, BindingFlags flags) =>
        source.GetMethod(methodName, flags | BindingFlags.ExactBinding, paramTypes);

    public static MethodInfo[] GetMethods(Type source, Type returnType, Type[]? paramTypes, BindingFlags flags, bool exactBinding) =>
        [.. source.GetMethods(flags).Where(method =>
            method.ReturnType == returnType && (paramTypes is null || Fits(paramTypes, Parameters(method), exactBinding)))];

    /// <summary>Extensions of a type, or of what lies between it and a higher one.</summary>
    public static MethodInfo[] GetExtensionMethods(Type forType, Assembly asm, Type higherType, Type returnType,
        Type[]? paramTypes, BindingFlags modifiers, bool exactBinding) =>
    [
        .. from type in asm.GetTypes()
           where HoldsExtensions(type)
           from method in type.GetMethods(modifiers | BindingFlags.Static)
           where IsExtensionMethod(method) && method.ReturnType == returnType
           let given = Parameters(method)
           where exactBinding ? given[0] == forType : IsA(forType, given[0]) && IsA(given[0], higherType)
           where paramTypes is null || Fits(given[1..], paramTypes, exactBinding)
           select method,
    ];
    public static MethodInfo[] GetExtensionMethods(Type forType, Assembly[] asms, Type higherType, Type returnType,
        Type[]? paramTypes, BindingFlags modifiers, bool exactBinding) =>
        [.. asms.SelectMany(asm => GetExtensionMethods(forType, asm, higherType, returnType, paramTypes, modifiers, exactBinding))];

    static bool Fits(Type[] to, Type[] from, bool exactly) =>
        to.Length == from.Length && (exactly ? IsEqualTo(to, from) : IsAssignableFrom(to, from));
    public static bool IsAssignableFrom(Type[] to, Type[] from) =>
        to.Zip(from).All(static pair => pair.First.IsAssignableFrom(pair.Second));

    public static Attribute[] GetAttributes(MemberInfo member) => Attribute.GetCustomAttributes(member, inherit: false);
    public static T[] GetAttributes<T>(MemberInfo member) where T : Attribute => [.. member.GetCustomAttributes<T>(inherit: false)];
    public static T? GetAttribute<T>(MemberInfo member) where T : Attribute => GetAttributes<T>(member).FirstOrDefault();
    public static T? GetAttribute<T>(IEnumerable<Attribute> attributes) where T : Attribute => attributes.OfType<T>().FirstOrDefault();
    public static bool AnyDefined<T>(IEnumerable<Attribute> attributes) where T : Attribute =>
        attributes.Any(static mark => IsDefined<T>(mark.GetType()));
    public static IEnumerable<T> GetCustomAttributes<T>(Type type, bool inherit = false) where T : Attribute =>
        type.GetCustomAttributes<T>(inherit);
    public static T? GetCustomAttribute<T>(Type type, bool inherit = false) where T : Attribute =>
        GetCustomAttributes<T>(type, inherit).FirstOrDefault();
    public static bool IsDefined<T>(MemberInfo member, bool inherit = false) where T : Attribute => member.IsDefined(typeof(T), inherit);
    public static bool IsDefined(MemberInfo minfo, Type type) => minfo.IsDefined(type, inherit: false);
}
