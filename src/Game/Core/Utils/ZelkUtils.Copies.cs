using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>Copies of whole records.</summary>
public static partial class ZelkUtils
{
    /// <summary>
    /// A record like this one that shares nothing with it that can change. What two of its fields share, the fields of
    /// the copy share too. Fields marked <c>NonSerialized</c> stay empty.
    /// </summary>
    public static T DeepCopy<T>(T original) => (T)Copy(original, new Dictionary<object, object>(ReferenceEqualityComparer.Instance))!;

    static object? Copy(object? original, Dictionary<object, object> known)
    {
        // Texts never change, and what lives in the scene is not part of a record.
        if (original is null or string or Delegate or Type or Entity || original.GetType().IsPrimitive) return original;
        if (known.TryGetValue(original, out var copy)) return copy;
        if (original is Array array)
        {
            var copies = (Array)array.Clone();
            known[original] = copies;
            if (array.Rank == 1 && !array.GetType().GetElementType()!.IsPrimitive)
                for (int i = 0; i < copies.Length; i++) copies.SetValue(Copy(array.GetValue(i), known), i);
            return copies;
        }
        known[original] = copy = RuntimeHelpers.GetUninitializedObject(original.GetType());
        foreach (var field in Fields(original.GetType())) field.SetValue(copy, Copy(field.GetValue(original), known));
        return copy;
    }

    static readonly Func<Type, FieldInfo[]> Fields = Memoize<Type, FieldInfo[]>(static type =>
    [
        .. GetBaseClasses(type).Prepend(type)
            .SelectMany(static level =>
                level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(static field => !field.IsDefined(typeof(NonSerializedAttribute), inherit: false)),
    ]);
}
