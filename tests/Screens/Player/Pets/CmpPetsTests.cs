/*
 * Checks the pet tab: the lock before the leash is found, buying and equipping pets, upgrades with
 * experience and orbs, and charms. Open gives the hero the leash, gold, orbs and pets before the
 * tab is shown. The results are read from PetInfo, whose arrays are indexed by pet or charm, and
 * from the widgets of the tab.
 */
using Tormalyn;

namespace Tests.Screens;

public class CmpPetsTests : PanelPlayerTestBase
{
    static PetInfo Pets => Hero.PetInfo;

    static CmpPets Open(int gold = 0, int orbs = 0, params (int Pet, int Level, int XP)[] owned)
    {
        SetUpHero();
        Hero.KeyItemInfo.keyItems[KeyItemId.Leash] = 1;
        Hero.currentGold = gold;
        Pets.petOrbs = orbs;
        // Pets that aren't listed keep the level they have after SetUpHero. A level of 0 means
        // that the pet isn't owned.
        foreach (var (pet, level, xp) in owned)
        {
            Pets.petLevels[pet] = level;
            Pets.petXP[pet] = xp;
        }

        return OpenTab<CmpPets>();
    }

    [Fact]
    public void Pets_tab_is_locked_until_the_hero_finds_the_leash()
    {
        // Open would hand over the leash, so this test prepares the hero without it.
        SetUpHero();
        OpenTab<CmpPets>();
        Assert.Equal(
            "You require the [00FF00]Leash[-] key item to unlock pets.",
            Panel.containerLocked.Get<Label>("labelDesc").Text);
        // The button still exists under the lock, so it isn't enough to look for it. A touch at
        // its position must reach something else.
        Assert.NotSame(World.Find("buttonEquip"), Touch.At(Finger.On(World.GetChild("buttonEquip"))));
    }

    [Fact]
    public void Pet_is_equipped_when_it_is_bought_and_can_be_unequipped()
    {
        // This is exactly the price of the fairy, so no gold is left and the dragon can't be
        // bought below.
        var tab = Open(gold: 2500);
        Tap("buttonEquip");

        // The second tap of a double tap must not unequip the pet.
        Finger.Tap("buttonEquip");
        RunSeconds(AnimationSeconds);
        Assert.Equal(0, Hero.currentGold);
        Assert.Equal(1, Pets.petLevels[PetId.Fairy]);
        Assert.Equal(PetId.Fairy, Pets.curPet);
        Assert.Equal("Unequip", tab.buttonEquip.Get<Label>("labelEquip").Text);
        Tap("buttonEquip");
        // No pet is equipped when curPet is -1, because 0 would be a valid index.
        Assert.Equal(-1, Pets.curPet);
        Tap(tab.cmpPetIcons[PetId.Dragon].Object);
        Tap("buttonEquip");
        Assert.Equal("Need Gold", QuestionTitle);
        Assert.Equal(0, Pets.petLevels[PetId.Dragon]);
    }

    /// <summary>
    /// Levels 5 and 6 enclose the limit for the last charm. The other four are open at both.
    /// </summary>
    [Theory, InlineData(5, true), InlineData(6, false)]
    public void Last_charm_is_locked_until_the_pet_has_the_highest_level(int level, bool isLocked)
    {
        var tab = Open(owned: (PetId.Fairy, level, 0));
        Assert.Equal([false, false, false, false, isLocked],
            tab.cmpPetCharmIcons.Select(icon => icon.spriteLock.Object.IsActive));
    }

    /// <summary>
    /// The first upgrade needs 50 XP, which the second case has exactly. With 20 XP the bar is
    /// filled to 20 / 50 = 0.4, and 30 are missing.
    /// </summary>
    [Theory]
    [InlineData(20, true, false, 1)]
    [InlineData(50, false, true, 2)]
    public void Pet_needs_enough_experience_before_it_can_be_upgraded_with_orbs(
        int xp, bool needsXP, bool canUpgrade, int level)
    {
        var tab = Open(orbs: 5, owned: (PetId.Fairy, 1, xp));
        Assert.Equal(needsXP, tab.spriteBarFill.Object.IsActive);
        Assert.Equal(canUpgrade, tab.containerUpgrade.IsActive);
        if (needsXP)
        {
            Assert.Equal("20/50", tab.labelXP.Text);
            Assert.Equal(0.4f, tab.spriteBarFill.FillAmount);
            Assert.Equal("requires [4CFF4C]30[-] xp to level up", tab.labelNeed.Text);
        }
        else
        {
            Tap("buttonUpgrade");
        }

        Assert.Equal(level, Pets.petLevels[PetId.Fairy]);
        // The upgrade uses up all 5 orbs. Without enough experience they are kept.
        Assert.Equal(canUpgrade ? 0 : 5, Pets.petOrbs);
    }

    [Fact]
    public void Charm_is_bought_once_and_can_then_be_switched_off()
    {
        var tab = Open(gold: 100_000, owned: (PetId.Fairy, 1, 0));
        var charm = tab.cmpPetCharmIcons[0];
        Assert.True(charm.spriteSelect.Object.IsActive);
        Tap(charm.spriteIcon.Object);
        Tap("buttonBuy");
        // The status is 1 for a charm that is bought and active, and 2 once it is switched off.
        Assert.Equal(1, Pets.petCharms[0]);
        Assert.Equal(100_000 - charm.petCharmDef!.cost, Hero.currentGold);
        Assert.Null(PopupManager.activePopup);
        Assert.False(charm.spriteSelect.Object.IsActive);
        // For a charm that is already owned, the same tap leads to a popup with another button,
        // which switches it off.
        Tap(charm.spriteIcon.Object);
        TapChild(PopupManager.activePopup!, "containerBG/container1/buttonOkay");
        Assert.Equal(2, Pets.petCharms[0]);
    }
}
