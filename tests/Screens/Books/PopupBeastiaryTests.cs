using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupBeastiaryTests : ScreenTestBase
{
    const int goblin = (int)E.Enemies.Goblin, goblinKnight = (int)E.Enemies.GoblinKnight, goblinKing = (int)E.Boss.GoblinKing,
        furthest = (int)E.StatsOverall.FurthestLevel;

    [Fact]
    public void Who_was_never_beaten_is_a_shadow_without_a_name()
    {
        Hero.spawnItemCounts[(int)E.Enemies.Goblin] = 4;
        Hero.spawnItemCounts[(int)E.Enemies.GoblinKnight] = 1;
        Hero.statsOverall[furthest] = 0;
        var book = Open("popupBeastiary").Get<PopupBeastiary>()!;
        Assert.StartsWith("2/", book.labelFound.Text);
        Assert.Equal(("GOBLIN", "4", "12\n2\n-\n-"), (book.labelName.Text, book.labelDefeated.Text, book.labelStats.Text));

        TapChild(book.Object, "buttonBack");
        Assert.Equal(PopupBeastiary.displayIDs[^1], PopupBeastiary.displayIDs[book.curIndex]);
        Assert.Equal(("???", "0", "?\n?\n?\n?", "???"),
            (book.labelName.Text, book.labelDefeated.Text, book.labelStats.Text, book.labelAppears.Text));
        Assert.True(book.spriteEnemy.Color.R < 0.1f);
        TapChild(book.Object, "buttonForward");
        Assert.Equal(goblin, PopupBeastiary.displayIDs[book.curIndex]);
    }

    [Theory]
    [InlineData(0, "Goblin Hills, ???")]
    [InlineData(1, "Goblin Hills, Dark Forest")]
    public void Only_places_that_he_has_seen_are_named(int area, string expected)
    {
        Hero.spawnItemCounts[(int)E.Enemies.GoblinKnight] = 1;
        Hero.statsOverall[furthest] = area;
        var book = Open("popupBeastiary").Get<PopupBeastiary>()!;
        book.SetContents(goblinKnight);
        Assert.Equal(expected, book.labelAppears.Text);
    }

    [Fact]
    public void Every_page_of_the_bestiary_opens_also_for_who_has_been_everywhere()
    {
        for (int id = 0; id < Hero.spawnItemCounts.Count; id++) Hero.spawnItemCounts[id] = 1;
        Hero.statsOverall[furthest] = 99;
        var book = Open("popupBeastiary").Get<PopupBeastiary>()!;
        foreach (int id in PopupBeastiary.displayIDs) book.SetContents(id);
        book.SetContents(goblinKing);
        Assert.Equal((392, "Stun"), (book.spriteEnemy.Height, book.labelSpecial.Text));
    }
}
