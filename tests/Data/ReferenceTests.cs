/*
 * Follows the ids in the data tables to the rows that they refer to. All tables are loaded once
 * into Tables, and the tests look up what a prize, an achievement or a lock names, using the id as
 * an index. An id outside a table therefore fails with an exception, and one that points to a
 * wrong row is found by comparing names, ids or order. Whoever inserts or moves a row has to adapt
 * the ids that refer to it.
 */
using Tormalyn;

namespace Tests.Data;

/// What one table names must be in the other.
public class ReferenceTests : Stage
{
    static readonly DataManager Tables = new();

    /// <summary>
    /// Prizes of other types have no row with a name, so they return null and their description
    /// isn't compared.
    /// </summary>
    static string? NameOf(PrizeDef prize) => prize.prizeType switch
    {
        PrizeTypes.Item => Tables.useItems.useItemData[(int)prize.prizeValue].name,
        PrizeTypes.Gear => Tables.gear.gearData[(int)prize.prizeValue].name,
        PrizeTypes.KeyItem => Tables.keyItems.keyItemData[(int)prize.prizeValue].name,
        PrizeTypes.Pet => Tables.pets.petData[(int)prize.prizeValue].name,
        _ => null,
    };

    [Fact]
    public void Prizes_are_in_their_places_and_give_what_they_say()
    {
        for (int i = 0; i < Tables.prizeData.data.Length; i++)
        {
            var prize = Tables.prizeData.data[i];
            Assert.Equal(i, prize.id);
            // One word of the name is enough, and only its first five letters: for "Captain's
            // Sabre" the description must contain "Capta" or "Sabre". Upper and lower case matter.
            if (NameOf(prize) is { } name) Assert.True(IsSaid(prize.desc, name), $"{i} says {prize.desc} and gives {name}");
            // A single piece needs no number in its description.
            if (prize.quantity > 1) Assert.Contains(prize.quantity.ToString(), prize.desc);
        }

        // Some have older names, without an apostrophe or with another word. One word begins the same.
        static bool IsSaid(string text, string name) => name.Replace("'", "").Split(' ').Any(word => text.Replace("'", "").Contains(word[..Math.Min(5, word.Length)]));
    }

    [Fact]
    public void Achievements_ask_for_and_give_what_there_is()
    {
        foreach (var deed in Tables.achievements.achievementData)
        {
            // The lookup is the actual test, as it throws if there is no such row. An achievement
            // for defeating enemies may have a negative id, which names no particular enemy. It
            // then returns itself, like goals without a table, and passes the null check.
            object? asked = ((AchievementData.Goal)deed.GetGoalType(), deed.GetGoalID()) switch
            {
                (AchievementData.Goal.Defeat or AchievementData.Goal.DefeatAsHero, >= 0 and var id) => Tables.battleObjects.battleObjectData[id],
                (AchievementData.Goal.UseThis, var id) => Tables.useItems.useItemData[id],
                (AchievementData.Goal.WinPrize, var id) => Tables.prizeData.data[id],
                _ => deed,
            };
            object? given = ((AchievementData.Gift)deed.GetRewardType(), deed.GetRewardID()) switch
            {
                (AchievementData.Gift.Item, var id) => Tables.useItems.useItemData[id],
                (AchievementData.Gift.Unlock, var id) => Tables.specialUnlocks.data[id],
                (AchievementData.Gift.KeyItem, var id) => Tables.keyItems.keyItemData[id],
                _ => deed,
            };
            Assert.NotNull(asked);
            Assert.NotNull(given);
        }
    }

    [Fact]
    public void Every_lock_has_one_key_and_something_behind_it()
    {
        // Collects the unlocks that achievements give and those that are prizes. Duplicates are
        // kept on purpose: an unlock that can be gained in two ways appears twice and makes the
        // lists differ, as does one that can't be gained. The rows must be sorted by id, since
        // only the keys are sorted here.
        var keys = Tables.achievements.achievementData.Where(deed => deed.GetRewardType() == (int)AchievementData.Gift.Unlock).Select(deed => deed.GetRewardID())
            .Concat(Tables.prizeData.data.Where(prize => prize.prizeType == PrizeTypes.SpecialUnlock).Select(prize => (int)prize.prizeValue));
        Assert.Equal(Tables.specialUnlocks.data.Select(row => row.id), keys.Order());

        BaseItemDef[] things = [.. Tables.gear.gearData, .. Tables.spells.spellData, .. Tables.useItems.useItemData, .. Tables.pets.petData];
        // Several things may share a lock, so duplicates are removed here. A negative id means
        // that a thing has no lock.
        Assert.Equal(Tables.specialUnlocks.data.Select(row => row.id), things.Select(thing => thing.specialUnlockID).Where(id => id >= 0).Distinct().Order());
    }

    /// <summary>
    /// Fixes the rows 2 and 6 by name, so that a shift in the table is noticed.
    /// </summary>
    [Fact]
    public void Rules_that_name_a_key_item_mean_the_right_one() =>
        Assert.Equal(("Epic Key", "Ancient Grimoire"), (Tables.keyItems.keyItemData[2].name, Tables.keyItems.keyItemData[6].name));

    [Fact]
    public void Sounds_are_in_their_places()
    {
        // Must come before the first access to Data, which isn't part of Tables.
        SoundData.Init();
        foreach (var sound in Enum.GetValues<E.SoundList>())
        {
            Assert.Equal(sound, SoundData.Data[(int)sound].sound);
            Assert.Equal(sound is E.SoundList.None or E.SoundList.EnemyDamage, SoundData.Data[(int)sound].path == "");
        }
        // Needs one row for each track, in the order of the enum's values.
        Assert.Equal(Enum.GetValues<E.MusicList>(), Tables.music.musicData.Select(row => row.musicTrack));
    }
}
