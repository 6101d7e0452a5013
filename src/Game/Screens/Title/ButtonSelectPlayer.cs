namespace Tormalyn;

/// <summary>A place for a hero on the title: who he has become, or the way to begin.</summary>
public sealed class ButtonSelectPlayer : ButtonOvi
{
    /// <summary>
    /// What each level of the old skill is worth in the new one, and the points that are given back for the rest.
    /// </summary>
    static readonly (int Level, int Refund)[] rageLevels = [(0, 0), (0, 1), (1, 0), (1, 1), (2, 0), (2, 1)];

    public int playerSlot;
    public Label labelProgress, labelNewGame;
    public Picture spriteIcon, spriteArea, spriteOverlay;
    public PlayerAnimation playerSprite;

    protected override void OnCreate()
    {
        base.OnCreate();
        FindParts();
    }

    void FindParts()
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

    public void SetProgress()
    {
        FindParts();
        var player = PlayerManager.GetPlayer(playerSlot);
        bool isPlayed = player.level != 1 || player.sawTutorial && player.highScore >= 1;
        foreach (Component part in new Component[] { spriteIcon, spriteArea, playerSprite, spriteOverlay }) part.Object.SetActive(isPlayed);
        labelNewGame.Object.SetActive(!isPlayed);
        spriteOverlay.SpriteName =
            player.LegendInfo.legendLevel >= 1 ? "buttonMainGame_orange"
            : player.level > GameDetails.maxLevel ? "buttonMainGame_purple" : "buttonMainGame";
        labelProgress.Text = isPlayed ? "Lv. " + Invariant.Format(player.level) : "";
        SetButtonSprite(isPlayed ? "buttonFancy" : "button_game_blue");
        int furthest = (int)player.statsOverall[(int)E.StatsOverall.FurthestLevel];
        spriteArea.SpriteName = "charScreen_area" + Invariant.Format(Game.LevelM.levelData[furthest].charScreenIconID);
        if (isPlayed) playerSprite.Init(playerSlot);
    }

    public override void OnClick()
    {
        BulgeCallback = Choose;
        base.OnClick();
    }

    void Choose()
    {
        PlayerManager.SetCurrentPlayer(playerSlot);
        BeserkerRageMigration();
        var player = PlayerManager.CurPlayer;
        if (player.level > 1 || player.LegendInfo.legendLevel != 0)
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
    /// The skill once had five levels, and now has two. Who is without it is marked too: what he learns from now on is
    /// the new one.
    /// </summary>
    public void BeserkerRageMigration()
    {
        var player = PlayerManager.CurPlayer;
        if (player.HasMigratedBerserkerSkill || player.ownedSkills is not { Count: > SkillId.BerserkerRage } skills) return;
        if ((uint)skills[SkillId.BerserkerRage] < rageLevels.Length)
        {
            var (level, refund) = rageLevels[skills[SkillId.BerserkerRage]];
            skills[SkillId.BerserkerRage] = level;
            player.skillPoints += refund;
        }
        player.HasMigratedBerserkerSkill = true;
    }
}
