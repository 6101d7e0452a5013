using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupBirthdayTests : ScreenTestBase
{
    static readonly int[] gifts = [23, 24, 25];
    static SceneObject Top => PopupManager.activePopup!;

    [Fact]
    public void Every_hero_has_his_birthday_presents_as_soon_as_they_are_accepted()
    {
        Open("popupBirthday");
        RunSeconds(7);
        TapChild(Top, "Main/buttonOkay");
        for (int slot = 0; slot < SaveDataManager.HeroCount; slot++)
            Assert.All(gifts, id => Assert.Equal(1, Game.KeyItemM.GetKeyItemStatus(id, slot)));
        Assert.True(SaveDataManager.Settings.recievedBirthdayPackage);
        RunSeconds(2);
        foreach (string title in (string[])["Statue of Vell", "Derivavir Adornment", "Sword Adornment"])
        {
            Assert.Equal(title, Top.Get<PopupInfo>()!.labelTitle.Text);
            TapChild(Top, "containerBG/buttonOkay");
        }
        RunSeconds(1);
        Assert.Null(PopupManager.activePopup);
    }
}
