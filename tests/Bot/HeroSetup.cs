using Tests.Balance;
using Tormalyn;

namespace Tests.Bot;

static class HeroSetup
{
    /// <summary>
    /// Replaces the current hero with a new one who has the skills, gear, items and spells that are typical of his
    /// level.
    /// </summary>
    public static void CreateHero(int level)
    {
        SaveDataManager.ClearPlayerData(PlayerManager.CurPlayerIndex);
        var hero = PlayerManager.CurPlayer;
        hero.level = level;
        hero.xp = 0;
        hero.sawTutorial = true;
        hero.currentGold = 1000;

        var typicalHero = new TypicalHero(new GearData(), new SkillData())
        {
            Level = level,
            Gold = 7.5f * level * level * level + 300,
        };
        typicalHero.BuyBetterGear();
        hero.curGear[(int)E.GearTypes.Weapon] = typicalHero.Weapon;
        hero.curGear[(int)E.GearTypes.Armor] = typicalHero.Armor;
        foreach (var (skill, points) in typicalHero.LearnedSkills) hero.ownedSkills[skill] = points;

        hero.curUseItems[0] = ItemId.HPPotion;
        hero.curUseItems[1] = ItemId.ManaPot;
        hero.curUseItems[2] = ItemId.Bomb;
        foreach (int item in hero.curUseItems) hero.ownedUseItems[item] = 5;
        hero.curSpells[0] = SpellId.IceNova;
        hero.ownedSpells[SpellId.IceNova] = 1 + level / 12;
    }
}
