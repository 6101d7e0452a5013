/*
 * Checks the spell manager's bookkeeping: levels, gold and slots when a spell is bought, and mana,
 * health and statistics when it is cast. The constructor runs before each test case and removes
 * chance from the results, so a test that needs a lucky cast sets its own probability afterwards.
 * Casts are judged by the hero's values and by the active objects in the pools, which need a
 * moment of game time to appear.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Hero;

/// <summary>Tests buying spells, and the mana and health that casting them costs.</summary>
public class SpellManagerTests : HeroTestBase
{
    static SpellManager Spells => Game.SpellM;

    public SpellManagerTests()
    {
        SetAttrib(E.Attribs.FreeCast, 0);
        SetAttrib(E.Attribs.CopySpellChance, 0);
        SetAttrib(E.Attribs.SpellBonusHP, 0);
        SetAttrib(E.Attribs.MaxMana, 100);
        Vell.magic = 100;
        // The list holds the level of each spell by its id, so this makes Fireball castable at
        // level 2.
        SavedHero.ownedSpells[SpellId.Fireball] = 2;
    }

    [Fact]
    public void Buying_a_spell_again_raises_its_level_but_takes_no_gold_at_the_maximum_level()
    {
        const int totalPrice = 500 * (1 + 2 + 3 + 4 + 5);
        SavedHero.Internal_SetCurrencyGold(100_000);
        var barrier = Game.Data.spells.spellData[SpellId.Barrier];
        // Four more purchases than there are levels. They must change neither the level nor the
        // gold, which ends at 100,000 - 7500 = 92,500.
        for (int i = 0; i < 9; i++) Spells.AcquiredSpell(barrier, deductGold: true);
        Assert.Equal((5, 100_000 - totalPrice), (Spells.GetSpellLevel(SpellId.Barrier), SavedHero.CurrencyGold));
    }

    [Fact]
    public void New_spell_is_equipped_only_if_a_slot_is_empty()
    {
        Array.Fill(SavedHero.curSpells, -1);
        SetAttrib(E.Attribs.SpellSlots, 1);
        // The order matters: Barrier comes first and takes the single slot, so none is left for
        // Enchant.
        foreach (int id in new[] { SpellId.Barrier, SpellId.Enchant })
        {
            Spells.AcquiredSpell(Game.Data.spells.spellData[id], deductGold: false);
        }

        Assert.Equal([SpellId.Barrier, -1, -1], SavedHero.curSpells);
    }

    /// <summary>
    /// Fireball costs 10 mana at the level set in the constructor. Exactly 10 is enough, 9 is not,
    /// and a double cast from 50 leaves 40 because the copy is free.
    /// </summary>
    [Theory]
    //          mana  chance of a  chance of a  expected   expected
    //                free cast    double cast  mana left  casts
    [InlineData(10,   0,           0,           0,         1)]
    [InlineData(9,    0,           0,           9,         0)]
    [InlineData(50,   100,         0,           50,        1)]
    [InlineData(50,   0,           100,         40,        2)]
    public void Casting_a_spell_costs_mana_once_and_is_impossible_without_enough_mana(
        float mana, float freeCastChance, float doubleCastChance, float manaLeft, int castCount)
    {
        SetAttrib(E.Attribs.FreeCast, freeCastChance);
        SetAttrib(E.Attribs.CopySpellChance, doubleCastChance);
        Vell.magic = mana;
        Spells.UseSpell(SpellId.Fireball);
        // Gives the second fireball time to appear while the first one is still active.
        RunSeconds(0.5f);

        Assert.Equal(manaLeft, Vell.magic);
        int fireballCount =
            Game.projectilePoolT.Children.Count(child => child.Object is { Name: "Fireball", IsActive: true });
        Assert.Equal(castCount, fireballCount);
        // The statistic counts successful uses, not projectiles: 0, 1 and 2 casts give 0, 1 and 1.
        Assert.Equal(MathF.Min(castCount, 1), SavedHero.statsOverall[(int)E.StatsOverall.SpellsUsed]);
    }

    [Fact]
    public void Painful_magic_rule_hurts_hero_but_never_kills()
    {
        // The rule is read from the active game mode, so the mode is replaced before the cast.
        Game.ActiveGameMode = new GameModeDef(id: 0, E.GameModes.Endless, goldMultiple: 1, xpMultiple: 1);
        Game.ActiveGameMode.modeRules[(int)ModeRules.PainfulMagic] = 1;
        Spells.UseSpell(SpellId.Fireball);
        Assert.Equal(995, Vell.stamina);

        // Less than the 5 health that the first cast took, so the full price would kill the hero.
        // The rule must stop at 0.1.
        Vell.stamina = 3;
        Spells.UseSpell(SpellId.Fireball);
        Assert.Equal(0.1f, Vell.stamina, 0.01f);
        Assert.False(Vell.isDying);
    }

    [Fact]
    public void Preloading_spells_does_not_affect_hero_or_statistics()
    {
        int spellCount = Game.Data.spells.spellData.Length;
        // Goes through every spell in the data table, including those that the hero doesn't own.
        for (int id = 0; id < spellCount; id++) Spells.UseSpell(id, isFreeCast: true, preInstantiate: true);
        Assert.Equal((1000, 100), (Vell.stamina, Vell.magic));
        Assert.Empty(Vell.curStatusEffects);
        Assert.Equal(0, SavedHero.statsOverall[(int)E.StatsOverall.SpellsUsed]);
        // The pools may contain objects after preloading, but an active one would mean that a
        // spell was really cast.
        Assert.DoesNotContain(Spells.spellPool.Values.SelectMany(pool => pool), spell => spell.Object.IsActive);
        var battleEffects = Game.BattleEffectM.effectPool.Values.SelectMany(pool => pool);
        Assert.DoesNotContain(battleEffects, effect => effect.Object.IsActive);
    }
}
