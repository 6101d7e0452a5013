/*
 * Fills one reward row with an icon, a name, a description, an amount and a frame that shows how
 * special the reward is. SetFromItem picks the kind of reward from the item's type and the extra
 * value, then calls the matching SetFrom method; these are public, apart from SetFromTypeName, and
 * can also be called directly. They write the common parts through Show and then change what
 * differs, such as the frame or the amount. That order matters, because Show overwrites the
 * description, the name's color and the main frame.
 */
namespace Tormalyn;

/// <summary>A row in the list of rewards from a chest.</summary>
public sealed class lootComponent
{
    const string commonFrame = "frame_pet", epicFrame = "frame_pet_purple", legendaryFrame = "frame_pet_orange";

    public readonly SceneObject go;
    public readonly int index;
    public readonly Picture mainFrame, mainIcon, frameOutter, frameInner, iconType;
    public readonly ColorTween frameOutterColorTween;
    public readonly Label amount, desc, name;
    public Vector3 hiddenPosition, finalPosition;

    // At most one of these three is set, depending on the kind of reward.
    public UseItemDef? useItemDef;
    public RuneDef? runeDef;
    public TimedBuff? timedBuffDef;

    /// <summary>
    /// The frame's sprite doubles as the record of legendary status. This is true only after a gift
    /// piece or legendary gear has been shown, and any later call to Show resets it.
    /// </summary>
    public bool IsLegendary => mainFrame.SpriteName == legendaryFrame;

    public lootComponent(SceneObject go, int index)
    {
        this.go = go;
        this.index = index;
        mainFrame = go.Get<Picture>("Frame");
        mainIcon = go.Get<Picture>("Icon");
        frameOutter = go.Get<Picture>("FrameOutter");
        frameOutterColorTween = go.Get<ColorTween>("FrameOutter");
        frameInner = go.Get<Picture>("InnerFrame");
        iconType = go.Get<Picture>("IconType");
        amount = go.Get<Label>("Amount");
        desc = go.Get<Label>("Desc");
        name = go.Get<Label>("Name");
        // Show doesn't touch these two frames or the amount, so they start out hidden and empty
        // here. Only the rewards that need them change them later.
        frameOutter.Object.SetActive(false);
        frameInner.Object.SetActive(false);
        amount.Text = "";
    }

    /// <summary>Shows a reward.</summary>
    /// <param name="extra">
    /// For a rune, its <see cref="RuneDef"/>. For a buff, its <see cref="TimedBuffTypes"/> value as an int. For an item
    /// that the hero can't carry, the message that says so. Otherwise null.
    /// </param>
    public void SetFromItem(Item item, object? extra)
    {
        // Types below RuneCommon are usable items, and their enum value is the item's id.
        // Inserting a type before RuneCommon would therefore turn it into an item.
        bool isUseItem = item.type < E.LootItemTypes.RuneCommon;
        if (isUseItem)
        {
            var useItem = Game.UseItemM.GetItemById((int)item.type);
            // An amount of 0 counts as 1, which shows no "x" text.
            if (useItem is not null) SetFromDef(useItem, Math.Max(item.amount, 1));
            // Has to come after SetFromDef, which writes the normal description.
            if (extra is string noRoomText) desc.Text = noRoomText;
            return;
        }

        // The extra value is checked before the item's type. A buff must be passed as an int,
        // since a boxed TimedBuffTypes value doesn't match "is int".
        if (extra is RuneDef rune) SetFromDef(rune);
        else if (extra is int buff) SetFromDef(TimedBuffManager.GetDefOfType((TimedBuffTypes)buff));
        else if (item.type == E.LootItemTypes.GiftPiece) SetFromGiftPiece();
        else SetFromTypeName(item.type.ToString());
    }

    /// <summary>
    /// Shows a reward whose type name contains the amount or the id, such as "Gold2500" or "GearUnlock120".
    /// </summary>
    void SetFromTypeName(string type)
    {
        // Splits the name at its trailing digits: "Gold2500" becomes the kind "Gold" and the
        // number 2500. A name without digits leaves nothing to parse, so the row stays unchanged.
        string kind = type.TrimEnd("0123456789".ToCharArray());
        if (!int.TryParse(type.AsSpan(kind.Length), out int number)) return;

        switch (kind)
        {
            // If no gear has this id, no other case matches either, and the row stays unchanged.
            case "GearUnlock" when Game.GearM.GetGearByID(number) is { } gear:
                SetFromGear(gear);
                break;
            case "Gold":
                SetFromCurrency(E.Currency.Gold, number);
                break;
            case "Epic":
                SetFromCurrency(E.Currency.Epic, number);
                break;
            case "Tickets":
                SetFromCurrency(E.Currency.Tickets, number);
                break;
            case "PetOrbs":
                SetFromCurrency(E.Currency.Orbs, number);
                break;
        }
    }

    public void SetFromDef(UseItemDef def, int count)
    {
        useItemDef = def;
        bool isEpic = def.costType == CostType.Epic;
        Show("itemIcon_" + Invariant.Format(def.id), "icon_smallItem", def.name,
            Game.UseItemM.GetItemDesc(def.id), isEpic);
        // A single item leaves the amount as the constructor set it, which is empty.
        if (count > 1) amount.Text = "x" + Invariant.Format(count);
    }

    public void SetFromDef(RuneDef def)
    {
        runeDef = def;
        Show(RuneManager.GetRuneSprite(def), RuneManager.GetMiniIconName(), RuneManager.GetName(def),
            RuneManager.GetDesc(def), def.rarity == RuneRarity.Epic);
        // For runes, the amount label holds the level instead of a count.
        amount.Text = "Lv." + Invariant.Format(RuneManager.GetLevel(def));
    }

    public void SetFromDef(TimedBuff def)
    {
        timedBuffDef = def;
        Show(def.icon, TimedBuffManager.GetDefString(def.type, TimedBuff.DefValues.miniIcon), def.name, def.desc);
        frameInner.Object.SetActive(true);
    }

    public void SetFromGiftPiece()
    {
        string[] pieces = ["Gingerbread Pieces", "Candycanes", "Gumdrops ", "Peppermints", "Royal Icing"];
        // The same index picks the name and the icon, so the order of the names must match the
        // numbered sprites: 1 gives "Candycanes" and "icon_GiftPiece_1".
        int piece = Rng.Range(0, pieces.Length);
        Show("icon_GiftPiece_" + Invariant.Format(piece), "", pieces[piece],
            "This piece is used for the Holiday Legendary Item.");
        // Show has just set the common frame, so this must follow it.
        mainFrame.SpriteName = legendaryFrame;
    }

    /// <summary>
    /// The parameter hides the amount label here. The number becomes part of the row's name
    /// instead, as in "2500 Gold".
    /// </summary>
    public void SetFromCurrency(E.Currency currency, int amount)
    {
        var (icon, title, description) = currency switch
        {
            E.Currency.Gold => ("gold0", "Gold", "some gold"),
            E.Currency.Epic => ("epic0", "Dozu Voded!", "some Dozu Voded"),
            E.Currency.Tickets => ("ticket0", "Challenge Tickets!", "Challenge Tickets"),
            _ => ("orb0", "Pet Orbs!", "Pet Orbs"),
        };
        // The icon's name ends in a number for the size: 2500 gold is above 1000 and below 3000,
        // so it gets 2 and the sprite "icon_shop_gold02".
        Show("icon_shop_" + icon + GetIconNumber(currency, amount), "icon_smallCurrency", $"{amount} {title}",
            $"You've found {description}!", isEpic: currency != E.Currency.Gold);
        // Show made the name purple for every currency but gold. Tickets and orbs go back to
        // yellow and keep only the purple frame.
        if (currency != E.Currency.Epic) name.Color = Colors.UIYellow;
    }

    /// <summary>Returns the number at the end of the icon's name. Larger amounts have a larger icon.</summary>
    static int GetIconNumber(E.Currency currency, int amount) => (currency, amount) switch
    {
        (E.Currency.Gold, <= 1000) => 1,
        (E.Currency.Gold, < 3000) => 2,
        (E.Currency.Gold, _) => 4,
        (E.Currency.Epic, <= 50) => 1,
        (E.Currency.Epic, < 300) => 2,
        (_, < 3) => 1,
        _ => 3,
    };

    public void SetFromGear(GearDef gear)
    {
        Show("gearIcon_" + Invariant.Format(gear.id), Game.GearM.GetMiniIconOfGear(gear), gear.name,
            "Check out your new gear in the gear shop!");
        if (!GearManager.IsLegendary(gear)) return;

        // The texts below treat this level as already including the new reward: level 1 means that
        // the gear has just been unlocked.
        int level = PlayerManager.GetLegendaryGearLevel(gear.id);
        bool isMaxed = level >= gear.legendaryLevelCount;
        amount.Text = isMaxed ? "Maxed" : "Lv." + Invariant.Format(level);
        // The maximum is checked first, so gear with a single level says that it is maxed, not
        // that it is new.
        if (isMaxed) desc.Text = "Legendary item is currently at Max Level!";
        else if (level == 1) desc.Text = "Unlocked a new Legendary Item!";
        else desc.Text = "Gained a new level for this Legendary Item!";

        mainFrame.SpriteName = legendaryFrame;
        frameOutter.Object.SetActive(true);
        frameOutterColorTween.From = Colors.UIYellowOL;
        frameOutterColorTween.To = Colors.UIYellow;
    }

    void Show(string icon, string typeIcon, string title, string description, bool isEpic = false)
    {
        mainIcon.SpriteName = icon;
        iconType.SpriteName = typeIcon;
        name.Text = title;
        desc.Text = description;
        name.Color = isEpic ? Colors.UIPurple : Colors.UIYellow;
        mainFrame.SpriteName = isEpic ? epicFrame : commonFrame;
    }
}
