using Tormalyn;

namespace Tests.Bot;

/// <summary>
/// Prepares the hero for the next run as most players would: opens chests, collects rewards, learns skills and buys
/// items, gear, spells and a pet.
/// </summary>
static class BetweenRuns
{
    const int secondAccessorySlot = 4;

    /// <summary>
    /// The hero buys accessories and pets only if he has this many times their price, since he saves for better weapons
    /// and armor.
    /// </summary>
    const int savingsFactor = 6;

    /// <summary>The hero only buys a weapon or armor that is better than his own by at least this factor.</summary>
    const float minWeaponImprovement = 1.1f;
    const float minArmorImprovement = 1.08f;

    /// <summary>The order in which the hero learns skills. He skips those that aren't available yet.</summary>
    static readonly int[] skillOrder =
    [
        SkillId.Combat, SkillId.HP, SkillId.Defender, SkillId.Sprints, SkillId.CombatII, SkillId.AdeptStudies,
        SkillId.MageStudies, SkillId.Mana, SkillId.Striking, SkillId.Agility, SkillId.BruteForce, SkillId.HPII,
        SkillId.CombatIII, SkillId.ManaII, SkillId.QuickCast, SkillId.Charge, SkillId.ChargeSpeed,
        SkillId.ShieldTraining, SkillId.ShieldBash, SkillId.HPIII, SkillId.ChargeCrit, SkillId.SpikeAura,
        SkillId.ThickSkin, SkillId.SecondWind, SkillId.Amplify, SkillId.ManaMiser,
    ];

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public static void PrepareForNextRun(bool isBossNext)
    {
        OpenChests();
        foreach (var quest in Hero.crusades)
        {
            if (quest.status == CrusadeStatus.completed) quest.RewardPlayer();
        }
        LearnSkills();
        BuyItems(isBossNext);
        BuyGear();
        LearnSpells();
        BuyPet();
        Game.PlayerM.CacheStaticAttribs();
    }

    /// <summary>
    /// Returns true if there is a clearly better weapon or armor that is worth saving up for, even if the hero can't
    /// afford it yet.
    /// </summary>
    public static bool HasUpgradeToSaveFor()
    {
        var weapon = Hero.curGear[(int)E.GearTypes.Weapon];
        var armor = Hero.curGear[(int)E.GearTypes.Armor];
        var bestWeapon = FindBestGear(E.GearTypes.Weapon, GetStrength, gold: int.MaxValue);
        if (GetStrength(bestWeapon) > minWeaponImprovement * GetStrength(weapon)) return true;

        var bestArmor = FindBestGear(E.GearTypes.Armor, GetToughness, gold: int.MaxValue);
        return GetToughness(bestArmor) > minArmorImprovement * GetToughness(armor);
    }

    /// <summary>Opens all chests that are ready, and everything in the bag that contains a reward.</summary>
    static void OpenChests()
    {
        if (Hero.freeChest is null) LootChestManager.NewFreeChest(isFirst: true);
        if (TryOpen(Hero.freeChest)) LootChestManager.NewFreeChest(isFirst: false);
        for (int i = 0; i < Hero.lootChests.Count; i++)
        {
            if (TryOpen(Hero.lootChests[i])) LootChestManager.RemoveChestOfIndex(i);
        }

        var inventory = Game.CurPlayerInv;
        for (int i = 0; i < inventory.items!.Count; i++)
        {
            if (inventory.items[i] is { } item && inventory.HandleUse(item)) inventory.items[i] = null;
        }
        TestHelper.ClosePopups();
    }

    static bool TryOpen(LootChest? chest) =>
        LootChestManager.CanOpenChest(chest) && LootChestManager.RewardPlayer(chest!);

    static void LearnSkills()
    {
        foreach (int id in skillOrder)
        {
            var skill = Game.SkillM.GetSkillById(id)!;
            while (Hero.skillPoints >= skill.cost)
            {
                bool canLearn = Game.SkillM.IsSkillUnlocked(skill) && !Game.SkillM.IsSkillMaxed(id);
                if (!canLearn) break;

                int previousPoints = Hero.skillPoints;
                Game.SkillM.AcquiredSkill(skill);
                bool hasLearned = Hero.skillPoints != previousPoints;
                if (!hasLearned) break;
            }
        }
    }

    /// <summary>
    /// Puts the best health potion, mana potion and bomb into the item slots that the hero owns or that he can easily
    /// afford. Before a boss, he spends more.
    /// </summary>
    static void BuyItems(bool isBossNext)
    {
        int[][] itemsBySlot =
        [
            [ItemId.KnightsDraught, ItemId.WarriorsDrink, ItemId.HPPotion, ItemId.HPVial],
            [ItemId.WarlocksTonic, ItemId.MagesJuice, ItemId.ManaPot, ItemId.ManaVial],
            [ItemId.MegaBomb, ItemId.Bomb, ItemId.Snowball],
        ];
        int goldPerPrice = isBossNext ? 50 : 100;
        for (int slot = 0; slot < itemsBySlot.Length; slot++)
        {
            // If there is no such item, `Find` returns 0. This is also the id of the health potion, which only belongs
            // in the first slot.
            int[] items = itemsBySlot[slot];
            int item = Array.Find(items, id => Hero.ownedUseItems[id] > 1 || IsCheap(id));
            if (!items.Contains(item)) continue;

            Hero.curUseItems[slot] = item;
            var itemDef = Game.UseItemM.GetItemById(item)!;
            while (IsCheap(item))
            {
                bool hasBought = Game.UseItemM.BoughtItem(itemDef, deductGold: true, 1);
                if (!hasBought) break;
            }
        }

        bool IsCheap(int id)
        {
            float price = Game.UseItemM.GetItemById(id)!.props[(int)E.ItemProps.cost];
            return price * goldPerPrice <= Hero.currentGold;
        }
    }

    /// <summary>
    /// Buys better weapons and armor as long as the hero can afford them, and then an accessory.
    /// </summary>
    static void BuyGear()
    {
        while (TryImprove(E.GearTypes.Weapon, GetStrength, minWeaponImprovement)
            || TryImprove(E.GearTypes.Armor, GetToughness, minArmorImprovement))
        {
        }

        int maxPrice = Hero.currentGold / savingsFactor;
        var accessory = Game.Data.gear.gearData
            .Where(gear => gear.gearType == E.GearTypes.Accessory && gear.id != GearId.Memento)
            .Where(gear => IsForSale(gear, maxPrice))
            .MaxBy(gear => gear.cost);
        int equippedCost = Hero.curGear[secondAccessorySlot]?.cost ?? 0;
        if (accessory is not null && accessory.cost > equippedCost) Equip(accessory, secondAccessorySlot);
    }

    /// <summary>
    /// Learns and improves three attack spells, as long as each level costs less than half of the gold.
    /// </summary>
    static void LearnSpells()
    {
        int[] spells = [SpellId.MagicMissile, SpellId.Fireball, SpellId.Lightning];
        for (int slot = 0; slot < spells.Length; slot++)
        {
            var spell = Game.SpellM.GetSpellById(spells[slot])!;
            while (spell.CanBeBought() && spell.GetCost() * 2 < Hero.currentGold)
            {
                Game.SpellM.AcquiredSpell(spell, deductGold: true);
            }
            if (spell.GetIsOwned()) Hero.curSpells[slot] = spell.id;
        }
    }

    static void BuyPet()
    {
        bool canHavePet = Game.KeyItemM.Owned(KeyItemId.Leash) && Hero.PetInfo.curPet <= 0;
        if (!canHavePet) return;

        var pet = Game.Data.pets.petData
            .FirstOrDefault(pet => pet.CanBeBought() && pet.cost * savingsFactor < Hero.currentGold);
        if (pet is not null) Game.PetM.BuyPet(pet.id, removeGold: true);
    }

    /// <summary>Equips better gear if the hero can afford it. Returns false if there is none.</summary>
    static bool TryImprove(E.GearTypes type, Func<GearDef?, float> getValue, float minImprovement)
    {
        var equipped = Hero.curGear[(int)type];
        if (FindBestGear(type, getValue, Hero.currentGold) is not { } best) return false;
        if (getValue(best) < minImprovement * getValue(equipped)) return false;

        Equip(best, (int)type);
        return true;
    }

    /// <summary>Returns the best gear that the hero owns or can buy for an amount of gold.</summary>
    static GearDef? FindBestGear(E.GearTypes type, Func<GearDef?, float> getValue, int gold)
    {
        return Game.Data.gear.gearData
            .Where(gear => gear.gearType == type && gear.attribsD.Count > 0 && IsAvailable(gear))
            .MaxBy(getValue);

        bool IsAvailable(GearDef gear) =>
            gear.GetIsOwned() && !GearManager.IsLegendary(gear) || IsForSale(gear, gold);
    }

    static bool IsForSale(GearDef gear, int maxPrice)
    {
        bool isInShop = gear is { enabled: true, hiddenUntilOwned: false, costType: 0 };
        return isInShop && gear.CanBeBought() && gear.cost <= maxPrice;
    }

    static void Equip(GearDef gear, int slot)
    {
        if (!gear.GetIsOwned()) Game.GearM.BoughtGear(gear, deductGold: true);
        Hero.curGear[slot] = gear;
    }

    /// <summary>Returns the approximate damage per second of a weapon.</summary>
    static float GetStrength(GearDef? weapon)
    {
        float secondsPerAttack = 2 * MathF.Max(GetAttribute(weapon, E.Attribs.AtkRate), 0.08f) + 0.1f;
        return GetAttribute(weapon, E.Attribs.Damage) / secondsPerAttack;
    }

    /// <summary>Returns approximately how much damage the hero can take with an armor.</summary>
    static float GetToughness(GearDef? armor)
    {
        float health = 20 + 5 * Hero.level + GetAttribute(armor, E.Attribs.MaxHP);
        return health / (0.9f - GetAttribute(armor, E.Attribs.Defense));
    }

    static float GetAttribute(GearDef? gear, E.Attribs attribute) =>
        gear is not null && gear.TryGetValue(attribute, out float value) ? value : 0;
}
