using Tests.Bot;
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>
/// Base class for tests of the hero screen. The hero has already seen all tips and messages that appear only once.
/// </summary>
public abstract class PanelPlayerTestBase : ScreenTestBase
{
    protected static PanelPlayer Panel => Game.UI.panelPlayer;
    protected static string QuestionTitle =>
        PopupManager.activeOtherUI.Single().Get<PopupConfirmation>()!.labelTitle.Text;

    protected static void SetUpHero(int level = 10)
    {
        HeroSetup.CreateHero(level);
        SaveDataManager.SaveData.sawConsumableInventory = true;
        ((CmpCharacter)Panel.cmpActiveTabs[0]).checkedDailyLogin = true;
        Hero.seenVIPPopup = true;
        TestHelper.MarkAllTipsSeen();
    }

    /// <summary>
    /// Opens the hero screen at the given tab. Set up the hero before that, because the screen doesn't notice later
    /// changes.
    /// </summary>
    protected static T OpenTab<T>() where T : CmpActiveTab
    {
        Open("panelPlayer", PlayerManager.CurPlayerIndex);
        int tab = Array.FindIndex(Panel.cmpActiveTabs, tab => tab is T);
        if (tab > 0) Tap("buttonTab" + tab);
        return (T)Panel.cmpActiveTabs[tab];
    }
}
