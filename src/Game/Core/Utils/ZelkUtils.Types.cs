using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>What types are, come from and are called.</summary>
public static partial class ZelkUtils
{
    /// <summary>Modules that hold nothing of the game, by how their names begin.</summary>
    static readonly string[] IgnoredAssemblies = ["System", "Microsoft", "mscorlib", "netstandard", "xunit", "testhost"];

    static readonly Dictionary<string, string> TypeNameAlternatives = new()
    {
        ["Single"] = "float", ["Int32"] = "int", ["String"] = "string", ["Boolean"] = "bool",
        ["Single[]"] = "float[]", ["Int32[]"] = "int[]", ["String[]"] = "string[]", ["Boolean[]"] = "bool[]",
    };

    public static IEnumerable<Type> GetAllTypes() => AppDomain.CurrentDomain.GetAssemblies().SelectMany(static module => module.GetTypes());
    public static Assembly GetEngineModule() => typeof(Entity).Assembly;
    public static Type[] GetEngineTypes() => GetEngineModule().GetTypes();
    public static Type[] GetAllEngineTypes() => GetEngineTypes();
    public static Type[] GetAllEngineTypesOf(Type type) => [.. GetEngineTypes().Where(type.IsAssignableFrom)];
    public static Type[] GetAllEngineTypesOf<T>() => GetAllEngineTypesOf(typeof(T));
    public static Type[] GetAllUserTypesOf(Type type) => [.. CachedGetRuntimeTypes().Where(type.IsAssignableFrom)];
    public static Type[] GetAllUserTypesOf<T>() => GetAllUserTypesOf(typeof(T));
    public static Type[] GetAllTypesOf(Type wantedType) => [.. GetAllUserTypesOf(wantedType), .. GetAllEngineTypesOf(wantedType)];
    public static Type[] GetAllTypesOf<T>() => GetAllTypesOf(typeof(T));

    /// <summary>Every type that is not the runtime's, the engine's or a tool's. Found out once.</summary>
    public static readonly Func<Type[]> CachedGetRuntimeTypes = Memoize<Type[]>(static () =>
    [
        .. AppDomain.CurrentDomain.GetAssemblies().Where(static module => module != GetEngineModule() && !IsIgnored(module.GetName().Name!))
            .SelectMany(static module => module.GetTypes()),
    ]);

    static bool IsIgnored(string module) => module.Contains("Dbg") || module.Contains("Editor") || IgnoredAssemblies.Any(module.StartsWith);

    public static IEnumerable<Type> GetChildren(Type type, Assembly from, bool directlyUnder = false) =>
        Disinclude(from.GetTypes(), type).Where(child => IsA(child, type) && (!directlyUnder || child.BaseType == type));
    public static IEnumerable<Type> GetChildren(Type type, bool directlyUnder = false) => GetChildren(type, type.Assembly, directlyUnder);
    public static IEnumerable<Type> GetConcreteChildren(Type type, Assembly from, bool directlyUnder = false) =>
        GetChildren(type, from, directlyUnder).Where(static child => !child.IsAbstract);
    public static IEnumerable<Type> GetConcreteChildren(Type type, bool directlyUnder = false) =>
        GetConcreteChildren(type, type.Assembly, directlyUnder);

    /// <summary>From modules that lie beside the game. Code from anywhere else is not loaded.</summary>
    public static Type[] GetConcreteChildren(Type type, string[] dlls) =>
        [.. dlls.SelectMany(dll => GetConcreteChildren(type, LoadOwn(dll)))];

    static Assembly LoadOwn(string dll)
    {
        string path = Path.GetFullPath(dll, AppContext.BaseDirectory);
        if (Path.GetDirectoryName(path) != Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory))
            throw new UnauthorizedAccessException($"{dll} does not belong to the game.");
        return Assembly.LoadFrom(path);
    }

    public static bool IsA(Type type, Type other) => other.IsAssignableFrom(type);
    public static bool IsA<T>(Type type) => typeof(T).IsAssignableFrom(type);
    public static bool IsSubclassOf<T>(Type type) => type.IsSubclassOf(typeof(T));
    public static bool IsStatic(Type type) => type.IsSealed && type.IsAbstract;
    public static bool IsStruct(Type type) => type is { IsValueType: true, IsEnum: false, IsPrimitive: false };
    public static bool IsNumeric(Type type) => type.IsPrimitive && type != typeof(bool) && type != typeof(char);
    public static bool IsAbstractNotInterface(Type type) => type is { IsAbstract: true, IsInterface: false };
    public static bool IsConstructedGenType(Type type) =>
        !string.IsNullOrEmpty(type.FullName) || type.IsGenericTypeDefinition || !type.ContainsGenericParameters;
    public static bool IsCollection(Type type) => IsA<ICollection>(type);
    public static bool IsIList(Type type) => IsA<IList>(type);

    static Type Raw(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;

    public static bool IsSubclassOfRawGeneric(Type toCheck, Type baseType) =>
        GetBaseClasses(toCheck).Prepend(toCheck).Any(level => level != typeof(object) && Raw(level) == baseType);
    public static bool IsImplementerOfRawGeneric(Type type, Type baseType) => type.GetInterfaces().Any(known => Raw(known) == baseType);
    public static bool IsSubclassOrImplementerOfRawGeneric(Type type, Type baseType) =>
        IsSubclassOfRawGeneric(type, baseType) || IsImplementerOfRawGeneric(type, baseType);

    public static IEnumerable<Type> GetBaseClasses(Type? type)
    {
        while ((type = type?.BaseType) is not null) yield return type;
    }

    public static IEnumerable<Type> GetBaseTypes(Type type) => GetBaseClasses(type).Concat(type.GetInterfaces());

    static Type[] GenericArguments(IEnumerable<Type> levels, Func<Type, bool> wanted) =>
        levels.FirstOrDefault(wanted)?.GetGenericArguments() ?? [];

    public static Type[] FirstBaseGenArgs(Type type) => GenericArguments(GetBaseClasses(type), static level => level.IsGenericType);
    public static Type[] GetGenericArgsInThisOrAbove(Type type) =>
        GenericArguments(GetBaseClasses(type).Prepend(type), static level => level.IsGenericType);
    public static Type[] GetGenericArgsInRawParents(Type source, Type rawParentType) =>
        rawParentType.IsGenericTypeDefinition ? GenericArguments(GetBaseClasses(source), level => Raw(level) == rawParentType) : [];
    public static Type[] GetParentGenericArguments(Type type, Type parentDefinition) =>
        GetBaseClasses(type).First(level => level.IsGenericType && Raw(level) == parentDefinition).GetGenericArguments();
    public static Type? GetSqeuenceElementType(Type sequenceType) =>
        sequenceType.IsArray ? sequenceType.GetElementType() : GetListElementType(sequenceType);
    public static Type? GetListElementType(Type listType) => listType.GetProperty("Item")?.PropertyType;

    public static object ActivatorInstance(Type type) => Activator.CreateInstance(type)!;
    public static T ActivatorInstance<T>(Type type) => (T)ActivatorInstance(type);
    public static object? GetDefaultValue(Type t) => t.IsValueType ? RuntimeHelpers.GetUninitializedObject(t) : null;
    public static object? GetDefaultValueEmptyIfString(Type t) => t == typeof(string) ? "" : GetDefaultValue(t);
    public static ConstructorInfo? GetEmptyConstructor(Type type) => type.GetConstructor(Type.EmptyTypes);

    /// <summary>An empty one when its constructor fails.</summary>
    public static object NewObjectOfType(Type type)
    {
        try { return ActivatorInstance(type); }
        catch (Exception fault) when (fault is MemberAccessException or TargetInvocationException)
        {
            return RuntimeHelpers.GetUninitializedObject(type);
        }
    }

    static readonly Func<Type, string> _getNiceName = Memoize<Type, string>(Describe);
    public static Func<Type, string> getNiceName() => _getNiceName;

    /// <summary>As it would be written in code.</summary>
    public static string NiceName(Type type) => _getNiceName(type);

    static string Describe(Type type)
    {
        if (type.IsArray) return NiceName(type.GetElementType()!) + (type.GetArrayRank() == 1 ? "[]" : "[,]");
        if (Nullable.GetUnderlyingType(type) is { } optional) return NiceName(optional) + "?";
        string name = TypeNameGauntlet(type);
        if (type.IsGenericParameter || !type.IsGenericType) return type.IsNested ? $"{type.DeclaringType!.Name}.{name}" : name;
        return $"{type.Name.Split('`')[0]}<{string.Join(", ", type.GetGenericArguments().Select(NiceName))}>";
    }

    public static string TypeNameGauntlet(Type type) =>
        type == typeof(Entity) ? "EngineObject" : type.Name == "Object" ? "object"
            : TypeNameAlternatives.GetValueOrDefault(type.Name, type.Name);
}
