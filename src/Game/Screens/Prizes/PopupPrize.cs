namespace Tormalyn;

/// <summary>Announces a prize. It was given before.</summary>
public sealed class PopupPrize : OviPopup
{
    /// <summary>Each kind of thing has its own place for its picture.</summary>
    enum Place { Gear, Item, KeyItem, Spell, Pet, End }

    public PrizeDef? prizeDef;
    public bool playSound;
    public Widget containerCurrency, containerItem;
    public Label labelTitle, labelName, labelDesc, labelQuantity, labelItemDesc, labelItemQuantity;
    public Picture spriteIconCurrency;
    public Picture[] spriteIcons = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        var board = GetChild("containerBG");
        containerCurrency = board.Get<Widget>("containerCurrency");
        containerItem = board.Get<Widget>("containerItem");
        labelTitle = board.Get<Label>("labelTitle");
        labelDesc = board.Get<Label>("labelDesc");
        labelName = board.Get<Label>("containerItem/labelName");
        labelItemDesc = board.Get<Label>("containerItem/labelDesc");
        labelItemQuantity = board.Get<Label>("containerItem/labelItemQuantity");
        labelQuantity = board.Get<Label>("containerCurrency/labelAmount");
        spriteIconCurrency = board.Get<Picture>("containerCurrency/spriteIcon");
        spriteIcons = [.. Enumerable.Range(0, (int)Place.End).Select(i => board.Get<Picture>($"containerItem/spriteIcon{i}"))];
    }

    public void SetValue(PrizeDef? prizeDef, bool playSound)
    {
        (this.prizeDef, this.playSound) = (prizeDef, playSound);
        Init();
    }

    public void Init()
    {
        foreach (var icon in spriteIcons) icon.SpriteName = "";
        if (prizeDef is not { } prize) return;
        int id = (int)prize.prizeValue;
        switch (prize.prizeType)
        {
            case PrizeTypes.Gold: ShowAmount("icon_coin", "some Gold"); break;
            case PrizeTypes.EpicCoins: ShowAmount("icon_epicCoin", "some Dozu Voded"); break;
            case PrizeTypes.PetOrbs: ShowAmount("icon_petorb", "some Pet Orbs"); break;
            case PrizeTypes.ChallengeTickets: ShowAmount("icon_challengeTickets", "some Tickets"); break;
            case PrizeTypes.XP: ShowAmount("Bonus_XP_Icon", "some XP"); break;
            case PrizeTypes.Item:
                ShowThing(Place.Item, "itemIcon_", "an Item", Game.UseItemM.GetItemById(id)?.name,
                    Game.MapM.noRoomTexts.GetValueOrDefault(prize.id) ?? Game.UseItemM.GetItemDesc(id));
                break;
            case PrizeTypes.Gear:
                var gear = Game.GearM.GetGearByID(id);
                ShowThing(Place.Gear, "gearIcon_", "a piece of Gear", gear?.name, gear?.gearType == E.GearTypes.Accessory ? gear.desc : "");
                break;
            case PrizeTypes.KeyItem:
                var key = Game.KeyItemM.GetKeyItemByID(id);
                ShowThing(Place.KeyItem, "keyItemIcon_", "a Key Item", key?.name, key?.desc);
                break;
            case PrizeTypes.Spell:
                var spell = Game.SpellM.GetSpellById(id);
                ShowThing(Place.Spell, "spellIcon_", "a Spell", spell?.name, spell?.desc);
                break;
            case PrizeTypes.Pet:
                var pet = Game.PetM.GetPetByID(id);
                ShowThing(Place.Pet, "petIcon_", "a Pet", pet?.name, pet?.desc);
                break;
            case PrizeTypes.SpecialUnlock:
                containerCurrency.Object.SetActive(false);
                spriteIcons[0].SpriteName = "questionMark";
                ShowTexts("You've unlocked something special...");
                break;
        }
        labelTitle.Text = prize.popupTitle;
        labelItemQuantity.Text = prize.quantity > 1 ? "x" + Invariant.Format(prize.quantity) : "";
        labelItemQuantity.Object.SetActive(prize.prizeType == PrizeTypes.Item);
        labelQuantity.Text = "x" + Invariant.Format(prize.prizeValue);
        if (playSound) Game.SoundM.Play2DSound(E.SoundList.PlayerPickUpChest);
    }

    void ShowAmount(string icon, string won)
    {
        spriteIconCurrency.SpriteName = icon;
        containerItem.Object.SetActive(false);
        ShowTexts($"You won {won}!");
    }

    void ShowThing(Place place, string icon, string won, string? name, string? about)
    {
        spriteIcons[(int)place].SpriteName = icon + Invariant.Format((int)prizeDef!.prizeValue);
        containerCurrency.Object.SetActive(false);
        ShowTexts($"You won {won}!", name, about);
    }

    void ShowTexts(string sentence, string? name = null, string? about = null) =>
        (labelDesc.Text, labelName.Text, labelItemDesc.Text) = (sentence, name ?? "", about ?? "");
}
