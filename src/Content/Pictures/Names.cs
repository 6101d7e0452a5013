namespace Tormalyn.Content;

/// <summary>Registers additional names for sprites, since the game uses several names for some of them.</summary>
public static class Names
{
    static readonly (string Alias, string Sprite)[] sprites =
    [
        ("icon_boss_rockdragon", "icon_bossDragon"),
        ("icon_boss_rockdragon_hit1", "icon_bossDragon_hit1"),
        ("icon_boss_rockdragon_dead", "icon_bossDragon_dead"),
        ("icon_boss_captain", "icon_bossCaptain"),
        ("icon_boss_captain_hit1", "icon_bossCaptain_hit1"),
        ("icon_boss_captain_dead", "icon_bossCaptain_dead"),
        ("fxSnowBit", "fxSnowflake"),
        ("prizeChest_0", "lootChest_Icon_0_0"),
        ("prizeChest_0_open", "lootChest_Icon_0_7"),
        ("prizeChest_1", "lootchest_icon_3_0"),
        ("prizeChest_1_open", "lootchest_icon_3_1"),
        ("prizeChest_2", "lootChest_Icon_1_0"),
        ("prizeChest_2_open", "lootChest_Icon_1_7"),
        ("prizeChest_3", "lootchest_icon_4_0"),
        ("prizeChest_3_open", "lootchest_icon_4_1"),
        ("prizeChest_4", "lootChest_Icon_2_0"),
        ("prizeChest_4_open", "lootChest_Icon_2_7"),
    ];

    /// <summary>Additional names for animations. They apply to each frame.</summary>
    static readonly (string Alias, string Animation, int FrameCount)[] animations =
    [
        ("fxDustCircle", "fxDustRing", 6),
        ("fxDustBurst", "fxDust", 6),
        ("fxRunSmoke", "fxDust", 6),
        ("fxAppearRear", "fxAppear", 6),
        ("fxPetAppear", "fxAppear", 6),
        ("fxBurstShort", "fxHit", 4),
        ("fxExplosionSm", "fxExplosion", 8),
        ("fxBeam", "fxBeamsGold", 6),
        ("Explosion", "fxExplosion", 8),
        ("LightningStrike", "fxLightning", 4),
        ("fxFreeze", "Freeze_FX", 6),
        ("fxCoinGold", "coinGold", 8),
        ("fxCoinEpic", "coinEpic", 8),
        ("MegaAcidRain", "AcidRain", 6),
        ("FlyingBird", "prop_bird_blue", 4),
        ("FollowingBunny", "prop_bunny", 4),
        ("JumpingFish", "prop_fish", 10),
        ("BatFlying", "prop_bat", 4),
        ("BugFlying", "prop_bug", 4),
        ("prefabBestDistance", "prop_flag_best", 4),
    ];

    /// <summary>Registers the alternative names of the sprites. The sprite index has to be loaded first.</summary>
    public static void Register()
    {
        foreach (var (alias, sprite) in sprites) Sprites.AddAlias(alias, sprite);
        foreach (var (alias, animation, frameCount) in animations)
        {
            for (int frame = 0; frame < frameCount; frame++)
                Sprites.AddAlias($"{alias}_{frame}", $"{animation}_{frame}");
        }

        // The bestiary shows the first frame of the idle animation of each enemy or boss.
        for (int id = 0; id < BattleObjectData.Count; id++)
        {
            string bossSprite = $"boss_{id}_idle_0";
            Sprites.AddAlias($"enemy_{id}", Sprites.Has(bossSprite) ? bossSprite : $"enemy_{id}_idle_0");
        }

        // The small goblin king has no sprites of his own, but uses those of the boss.
        Sprites.AddAlias("enemy_54", "boss_20_idle_0");
    }
}
