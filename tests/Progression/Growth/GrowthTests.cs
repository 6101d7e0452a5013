/*
 * Checks the systems that make the hero stronger between runs: key items, pets with their charms,
 * skills and collection bonuses. Most tests write levels, points or currencies into Hero, call the
 * manager of the system on Game and compare the changed state or the resulting attribute value.
 * Expected prices and values are often read from the game data, so these tests follow a change of
 * balancing, while the tables with fixed numbers do not. For key items and charms, status 1 means
 * switched on and 2 means owned but switched off.
 */
using Tormalyn;

namespace Tests.Progression;

/// <summary>Tests of key items, pets, skills and collection bonuses.</summary>
public class GrowthTests : BetweenRunsTestBase
{
    [Fact]
    public void Found_key_item_opens_a_popup_that_pauses_the_game()
    {
        // The clock must be running first, or the pause asserted below would prove nothing.
        Game.Clock.Resume();
        Game.KeyItemM.AddKeyItemLevel(KeyItemId.Leash, removeCurrency: false);
        Assert.Equal((1, 1, true), (Game.KeyItemM.GetKeyItemStatus(KeyItemId.Leash),
            Game.KeyItemM.GetKeyItemLevel(KeyItemId.Leash), Game.Clock.isPaused));
        Game.PopupM.RemoveActivePopup();
        Assert.False(Game.Clock.isPaused);
    }

    [Fact]
    public void Key_item_that_is_switched_off_has_no_effect_but_is_still_owned()
    {
        var item = Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet];
        int attrib = (int)E.Attribs.Luck;
        // Gives the item a known effect, so that 0 can only mean that it is switched off.
        item.attribs[attrib] = 5;
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicWallet] = 2;
        Assert.Equal((0, true, 1), (Game.KeyItemM.GetAttribValue(E.Attribs.Luck),
            Game.KeyItemM.Owned(KeyItemId.EpicWallet), Game.KeyItemM.GetKeyItemsCollected()[0]));
        // Gaining a level also makes the item work again, so its 5 luck now counts.
        Game.KeyItemM.AddKeyItemLevel(KeyItemId.EpicWallet, removeCurrency: false);
        Assert.Equal(5, Game.KeyItemM.GetAttribValue(E.Attribs.Luck));
        Assert.Equal(item.values[^1], Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet, returnMaxValue: true));
    }

    [Fact]
    public void Key_item_upgrades_cost_their_defined_price_and_nothing_at_the_maximum_level()
    {
        var wallet = Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet];
        Hero.currentGold = 10_000_000;
        Hero.currencyEpicCoins = 100_000;
        int GetBalance() => wallet.costType == 1 ? Hero.currencyEpicCoins : Hero.currentGold;
        // The values include one for level 0, so N values allow N - 1 paid upgrades. With 5
        // values, passes 0 to 3 cost costLevels[0] to costLevels[3], and passes 4 to 6 run at the
        // maximum and must be free.
        for (int level = 0; level < wallet.values.Length + 2; level++)
        {
            int balanceBefore = GetBalance();
            int cost = level < wallet.values.Length - 1 ? wallet.costLevels[level] : 0;
            Game.KeyItemM.AddKeyItemLevel(KeyItemId.EpicWallet, removeCurrency: true);
            Assert.Equal(cost, balanceBefore - GetBalance());
        }
        Assert.True(wallet.GetIsMaxLevel());
    }

    [Fact]
    public void Pet_gains_experience_only_up_to_its_next_level()
    {
        (int Level, int OldXp, int AddedXp, int NewXp)[] cases =
            [(2, 140, 50, 150), (2, 100, 20, 120), (6, 30, 50, 30), (0, 0, 50, 0)];
        // Level 2 needs 150 points, so 140 + 50 stops at 150, while 100 + 20 fits. A pet at level
        // 6, the highest, or at level 0, not owned yet, gains nothing.
        foreach (var (level, oldXp, addedXp, newXp) in cases)
        {
            Hero.PetInfo.curPet = PetId.Dragon;
            Hero.PetInfo.petLevels[PetId.Dragon] = level;
            Hero.PetInfo.petXP[PetId.Dragon] = oldXp;
            Game.PetM.AddXP(addedXp, -1);
            Assert.Equal((level, newXp), (level, Hero.PetInfo.petXP[PetId.Dragon]));
        }
    }

    [Fact]
    public void Bought_pet_is_equipped_and_its_upgrades_cost_Pet_Orbs()
    {
        Hero.PetInfo.petOrbs = 200;
        // Leftover experience, which buying the pet must set back to 0.
        Hero.PetInfo.petXP[PetId.Bear] = 9;
        Game.PetM.BuyPet(PetId.Bear, removeGold: false);
        Assert.Equal((PetId.Bear, 1, 0),
            (Hero.PetInfo.curPet, Hero.PetInfo.petLevels[PetId.Bear], Hero.PetInfo.petXP[PetId.Bear]));
        // The steps cost 5, 10, 20, 40 and 75 orbs and lead from level 1 to 6. The sixth call
        // finds the pet at its maximum and takes nothing.
        int[] remainingOrbs = [195, 185, 165, 125, 50, 50];
        foreach (int orbs in remainingOrbs)
        {
            Game.PetM.AddPetLevel(PetId.Bear, removeOrbs: true);
            Assert.Equal(orbs, Hero.PetInfo.petOrbs);
        }
        Assert.Equal((6, 0), (Hero.PetInfo.petLevels[PetId.Bear], Game.PetM.GetXPNeeded(PetId.Bear)));
    }

    [Fact]
    public void Pet_charm_has_an_effect_only_while_it_is_switched_on()
    {
        // The charm has to change value 0, or switching it on would make no visible difference.
        var pet = Game.Data.pets.petData.First(pet => pet.charmIds.Any(ChangesFirstValue));
        var charm = Game.Data.petCharms.petCharmData[pet.charmIds.First(ChangesFirstValue)];
        // A pet at level 0 gives no value, so the level is set before the charm is tried.
        Assert.Equal(0, Game.PetM.GetPetValue(pet.id, 0));
        Hero.PetInfo.petLevels[pet.id] = 1;
        float valueWithoutCharm = Game.PetM.GetPetValue(pet.id, 0);
        Game.PetM.SetPetCharmStatus(charm.id, 2);
        Assert.Equal(valueWithoutCharm, Game.PetM.GetPetValue(pet.id, 0));
        Game.PetM.SetPetCharmStatus(charm.id, 1);
        Assert.Equal(valueWithoutCharm + charm.values[0], Game.PetM.GetPetValue(pet.id, 0), 0.001f);

        // Negative ids mark entries without a charm and must be ruled out before the array is
        // indexed.
        static bool ChangesFirstValue(int charmId) =>
            charmId >= 0 && Game.Data.petCharms.petCharmData[charmId].values[0] != 0;
    }

    /// <summary>
    /// The points fit 3 for each level after the first plus the bonus points: level 10 gives 9 * 3
    /// = 27. The price fits 100 gold for each point already spent: 27 - 4 unspent = 23, so 2300.
    /// </summary>
    [Theory]
    [InlineData(10, 0, 4, 2300, 27), InlineData(1, 0, 0, 0, 0), InlineData(1, 2, 0, 200, 2)]
    public void Resetting_skills_returns_all_points_and_empties_all_spell_and_item_slots_but_the_first(
        int level, int bonusPoints, int unspentPoints, int price, int points)
    {
        Hero.level = level;
        Hero.skillPointsBonus = bonusPoints;
        Hero.skillPoints = unspentPoints;
        Hero.curSpells = [SpellId.MagicMissile, SpellId.Recover, SpellId.Fireball];
        Hero.curUseItems = [ItemId.Elixir, ItemId.GrindStone, ItemId.ArmorPolish];
        Assert.Equal(price, Game.SkillM.GetRespecCost());
        Game.SkillM.RespecSkills(-1, all: true);
        Assert.Equal(points, Hero.skillPoints);
        // The first three numbers are the spell slots and the last three the item slots; -1 marks
        // an emptied slot.
        Assert.Equal([1, -1, -1, 4, -1, -1], [.. Hero.curSpells, .. Hero.curUseItems]);
    }

    [Fact]
    public void Skill_points_from_a_bundle_are_kept_when_the_hero_resets_his_skills()
    {
        BundleManager.RewardPlayer(new BundleDef { skillPoints = 5 });
        Assert.Equal(0, Game.SkillM.GetRespecCost());
        // A reset works out the points anew, so the 5 from the bundle survive only if they are
        // also recorded as a bonus and not just as unspent points.
        Game.SkillM.RespecSkills(-1, all: true);
        Assert.Equal(5, Hero.skillPoints);
    }

    [Fact]
    public void Skill_cannot_be_raised_above_its_maximum()
    {
        var skill = Game.Data.skills.skillData[SkillId.HP];
        // Without skill points the call must change nothing.
        Game.SkillM.AcquiredSkill(skill);
        Assert.Equal(0, Hero.ownedSkills[SkillId.HP]);
        Hero.skillPoints = 100;
        // Runs once more than the maximum; the extra attempt must neither raise the skill nor take
        // a point.
        for (int i = 0; i <= skill.GetPropsMaxPoints(); i++) Game.SkillM.AcquiredSkill(skill);
        Assert.Equal((skill.GetPropsMaxPoints(), 100 - skill.GetPropsMaxPoints()),
            (Hero.ownedSkills[SkillId.HP], Hero.skillPoints));
        Assert.False(Game.SkillM.CheckIfSkillsExceeed());
        // Goes past the limit directly, because AcquiredSkill refuses to.
        Hero.ownedSkills[SkillId.HP]++;
        Assert.True(Game.SkillM.CheckIfSkillsExceeed());
    }

    [Fact]
    public void Locked_skill_shows_the_level_or_skill_that_it_requires()
    {
        var requiredSkill = Game.Data.skills.skillData[SkillId.HP];
        // The required skill is given as index 0, which must be the same skill as SkillId.HP for
        // the messages below to match.
        var skill = new SkillDef { id = 1, reqLevel = 5, skillsReq = [0] };
        Hero.level = 3;
        // Both requirements are unmet here, and the level is reported first. The skill is named
        // only once the level is reached.
        Assert.Equal("lv. 5", Game.SkillM.GetSkillReq(skill));
        Hero.level = 5;
        Assert.Equal($"'{requiredSkill.name}' skill", Game.SkillM.GetSkillReq(skill));
        Assert.False(Game.SkillM.IsSkillUnlocked(skill));
        Hero.ownedSkills[SkillId.HP] = requiredSkill.GetPropsMaxPoints();
        Assert.Equal("", Game.SkillM.GetSkillReq(skill));
        Assert.True(Game.SkillM.IsSkillUnlocked(skill));
    }

    [Theory]
    [InlineData(E.PlayerBonuses.Gear, 4, 0), InlineData(E.PlayerBonuses.Gear, 19, 1), InlineData(E.PlayerBonuses.Gear, 20, 2),
        InlineData(E.PlayerBonuses.Gear, 78, 4)]
    [InlineData(E.PlayerBonuses.Spells, 6, 3), InlineData(E.PlayerBonuses.Spells, 14, 4), InlineData(E.PlayerBonuses.Logins, 7, 4),
        InlineData(E.PlayerBonuses.Logins, -1, 0)]
    public void Collection_bonus_grows_with_progress_but_requires_its_key_item(
        E.PlayerBonuses bonus, int progress, int level)
    {
        int gearCount = bonus == E.PlayerBonuses.Gear ? progress : 0;
        int spellCount = bonus == E.PlayerBonuses.Spells ? progress : 0;
        // Overwrites each entry, so that gear or spells owned from the start do not add to the
        // count.
        for (int id = 0; id < Hero.ownedGear.Count; id++) Hero.ownedGear[id] = id < gearCount;
        for (int id = 0; id < Hero.ownedSpells.Count; id++) Hero.ownedSpells[id] = id < spellCount ? 10 : 0;
        Hero.LoginInfo.LoginStreak = progress;
        // Without the key item the status is 0, however much has been collected.
        Assert.Equal(0, Game.BonusM.GetBonusStatus(bonus));
        Hero.KeyItemInfo.keyItemLevels[Game.BonusM.GetBonusDef(bonus).requireKeyItem] = 1;
        Assert.Equal(level, Game.BonusM.GetBonusStatus(bonus));
        // The attribute value is read after the status has been cached, so the cache has to be
        // refreshed once the key item and the progress are set.
        Game.BonusM.CacheBonusStatus();
        var definition = Game.BonusM.GetBonusDef(bonus);
        // The first index selects the attribute and the second the bonus level. Level 0 gives
        // nothing, so the table is not read for it.
        float expectedValue = level == 0 ? 0 : definition.attribValues[0, level];
        Assert.Equal(expectedValue, Game.BonusM.GetAttribValue(definition.attribs[0]), 0.001f);
    }
}
