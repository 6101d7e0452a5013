namespace Tormalyn;

/// <summary>Banners that can appear above any screen, and the loot message of the HUD.</summary>
public partial class UIManager
{
    public CmpAchievementUnlocked cmpAchievementUnlocked;
    public CmpQuestCompletion cmpQuestCompletion;
    public CmpItemFound cmpItemFound;
    public CmpTextSlideout cmpTextSlideout;
    public CmpTip cmpTip;

    public Widget? containerLoot;
    public Label? labelLoot;

    void FindBanners(Transform? components)
    {
        PanelComponents = components;
        if (components is null) return;

        cmpAchievementUnlocked = components.Get<CmpAchievementUnlocked>("cmpAchievementUnlocked");
        cmpQuestCompletion = components.Get<CmpQuestCompletion>("cmpQuestCompletion");
        cmpItemFound = components.Get<CmpItemFound>("cmpItemFound");
        cmpTextSlideout = components.Get<CmpTextSlideout>("cmpTextSlideout");
        cmpTip = components.Get<CmpTip>("cmpTip");
    }

    public void ShowAchievementUnlocked(AchievementDef def) => cmpAchievementUnlocked.AddAchievement(def);
    public void ShowQuestCompletion(CrusadeDef def) => cmpQuestCompletion.AddQuestComplete(def);
    public void ShowItemFound(UseItemDef def) => cmpItemFound.AddItemFound(def);
    public void ShowTextSlideout(string text) => cmpTextSlideout.AddText(text);
    public void ShowTipText(MapNodeTipInfo _toDisplay) => cmpTip.Add(_toDisplay);
    public void CloseTipText(string text) => cmpTip.CloseText(text);

    void FindLootBox()
    {
        containerLoot = panelObjects[(int)Panels.HUD]?.Find("containerLoot")?.Get<Widget>();
        labelLoot = containerLoot?.Find("labelLoot")?.Get<Label>();
        if (containerLoot is not null) containerLoot.Alpha = 0;
    }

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
