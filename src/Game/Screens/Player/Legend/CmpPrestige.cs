/*
 * Shows the hero's legend level, whether he can start over, and the perks he can learn. Init
 * selects a perk and fills the grid, so it has to run before UpdateInfo, which redraws the tab
 * from LegendInfo, PrestigeM and selectedPerk. A tap on a CmpPerkIcon changes selectedPerk and
 * calls UpdateInfo, which passes the new state back to the icons through SetSelected. Buying a
 * perk and the debug cheats end in the same redraw.
 */
namespace Tormalyn;

/// <summary>The tab for legend levels: the current level, the reward for starting over, and the perks.</summary>
public sealed class CmpPrestige : CmpActiveTab, IRefreshable
{
    const int bannerCount = 5;

    static readonly Color noLegendColor = new(0.3f, 0.3f, 0.3f);

    public Label labelLevel, labelLegend, labelCant, labelName, labelDesc, labelPerkLevel, labelPoints,
        labelReqLegend, labelMaxed, labelCost;
    public Picture spriteLevelFrame;
    public ButtonOvi buttonLegend, buttonPerk;
    public ScrollView perks;
    public Grid grid;

    /// <summary>The perks in the order of the table. The icons are only created once.</summary>
    public readonly List<CmpPerkIcon> cmpIcons = [];

    public PerkDef selectedPerk;

    /// <summary>
    /// Looked up on each use, so the tab never holds on to the LegendInfo of an earlier CurPlayer.
    /// </summary>
    static LegendInfo Legend => Game.CurPlayer.LegendInfo;

    protected override void OnCreate()
    {
        labelLevel = Get<Label>("containerLevel/labelLevel");
        spriteLevelFrame = Get<Picture>("containerLevel/spriteLevelFrame");

        var legend = GetChild("containerLegend");
        buttonLegend = legend.Get<ButtonOvi>("buttonLegend");
        labelLegend = legend.Get<Label>("labelLegend");
        labelCant = legend.Get<Label>("labelCant");

        var info = GetChild("containerPerkInfo");
        labelName = info.Get<Label>("labelName");
        labelDesc = info.Get<Label>("labelDesc");
        labelPerkLevel = info.Get<Label>("labelLevel");
        labelPoints = info.Get<Label>("labelPoints");
        labelReqLegend = info.Get<Label>("labelReqLegend");
        labelMaxed = info.Get<Label>("labelMaxed");
        buttonPerk = info.Get<ButtonOvi>("buttonPerk");
        labelCost = info.Get<Label>("buttonPerk/label");

        perks = Get<ScrollView>("containerPerks");
        grid = Get<Grid>("containerPerks/panelGrid");

        buttonLegend.ClickCallback = PrestigeCheck;
        buttonPerk.ClickCallback = PerkClick;

        SetUpCheatButton("buttonTest", () => Legend.perkPoints++);
        // Clears the legend level and the perk levels, but leaves perkPoints as they are.
        SetUpCheatButton("buttonTest1", () =>
        {
            Legend.legendLevel = 0;
            for (int i = 0; i < Legend.perkLevels.Count; i++) Legend.perkLevels[i] = 0;
        });
        SetUpCheatButton("buttonTest2", () => Legend.legendLevel++);
    }

    /// <summary>Sets up a cheat button, which is only visible in debug mode.</summary>
    void SetUpCheatButton(string name, Action cheat)
    {
        var button = Get<ButtonOvi>(name);
        button.Object.SetActive(Dbg.IsDebug);
        // The cheats only change LegendInfo, so the redraw has to follow them here.
        button.ClickCallback = () =>
        {
            cheat();
            UpdateInfo();
        };
    }

    public override void Init()
    {
        selectedPerk = Game.PrestigeM.GetPerkByID(PerkId.HealthyHabits);
        // Later calls reuse the icons. Their lock, color and selection are brought up to date by
        // UpdateInfo, not by filling the grid again.
        if (cmpIcons.Count == 0)
        {
            grid.Fill(cmpIcons, "UI/Cmps/cmpPerkIcon", Game.Data.perkData.data,
                (icon, perk) => icon.SetContents(perk, this));
        }

        UpdateInfo();
        if (Game.KeyItemM.GetKeyItemStatus(KeyItemId.LegendsBadge) > 0) Game.CheckTip(TipId.LegendLevels);
    }

    public void Refresh() => UpdateInfo();

    public void UpdateInfo()
    {
        labelLevel.Text = Invariant.Format(Legend.legendLevel);
        ShowBanner(spriteLevelFrame);

        // More than 0 points is the sign that the hero can start over. The offer and its button
        // are then visible, otherwise labelCant is, never both.
        int points = Game.PrestigeM.GetPotentialPerkPoints();
        labelLegend.Text = $"Legend now to earn [FF00FF]{points}[-] Perk Points and a level bonus!";
        labelCant.Text = $"You must be at least level [FF4C4C]{GameDetails.legendMinLevel}[-] to Legend.";
        labelLegend.Object.SetActive(points > 0);
        buttonLegend.Object.SetActive(points > 0);
        labelCant.Object.SetActive(points <= 0);

        ShowPerk(selectedPerk);
        // Goes through all icons and not just the old and new selection, because a changed legend
        // level or perk level also affects locks and colors.
        foreach (var icon in cmpIcons) icon.SetSelected(icon.perk == selectedPerk);
    }

    /// <summary>Shows the banner for the hero's legend level. Heroes who never started over have a gray one.</summary>
    internal static void ShowBanner(Picture banner)
    {
        // The banners are numbered from 0 to 4, one less than the legend level. Level 3 gives
        // banner 2, and level 5 and above stay at banner 4. Levels 0 and 1 share banner 0 and
        // differ only in color.
        banner.SpriteName = "legendBanner_" + Invariant.Format(Math.Clamp(Legend.legendLevel - 1, 0, bannerCount - 1));
        banner.Color = Legend.legendLevel > 0 ? Color.White : noLegendColor;
    }

    void ShowPerk(PerkDef perk)
    {
        int level = perk.GetLevel();
        int points = Legend.perkPoints;
        labelName.Text = perk.name;
        labelDesc.Text = DescribeEffect(perk);
        labelPerkLevel.Text = $"Lv. {level}/{perk.MaxLevel}";

        labelPoints.Text = Invariant.Format(points);
        labelPoints.Color = points > 0 ? Color.White : Color.Red;
        // The label must have an AlphaTween. It runs only while there are points to spend.
        labelPoints.Get<AlphaTween>()!.Enabled = points > 0;

        labelReqLegend.Text = "Requires\nLegend " + Invariant.Format(perk.reqLegendLevel);
        labelReqLegend.Object.SetActive(!perk.IsUnlocked);

        labelCost.Text = Invariant.Format(perk.cost);
        // Too few points only turn the price red. Whether the button is visible depends on the
        // lock and the highest level, not on the points.
        labelCost.Color = points < perk.cost ? GameDetails.GetColor(E.Colors.DamageRed) : Color.White;
        labelMaxed.Object.SetActive(perk.IsMaxed);
        buttonPerk.Object.SetActive(!perk.IsMaxed && perk.IsUnlocked);
    }

    /// <summary>
    /// Describes the effect of the perk at its current level (or at level 1 if it isn't learned yet), and the
    /// improvement with the next level.
    /// </summary>
    static string DescribeEffect(PerkDef perk)
    {
        int level = perk.GetLevel();
        string text = perk.desc;
        for (int i = 0; i < perk.attribs.Length; i++)
        {
            // The row is the attribute and the column is the perk level, so level 3 reads column
            // 3. A perk at level 0 reads column 1, which shows what the first point would bring.
            string value = FormatValue(i, perk.values[i, Math.Max(level, 1)]);
            text = text.Replace($"[value{i}]", $"[4CFF4C]{value}[-]");
        }

        // At level 0 the text already describes the next level, and a maxed perk has no column
        // level + 1 to read.
        if (level == 0 || perk.IsMaxed) return text;

        var improvements = perk.attribs.Select((_, i) =>
        {
            // The difference is taken from the raw values and only then converted for display.
            // With 5 at level 2 and 8 at level 3, a perk at level 2 passes 3 to FormatValue.
            float improvement = perk.values[i, level + 1] - perk.values[i, level];
            return $"[4CFF4C]+{FormatValue(i, improvement)}[-]";
        });
        return text + " Next: " + string.Join(", ", improvements);

        string FormatValue(int index, float value) =>
            Invariant.Format(Game.UI.GetAttribDisplayValue(perk.attribs[index], value));
    }

    public void PerkClick()
    {
        // The level is changed by PrestigeM alone. The redraw then shows the level and points as
        // they are after the call.
        Game.PrestigeM.AddPerkLevel(selectedPerk.id);
        UpdateInfo();
    }

    /// <summary>Opens the popup in which the player can start over as a legend.</summary>
    public void PrestigeCheck() => Game.PopupM.SetActivePopup(E.PopupList.Legend);
}

/// <summary>
/// The icon of a perk. Perks that aren't learned yet are dark, and perks at their highest level are golden.
/// </summary>
public sealed class CmpPerkIcon : Component
{
    static readonly Color notLearnedColor = new(0.5f, 0.5f, 0.5f);

    public PerkDef perk;
    public CmpPrestige cmpPrestige;
    public Picture spriteIcon, spriteSelected, spriteLock;

    public void SetContents(PerkDef perk, CmpPrestige tab)
    {
        // The perk and the pictures have to be set before SetSelected at the end, which reads them
        // all.
        this.perk = perk;
        cmpPrestige = tab;
        spriteIcon = Get<Picture>("spriteIcon");
        spriteSelected = Get<Picture>("spriteSelected");
        spriteLock = Get<Picture>("spriteLock");
        spriteLock.Get<Label>("labelLevel").Text = Invariant.Format(perk.reqLegendLevel);
        Get<ButtonOvi>()!.ClickCallback = Click;
        SetSelected(false);
    }

    /// <summary>
    /// Also updates the lock, the color and the golden version of the icon, so it has to be called
    /// after a change of level even if the selection stays the same.
    /// </summary>
    public void SetSelected(bool isOn)
    {
        spriteSelected.Object.SetActive(isOn);
        spriteLock.Object.SetActive(!perk.IsUnlocked);
        spriteIcon.Color = perk.GetLevel() > 0 ? Color.White : notLearnedColor;
        spriteIcon.SpriteName = $"perkIcon_{perk.id}{(perk.IsMaxed ? "_gold" : "")}";
    }

    public void Click()
    {
        // Has to come before UpdateInfo, which shows the perk and marks its icon from this field.
        cmpPrestige.selectedPerk = perk;
        cmpPrestige.UpdateInfo();
    }
}
