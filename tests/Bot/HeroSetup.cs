using Tests.Balance;
using Tormalyn;

namespace Tests.Bot;

/// <summary>
/// Heroes as they come to a place: with the level, the lessons, the gear and the drinks that they can afford by then.
/// </summary>
static class HeroSetup
{
    /// <summary>A new hero in the place of the last one.</summary>
    public static void CreateHero(int level)
    {
        SaveDataManager.ClearPlayerData(PlayerManager.CurPlayerIndex);
        var hero = PlayerManager.CurPlayer;
        var typical = new TypicalHero(new GearData(), new SkillData()) { Level = level, Gold = 7.5f * level * level * level + 300 };
        typical.BuyBetterGear();
        (hero.level, hero.xp) = (level, 0);
        (hero.sawTutorial, hero.currentGold) = (true, 1000);
        hero.curGear[(int)E.GearTypes.Weapon] = typical.Weapon;
        hero.curGear[(int)E.GearTypes.Armor] = typical.Armor;
        foreach (var (skill, points) in typical.LearnedSkills) hero.ownedSkills[skill] = points;
        (hero.curUseItems[0], hero.curUseItems[1], hero.curUseItems[2]) = (ItemId.HPPotion, ItemId.ManaPot, ItemId.Bomb);
        foreach (int item in hero.curUseItems) hero.ownedUseItems[item] = 5;
        hero.curSpells[0] = SpellId.IceNova;
        hero.ownedSpells[SpellId.IceNova] = 1 + level / 12;
    }
}
