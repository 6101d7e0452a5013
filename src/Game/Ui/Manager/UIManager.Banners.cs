namespace Tormalyn;

/// <summary>Banners that can appear above any screen, and the loot message of the HUD.</summary>
public partial class UIManager
{
    public CmpAchievementUnlocked cmpAchievementUnlocked, cmpAchievementInPopup;
    public CmpQuestCompletion cmpQuestCompletion;
    public CmpItemFound cmpItemFound;
    public CmpTextSlideout cmpTextSlideout;
    public CmpTip cmpTip;

    public Widget? containerLoot;
    public Label? labelLoot;

    void FindBanners(Transform? container)
    {
        PanelComponents = container;
        if (container is null) return;

        cmpAchievementUnlocked = container.Get<CmpAchievementUnlocked>("cmpAchievementUnlocked");
        cmpAchievementInPopup = container.Get<CmpAchievementUnlocked>("cmpAchievementInPopup");
        cmpQuestCompletion = container.Get<CmpQuestCompletion>("cmpQuestCompletion");
        cmpItemFound = container.Get<CmpItemFound>("cmpItemFound");
        cmpTextSlideout = container.Get<CmpTextSlideout>("cmpTextSlideout");
        cmpTip = container.Get<CmpTip>("cmpTip");
    }

    /// <summary>
    /// The banner for achievements: usually the large one, but the small one if the large one would cover a popup, a boss
    /// at the top of the road, or the sign that announces him.
    /// </summary>
    internal CmpAchievementUnlocked AchievementBanner
    {
        get
        {
            bool hasRoom = PopupManager.activePopup is null && !hud.BossIsNear();
            return hasRoom ? cmpAchievementUnlocked : cmpAchievementInPopup;
        }
    }

    public void ShowAchievementUnlocked(AchievementDef def) => AchievementBanner.AddAchievement(def);
    public void ShowQuestCompletion(CrusadeDef def) => cmpQuestCompletion.AddQuestComplete(def);
    public void ShowItemFound(UseItemDef def) => cmpItemFound.AddItemFound(def);
    public void ShowTextSlideout(string text) => cmpTextSlideout.AddText(text);
    public void ShowTipText(MapNodeTipInfo _toDisplay) => cmpTip.Add(_toDisplay);
    public void CloseTipText(string text) => cmpTip.CloseText(text);

    void FindLootMessage()
    {
        containerLoot = panelObjects[(int)Panels.HUD]?.Find("containerLoot")?.Get<Widget>();
        labelLoot = containerLoot?.Find("labelLoot")?.Get<Label>();
        if (containerLoot is not null) containerLoot.Alpha = 0;
    }

    /// <summary>Shows a text for one second, and then fades it out.</summary>
    public void UpdateLoot(string type)
    {
        if (string.IsNullOrEmpty(type) || containerLoot is null || labelLoot is null) return;

        labelLoot.Text = type;
        containerLoot.Alpha = 1;
        StopRoutine(nameof(FadeOutLoot));
        StartRoutine(FadeOutLoot(1));
    }

    IEnumerator<Wait> FadeOutLoot(float seconds)
    {
        const int steps = 100;

        yield return Wait.Seconds(seconds);
        for (int i = 0; i < steps; i++)
        {
            containerLoot!.Alpha = 1 - i / (float)steps;
            yield return Wait.Seconds(0.01f);
        }
    }
}
