using Tormalyn;

namespace Tests.Screens;

public class PopupDungeonMainTests : DungeonScreenTestBase
{
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void A_closed_dungeon_opens_for_gold(int spare, bool opens)
    {
        Game.DungeonSettings.Valid = Game.DungeonSettings.Active = true;
        Game.CurDungeonInfo.SetLastExitTime(Device.Now.AddMinutes(5));
        PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
        var gate = PopupManager.activePopup!.Get<PopupDungeonMain>()!;
        Assert.False(gate.buttonPlay.Object.IsActive);
        Hero.currentGold = gate.GetGoldCooldownCost() + spare;
        gate.SkipCooldown();
        Assert.Equal((opens, opens), (Game.playerActive, Hero.currentGold <= 12));
    }

    /// <summary>
    /// He runs at noon, until the window is closed. The next dungeon comes at six, for who starts the game again. Who
    /// only comes back to the window has the old one until the new day begins.
    /// </summary>
    [Theory]
    [InlineData(13, false, "1 / 1")]
    [InlineData(13, true, "1 / 1")]
    [InlineData(19, false, "1 / 1")]
    [InlineData(19, true, "???")]
    public void Each_dungeon_has_its_own_ranks(int hoursLater, bool isStartedAgain, string rank)
    {
        Game.StartDailyD();
        RunSeconds(5);
        Restart();
        RunSeconds(1);
        Game.DungeonSettings.TimeRemaining = TimeSpan.Zero;
        Now += TimeSpan.FromHours(hoursLater);
        if (isStartedAgain) Restart();
        else World.SetAppPaused(false);
        RunSeconds(1);
        PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
        RunSeconds(1);
        Assert.Equal("Your Rank: " + rank, PopupManager.activePopup!.Get<PopupDungeonMain>()!.labelRank.Text);
    }
}
