/*
 * Opens the achievements, the bestiary and the statistics and compares their labels with values
 * written into the hero beforehand. Those values have to be set before a book is opened or turned
 * to a page, since that is when the texts are made. The bestiary combines two of them:
 * spawnItemCounts decides whether an enemy is known, and the furthest level decides which places
 * are named.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// What the hero can look up about himself and others.
public class RecordBookTests : ScreenStage
{
    /// <summary>
    /// The enemy numbers serve both as indexes into spawnItemCounts and as the IDs in displayIDs.
    /// The last constant is an index into statsOverall instead.
    /// </summary>
    const int goblin = 5, goblinKnight = 3, ghostRat = 111, goblinKing = 20, furthest = (int)E.StatsOverall.FurthestLevel;

    static PlayerDef Hero => Game.CurPlayer;

    /// <summary>
    /// 2 of 3 is 0.667, shown as 67% with the bar filled to the same share. 7 of 3 would be 2.33,
    /// but text and bar stop at 100%, and the bar gives way to the reward.
    /// </summary>
    [Theory]
    [InlineData(2, 3, "67%", false)]
    [InlineData(7, 3, "100%", true)]
    public void A_deed_shows_its_progress_and_then_its_reward(float done, int goal, string expected, bool isDone)
    {
        var deed = Game.AchievementM.achievementData.sortedAchieves[4];
        int before = deed.goal[2];
        deed.goal[2] = goal;
        Hero.achievementProgress[deed.id] = done;
        var book = Open("popupAchievements").Get<PopupAchievements>()!;
        // The goal belongs to the game data that other tests use too, so it is put back as soon as
        // the book has read it.
        deed.goal[2] = before;

        var row = book.gridIcons[4];
        Assert.Equal((expected, MathF.Min(1, done / goal)), (row.labelProgress.Text, row.spriteProgress.FillAmount));
        Assert.Equal((isDone, isDone, !isDone), (row.spriteBGGold.Object.IsActive, row.labelReward.Object.IsActive, row.spriteBar.Object.IsActive));
        Assert.Equal("REWARD: 50 Gold", row.labelReward.Text);
        Assert.Equal($"Completed: {(isDone ? 1 : 0)}/{Game.Data.achievements.achievementData.Length}", book.labelCompleted.Text);
    }

    [Fact]
    public void Who_was_never_beaten_is_a_shadow_without_a_name()
    {
        (Hero.spawnItemCounts[goblin], Hero.spawnItemCounts[goblinKnight], Hero.statsOverall[furthest]) = (4, 1, 0);
        var book = Open("popupBeastiary").Get<PopupBeastiary>()!;
        Assert.StartsWith("2/", book.labelFound.Text);
        Assert.Equal(("GOBLIN", "4", "12\n2\n-\n-"), (book.labelName.Text, book.labelDefeated.Text, book.labelStats.Text));

        // The pages follow displayIDs, so curIndex is a position in that list and has to be
        // translated into an enemy ID.
        TapIn(book.Object, "buttonBack");
        Assert.Equal(ghostRat, PopupBeastiary.displayIDs[book.curIndex]);
        Assert.Equal(("???", "0", "?\n?\n?\n?", "???"), (book.labelName.Text, book.labelDefeated.Text, book.labelStats.Text, book.labelAppears.Text));
        Assert.True(book.spriteEnemy.Color.R < 0.1f);
        TapIn(book.Object, "buttonForward");
        Assert.Equal(goblin, PopupBeastiary.displayIDs[book.curIndex]);
    }

    [Theory]
    [InlineData(0, "Goblin Hills, ???")]
    [InlineData(1, "Goblin Hills, Dark Forest")]
    public void Only_places_that_he_has_seen_are_named(int area, string expected)
    {
        (Hero.spawnItemCounts[goblinKnight], Hero.statsOverall[furthest]) = (1, area);
        var book = Open("popupBeastiary").Get<PopupBeastiary>()!;
        // SetContents takes the enemy ID, not the position of the page.
        book.SetContents(goblinKnight);
        Assert.Equal(expected, book.labelAppears.Text);
    }

    [Fact]
    public void Every_page_of_the_bestiary_opens_also_for_who_has_been_everywhere()
    {
        for (int id = 0; id < Hero.spawnItemCounts.Count; id++) Hero.spawnItemCounts[id] = 1;
        Hero.statsOverall[furthest] = 99;
        var book = Open("popupBeastiary").Get<PopupBeastiary>()!;
        // There is no assertion in the loop. A page fails the test by throwing, for instance if
        // the furthest level of 99 leads past the end of a table.
        foreach (int id in PopupBeastiary.displayIDs) book.SetContents(id);
        book.SetContents(goblinKing);
        Assert.Equal((392, "Stun"), (book.spriteEnemy.Height, book.labelSpecial.Text));
    }

    [Fact]
    public void His_life_in_numbers()
    {
        (Hero.statsOverall[0], Hero.statsOverall[1], Hero.statsOverall[(int)E.StatsOverall.TotalVellTime], Hero.statsOverall[furthest]) = (2.5f, 3.5f, 3725, 40);
        var book = Open("popupStats").Get<PopupStats>()!;
        string[] names = book.labelOverall.Text.Split('\n'), values = book.labelOverallVals.Text.Split('\n');
        Assert.Equal((18, 18), (names.Length, values.Length));
        // Halves are rounded to the even number, so 2.5 becomes 2 and 3.5 becomes 4. 3725 seconds
        // are 1 hour, 2 minutes and 5 seconds, and only the minutes are padded with a zero.
        Assert.Equal(["2", "4", "1:02:5", "Castle 2"], [values[0], values[1], values[4], values[furthest]]);
    }
}
