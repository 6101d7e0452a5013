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

    /// <summary>True if the type has the attribute <see cref="RootComponentAttribute"/>.</summary>
    public readonly bool IsRootComponent;

    ComponentCallbacks(Type type)
    {
        HasOnStart = Overrides(type, nameof(Component.OnStart));
        HasOnFrame = Overrides(type, nameof(Component.OnFrame));
        HasOnLateFrame = Overrides(type, nameof(Component.OnLateFrame));
        HasContactCallbacks = Overrides(type, nameof(Component.OnEnter))
            || Overrides(type, nameof(Component.OnStay))
            || Overrides(type, nameof(Component.OnExit));
        IsRootComponent = type.IsDefined(typeof(RootComponentAttribute), inherit: true);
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
/// Marks the game's root component. Its <c>OnFrame</c> runs before those of all other components. The game can't run
/// without it, so an exception in its <c>OnCreate</c> isn't caught, and ends the game.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class RootComponentAttribute : Attribute;
