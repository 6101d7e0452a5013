using System.Reflection;
using System.Reflection.Emit;
using Tormalyn;
using Label = Engine.Label;

namespace Tests.Screens;

/// <summary>
/// Finds labels that a screen looks up when it is created, but never uses after that. Such a screen usually fails to
/// show a text.
/// </summary>
public class UnusedLabelTests
{
    const BindingFlags allMembers = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance
        | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>Two labels that another component changes, and one that doesn't exist in the layout.</summary>
    static readonly string[] exceptions =
        ["CmpShopItemInfo.labelButton", "BundleUIRefs.buyLabel", "CmpHeader.labelQuestProgress"];

    [Fact]
    public void Screens_use_every_label_that_they_look_up()
    {
        // The code refers to the fields of generic types by other tokens.
        var types = typeof(HUD).Assembly.GetTypes().Where(type => !type.IsGenericType).ToArray();
        var readFields = types
            .SelectMany(type => type.GetMethods(allMembers).Concat<MethodBase>(type.GetConstructors(allMembers)))
            .SelectMany(FindReadFields)
            .ToHashSet();
        var unusedLabels =
            from field in types.SelectMany(type => type.GetFields(allMembers))
            where field.FieldType == typeof(Label) && !readFields.Contains(field.MetadataToken)
            select $"{field.DeclaringType!.Name}.{field.Name}";
        string problems = string.Join(", ", unusedLabels.Except(exceptions));
        Assert.True(problems == "", $"Show a text in these labels, or delete their fields: {problems}");
    }

    /// <summary>Returns the metadata tokens of the fields that a method reads.</summary>
    static IEnumerable<int> FindReadFields(MethodBase method)
    {
        byte[] code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (int i = 0; i < code.Length - sizeof(int); i++)
        {
            // Checking every byte is simpler than decoding the instructions. If a number looks like this instruction, the
            // test may overlook a label, but never reports one that is used.
            if (code[i] == OpCodes.Ldfld.Value || code[i] == OpCodes.Ldsfld.Value)
                yield return BitConverter.ToInt32(code, i + 1);
        }
    }
}
