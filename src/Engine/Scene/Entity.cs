using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>The base class of everything that can be destroyed: scene objects, transforms and components.</summary>
public abstract class Entity
{
    internal bool IsDestroyed;
}

public static class EntityExtensions
{
    /// <summary>
    /// Returns false if the entity is null or was destroyed. Use this in place of <c>entity != null</c>: a destroyed
    /// entity stays in the scene until the end of the frame, and other objects may still refer to it after that.
    /// </summary>
    public static bool Exists([NotNullWhen(true)] this Entity? entity) => entity is { IsDestroyed: false };
}
