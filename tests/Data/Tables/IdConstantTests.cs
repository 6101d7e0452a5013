using Tormalyn;

namespace Tests.Data;

/// <summary>
/// Checks the constants for ids of table rows. The tables have plain numbers as ids, so the compiler doesn't notice if
/// a constant refers to the wrong row.
/// </summary>
public class IdConstantTests
{
    public static TheoryData<Type> IdClasses => [.. rowNames.Keys];

    static readonly Dictionary<Type, Func<int, string>> rowNames = new()
    {
        [typeof(AchievementId)] = id => new AchievementData().achievementData[id].name,
        [typeof(GearId)] = id => new GearData().gearData[id].name,
        [typeof(PerkId)] = id => new PerkData().data[id].name,
        [typeof(SkillId)] = id => new SkillData().skillData[id].name,
    };

    [Theory, MemberData(nameof(IdClasses))]
    public void Id_constant_has_the_name_of_its_table_row(Type idClass) => Assert.All(idClass.GetFields(), constant =>
    {
        int id = (int)constant.GetRawConstantValue()!;
        string rowName = string.Concat(rowNames[idClass](id).Where(char.IsLetterOrDigit));
        Assert.Equal(constant.Name, rowName, ignoreCase: true);
    });
}
