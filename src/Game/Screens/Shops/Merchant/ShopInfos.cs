namespace Tormalyn;

/// <summary>Details that only one type of item has. The component hides itself for items of other types.</summary>
public interface IShopInfo
{
    void Init(BaseItemDef itemDef, PopupItemShop? shop);
}

public abstract class CmpShopInfo<T> : Component, IShopInfo where T : BaseItemDef
{
    protected static PlayerDef Hero => Game.CurPlayer;
    protected static Color Red => GameDetails.GetColor(E.Colors.DamageRed);

    public void Init(BaseItemDef itemDef, PopupItemShop? shop)
    {
        bool isMine = itemDef.GetType() == typeof(T);
        Object.SetActive(isMine);
        if (!isMine) return;

        if (shop is not null) ShowTexts(shop, "", "");
        Show((T)itemDef, shop);
    }

    protected abstract void Show(T item, PopupItemShop? shop);

    protected static void ShowTexts(PopupItemShop shop, string desc, string level, bool isWarning = false)
    {
        shop.labelDesc.Text = desc;
        shop.labelDesc.Color = Color.White;
        shop.labelLevel.Text = level;
        shop.labelLevel.Color = isWarning ? Red : Color.White;
    }

    /// <summary>If the item is locked, shows how to unlock it and returns true.</summary>
    protected static bool ShowLockReason(T item, PopupItemShop? shop)
    {
        if (item.specialUnlockID == -1 || !Game.PlayerM.GetSpecialLocked(item.specialUnlockID)) return false;
        if (shop is null) return true;

        shop.labelDesc.Object.SetActive(true);
        shop.labelDesc.Text = Game.Data.specialUnlocks.data[item.specialUnlockID].unlockDesc;
        shop.labelDesc.Color = Red;
        return true;
    }
}

public class CmpShopGearInfoNew : CmpShopInfo<GearDef>
{
    const int stats = 3;
    const int specials = 2;

    public readonly Label[] labelStats = new Label[stats];
    public readonly Label[] labelValues = new Label[stats];
    public readonly Label[] labelSpecials = new Label[specials];
    public readonly Picture[] spriteSpecials = new Picture[specials];
    public Picture spriteMagicDamage;

    protected override void OnCreate()
    {
        for (int i = 0; i < stats; i++)
        {
            labelStats[i] = Get<Label>($"containerValue{i}/labelStat");
            labelValues[i] = Get<Label>($"containerValue{i}/labelValue");
        }

        for (int i = 0; i < specials; i++)
        {
            labelSpecials[i] = Get<Label>($"containerSpecial{i}/labelSpecial");
            spriteSpecials[i] = Get<Picture>($"containerSpecial{i}/spriteSpecialIcon");
        }

        spriteMagicDamage = Get<Picture>("containerValue0/spriteMagicDamage");
    }

    protected override void Show(GearDef gear, PopupItemShop? shop)
    {
        if (shop is not null)
        {
            bool isUnlocked = gear.GetIsUnlocked();
            ShowTexts(shop, gear.desc, gear.reqLegendLevel > 0
                ? $"Req Legend {gear.reqLegendLevel}"
                : $"Req Lv. {gear.reqLevel}", isWarning: !isUnlocked);
            shop.labelLevel.Object.SetActive(!isUnlocked);
            shop.labelDesc.Object.SetActive(gear.gearType == E.GearTypes.Accessory);
        }

        bool isLocked = ShowLockReason(gear, shop);
        GearText.ShowStats(gear, labelStats, labelValues, isLocked);
        spriteMagicDamage.Object.SetActive(gear.attackType == DamageType.Magic && Hero.level >= gear.reqLevel && !isLocked);
        for (int i = 0; i < specials; i++)
        {
            bool isShown = i < gear.specialAttribs.Length && (isLocked || gear.specialAttribs[i] != E.Attribs.None);
            labelSpecials[i].Object.SetActive(isShown);
            spriteSpecials[i].Object.SetActive(isShown);
            if (isShown) labelSpecials[i].Text = isLocked ? GearText.Unknown : GearText.DescribeSpecial(gear, gear.specialAttribs[i], textIfUnchanged: "");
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
        if (shop is null) return;

        string most = Invariant.Format(Hero.staticAttribs[(int)E.Attribs.MaxUseItems]);
        ShowTexts(shop, Game.UseItemM.GetItemDesc(item.id), $"QTY {item.GetQuantity()}/{most}", isWarning: item.isMaxed);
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
        int level = spell.GetLevel();
        int most = spell.GetMaxLevel();
        if (shop is not null)
            ShowTexts(shop, spell.desc, level > 0 ? level == most ? "[4CFF4C]Maxed" : $"lv. {level}/{most}"
                : Hero.level < spell.reqLevel ? $"Req Lv. {spell.reqLevel}" : "Not Learned", isWarning: level <= 0);
        labelManaCost.Text = Invariant.Format(spell.magicCost);
        labelManaCost.Color = Game.GetAttrib(E.Attribs.MaxMana) < spell.magicCost ? Red : Color.White;
        ShowLockReason(spell, shop);
    }
}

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
