using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>
/// Base class for tests of shops. The hero has gold, and has already received the rewards of all achievements, so that
/// no reward changes the gold during a test.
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
