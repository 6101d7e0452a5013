/*
 * Shows one quest in its row and pays out its reward. The constructor binds the row's widgets to
 * the quest, and SetStatus derives the texts, the button and the icon's animation from the quest's
 * status. A click on the reward button runs ClickedReward, which announces, gives and saves the
 * reward, then calls SetStatus again.
 */
namespace Tormalyn;

/// <summary>A row in the list of daily quests.</summary>
public sealed class CrusadeUI
{
    static readonly Color completedColor = new(0, 1, 0);

    /// <summary>The icon of each <see cref="CrusadeType"/>.</summary>
    static readonly string[] icons =
    [
        "PQ_IconType_Dist", "PQ_IconType_Enemy", "icon_storeSpells", "icon_storeItems", "dungeonMap_0",
        "icon_smallSword", "icon_storeGold", "icon_smallPet", "PQ_IconType_Boss", "fxBurst_2", "nodeArena",
        "icon_smallArmor",
    ];

    public readonly Label Title, Desc, Mystery;
    public readonly Picture Icon;
    public readonly AlphaTween iconTweenAlpha;
    public readonly ButtonOvi buttonReward;
    public readonly CrusadeDef crusade;

    public CrusadeUI(SceneObject row, CrusadeDef crusade)
    {
        this.crusade = crusade;
        Title = row.Get<Label>("Title");
        Desc = row.Get<Label>("Desc");
        Mystery = row.Get<Label>("Mystery");
        Icon = row.Get<Picture>("Icon");
        iconTweenAlpha = row.Get<AlphaTween>("Icon");
        buttonReward = row.Get<ButtonOvi>("Reward");
        buttonReward.ClickCallback = ClickedReward;
        // The quest type is the index, so a new CrusadeType needs an icon at the same position, or
        // this throws.
        Icon.SpriteName = icons[(int)crusade.type];
        Title.Text = crusade.name;
        SetStatus();
    }

    public void SetStatus()
    {
        // True both while the reward waits and after it has been collected; canCollect is true
        // only in the first case.
        bool isCompleted = crusade.status != CrusadeStatus.inProgress;
        bool canCollect = crusade.status == CrusadeStatus.completed;
        if (canCollect) Desc.Text = "Collect Your Reward!";
        else Desc.Text = isCompleted ? crusade.RewardToString() : crusade.DescToString();

        iconTweenAlpha.Enabled = !isCompleted;
        // The tween may have stopped halfway through a fade, so the icon is made opaque again.
        if (isCompleted) Icon.Alpha = 1;
        buttonReward.Object.SetActive(canCollect);
        Mystery.Object.SetActive(!canCollect);
        Mystery.Text = isCompleted ? "Completed!" : "REWARD: ???";
        Mystery.Color = isCompleted ? completedColor : Color.White;
    }

    /// <summary>Gives the reward once, and saves immediately.</summary>
    public void ClickedReward()
    {
        if (crusade.status != CrusadeStatus.completed) return;

        for (int i = 0; i < 3; i++) Game.RandFireWork();
        // Comes before RewardPlayer because the item popup works out how many items the hero can't
        // carry, which would change once he has them.
        AnnounceReward(crusade.reward);
        crusade.RewardPlayer();
        // Must follow RewardPlayer, so that the save includes the reward.
        SaveDataManager.SavePlayerData();
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        SetStatus();
    }

    static void AnnounceReward(Reward? reward)
    {
        const string title = "Congrats!";
        const string subtitle = "You have completed a quest!";
        // Without a reward there is no popup, but ClickedReward still carries on with the other
        // steps.
        if (reward is null) return;

        if (reward.type != RewardType.Item)
        {
            // Any type other than Item and Gold is announced as XP.
            var currency = reward.type == RewardType.Gold ? E.Currency.Gold : E.Currency.XP;
            PopupManager.ShowCurrencyPrize(currency, reward.amount, title, subtitle);
            return;
        }
        var item = Game.UseItemM.GetItemById(reward.id);
        if (item is not null) PopupManager.ShowItemPrize(item, reward.amount, title, subtitle);
    }
}
