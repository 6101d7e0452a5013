/*
 * Overwrites the current hero's progress, equipment and currencies with fixed values or with
 * maximums from the game data, then saves him. TestButton calls Execute on a click, and only in
 * debug mode. Loops over definitions use their ids as indexes into the hero's collections, while
 * Fill handles lists that get one value throughout.
 */
namespace Tormalyn;

/// <summary>Gives the hero everything in the game, at its highest level.</summary>
public sealed class ButtonMaxAll : TestButton
{
    /// <summary>
    /// The maximum for skill points and experience. Older saved games store larger numbers only approximately.
    /// </summary>
    const int maxPoints = 1 << 24;

    const int gold = 10000000;
    const int heroLevel = 100;
    const int itemCount = 9999;
    const int petLevel = 6;

    protected override void Execute()
    {
        var hero = Game.CurPlayer;
        foreach (var skill in Game.Data.skills.skillData)
        {
            hero.ownedSkills[skill.id] = skill.GetPropsMaxPoints();
        }
        Fill(hero.KeyItemInfo.keyItems, 1);
        hero.skillPoints = maxPoints;
        hero.xp = maxPoints;
        hero.level = heroLevel;

        foreach (var gear in Game.Data.gear.gearData)
        {
            if (gear.legendaryLevelCount != 0) hero.legendaryGearLevels[gear.id] = GearManager.maxLegendaryLevel;
            hero.ownedGear[gear.id] = true;
        }
        foreach (var spell in Game.Data.spells.spellData) hero.ownedSpells[spell.id] = spell.maxLevel;
        foreach (var achievement in Game.Data.achievements.achievementData)
        {
            // Set to 0 first, so that Reward starts from 0 even for an achievement rewarded
            // earlier.
            hero.achievementRewarded[achievement.id] = 0;
            Game.AchievementM.Reward(achievement);
        }

        Fill(hero.ownedUseItems, itemCount);
        Fill(hero.PetInfo.petLevels, petLevel);
        Fill(hero.PetInfo.petCharms, 1);
        Fill(hero.MapInfo.prizesCollected, 1);
        // Assigned after the achievement loop, so both balances end at exactly this amount
        // whatever Reward did to them.
        hero.currentGold = gold;
        hero.currencyEpicCoins = gold;
        SaveDataManager.SavePlayerData();
    }

    /// <summary>
    /// Overwrites the existing entries without changing the length, so an empty list stays empty.
    /// </summary>
    static void Fill(List<int> list, int value)
    {
        for (int i = 0; i < list.Count; i++) list[i] = value;
    }
}
