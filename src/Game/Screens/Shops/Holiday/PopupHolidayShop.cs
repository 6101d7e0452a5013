/*
 * Builds the holiday shop: finds its widgets, wires the buttons and fills the grid with goods.
 * OnCreate prepares the panel while the grid is still empty, then TransInCR waits for the slide-in
 * and adds the cells one by one. The first cell is selected as soon as it exists, and later clicks
 * pass the index of their cell to HandleClickItem. That index ties everything together: it is the
 * cell's own index, its position in cmpListItems and the value of selectedInvUseItem.
 */
namespace Tormalyn;

/// <summary>
/// The shop of the winter event. Everything costs Dozu Voded, except for the legendary sword, which costs gift pieces
/// from chests.
/// </summary>
public sealed partial class PopupHolidayShop : SlidingPopup, IRefreshable
{
    /// <summary>The value of <see cref="selectedInvUseItem"/> while the legendary sword is selected.</summary>
    const int legendaryIndex = -1;

    const int legendaryId = GearId.GingerSword;
    /// <summary>
    /// Both the cost of a level and the number of pieces that fills the progress bar.
    /// </summary>
    const int piecesPerLevel = 5;
    /// <summary>
    /// Number of lines for stats and for specials. The scene must have containers numbered 0 to 2
    /// for each.
    /// </summary>
    const int rowCount = 3;
    const float cellScale = 0.8f;
    const float secondsBetweenCells = 0.1f;
    const string frameSprite = "frame_pet_action";

    /// <summary>
    /// The order of these two lists is the order in the grid, use items first: indexes 0 and 1 are
    /// use items, 2 to 7 are gear.
    /// </summary>
    static readonly int[] useItemIds = [ItemId.OrnamentBomb, ItemId.BottleONog];
    static readonly int[] gearDefIds =
    [
        GearId.HatOfSaintNick, GearId.FrostysScarf, GearId.JollyJumpsuit, GearId.HelpersHauberk,
        GearId.CandyCaneSword, GearId.FruitcakeMallet
    ];

    /// <summary>Index of the selected item. Static, so that it is the same for all heroes and visits.</summary>
    public static int selectedInvUseItem;

    /// <summary>
    /// Grows while the shop is being filled, so an index can be valid for the grid but not yet have
    /// a cell here.
    /// </summary>
    public readonly List<cmpInvUseItem> cmpListItems = [];
    public readonly Label[] labelSpecials = new Label[rowCount];
    public readonly Label[] labelStats = new Label[rowCount];
    public readonly Label[] labelValues = new Label[rowCount];
    public readonly Picture[] spriteSpecials = new Picture[rowCount];

    /// <summary>True while the legendary sword is selected.</summary>
    public bool clickedLeg;

    public ButtonOvi Close, Buy, Upgrade, Equip, LegItemButton;
    public Label ItemTitle, ItemProgressVal, Buy_label, Upgrade_label, labelNext, labelMiniDesc, labelGold;

    /// <summary>The description of the selected item. Despite the name, not only of the legendary sword.</summary>
    public Label LegItemDesc;

    /// <summary>The level of the legendary sword.</summary>
    public Label LegItemDesc2;

    public Picture spriteIconType, spriteItem, ItemProgressFill, LegItemFrame, LegItemIcon, spriteGoldIcon, spriteCost;
    public Picture spriteMagicDamage;
    public SceneObject ItemProgress, ItemStats;
    Grid grid;

    static PlayerDef Hero => PlayerManager.CurPlayer;
    /// <summary>
    /// Looked up on each access. The id must exist in the gear data, since callers use the result
    /// without a null check.
    /// </summary>
    static GearDef LegendaryGear => Game.GearM.GetGearByID(legendaryId)!;

    /// <summary>
    /// Null if the index has no cell, which covers both -1 for the legendary sword and, say, index
    /// 3 while only two cells have been added.
    /// </summary>
    cmpInvUseItem? SelectedCell => cmpListItems.ElementAtOrDefault(selectedInvUseItem);

    protected override void OnCreate()
    {
        base.OnCreate();
        // Has to run before the rest of this method, which already writes to the widgets it finds.
        FindComponents();
        // HandleLegItemClick reads this name back to show the same picture while the sword is
        // locked.
        LegItemIcon.SpriteName = "gearIcon_" + Invariant.Format(legendaryId);
        var currentEvent = Game.ServerSettings.ActiveEvent;
        Get<Label>("Main/GameTitle").Text = currentEvent.Title;
        Get<Label>("Main/TimeLeft").Text = currentEvent.Description;
        // Called separately because HandleClickItem doesn't touch the level label.
        SetLegendaryStats();
        // No cells exist yet, so this only clears the details and sets the frames and the balance,
        // instead of leaving the scene's own contents visible during the slide-in.
        HandleClickItem(selectedInvUseItem);
        ServerManager.ReportMetricV2(nameof(E.MetricType.HolidayShopOpened), 1);
    }

    /// <summary>
    /// Paths are relative to Main here, so Info/Buy finds Main/Info/Buy, while direct calls of Get
    /// need the full path.
    /// </summary>
    ButtonOvi FindButton(string path, Action onClick)
    {
        var button = Get<ButtonOvi>("Main/" + path);
        button.ClickCallback = onClick;
        return button;
    }

    /// <summary>
    /// Parents are found before their children, since several lookups start from a widget that was
    /// found just above.
    /// </summary>
    void FindComponents()
    {
        Close = FindButton("Close", TransOut);
        LegItemButton = FindButton("Legend/LegItemButton", HandleLegItemClick);
        LegItemFrame = Get<Picture>("Main/Legend/LegItemFrame");
        LegItemIcon = Get<Picture>("Main/Legend/LegItemIcon");
        LegItemDesc2 = Get<Label>("Main/Legend/LegItemDesc2");

        ItemProgress = Get<Widget>("Main/Legend/ItemProgress").Object;
        ItemProgressFill = ItemProgress.Get<Picture>("ItemProgressFill");
        ItemProgressVal = ItemProgress.Get<Label>("ItemProgressVal");

        grid = Get<Grid>("Main/Grid");
        spriteGoldIcon = Get<Picture>("Main/spriteGoldIcon");
        labelGold = Get<Label>("Main/spriteGoldIcon/labelGold");

        Buy = FindButton("Info/Buy", BuySelected);
        Upgrade = FindButton("Info/Upgrade", UpgradeLegItem);
        Equip = FindButton("Info/Equip", EquipSelectedItem);

        Buy_label = Buy.Get<Label>("Buy_label");
        spriteCost = Buy.Get<Picture>("spriteIcon");
        Upgrade_label = Upgrade.Get<Label>("Upgrade_label");

        ItemTitle = Get<Label>("Main/Info/ItemTitle");
        spriteIconType = Get<Picture>("Main/Info/spriteIconType");
        spriteItem = Get<Picture>("Main/Info/spriteItem");
        LegItemDesc = Get<Label>("Main/Info/LegItemDesc");

        ItemStats = Get<Widget>("Main/Info/ItemStats").Object;
        labelNext = ItemStats.Get<Label>("labelNext");
        labelMiniDesc = ItemStats.Get<Label>("labelMiniDesc");
        // Belongs to the first stat line only, so it is found once, outside the loop.
        spriteMagicDamage = ItemStats.Get<Picture>("containerValue0/spriteMagicDamage");

        for (int i = 0; i < rowCount; i++)
        {
            labelStats[i] = ItemStats.Get<Label>($"containerValue{i}/labelStat");
            labelValues[i] = ItemStats.Get<Label>($"containerValue{i}/labelValue");
            labelSpecials[i] = ItemStats.Get<Label>($"containerSpecial{i}/labelSpecial");
            spriteSpecials[i] = ItemStats.Get<Picture>($"containerSpecial{i}/spriteSpecialIcon");
        }
    }

    /// <summary>
    /// The grid is filled only after the slide-in has ended, so the fireworks start from cells that
    /// are at rest.
    /// </summary>
    protected override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        yield return Wait.For(PopulateGrid());
    }

    /// <summary>Adds the items one after the other, each with a firework.</summary>
    public IEnumerator<Wait> PopulateGrid()
    {
        // Makes 2 + 6 = 8 cells at intervals of 0.1 seconds. It appends and counts from 0, so the
        // list must be empty at the start, or index and position would no longer match.
        for (int i = 0; i < useItemIds.Length + gearDefIds.Length; i++)
        {
            var cellObject = Resources.GetTemplateNode("UI/Cmps/cmpUseInvItem").BuildAsChildOf(grid.Transform);
            var cell = new cmpInvUseItem(cellObject, i);
            var scale = new Vector3(cellScale, cellScale, 1);
            cell.button.startingScale = scale;
            cell.go.Transform.LocalScale = scale;

            // Gear indexes are shifted by the number of use items: i = 2 takes gearDefIds[0], and
            // i = 7 takes gearDefIds[5].
            if (i < useItemIds.Length) cell.SetFromDef(Game.UseItemM.GetItemById(useItemIds[i])!);
            else cell.SetFromDef(Game.GearM.GetGearByID(gearDefIds[i - useItemIds.Length])!);

            cell.SetFrameColor(false);
            TYUtils.SetHandler(cell.button, i, HandleClickItem);
            cmpListItems.Add(cell);
            // Done before the firework, which is launched from the position that the cell gets
            // here.
            grid.Reposition();
            Game.ShootFireWork(cell.go.Transform.Position, Colors.RandConfettiColor());
            // Must follow the Add above, or there would be no cell to show. It also replaces the
            // selection left from an earlier visit.
            if (i == 0) HandleClickItem(0);
            yield return Wait.Seconds(secondsBetweenCells);
        }
    }

    protected override void OnFrame()
    {
        // Goes through the button, so that backing out takes the same path to TransOut as a click
        // on Close.
        if (Game.CanBackOutPopup(Object)) Close.OnClick();
    }
}
