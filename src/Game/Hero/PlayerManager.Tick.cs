namespace Tormalyn;

/// A frame of the hero's life. It comes only while he lives and the game is not paused.
public partial class PlayerManager
{
    const int comboShownFrom = 4;

    public void Tick()
    {
        float dt = Game.Clock.deltaTime;
        vellTime += dt;
        areaStats[RunStat.Time] += dt;
        if (Game.CanBackOutPanel(Game.Instance.Object)) PopupManager.ShowPauseMenu();

        CurDamageUpdateTime -= dt;
        if (CurDamageUpdateTime <= 0 && damageStack.Count > 0) HandleDamageRequests();
        CurUIUpdateTime += dt;
        if (CurUIUpdateTime > UIUpdateTime)
        {
            CurUIUpdateTime = 0;
            UpdateCurrencies();
            Regenerate(UIUpdateTime);
        }
        CoolDown(dt);

        if (!seenInstructions && AtTargetPosition())
        {
            seenInstructions = true;
            Game.UI.ShowPanel(UIManager.Panels.Instructions);
        }
        if (!Game.instructionsActive)
        {
            CheckCombo(dt);
            TickStatusEffects(dt);
            if (!atSpawn) WalkIn(dt);
        }
        bool mayWalk = atDailyDungeonHub ? !AtTargetPosition(0.1f) : !AtTargetPosition() && Game.LevelM.enemiesAtPlayer <= 0;
        if (mayWalk) MoveForward(dt * targetPosSpeed);
        if (GetSettingsValue(E.MoreOptions.ShowDebugInfo)) ShowDebugText();
    }

    void MoveForward(float way) => goPlayer.Transform.Position += new Vector3(0, way, 0);

    void WalkIn(float dt)
    {
        if (goPlayer.Transform.Position.Y >= spawnPos.Y) return;
        MoveForward(dt);
        if (Vector3.DistanceSquared(goPlayer.Transform.Position, spawnPos) > 0.02f) return;
        atSpawn = true;
        goPlayer.Transform.Position = spawnPos;
    }

    /// Without a word, and what drains him never kills.
    void Regenerate(float seconds)
    {
        float health = GetAttribValue(E.Attribs.HPRegen) * seconds, mana = GetAttribValue(E.Attribs.ManaRegen) * seconds;
        if (health != 0)
        {
            stamina = Math.Clamp(stamina + health, MathF.Min(stamina, 0.1f), GetAttribValue(E.Attribs.MaxHP));
            Hud.UpdateStamina();
        }
        if (mana == 0) return;
        magic = Math.Clamp(magic + mana, 0, GetAttribValue(E.Attribs.MaxMana));
        Hud.UpdateMagic();
    }

    void CoolDown(float dt)
    {
        for (int i = 0; i < spellCooldowns.Length; i++) spellCooldowns[i] = MathF.Max(spellCooldowns[i] - dt, 0);
        for (int i = 0; i < itemCooldowns.Length; i++) itemCooldowns[i] = MathF.Max(itemCooldowns[i] - dt, 0);
        specialItemCooldown = MathF.Max(specialItemCooldown - dt, 0);
        if (petCooldown > 0) petCooldown = MathF.Max(petCooldown - dt * (1 + GetAttribValue(E.Attribs.PetActionRate)), 0);
    }

    /// A kill counts if the next one comes soon; without it the combo is over.
    public void ModifyCombo(bool reset)
    {
        if (reset) comboCur = 0;
        else
        {
            comboCur++;
            comboTimer = comboTimerReset;
        }
    }

    void CheckCombo(float dt)
    {
        if (comboTimer <= 0) return;
        comboTimer -= dt;
        if (comboTimer > 0) return;
        comboTimer = 0;
        if (comboCur >= comboShownFrom)
        {
            Hud.ShowEffectText($"{comboCur}x COMBO!", GameDetails.GetColor(E.Colors.ManaBlue));
            Hud.ScreenSplat(-1, 1, default);
            var stats = CurPlayer.statsOverall;
            stats[(int)E.StatsOverall.HighestCombo] = MathF.Max(stats[(int)E.StatsOverall.HighestCombo], comboCur);
        }
        comboCur = 0;
    }

    public float GetCooldown(E.PlayerHUDActions action, int index) => action switch
    {
        E.PlayerHUDActions.Item => itemCooldowns[index],
        E.PlayerHUDActions.Spell => spellCooldowns[index],
        E.PlayerHUDActions.Pet => petCooldown,
        _ => 0,
    };

    /// All slots with -1. Ready at once, or after the full time.
    public void ResetCooldown(E.PlayerHUDActions action, int index, bool setReady)
    {
        switch (action)
        {
            case E.PlayerHUDActions.Pet: petCooldown = setReady ? 0 : Game.PetM.GetPetCooldown(getMax: true); break;
            case E.PlayerHUDActions.Spell: Reset(spellCooldowns, CurPlayer.curSpells, static id => Game.SpellM.GetSpellCooldown(id)); break;
            case E.PlayerHUDActions.Item:
                Reset(itemCooldowns, CurPlayer.curUseItems, static id => Game.UseItemM.GetItemCooldown(id));
                break;
        }

        void Reset(float[] cooldowns, int[] slots, Func<int, float> full)
        {
            for (int slot = 0; slot < slots.Length; slot++)
                if ((index == -1 || index == slot) && slots[slot] != -1) cooldowns[slot] = setReady ? 0 : full(slots[slot]);
        }
    }

    public void ResetSpecialCoolDown() => specialItemCooldown = Game.UseItemM.GetItemCooldown(specialItemId);

    void ShowDebugText()
    {
        if (GetStaminaPercent() > 0.1f) lowHpGhostKnight = false;
        var level = Game.LevelM;
        Hud.UpdateDebugText($"""
            [b]DEBUG INFO:[/b]
            Time: {Plain.Text(Game.Clock.time)}
            Level: {level.activeState}
            Boss: {level.activeBoss.Exists()}
            Dungeon: {Game.DailyDungeon is not null}
            Target: {Plain.Text(targetPos)}
            Enemies at hero: {level.enemiesAtPlayer}
            Hits: {hitByEnemyCount}
            """);
    }
}
