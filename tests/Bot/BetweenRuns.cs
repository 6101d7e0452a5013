using Tormalyn;

namespace Tests.Bot;

/// <summary>
/// What a hero does between two runs: he opens and collects what waits for him, and spends what he has as people do.
/// </summary>
static class BetweenRuns
{
    const int secondAccessory = 4;

    /// <summary>Whoever saves for a better sword spends no larger part of it on anything else.</summary>
    const int fun = 6;
    const float clearlyStronger = 1.1f, clearlyTougher = 1.08f;

    /// <summary>Who can't choose takes the next one that he is allowed to.</summary>
    static readonly int[] lessons =
    [
        SkillId.Combat, SkillId.HP, SkillId.Defender, SkillId.Sprints, SkillId.CombatII, SkillId.AdeptStudies, SkillId.MageStudies,
        SkillId.Mana, SkillId.Striking, SkillId.Agility, SkillId.BruteForce, SkillId.HPII, SkillId.CombatIII, SkillId.ManaII,
        SkillId.QuickCast, SkillId.Charge, SkillId.ChargeSpeed, SkillId.ShieldTraining, SkillId.ShieldBash, SkillId.HPIII,
        SkillId.ChargeCrit, SkillId.SpikeAura, SkillId.ThickSkin, SkillId.SecondWind, SkillId.Amplify, SkillId.ManaMiser
    ];

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public static void PrepareForNextRun(bool isBossNext)
    {
        Open();
        foreach (var quest in Hero.crusades.Where(quest => quest.status == CrusadeStatus.completed)) quest.RewardPlayer();
        Learn();
        Pack(isBossNext);
        GoShopping();
        Game.PlayerM.CacheStaticAttribs();
    }

    /// <summary>What was found goes into the places for chests, and what is ready is opened.</summary>
    static void Open()
    {
        if (Hero.freeChest is null) LootChestManager.NewFreeChest(isFirst: true);
        if (LootChestManager.CanOpenChest(Hero.freeChest) && LootChestManager.RewardPlayer(Hero.freeChest!))
            LootChestManager.NewFreeChest(isFirst: false);
        for (int i = 0; i < Hero.lootChests.Count; i++)
            if (LootChestManager.CanOpenChest(Hero.lootChests[i]) && LootChestManager.RewardPlayer(Hero.lootChests[i]!))
                LootChestManager.RemoveChestOfIndex(i);
        var bag = Game.CurPlayerInv.items!;
        for (int i = 0; i < bag.Count; i++)
            if (bag[i] is { } thing && Game.CurPlayerInv.HandleUse(thing)) bag[i] = null;
        TestHelper.ClosePopups();
    }

    static void Learn()
    {
        foreach (int id in lessons)
        {
            var skill = Game.SkillM.GetSkillById(id)!;
            while (Hero.skillPoints >= skill.cost && Game.SkillM.IsSkillUnlocked(skill) && !Game.SkillM.IsSkillMaxed(id))
            {
                int before = Hero.skillPoints;
                Game.SkillM.AcquiredSkill(skill);
                if (Hero.skillPoints == before) break;
            }
        }
    }

    /// <summary>
    /// Health, magic and something to throw: the best that he has or that costs little for him. For a boss he takes the
    /// good things along.
    /// </summary>
    static void Pack(bool bossIsNext)
    {
        int share = bossIsNext ? 50 : 100;
        int[][] shelves = [[27, 1, 0, 17], [28, 3, 2, 18], [23, 20, 25]];
        for (int place = 0; place < shelves.Length; place++)
        {
            int choice = Array.Find(shelves[place], id => Hero.ownedUseItems[id] > 1 || Price(id) * share <= Hero.currentGold);
            if (choice == ItemId.HPPotion && !shelves[place].Contains(0)) continue;
            Hero.curUseItems[place] = choice;
            while (Price(choice) * share <= Hero.currentGold
                && Game.UseItemM.BoughtItem(Game.UseItemM.GetItemById(choice)!, deductGold: true, 1)) { }
        }

        static float Price(int id) => Game.UseItemM.GetItemById(id)!.props[(int)E.ItemProps.cost];
    }

    /// <summary>
    /// Steel and cloth first, as long as something is clearly better; then trinkets, spells and a pet from what is
    /// left.
    /// </summary>
    static void GoShopping()
    {
        while (Improve(E.GearTypes.Weapon, Strength, clearlyStronger) || Improve(E.GearTypes.Armor, Toughness, clearlyTougher)) { }

        var trinket = Game.Data.gear.gearData
            .Where(row => row.gearType == E.GearTypes.Accessory && row.id != GearId.Memento && IsForSale(row, Hero.currentGold / fun))
            .MaxBy(row => row.cost);
        if (trinket is not null && trinket.cost > (Hero.curGear[secondAccessory]?.cost ?? 0)) Hero.curGear[secondAccessory] = Buy(trinket);

        Study();

        if (Game.KeyItemM.Owned(KeyItemId.Leash) && Hero.PetInfo.curPet <= 0
            && Game.Data.pets.petData.FirstOrDefault(pet => pet.CanBeBought() && pet.cost * fun < Hero.currentGold) is { } friend)
            Game.PetM.BuyPet(friend.id, removeGold: true);
    }

    /// <summary>Three spells that strike, one after the other a little better.</summary>
    static void Study()
    {
        const int share = 2;
        int[] wanted = [SpellId.MagicMissile, SpellId.Fireball, SpellId.Lightning];
        for (int place = 0; place < wanted.Length; place++)
        {
            var spell = Game.SpellM.GetSpellById(wanted[place])!;
            while (spell.CanBeBought() && spell.GetCost() * share < Hero.currentGold) Game.SpellM.AcquiredSpell(spell, deductGold: true);
            if (spell.GetIsOwned()) Hero.curSpells[place] = spell.id;
        }
    }

    static bool Improve(E.GearTypes type, Func<GearDef?, float> worth, float clearly)
    {
        if (Best(type, worth, Hero.currentGold) is not { } best || worth(best) < clearly * worth(Hero.curGear[(int)type])) return false;
        Hero.curGear[(int)type] = Buy(best);
        return true;
    }

    /// <summary>
    /// Some sword or armor that he might wear already is clearly better than his, and he has to save for it.
    /// </summary>
    public static bool HasUpgradeToSaveFor() =>
        Strength(Best(E.GearTypes.Weapon, Strength, int.MaxValue)) > clearlyStronger * Strength(Hero.curGear[(int)E.GearTypes.Weapon])
        || Toughness(Best(E.GearTypes.Armor, Toughness, int.MaxValue)) > clearlyTougher * Toughness(Hero.curGear[(int)E.GearTypes.Armor]);

    static GearDef? Best(E.GearTypes type, Func<GearDef?, float> worth, int gold) => Game.Data.gear.gearData
        .Where(row => row.gearType == type && row.attribsD.Count > 0
            && (row.GetIsOwned() && !GearManager.IsLegendary(row) || IsForSale(row, gold)))
        .MaxBy(worth);

    static bool IsForSale(GearDef row, int gold) =>
        row is { enabled: true, hiddenUntilOwned: false, costType: 0 } && row.CanBeBought() && row.cost <= gold;

    static GearDef Buy(GearDef row)
    {
        if (!row.GetIsOwned()) Game.GearM.BoughtGear(row, deductGold: true);
        return row;
    }

    static float Strength(GearDef? row) => Of(row, E.Attribs.Damage) / (2 * MathF.Max(Of(row, E.Attribs.AtkRate), 0.08f) + 0.1f);

    static float Toughness(GearDef? row) => (20 + 5 * Hero.level + Of(row, E.Attribs.MaxHP)) / (0.9f - Of(row, E.Attribs.Defense));

    static float Of(GearDef? row, E.Attribs attrib) => row is not null && row.TryGetValue(attrib, out float value) ? value : 0;
}
