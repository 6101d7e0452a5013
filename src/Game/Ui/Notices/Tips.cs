namespace Tormalyn;

/// <summary>Hints that each hero gets once.</summary>
static class Tips
{
    /// <summary>
    /// Tells the hero something when it first matters to him. Who saves next keeps in mind that he knows.
    /// </summary>
    public static void CheckTip(int id)
    {
        var seen = PlayerManager.CurPlayer.tipsSeen;
        if (seen[id] != 0) return;
        seen[id] = 1;
        var tip = Game.Data.tips.tipData[id];
        Game.PopupM.SetActivePopup(E.PopupList.Info)?.Get<PopupInfo>()?.SetValues(tip.title, tip.desc, tip.iconName);
    }
}
