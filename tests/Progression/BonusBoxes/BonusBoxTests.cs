/*
 * Follows bonus boxes from their appearance in a run to the payment of their rewards, which must
 * happen exactly once. Tests about boxes in the scene call StartRun first, while the others
 * generate items or open the popup directly. The count of active boxes, the settings and the ad
 * network are static or global, so a test has to allow for what earlier steps left there.
 */
using Tormalyn;

namespace Tests.Progression;

public class BonusBoxTests : LootTestBase
{
    /// <summary>Starts an endless run without enemies.</summary>
    static void StartRun()
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();
        RunFrames(2);
    }

    [Fact]
    public void Mini_box_appears_after_five_minutes_and_becomes_an_offer_when_the_hero_touches_it()
    {
        StartRun();
        // The seconds add up over calls: 299 isn't enough, and 1 more makes 300. The box then
        // appears, the time starts again at 0, and no other box may spawn.
        BonusBox.TrySpawnMiniBonusChest(299);
        Assert.Equal(0, BonusBox.activeSceneChests);
        BonusBox.TrySpawnMiniBonusChest(1);
        Assert.Equal((1, 0, false),
            (BonusBox.activeSceneChests, Hero.currentMiniBonusShowTime, BonusBox.CanSpawnBonusChest));
        // Waits up to 30 seconds for the hero to reach the box.
        for (int i = 0; i < 60 && !CmpShoutoutOffer.ActiveOffer; i++) RunSeconds(0.5f);
        Assert.Equal((true, 0), (CmpShoutoutOffer.ActiveOffer, BonusBox.activeSceneChests));
    }

    /// <summary>
    /// The run ends while the coins are flying to the HUD, after some of them have arrived, or before the box was
    /// tapped.
    /// </summary>
    [Theory, InlineData(0.3f), InlineData(1f), InlineData(null)]
    public void Gold_of_a_bonus_box_is_paid_exactly_once_if_the_run_ends_early(float? secondsSinceTap)
    {
        StartRun();
        BonusBox.Spawn(Game.BonusBoxSettings.megaDef);
        RunSeconds(2);
        int goldBefore = Hero.currentGold;
        // Null means that the box is never tapped, and its gold must be paid all the same.
        if (secondsSinceTap is { } seconds)
        {
            Finger.Tap(Game.UI.hud.shoutOutOffer.GetChild("Button"));
            RunSeconds(seconds);
        }
        Game.StopGame();
        // Leaves time for coins still in flight, which would show up here as a second payment.
        RunSeconds(3);
        Assert.Equal((1000, 1000, false),
            (Hero.currentGold - goldBefore, Game.PlayerM.gold, CmpShoutoutOffer.ActiveOffer));
    }

    [Fact]
    public void No_more_mini_boxes_appear_after_the_daily_limit()
    {
        StartRun();
        Game.BonusBoxSettings.miniBoxDailyShowMax = 2;
        static int SpawnBoxes()
        {
            int boxCount = 0;
            // Each of the four attempts passes the full 300 seconds, so only the daily limit can
            // refuse a box.
            for (int i = 0; i < 4; i++)
            {
                BonusBox.TrySpawnMiniBonusChest(300);
                boxCount += BonusBox.activeSceneChests;
                // The box has to be gone before the next attempt, or it would be counted twice.
                // Refused attempts leave no box to remove.
                World.Find("BonusBox")?.Get<BonusBox>()?.Kill();
                World.Step();
            }
            return boxCount;
        }
        Assert.Equal(2, SpawnBoxes());
        AdvanceHours(24);
        Assert.Equal(2, SpawnBoxes());
    }

    [Fact]
    public void Bonus_box_contains_gold_and_Dozu_Voded_at_most_once_each()
    {
        // The settings are a new object, so changing the count here doesn't affect the game's own.
        var box = new BonusBoxSettings().megaDef;
        box.rewardCount = 20;
        for (int i = 0; i < 200; i++)
        {
            var names = box.GenerateItems().Select(item => item.type.ToString()).ToList();
            // Although 20 rewards are requested, only 7 come, because gold and the epic reward
            // aren't repeated to fill the box. The items are generated 200 times, as a single box
            // would prove little.
            Assert.Equal((1, 1, 7), (names.Count(name => name.StartsWith("Gold")),
                names.Count(name => name.StartsWith("Epic")), names.Count));
        }
        box.rewardCount = 0;
        Assert.Empty(box.GenerateItems());
    }

    /// <summary>Plays an ad instantly and reports its reward twice.</summary>
    sealed class FakeAdNetwork : IAdvertNetwork
    {
        public event Action<AdKind, AdEvent, string>? AdEventOccurred;
        public bool HasAd;
        public void Initialize() { }
        public void Load(AdKind kind) { }
        public bool IsReady(AdKind kind) => HasAd;

        public void Show(AdKind kind)
        {
            // All events arrive before Show returns, and the second Rewarded must not pay again.
            AdEvent[] events = [AdEvent.Opened, AdEvent.Rewarded, AdEvent.Rewarded, AdEvent.Closed];
            foreach (var adEvent in events) AdEventOccurred?.Invoke(kind, adEvent, "");
        }
    }

    [Fact]
    public void Bonus_box_gives_its_rewards_only_once_and_only_after_an_ad()
    {
        var previousAds = Services.Ads;
        var ads = new FakeAdNetwork();
        Services.Ads = ads;
        // The fake network has to be in place before ZelkADS is initialized.
        ZelkADS.Initialize(null);
        new BonusBoxDef { rewardCount = 1, rewards = [new() { itemType = E.LootItemTypes.PetOrbs3 }] }.ShowPopup();
        RunSeconds(4);
        Assert.True(Game.Clock.isPaused);
        // No ad is ready yet, so this tap must not give any orbs. The popup stays usable for a
        // second attempt.
        Finger.Tap("Collect");
        RunSeconds(1);
        Assert.Equal(0, Hero.PetInfo.petOrbs);
        Finger.Tap("buttonNo");
        RunSeconds(1);

        ads.HasAd = true;
        Finger.Tap("Collect");
        RunSeconds(2);
        Assert.Equal(3, Hero.PetInfo.petOrbs);
        Finger.Tap("Okay");
        RunSeconds(1);
        Assert.Null(PopupManager.activePopup);
        // A second payment would make this 6.
        Assert.Equal(3, Hero.PetInfo.petOrbs);
        // The ad network is static, so later tests need the previous one back.
        Services.Ads = previousAds;
    }
}
