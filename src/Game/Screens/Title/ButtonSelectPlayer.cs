namespace Tormalyn;

/// <summary>The button for a hero on the title screen. Shows the hero's progress, or "NEW HERO".</summary>
public sealed class ButtonSelectPlayer : ButtonOvi
{
    /// <summary>
    /// For each level of the old Berserker Rage skill, the level of the new skill and the number of refunded skill
    /// points.
    /// </summary>
    static readonly (int Level, int Refund)[] berserkerConversions = [(0, 0), (0, 1), (1, 0), (1, 1), (2, 0), (2, 1)];

    public int playerSlot;
    public Label labelProgress, labelNewGame;
    public Picture spriteIcon, spriteArea, spriteOverlay;
    public PlayerAnimation playerSprite;

    protected override void OnCreate()
    {
        base.OnCreate();
        FindComponents();
    }

    void FindComponents()
    {
        if (labelProgress is not null) return;

        labelProgress = Get<Label>("labelProgress");
        labelNewGame = Get<Label>("labelNewGame");
        spriteIcon = Get<Picture>("spriteIcon");
        spriteArea = Get<Picture>("spriteArea");
        spriteOverlay = Get<Picture>("spriteActive");
        playerSprite = Get<PlayerAnimation>("spritePlayer");
    }

    protected override void OnStart() => SetProgress();

    /// <summary>Shows the hero's level, sprite and furthest area, or "NEW HERO" if he has no progress yet.</summary>
    public void SetProgress()
    {
        FindComponents();
        var player = PlayerManager.GetPlayer(playerSlot);
        bool hasFinishedRun = player.sawTutorial && player.highScore >= 1;
        bool hasProgress = player.level != 1 || hasFinishedRun;
        spriteIcon.Object.SetActive(hasProgress);
        spriteArea.Object.SetActive(hasProgress);
        playerSprite.Object.SetActive(hasProgress);
        spriteOverlay.Object.SetActive(hasProgress);
        labelNewGame.Object.SetActive(!hasProgress);
        SetButtonSprite(hasProgress ? "buttonFancy" : "button_game_blue");

        spriteOverlay.SpriteName = GetLevelSprite(player);
        labelProgress.Text = hasProgress ? "Lv. " + Invariant.Format(player.level) : "";
        int furthest = (int)player.statsOverall[(int)E.StatsOverall.FurthestLevel];
        spriteArea.SpriteName = "charScreen_area" + Invariant.Format(Game.LevelM.levelData[furthest].charScreenIconID);
        if (hasProgress) playerSprite.Init(playerSlot);
    }

    /// <summary>
    /// Returns the background for the hero's level. Legends and the highest levels have a special color.
    /// </summary>
    static string GetLevelSprite(PlayerDef player)
    {
        if (player.LegendInfo.legendLevel >= 1) return "buttonMainGame_orange";
        return player.level > GameDetails.maxLevel ? "buttonMainGame_purple" : "buttonMainGame";
    }

    public override void OnClick()
    {
        BulgeCallback = SelectHero;
        base.OnClick();
    }

    void SelectHero()
    {
        PlayerManager.SetCurrentPlayer(playerSlot);
        BeserkerRageMigration();

        var player = PlayerManager.CurPlayer;
        bool isNewHero = player.level <= 1 && player.LegendInfo.legendLevel == 0;
        if (!isNewHero)
        {
            Game.UI.ShowPanel(UIManager.Panels.Player);
            return;
        }
        if (Game.playerActive) return;

        ServerManager.ReportMetricV2(nameof(E.MetricType.GameStartNew), 1);
        Game.EnviroM.ShowFirstArea();
        Game.UI.ShowPanel(UIManager.Panels.Intro);
        Analytics.ReportEvent("Started New Game", "New game started?", true);
    }

    /// <summary>
    /// Converts the Berserker Rage skill, which had five levels in older versions and now has two. Heroes without the
    /// skill are marked as converted too, so that a level that they learn later isn't taken for an old one.
    /// </summary>
    public void BeserkerRageMigration()
    {
        var player = PlayerManager.CurPlayer;
        if (player.HasMigratedBerserkerSkill) return;
        if (player.ownedSkills is not { Count: > SkillId.BerserkerRage } skills) return;

        int oldLevel = skills[SkillId.BerserkerRage];
        if (oldLevel >= 0 && oldLevel < berserkerConversions.Length)
        {
            var (newLevel, refund) = berserkerConversions[oldLevel];
            skills[SkillId.BerserkerRage] = newLevel;
            player.skillPoints += refund;
        }
        player.HasMigratedBerserkerSkill = true;
    }
}
