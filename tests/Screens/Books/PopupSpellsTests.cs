/*
 * Checks how the spell popup buys, equips, removes and replaces spells. A test first calls Open,
 * which writes the hero's level, money and spell slots and then shows the popup, so the popup
 * starts from known values. It then picks a tile with SelectSpell, or keeps the initial selection,
 * and taps buttons by name. Results are read from the hero's static data, the popup's labels and
 * QuestionTitle.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupSpellsTests : ScreenTestBase
{
    const int barrier = 0, missile = 1, recover = 2;

    /// <summary>
    /// Slots are filled from index 0 in argument order, and -1 marks an empty one. Each equipped
    /// spell also becomes owned at level 1.
    /// </summary>
    static PopupSpells Open(int gold, int coins = 0, params int[] equippedSpells)
    {
        Hero.level = 30;
        Hero.currentGold = gold;
        Hero.currencyEpicCoins = coins;
        Array.Fill(Hero.curSpells, -1);
        for (int i = 0; i < equippedSpells.Length; i++)
        {
            Hero.ownedSpells[equippedSpells[i]] = 1;
            Hero.curSpells[i] = equippedSpells[i];
        }
        return Open("popupSpells").Get<PopupSpells>()!;
    }

    static void SelectSpell(PopupSpells popup, Func<SpellDef, bool> predicate)
    {
        var tile = popup.gridIcons.First(tile => predicate(tile.spellDef));
        Finger.Tap(tile.buttonSelect.Object);
        RunSeconds(AnimationSeconds);
    }

    /// <summary>
    /// Null means that no question is open. More than one open question makes SingleOrDefault
    /// throw, which fails the test.
    /// </summary>
    static string? QuestionTitle =>
        PopupManager.activeOtherUI.SingleOrDefault()?.Get<PopupConfirmation>()!.labelTitle.Text;

    [Fact]
    public void Bought_spell_is_equipped_in_a_free_slot_and_its_next_level_costs_more()
    {
        // The first level costs 500, so 1499 leaves 999. The next level costs 1,000, one more than
        // that, so the second tap must only ask for gold.
        var popup = Open(gold: 1499);
        Tap("buttonBuy");
        Assert.Equal((1, 999, SpellId.Barrier),
            (Hero.ownedSpells[SpellId.Barrier], Hero.currentGold, Hero.curSpells[0]));
        Assert.Equal(("lv. 1/5", "1,000", "999"),
            (popup.cmpShopSpellInfo.labelLevel.Text, popup.cmpShopSpellInfo.labelButton.Text, popup.labelGold.Text));
        Assert.True(popup.gridIcons[popup.selectedID].spriteEquipped.Object.IsActive);

        Tap("buttonBuy");
        Assert.Equal((1, 999, "Need Gold"), (Hero.ownedSpells[SpellId.Barrier], Hero.currentGold, QuestionTitle));
    }

    [Fact]
    public void Spell_that_costs_epic_coins_asks_for_epic_coins_if_the_hero_has_too_few()
    {
        for (int id = 0; id < Hero.specialUnlocks.Count; id++) Game.PlayerM.SetSpecialUnlock(id, result: true);
        var popup = Open(gold: 1_000_000);
        // Raised after Open because Open sets the level to 30.
        Hero.level = GameDetails.maxLevel;
        SelectSpell(popup, spell => spell.costType == (int)E.Currency.Epic);
        Assert.Equal(("icon_epicCoin", "0"), (popup.spriteGoldIcon.SpriteName, popup.labelGold.Text));

        Tap("buttonBuy");
        Assert.Equal("Need Dozu Voded", QuestionTitle);
    }

    [Fact]
    public void Tapping_a_spell_slot_removes_its_spell_or_replaces_it_with_the_selected_one()
    {
        var popup = Open(gold: 0, coins: 0, barrier, missile, recover);
        Hero.ownedSpells[SpellId.Fireball] = 1;
        Tap("buttonSpell0");
        Assert.Equal([-1, SpellId.MagicMissile, SpellId.Recover], Hero.curSpells);

        SelectSpell(popup, spell => spell.id == SpellId.Fireball);
        Tap("buttonSpell1");
        Assert.Equal([-1, SpellId.Fireball, SpellId.Recover], Hero.curSpells);

        // The selected spell can't be in two slots, so the tap selects the spell in this slot instead.
        Tap("buttonSpell2");
        Assert.Equal([-1, SpellId.Fireball, SpellId.Recover], Hero.curSpells);
        Assert.Equal((recover, recover), (popup.gridIcons[popup.selectedID].id, popup.selectedSpell.id));
    }

    [Fact]
    public void Tapping_a_spell_slot_offers_to_buy_the_selected_spell_only_if_it_is_available()
    {
        // Recover costs 2000, so 3000 remain. Although slot 2 is tapped, the bought spell goes
        // into slot 0, the first free one.
        var popup = Open(gold: 5000);
        SelectSpell(popup, spell => spell.id == SpellId.Recover);
        Tap("buttonSpell2");
        Assert.Equal("Confirm", QuestionTitle);

        Tap("buttonYes");
        Assert.Equal((1, 3000, SpellId.Recover),
            (Hero.ownedSpells[SpellId.Recover], Hero.currentGold, Hero.curSpells[0]));

        // Open set level 30, so a spell that requires more can't be bought, and tapping a slot
        // must neither ask nor take gold.
        SelectSpell(popup, spell => spell.reqLevel > 30);
        Assert.False(popup.cmpShopSpellInfo.buttonBuy.Object.IsActive);

        Tap("buttonSpell2");
        Assert.Null(QuestionTitle);
        Assert.Equal(3000, Hero.currentGold);
    }
}
