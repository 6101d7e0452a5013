using Tests.Bot;
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// A hero at home, who has heard all that is told only once.
public abstract class HeroPanelStage : ScreenStage
{
    protected static PlayerDef Hero => Game.CurPlayer;
    protected static PanelPlayer Panel => Game.UI.panelPlayer;
    protected static string Question => PopupManager.activeOtherUI.Single().Get<PopupConfirmation>()!.labelTitle.Text;

    protected static void Settle(int level = 10)
    {
        Outfit.Dress(level);
        Hero.seenVIPPopup = ((CmpCharacter)Panel.cmpActiveTabs[0]).checkedDailyLogin = SaveDataManager.SaveData.sawConsumableInventory = true;
        for (int i = 0; i < Hero.tipsSeen.Count; i++) Hero.tipsSeen[i] = 1;
    }

    /// Whatever the hero should have has to be his by now.
    protected static T OpenTab<T>() where T : CmpActiveTab
    {
        Open("panelPlayer", PlayerManager.CurPlayerIndex);
        int tab = Array.FindIndex(Panel.cmpActiveTabs, tab => tab is T);
        if (tab > 0) Tap("buttonTab" + tab);
        return (T)Panel.cmpActiveTabs[tab];
    }

    protected static void Tap(SceneObject thing)
    {
        Finger.Tap(thing);
        Seconds(Moment);
    }
}
