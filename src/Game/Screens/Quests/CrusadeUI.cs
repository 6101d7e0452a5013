namespace Tormalyn;

/// <summary>A row with one quest.</summary>
public sealed class CrusadeUI
{
    static readonly Color done = new(0, 1, 0);

    /// <summary>By <see cref="CrusadeType"/>.</summary>
    static readonly string[] icons =
    [
        "PQ_IconType_Dist", "PQ_IconType_Enemy", "icon_storeSpells", "icon_storeItems", "dungeonMap_0", "icon_smallSword",
        "icon_storeGold", "icon_smallPet", "PQ_IconType_Boss", "fxBurst_2", "nodeArena", "icon_smallArmor",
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
        Icon.SpriteName = icons[(int)crusade.type];
        Title.Text = crusade.name;
        SetStatus();
    }

    public void SetStatus()
    {
        bool isDone = crusade.status != CrusadeStatus.inProgress, waits = crusade.status == CrusadeStatus.completed;
        Desc.Text = waits ? "Collect Your Reward!" : isDone ? crusade.RewardToString() : crusade.DescToString();
        iconTweenAlpha.Enabled = !isDone;
        if (isDone) Icon.Alpha = 1;
        buttonReward.Object.SetActive(waits);
        Mystery.Object.SetActive(!waits);
        (Mystery.Text, Mystery.Color) = isDone ? ("Completed!", done) : ("REWARD: ???", Color.White);
    }

    /// <summary>A reward is given once, and kept at once.</summary>
    public void ClickedReward()
    {
        if (crusade.status != CrusadeStatus.completed) return;
        for (int i = 0; i < 3; i++) Game.RandFireWork();
        Announce(crusade.reward);
        crusade.RewardPlayer();
        SaveDataManager.SavePlayerData();
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        SetStatus();
    }

    static void Announce(Reward? reward)
    {
        const string title = "Congrats!", subtitle = "You have completed a quest!";
        if (reward is null) return;
        if (reward.type != RewardType.Item)
            PopupManager.ShowCurrencyPrize(reward.type == RewardType.Gold ? E.Currency.Gold : E.Currency.XP,
                reward.amount, title, subtitle);
        else if (Game.UseItemM.GetItemById(reward.id) is { } item) PopupManager.ShowItemPrize(item, reward.amount, title, subtitle);
    }
}
