namespace Tormalyn;

/// <summary>The death of an enemy, obstacle or pickup, and the reward that the hero gets for it.</summary>
public partial class BattleObject
{
    /// <summary>The maximum distance between a dead enemy and the enemies that come out of it.</summary>
    const float spawnOnDeathRadius = 0.15f;

    /// <summary>Seconds for which enemies that come out of a dead one can't be damaged.</summary>
    const float spawnOnDeathInvincibleSeconds = 0.2f;

    /// <summary>Called when the object dies. Drops loot and notifies <see cref="OnDeathEvent"/>.</summary>
    public virtual void OnDeath()
    {
        if (GameDetails.UsingLootDrops)
        {
            Game.HandleLootDrop(definition, Transform);

            var player = PlayerManager.CurPlayer;
            bool isFirstBoss = bossCon is not null && !player.gotTier1ChestOnFirstBoss;
            if (isFirstBoss && Game.CurPlayerInv.GetEmptySlots() > 0)
            {
                LootChestManager.SpawnLootChest(Transform, LootChestTier.LootChestTier1);
                player.gotTier1ChestOnFirstBoss = true;
                SaveDataManager.SavePlayerData();
            }
        }

        var onDeath = OnDeathEvent;
        OnDeathEvent = null;
        onDeath?.Invoke(definition.GetID());
    }

    /// <summary>
    /// Kills the object. Does nothing if the object or the hero is already dead. The order of the steps matters, because
    /// each one reads values that the steps before it have changed.
    /// </summary>
    /// <param name="attackType">The type of the deadly damage. Has no effect.</param>
    /// <param name="wasDeathBox">If true, the hero gets no reward.</param>
    public void DeathEffect(int attackType, bool wasDeathBox = false, bool showFX = true)
    {
        if (!Hero.isAlive || !isAlive) return;

        OnDeath();
        if (collider is not null) collider.Enabled = false;
        isAlive = false;
        EndContactWithHero();

        if (!wasDeathBox) Reward();
        if (showFX) ShowDeathEffects();
        SpawnEnemiesOnDeath();

        if (definition.hasDeathSprite && enemy?.deathSpriteT is { } deathSprite)
        {
            deathSprite.Object.SetActive(true);
            sprite?.Object.SetActive(false);
        }
        else if (!IsBoss)
        {
            KillEnemy();
        }
    }

    /// <summary>Removes the object, dead or alive, and returns it to its pool. The hero gets no reward.</summary>
    public void KillEnemy()
    {
        state = EnemyState.Dead;
        EndContactWithHero();
        enemy?.PoolUIElements();
        Game.PoolEnemy(this);
    }

    /// <summary>Called when the object no longer touches the hero. An enemy then stops slowing him down.</summary>
    protected virtual void EndContactWithHero() { }

    /// <summary>Gives the hero experience, gold and items for a kill, and counts it in his statistics.</summary>
    void Reward()
    {
        var player = PlayerManager.CurPlayer;
        var mode = Game.ActiveGameMode!;
        int id = definition.GetID();

        Hero.enemyKills++;
        Hero.areaStats[RunStat.Kills]++;
        Hero.runStats[RunStat.Kills]++;
        player.spawnItemCounts[id]++;

        float xp = definition.GetLootXP();
        float gold = definition.GetLootGold();
        if (IsBoss)
        {
            float bossFactor = 1 + Game.GetAttrib(E.Attribs.BossBonusLoot);
            bossCon?.OnDeath();
            xp *= bossFactor;
            gold *= bossFactor;
        }

        var vip = Subscriptions.IsSubscribed ? Subscriptions.active : null;
        float xpFactor = mode.xpMultiple + (vip?.xpMultiplier ?? 0);
        xp *= xpFactor * (1 + Game.GetAttrib(E.Attribs.PlayerXPRate));
        xp = PromoManager.GetPromoValueForAttribute(E.Attribs.PlayerXPRate, xp);

        bool modePaysGold = mode.goldMultiple > 0;
        gold *= modePaysGold ? mode.goldMultiple + (vip?.goldMultiplier ?? 0) : 0;
        if (gold < 1 && modePaysGold) gold = 1;

        DropBonusItem();
        if (!IsBoss) CollectItemCheck();

        Hero.ModifyXP((int)MathF.Round(xp));
        if (ZelkUtils.RollChance(definition.goldChance) && mode.enemiesDropGold)
        {
            Hero.ModifyGold((int)MathF.Round(gold));
            if (gold > 0 && !IsBoss && mode.gameType != E.GameModes.Challenge) ShowCoins(mode.currency);
        }

        CountKill(player, mode.gameType, id);
        CrusadeManager.UpdateProgress(CrusadeType.Kill, 1);
        bool isEnemy = definition.GetSpawnType() == E.SpawnTypes.Enemy;
        if (isEnemy) Hero.ModifyCombo(reset: false);
        Hero.ModifyScore((definition.GetLootGold() + definition.GetLootXP()) / 2, set: false);

        var killGoal = mode.gameType == E.GameModes.Hero
            ? AchievementGoal.DefeatEnemiesInHeroMode
            : AchievementGoal.DefeatEnemies;
        Game.AchievementM.UpdateProgress(killGoal, 1, id);
        Game.SoundM.Play2DSound(definition.soundDeath);
    }

    void DropBonusItem()
    {
        if (ignoreLootDrop || definition.bonusLootDropIDs.Length == 0) return;

        int itemId = ZelkUtils.GetWeightedChoice(definition.bonusLootDropIDs, definition.bonusLootDropChances);
        if (itemId != -1 && Game.UseItemM.GetItemById(itemId) is { } item)
        {
            Game.UseItemM.BoughtItem(item, deductGold: false, 1);
        }
    }

    void ShowCoins(int currency)
    {
        // Runs that pay in tickets show gold coins, because there is no such effect for tickets.
        int shownCurrency = currency == (int)E.Currency.Tickets ? (int)E.Currency.Gold : currency;
        int coinCount = Math.Min(definition.GetLootGold() / 5 + 1, 10);
        for (int i = 0; i < coinCount; i++) Game.CreateGoldFX(Transform.Position, i, shownCurrency);
    }

    /// <summary>Adds a kill to the hero's statistics and to the goals that all players work on together.</summary>
    void CountKill(PlayerDef player, E.GameModes mode, int id)
    {
        if (IsBoss)
        {
            player.statsOverall[(int)E.StatsOverall.BossKills]++;
            ServerManager.ReportMetricV2("BossKills", 1);
            ServerManager.ReportMetricV2("BossKill" + definition.GetName().Replace(" ", ""), 1);
            AddGlobalProgress(GlobalGoalType.BOSSKILLS);
            AddGlobalProgress((E.Boss)id switch
            {
                E.Boss.GoblinKing => GlobalGoalType.BOSSKILL_GOBLINKING,
                E.Boss.MoBat => GlobalGoalType.BOSSKILL_MOBAT,
                E.Boss.OozeQueen => GlobalGoalType.BOSSKILL_OOZEQUEEN,
                E.Boss.SwampMonster => GlobalGoalType.BOSSKILL_SWAMPMONSTER,
                E.Boss.DemonKnight => GlobalGoalType.BOSSKILL_DEMONKNIGHT,
                E.Boss.Lich => GlobalGoalType.BOSSKILL_LICH,
                E.Boss.Wraith => GlobalGoalType.BOSSKILL_WRAITH,
                _ => null,
            });
        }
        else if (definition.GetSpawnType() == E.SpawnTypes.Enemy)
        {
            player.statsOverall[(int)E.StatsOverall.MonsterKills]++;
            AddGlobalProgress(GlobalGoalType.MONSTERKILLS);
            AddGlobalProgress(mode switch
            {
                E.GameModes.Endless => GlobalGoalType.MONSTERKILLS_CLASSIC,
                E.GameModes.Hero => GlobalGoalType.MONSTERKILLS_HERO,
                E.GameModes.Challenge or E.GameModes.Minigame => GlobalGoalType.MONSTERKILLS_MINI,
                E.GameModes.WorldMapBattle => GlobalGoalType.MONSTERKILLS_WORLD,
                E.GameModes.DailyDungeon => GlobalGoalType.MONSTERKILLS_DD,
                _ => null,
            });
        }

        static void AddGlobalProgress(GlobalGoalType? goal)
        {
            if (goal is not null) ServerManager.TryAddProgress(goal.Value, 1);
        }
    }

    void ShowDeathEffects()
    {
        var groundPosition = Transform.Position - new Vector3(0, 0.5f, 0);
        if (IsPickup)
        {
            FXManager.SpawnAnimatedSprite(groundPosition, E.AnimatedSpriteType.Burst);
            return;
        }

        // Objects with a death sprite show their remains instead of a splat.
        if (!definition.hasDeathSprite)
        {
            if (!IsBoss && renderer is not null)
            {
                // The fallen body keeps the current sprite, which should show the enemy's pain.
                Play("Hurt");
                FallenBody.Spawn(renderer);
            }

            var splatSprite = ZelkUtils.RandomElement(definition.deathSprites);
            FXManager.SpawnSplat(groundPosition, splatSprite, definition.deathColor);
        }

        FXManager.SpawnParticles(groundPosition, ZelkUtils.RandomElement(definition.deathFX), definition.deathColor);
    }

    /// <summary>Spawns the enemies that come out of this one when it dies, if it has any.</summary>
    void SpawnEnemiesOnDeath()
    {
        int enemyId = ZelkUtils.GetWeightedChoice(definition.spawnOnDeathIDs, definition.spawnOnDeathChances);
        if (enemyId == -1) return;

        var position = Transform.Position;
        for (int i = 0; i < definition.spawnOnDeathAmount; i++)
        {
            float offsetX = Rng.Range(-spawnOnDeathRadius, spawnOnDeathRadius);
            float offsetZ = Rng.Range(-spawnOnDeathRadius, spawnOnDeathRadius);
            var spawnPosition = new Vector3(position.X + offsetX, 0, position.Z + offsetZ);
            Game.LevelM.SpawnSpecific(enemyId, 1, spawnPosition, spawnOnDeathInvincibleSeconds);
        }
    }
}
