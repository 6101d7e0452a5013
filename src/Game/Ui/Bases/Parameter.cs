namespace Tormalyn;

/// <summary>
/// A value that is passed to a panel when the panel is opened: up to three numbers, or one object of any type.
/// </summary>
public readonly struct Parameter
{
    /// <summary>The value of numbers that were not set.</summary>
    public const int Uninitialized = -10000;

    public readonly float x = Uninitialized;
    public readonly float y = Uninitialized;
    public readonly float z = Uninitialized;
    public readonly object? RawValue;

    public Parameter(int v) => x = v;
    public Parameter(float v) => x = v;
    public Parameter(bool v) => x = v ? 1 : 0;
    public Parameter(object? v) => RawValue = v;

    public Parameter(Vector3 v)
    {
        x = v.X;
        y = v.Y;
        z = v.Z;
    }

    public static implicit operator Parameter(int v) => new(v);
    public static implicit operator Parameter(float v) => new(v);
    public static implicit operator Parameter(bool v) => new(v);
    public static implicit operator Parameter(Vector3 v) => new(v);
    public static implicit operator Parameter(string? v) => new((object?)v);
    public static implicit operator Parameter(Type? v) => new((object?)v);
    public static implicit operator Parameter(Entity? v) => new((object?)v);

    public static implicit operator Vector3(Parameter p) => new(p.x, p.y, p.z);
    public static implicit operator bool(Parameter p) => p.x > 0 || p.RawValue is not null;
    public static implicit operator float(Parameter p) => p.x;
    public static implicit operator int(Parameter p) => (int)p.x;
    public static implicit operator string?(Parameter p) => p.Cast<string>();
    public static implicit operator Type?(Parameter p) => p.Cast<Type>();
    public static implicit operator Entity?(Parameter p) => p.Cast<Entity>();
    public static implicit operator Transform?(Parameter p) => p.Cast<Transform>();
    public static implicit operator SceneObject?(Parameter p) => p.Cast<SceneObject>();

    public T? Cast<T>() where T : class => RawValue as T;

    public static bool operator ==(Parameter p, int v) => (int)p.x == v;
    public static bool operator !=(Parameter p, int v) => !(p == v);
    public static bool operator ==(Parameter p, float v) => p.x == v;
    public static bool operator !=(Parameter p, float v) => !(p == v);
    public static bool operator ==(Parameter p, string? v) => p.Cast<string>() == v;
    public static bool operator !=(Parameter p, string? v) => !(p == v);
    public static bool operator ==(Parameter p, Type? v) => p.Cast<Type>() == v;
    public static bool operator !=(Parameter p, Type? v) => !(p == v);

    /// <summary>
    /// Compares only the numbers that are set in the other value. So a parameter with three numbers equals one with
    /// only the first number, but not the other way round.
    /// </summary>
    public override bool Equals(object? obj)
    {
        if (obj is not Parameter other) return false;
        if (other.RawValue is not null) return ReferenceEquals(RawValue, other.RawValue);

        if (x != other.x) return false;
        if (other.y == Uninitialized) return true;
        if (y != other.y) return false;

        return other.z == Uninitialized || z == other.z;
    }

    public override int GetHashCode()
    {
        if (RawValue is not null) return RawValue.GetHashCode();
        if (y == Uninitialized) return x.GetHashCode();
        if (z == Uninitialized) return ZelkUtils.CombineHashCodes(x, y);

        return ZelkUtils.CombineHashCodes(x, y, z);
    }

    public override string ToString() => RawValue?.ToString() ?? Invariant.Format(x);
}
