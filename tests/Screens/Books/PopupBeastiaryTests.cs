/*
 * Checks how much the bestiary reveals, depending on the hero's record. Tests write the number of
 * defeated enemies and the furthest level into the hero's data before they open the popup, then
 * read its labels, either after tapping through the pages or after choosing one with SetContents.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupBeastiaryTests : ScreenTestBase
{
    const int goblin = (int)E.Enemies.Goblin, goblinKnight = (int)E.Enemies.GoblinKnight;
    const int goblinKing = (int)E.Boss.GoblinKing;
    /// <summary>
    /// An index into statsOverall, not a level itself; the tests store the level under it.
    /// </summary>
    const int furthestLevel = (int)E.StatsOverall.FurthestLevel;

    [Fact]
    public void Bestiary_shows_enemies_that_were_never_defeated_as_silhouettes_without_name_and_stats()
    {
        Hero.spawnItemCounts[(int)E.Enemies.Goblin] = 4;
        Hero.spawnItemCounts[(int)E.Enemies.GoblinKnight] = 1;
        Hero.statsOverall[furthestLevel] = 0;
        var popup = Open("popupBeastiary").Get<PopupBeastiary>()!;
        // Two kinds have a count above zero, so two are found, no matter that the goblin was
        // defeated four times.
        Assert.StartsWith("2/", popup.labelFound.Text);
        Assert.Equal(("GOBLIN", "4", "12\n2\n-\n-"),
            (popup.labelName.Text, popup.labelDefeated.Text, popup.labelStats.Text));

        // Going back from the first page wraps around to the last, and going forward from there
        // returns to the goblin.
        TapChild(popup.Object, "buttonBack");
        Assert.Equal(PopupBeastiary.displayIDs[^1], PopupBeastiary.displayIDs[popup.curIndex]);
        Assert.Equal(("???", "0", "?\n?\n?\n?", "???"),
            (popup.labelName.Text, popup.labelDefeated.Text, popup.labelStats.Text, popup.labelAppears.Text));
        // A red value near zero shows that the picture is tinted almost black.
        Assert.True(popup.spriteEnemy.Color.R < 0.1f);

        TapChild(popup.Object, "buttonForward");
        Assert.Equal(goblin, PopupBeastiary.displayIDs[popup.curIndex]);
    }

    [Theory]
    [InlineData(0, "Goblin Hills, ???")]
    [InlineData(1, "Goblin Hills, Dark Forest")]
    public void Bestiary_names_only_areas_that_the_hero_has_reached(int area, string expected)
    {
        // The enemy must have been defeated once, or its areas would be hidden altogether. It
        // lives in two areas: at level 0 the second is still "???", at level 1 both are named.
        Hero.spawnItemCounts[(int)E.Enemies.GoblinKnight] = 1;
        Hero.statsOverall[furthestLevel] = area;
        var popup = Open("popupBeastiary").Get<PopupBeastiary>()!;
        popup.SetContents(goblinKnight);
        Assert.Equal(expected, popup.labelAppears.Text);
    }

    [Fact]
    public void Every_page_of_the_bestiary_can_be_shown_to_a_hero_who_has_defeated_every_enemy()
    {
        for (int id = 0; id < Hero.spawnItemCounts.Count; id++) Hero.spawnItemCounts[id] = 1;
        Hero.statsOverall[furthestLevel] = 99;
        var popup = Open("popupBeastiary").Get<PopupBeastiary>()!;
        // Has no check of its own: the test fails if any page throws. The king is set last, so
        // that the values below belong to a known page.
        foreach (int id in PopupBeastiary.displayIDs) popup.SetContents(id);
        popup.SetContents(goblinKing);
        Assert.Equal((392, "Stun"), (popup.spriteEnemy.Height, popup.labelSpecial.Text));
    }
}
