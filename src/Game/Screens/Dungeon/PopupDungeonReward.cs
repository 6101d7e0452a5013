namespace Tormalyn;

/// <summary>
/// Shows a prize of the daily dungeon that the hero has just won, or the final prize that he can still win.
/// </summary>
public sealed class PopupDungeonReward : OviPopup
{
    public Label labelHeader, labelItemName, labelItemStatus, labelReward, labelAccessoryDesc, labelProgress;
    public Picture spriteItem, spriteBar;
    public ButtonOvi buttonOkay;

    public void Initialize()
    {
        var container = GetChild("container");
        labelHeader = container.Get<Label>("header/labelHeader");
        labelItemName = container.Get<Label>("labelItemName");
        labelItemStatus = container.Get<Label>("labelItemStatus");
        labelReward = container.Get<Label>("parentItem/labelReward");
        labelAccessoryDesc = container.Get<Label>("parentItem/labelAccessoryDesc");
        spriteItem = container.Get<Picture>("parentItem/spriteItem");
        spriteBar = container.Get<Picture>("parentProgressBar/spriteBar");
        labelProgress = container.Get<Label>("parentProgressBar/labelProgress");
        buttonOkay = container.Get<ButtonOvi>("buttonOkay");
    }

    /// <summary>
    /// Shows one of the two smaller prizes. The hero wins them by running one third and two thirds of the target
    /// distance.
    /// </summary>
    public void ShowNonFinalPrize(PrizeDef? prize, bool firstPrize)
    {
        var dungeon = Game.DailyDungeon!;
        int prizeInterval = (int)MathF.Round(dungeon.targetDistance * 0.3333f);
        spriteItem.SpriteName = GetPrizeSpriteName(prize);
        labelItemName.Text = "Congratulations!";
        labelItemStatus.Text = $"Run another [00FF00]{prizeInterval}m[-] to earn the next one!";

        // Not null if the hero can't carry all of the items.
        string? noRoomText = prize is null ? null : Game.MapM.noRoomTexts.GetValueOrDefault(prize.id);
        if (noRoomText is null) ShowTexts(reward: $"You've Received\n[00FF00]{prize?.desc}![-]");
        else ShowTexts(reward: $"You found [00FF00]{prize!.desc}![-]\n{noRoomText}");
        ShowDistance(dungeon, spriteBar, labelProgress);
    }

    /// <summary>Shows the prize for running the whole target distance.</summary>
    /// <param name="teaser">True if the hero can still win the prize, false if he has just won it.</param>
    public void ShowFinalPrize(DailyDungeonDef dungeon, bool teaser)
    {
        var chest = LootChestManager.GetDefOfTier(LootChestTier.LootChestTier3);
        labelItemName.Text = chest.name;
        spriteItem.SpriteName = chest.icon;
        if (teaser)
        {
            int remaining = dungeon.GetRoundedTargetDistance() - dungeon.GetRoundedCurrentDistance();
            labelHeader.Text = "Today's Reward";
            labelItemStatus.Text = $"Run another [00FF00]{remaining}m[-] to earn a {chest.name}!";
            string description = LootChestManager.GetDefString(chest.tier, LootChest.DefValues.descMinusEnding);
            ShowTexts(description: description);
        }
        else
        {
            labelHeader.Text = "Congratulations";
            labelItemStatus.Text = "Congratulations";
            ShowTexts(reward: $"You've Received a \n[00FF00]{chest.name}![-]");
        }
        ShowDistance(dungeon, spriteBar, labelProgress);
    }

    void ShowTexts(string reward = "", string description = "")
    {
        labelReward.Text = reward;
        labelAccessoryDesc.Text = description;
        labelReward.Object.SetActive(reward != "");
        labelAccessoryDesc.Object.SetActive(description != "");
    }

    /// <summary>Shows how far the hero has run today, and how far he has to run for the final prize.</summary>
    public static void ShowDistance(DailyDungeonDef dungeon, Picture bar, Label label)
    {
        int target = dungeon.GetRoundedTargetDistance();
        int distance = Math.Min(dungeon.GetRoundedCurrentDistance(), target);
        label.Text = $"{distance}/{target}m";
        bar.FillAmount = target > 0 ? distance / (float)target : 0;
    }

    public static string GetPrizeSpriteName(PrizeDef? prize) => prize?.prizeType switch
    {
        PrizeTypes.Gold => "icon_shop_gold02",
        PrizeTypes.EpicCoins => "icon_shop_epic02",
        PrizeTypes.PetOrbs => "icon_shop_orb01",
        PrizeTypes.ChallengeTickets => "icon_shop_ticket01",
        PrizeTypes.XP => "Bonus_XP_Icon",
        PrizeTypes.Item => "itemIcon_" + FormatValue(prize),
        PrizeTypes.Gear => "gearIcon_" + FormatValue(prize),
        PrizeTypes.KeyItem => "keyItemIcon_" + FormatValue(prize),
        PrizeTypes.Spell => "spellIcon_" + FormatValue(prize),
        PrizeTypes.Pet => "petIcon_" + FormatValue(prize),
        _ => "",
    };

    static string FormatValue(PrizeDef prize) => Invariant.Format((int)prize.prizeValue);

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) buttonOkay.OnClick();
    }
}
