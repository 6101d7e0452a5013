/*
 * Maps each sound effect to its file path and its number of variants. The private rows are the
 * source, and Init copies them into the public Data array, where a sound is found by its enum
 * value. Until Init has run, the array has its full length but contains only nulls, so Init must
 * come before the first lookup. The state is static and shared by the whole program.
 */
namespace Tormalyn;

/// <summary>
/// The files of the sound effects. If a sound has several variants, "_1", "_2" and so on are added to its path, and one
/// of them is chosen at random.
/// </summary>
public static class SoundData
{
    /// <summary>
    /// The order of the rows is free, because Init places each one by its enum value. Zero variants
    /// means that the path has no numbered files, while PlayerDamage with 5 stands for
    /// "sfx/take_damage_1" to "sfx/take_damage_5". Two sounds may share a path, as UIHover and
    /// UIDialog do, so a path doesn't identify a sound.
    /// </summary>
    static readonly (E.SoundList sound, string path, int variants)[] rows =
    [
        (E.SoundList.Default,                 "coin", 0),
        (E.SoundList.PlayerBlock,             "sfx/block_successful", 0),
        (E.SoundList.PlayerSwing,             "sfx/attack_swing_miss", 0),
        (E.SoundList.UIPurchase,              "sfx/BuyButtonA", 0),
        (E.SoundList.UIClick,                 "sfx/GeneralClickA", 0),
        (E.SoundList.UINegative,              "sfx/menu_negative_sound", 0),
        (E.SoundList.PlayerDamage,            "sfx/take_damage", 5),
        (E.SoundList.PlayerDeath,             "sfx/PlayerDies", 0),
        (E.SoundList.UIHover,                 "sfx/GeneralClickB", 0),
        (E.SoundList.UIPlayButton,            "sfx/PlayButtonB", 0),
        (E.SoundList.PlayerUseItem,           "sfx/use_item", 0),
        (E.SoundList.PlayerUseSpell,          "sfx/use_spell", 0),
        (E.SoundList.UIEquip,                 "sfx/RewardSkulls", 0),
        (E.SoundList.EnemyDies,               "sfx/EnemyDies", 0),
        (E.SoundList.PlayerBluntHit,          "sfx/attack_blunt_hit", 4),
        (E.SoundList.PlayerSharpHit,          "sfx/attack_sharp_hit", 4),
        (E.SoundList.PlayerLevelUp,           "sfx/new_best", 0),
        (E.SoundList.PlayerAttackCritical,    "sfx/attack_critical", 0),
        (E.SoundList.PlayerResisted,          "sfx/player_effect_resisted", 0),
        (E.SoundList.PlayerChargeAttack,      "sfx/player_charge_attack_release", 0),
        (E.SoundList.GoldPickup,              "sfx/gold_drop_collected_new", 0),
        (E.SoundList.PlayerHealed,            "sfx/player_healed", 0),
        (E.SoundList.PlayerMana,              "sfx/player_recover_mana", 0),
        (E.SoundList.EnemyDeathBoney,         "sfx/Enemy/boney_death", 4),
        (E.SoundList.EnemyDeath,              "sfx/Enemy/generic_death", 4),
        (E.SoundList.EnemyDeathGooey,         "sfx/Enemy/gooey_death", 4),
        (E.SoundList.EnemyDeathSplooshy,      "sfx/Enemy/splooshy_death", 4),
        (E.SoundList.AreaComplete,            "sfx/area_completed", 0),
        (E.SoundList.PlayerSpawned,           "sfx/player_spawned", 0),
        (E.SoundList.UINewBest,               "sfx/new_best", 0),
        (E.SoundList.UIAchievementComplete,   "sfx/achievement_completed", 0),
        (E.SoundList.Explosion,               "sfx/explosion", 0),
        (E.SoundList.ItemAppeared,            "sfx/item_appeared", 0),
        (E.SoundList.PlayerDodge,             "sfx/player_dodge", 2),
        (E.SoundList.PlayerPickUpChest,       "sfx/item_chest_pickup", 0),
        (E.SoundList.PlayerPickUpPouch,       "sfx/item_pouch_pickup", 0),
        (E.SoundList.PlayerPickUpXP,          "sfx/item_xp_pickup", 0),
        (E.SoundList.UIDialog,                "sfx/GeneralClickB", 0),
        (E.SoundList.PlayerActionSuccess,     "sfx/BoostButtonB", 0),
        (E.SoundList.PlayerBlockPressed,      "sfx/block_pressed", 0),
        (E.SoundList.EnemyDodge,              "sfx/enemy_dodge", 0),
        (E.SoundList.PlayerHitStaticObject,   "sfx/static_object_hit", 0),
        (E.SoundList.MagicDamage,             "sfx/magic_attack_hit", 0),
        (E.SoundList.PlayerSpellLightning,    "sfx/spell_lightning", 0),
        (E.SoundList.PlayerSpellAura,         "sfx/spell_aura", 0),
        (E.SoundList.PlayerSpellRecover,      "sfx/spell_recover", 0),
        (E.SoundList.PlayerSpellEnchant,      "sfx/spell_enchant", 0),
        (E.SoundList.PlayerSpellFireball,     "sfx/spell_fireball", 0),
        (E.SoundList.PlayerSpellMagicMissile, "sfx/spell_magicmissile", 0),
        (E.SoundList.PlayerSpellFrostnova,    "sfx/spell_frost_nova_burst", 0),
        (E.SoundList.LichLaugh,               "sfx/lich_laugh", 0),
        (E.SoundList.MGArcheryGameStart,      "sfx/world_map_mini_game_start_noise", 0),
        (E.SoundList.MGArcheryGameOver,       "sfx/world_map_mini_game_finish_noise", 0),
        (E.SoundList.MGArcheryWallHit,        "sfx/world_map_arrow_hit", 3),
        (E.SoundList.MGArcheryArrowShoot,     "sfx/world_map_arrow_shoot", 2),
        (E.SoundList.MGArcheryTargetHit,      "sfx/PlayerDamage", 4),
        (E.SoundList.Cheer,                   "sfx/award_Cheer", 0),
    ];

    /// <summary>
    /// With N names in the enum, Data has N + 3 entries, and the last three have the indexes N to N
    /// + 2.
    /// </summary>
    const int spareCount = 3;

    /// <summary>The sounds, indexed by <see cref="E.SoundList"/>, and a few spare entries at the end.</summary>
    public static readonly SoundDef[] Data = new SoundDef[Enum.GetValues<E.SoundList>().Length + spareCount];

    /// <summary>
    /// Works in two passes, first defaults and then rows. A second call puts new objects into the
    /// array, so a SoundDef that was fetched earlier is no longer the one in Data.
    /// </summary>
    public static void Init()
    {
        // Fills each slot, including the spare ones, so that a sound without a row gives an entry
        // without a path from the table instead of null.
        for (int i = 0; i < Data.Length; i++) Data[i] = new SoundDef { sound = (E.SoundList)i };
        // If a sound had two rows, the later one would win without any error.
        foreach (var (sound, path, variants) in rows)
        {
            // The enum value is used directly as the index, so a value at or above the length of
            // Data throws IndexOutOfRangeException. The assignments below reach the array only as
            // long as SoundDef is a class; with a struct, this local would be a copy.
            var soundDef = Data[(int)sound];
            soundDef.path = path;
            soundDef.variants = variants;
        }
    }
}
