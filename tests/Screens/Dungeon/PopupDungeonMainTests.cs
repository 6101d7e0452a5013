using Tormalyn;

namespace Tests.Screens;

public class PopupDungeonMainTests : DungeonScreenTestBase
{
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void Skipping_the_dungeon_cooldown_costs_gold_and_fails_if_the_hero_has_too_little(int extraGold, bool opens)
    {
        Game.DungeonSettings.Valid = true;
        Game.DungeonSettings.Active = true;
        Game.CurDungeonInfo.SetLastExitTime(Device.Now.AddMinutes(5));
        PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
        var popup = PopupManager.activePopup!.Get<PopupDungeonMain>()!;
        Assert.False(popup.buttonPlay.Object.IsActive);

        Hero.currentGold = popup.GetGoldCooldownCost() + extraGold;
        popup.SkipCooldown();
        Assert.Equal((opens, opens), (Game.playerActive, Hero.currentGold <= 12));
    }

    /// <summary>
    /// The hero runs in the dungeon at noon, and the next dungeon opens at 6 a.m. the next day. Players who start the
    /// game after that get the new dungeon. Players who only return to the window keep the old one until the next day.
    /// </summary>
    [Theory]
    [InlineData(13, false, "1 / 1")]
    [InlineData(13, true, "1 / 1")]
    [InlineData(19, false, "1 / 1")]
    [InlineData(19, true, "???")]
    public void Dungeon_rank_is_reset_when_the_game_starts_with_a_new_dungeon(
        int hoursLater, bool isRestarted, string rank)
    {
        Game.StartDailyD();
        RunSeconds(5);
        Restart();
        RunSeconds(1);
        Game.DungeonSettings.TimeRemaining = TimeSpan.Zero;
        Now += TimeSpan.FromHours(hoursLater);
        if (isRestarted) Restart();
        else World.SetAppPaused(false);
        RunSeconds(1);
        PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
        RunSeconds(1);
        Assert.Equal("Your Rank: " + rank, PopupManager.activePopup!.Get<PopupDungeonMain>()!.labelRank.Text);
    }
}
