/*
 * Fills a popup with the title, icon, amount and texts of one prize. SetValue stores the prize and
 * calls Init, which clears the old icons and lets ShowPrize pick the layout by prize type.
 * Currencies go through ShowCurrency and use containerCurrency, while items, gear, key items,
 * spells and pets go through ShowItem and use containerItem; each path hides the other container.
 * Both end in ShowTexts. OnCreate has to run first, because it looks up the widgets that the other
 * methods write to.
 */
namespace Tormalyn;

/// <summary>Announces a prize that the hero has just received.</summary>
public sealed class PopupPrize : OviPopup
{
    /// <summary>The index in <see cref="spriteIcons"/> for each kind of prize.</summary>
    enum IconSlot { Gear, Item, KeyItem, Spell, Pet, Count }

    public PrizeDef? prizeDef;
    public bool playSound;
    public Widget containerCurrency, containerItem;
    public Label labelTitle, labelName, labelDesc, labelQuantity, labelItemDesc, labelItemQuantity;
    public Picture spriteIconCurrency;
    public Picture[] spriteIcons = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        var container = GetChild("containerBG");
        containerCurrency = container.Get<Widget>("containerCurrency");
        containerItem = container.Get<Widget>("containerItem");
        labelTitle = container.Get<Label>("labelTitle");
        labelDesc = container.Get<Label>("labelDesc");
        labelName = container.Get<Label>("containerItem/labelName");
        labelItemDesc = container.Get<Label>("containerItem/labelDesc");
        labelItemQuantity = container.Get<Label>("containerItem/labelItemQuantity");
        labelQuantity = container.Get<Label>("containerCurrency/labelAmount");
        spriteIconCurrency = container.Get<Picture>("containerCurrency/spriteIcon");
        // Count is not a slot but the number of slots, so this looks up spriteIcon0 to
        // spriteIcon4. The order of IconSlot has to match these numbered widgets: Spell is 3 and
        // uses spriteIcon3.
        spriteIcons = [.. Enumerable.Range(0, (int)IconSlot.Count)
            .Select(i => container.Get<Picture>($"containerItem/spriteIcon{i}"))];
    }

    public void SetValue(PrizeDef? prizeDef, bool playSound)
    {
        this.prizeDef = prizeDef;
        this.playSound = playSound;
        Init();
    }

    public void Init()
    {
        // Each kind of prize has its own picture and only one gets a sprite below, so an icon left
        // from an earlier prize of another kind would stay visible without this.
        foreach (var icon in spriteIcons) icon.SpriteName = "";
        // Without a prize, only the icons are cleared; the texts and containers stay as they are
        // and no sound plays.
        if (prizeDef is not { } prize) return;

        ShowPrize(prize);
        labelTitle.Text = prize.popupTitle;
        labelItemQuantity.Text = prize.quantity > 1 ? "x" + Invariant.Format(prize.quantity) : "";
        labelItemQuantity.Object.SetActive(prize.prizeType == PrizeTypes.Item);
        // For a currency, prizeValue is the amount, so 250 gives "x250". For the other kinds that
        // ShowPrize handles, this text lands in the container that it has just hidden.
        labelQuantity.Text = "x" + Invariant.Format(prize.prizeValue);
        if (playSound) Game.SoundM.Play2DSound(E.SoundList.PlayerPickUpChest);
    }

    void ShowPrize(PrizeDef prize)
    {
        // For items, gear, key items, spells and pets, prizeValue holds the id of the thing won,
        // not an amount.
        int id = (int)prize.prizeValue;
        switch (prize.prizeType)
        {
            case PrizeTypes.Gold:
                ShowCurrency("icon_coin", "some Gold");
                break;
            case PrizeTypes.EpicCoins:
                ShowCurrency("icon_epicCoin", "some Dozu Voded");
                break;
            case PrizeTypes.PetOrbs:
                ShowCurrency("icon_petorb", "some Pet Orbs");
                break;
            case PrizeTypes.ChallengeTickets:
                ShowCurrency("icon_challengeTickets", "some Tickets");
                break;
            case PrizeTypes.XP:
                ShowCurrency("Bonus_XP_Icon", "some XP");
                break;
            case PrizeTypes.Item:
                // The text is looked up by the id of the prize, not of the item. If there is one,
                // it replaces the item's normal description.
                string? noRoomText = Game.MapM.noRoomTexts.GetValueOrDefault(prize.id);
                ShowItem(IconSlot.Item, "itemIcon_", "an Item", Game.UseItemM.GetItemById(id)?.name,
                    noRoomText ?? Game.UseItemM.GetItemDesc(id));
                break;
            case PrizeTypes.Gear:
                var gear = Game.GearM.GetGearByID(id);
                // Only accessories show their description. Gear that isn't found also gets an
                // empty one, since the comparison with null is false.
                string gearDescription = gear?.gearType == E.GearTypes.Accessory ? gear.desc : "";
                ShowItem(IconSlot.Gear, "gearIcon_", "a piece of Gear", gear?.name, gearDescription);
                break;
            case PrizeTypes.KeyItem:
                var key = Game.KeyItemM.GetKeyItemByID(id);
                ShowItem(IconSlot.KeyItem, "keyItemIcon_", "a Key Item", key?.name, key?.desc);
                break;
            case PrizeTypes.Spell:
                var spell = Game.SpellM.GetSpellById(id);
                ShowItem(IconSlot.Spell, "spellIcon_", "a Spell", spell?.name, spell?.desc);
                break;
            case PrizeTypes.Pet:
                var pet = Game.PetM.GetPetByID(id);
                ShowItem(IconSlot.Pet, "petIcon_", "a Pet", pet?.name, pet?.desc);
                break;
            case PrizeTypes.SpecialUnlock:
                containerCurrency.Object.SetActive(false);
                // This case uses the item container, but has no id to build an icon name from, so
                // it borrows the first slot for a fixed sprite.
                spriteIcons[0].SpriteName = "questionMark";
                ShowTexts("You've unlocked something special...");
                break;
        }
    }

    void ShowCurrency(string icon, string prizeText)
    {
        spriteIconCurrency.SpriteName = icon;
        containerItem.Object.SetActive(false);
        ShowTexts($"You won {prizeText}!");
    }

    void ShowItem(IconSlot slot, string iconPrefix, string prizeText, string? name, string? description)
    {
        // Reads the field rather than a parameter, which works because Init has checked that it
        // isn't null. Item 12 gives "itemIcon_12".
        spriteIcons[(int)slot].SpriteName = iconPrefix + Invariant.Format((int)prizeDef!.prizeValue);
        containerCurrency.Object.SetActive(false);
        ShowTexts($"You won {prizeText}!", name, description);
    }

    void ShowTexts(string message, string? name = null, string? description = null)
    {
        labelDesc.Text = message;
        // Missing texts become empty, so that the name and description of an earlier prize don't
        // remain.
        labelName.Text = name ?? "";
        labelItemDesc.Text = description ?? "";
    }
}
