using Tormalyn;

namespace Tests.Data;

/// <summary>The long tables keep plain numbers in their rows, so a name could come to stand for another row.</summary>
public class IdConstantTests
{
    public static TheoryData<Type> Sets => [.. rowNames.Keys];

    static readonly Dictionary<Type, Func<int, string>> rowNames = new()
    {
        [typeof(AchievementId)] = id => new AchievementData().achievementData[id].name,
        [typeof(GearId)] = id => new GearData().gearData[id].name,
        [typeof(PerkId)] = id => new PerkData().data[id].name,
        [typeof(SkillId)] = id => new SkillData().skillData[id].name,
    };

    [Theory, MemberData(nameof(Sets))]
    public void A_name_stands_for_the_row_that_is_called_so(Type set) => Assert.All(set.GetFields(), id =>
        Assert.Equal(id.Name, string.Concat(rowNames[set]((int)id.GetRawConstantValue()!).Where(char.IsLetterOrDigit)), ignoreCase: true));
}
