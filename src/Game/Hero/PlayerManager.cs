namespace Tormalyn;

/// The hero: what he is worth, has and does in a run.
public partial class PlayerManager : Component
{
    static readonly Vector3 entrance = new(0, -2, 0);

    /// The line that he walks up to when he appears.
    public Vector3 spawnPos = new(0, 0.5f, 0);
    public bool atSpawn = true;

    public SceneObject goPlayer;
    public PlayerController Controller;

    /// Health and mana.
    public float stamina, magic;
    public bool isAlive, isDying, isInvisible;

    /// The height on the screen that he makes for when nothing holds him back.
    public float targetPos, targetPosSpeed = 1;

    /// While it is on, the world runs down the screen past the hero.
    public bool useRelativeSpeed = true;
    public float relativeSpeed;

    /// Metres of this run, and how many units of the world each has.
    public float distance, distanceFactor = 2;
    public float vellTime;
    public int score, enemyKills;

    /// Kills in quick succession.
    public int comboCur;
    public float comboTimer, comboTimerReset = 0.25f;

    public float[] spellCooldowns = new float[3], itemCooldowns = new float[3];
    public float petCooldown;

    /// What the extra button of a run fires; -1 is nothing.
    public int specialItemId = -1, specialItemParameter = 1;
    public float specialItemCooldown;

    /// The figures of this area and of the run, by `RunStat`.
    public float[] areaStats = new float[4], runStats = new float[4];
    readonly float[] statsBeforeArea = new float[4];

    /// Pickups fly to him.
    public bool itemMagnetOn = true;
    public bool seenInstructions, didNewBestEffect, quitLast;
    public float startingQuestProgress;
    public bool atDailyDungeonHub, justSawTutorialDontResetLevelPos;

    public float UIUpdateTime = 1, CurUIUpdateTime;

    static HUD Hud => Game.UI.hud;

    static void Sound(E.SoundList sound) => Game.SoundM.Play2DSound(sound, 1, 1);

    /// Units a second; next to nothing counts as standing still.
    public float RelativeSpeed => relativeSpeed < 0.1f ? relativeSpeed = 0 : relativeSpeed;

    protected override void OnStart() => Init();

    /// Everything as it is before the first step of a run.
    public void Init()
    {
        SetBaseAttribs();
        Game.BonusM.CacheBonusStatus();
        curStatusEffects = [];
        stamina = GetAttribValue(E.Attribs.MaxHP);
        magic = GetAttribValue(E.Attribs.MaxMana);

        (deathAdCounts, reviveCount, score, enemyKills, comboCur, hitByEnemyCount) = (0, 0, 0, 0, 0, 0);
        (distance, vellTime, relativeSpeed, comboTimer, blockCriticalBonus) = (0, 0, 0, 0, 0);
        (damageReduction, damageAmplifier, damageModifier) = (0, 0, 0);
        (poisonTimer, frostTimer, burnTimer) = (0, 0, 0);
        (gold, goldGranted, currencyEpicCoins, currencyEpicCoinsGranted) = (0, 0, 0, 0);
        (totaledGoldAccum, totaledEpicAccum, totaledScoreAccum) = (0, 0, 0);
        PromoManager.BeginRun();
        Array.Clear(spellCooldowns);
        Array.Clear(itemCooldowns);
        (specialItemCooldown, petCooldown) = (0, 0);
        startingQuestProgress = Game.QuestM.GetQuestProgress();

        (didNewBestEffect, isDying, seenInstructions, quitLast, lowHpGhostKnight, isInvisible) = (false, false, false, false, false, false);
        (itemMagnetOn, atSpawn, useRelativeSpeed, cannotFall) = (true, true, true, false);
        ResetAreaStats();
        damageStack.Clear();

        CacheStaticAttribs();
        SaveDataManager.SavePlayerData_V2();
    }

    /// Puts the hero on the road.
    public void SpawnPlayer()
    {
        Game.BattleEffectM.ReorderDictionaries();
        Game.SpellM.ReoderDictionaries();

        Game.ZelkDestroy(goPlayer);
        isAlive = true;
        atSpawn = false;
        goPlayer = World.Clone(Resources.Template("Prefabs/Player")!, entrance);
        Controller = goPlayer.Get<PlayerController>()!;
        Controller.Init();
        Controller.playerAnimation.Init(-1);
        SetScale();
        (targetPosSpeed, targetPos) = (1, spawnPos.Y);
        Sound(E.SoundList.PlayerSpawned);

        StartRoutine(PetFollows());
        if (Game.UI.curPanel == UIManager.Panels.HUD)
        {
            Hud.UpdateAll();
            Hud.SetSpellsAndItems();
        }
    }

    IEnumerator<Wait> PetFollows()
    {
        yield return Wait.Seconds(GameDetails.petDelayedSpawnTime);
        if (!isAlive) yield break;
        Game.PetM.SpawnPet();
        yield return Wait.Seconds(1);
        Hud.buttonUsePet.Init();
    }

    public int GetDistance() => (int)MathF.Round(distance);

    public void SetTargetPos(float newPos, float speed) => (targetPos, targetPosSpeed) = (newPos, speed);

    public void ForceMovePlayer(Vector3 newPos, bool setTarget, float newTargetPos)
    {
        goPlayer.Transform.Position = newPos;
        if (setTarget) targetPos = newTargetPos;
    }

    /// Being past the line counts too.
    public bool AtTargetPosition() => AtTargetPosition(0.01f);
    public bool AtTargetPosition(float accuracy) => targetPos - goPlayer.Transform.Position.Y <= accuracy;

    public void SetPlayerVisible(bool visible)
    {
        goPlayer.SetActive(visible);
        isInvisible = !visible;
    }

    public float GetStamina() => stamina;
    public float GetMagic() => magic;
    public int GetScore() => score;
    public float[] GetAreaStats() => areaStats;
    public float GetStaminaPercent() => stamina / GetAttribValue(E.Attribs.MaxHP);

    /// Only the seconds begin anew: a stage's bonus is all the gold since its start.
    public void BeginArea()
    {
        areaStats[RunStat.Time] = 0;
        areaStats.CopyTo(statsBeforeArea, 0);
    }

    /// Seconds, kills, gold and Dozu Voded of the present area alone.
    public float[] GetFiguresOfArea() => [.. areaStats.Select((all, i) => all - statsBeforeArea[i])];

    public void ResetAreaStats()
    {
        Array.Clear(statsBeforeArea);
        areaStats = new float[4];
        runStats = new float[4];
    }
}
