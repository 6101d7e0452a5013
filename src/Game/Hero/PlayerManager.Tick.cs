namespace Tormalyn;

/// <summary>
/// The hero's update in each frame of a run. It isn't called while the game is paused or the hero is dead.
/// </summary>
public partial class PlayerManager
{
    const int minComboShown = 4;

    public void Tick()
    {
        float deltaTime = Game.Clock.deltaTime;
        vellTime += deltaTime;
        areaStats[RunStat.Time] += deltaTime;
        if (Game.CanBackOutPanel(Game.Instance.Object)) PopupManager.ShowPauseMenu();

        CurDamageUpdateTime -= deltaTime;
        if (CurDamageUpdateTime <= 0 && damageStack.Count > 0) HandleDamageRequests();
        CurUIUpdateTime += deltaTime;
        if (CurUIUpdateTime > UIUpdateTime)
        {
            CurUIUpdateTime = 0;
            UpdateCurrencies();
            Regenerate(UIUpdateTime);
        }

        UpdateCooldowns(deltaTime);

        if (!seenInstructions && AtTargetPosition())
        {
            seenInstructions = true;
            Game.UI.ShowPanel(UIManager.Panels.Instructions);
        }

        if (!Game.instructionsActive)
        {
            UpdateCombo(deltaTime);
            TickStatusEffects(deltaTime);
            if (!atSpawn) MoveToSpawn(deltaTime);
        }

        bool shouldMoveToTarget = atDailyDungeonHub
            ? !AtTargetPosition(0.1f)
            : !AtTargetPosition() && Game.LevelM.enemiesAtPlayer <= 0;
        if (shouldMoveToTarget) MoveForward(deltaTime * targetPosSpeed);
        if (GetSettingsValue(E.MoreOptions.ShowDebugInfo)) ShowDebugText();
    }

    /// <summary>Adds a kill to the current combo, or ends the combo if <paramref name="reset"/> is true.</summary>
    public void ModifyCombo(bool reset)
    {
        if (reset)
        {
            comboCur = 0;
        }
        else
        {
            comboCur++;
            comboTimer = comboTimerReset;
        }
    }

    public float GetCooldown(E.PlayerHUDActions action, int index) => action switch
    {
        E.PlayerHUDActions.Item => itemCooldowns[index],
        E.PlayerHUDActions.Spell => spellCooldowns[index],
        E.PlayerHUDActions.Pet => petCooldown,
        _ => 0,
    };

    /// <summary>
    /// Makes an item, a spell or the pet ready immediately, or starts its full cooldown. An <paramref name="index"/> of
    /// -1 means all slots.
    /// </summary>
    public void ResetCooldown(E.PlayerHUDActions action, int index, bool setReady)
    {
        switch (action)
        {
            case E.PlayerHUDActions.Pet:
                petCooldown = setReady ? 0 : Game.PetM.GetPetCooldown(getMax: true);
                break;
            case E.PlayerHUDActions.Spell:
                ResetSlots(spellCooldowns, CurPlayer.curSpells, static id => Game.SpellM.GetSpellCooldown(id));
                break;
            case E.PlayerHUDActions.Item:
                ResetSlots(itemCooldowns, CurPlayer.curUseItems, static id => Game.UseItemM.GetItemCooldown(id));
                break;
        }

        void ResetSlots(float[] cooldowns, int[] equippedIds, Func<int, float> getFullCooldown)
        {
            for (int slot = 0; slot < equippedIds.Length; slot++)
            {
                bool isSelected = index == -1 || index == slot;
                int id = equippedIds[slot];
                if (isSelected && id != -1) cooldowns[slot] = setReady ? 0 : getFullCooldown(id);
            }
        }
    }

    public void ResetSpecialCoolDown() => specialItemCooldown = Game.UseItemM.GetItemCooldown(specialItemId);

    /// <summary>
    /// Applies the hero's health and mana regeneration, without effects on the HUD. Negative regeneration can't kill
    /// him.
    /// </summary>
    void Regenerate(float seconds)
    {
        float healthChange = GetAttribValue(E.Attribs.HPRegen) * seconds;
        float manaChange = GetAttribValue(E.Attribs.ManaRegen) * seconds;
        if (healthChange != 0)
        {
            float minHealth = MathF.Min(stamina, minHealthLeft);
            stamina = Math.Clamp(stamina + healthChange, minHealth, GetAttribValue(E.Attribs.MaxHP));
            Hud.UpdateStamina();
        }

        if (manaChange != 0)
        {
            magic = Math.Clamp(magic + manaChange, 0, GetAttribValue(E.Attribs.MaxMana));
            Hud.UpdateMagic();
        }
    }

    void UpdateCooldowns(float deltaTime)
    {
        for (int i = 0; i < spellCooldowns.Length; i++) spellCooldowns[i] = MathF.Max(spellCooldowns[i] - deltaTime, 0);
        for (int i = 0; i < itemCooldowns.Length; i++) itemCooldowns[i] = MathF.Max(itemCooldowns[i] - deltaTime, 0);
        specialItemCooldown = MathF.Max(specialItemCooldown - deltaTime, 0);
        if (petCooldown > 0)
        {
            // Intended: PetActionRate counts twice, because Pet.GetModifiedTriggerRate has already used it to
            // shorten the cooldown.
            float petSpeed = 1 + GetAttribValue(E.Attribs.PetActionRate);
            petCooldown = MathF.Max(petCooldown - deltaTime * petSpeed, 0);
        }
    }

    /// <summary>
    /// Ends the combo if the next kill hasn't followed in time. Shows the combo if it was long enough, and stores a new
    /// record.
    /// </summary>
    void UpdateCombo(float deltaTime)
    {
        if (comboTimer <= 0) return;

        comboTimer -= deltaTime;
        if (comboTimer > 0) return;

        comboTimer = 0;
        if (comboCur >= minComboShown)
        {
            Hud.ShowEffectText($"{comboCur}x COMBO!", GameDetails.GetColor(E.Colors.ManaBlue));
            Hud.ScreenSplat(index: -1, amount: 1);
            const int highestCombo = (int)E.StatsOverall.HighestCombo;
            var stats = CurPlayer.statsOverall;
            stats[highestCombo] = MathF.Max(stats[highestCombo], comboCur);
        }

        comboCur = 0;
    }

    /// <summary>Moves the hero from the lower edge of the screen to his normal position at the start of a run.</summary>
    void MoveToSpawn(float deltaTime)
    {
        if (goPlayer.Transform.Position.Y >= spawnPos.Y) return;

        MoveForward(deltaTime);
        if (Vector3.DistanceSquared(goPlayer.Transform.Position, spawnPos) > 0.02f) return;

        atSpawn = true;
        goPlayer.Transform.Position = spawnPos;
    }

    void MoveForward(float distance) => goPlayer.Transform.Position += new Vector3(0, distance, 0);

    void ShowDebugText()
    {
        // For testing, the Ghost Knight may come more than once in a run.
        if (GetStaminaPercent() > 0.1f) lowHpGhostKnight = false;
        var level = Game.LevelM;
        Hud.UpdateDebugText($"""
            [b]DEBUG INFO:[/b]
            Time: {Invariant.Format(Game.Clock.time)}
            Level: {level.activeState}
            Boss: {level.activeBoss.Exists()}
            Dungeon: {Game.DailyDungeon is not null}
            Target: {Invariant.Format(targetPos)}
            Enemies at hero: {level.enemiesAtPlayer}
            Hits: {hitByEnemyCount}
            """);
    }
}
