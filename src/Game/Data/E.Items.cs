namespace Tormalyn;

/// <summary>Enums for gear, items, spells, pets and the hero's attributes.</summary>
public static partial class E
{
    /// <summary>The types of items in the shops. <see cref="Item"/> means a use item, such as a potion.</summary>
    public enum ShopItemTypes { Gear, Item, Spell, KeyItem, Pet, COUNT }

    /// <summary>
    /// The types of gear. Also used as indexes of the hero's gear slots, where <see cref="None"/> is the second
    /// accessory.
    /// </summary>
    public enum GearTypes { Weapon, NOTUSED, Armor, Accessory, None }

    public enum GearSubType { None, Sword, Dagger, Knife, Axe, Staff, Wand, Hammer }

    /// <summary>The indexes of the properties of a use item.</summary>
    public enum ItemProps { lootLevel, cost, cooldown, value, duration }

    public enum UseItemType { restore, support, offensive }

    public enum UseItemRestoreType { stamina, magic, both, statusAilment }

    /// <summary>The type of effect that a use item has.</summary>
    public enum UseType { Item, Spell, BattleEffect }

    /// <summary>The source of an effect's values.</summary>
    public enum BattleEffectValues { Item, Spell, Custom }

    public enum SpellMaterials { Fire, Ice, Lightning, Holy, Physical, None }

    /// <summary>Bonuses for large collections and for logging in every day.</summary>
    public enum PlayerBonuses { Gear, Spells, Logins }

    /// <summary>Groups of buttons during a run. All buttons in a group share a cooldown.</summary>
    public enum PlayerHUDActions { Item, Spell, Pet, Tool }

    /// <summary>The ids of the legendary gear from the daily dungeon.</summary>
    public enum SpecialItems
    {
        RaptorTalon = 120, CatsEyeBand, DragoonCasque, BlessedVestments, GhostKnightsSabre, HydrasFang, StaffOfWither,
        BladeOfSagas, KnifeOfFates, ReckoningWand,
    }

    /// <summary>The ids of prizes that a dungeon can contain.</summary>
    public enum OtherPrizes
    {
        TwoxWarlocksTonic = 260, TwoxWarriorsDrink, FiveXThrowingAxes, Elixir, SkillPointPotion, FiveKGold,
        FifteenKGold, FiveHundredEpicCoins, TwoHundredEpicCoins, TenPetOrbs, FifteenPetOrbs, TenChallengeTickets,
        FiveChallengeTickets, Megalixir, TwoLightningScroll, ThreeBombBrigade, TwoDoomSkull, FourMagicalApple,
        FivePetTreat, TwoKnightsSoulShard, FiveHolyBomb,
    }

    /// <summary>
    /// The contents of chests and drop tables. The values below 1000 are ids of use items. Each other type of reward
    /// has its own range of 1000 values. Drop tables contain these names as texts.
    /// </summary>
    public enum LootItemTypes
    {
        None = -1, HPPotion, WarriorsDrink, ManaPot, MagesJuice, Elixir, SmokeBomb = 8, StarChunk = 11, Antidote = 16,
        HPVial, ManaVial, Shuriken, Bomb, MagicalApple = 22, MegaBomb, Snowball = 25, PetTreat, KnightsDraught,
        WarlocksTonic, MagicMissileScroll = 31, BarrierScroll, MagicTicket, ThrowingAxes, RecoverScroll, FireballScroll,
        Megalixir = 40, LightningScroll, EnchantScroll, BombBrigade = 44, KnightsSoulShard, DaggerFan = 48,
        WaterSkin = 61, SunStone = 63,
        RuneCommon = 1000, RuneEpic, RandUseItem, RandTimedBuff, GuarenteedRandLegendary, RandLegendary,
        LootChestTier1 = 2000, LootChestTier2, LootChestTier3,
        GiftPiece = 3000,
        Gold500 = 4000, Gold1000, Gold1750, Gold2500, Gold3500, Gold5000, Gold250, Gold2000, Gold3000, Gold4000,
        Epic25 = 5000, Epic50, Epic75, Epic150, Epic300, Epic500, Epic10, Epic15,
        GearUnlock136 = 6000, GearUnlock137, GearUnlock138, GearUnlock139, GearUnlock140, GearUnlock141, GearUnlock120,
        GearUnlock121, GearUnlock122, GearUnlock123, GearUnlock124, GearUnlock125, GearUnlock126, GearUnlock127,
        GearUnlock128, GearUnlock129, GearUnlock133, GearUnlock134,
        PetOrbs1 = 7000, PetOrbs2, PetOrbs3,
        Tickets1 = 8000, Tickets2, Tickets3,
    }

    /// <summary>The hero's attributes. Lists of attributes are indexed by these values.</summary>
    public enum Attribs
    {
        MaxHP, AtkSpeed, AtkRate, Damage, Range, MoveSpeedMax, MoveSpeedAccel, HPRegen, Defense, Dodge, CritChance,
        CritDamage, Luck, ReturnDamage, InstantKillChance, ReviveChance, ReviveStamina, MaxUseItems, MaxMana, ManaCost,
        ItemCooldown, ManaRegen, Invincibility, PlayerScale, VsWeakness, BossBonusLoot, ItemSlots, SpellSlots,
        ItemDupeChance, SpellCooldown, CritManaBonus, CopySpellChance, BlockCriticalBonus, DerIvavirDamage,
        KnockbackForceHack, ChargeDamage, ChargeSize, ChargeTime, VsStationary, VsBoss, Visibility, Poison, BlockRate,
        BlockDamage, ResistAilment, Int, Slow, Gooed, BombDamage, Frost, Mystery, NinjaStar, WeaponDamageMagic,
        TreasureHunt, PetXP, AutoAttackMeteor, AutoAttackLightning, AutoHitMagicMissile, AutoHitFireball, ReviveLimit,
        ReviveMana, MegaBombChance, RareMonsterCollectTimes, ChargeCritical, FreeCast, VsBosses, AutoHitSpell,
        DoublePetAction, MissileCount, ZeroDamage, AutoHitBarrier, AutoAttackDeath, AutoHitBurn, FireDamage,
        BlockProjectile, MeteorCount, MeteorDamage, PetActionRate, SuperRangeChance, AutoSmashChance, IceDamage,
        AutoSmokeBomb, SneakAttack, AutoSnowball, LightningDamage, AutoHaste, ThrowingDamage, HolyDamage,
        AutoHitLightning, AutoAttackHoly, AutoHitHoly, PoisonDamage, AttackEffectIce, AttackEffectFire, AutoHitBerserk,
        AutoAttackBerserk, AutoHitFrost, AutoAttackFrost, AutoHitNinjitsu, AutoAttackNinjitsu, AutoHitBomb,
        AutoAttackBomb, CritMegaBomb, AutoAttackSpell, AutoThrowingAxe, AutoHitTornado, AutoAttackTornado, LowHPBerserk,
        BonusDamageFullHealth, HPPotionBonus, ManaPotionBonus, SummonDamageBonus, SummonDuration, AreaBonus0,
        AreaBonus1, ResistPoison, AutoAttackPoison, SwordBonusDamage, CritChanceDagger, CritBonusAxe,
        RegenStageComplete, LowHPBonusDmg, ReviveMeteor, PlayerXPRate, SpellBonusHP, UseItemMana, BlockBombChance,
        StaffBonusDamage, HydraFireSummon, ChargeAOE, LowHPGhostKnight, EnvironmentDamage, AutoBladeRing, AutoAcidRain,
        SandGoggle, WaterBottle, ResistBurn, ResistFrost, AutoEnchant, FreezeChance, GiftChance, AutoIceProjectile,
        AutoOrnamentBomb, None, DerIvavirFireDamage,
    }
}
