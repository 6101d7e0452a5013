namespace Tormalyn;

/// <summary>
/// A bonus box that appears in a run. When it is collected, it becomes an offer that the player can tap on the HUD.
/// </summary>
public sealed class BonusBox : Component
{
    /// <summary>Y position above the screen where mini boxes appear.</summary>
    const float spawnY = 15;

    /// <summary>The boxes that were spawned. Some may have been destroyed since.</summary>
    static readonly List<BonusBox> spawnedBoxes = [];

    public string miniChestSprite = "", megaChestSprite = "";
    public BonusBoxDef currentDef;
    SpriteRenderer sprite;

    static PlayerDef Hero => PlayerManager.CurPlayer;
    static BonusBoxSettings Settings => Game.BonusBoxSettings;

    /// <summary>The number of boxes that exist in the run.</summary>
    public static int activeSceneChests
    {
        get
        {
            spawnedBoxes.RemoveAll(box => !box.Exists());
            return spawnedBoxes.Count;
        }
    }

    public static bool CanSpawnBonusChest => !CmpShoutoutOffer.ActiveOffer && activeSceneChests == 0;

    public static BonusBox? Spawn(BonusBoxDef def)
    {
        if (GameResources.InstantiateResource<BonusBox>("Prefabs/BonusBox") is not { } box) return null;
        spawnedBoxes.Add(box);
        box.SetContent(def);
        if (def.type == BonusBoxType.Mini) box.Transform.Position = new Vector3(0, spawnY, 0);
        return box;
    }

    /// <summary>
    /// Counts the time that the hero has run, and spawns a mini box every few minutes. The time doesn't count while a
    /// boss is near or while there is another box or offer.
    /// </summary>
    public static void TrySpawnMiniBonusChest(float deltaTime)
    {
        if (!CanSpawnBonusChest || Game.UI.hud.BossIsNear()) return;
        Hero.currentMiniBonusShowTime += deltaTime;
        if (Settings.disableMiniBox || Hero.currentMiniBonusShowTime / 60 < Settings.miniBoxShowMins) return;

        ResetNextBoxNumberOnNewDay(ref Hero.miniBoxBonusDayOfYear, ref Hero.miniBoxDayOfYearCount);
        if (Hero.miniBoxDayOfYearCount <= Settings.miniBoxDailyShowMax)
        {
            Spawn(Settings.miniDef);
            Hero.miniBoxDayOfYearCount++;
        }
        Hero.currentMiniBonusShowTime = 0;
        SaveDataManager.SavePlayerData();
    }

    /// <summary>Spawns a mega box at the position where a boss died, if the random roll succeeds.</summary>
    public static void TrySpawnMegaBonusChest(Vector3 position)
    {
        if (!CanSpawnBonusChest || Settings.disableMegaBox) return;
        if (!ZelkRandom.RollChance100(Settings.megaBoxRollChance)) return;

        ResetNextBoxNumberOnNewDay(ref Hero.megaBoxBonusDayOfYear, ref Hero.megaBoxDayOfYearCount);
        if (Hero.megaBoxDayOfYearCount > Settings.megaBoxDailyShowMax) return;

        if (Spawn(Settings.megaDef) is not { } box) return;
        box.Transform.Position = new Vector3(Game.PlayerPos.X, position.Y, 0);
        Hero.megaBoxDayOfYearCount++;
    }

    public void SetContent(BonusBoxDef def)
    {
        currentDef = def;
        sprite.Sprite = def.type == BonusBoxType.Mega ? megaChestSprite : miniChestSprite;
    }

    public void Kill()
    {
        spawnedBoxes.Remove(this);
        Game.ZelkDestroy(Object);
    }

    /// <summary>
    /// Returns the time at which the next mini box appears (not the time until then, despite the name), as it is saved.
    /// </summary>
    public static string GetTimeUntilMiniShow() =>
        Invariant.Format(Game.GetTimeNow().AddMinutes(Settings.miniBoxShowMins));

    /// <summary>
    /// Returns the time until the next mini box appears. If no time has been set yet, sets and saves it first.
    /// </summary>
    public static TimeSpan GetTimeLeftOnMiniShow()
    {
        if (Invariant.TryParseDate(Hero.miniBonusShowTime, out var end)) return end - Game.GetTimeNow();
        Hero.miniBonusShowTime = GetTimeUntilMiniShow();
        SaveDataManager.SavePlayerData();
        return TimeSpan.FromMinutes(Settings.miniBoxShowMins);
    }

    protected override void OnCreate() => sprite = Get<SpriteRenderer>("Renderer");

    protected override void OnFrame()
    {
        if (!Game.Player.Exists())
        {
            Kill();
            return;
        }
        bool isOnScreen = TYUtils.StayOnGround(Transform);
        if (!isOnScreen)
        {
            Kill();
            return;
        }

        // Mega boxes are collected immediately. Mini boxes are collected when the hero touches them.
        bool isCollected = currentDef.type == BonusBoxType.Mega || Game.Player.Intersects(sprite.Bounds);
        if (isCollected)
        {
            ShowOfferOnHud();
            Kill();
        }
        else if (!Game.PlayerM.isAlive)
        {
            Kill();
        }
    }

    void ShowOfferOnHud()
    {
        if (CmpShoutoutOffer.ActiveOffer || Game.UI.hud.shoutOutOffer is not { } offer) return;
        Game.Player.AnimCheer();
        string iconName = currentDef.type == BonusBoxType.Mega ? "lootchest_icon_4_1" : "lootchest_icon_3_1";
        offer.SetContent(Transform.Position.Vec2(), iconName, currentDef.ShowPopup, currentDef);
    }

    /// <summary>Sets the number of the next box to 1 if a new day has started since the last one.</summary>
    static void ResetNextBoxNumberOnNewDay(ref int dayOfYear, ref int nextBoxNumber)
    {
        int today = Game.GetTimeNow().DayOfYear;
        if (dayOfYear == today) return;

        dayOfYear = today;
        nextBoxNumber = 1;
    }
}
