using Tormalyn;

namespace Tests.Progression;

/// <summary>Key items, pets, skills and collections.</summary>
public class GrowthTests : BetweenRunsTestBase
{
    [Fact]
    public void A_find_stops_the_game_until_it_was_read()
    {
        Game.Clock.Resume();
        Game.KeyItemM.AddKeyItemLevel(KeyItemId.Leash, removeCurrency: false);
        Assert.Equal((1, 1, true), (Game.KeyItemM.GetKeyItemStatus(KeyItemId.Leash),
            Game.KeyItemM.GetKeyItemLevel(KeyItemId.Leash), Game.Clock.isPaused));
        Game.PopupM.RemoveActivePopup();
        Assert.False(Game.Clock.isPaused);
    }

    [Fact]
    public void What_is_switched_off_is_owned_but_does_nothing()
    {
        var item = Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet];
        int attrib = (int)E.Attribs.Luck;
        item.attribs[attrib] = 5;
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicWallet] = 2;
        Assert.Equal((0, true, 1), (Game.KeyItemM.GetAttribValue(E.Attribs.Luck), Game.KeyItemM.Owned(KeyItemId.EpicWallet),
            Game.KeyItemM.GetKeyItemsCollected()[0]));
        Game.KeyItemM.AddKeyItemLevel(KeyItemId.EpicWallet, removeCurrency: false);
        Assert.Equal(5, Game.KeyItemM.GetAttribValue(E.Attribs.Luck));
        Assert.Equal(item.values[^1], Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet, returnMaxValue: true));
    }

    [Fact]
    public void A_level_of_a_key_item_costs_what_its_table_says_and_the_last_one_is_the_last()
    {
        var wallet = Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet];
        (Hero.currentGold, Hero.currencyEpicCoins) = (10_000_000, 100_000);
        int Purse() => wallet.costType == 1 ? Hero.currencyEpicCoins : Hero.currentGold;
        for (int level = 0; level < wallet.values.Length + 2; level++)
        {
            int before = Purse(), cost = level < wallet.values.Length - 1 ? wallet.costLevels[level] : 0;
            Game.KeyItemM.AddKeyItemLevel(KeyItemId.EpicWallet, removeCurrency: true);
            Assert.Equal(cost, before - Purse());
        }
        Assert.True(wallet.GetIsMaxLevel());
    }

    [Fact]
    public void A_pet_learns_up_to_its_next_level()
    {
        foreach (var (level, had, gains, has) in ((int, int, int, int)[])[(2, 140, 50, 150),
            (2, 100, 20, 120), (6, 30, 50, 30), (0, 0, 50, 0)])
        {
            (Hero.PetInfo.curPet, Hero.PetInfo.petLevels[PetId.Dragon], Hero.PetInfo.petXP[PetId.Dragon]) = (PetId.Dragon, level, had);
            Game.PetM.AddXP(gains, -1);
            Assert.Equal((level, has), (level, Hero.PetInfo.petXP[PetId.Dragon]));
        }
    }

    [Fact]
    public void A_pet_that_is_bought_comes_along_and_learns_for_orbs()
    {
        (Hero.PetInfo.petOrbs, Hero.PetInfo.petXP[PetId.Bear]) = (200, 9);
        Game.PetM.BuyPet(PetId.Bear, removeGold: false);
        Assert.Equal((PetId.Bear, 1, 0),
            (Hero.PetInfo.curPet, Hero.PetInfo.petLevels[PetId.Bear], Hero.PetInfo.petXP[PetId.Bear]));
        int[] left = [195, 185, 165, 125, 50, 50];
        foreach (int orbs in left)
        {
            Game.PetM.AddPetLevel(PetId.Bear, removeOrbs: true);
            Assert.Equal(orbs, Hero.PetInfo.petOrbs);
        }
        Assert.Equal((6, 0), (Hero.PetInfo.petLevels[PetId.Bear], Game.PetM.GetXPNeeded(PetId.Bear)));
    }

    [Fact]
    public void A_charm_counts_only_while_it_is_on()
    {
        var pet = Game.Data.pets.petData.First(pet =>
            pet.charmIds.Any(id => id >= 0 && Game.Data.petCharms.petCharmData[id].values[0] != 0));
        var charm = Game.Data.petCharms.petCharmData[pet.charmIds.First(id =>
            id >= 0 && Game.Data.petCharms.petCharmData[id].values[0] != 0)];
        Assert.Equal(0, Game.PetM.GetPetValue(pet.id, 0));
        Hero.PetInfo.petLevels[pet.id] = 1;
        float own = Game.PetM.GetPetValue(pet.id, 0);
        Game.PetM.SetPetCharmStatus(charm.id, 2);
        Assert.Equal(own, Game.PetM.GetPetValue(pet.id, 0));
        Game.PetM.SetPetCharmStatus(charm.id, 1);
        Assert.Equal(own + charm.values[0], Game.PetM.GetPetValue(pet.id, 0), 0.001f);
    }

    [Theory]
    [InlineData(10, 0, 4, 2300, 27), InlineData(1, 0, 0, 0, 0), InlineData(1, 2, 0, 200, 2)]
    public void Skill_points_can_be_taken_back(int level, int bonus, int unspent, int price, int points)
    {
        (Hero.level, Hero.skillPointsBonus, Hero.skillPoints) = (level, bonus, unspent);
        (Hero.curSpells, Hero.curUseItems) =
            ([SpellId.MagicMissile, SpellId.Recover, SpellId.Fireball], [ItemId.Elixir, ItemId.GrindStone, ItemId.ArmorPolish]);
        Assert.Equal(price, Game.SkillM.GetRespecCost());
        Game.SkillM.RespecSkills(-1, all: true);
        Assert.Equal(points, Hero.skillPoints);
        Assert.Equal([1, -1, -1, 4, -1, -1], [.. Hero.curSpells, .. Hero.curUseItems]);
    }

    [Fact]
    public void A_skill_takes_points_until_it_is_full()
    {
        var skill = Game.Data.skills.skillData[SkillId.HP];
        Game.SkillM.AcquiredSkill(skill);
        Assert.Equal(0, Hero.ownedSkills[SkillId.HP]);
        Hero.skillPoints = 100;
        for (int i = 0; i <= skill.GetPropsMaxPoints(); i++) Game.SkillM.AcquiredSkill(skill);
        Assert.Equal((skill.GetPropsMaxPoints(), 100 - skill.GetPropsMaxPoints()),
            (Hero.ownedSkills[SkillId.HP], Hero.skillPoints));
        Assert.False(Game.SkillM.CheckIfSkillsExceeed());
        Hero.ownedSkills[SkillId.HP]++;
        Assert.True(Game.SkillM.CheckIfSkillsExceeed());
    }

    [Fact]
    public void A_lock_names_the_level_first_and_then_the_skill()
    {
        var first = Game.Data.skills.skillData[SkillId.HP];
        var skill = new SkillDef { id = 1, reqLevel = 5, skillsReq = [0] };
        Hero.level = 3;
        Assert.Equal("lv. 5", Game.SkillM.GetSkillReq(skill));
        Hero.level = 5;
        Assert.Equal($"'{first.name}' skill", Game.SkillM.GetSkillReq(skill));
        Assert.False(Game.SkillM.IsSkillUnlocked(skill));
        Hero.ownedSkills[SkillId.HP] = first.GetPropsMaxPoints();
        Assert.Equal("", Game.SkillM.GetSkillReq(skill));
        Assert.True(Game.SkillM.IsSkillUnlocked(skill));
    }

    [Theory]
    [InlineData(E.PlayerBonuses.Gear, 4, 0), InlineData(E.PlayerBonuses.Gear, 19, 1), InlineData(E.PlayerBonuses.Gear, 20, 2),
        InlineData(E.PlayerBonuses.Gear, 78, 4)]
    [InlineData(E.PlayerBonuses.Spells, 6, 3), InlineData(E.PlayerBonuses.Spells, 14, 4), InlineData(E.PlayerBonuses.Logins, 7, 4),
        InlineData(E.PlayerBonuses.Logins, -1, 0)]
    public void Collections_have_steps_and_need_their_key_item(E.PlayerBonuses bonus, int has, int step)
    {
        for (int id = 0; id < Hero.ownedGear.Count; id++) Hero.ownedGear[id] = bonus == E.PlayerBonuses.Gear && id < has;
        for (int id = 0; id < Hero.ownedSpells.Count; id++) Hero.ownedSpells[id] = bonus == E.PlayerBonuses.Spells && id < has ? 10 : 0;
        Hero.LoginInfo.LoginStreak = has;
        Assert.Equal(0, Game.BonusM.GetBonusStatus(bonus));
        Hero.KeyItemInfo.keyItemLevels[Game.BonusM.GetBonusDef(bonus).requireKeyItem] = 1;
        Assert.Equal(step, Game.BonusM.GetBonusStatus(bonus));
        Game.BonusM.CacheBonusStatus();
        var row = Game.BonusM.GetBonusDef(bonus);
        Assert.Equal(step == 0 ? 0 : row.attribValues[0, step], Game.BonusM.GetAttribValue(row.attribs[0]), 0.001f);
    }
}
