/*
 * Accepts the birthday presents and goes through the popups that explain them, one after the
 * other.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupBirthdayTests : ScreenTestBase
{
    static readonly int[] giftIds = [23, 24, 25];
    static SceneObject TopPopup => PopupManager.activePopup!;

    [Fact]
    public void Birthday_popup_gives_every_hero_the_three_key_items_and_explains_them()
    {
        Open("popupBirthday");
        RunSeconds(7);
        TapChild(TopPopup, "Main/buttonOkay");
        // The loop covers all hero slots, since the presents aren't only for the hero who is
        // playing.
        for (int slot = 0; slot < SaveDataManager.HeroCount; slot++)
        {
            Assert.All(giftIds, id => Assert.Equal(1, Game.KeyItemM.GetKeyItemStatus(id, slot)));
        }
        Assert.True(SaveDataManager.Settings.recievedBirthdayPackage);
        RunSeconds(2);
        // The order matters: each buttonOkay must bring up the next title, and after the third no
        // popup may be left.
        foreach (string title in (string[])["Statue of Vell", "Derivavir Adornment", "Sword Adornment"])
        {
            Assert.Equal(title, TopPopup.Get<PopupInfo>()!.labelTitle.Text);
            TapChild(TopPopup, "containerBG/buttonOkay");
        }
        RunSeconds(1);
        Assert.Null(PopupManager.activePopup);
    }
}
