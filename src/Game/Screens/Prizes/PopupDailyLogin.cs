namespace Tormalyn;

/// <summary>
/// The five prizes for coming back, and the gold for coming back every day. All of it was given before.
/// </summary>
public sealed class PopupDailyLogin : Component
{
    const int days = DailyLoginManager.kRewardCount, lastDay = days - 1;
    const string kCheckmarkSpriteName = "dailyLogin_checkmark", unknown = "questionMark";

    public Picture spriteScreenFlash, spriteBar;
    public Label labelStreak, labelNextStreak, labelGoldLeft, labelGoldRight;
    public ButtonDailyReward[] itemButtons = [];
    Picture goldLeft, goldRight;

    protected override void OnCreate()
    {
        spriteScreenFlash = Get<Picture>("spriteFlash");
        spriteScreenFlash.Alpha = 0;
        labelStreak = Get<Label>("parentStreak/labelStreak");
        labelNextStreak = Get<Label>("parentStreak/labelNextStreak");
        spriteBar = Get<Picture>("parentStreak/spriteProgress/spriteFill");
        goldLeft = Get<Picture>("parentStreak/spriteGoldLeft");
        goldRight = Get<Picture>("parentStreak/spriteGoldRight");
        labelGoldLeft = Get<Label>("parentStreak/spriteGoldLeft/labelGoldLeft");
        labelGoldRight = Get<Label>("parentStreak/spriteGoldRight/labelGoldRight");
        itemButtons = [.. Enumerable.Range(0, days).Select(day => Get<ButtonDailyReward>("parentItems/item" + day))];
        foreach (var button in itemButtons) button.Initialize();
    }

    public void SetStreakText(int loginCycle, int maxDays, string color)
    {
        int left = maxDays - loginCycle;
        labelNextStreak.Text = $"Next streak in {color}{left}[-] {(left == 1 ? "day" : "days")}";
    }

    public void UpdateProgress(int currentGold, int targetGold, int currentStreak)
    {
        goldLeft.Object.SetActive(currentGold != 0);
        goldRight.SpriteName = currentGold != 0 ? "Bonus_Gold_Icon" : "icon_shop_gold01";
        (labelGoldLeft.Text, labelGoldRight.Text) = (Invariant.Format(currentGold), Invariant.Format(targetGold));
        spriteBar.FillAmount = currentStreak / (float)days;
    }

    public void SetItemIcon(int index, string stateIconName, bool dimItem)
    {
        if (index is < 0 or >= days)
        {
            Log.Error($"[Daily Login] Item icon index out of range {index}/{days}");
            return;
        }
        var slot = itemButtons[index];
        slot.sprite!.Color = dimItem ? Color.Black : Color.White;
        slot.stateIcon.Object.SetActive(stateIconName != "");
        slot.stateIcon.SpriteName = stateIconName;
        slot.stateIcon.Color = Color.White;
        slot.stateIcon.Width = index == lastDay && stateIconName != kCheckmarkSpriteName ? 80 : 100;
    }

    public void SetClaimed(int index) => SetItemIcon(index, kCheckmarkSpriteName, dimItem: false);
    public void SetLocked(int index) => SetItemIcon(index, index == lastDay ? unknown : "", dimItem: true);

    /// <summary>Today's.</summary>
    public void SetUnlocked(DailyRewardItemDef item, int index)
    {
        SetItemIcon(index, "", dimItem: true);
        StartRoutine(UnlockCR(item, itemButtons[index], index));
    }

    public void ScreenFlash(float speed) => StartRoutine(TYUtils.FlashWidgetAlpha(spriteScreenFlash, speed));

    IEnumerator<Wait> UnlockCR(DailyRewardItemDef item, ButtonDailyReward button, int itemIndex)
    {
        yield return Wait.For(FadeCR(button.sprite!, 0.5f, fadeIn: true));
        ScreenFlash(0.2f);
        SetClaimed(itemIndex);
        Coroutines.Pop(button.Transform, 0.25f, 0.4f);
        yield return Wait.Seconds(0.25f);
        var prize = Game.MapM.GetPrizeDefByID(item.Id);
        if (itemIndex < lastDay) Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(prize, playSound: true);
        else
            Game.PopupM.Open<PopupDailyPrize>(E.PopupList.DailyPrize)?.SetValue(prize, item.Name, "itemIcon_21",
                "UI/WorldMap/cmpContainerChestTier4", FadeOutButtons);
    }

    /// <summary>A new cycle begins: one place after the other goes dark.</summary>
    public void FadeOutButtons() => StartRoutine(FadeOutButtonsCR());

    IEnumerator<Wait> FadeOutButtonsCR()
    {
        for (int day = 0; day < days; day++)
        {
            StartRoutine(FadeCR(itemButtons[day].stateIcon, 0.75f, fadeIn: false));
            yield return Wait.For(FadeCR(itemButtons[day].sprite!, 0.75f, fadeIn: false));
            SetLocked(day);
        }
        yield return Wait.For(FadeCR(itemButtons[lastDay].stateIcon, 0.5f, fadeIn: true));
    }

    /// <summary>Between black and its own colors.</summary>
    public IEnumerator<Wait> FadeCR(Picture sprite, float fadeTime, bool fadeIn) =>
        Coroutines.Tint(sprite, fadeIn ? Color.Black : Color.White, fadeIn ? Color.White : Color.Black, fadeTime);
}

/// <summary>The place of a day.</summary>
public sealed class ButtonDailyReward : ButtonOvi
{
    public int itemIndex;

    /// <summary>Got, or still a secret.</summary>
    public Picture stateIcon;

    public void Initialize()
    {
        itemIndex = int.Parse(Object.Name.AsSpan("item".Length));
        stateIcon = Get<Picture>("state");
        sprite = Get<Picture>();
        ignoreGraphicSwap = true;
    }
}
