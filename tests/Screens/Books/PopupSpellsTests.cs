using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupSpellsTests : ScreenTestBase
{
    const int barrier = 0, missile = 1, recover = 2;

    static PopupSpells Open(int gold, int coins = 0, params int[] known)
    {
        Hero.level = 30;
        Hero.currentGold = gold;
        Hero.currencyEpicCoins = coins;
        Array.Fill(Hero.curSpells, -1);
        for (int i = 0; i < known.Length; i++)
        {
            Hero.ownedSpells[known[i]] = 1;
            Hero.curSpells[i] = known[i];
        }
        return Open("popupSpells").Get<PopupSpells>()!;
    }

    static void Choose(PopupSpells book, Func<SpellDef, bool> isIt)
    {
        var tile = book.gridIcons.First(tile => isIt(tile.spellDef));
        Finger.Tap(tile.buttonSelect.Object);
        RunSeconds(AnimationSeconds);
    }

    static string? Question => PopupManager.activeOtherUI.SingleOrDefault()?.Get<PopupConfirmation>()!.labelTitle.Text;

    [Fact]
    public void The_first_level_goes_into_a_free_place_and_the_next_one_costs_more()
    {
        var book = Open(gold: 1499);
        Tap("buttonBuy");
        Assert.Equal((1, 999, SpellId.Barrier), (Hero.ownedSpells[SpellId.Barrier], Hero.currentGold, Hero.curSpells[0]));
        Assert.Equal(("lv. 1/5", "1,000", "999"),
            (book.cmpShopSpellInfo.labelLevel.Text, book.cmpShopSpellInfo.labelButton.Text, book.labelGold.Text));
        Assert.True(book.gridIcons[book.selectedID].spriteEquipped.Object.IsActive);
        Tap("buttonBuy");
        Assert.Equal((1, 999, "Need Gold"), (Hero.ownedSpells[SpellId.Barrier], Hero.currentGold, Question));
    }

    [Fact]
    public void Who_lacks_coins_is_not_told_that_he_lacks_gold()
    {
        for (int id = 0; id < Hero.specialUnlocks.Count; id++) Game.PlayerM.SetSpecialUnlock(id, result: true);
        var book = Open(gold: 1_000_000);
        Hero.level = GameDetails.maxLevel;
        Choose(book, spell => spell.costType == (int)E.Currency.Epic);
        Assert.Equal(("icon_epicCoin", "0"), (book.spriteGoldIcon.SpriteName, book.labelGold.Text));
        Tap("buttonBuy");
        Assert.Equal("Need Dozu Voded", Question);
    }

    [Fact]
    public void What_he_takes_along_is_changed_by_taps_on_the_places()
    {
        var book = Open(gold: 0, coins: 0, barrier, missile, recover);
        Hero.ownedSpells[SpellId.Fireball] = 1;
        Tap("buttonSpell0");
        Assert.Equal([-1, SpellId.MagicMissile, SpellId.Recover], Hero.curSpells);

        Choose(book, spell => spell.id == SpellId.Fireball);
        Tap("buttonSpell1");
        Assert.Equal([-1, SpellId.Fireball, SpellId.Recover], Hero.curSpells);
        // It cannot be in two places; the mark goes to the spell that was asked for.
        Tap("buttonSpell2");
        Assert.Equal([-1, SpellId.Fireball, SpellId.Recover], Hero.curSpells);
        Assert.Equal(recover, book.gridIcons[book.selectedID].id);
    }

    [Fact]
    public void A_place_offers_to_learn_only_what_can_be_learned()
    {
        var book = Open(gold: 5000);
        Choose(book, spell => spell.id == SpellId.Recover);
        Tap("buttonSpell2");
        Assert.Equal("Confirm", Question);
        Tap("buttonYes");
        Assert.Equal((1, 3000, SpellId.Recover), (Hero.ownedSpells[SpellId.Recover], Hero.currentGold, Hero.curSpells[0]));

        Choose(book, spell => spell.reqLevel > 30);
        Assert.False(book.cmpShopSpellInfo.buttonBuy.Object.IsActive);
        Tap("buttonSpell2");
        Assert.Null(Question);
        Assert.Equal(3000, Hero.currentGold);
    }
}
