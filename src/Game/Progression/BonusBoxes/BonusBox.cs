namespace Tormalyn;

/// <summary>A box on the road. When the hero touches it, it becomes the offer on the HUD.</summary>
public sealed class BonusBox : Component
{
    const float aheadOfView = 15;

    static readonly List<BonusBox> onRoad = [];

    public string miniChestSprite = "", megaChestSprite = "";
    public BonusBoxDef currentDef;
    SpriteRenderer sprite;

    static PlayerDef Hero => PlayerManager.CurPlayer;
    static BonusBoxSettings Settings => Game.BonusBoxSettings;

    /// <summary>How many are out, however the others went.</summary>
    public static int activeSceneChests
    {
        get
        {
            onRoad.RemoveAll(box => !box.Exists());
            return onRoad.Count;
        }
    }

    public static bool CanSpawnBonusChest => !CmpShoutoutOffer.ActiveOffer && activeSceneChests == 0;

    public static BonusBox? Spawn(BonusBoxDef def)
    {
        if (GameResources.InstantiateResource<BonusBox>("Prefabs/BonusBox") is not { } box) return null;
        onRoad.Add(box);
        box.SetContent(def);
        if (def.type == BonusBoxType.Mini) box.Transform.Position = new Vector3(0, aheadOfView, 0);
        return box;
    }

    protected override void OnCreate() => sprite = Get<SpriteRenderer>("Renderer");

    public void SetContent(BonusBoxDef def)
    {
        currentDef = def;
        sprite.Sprite = def.type == BonusBoxType.Mega ? megaChestSprite : miniChestSprite;
    }

    /// <summary>Counts the time on the road. It stands still while a boss is near or another box is out.</summary>
    public static void TrySpawnMiniBonusChest(float deltaTime)
    {
        if (!CanSpawnBonusChest || Game.UI.hud.BossIsNear()) return;
        Hero.currentMiniBonusShowTime += deltaTime;
        if (Settings.disableMiniBox || Hero.currentMiniBonusShowTime / 60 < Settings.miniBoxShowMins) return;
        if (CountOfToday(ref Hero.miniBoxBonusDayOfYear, ref Hero.miniBoxDayOfYearCount) <= Settings.miniBoxDailyShowMax)
        {
            Spawn(Settings.miniDef);
            Hero.miniBoxDayOfYearCount++;
        }
        Hero.currentMiniBonusShowTime = 0;
        SaveDataManager.SavePlayerData();
    }

    /// <summary>A boss has fallen there.</summary>
    public static void TrySpawnMegaBonusChest(Vector3 position)
    {
        if (!CanSpawnBonusChest || Settings.disableMegaBox || !ZelkRandom.RollChance100(Settings.megaBoxRollChance)) return;
        if (CountOfToday(ref Hero.megaBoxBonusDayOfYear, ref Hero.megaBoxDayOfYearCount) > Settings.megaBoxDailyShowMax) return;
        if (Spawn(Settings.megaDef) is not { } box) return;
        box.Transform.Position = new Vector3(Game.PlayerPos.X, position.Y, 0);
        Hero.megaBoxDayOfYearCount++;
    }

    /// <summary>The number of the next one.</summary>
    static int CountOfToday(ref int day, ref int count)
    {
        int today = Game.GetTimeNow().DayOfYear;
        if (day != today) (day, count) = (today, 1);
        return count;
    }

    protected override void OnFrame()
    {
        if (!Game.Player.Exists() || !TYUtils.StayOnGround(Transform)) Kill();
        else if (currentDef.type == BonusBoxType.Mega || Game.Player.Intersects(sprite.Bounds))
        {
            BecomeOffer();
            Kill();
        }
        else if (!Game.PlayerM.isAlive) Kill();
    }

    void BecomeOffer()
    {
        if (CmpShoutoutOffer.ActiveOffer || Game.UI.hud.shoutOutOffer is not { } offer) return;
        Game.Player.AnimCheer();
        string picture = currentDef.type == BonusBoxType.Mega ? "lootchest_icon_4_1" : "lootchest_icon_3_1";
        offer.SetContent(Transform.Position.Vec2(), picture, currentDef.ShowPopup, currentDef);
    }

    public void Kill()
    {
        onRoad.Remove(this);
        Game.ZelkDestroy(Object);
    }

    public static string GetTimeUntilMiniShow() => Invariant.Format(Game.GetTimeNow().AddMinutes(Settings.miniBoxShowMins));

    public static TimeSpan GetTimeLeftOnMiniShow()
    {
        if (Invariant.TryParseDate(Hero.miniBonusShowTime, out var end)) return end - Game.GetTimeNow();
        Hero.miniBonusShowTime = GetTimeUntilMiniShow();
        SaveDataManager.SavePlayerData();
        return TimeSpan.FromMinutes(Settings.miniBoxShowMins);
    }
}
