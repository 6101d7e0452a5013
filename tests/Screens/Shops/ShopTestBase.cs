using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>
/// A hero with gold. All achievements are rewarded already, so that no reward adds gold while the hero shops.
/// </summary>
public abstract class ShopTestBase : ScreenTestBase
{
    protected static SceneObject TopPopup => PopupManager.activePopup!;

    protected ShopTestBase()
    {
        for (int i = 0; i < Hero.achievementRewarded.Count; i++) Hero.achievementRewarded[i] = 1;
        Hero.level = 60;
        Hero.currentGold = 20_000;
        Game.PlayerM.CacheStaticAttribs();
    }
}
