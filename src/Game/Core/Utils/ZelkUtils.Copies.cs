using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>Copies data objects.</summary>
public static partial class ZelkUtils
{
    /// <summary>
    /// All fields of a type, including inherited ones, without those marked <see cref="NonSerializedAttribute"/>.
    /// </summary>
    static readonly Func<Type, FieldInfo[]> getCopiedFields = Memoize<Type, FieldInfo[]>(static type =>
    [
        .. GetBaseClasses(type).Prepend(type)
            .SelectMany(static level =>
                level.GetFields(BindingFlags.DeclaredOnly
                    | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(static field => !field.IsDefined(typeof(NonSerializedAttribute), inherit: false)),
    ]);

    /// <summary>
    /// Returns an independent copy of an object and of everything that it refers to. If two fields refer to the same
    /// object, so do the fields of the copy. Fields marked <see cref="NonSerializedAttribute"/> have their default
    /// value in the copy.
    /// </summary>
    public static T DeepCopy<T>(T original) =>
        (T)Copy(original, new Dictionary<object, object>(ReferenceEqualityComparer.Instance))!;

    /// <param name="copies">Copies of all objects that have been copied so far. The keys are the originals.</param>
    static object? Copy(object? original, Dictionary<object, object> copies)
    {
        // Values that never change and objects of the scene are shared instead of copied.
        if (original is null or string or Delegate or Type or Entity || original.GetType().IsPrimitive) return original;

        if (copies.TryGetValue(original, out var copy)) return copy;
        if (original is Array array) return CopyArray(array, copies);

        copy = RuntimeHelpers.GetUninitializedObject(original.GetType());
        copies[original] = copy;
        foreach (var field in getCopiedFields(original.GetType()))
        {
            field.SetValue(copy, Copy(field.GetValue(original), copies));
        }

        return copy;
    }

    static Array CopyArray(Array original, Dictionary<object, object> copies)
    {
        var copy = (Array)original.Clone();
        copies[original] = copy;

        bool hasPrimitiveElements = original.GetType().GetElementType()!.IsPrimitive;
        if (original.Rank == 1 && !hasPrimitiveElements)
        {
            for (int i = 0; i < copy.Length; i++) copy.SetValue(Copy(original.GetValue(i), copies), i);
        }
        return copy;
    }
}
