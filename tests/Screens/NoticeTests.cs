/*
 * Opens the popups for sales, special days, news, another game, birthday presents and VIP
 * membership, and checks their texts and what the hero receives. The constructor replaces the
 * browser with one that only adds each link to visited, and Dispose puts the former one back.
 * Popups are mostly reached through Top, which is read anew each time and so follows whichever
 * popup is active.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// What the makers tell and give away.
public class NoticeTests : ScreenStage
{
    static readonly int[] gifts = [23, 24, 25];

    readonly List<string> visited = [];
    /// <summary>
    /// Field initializers run before the constructor's body, so this holds the browser from before
    /// the replacement.
    /// </summary>
    readonly Func<string, bool> browser = Device.Browser;

    static PlayerDef Hero => PlayerManager.CurPlayer;
    static SceneObject Top => PopupManager.activePopup!;

    public NoticeTests() => Device.Browser = link =>
    {
        visited.Add(link);
        // True tells the caller that the link was opened.
        return true;
    };

    public override void Dispose()
    {
        Device.Browser = browser;
        base.Dispose();
    }

    /// <summary>
    /// No description gives the standard title, and one without a placeholder stays as it is. An
    /// amount of 0.125 is 12.5 percent and appears as 12, in both places.
    /// </summary>
    [Theory]
    [InlineData(0.25f, null, "25% Bonus Sale on Now!")]
    [InlineData(0.125f, "Only today: [value]%, really [value]%", "Only today: 12%, really 12%")]
    [InlineData(0.5f, "More of everything", "More of everything")]
    public void A_sale_says_how_much_more_there_is(float amount, string? desc, string title)
    {
        var popup = Game.PopupM.Open<PopupSaleActive>(E.PopupList.SaleActive)!;
        popup.Init(amount, desc);
        Assert.Equal(title, popup.labelTitle.Text);
    }

    /// <summary>
    /// The hours don't turn into days: 1805 minutes are 30 hours and 5 minutes. The expected texts
    /// leave out the digits that change while the test runs, and a time below zero shows as zeros.
    /// </summary>
    [Theory]
    [InlineData(30 * 60 + 5, "Time Left: [FF0B15]30:0")]
    [InlineData(100, "Time Left: [FF0B15]01:")]
    [InlineData(-1, "Time Left: [FF0B15]00:00:00[-]")]
    public void A_special_day_counts_down_in_hours(int minutes, string text)
    {
        Open("popupPromo");
        Game.ServerSettings.CurrentPromo.TimeRemaining = TimeSpan.FromMinutes(minutes);
        Seconds(0.25f);
        Assert.StartsWith(text, Top.Get<PopupPromo>()!.labelTime.Text);
        Game.ServerSettings.CurrentPromo.Active = false;
        // The label changes only as time runs, so each change to the promo needs a short wait
        // before the text is read.
        Seconds(0.25f);
        Assert.Equal("Time Left: -", Top.Get<PopupPromo>()!.labelTime.Text);
    }

    [Fact]
    public void News_lead_to_their_page()
    {
        var news = Game.PopupM.Open<PopupNews>(E.PopupList.News)!;
        news.SetContents("12/24/2026", "Winter", "There is snow.", "https://example.com/winter");
        Seconds(Moment);
        TapIn(Top, "containerBG/scrollView/labelDesc");
        Assert.Equal(["https://example.com/winter"], visited);
    }

    /// The button, what the hero gets for it, and whether he is asked again.
    [Theory]
    [InlineData("followButton", 50, false)]
    [InlineData("noThanksButton", 0, false)]
    [InlineData("closeButton", 0, true)]
    public void Another_game_pays_who_follows_it_and_comes_back_to_who_has_not_answered(string button, int coins, bool returns)
    {
        int had = Hero.currencyEpicCoins;
        Open("popupGamePromo");
        Seconds(1);
        TapIn(Top, "Main/" + button);
        // Following opens a further dialog, which lies last in activeOtherUI and has to be
        // answered before all is closed.
        if (coins > 0) TapIn(PopupManager.activeOtherUI[^1], "containerBG/buttonNo");
        Seconds(1);
        Assert.Equal((coins, coins > 0 ? 1 : 0), (Hero.currencyEpicCoins - had, visited.Count));
        Assert.Null(PopupManager.activePopup);
        // The popup returns only while neither list has an entry, so closing it must leave both
        // empty.
        Assert.Equal(returns, !Hero.GamePromoFollowedURLS.Concat(Hero.GamePromoNoThanksURLS).Any());
    }

    [Fact]
    public void Every_hero_has_his_birthday_presents_as_soon_as_they_are_accepted()
    {
        Open("popupBirthday");
        Seconds(7);
        TapIn(Top, "Main/buttonOkay");
        // The presents are checked in each hero's slot, and before the popups that explain them
        // are gone through.
        for (int slot = 0; slot < SaveDataManager.HeroCount; slot++) Assert.All(gifts, id => Assert.Equal(1, Game.KeyItemM.GetKeyItemStatus(id, slot)));
        Assert.True(SaveDataManager.Settings.recievedBirthdayPackage);
        Seconds(2);
        foreach (string title in (string[])["Statue of Vell", "Derivavir Adornment", "Sword Adornment"])
        {
            Assert.Equal(title, Top.Get<PopupInfo>()!.labelTitle.Text);
            TapIn(Top, "containerBG/buttonOkay");
        }
        Seconds(1);
        Assert.Null(PopupManager.activePopup);
    }

    [Fact]
    public void A_VIP_has_his_chests_before_the_fireworks_end()
    {
        Open("popupVIP");
        Seconds(3);
        TapIn(Top, "Main/tryButton");
        Seconds(Moment);
        Assert.True(Subscriptions.IsSubscribed);
        // The chests are checked shortly after the tap, while the celebration still runs; the
        // popup may take 4 more seconds to go.
        Assert.All(SaveDataManager.SaveData.Players, hero => Assert.True(LootChestManager.CanOpenChest(hero.vipChest)));
        Seconds(4);
        Assert.Null(PopupManager.activePopup);
    }
}
