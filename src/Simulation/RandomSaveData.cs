using System.Collections;
using System.Reflection;
using Tormalyn;

namespace Simulation;

/// <summary>Fills a save with random values, so that it is as large as after years of playing.</summary>
static class RandomSaveData
{
    const int defaultCount = 8, maxDepth = 6;

    /// <summary>
    /// Gives all fields random values, except for the heroes' statistics. These contain the running time, which decides
    /// which save is newer.
    /// </summary>
    public static void Fill(GameSaveData save)
    {
        var random = new Random(1);
        var statistics = save.Players.Select(hero => hero.statsOverall).ToArray();
        FillFields(save, random, depth: 0);
        for (int i = 0; i < statistics.Length; i++) save.Players[i].statsOverall = statistics[i];
    }

    public static void Fill(SettingsDef settings) => FillFields(settings, new Random(1), depth: 0);

    static object FillFields(object instance, Random random, int depth)
    {
        foreach (var field in instance.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            object? value = CreateValue(field.FieldType, field.GetValue(instance), random, depth + 1);
            field.SetValue(instance, value);
        }
        return instance;
    }

    /// <summary>
    /// Creates a random value. Arrays and lists get the same number of elements as the current value.
    /// </summary>
    static object? CreateValue(Type type, object? currentValue, Random random, int depth)
    {
        if (type == typeof(int)) return random.Next(int.MaxValue);
        if (type == typeof(float)) return random.NextSingle() * 1000;
        if (type == typeof(bool)) return currentValue is not true;
        if (type == typeof(string)) return "Vëll " + random.Next();
        if (type.IsEnum) return Enum.GetValues(type).GetValue(random.Next(Enum.GetValues(type).Length));

        if (type.IsArray && type.GetArrayRank() == 1)
        {
            var elementType = type.GetElementType()!;
            int length = currentValue is Array { Length: > 0 } currentArray ? currentArray.Length : defaultCount;
            var array = Array.CreateInstance(elementType, length);
            for (int i = 0; i < length; i++) array.SetValue(CreateValue(elementType, null, random, depth), i);
            return array;
        }

        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var itemType = type.GetGenericArguments()[0];
            var list = (IList)Activator.CreateInstance(type)!;
            int count = currentValue is IList { Count: > 0 } currentList ? currentList.Count : defaultCount;
            for (int i = 0; i < count; i++) list.Add(CreateValue(itemType, null, random, depth));
            return list;
        }

        bool isGameClass = type.Assembly == typeof(PlayerDef).Assembly && type.GetConstructor([]) is not null;
        if (!isGameClass || depth >= maxDepth) return currentValue;

        return FillFields(currentValue ?? Activator.CreateInstance(type)!, random, depth);
    }
}
