namespace Tormalyn;

/// <summary>
/// Shows the login prizes for five days, and the gold bonus for logging in every day. The hero already has the prizes
/// when the popup opens.
/// </summary>
public sealed class PopupDailyLogin : Component
{
    const int dayCount = DailyLoginManager.kRewardCount, lastDay = dayCount - 1;
    const string kCheckmarkSpriteName = "dailyLogin_checkmark", mysterySpriteName = "questionMark";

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
        itemButtons = [.. Enumerable.Range(0, dayCount)
            .Select(day => Get<ButtonDailyReward>("parentItems/item" + day))];
        foreach (var button in itemButtons) button.Initialize();
    }

    public void SetStreakText(int loginCycle, int maxDays, string color)
    {
        int remainingDays = maxDays - loginCycle;
        string unit = remainingDays == 1 ? "day" : "days";
        labelNextStreak.Text = $"Next streak in {color}{remainingDays}[-] {unit}";
    }

    /// <summary>Shows the current and the next gold bonus, and the progress towards the next one.</summary>
    public void UpdateProgress(int currentGold, int targetGold, int currentStreak)
    {
        goldLeft.Object.SetActive(currentGold != 0);
        goldRight.SpriteName = currentGold != 0 ? "Bonus_Gold_Icon" : "icon_shop_gold01";
        labelGoldLeft.Text = Invariant.Format(currentGold);
        labelGoldRight.Text = Invariant.Format(targetGold);
        spriteBar.FillAmount = currentStreak / (float)dayCount;
    }

    /// <summary>Shows the state of a day's prize.</summary>
    /// <param name="stateIconName">The sprite in the corner of the prize, or an empty string for none.</param>
    /// <param name="dimItem">True to show only the silhouette of the prize.</param>
    public void SetItemIcon(int index, string stateIconName, bool dimItem)
    {
        if (index is < 0 or >= dayCount)
        {
            Log.Error($"[Daily Login] Item icon index out of range {index}/{dayCount}");
            return;
        }

        var button = itemButtons[index];
        button.sprite!.Color = dimItem ? Color.Black : Color.White;
        var stateIcon = button.stateIcon;
        stateIcon.Object.SetActive(stateIconName != "");
        stateIcon.SpriteName = stateIconName;
        stateIcon.Color = Color.White;
        bool isMystery = index == lastDay && stateIconName != kCheckmarkSpriteName;
        stateIcon.Width = isMystery ? 80 : 100;
    }

    public void SetClaimed(int index) => SetItemIcon(index, kCheckmarkSpriteName, dimItem: false);
    public void SetLocked(int index) => SetItemIcon(index, index == lastDay ? mysterySpriteName : "", dimItem: true);

    /// <summary>Shows today's prize, and then opens a separate popup for it.</summary>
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
        if (itemIndex < lastDay)
        {
            Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(prize, playSound: true);
            yield break;
        }
        Game.PopupM.Open<PopupDailyPrize>(E.PopupList.DailyPrize)?.SetValue(prize, item.Name, "itemIcon_21",
            "UI/WorldMap/cmpContainerChestTier4", FadeOutButtons);
    }

    /// <summary>Locks all prizes again, one after the other, for the next five days.</summary>
    public void FadeOutButtons() => StartRoutine(FadeOutButtonsCR());

    IEnumerator<Wait> FadeOutButtonsCR()
    {
        for (int day = 0; day < dayCount; day++)
        {
            StartRoutine(FadeCR(itemButtons[day].stateIcon, 0.75f, fadeIn: false));
            yield return Wait.For(FadeCR(itemButtons[day].sprite!, 0.75f, fadeIn: false));
            SetLocked(day);
        }
        yield return Wait.For(FadeCR(itemButtons[lastDay].stateIcon, 0.5f, fadeIn: true));
    }

    /// <summary>Fades a sprite from black to its normal colors, or back to black.</summary>
    public IEnumerator<Wait> FadeCR(Picture sprite, float fadeTime, bool fadeIn)
    {
        var startColor = fadeIn ? Color.Black : Color.White;
        var endColor = fadeIn ? Color.White : Color.Black;
        return Coroutines.Tint(sprite, startColor, endColor, fadeTime);
    }
}

/// <summary>The prize of one day in <see cref="PopupDailyLogin"/>.</summary>
public sealed class ButtonDailyReward : ButtonOvi
{
    public int itemIndex;

    /// <summary>A check mark on claimed prizes, or a question mark on the prize of the last day.</summary>
    public Picture stateIcon;

    public void Initialize()
    {
        itemIndex = int.Parse(Object.Name.AsSpan("item".Length));
        stateIcon = Get<Picture>("state");
        sprite = Get<Picture>();
        ignoreGraphicSwap = true;
    }
}
