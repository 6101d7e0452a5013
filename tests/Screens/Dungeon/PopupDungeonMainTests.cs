using Tormalyn;

namespace Tests.Screens;

public class PopupDungeonMainTests : DungeonScreenStage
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
}
