using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>Finds types, describes them and creates objects of them.</summary>
public static partial class ZelkUtils
{
    /// <summary>Assemblies whose names start with one of these strings don't belong to the game.</summary>
    static readonly string[] IgnoredAssemblies =
        ["System", "Microsoft", "mscorlib", "netstandard", "xunit", "testhost"];

    static readonly Dictionary<string, string> TypeNameAlternatives = new()
    {
        ["Single"] = "float", ["Int32"] = "int", ["String"] = "string", ["Boolean"] = "bool",
        ["Single[]"] = "float[]", ["Int32[]"] = "int[]", ["String[]"] = "string[]", ["Boolean[]"] = "bool[]",
    };

    public static IEnumerable<Type> GetAllTypes() =>
        AppDomain.CurrentDomain.GetAssemblies().SelectMany(static assembly => assembly.GetTypes());

    public static Assembly GetEngineModule() => typeof(Entity).Assembly;
    public static Type[] GetEngineTypes() => GetEngineModule().GetTypes();
    public static Type[] GetAllEngineTypes() => GetEngineTypes();

    public static Type[] GetAllEngineTypesOf(Type type) => [.. GetEngineTypes().Where(type.IsAssignableFrom)];
    public static Type[] GetAllEngineTypesOf<T>() => GetAllEngineTypesOf(typeof(T));
    public static Type[] GetAllUserTypesOf(Type type) => [.. CachedGetRuntimeTypes().Where(type.IsAssignableFrom)];
    public static Type[] GetAllUserTypesOf<T>() => GetAllUserTypesOf(typeof(T));
    public static Type[] GetAllTypesOf(Type wantedType) =>
        [.. GetAllUserTypesOf(wantedType), .. GetAllEngineTypesOf(wantedType)];
    public static Type[] GetAllTypesOf<T>() => GetAllTypesOf(typeof(T));

    /// <summary>
    /// Returns all types of the game: those that don't belong to .NET, the engine or a development tool. The result is
    /// cached.
    /// </summary>
    public static readonly Func<Type[]> CachedGetRuntimeTypes = Memoize<Type[]>(static () =>
    [
        .. AppDomain.CurrentDomain.GetAssemblies()
            .Where(static assembly => assembly != GetEngineModule() && !IsIgnored(assembly.GetName().Name!))
            .SelectMany(static assembly => assembly.GetTypes()),
    ]);

    static bool IsIgnored(string assemblyName) =>
        assemblyName.Contains("Dbg") || assemblyName.Contains("Editor")
        || IgnoredAssemblies.Any(assemblyName.StartsWith);

    /// <summary>Returns the types in an assembly that derive from or implement <paramref name="type"/>.</summary>
    public static IEnumerable<Type> GetChildren(Type type, Assembly from, bool directlyUnder = false) =>
        Disinclude(from.GetTypes(), type)
            .Where(child => IsA(child, type) && (!directlyUnder || child.BaseType == type));
    public static IEnumerable<Type> GetChildren(Type type, bool directlyUnder = false) =>
        GetChildren(type, type.Assembly, directlyUnder);
    public static IEnumerable<Type> GetConcreteChildren(Type type, Assembly from, bool directlyUnder = false) =>
        GetChildren(type, from, directlyUnder).Where(static child => !child.IsAbstract);
    public static IEnumerable<Type> GetConcreteChildren(Type type, bool directlyUnder = false) =>
        GetConcreteChildren(type, type.Assembly, directlyUnder);

    /// <summary>
    /// Loads assemblies and returns their types that derive from <paramref name="type"/>. For safety, only assemblies
    /// in the folder of the game are loaded.
    /// </summary>
    public static Type[] GetConcreteChildren(Type type, string[] dlls) =>
        [.. dlls.SelectMany(dll => GetConcreteChildren(type, LoadFromGameFolder(dll)))];

    static Assembly LoadFromGameFolder(string dll)
    {
        string gameFolder = Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory);
        string path = Path.GetFullPath(dll, AppContext.BaseDirectory);
        if (Path.GetDirectoryName(path) != gameFolder)
        {
            throw new UnauthorizedAccessException($"{dll} does not belong to the game.");
        }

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

    /// <summary>Returns the definition of a generic type, such as List&lt;T&gt; for List&lt;int&gt;.</summary>
    static Type GetDefinition(Type type) => type.IsGenericType ? type.GetGenericTypeDefinition() : type;

    public static bool IsSubclassOfRawGeneric(Type toCheck, Type baseType) =>
        GetBaseClasses(toCheck).Prepend(toCheck)
            .Any(level => level != typeof(object) && GetDefinition(level) == baseType);
    public static bool IsImplementerOfRawGeneric(Type type, Type baseType) =>
        type.GetInterfaces().Any(implemented => GetDefinition(implemented) == baseType);
    public static bool IsSubclassOrImplementerOfRawGeneric(Type type, Type baseType) =>
        IsSubclassOfRawGeneric(type, baseType) || IsImplementerOfRawGeneric(type, baseType);

    /// <summary>Returns the base class of a type, the base class of that class, and so on.</summary>
    public static IEnumerable<Type> GetBaseClasses(Type? type)
    {
        for (var baseClass = type?.BaseType; baseClass is not null; baseClass = baseClass.BaseType)
        {
            yield return baseClass;
        }
    }

    public static IEnumerable<Type> GetBaseTypes(Type type) => GetBaseClasses(type).Concat(type.GetInterfaces());

    /// <summary>Returns the generic arguments of the first base class that has any.</summary>
    public static Type[] FirstBaseGenArgs(Type type) =>
        GetArgumentsOfFirst(GetBaseClasses(type), static level => level.IsGenericType);

    /// <summary>
    /// Returns the generic arguments of the type itself or, if it has none, of its first base class that has any.
    /// </summary>
    public static Type[] GetGenericArgsInThisOrAbove(Type type) =>
        GetArgumentsOfFirst(GetBaseClasses(type).Prepend(type), static level => level.IsGenericType);

    public static Type[] GetGenericArgsInRawParents(Type source, Type rawParentType)
    {
        if (!rawParentType.IsGenericTypeDefinition) return [];
        return GetArgumentsOfFirst(GetBaseClasses(source), level => GetDefinition(level) == rawParentType);
    }

    static Type[] GetArgumentsOfFirst(IEnumerable<Type> levels, Func<Type, bool> predicate) =>
        levels.FirstOrDefault(predicate)?.GetGenericArguments() ?? [];

    public static Type[] GetParentGenericArguments(Type type, Type parentDefinition) =>
        GetBaseClasses(type)
            .First(level => level.IsGenericType && GetDefinition(level) == parentDefinition)
            .GetGenericArguments();

    public static Type? GetSqeuenceElementType(Type sequenceType) =>
        sequenceType.IsArray ? sequenceType.GetElementType() : GetListElementType(sequenceType);
    public static Type? GetListElementType(Type listType) => listType.GetProperty("Item")?.PropertyType;

    public static object ActivatorInstance(Type type) => Activator.CreateInstance(type)!;
    public static T ActivatorInstance<T>(Type type) => (T)ActivatorInstance(type);
    public static object? GetDefaultValue(Type t) => t.IsValueType ? RuntimeHelpers.GetUninitializedObject(t) : null;
    public static object? GetDefaultValueEmptyIfString(Type t) => t == typeof(string) ? "" : GetDefaultValue(t);
    public static ConstructorInfo? GetEmptyConstructor(Type type) => type.GetConstructor(Type.EmptyTypes);

    /// <summary>
    /// Creates an object of a type. If its constructor is missing or throws an exception, all fields of the object have
    /// their default values.
    /// </summary>
    public static object NewObjectOfType(Type type)
    {
        try
        {
            return ActivatorInstance(type);
        }
        catch (Exception exception) when (exception is MemberAccessException or TargetInvocationException)
        {
            return RuntimeHelpers.GetUninitializedObject(type);
        }
    }

    static readonly Func<Type, string> _getNiceName = Memoize<Type, string>(GetNameInCode);
    public static Func<Type, string> getNiceName() => _getNiceName;

    /// <summary>
    /// Returns the name of a type as it is written in code, such as "Dictionary&lt;string, int?&gt;".
    /// </summary>
    public static string NiceName(Type type) => _getNiceName(type);

    static string GetNameInCode(Type type)
    {
        if (type.IsArray) return NiceName(type.GetElementType()!) + (type.GetArrayRank() == 1 ? "[]" : "[,]");
        if (Nullable.GetUnderlyingType(type) is { } underlyingType) return NiceName(underlyingType) + "?";

        if (type.IsGenericType && !type.IsGenericParameter)
        {
            string nameWithoutArgumentCount = type.Name.Split('`')[0];
            return $"{nameWithoutArgumentCount}<{string.Join(", ", type.GetGenericArguments().Select(NiceName))}>";
        }

        string name = TypeNameGauntlet(type);
        return type.IsNested ? $"{type.DeclaringType!.Name}.{name}" : name;
    }

    /// <summary>
    /// Returns the name of a type without its generic arguments. Basic types have their C# names, such as "int" for Int32.
    /// </summary>
    public static string TypeNameGauntlet(Type type)
    {
        if (type == typeof(Entity)) return "EngineObject";
        if (type.Name == "Object") return "object";
        return TypeNameAlternatives.GetValueOrDefault(type.Name, type.Name);
    }
}
