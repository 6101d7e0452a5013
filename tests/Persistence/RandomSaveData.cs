/*
 * Fills the public fields of a save with random values by reflection, so that a test can notice
 * fields that get lost. FillFields visits the fields of an object, and Something creates a value
 * for each type, calling FillFields again for the game's own classes. The fixed seed repeats the
 * same sequence of random numbers.
 */
using System.Collections;
using System.Reflection;
using Tormalyn;

namespace Tests.Persistence;

/// <summary>Heroes at the end of a long life: something is in every field.</summary>
static class RandomSaveData
{
    public static void Fill(GameSaveData save)
    {
        var random = new Random(1);
        // ToArray takes the references before the filling. Something builds new collections
        // instead of changing old ones, so these keep the original play times.
        var times = save.Players.Select(hero => hero.statsOverall).ToArray();
        FillFields(save, random, 0);
        for (int i = 0; i < times.Length; i++) save.Players[i].statsOverall = times[i];
    }

    static object FillFields(object record, Random random, int depth)
    {
        foreach (var field in record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
            field.SetValue(record, Something(field.FieldType, field.GetValue(record), random, depth + 1));
        return record;
    }

    static object? Something(Type type, object? old, Random random, int depth)
    {
        if (type == typeof(int)) return random.Next(int.MaxValue);
        if (type == typeof(float)) return random.NextSingle() * 1000;
        if (type == typeof(bool)) return random.Next(2) == 0;
        if (type == typeof(string)) return "Vëll " + random.Next();
        if (type.IsEnum) return Enum.GetValues(type).GetValue(random.Next(Enum.GetValues(type).Length));
        if (type.IsArray && type.GetArrayRank() == 1)
        {
            var entry = type.GetElementType()!;
            // Keeps the length of an array that has entries, since code may index it by an enum.
            // Null or empty arrays get 8 entries.
            var array = Array.CreateInstance(entry, old is Array { Length: > 0 } known ? known.Length : 8);
            for (int i = 0; i < array.Length; i++) array.SetValue(Something(entry, null, random, depth), i);
            return array;
        }
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var entry = type.GetGenericArguments()[0];
            var list = (IList)Activator.CreateInstance(type)!;
            int count = old is IList { Count: > 0 } known ? known.Count : 8;
            for (int i = 0; i < count; i++) list.Add(Something(entry, null, random, depth));
            return list;
        }
        bool isOurs = type.Assembly == typeof(PlayerDef).Assembly && type.GetConstructor([]) is not null;
        // The depth limit ends the recursion for types that contain themselves. Beyond it, and for
        // unsupported types, the old value stays.
        return isOurs && depth < 6 ? FillFields(old ?? Activator.CreateInstance(type)!, random, depth) : old;
    }
}
