namespace Tormalyn;

/// <summary>Tips that are shown once to each hero.</summary>
static class Tips
{
    /// <summary>
    /// Shows a tip if the hero hasn't seen it yet. The caller has to save the game, so that the tip isn't shown again.
    /// </summary>
    public static void CheckTip(int id)
    {
        var seenTips = PlayerManager.CurPlayer.tipsSeen;
        if (seenTips[id] != 0) return;

        seenTips[id] = 1;
        var tip = Game.Data.tips.tipData[id];
        Game.PopupM.SetActivePopup(E.PopupList.Info)?.Get<PopupInfo>()?.SetValues(tip.title, tip.desc, tip.iconName);
    }
}
