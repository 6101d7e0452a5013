namespace Tormalyn;

/// <summary>A row in the list of what a chest held.</summary>
public sealed class lootComponent
{
    const string plain = "frame_pet", epic = "frame_pet_purple", legendary = "frame_pet_orange";

    public readonly SceneObject go;
    public readonly int index;
    public readonly Picture mainFrame, mainIcon, frameOutter, frameInner, iconType;
    public readonly ColorTween frameOutterColorTween;
    public readonly Label amount, desc, name;
    public Vector3 hiddenPosition, finalPosition;

    /// <summary>What it was filled from.</summary>
    public UseItemDef? useItemDef;
    public RuneDef? runeDef;
    public TimedBuff? timedBuffDef;

    /// <summary>The best that a chest can hold.</summary>
    public bool IsLegendary => mainFrame.SpriteName == legendary;

    public lootComponent(SceneObject go, int index)
    {
        (this.go, this.index) = (go, index);
        mainFrame = go.Get<Picture>("Frame");
        mainIcon = go.Get<Picture>("Icon");
        frameOutter = go.Get<Picture>("FrameOutter");
        frameOutterColorTween = go.Get<ColorTween>("FrameOutter");
        frameInner = go.Get<Picture>("InnerFrame");
        iconType = go.Get<Picture>("IconType");
        amount = go.Get<Label>("Amount");
        desc = go.Get<Label>("Desc");
        name = go.Get<Label>("Name");
        frameOutter.Object.SetActive(false);
        frameInner.Object.SetActive(false);
        amount.Text = "";
    }

    /// <summary>
    /// <paramref name="extra"/> is what was given for it besides: the rune, the number of the buff, or word of a full bag.
    /// </summary>
    public void SetFromItem(Item item, object? extra)
    {
        if (item.type < E.LootItemTypes.RuneCommon)
        {
            if (Game.UseItemM.GetItemById((int)item.type) is { } thing) SetFromDef(thing, Math.Max(item.amount, 1));
            if (extra is string noRoom) desc.Text = noRoom;
            return;
        }
        if (extra is RuneDef rune) SetFromDef(rune);
        else if (extra is int buff) SetFromDef(TimedBuffManager.GetDefOfType((TimedBuffTypes)buff));
        else if (item.type == E.LootItemTypes.GiftPiece) SetFromGiftPiece();
        else SetFromTypeName(item.type.ToString());
    }

    /// <summary>The name of a reward tells how much of what it is, as in "Gold2500" or "GearUnlock120".</summary>
    void SetFromTypeName(string type)
    {
        string kind = type.TrimEnd("0123456789".ToCharArray());
        if (!int.TryParse(type.AsSpan(kind.Length), out int number)) return;
        switch (kind)
        {
            case "GearUnlock" when Game.GearM.GetGearByID(number) is { } gear: SetFromGear(gear); break;
            case "Gold": SetFromCurrency(E.Currency.Gold, number); break;
            case "Epic": SetFromCurrency(E.Currency.Epic, number); break;
            case "Tickets": SetFromCurrency(E.Currency.Tickets, number); break;
            case "PetOrbs": SetFromCurrency(E.Currency.Orbs, number); break;
        }
    }

    public void SetFromDef(UseItemDef def, int count)
    {
        useItemDef = def;
        bool isEpic = def.costType == CostType.Epic;
        Show("itemIcon_" + Invariant.Format(def.id), "icon_smallItem", def.name, Game.UseItemM.GetItemDesc(def.id), isEpic);
        if (count > 1) amount.Text = "x" + Invariant.Format(count);
    }

    public void SetFromDef(RuneDef def)
    {
        runeDef = def;
        Show(RuneManager.GetRuneSprite(def), RuneManager.GetMiniIconName(), RuneManager.GetName(def),
            RuneManager.GetDesc(def), def.rarity == RuneRarity.Epic);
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
        int piece = Rng.Range(0, pieces.Length);
        Show("icon_GiftPiece_" + Invariant.Format(piece), "", pieces[piece], "This piece is used for the Holiday Legendary Item.");
        mainFrame.SpriteName = legendary;
    }

    public void SetFromCurrency(E.Currency currency, int amount)
    {
        var (icon, called, found) = currency switch
        {
            E.Currency.Gold => ("gold0" + (amount <= 1000 ? 1 : amount < 3000 ? 2 : 4), "Gold", "some gold"),
            E.Currency.Epic => ("epic0" + (amount <= 50 ? 1 : amount < 300 ? 2 : 3), "Dozu Voded!", "some Dozu Voded"),
            E.Currency.Tickets => ("ticket0" + (amount < 3 ? 1 : 3), "Challenge Tickets!", "Challenge Tickets"),
            _ => ("orb0" + (amount < 3 ? 1 : 3), "Pet Orbs!", "Pet Orbs"),
        };
        Show("icon_shop_" + icon, "icon_smallCurrency", $"{amount} {called}", $"You've found {found}!",
            isEpic: currency != E.Currency.Gold);
        if (currency != E.Currency.Epic) name.Color = Colors.UIYellow;
    }

    public void SetFromGear(GearDef gear)
    {
        Show("gearIcon_" + Invariant.Format(gear.id), Game.GearM.GetMiniIconOfGear(gear), gear.name, "Check out your new gear in the gear shop!");
        if (!GearManager.IsLegendary(gear)) return;
        int level = PlayerManager.GetLegendaryGearLevel(gear.id);
        bool isMaxed = level >= gear.legendaryLevelCount;
        amount.Text = isMaxed ? "Maxed" : "Lv." + Invariant.Format(level);
        desc.Text = isMaxed ? "Legendary item is currently at Max Level!" : level == 1 ? "Unlocked a new Legendary Item!"
            : "Gained a new level for this Legendary Item!";
        mainFrame.SpriteName = legendary;
        frameOutter.Object.SetActive(true);
        (frameOutterColorTween.From, frameOutterColorTween.To) = (Colors.UIYellowOL, Colors.UIYellow);
    }

    void Show(string icon, string kind, string called, string told, bool isEpic = false)
    {
        (mainIcon.SpriteName, iconType.SpriteName, name.Text, desc.Text) = (icon, kind, called, told);
        name.Color = isEpic ? Colors.UIPurple : Colors.UIYellow;
        mainFrame.SpriteName = isEpic ? epic : plain;
    }
}
