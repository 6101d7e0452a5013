using System.Reflection;

namespace Engine;

/// Which calls a type of component has overridden, found out once.
sealed class Kind
{
    static readonly Dictionary<Type, Kind> Known = [];

    public readonly bool Starts, Frames, LateFrames, Contacts;

    /// The root of the game comes before everybody else, whenever it was made.
    public readonly bool GoesFirst;

    Kind(Type type)
    {
        Starts = Has(type, nameof(Component.OnStart));
        Frames = Has(type, nameof(Component.OnFrame));
        LateFrames = Has(type, nameof(Component.OnLateFrame));
        Contacts = Has(type, nameof(Component.OnEnter)) || Has(type, nameof(Component.OnStay)) || Has(type, nameof(Component.OnExit));
        GoesFirst = type.IsDefined(typeof(GoesFirstAttribute), inherit: true);
    }

    public static Kind Of(Type type)
    {
        if (!Known.TryGetValue(type, out var kind)) Known[type] = kind = new Kind(type);
        return kind;
    }

    /// A component may have other methods of that name, with other arguments.
    static bool Has(Type type, string call)
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var arguments = typeof(Component).GetMethod(call, any)!.GetParameters().Select(argument => argument.ParameterType);
        return type.GetMethod(call, any, [.. arguments])!.DeclaringType != typeof(Component);
    }
}

/// Its frame call comes before those of all other components.
[AttributeUsage(AttributeTargets.Class)]
public sealed class GoesFirstAttribute : Attribute;
