namespace Tormalyn;

/// <summary>A prize of the daily dungeon: one that was just found, or the great one before it is won.</summary>
public sealed class PopupDungeonReward : OviPopup
{
    public Label labelHeader, labelItemName, labelItemStatus, labelReward, labelAccessoryDesc, labelProgress;
    public Picture spriteItem, spriteBar;
    public ButtonOvi buttonOkay;

    public void Initialize()
    {
        var board = GetChild("container");
        labelHeader = board.Get<Label>("header/labelHeader");
        labelItemName = board.Get<Label>("labelItemName");
        labelItemStatus = board.Get<Label>("labelItemStatus");
        labelReward = board.Get<Label>("parentItem/labelReward");
        labelAccessoryDesc = board.Get<Label>("parentItem/labelAccessoryDesc");
        spriteItem = board.Get<Picture>("parentItem/spriteItem");
        spriteBar = board.Get<Picture>("parentProgressBar/spriteBar");
        labelProgress = board.Get<Label>("parentProgressBar/labelProgress");
        buttonOkay = board.Get<ButtonOvi>("buttonOkay");
    }

    /// <summary>Its thirds hold the small prizes.</summary>
    public void ShowNonFinalPrize(PrizeDef? prize, bool firstPrize)
    {
        var dungeon = Game.DailyDungeon!;
        int step = (int)MathF.Round(dungeon.targetDistance * 0.3333f);
        spriteItem.SpriteName = GetPrizeSpriteName(prize);
        labelItemName.Text = "Congratulations!";
        labelItemStatus.Text = $"Run another [00FF00]{step}m[-] to earn the next one!";
        ShowText(prize is not null && Game.MapM.noRoomTexts.GetValueOrDefault(prize.id) is { } noRoom
            ? $"You found [00FF00]{prize.desc}![-]\n{noRoom}" : $"You've Received\n[00FF00]{prize?.desc}![-]", "");
        ShowDistance(dungeon, spriteBar, labelProgress);
    }

    public void ShowFinalPrize(DailyDungeonDef dungeon, bool teaser)
    {
        var chest = LootChestManager.GetDefOfTier(LootChestTier.LootChestTier3);
        labelHeader.Text = teaser ? "Today's Reward" : "Congratulations";
        (labelItemName.Text, spriteItem.SpriteName) = (chest.name, chest.icon);
        int left = dungeon.GetRoundedTargetDistance() - dungeon.GetRoundedCurrentDistance();
        labelItemStatus.Text = teaser ? $"Run another [00FF00]{left}m[-] to earn a {chest.name}!" : "Congratulations";
        if (teaser) ShowText("", LootChestManager.GetDefString(chest.tier, LootChest.DefValues.descMinusEnding));
        else ShowText($"You've Received a \n[00FF00]{chest.name}![-]", "");
        ShowDistance(dungeon, spriteBar, labelProgress);
    }

    /// <summary>Either what was won, or what could be.</summary>
    void ShowText(string won, string about)
    {
        (labelReward.Text, labelAccessoryDesc.Text) = (won, about);
        labelReward.Object.SetActive(won != "");
        labelAccessoryDesc.Object.SetActive(about != "");
    }

    /// <summary>How much of the way to the great prize the hero has run today.</summary>
    public static void ShowDistance(DailyDungeonDef dungeon, Picture bar, Label label)
    {
        int target = dungeon.GetRoundedTargetDistance(), run = Math.Min(dungeon.GetRoundedCurrentDistance(), target);
        label.Text = $"{run}/{target}m";
        bar.FillAmount = target > 0 ? run / (float)target : 0;
    }

    public static string GetPrizeSpriteName(PrizeDef? prize) => prize?.prizeType switch
    {
        PrizeTypes.Gold => "icon_shop_gold02",
        PrizeTypes.EpicCoins => "icon_shop_epic02",
        PrizeTypes.PetOrbs => "icon_shop_orb01",
        PrizeTypes.ChallengeTickets => "icon_shop_ticket01",
        PrizeTypes.XP => "Bonus_XP_Icon",
        PrizeTypes.Item => "itemIcon_" + Number(prize),
        PrizeTypes.Gear => "gearIcon_" + Number(prize),
        PrizeTypes.KeyItem => "keyItemIcon_" + Number(prize),
        PrizeTypes.Spell => "spellIcon_" + Number(prize),
        PrizeTypes.Pet => "petIcon_" + Number(prize),
        _ => "",
    };

    static string Number(PrizeDef prize) => Invariant.Format((int)prize.prizeValue);

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) buttonOkay.OnClick();
    }
}
