using Tormalyn;

namespace Tests.Progression;

public class BonusBoxTests : LootTestBase
{
    static void Run()
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();
        RunFrames(2);
    }

    [Fact]
    public void A_box_comes_after_five_minutes_and_meets_the_hero()
    {
        Run();
        BonusBox.TrySpawnMiniBonusChest(299);
        Assert.Equal(0, BonusBox.activeSceneChests);
        BonusBox.TrySpawnMiniBonusChest(1);
        Assert.Equal((1, 0, false), (BonusBox.activeSceneChests, Hero.currentMiniBonusShowTime, BonusBox.CanSpawnBonusChest));
        for (int i = 0; i < 60 && !CmpShoutoutOffer.ActiveOffer; i++) RunSeconds(0.5f);
        Assert.Equal((true, 0), (CmpShoutoutOffer.ActiveOffer, BonusBox.activeSceneChests));
    }

    /// <summary>Its coins are still in the air, some have landed, or it was never tapped.</summary>
    [Theory, InlineData(0.3f), InlineData(1f), InlineData(null)]
    public void The_gold_of_a_box_is_his_once_when_the_run_ends_and_the_box_is_gone(float? secondsSinceTap)
    {
        Run();
        BonusBox.Spawn(Game.BonusBoxSettings.megaDef);
        RunSeconds(2);
        int owned = Hero.currentGold;
        if (secondsSinceTap is { } seconds)
        {
            Finger.Tap(Game.UI.hud.shoutOutOffer.GetChild("Button"));
            RunSeconds(seconds);
        }
        Game.StopGame();
        RunSeconds(3);
        Assert.Equal((1000, 1000, false), (Hero.currentGold - owned, Game.PlayerM.gold, CmpShoutoutOffer.ActiveOffer));
    }

    [Fact]
    public void There_are_only_so_many_in_a_day()
    {
        Run();
        Game.BonusBoxSettings.miniBoxDailyShowMax = 2;
        int Boxes()
        {
            int boxes = 0;
            for (int i = 0; i < 4; i++)
            {
                BonusBox.TrySpawnMiniBonusChest(300);
                boxes += BonusBox.activeSceneChests;
                World.Find("BonusBox")?.Get<BonusBox>()?.Kill();
                World.Step();
            }
            return boxes;
        }
        Assert.Equal(2, Boxes());
        AdvanceHours(24);
        Assert.Equal(2, Boxes());
    }

    [Fact]
    public void A_box_holds_money_of_a_kind_once()
    {
        var box = new BonusBoxSettings().megaDef;
        box.rewardCount = 20;
        for (int i = 0; i < 200; i++)
        {
            var names = box.GenerateItems().Select(item => item.type.ToString()).ToList();
            Assert.Equal((1, 1, 7), (names.Count(name => name.StartsWith("Gold")),
                names.Count(name => name.StartsWith("Epic")), names.Count));
        }
        box.rewardCount = 0;
        Assert.Empty(box.GenerateItems());
    }

    /// <summary>One advert, watched to its end at once, and reported twice.</summary>
    sealed class EagerAdverts : IAdvertNetwork
    {
        public event Action<AdKind, AdEvent, string>? Happened;
        public bool HasOne;
        public void Initialize() { }
        public void Load(AdKind kind) { }
        public bool IsReady(AdKind kind) => HasOne;

        public void Show(AdKind kind)
        {
            foreach (var moment in new[] { AdEvent.Opened, AdEvent.Rewarded, AdEvent.Rewarded, AdEvent.Closed })
                Happened?.Invoke(kind, moment, "");
        }
    }

    [Fact]
    public void What_a_box_holds_is_given_once_for_an_advert()
    {
        var (none, adverts) = (Services.Ads, new EagerAdverts());
        Services.Ads = adverts;
        ZelkADS.Initialize(null);
        new BonusBoxDef { rewardCount = 1, rewards = [new() { itemType = E.LootItemTypes.PetOrbs3 }] }.ShowPopup();
        RunSeconds(4);
        Assert.True(Game.Clock.isPaused);
        Finger.Tap("Collect");
        RunSeconds(1);
        Assert.Equal(0, Hero.PetInfo.petOrbs);
        Finger.Tap("buttonNo");
        RunSeconds(1);

        adverts.HasOne = true;
        Finger.Tap("Collect");
        RunSeconds(2);
        Assert.Equal(3, Hero.PetInfo.petOrbs);
        Finger.Tap("Okay");
        RunSeconds(1);
        Assert.Null(PopupManager.activePopup);
        Assert.Equal(3, Hero.PetInfo.petOrbs);
        Services.Ads = none;
    }
}
