/*
 * Fills a grid with spell tiles and keeps an info panel, the selection and the currency balance in
 * step with one selected spell. Opening runs Init, which fills the grid and then selects Barrier.
 * From then on, a tap on a tile or a call to Refresh leads to UpdateSpellInformation, which
 * records the spell and redraws whatever depends on it. The tiles hold no selection state of their
 * own here: the popup's selectedSpell and selectedID have to describe the same tile.
 */
namespace Tormalyn;

/// <summary>The popup in which the hero buys and equips spells.</summary>
public sealed class PopupSpells : OviPopup, IRefreshable
{
    public Label labelGold;
    public Picture spriteGoldIcon;
    public Grid grid;
    public ScrollView scrollView;
    public CmpShopSpellInfo cmpShopSpellInfo;

    /// <summary>The tiles, in the order of the list.</summary>
    public readonly List<CmpShopSpellIcon> gridIcons = [];

    /// <summary>The index of the selected tile in <see cref="gridIcons"/>.</summary>
    public int selectedID;

    /// <summary>The spell that <see cref="cmpShopSpellInfo"/> describes.</summary>
    public SpellDef selectedSpell;

    /// <summary>Returns true if the hero has to unlock the spell in a special way before he can buy it.</summary>
    internal static bool NeedsSpecialUnlock(SpellDef spell) =>
        spell.specialUnlockID != -1 && Game.PlayerM.GetSpecialLocked(spell.specialUnlockID);

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteGoldIcon = Get<Picture>("spriteGold");
        labelGold = spriteGoldIcon.Get<Label>("labelGold");
        scrollView = Get<ScrollView>("containerGear");
        grid = scrollView.Get<Grid>("panelGrid");
        cmpShopSpellInfo = Get<CmpShopSpellInfo>("containerInfo/cmpShopSpellInfo");
    }

    protected override void OnStart()
    {
        base.OnStart();
        Init();
    }

    public void Init() => UpdateContents();

    /// <summary>
    /// Shows the current spell again, for example after its level has changed. It needs a selected
    /// spell, so Init must have run, and it doesn't fill the list again.
    /// </summary>
    public void Refresh() => UpdateSpellInformation(selectedSpell);

    public void UpdateContents()
    {
        Populate(Game.SpellM.spellData.allSpells);
        // Must come after Populate, because selecting a spell writes to its tile. For the same
        // reason the spell chosen here needs a visible tile.
        UpdateSpellInformation(Game.SpellM.GetSpellById(SpellId.Barrier)!);
    }

    /// <summary>Fills the list. Some spells are hidden until the hero has learned them.</summary>
    public void Populate(List<SpellDef> spells)
    {
        // Skipped spells shift the tiles: if the second of three spells is hidden, the third gets
        // tile index 1, not 2. That is why tiles are looked up by spell id and not by their
        // position in allSpells.
        var visibleSpells = spells.Where(spell => !spell.hiddenUntilOwned || spell.GetLevel() > 0);
        grid.Fill(gridIcons, "UI/Cmps/cmpShopSpellIcon", visibleSpells,
            (icon, spell) => icon.SetContents(spell, this));
    }

    public void ClearList() => grid.Clear(gridIcons);

    public void SetSelectedIcon(int id) => selectedID = LearnableIcon.SelectById(gridIcons, id, selectedID);

    public void SetEquippedIcons()
    {
        // IsSpellEquipped returns -1 for a spell that isn't equipped, so a result of 0 counts as
        // equipped.
        foreach (var icon in gridIcons) icon.SetEquipped(Game.SpellM.IsSpellEquipped(icon.id) != -1);
    }

    /// <summary>
    /// Writes selectedSpell into the tile at selectedID. If the two didn't match, the tile would
    /// turn into that of another spell.
    /// </summary>
    public void UpdateSelected() => gridIcons[selectedID].SetContents(selectedSpell, this);

    /// <summary>
    /// The order matters. The spell and its index are set before UpdateSelected uses both, and
    /// SetEquippedIcons comes after it because SetContents on a tile switches the equipped mark
    /// off.
    /// </summary>
    public void UpdateSpellInformation(SpellDef spell)
    {
        selectedSpell = spell;
        cmpShopSpellInfo.SetContents(spell, this);
        SetSelectedIcon(spell.id);
        UpdateSelected();
        SetEquippedIcons();
        // The balance depends on the spell's cost type, so it is shown again with each selection.
        ShopStyle.ShowBalance(spriteGoldIcon, labelGold, spell.costType);
    }

    public void Buy() => cmpShopSpellInfo.buttonBuy.Buy();
}

/// <summary>The tile of a spell.</summary>
public sealed class CmpShopSpellIcon : LearnableIcon
{
    public Picture spriteIcon, spriteEquipped, spriteMysteryLock;
    public ButtonSelectSpell buttonSelect;
    public SpellDef spellDef;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteIcon = Get<Picture>("spriteIcon");
        spriteEquipped = Get<Picture>("spriteEquipped");
        spriteMysteryLock = Get<Picture>("spriteMysteryLock");
        buttonSelect = Get<ButtonSelectSpell>("buttonSelect");
    }

    /// <summary>
    /// Serves both to fill a new tile and to redraw the selected one. It leaves the tile marked as
    /// not equipped, so the caller has to run SetEquippedIcons afterwards.
    /// </summary>
    public void SetContents(SpellDef spell, PopupSpells popup)
    {
        id = spell.id;
        spellDef = spell;
        bool isSecret = PopupSpells.NeedsSpecialUnlock(spell);
        spriteIcon.SpriteName = GetSpriteName(spell);
        spriteIcon.Color = ShopStyle.GetIconColor(isOwned: spell.GetLevel() > 0);
        // At most one of the two locks is visible. A spell that still needs its special unlock
        // shows only the mystery lock, even if the hero's level is too low as well.
        spriteLock.Object.SetActive(!isSecret && PlayerManager.CurPlayer.level < spell.reqLevel);
        spriteMysteryLock.Object.SetActive(isSecret);
        SetLevel();
        SetEquipped(false);
        buttonSelect.cmpSpell = this;
        buttonSelect.thisSpell = spell;
        buttonSelect.parentPopup = popup;
    }

    internal static string GetSpriteName(SpellDef spell)
    {
        string sprite = "spellIcon_" + spell.id;
        return spell.GetIsMaxed() ? sprite + "_gold" : sprite;
    }

    public void SetLevel()
    {
        containerLevel.Object.SetActive(spellDef.GetLevel() > 0);
        // The cast keeps the fraction: level 2 of 5 fills 0.4 of the sprite, where a division of
        // whole numbers would give 0.
        spriteFill.FillAmount = (float)spellDef.GetLevel() / spellDef.GetMaxLevel();
    }

    /// <summary>
    /// Applies the level again after the base method has run, so that the level container still
    /// follows the spell's level. It reads spellDef, so the tile needs its contents before it can
    /// be selected.
    /// </summary>
    public override void SetSelect(bool on)
    {
        base.SetSelect(on);
        SetLevel();
    }

    public void SetEquipped(bool on) => spriteEquipped.Object.SetActive(on);
}

/// <summary>Selects a spell in the list.</summary>
public sealed class ButtonSelectSpell : ButtonOvi
{
    public CmpShopSpellIcon cmpSpell;
    public SpellDef thisSpell;
    public PopupSpells parentPopup;

    protected override void OnCreate()
    {
        base.OnCreate();
        ignoreGraphicSwap = true;
        dontRunPopOnClick = true;
        // The callback reads its fields when it runs, not here, so SetContents can assign the
        // spell and the popup after this button has been created.
        BulgeCallback = () => parentPopup.UpdateSpellInformation(thisSpell);
    }
}
