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

    static bool Has(Type type, string call) =>
        type.GetMethod(call, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}

/// Its frame call comes before those of all other components.
[AttributeUsage(AttributeTargets.Class)]
public sealed class GoesFirstAttribute : Attribute;
