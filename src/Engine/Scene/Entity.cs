using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// The base class of everything that can be destroyed: scene objects, transforms and components.
public abstract class Entity
{
    internal bool IsDestroyed;
}

public static class EntityExtensions
{
    /// Returns false if the entity is null or was destroyed. Use this in place of `entity != null`: a destroyed entity
    /// stays in the scene until the end of the frame, and other objects may still refer to it after that.
    public static bool Exists([NotNullWhen(true)] this Entity? entity) => entity is { IsDestroyed: false };
}
