using Tests.Bot;
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>A hero at home, who has heard all that is told only once.</summary>
public abstract class PanelPlayerTestBase : ScreenTestBase
{
    protected static PanelPlayer Panel => Game.UI.panelPlayer;
    protected static string QuestionTitle => PopupManager.activeOtherUI.Single().Get<PopupConfirmation>()!.labelTitle.Text;

    protected static void SetUpHero(int level = 10)
    {
        HeroSetup.CreateHero(level);
        Hero.seenVIPPopup = ((CmpCharacter)Panel.cmpActiveTabs[0]).checkedDailyLogin =
            SaveDataManager.SaveData.sawConsumableInventory = true;
        TestHelper.MarkAllTipsSeen();
    }

    /// <summary>Whatever the hero should have has to be his by now.</summary>
    protected static T OpenTab<T>() where T : CmpActiveTab
    {
        Open("panelPlayer", PlayerManager.CurPlayerIndex);
        int tab = Array.FindIndex(Panel.cmpActiveTabs, tab => tab is T);
        if (tab > 0) Tap("buttonTab" + tab);
        return (T)Panel.cmpActiveTabs[tab];
    }
}
