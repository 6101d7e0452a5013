using System.Reflection;

namespace Engine;

/// <summary>
/// Stores which callbacks a component type overrides, so that the engine can skip the others. There is one instance for
/// each type.
/// </summary>
sealed class ComponentCallbacks
{
    static readonly Dictionary<Type, ComponentCallbacks> cache = [];

    public readonly bool HasOnStart;
    public readonly bool HasOnFrame;
    public readonly bool HasOnLateFrame;
    public readonly bool HasContactCallbacks;

    /// <summary>True if the type has the attribute <see cref="RunsFirst"/>.</summary>
    public readonly bool RunsFirst;

    ComponentCallbacks(Type type)
    {
        HasOnStart = Overrides(type, nameof(Component.OnStart));
        HasOnFrame = Overrides(type, nameof(Component.OnFrame));
        HasOnLateFrame = Overrides(type, nameof(Component.OnLateFrame));
        HasContactCallbacks = Overrides(type, nameof(Component.OnEnter))
            || Overrides(type, nameof(Component.OnStay))
            || Overrides(type, nameof(Component.OnExit));
        RunsFirst = type.IsDefined(typeof(RunsFirstAttribute), inherit: true);
    }

    public static ComponentCallbacks GetFor(Type type)
    {
        if (!cache.TryGetValue(type, out var callbacks))
        {
            callbacks = new ComponentCallbacks(type);
            cache[type] = callbacks;
        }
        return callbacks;
    }

    static bool Overrides(Type type, string methodName)
    {
        const BindingFlags anyInstanceMethod = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // Search by parameter types too, since a component can have other methods with the name of a callback.
        var parameterTypes = typeof(Component).GetMethod(methodName, anyInstanceMethod)!
            .GetParameters().Select(parameter => parameter.ParameterType);
        var method = type.GetMethod(methodName, anyInstanceMethod, [.. parameterTypes])!;
        return method.DeclaringType != typeof(Component);
    }
}

/// <summary>
/// Makes the <c>OnFrame</c> of a component run before those of all other components. Meant for the game's root
/// component.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RunsFirstAttribute : Attribute;
