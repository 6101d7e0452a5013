using Tormalyn;

namespace Tests.Hero;

/// <summary>
/// Plays short scenes with and without a ring that gives the hero one attribute. The random numbers are the same in
/// both, so every difference comes from the ring.
/// </summary>
public class AttributeEffectTests : HeroTestBase
{
    const int goblin = (int)E.Enemies.Goblin, shooter = (int)E.Enemies.DarkElves;
    const int boss = (int)E.Boss.GoblinKing, rareEnemy = (int)E.RareEnemies.GoldenPigeon;

    /// <summary>An enemy that is weak against physical damage, and one that is armored against it.</summary>
    const int weakEnemy = (int)E.Enemies.Shroom, armoredEnemy = (int)E.Enemies.Ooze;
    const float enemyHealth = 100_000, meleeY = 1.6f;

    /// <summary>Some effects depend on luck, so scenes are repeated with other random numbers if necessary.</summary>
    const int maxSeeds = 12, framesPerSeed = 10_000;

    static readonly List<Enemy> enemies = [];

    /// <summary>Together, these scenes show the effect of each attribute.</summary>
    static readonly Action[] scenes =
    [
        UseItems,
        OpenGifts,
        SummonComets,
        EnterSandstorm,
        () => Fight(E.GearSubType.Axe, criticalChance: 101),
        () => Fight(E.GearSubType.Dagger),
        () => Fight(E.GearSubType.Staff),
        FightWithLittleHealth,
        () => { UseItem(ItemId.PoisonAmpule); Fight(E.GearSubType.Sword); },
        () => { Spawn(weakEnemy, meleeY); Attack(); },
        () => { Spawn(armoredEnemy, meleeY); Attack(); },
        FightInCrowd,
        () => { Spawn(goblin, 3, 4); TakeHit(50); Run(1); TakeHit(50); Run(1.5f); },
        SufferAilments,
        Block,
        () => { Spawn(goblin, meleeY); Tap(Key.A); TakeHit(10); Run(0.4f); Attack(); },
        ChargeAttacks,
        () => { Spawn(shooter, 4); enemies[0].RangeAttack(null, ""); Run(1); },
        () => { Controller.IsStopped = false; Run(1); Spawn(goblin, 4); Run(2); },
        () => { Spawn(goblin, 6, 4); UseItem(ItemId.Bomb); Run(2); },
        () => { Spawn(goblin, 3, 4); UseItem(ItemId.Shuriken); Run(1); },
        () => CastSpell(SpellId.Fireball),
        () => CastSpell(SpellId.IceNova),
        () => CastSpell(SpellId.Holy),
        () => CastSpell(SpellId.Lightning),
        () => CastSpell(SpellId.MagicMissile),
        CallPet,
        SummonKnight,
        () => { StartRun(); Spawn(boss, meleeY); Attack(); },
        DefeatBoss,
        DefeatRareEnemy,
        EndRun,
        () => { StartRun(); Die(); },
        DieTwice,
    ];

    /// <summary>
    /// Attributes that have no effect during a run: Mystery is only shown as a question mark, and TreasureHunt
    /// improves the rewards for watching ads.
    /// </summary>
    static readonly E.Attribs[] attribsWithoutScene = [E.Attribs.Mystery, E.Attribs.TreasureHunt];

    static E.Attribs ringAttrib;
    static float ringValue;
    static int seed, frame;
    static float strongestHit;

    /// <summary>What matters in the current scene, in addition to the results that all scenes have.</summary>
    static float sceneResult;

    [Fact, Trait("Speed", "Slow")]
    public void Every_attribute_from_gear_skills_perks_and_key_items_helps_the_hero_as_much_as_it_promises()
    {
        var bonuses = GetStrongestBonuses();
        foreach (var attrib in attribsWithoutScene) bonuses.Remove(attrib);
        for (seed = 0; seed < maxSeeds && bonuses.Count > 0; seed++)
        {
            StartRun();
            foreach (var scene in scenes) RemoveHelpfulAttribs(bonuses, scene);
        }

        Assert.True(bonuses.Count == 0,
            $"These attributes don't help the hero as promised: {string.Join(", ", bonuses.Keys)}. "
            + $"If an attribute is new and works, add a scene to '{nameof(scenes)}' in which the hero needs it.");
    }

    /// <summary>
    /// Returns the strongest bonus that the hero can get for each attribute. Chances are 100%, so that their effect is
    /// certain.
    /// </summary>
    static Dictionary<E.Attribs, float> GetStrongestBonuses()
    {
        IEnumerable<(E.Attribs Attrib, float Value)> bonuses =
        [
            .. Game.Data.gear.gearData.SelectMany(gear => gear.specialAttribs.Where(gear.attribsD.ContainsKey)
                .Select(attrib => (attrib, gear.attribsD[attrib].Value))),
            .. Game.Data.skills.sortedList
                .Select(skill => (skill.GetPropsAttrib(), skill.GetPropsValue() * skill.GetPropsMaxPoints())),
            .. Game.Data.perkData.data.SelectMany(perk => perk.attribs
                .Select((attrib, i) => (attrib, perk.values[i, perk.values.GetLength(1) - 1]))),
            .. Game.Data.keyItems.keyItemData.SelectMany(item => item.attribs
                .Select((value, attrib) => ((E.Attribs)attrib, value))),
        ];
        return bonuses.Where(bonus => bonus.Value != 0)
            .GroupBy(bonus => bonus.Attrib, bonus => bonus.Value)
            .ToDictionary(group => group.Key, group => IsChance(group.Key) ? 101 : GetStrongest(group));

        static bool IsChance(E.Attribs attrib) => GetDefinition(attrib).desc.Contains("Chance")
            || GetDefinition(attrib) is { valueClamp: [0, 100], displayClamp: [0, 100] };

        // Some attributes are better if they are lower, such as cooldowns.
        static float GetStrongest(IEnumerable<float> values) => values.Sum() > 0 ? values.Max() : values.Min();
    }

    static AttributeDef GetDefinition(E.Attribs attrib) => Game.Data.attributes.attributeData[(int)attrib];

    /// <summary>Removes the attributes that help the hero in a scene.</summary>
    static void RemoveHelpfulAttribs(Dictionary<E.Attribs, float> bonuses, Action scene)
    {
        // The first time, a scene creates new objects, and these use random numbers.
        Play(scene);
        float[] normalResults = Play(scene);
        foreach (var (attrib, value) in bonuses)
        {
            float[] results = Play(scene, attrib, value);
            if (!KeepsPromise(attrib, value, results, normalResults)) continue;

            // The difference comes from the ring only if the results are worse again without it.
            normalResults = Play(scene);
            if (KeepsPromise(attrib, value, results, normalResults)) bonuses.Remove(attrib);
        }
    }

    /// <summary>
    /// Returns true if the results of a scene are better with an attribute. If the attribute is a percentage, one of
    /// the results must also have changed by exactly this percentage.
    /// </summary>
    static bool KeepsPromise(E.Attribs attrib, float value, float[] results, float[] normalResults)
    {
        var changes = results.Zip(normalResults, (result, normal) => (Normal: normal, Change: result - normal));
        bool isBetter = changes.Sum(result => result.Change / MathF.Max(MathF.Abs(result.Normal), 1)) > 0.002f;
        bool isPercentage = GetDefinition(attrib) is { valueClamp: [0, 1], displayClamp: [0, 100] };
        return isBetter && (!isPercentage || changes.Any(result =>
            MathF.Abs(result.Change - value * result.Normal) < 0.02f * MathF.Abs(value * result.Normal)));
    }

    /// <summary>
    /// Plays a scene in which the hero's ring has the given attribute. Returns the results; higher ones are better.
    /// </summary>
    static float[] Play(Action scene, E.Attribs attrib = E.Attribs.None, float value = 0)
    {
        ringAttrib = attrib;
        ringValue = value;
        if (Game.playerActive && Vell.isAlive && !Vell.isDying) Prepare();
        scene();
        return
        [
            enemies.Sum(enemy => enemyHealth - enemy.hp), strongestHit,
            enemies.Sum(enemy => enemy.Transform.Position.Y),
            Vell.stamina, Vell.magic, SavedHero.xp, Vell.runStats[RunStat.Distance], sceneResult,
        ];
    }

    static void StartRun()
    {
        if (Game.playerActive) Game.StopGame();
        RunSeconds(0.5f);
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        Game.LevelM.Stop();
        RunSeconds(2.5f);

        // Dust in the air would use random numbers at other times in each scene.
        var dust = World.Objects.ToArray().SelectMany(root => root.All<Particles>());
        foreach (var particles in dust) particles.ParticlesPerSecond = 0;
        Prepare();
    }

    /// <summary>Removes everything that is left from the previous scene, and gives the ring to the hero.</summary>
    static void Prepare()
    {
        Game.KillAllEnemies(reward: false, includeStatic: true, includeBosses: true);
        Game.SpellM.StopAllSpells();
        Game.BattleEffectM.StopAllBattleEffects();
        Game.StatusEffectM.RemovePlayerEffect(index: -1, all: true);
        Transform[] parents = [Game.GenericsParent.Transform, Game.projectilePoolT, Game.EffectsParent.Transform];
        var leftovers = parents.SelectMany(parent => parent.Children).ToArray();
        foreach (var leftover in leftovers) leftover.Object.SetActive(false);
        enemies.Clear();
        Controller.IsStopped = true;
        RunSeconds(0.4f);

        var ring = new GearDef(id: 0, E.GearTypes.Accessory, name: "", cost: 0, reqLevel: 0, costType: 0);
        ring.SetAttrib(ringAttrib, ringValue);
        SavedHero.curGear = [Game.Data.gear.gearData[GearId.TrainingSword], null, null, ring, null];
        SavedHero.ownedUseItems = [.. SavedHero.ownedUseItems.Select(_ => 0)];
        SavedHero.ownedSpells = [.. SavedHero.ownedSpells.Select((_, id) => id == SpellId.BladeRing ? 1 : 0)];
        SavedHero.level = 10;
        SavedHero.xp = 0;

        Vell.attribs[(int)E.Attribs.MaxHP] = 1000;
        Vell.attribs[(int)E.Attribs.MaxMana] = 1000;
        Vell.attribs[(int)E.Attribs.VsWeakness] = 0;
        Vell.UpdateFinalAttribValues();
        Vell.stamina = Game.GetAttrib(E.Attribs.MaxHP);
        Vell.magic = Game.GetAttrib(E.Attribs.MaxMana) - 300;
        Vell.runStats[RunStat.Distance] = 0;
        Vell.blockCriticalBonus = 0;
        Vell.lowHpGhostKnight = false;
        Controller.Transform.Position = Vell.spawnPos;
        Controller.curSpeed = 0;

        // After its first magic hit, the weapon would do magic damage until the end of the run.
        Controller.Object.All<Weapon>(inactive: true).First().damageType = DamageType.Physical;

        strongestHit = 0;
        sceneResult = 0;
        frame = 0;
        Rng.Seed(seed * framesPerSeed + frame);
    }

    /// <summary>Runs the game with the same random numbers in each frame, no matter what happened before.</summary>
    static void Run(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++)
        {
            float health = enemies.Sum(enemy => enemy.hp);
            frame++;
            Rng.Seed(seed * framesPerSeed + frame);
            World.Step();
            strongestHit = MathF.Max(strongestHit, health - enemies.Sum(enemy => enemy.hp));
        }
    }

    /// <summary>Spawns one enemy in front of the hero, or several side by side.</summary>
    static void Spawn(int id, float y, int count = 1)
    {
        for (int i = 0; i < count; i++)
        {
            var position = new Vector3(i - (count - 1) / 2f, y, 0);
            var enemy = Game.LevelM.SpawnSpecific(id, level: 1, position, delay: 0)!.enemy!;
            enemy.SetLife(enemyHealth);
            enemies.Add(enemy);
        }
    }

    static void Tap(Key key, float seconds = 0.05f)
    {
        Input.Press(key);
        Run(seconds);
        Input.Release(key);
        Run(0.05f);
    }

    static void Attack()
    {
        for (int i = 0; i < 15; i++) Tap(Key.D);
    }

    static void Fight(E.GearSubType weapon, float criticalChance = 0)
    {
        SavedHero.curGear[0] = Game.Data.gear.gearData.First(gear => gear.subType == weapon);
        SetAttrib(E.Attribs.CritChance, Game.GetAttrib(E.Attribs.CritChance) + criticalChance);
        Spawn(goblin, meleeY);
        Attack();
    }

    static void FightInCrowd()
    {
        Spawn(goblin, 6, 4);
        Fight(E.GearSubType.Sword, criticalChance: 101);
        Run(0.5f);
    }

    static void FightWithLittleHealth()
    {
        Vell.stamina = 0.08f * Game.GetAttrib(E.Attribs.MaxHP);
        Spawn(goblin, meleeY);
        TakeHit(1);
        Run(0.5f);
        Attack();
        Run(0.5f);
    }

    static void TakeHit(float damage, DamageType type = DamageType.Physical, float ailmentStrength = 0)
    {
        float[] chances = [.. Enumerable.Repeat(101f, 9)];
        float[] strengths = [.. Enumerable.Repeat(ailmentStrength, 9)];
        Vell.TakeDamage(new DamageDef(enemies.FirstOrDefault(), damage, type, chances, effectValues: strengths));
    }

    static void SufferAilments()
    {
        foreach (var type in new[] { DamageType.Poison, DamageType.Burn, DamageType.Frost }) TakeHit(5, type);
        TakeHit(5, ailmentStrength: 2);
        Run(1.5f);
    }

    static void Block()
    {
        Spawn(goblin, meleeY);
        for (int i = 0; i < 10; i++)
        {
            Tap(Key.A);
            TakeHit(10);
        }

        Run(1);
    }

    /// <summary>Releases a partial charge at a single enemy, and a full one at enemies on the whole road.</summary>
    static void ChargeAttacks()
    {
        Spawn(goblin, meleeY);
        Tap(Key.D, 1);
        Run(0.5f);
        Input.Press(Key.D);
        Run(2.2f);
        Spawn(goblin, 3, 8);
        Input.Release(Key.D);
        Run(0.7f);
    }

    static void UseItem(int id)
    {
        SavedHero.ownedUseItems[id] = 3;
        Game.UseItemM.UseItem(id);
    }

    static void UseItems()
    {
        Vell.stamina = 500;
        UseItem(ItemId.HPPotion);
        UseItem(ItemId.ManaPot);
        Game.UseItemM.BoughtItem(Game.UseItemM.GetItemById(ItemId.Bomb)!, deductGold: false, 99);
        sceneResult = SavedHero.ownedUseItems.Sum() - Game.UseItemM.GetItemCooldown(ItemId.HPPotion);
    }

    static void SummonComets()
    {
        UseItem(ItemId.StarChunk);
        Run(0.4f);
        sceneResult = Game.GenericsParent.All<Starburst>().Sum(comet => comet.damage);
    }

    static void CastSpell(int id)
    {
        Vell.stamina = 500;
        Spawn(goblin, 5, 4);
        SavedHero.ownedSpells[id] = 1;
        Game.SpellM.UseSpell(id);
        sceneResult = -Game.SpellM.GetSpellCooldown(id);
        Run(2.5f);
    }

    static void SummonKnight()
    {
        SetAttrib(E.Attribs.Invincibility, 1);
        Game.SpellM.UseSpell(SpellId.GhostKnight, isFreeCast: true, forceLevel: 1);
        Spawn(goblin, 3, 4);
        var knight = World.FindTagged("Ghost Knight").First();
        while (knight.IsActive) Run(0.02f);
        sceneResult = frame;
    }

    static void OpenGifts()
    {
        var chest = new Item { type = E.LootItemTypes.LootChestTier1 };
        var table = new LootTable { items = [chest, new Item { type = E.LootItemTypes.Bomb }], chances = [10, 90] };
        sceneResult = Enumerable.Range(0, 500).Count(_ => table.TableRoll() == chest);
    }

    /// <summary>The fewer grains of sand are in the air, the better the player can see.</summary>
    static void EnterSandstorm()
    {
        Game.EnviroM.SetEnviroEffect(
            new() { useEnviroEffect = true, type = EnviroEffectType.Dehydrate, prefabSpawnChance = 101 });
        Run(1.1f);
        sceneResult = -Game.spawnedInEnviroEffectPrefab!.Get<Storm>()!.maxParticles;
        Game.ZelkDestroy(Game.EnviroM.GetCurrentEnviroEffect());
        Game.ZelkDestroy(Game.spawnedInEnviroEffectPrefab);
        EnviroEffect.curAmount = 0;
    }

    static void CallPet()
    {
        SavedHero.PetInfo.petLevels[PetId.Bear] = 1;
        SavedHero.PetInfo.curPet = PetId.Bear;
        sceneResult = -Game.PetM.SpawnPet()!.GetModifiedTriggerRate();
        Run(1.5f);
        Spawn(goblin, 2, 4);
        Game.PetM.DoPetAction();
        Run(1);
        Game.PetM.DestroyPet();
        SavedHero.PetInfo.curPet = -1;
    }

    static void DefeatBoss()
    {
        StartRun();
        Vell.stamina = 500;
        Spawn(boss, 4);
        enemies[0].TakeDamage(enemyHealth, DamageType.TrueDamage);
        Run(0.1f);
        Vell.UpdateCurrencies();
        sceneResult = Vell.gold;
        Game.LevelM.gameMode = Game.ActiveGameMode;
        Game.LevelM.EndBossSequence(enemies[0]);
        Run(0.5f);
    }

    static void DefeatRareEnemy()
    {
        StartRun();
        Spawn(rareEnemy, 2);
        enemies[0].DeathEffect((int)DamageType.TrueDamage);
        sceneResult = Game.GenericsParent.All<CollectItem>().Count();
    }

    static void EndRun()
    {
        StartRun();
        SavedHero.PetInfo.petLevels[PetId.Dragon] = 1;
        SavedHero.PetInfo.petXP[PetId.Dragon] = 0;
        SavedHero.PetInfo.curPet = PetId.Dragon;
        Game.ModifyDistance(100);
        Game.StopGame();
        sceneResult = SavedHero.PetInfo.petXP[PetId.Dragon];
        SavedHero.PetInfo.curPet = -1;
    }

    static void Die()
    {
        TakeHit(10_000, DamageType.Magic);
        Run(1.5f);
    }

    static void DieTwice()
    {
        StartRun();
        Spawn(goblin, 3, 4);
        Vell.magic = 0;
        SetAttrib(E.Attribs.ReviveChance, 101);
        Die();
        sceneResult = Vell.stamina;
        Die();
    }
}
