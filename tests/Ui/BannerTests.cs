/*
 * Checks the timing and queues of the banners and tips that slide or fade over the game. The tests
 * ask for several messages at once, play a measured time, and look at the text and opacity in
 * between. The times add up from the first request, so changing one wait shifts the checks after
 * it.
 */
using Tormalyn;

namespace Tests.Ui;

public class BannerTests : ScreenStage
{
    [Fact]
    public void One_deed_after_another_each_with_its_stamp()
    {
        var banner = Game.UI.cmpAchievementUnlocked;
        var deeds = Game.Data.achievements.achievementData;
        // The banner has to run on while the game's clock is paused.
        Game.Clock.Pause();
        foreach (int i in new[] { 0, 1 }) Game.UI.ShowAchievementUnlocked(deeds[i]);
        foreach (int i in new[] { 0, 1 })
        {
            // A turn takes 1.5 + 1 + 0.55 = 3.05 seconds. The stamp is still hidden at 1.5 and
            // full at 2.5, and the second deed repeats this from 3.05.
            Seconds(1.5f);
            Assert.Equal((deeds[i].name, 0f), (banner.labelName.Text, banner.spriteComplete.Alpha));
            Seconds(1);
            Assert.Equal(1, banner.spriteComplete.Alpha);
            Seconds(0.55f);
        }
        Assert.Equal(0, banner.widgeAchievement.Alpha);
    }

    [Fact]
    public void Quests_fade_in_and_out_one_by_one()
    {
        var banner = Game.UI.cmpQuestCompletion;
        foreach (string name in new[] { "first", "second" }) Game.UI.ShowQuestCompletion(new CrusadeDef { name = name });
        Seconds(1.9f);
        Assert.Equal("first", banner.labelDesc.Text);
        Assert.True(banner.widgeAchievement.Opacity == 1);
        // Now at 3.1 seconds, when the second quest has followed the first. At 6.1 both are gone.
        Seconds(1.2f);
        Assert.Equal("second", banner.labelDesc.Text);
        Seconds(3);
        Assert.Equal((0f, false), (banner.widgeAchievement.Alpha, banner.showingCompletion));
    }

    [Fact]
    public void Words_slide_in_stay_two_seconds_and_slide_on()
    {
        var banner = Game.UI.cmpTextSlideout;
        Game.UI.ShowTextSlideout("Elite Monster!");
        Frames(1);
        Assert.True(banner.widget.LeftAnchor.Offset < -700);
        Seconds(1);
        Assert.InRange(banner.widget.LeftAnchor.Offset, 350, 460);
        Assert.Equal("Elite Monster!", banner.labelText.Text);
        Seconds(1.6f);
        Assert.Empty(banner.toDisplay);
        Assert.True(banner.widget.LeftAnchor.Offset < -800);
    }

    [Fact]
    public void Closing_a_tip_drops_those_behind_it_but_only_for_its_own_text()
    {
        foreach (string text in new[] { "a", "b" }) Game.UI.ShowTipText(new MapNodeTipInfo(text, 60, ""));
        Seconds(1);
        Game.UI.CloseTipText("b");
        // Text "a" is showing, so closing "b" changes nothing. The shown tip counts as part of the
        // queue, hence 2.
        Assert.Equal(2, Game.UI.cmpTip.toDisplay.Count);
        TapIn(Game.UI.cmpTip.Object, "buttonClose");
        Seconds(0.5f);
        Assert.Empty(Game.UI.cmpTip.toDisplay);
    }
}
