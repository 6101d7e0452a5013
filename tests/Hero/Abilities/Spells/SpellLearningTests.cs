/*
 * Checks how buying a spell changes its level, the hero's gold and the spell slots, and what a
 * cast takes from mana or health. xUnit creates a new instance for each test case, so the
 * constructor sets the same starting point every time: no lucky casts, 100 mana and Fireball at
 * level 2. The tests then change single values and act through the spell manager.
 */
using Tormalyn;

namespace Tests.Hero;

/// <summary>Buying spells, and what it costs to cast them.</summary>
public class SpellLearningTests : HeroTestBase
{
    static SpellManager Book => Game.SpellM;
    static SpellDef Row(int id) => Game.Data.spells.spellData[id];

    public SpellLearningTests()
    {
        // These chances would make the mana, health and number of casts random.
        foreach (var chance in new[] { E.Attribs.FreeCast, E.Attribs.CopySpellChance, E.Attribs.SpellBonusHP }) SetAttrib(chance, 0);
        SetAttrib(E.Attribs.MaxMana, 100);
        Vell.magic = 100;
        SavedHero.ownedSpells[SpellId.Fireball] = 2;
    }

    [Fact]
    public void Bought_spell_goes_into_a_free_slot_and_stops_at_its_highest_level()
    {
        // -1 marks an empty slot.
        Array.Fill(SavedHero.curSpells, -1);
        SetAttrib(E.Attribs.SpellSlots, 1);
        SavedHero.Internal_SetCurrencyGold(100_000);
        for (int i = 0; i < 9; i++) Book.AcquiredSpell(Row(SpellId.Barrier), deductGold: true);
        // Level n costs 500 * n gold, so five levels cost 7500 and leave 92,500. The other four
        // purchases must be free.
        Assert.Equal((5, 100_000 - 500 * (1 + 2 + 3 + 4 + 5)), (Book.GetSpellLevel(SpellId.Barrier), SavedHero.CurrencyGold));
        Book.AcquiredSpell(Row(SpellId.Enchant), deductGold: false);
        // Barrier has taken the only usable slot, so Enchant is not equipped, although the array
        // has room for three spells.
        Assert.Equal([SpellId.Barrier, -1, -1], SavedHero.curSpells);
    }

    [Theory]
    //          mana, chance of a free cast, of a double cast, mana left, casts
    [InlineData(10,  0,    0,      0,    1)]
    [InlineData(9,   0,    0,      9,    0)]
    [InlineData(50,  100,  0,      50,   1)]
    [InlineData(50,  0,    100,    40,   2)]
    public void Casting_a_spell_needs_and_costs_mana(float mana, float free, float twice, float left, int casts)
    {
        // Replaces the zero chances from the constructor; 100 makes the lucky cast certain.
        SetAttrib(E.Attribs.FreeCast, free);
        SetAttrib(E.Attribs.CopySpellChance, twice);
        Vell.magic = mana;
        Book.UseSpell(SpellId.Fireball);
        RunSeconds(0.5f);
        Assert.Equal(left, Vell.magic);
        Assert.Equal(casts, Game.projectilePoolT.Children.Count(missile => missile.Object is { Name: "Fireball", IsActive: true }));
        // A double cast counts as one used spell, and a cast that fails for lack of mana as none.
        Assert.Equal(MathF.Min(casts, 1), SavedHero.statsOverall[(int)E.StatsOverall.SpellsUsed]);
    }

    [Fact]
    public void Painful_magic_rule_hurts_hero_but_never_kills()
    {
        Game.ActiveGameMode = new GameModeDef(0, E.GameModes.Endless, 1, 1);
        Game.ActiveGameMode.modeRules[(int)ModeRules.PainfulMagic] = 1;
        Book.UseSpell(SpellId.Fireball);
        Assert.Equal(995, Vell.stamina);
        Vell.stamina = 3;
        Book.UseSpell(SpellId.Fireball);
        // The spell costs 5 health, as seen above, but the hero has only 3. He keeps 0.1 instead
        // of dropping to -2.
        Assert.Equal(0.1f, Vell.stamina, 0.01f);
        Assert.False(Vell.isDying);
    }

    [Fact]
    public void Preloading_spells_does_not_affect_hero_or_statistics()
    {
        for (int id = 0; id < Game.Data.spells.spellData.Length; id++) Book.UseSpell(id, isFreeCast: true, preInstantiate: true);
        Assert.Equal((1000, 100), (Vell.stamina, Vell.magic));
        Assert.Empty(Vell.curStatusEffects);
        Assert.Equal(0, SavedHero.statsOverall[(int)E.StatsOverall.SpellsUsed]);
        // Preloading may fill the pools, but no object in them may be active.
        Assert.DoesNotContain(Book.spellPool.Values.SelectMany(made => made), spell => spell.Object.IsActive);
        Assert.DoesNotContain(Game.BattleEffectM.effectPool.Values.SelectMany(made => made), effect => effect.Object.IsActive);
    }
}
