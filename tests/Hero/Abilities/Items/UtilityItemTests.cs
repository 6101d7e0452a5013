using Tormalyn;

namespace Tests.Hero;

/// <summary>
/// Tests items that neither heal nor attack, but affect the pet, the weather, spells or the rules of a dungeon.
/// </summary>
public class UtilityItemTests : HeroTestBase
{
    /// <summary>The change that an item is expected to cause.</summary>
    /// <param name="Prepare">Called before the item is used.</param>
    /// <param name="GetValue">Returns the value that the item changes.</param>
    /// <param name="Change">The difference between the value after and before the use of the item.</param>
    /// <param name="Seconds">The time after which the whole change has happened.</param>
    record ExpectedEffect(Action Prepare, Func<float> GetValue, float Change, float Seconds);

    static readonly Dictionary<int, ExpectedEffect> expectedEffects = new()
    {
        [ItemId.Hourglass] = new(() => _ = new Crowd(1), GetRelativeEnemySpeed, -0.5f, 0),
        [ItemId.TastyBait] = new(DoNothing, CountGoldenPigeons, 1, 0),
        [ItemId.MagicAccordian] = new(() => Game.LevelM.Init(Game.ActiveGameMode!), () => Game.LevelM.curLevelDef!.id == 6 ? 1 : 0, 1, 0),
        [ItemId.Antidote] = new(PoisonHero, () => Vell.curStatusEffects.Count, -1, 0),
        [ItemId.SkillPointPot] = new(DoNothing, () => SavedHero.skillPoints, 1, 0),
        [ItemId.PetTreat] = new(SpawnFairy, () => Vell.stamina, 7, 1),
        [ItemId.GourmetPetTreat] = new(SpawnFairy, () => Vell.stamina, 21, 2.5f),
        [ItemId.MagicTicket] = new(StartSpellCooldown, () => Vell.spellCooldowns[0], -9, 0),
        [ItemId.RecoverScroll] = new(() => Vell.stamina = 100, () => Vell.stamina > 100 ? 1 : 0, 1, 2),
        [ItemId.EnchantScroll] = new(DoNothing, () => Vell.curStatusEffects.Count > 0 ? 1 : 0, 1, 0.5f),
        [ItemId.BarrierScroll] = new(DoNothing, () => Vell.curStatusEffects.Count > 0 ? 1 : 0, 1, 0.5f),
        [ItemId.SunStone] = new(() => SetWeather(EnviroEffectType.Freeze, 20), () => EnviroEffect.curAmount, -20, 0),
        [ItemId.WaterSkin] = new(() => SetWeather(EnviroEffectType.Dehydrate, 50), () => EnviroEffect.curAmount, -35, 8),
        // Reduces the thirst by 35 and heals 140 points, which count as 0.14 here.
        [ItemId.WaterOfLife] = new(() => SetWeather(EnviroEffectType.Dehydrate, 50), () => EnviroEffect.curAmount + Vell.stamina / 1000, -34.86f, 6),
        [ItemId.SacredCharm] = new(() => SetWeather(EnviroEffectType.Cursed, 50), () => EnviroEffect.curAmount, -20, 0),
        [ItemId.GemOfXP] = new(() => SavedHero.level = 90, () => SavedHero.xp, 5000, 5),
    };

    public static TheoryData<int> ItemIds => [.. expectedEffects.Keys];

    [Theory, MemberData(nameof(ItemIds))]
    public void Utility_item_changes_the_stat_that_it_affects_by_the_expected_amount(int id)
    {
        var effect = expectedEffects[id];
        effect.Prepare();
        float before = effect.GetValue();
        UseItem(id);
        RunSeconds(effect.Seconds);
        Assert.Equal(effect.Change, effect.GetValue() - before, 0.02f);
    }

    [Fact]
    public void Dungeon_items_last_until_the_next_shop_or_the_end_of_the_run()
    {
        // Using an item twice must have the same effect as using it once.
        int[] itemIds =
        [
            ItemId.RulebreakersCharm, ItemId.EnchantedTorch, ItemId.QuicksilverShard, ItemId.FightersRemedy,
            ItemId.RulebreakersCharm, ItemId.EnchantedTorch, ItemId.QuicksilverShard, ItemId.FightersRemedy,
            ItemId.GoodLuckSerum, ItemId.ShadowSolution,
        ];

        Game.StopGame();
        RunSeconds(1);
        Game.AllocateDungeonDirect(0, 3, 3000);
        var dungeon = Game.DailyDungeon!;
        var mode = dungeon.curLevSet._GameModeDef;
        Game.StartGame(mode);
        Game.LevelM.Stop();
        mode.modeRules[(int)ModeRules.NoPets] = 1;

        var normalValues = GetAffectedValues();
        foreach (bool endsWithRun in new[] { false, true })
        {
            foreach (int id in itemIds) UseItem(id);
            RunFrames(2);
            Assert.Equal((0.9f, 1.1f, 7.5f),
                (Vell.damageReduction, Vell.damageModifier, Game.UseItemM.GetItemCooldown(ItemId.HPPotion)));
            Assert.False(Game.GetRule(ModeRules.NoPets));
            var improvedValues = GetAffectedValues();
            Assert.NotEqual(normalValues, improvedValues);

            // The Lich's stare removes buffs like this, but the effects of these items stay.
            Game.StatusEffectM.RemovePlayerEffect(index: -1, all: true, positiveOnly: true);
            Assert.Equal(improvedValues, GetAffectedValues());

            if (endsWithRun) Game.StopGame();
            else dungeon.curLevelSetIncrement++;
            RunSeconds(1);
            Assert.Equal(1, mode.modeRules[(int)ModeRules.NoPets]);
            if (!endsWithRun) Assert.Equal(normalValues, GetAffectedValues());
        }

        Assert.Equal(15, Game.UseItemM.GetItemCooldown(ItemId.HPPotion));

        static float[] GetAffectedValues() =>
        [
            Vell.damageReduction,
            Vell.damageModifier,
            Game.UseItemM.GetItemCooldown(ItemId.HPPotion),
            Game.GetAttrib(E.Attribs.Luck),
            Game.GetAttrib(E.Attribs.Dodge),
        ];
    }

    static void UseItem(int id) => Game.UseItemM.UseItem(id, forceUse: true);

    static void DoNothing() { }

    /// <summary>Returns the current speed of an enemy as a fraction of its normal speed.</summary>
    static float GetRelativeEnemySpeed()
    {
        var enemy = Game.IterateEnemies().First(enemy => enemy is { IsStationary: false, IsPickup: false });
        return enemy.GetModifiedSpeed() / enemy.curSpeed;
    }

    static float CountGoldenPigeons() =>
        Game.IterateEnemies().Count(enemy => enemy.definition.GetID() == (int)E.RareEnemies.GoldenPigeon);

    static void PoisonHero() => Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.Poison, checkResist: false);

    static void StartSpellCooldown()
    {
        SavedHero.curSpells[0] = SpellId.Recover;
        Vell.spellCooldowns[0] = 9;
    }

    static void SpawnFairy()
    {
        // At her highest level, the fairy heals 4 to 7 points. With a minimum of 7, the result is certain.
        SavedHero.PetInfo.petLevels[PetId.Fairy] = 6;
        SavedHero.PetInfo.curPet = PetId.Fairy;
        Game.PetM.GetPetByID(PetId.Fairy)!.values1[5] = 7;
        Game.PetM.SpawnPet();
        Vell.stamina = 500;
        RunSeconds(2);
    }

    static void SetWeather(EnviroEffectType type, float amount)
    {
        Game.EnviroM.SetEnviroEffect(
            new() { useEnviroEffect = true, type = type, prefabSpawnChance = 0, increment = 0 });
        EnviroEffect.curAmount = amount;
        Vell.stamina = 500;
    }
}
