namespace Tormalyn;

/// <summary>
/// How a life ends, and what it leaves. The order counts: each step reads what the ones before have changed.
/// </summary>
public partial class BattleObject
{
    const float littersWithin = 0.15f, newbornIsSafe = 0.2f;

    public virtual void OnDeath()
    {
        if (GameDetails.UsingLootDrops)
        {
            Game.HandleLootDrop(definition, Transform);
            var player = PlayerManager.CurPlayer;
            if (bossCon is not null && !player.gotTier1ChestOnFirstBoss && Game.CurPlayerInv.GetEmptySlots() > 0)
            {
                LootChestManager.SpawnLootChest(Transform, LootChestTier.LootChestTier1);
                player.gotTier1ChestOnFirstBoss = true;
                SaveDataManager.SavePlayerData();
            }
        }
        var told = OnDeathEvent;
        OnDeathEvent = null;
        told?.Invoke(definition.GetID());
    }

    /// <summary>Dies, once in a life. Without reward when it only went to pieces.</summary>
    public void DeathEffect(int attackType, bool wasDeathBox = false, bool showFX = true)
    {
        if (!Hero.isAlive || !isAlive) return;
        OnDeath();
        if (collider is not null) collider.Enabled = false;
        isAlive = false;
        EndContactWithHero();
        if (!wasDeathBox) Reward();
        if (showFX) ShowDeath();
        LeaveYoung();
        if (definition.hasDeathSprite && enemy?.deathSpriteT is { } remains)
        {
            remains.Object.SetActive(true);
            sprite?.Object.SetActive(false);
        }
        else if (!IsBoss) KillEnemy();
    }

    /// <summary>Takes it off the road, without reward.</summary>
    public void KillEnemy()
    {
        state = EnemyState.Dead;
        EndContactWithHero();
        enemy?.PoolUIElements();
        Game.PoolEnemy(this);
    }

    /// <summary>An enemy that pressed on the hero does so no more.</summary>
    protected virtual void EndContactWithHero() { }

    void Reward()
    {
        var player = PlayerManager.CurPlayer;
        var mode = Game.ActiveGameMode!;
        int id = definition.GetID();
        Hero.enemyKills++;
        Hero.areaStats[RunStat.Kills]++;
        Hero.runStats[RunStat.Kills]++;
        player.spawnItemCounts[id]++;

        float xp = definition.GetLootXP(), gold = definition.GetLootGold();
        if (IsBoss)
        {
            float more = 1 + Game.GetAttrib(E.Attribs.BossBonusLoot);
            bossCon?.OnDeath();
            (xp, gold) = (xp * more, gold * more);
        }
        var vip = Subscriptions.IsSubscribed ? Subscriptions.active : null;
        xp *= (mode.xpMultiple + (vip?.xpMultiplier ?? 0)) * (1 + Game.GetAttrib(E.Attribs.PlayerXPRate));
        xp = PromoManager.GetPromoValueForAttribute(E.Attribs.PlayerXPRate, xp);
        gold *= mode.goldMultiple > 0 ? mode.goldMultiple + (vip?.goldMultiplier ?? 0) : 0;
        if (gold < 1 && mode.goldMultiple > 0) gold = 1;

        DropItem();
        if (!IsBoss) CollectItemCheck();
        Hero.ModifyXP((int)MathF.Round(xp));
        if (ZelkUtils.RollChance(definition.goldChance) && mode.enemiesDropGold)
        {
            Hero.ModifyGold((int)MathF.Round(gold));
            if (gold > 0 && !IsBoss && mode.gameType != E.GameModes.Challenge) ShowCoins(mode.currency);
        }

        CountKill(player, mode.gameType, id);
        CrusadeManager.UpdateProgress(CrusadeType.Kill, 1);
        bool isFoe = definition.GetSpawnType() == E.SpawnTypes.Enemy;
        if (isFoe) Hero.ModifyCombo(reset: false);
        Hero.ModifyScore((definition.GetLootGold() + definition.GetLootXP()) / 2, set: false);
        Game.AchievementM.UpdateProgress(mode.gameType == E.GameModes.Hero ? AchievementGoal.DefeatEnemiesInHeroMode : AchievementGoal.DefeatEnemies, 1, id);
        Game.SoundM.Play2DSound(definition.soundDeath, 1, 1);
    }

    void DropItem()
    {
        if (ignoreLootDrop || definition.bonusLootDropIDs.Length == 0) return;
        int item = ZelkUtils.GetWeightedChoice(definition.bonusLootDropIDs, definition.bonusLootDropChances);
        if (item != -1 && Game.UseItemM.GetItemById(item) is { } found) Game.UseItemM.BoughtItem(found, deductGold: false, 1);
    }

    void ShowCoins(int currency)
    {
        int coins = Math.Min(definition.GetLootGold() / 5 + 1, 10);
        for (int i = 0; i < coins; i++) Game.CreateGoldFX(Transform.Position, i, currency == 2 ? 0 : currency);
    }

    /// <summary>For the statistics and the quests that all players share.</summary>
    void CountKill(PlayerDef player, E.GameModes mode, int id)
    {
        if (IsBoss)
        {
            player.statsOverall[(int)E.StatsOverall.BossKills]++;
            ServerManager.ReportMetricV2("BossKills", 1);
            ServerManager.ReportMetricV2("BossKill" + definition.GetName().Replace(" ", ""), 1);
            Share(GlobalGoalType.BOSSKILLS);
            Share((E.Boss)id switch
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
            Share(GlobalGoalType.MONSTERKILLS);
            Share(mode switch
            {
                E.GameModes.Endless => GlobalGoalType.MONSTERKILLS_CLASSIC,
                E.GameModes.Hero => GlobalGoalType.MONSTERKILLS_HERO,
                E.GameModes.Challenge or E.GameModes.Minigame => GlobalGoalType.MONSTERKILLS_MINI,
                E.GameModes.WorldMapBattle => GlobalGoalType.MONSTERKILLS_WORLD,
                E.GameModes.DailyDungeon => GlobalGoalType.MONSTERKILLS_DD,
                _ => null,
            });
        }

        static void Share(GlobalGoalType? goal)
        {
            if (goal is { } shared) ServerManager.TryAddProgress(shared, 1);
        }
    }

    void ShowDeath()
    {
        var ground = Transform.Position - new Vector3(0, 0.5f, 0);
        if (IsPickup)
        {
            FXManager.SpawnAnimatedSprite(ground, E.AnimatedSpriteType.Burst);
            return;
        }
        if (!definition.hasDeathSprite && !IsBoss && renderer is not null) FallenBody.Spawn(renderer);
        if (!definition.hasDeathSprite)
            FXManager.SpawnSplat(ground, ZelkUtils.RandomElement(definition.deathSprites), definition.deathColor);
        FXManager.SpawnParticles(ground, ZelkUtils.RandomElement(definition.deathFX), definition.deathColor);
    }

    /// <summary>Some burst into others.</summary>
    void LeaveYoung()
    {
        int young = ZelkUtils.GetWeightedChoice(definition.spawnOnDeathIDs, definition.spawnOnDeathChances);
        if (young == -1) return;
        var place = Transform.Position;
        for (int i = 0; i < definition.spawnOnDeathAmount; i++)
        {
            float x = Rng.Range(-littersWithin, littersWithin), z = Rng.Range(-littersWithin, littersWithin);
            Game.LevelM.SpawnSpecific(young, 1, new Vector3(place.X + x, 0, place.Z + z), newbornIsSafe);
        }
    }
}
