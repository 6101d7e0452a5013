using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// Whatever can be destroyed: scene objects, their transforms and components.
public abstract class Entity
{
    internal bool IsDestroyed;
}

public static class EntityExtensions
{
    /// A destroyed object counts as none, at once and for everybody who still holds it.
    public static bool Exists([NotNullWhen(true)] this Entity? entity) => entity is { IsDestroyed: false };
}
