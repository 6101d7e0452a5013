/*
 * Shows the details of an item that depend on its type, with one component per type. The shop
 * passes each selected item to all of them through Init, which hides the components of other types
 * and calls Show on the matching one. Show fills the component's own labels and, if there is a
 * shop, also the shop's shared description and level labels through ShowTexts. ShowHowToUnlock
 * then replaces the description for locked gear and spells, so it has to run after ShowTexts.
 */
namespace Tormalyn;

/// <summary>Details that only one type of item has. The component hides itself for items of other types.</summary>
public interface IShopInfo
{
    /// <summary>
    /// The shop is null if the item is shown without one; then there are no shared labels to fill.
    /// </summary>
    void Init(BaseItemDef itemDef, PopupItemShop? shop);
}

public abstract class CmpShopInfo<T> : Component, IShopInfo where T : BaseItemDef
{
    protected static PlayerDef Hero => Game.CurPlayer;
    protected static Color Red => GameDetails.GetColor(E.Colors.DamageRed);

    public void Init(BaseItemDef itemDef, PopupItemShop? shop)
    {
        // This compares the exact type, so an item of a class derived from T would not match.
        bool isMyType = itemDef.GetType() == typeof(T);
        Object.SetActive(isMyType);
        if (!isMyType) return;

        // The reset comes after the type check because the shop calls Init on its components in
        // turn. Otherwise a component of another type could wipe the texts that the matching one
        // has just written.
        if (shop is not null) ShowTexts(shop, "", "");
        Show((T)itemDef, shop);
    }

    protected abstract void Show(T item, PopupItemShop? shop);

    /// <summary>
    /// The warning colours only the level text. The description is set back to white each time,
    /// which undoes the red left by ShowHowToUnlock.
    /// </summary>
    protected static void ShowTexts(PopupItemShop shop, string desc, string level, bool isWarning = false)
    {
        shop.labelDesc.Text = desc;
        shop.labelDesc.Color = Color.White;
        shop.labelLevel.Text = level;
        shop.labelLevel.Color = isWarning ? Red : Color.White;
    }

    /// <summary>
    /// An id of -1 means that the item has no special unlock. It is tested first, so that -1 is not
    /// used for the lookup.
    /// </summary>
    protected static bool IsLocked(T item) =>
        item.specialUnlockID != -1 && Game.PlayerM.GetSpecialLocked(item.specialUnlockID);

    /// <summary>
    /// Call this only if IsLocked is true, since the unlock id is used as an index here and -1 has
    /// no entry. It turns the description on because the gear component hides it for gear other
    /// than accessories.
    /// </summary>
    protected static void ShowHowToUnlock(T item, PopupItemShop shop)
    {
        shop.labelDesc.Object.SetActive(true);
        shop.labelDesc.Text = Game.Data.specialUnlocks.data[item.specialUnlockID].unlockDesc;
        shop.labelDesc.Color = Red;
    }
}

/// <summary>The stats and special attributes of a piece of gear.</summary>
public class CmpShopGearInfoNew : CmpShopInfo<GearDef>
{
    /// <summary>
    /// These counts must match the child objects, which are found by number: containerValue0 to
    /// containerValue2, and containerSpecial0 and containerSpecial1.
    /// </summary>
    const int statCount = 3;
    const int specialCount = 2;

    public readonly Label[] labelStats = new Label[statCount];
    public readonly Label[] labelValues = new Label[statCount];
    public readonly Label[] labelSpecials = new Label[specialCount];
    public readonly Picture[] spriteSpecials = new Picture[specialCount];
    public Picture spriteMagicDamage;

    protected override void OnCreate()
    {
        for (int i = 0; i < statCount; i++)
        {
            labelStats[i] = Get<Label>($"containerValue{i}/labelStat");
            labelValues[i] = Get<Label>($"containerValue{i}/labelValue");
        }

        for (int i = 0; i < specialCount; i++)
        {
            labelSpecials[i] = Get<Label>($"containerSpecial{i}/labelSpecial");
            spriteSpecials[i] = Get<Picture>($"containerSpecial{i}/spriteSpecialIcon");
        }

        spriteMagicDamage = Get<Picture>("containerValue0/spriteMagicDamage");
    }

    protected override void Show(GearDef gear, PopupItemShop? shop)
    {
        bool isLocked = IsLocked(gear);
        if (shop is not null)
        {
            bool isUnlocked = gear.GetIsUnlocked();
            // A legend requirement takes precedence over the normal one. With reqLegendLevel 2 and
            // reqLevel 50, the text is "Req Legend 2".
            string requiredLevel = gear.reqLegendLevel > 0
                ? $"Req Legend {gear.reqLegendLevel}"
                : $"Req Lv. {gear.reqLevel}";
            ShowTexts(shop, gear.desc, requiredLevel, isWarning: !isUnlocked);
            // The requirement is visible only while it is not met, so it always appears in red.
            shop.labelLevel.Object.SetActive(!isUnlocked);
            shop.labelDesc.Object.SetActive(gear.gearType == E.GearTypes.Accessory);
            if (isLocked) ShowHowToUnlock(gear, shop);
        }

        ShowStats(gear, isLocked);
    }

    /// <summary>Shows the stats and special attributes, or "???" if the gear is locked.</summary>
    protected void ShowStats(GearDef gear, bool isLocked)
    {
        GearText.ShowStats(gear, labelStats, labelValues, isLocked);

        bool hasLevel = Hero.level >= gear.reqLevel;
        spriteMagicDamage.Object.SetActive(gear.attackType == DamageType.Magic && hasLevel && !isLocked);
        for (int i = 0; i < specialCount; i++)
        {
            // The length is tested first because gear can have fewer attributes than there are
            // rows. For two attributes of which the second is None, unlocked gear shows one row,
            // but locked gear shows both as unknown and so doesn't reveal which is empty.
            bool isShown = i < gear.specialAttribs.Length && (isLocked || gear.specialAttribs[i] != E.Attribs.None);
            labelSpecials[i].Object.SetActive(isShown);
            spriteSpecials[i].Object.SetActive(isShown);
            if (!isShown) continue;

            labelSpecials[i].Text = isLocked
                ? GearText.Unknown
                : GearText.DescribeSpecial(gear, gear.specialAttribs[i], textIfUnchanged: "");
        }
    }
}

public sealed class CmpShopItemInfoNew : CmpShopInfo<UseItemDef>
{
    public SceneObject? containerEquipped;

    protected override void OnCreate()
    {
        containerEquipped = Find("containerEquippedItems");
        containerEquipped?.SetActive(false);
    }

    protected override void Show(UseItemDef item, PopupItemShop? shop)
    {
        // All texts of this type go to the shop's labels, so without a shop there is nothing to
        // write.
        if (shop is null) return;

        string limit = Invariant.Format(Hero.staticAttribs[(int)E.Attribs.MaxUseItems]);
        // With 3 owned and a limit of 5 this gives "QTY 3/5". The colour depends on isMaxed, not
        // on these two numbers.
        string quantity = $"QTY {item.GetQuantity()}/{limit}";
        ShowTexts(shop, Game.UseItemM.GetItemDesc(item.id), quantity, isWarning: item.isMaxed);
    }
}

public sealed class CmpShopSpellInfoNew : CmpShopInfo<SpellDef>
{
    public SceneObject? containerEquipped;
    public Label labelNext, labelNextTitle, labelManaCost;

    protected override void OnCreate()
    {
        containerEquipped = Find("containerEquippedSpells");
        containerEquipped?.SetActive(false);
        labelNext = Get<Label>("labelNext");
        labelNextTitle = Get<Label>("labelNextTitle");
        labelManaCost = Get<Label>("containerManaCost/labelManaCost");
        labelNext.Object.SetActive(false);
        labelNextTitle.Object.SetActive(false);
    }

    protected override void Show(SpellDef spell, PopupItemShop? shop)
    {
        if (shop is not null) ShowTexts(shop, spell.desc, DescribeLevel(spell), isWarning: spell.GetLevel() <= 0);

        labelManaCost.Text = Invariant.Format(spell.magicCost);
        // The cost is compared with the maximum mana, not the current mana. A cost of 30 is white
        // at a maximum of 30 and red at 29.
        labelManaCost.Color = Game.GetAttrib(E.Attribs.MaxMana) < spell.magicCost ? Red : Color.White;
        if (shop is not null && IsLocked(spell)) ShowHowToUnlock(spell, shop);
    }

    /// <summary>
    /// With a maximum of 5, level 3 gives "lv. 3/5" and level 5 gives the maxed text. At level 0, a
    /// spell with reqLevel 10 gives "Req Lv. 10" to a hero of level 7 and "Not Learned" to one of
    /// level 10.
    /// </summary>
    static string DescribeLevel(SpellDef spell)
    {
        int level = spell.GetLevel();
        int maxLevel = spell.GetMaxLevel();
        if (level > 0) return level == maxLevel ? "[4CFF4C]Maxed" : $"lv. {level}/{maxLevel}";

        return Hero.level < spell.reqLevel ? $"Req Lv. {spell.reqLevel}" : "Not Learned";
    }
}

/// <summary>
/// Key items, like pets below, have no level, so the empty string leaves that label blank.
/// </summary>
public sealed class CmpShopKeyItemInfoNew : CmpShopInfo<KeyItemDef>
{
    protected override void Show(KeyItemDef key, PopupItemShop? shop)
    {
        if (shop is not null) ShowTexts(shop, Game.KeyItemM.GetKeyItemDesc(key.id, isUpgradeDesc: false), "");
    }
}

public sealed class CmpShopPetInfoNew : CmpShopInfo<PetDef>
{
    protected override void Show(PetDef pet, PopupItemShop? shop)
    {
        if (shop is not null) ShowTexts(shop, pet.desc, "");
    }
}
