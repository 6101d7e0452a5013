using Tormalyn;

namespace Tests.Bot;

/// <summary>
/// Checks that players see the hero's real state during a run. Call <see cref="FindViolation"/> in every frame.
/// </summary>
sealed class HudInvariants
{
    const int framesBetweenChecks = 12;

    /// <summary>The game adds up several small hits before it shows them, for up to 0.2 seconds.</summary>
    const int maxDelayFrames = 12;

    /// <summary>The HUD shows new points only once per second.</summary>
    const int maxScoreDelayFrames = 60;

    static readonly E.StatsOverall[] explainedActions =
        [E.StatsOverall.ItemsUsed, E.StatsOverall.SpellsUsed, E.StatsOverall.PetActions];

    /// <summary>What the player sees instead of the real values, and since which frame.</summary>
    readonly Dictionary<string, (object Shown, long FirstFrame)> wrongValues = [];
    string? problem;

    /// <summary>Returns a description of the first problem, or null if everything is all right.</summary>
    public string? FindViolation()
    {
        if (Time.FrameCount % framesBetweenChecks != 0) return null;

        var hud = Game.UI.hud;

        // The HUD doesn't change while the hero dies, which he also does when the player quits the run.
        bool isUpdated = ScreenState.IsHeroAlive && !Game.Clock.isPaused && hud.Object.IsActive;
        if (!isUpdated)
        {
            wrongValues.Clear();
            return null;
        }
        problem = null;
        CheckCounters(hud);
        CheckBars(hud);
        CheckAbilities(hud);
        CheckEffects();
        return problem;
    }

    void CheckCounters(HUD hud)
    {
        var hero = Game.PlayerM;
        CheckNumber("health", hud.labelHP, (int)MathF.Ceiling(MathF.Max(hero.stamina, 0)));
        CheckNumber("mana", hud.labelMagic, (int)hero.magic);
        CheckNumber("gold", hud.labelGold, hero.gold);
        CheckNumber("epic coins", hud.labelEpic, hero.currencyEpicCoins);
        CheckNumber("score", hud.labelScore, hero.score, maxFrames: maxScoreDelayFrames);
        CheckNumber("distance", hud.labelDistance, hero.GetDistance(), unit: " m");
        foreach (var button in hud.buttonUseItems)
        {
            if (button.item is not { } item) continue;
            CheckNumber(item.name, button.labelQuantity, Game.CurPlayer.ownedUseItems[item.id]);
        }
    }

    void CheckBars(HUD hud)
    {
        var hero = Game.PlayerM;
        CheckBar("health bar", hud.spriteStamina, hero.GetStaminaPercent());
        CheckBar("mana bar", hud.spriteMagicFill, hero.magic / Game.GetAttrib(E.Attribs.MaxMana));
        if (Game.LevelM.activeBoss is { } boss && boss.Exists())
            CheckBar("boss's health bar", hud.spriteBossHP, boss.enemy.GetLifePercent());
    }

    /// <summary>
    /// Checks that mud and ice disappear from the buttons, and that the game doesn't explain what the hero has already
    /// done.
    /// </summary>
    void CheckAbilities(HUD hud)
    {
        var hero = Game.PlayerM.Controller;
        AbilityButton[] buttons =
            [.. hud.buttonUseItems, .. hud.buttonUseSpells, hud.buttonSpecialItem, hud.buttonUsePet];
        if (!hero.isGooed) CheckIsHidden("mud on the buttons", buttons.Select(button => button.spriteMudGoop.Object));
        if (!hero.isFrozen) CheckIsHidden("ice on the buttons", buttons.Select(button => button.spriteFrozen.Object));

        foreach (var (arrow, action) in hud.spriteUseArrows.Zip(explainedActions))
        {
            bool isKnown = Game.CurPlayer.statsOverall[(int)action] > 0;
            if (isKnown) CheckIsHidden($"arrow that explains {action}", [arrow.Object]);
        }
    }

    /// <summary>Checks that the effects on the hero disappear when they end.</summary>
    void CheckEffects()
    {
        var hero = Game.PlayerM.Controller;
        if (!hero.isCharging) CheckAreHidden("charge", "charge2");
        if (Game.PlayerM.curStatusEffects.Count == 0)
            CheckAreHidden("fxPoison", "fxFreezing", "fxBurning", "fxSlow", "fxGooed", "fxHaste", "fxDodge");

        void CheckAreHidden(params string[] effects)
        {
            foreach (string effect in effects) CheckIsHidden(effect, [hero.GetChild(effect)]);
        }
    }

    void CheckNumber(string name, Label label, int value, string unit = "", int maxFrames = maxDelayFrames)
    {
        if (label.Object.IsActive) Check(name, label.Text.Replace(",", ""), Invariant.Format(value) + unit, maxFrames);
    }

    void CheckBar(string name, Picture bar, float fraction)
    {
        if (bar.Object.IsActive) Check(name, MathF.Round(bar.FillAmount, 2), MathF.Round(fraction, 2));
    }

    void CheckIsHidden(string name, IEnumerable<SceneObject> objects)
    {
        bool isVisible = objects.Any(sceneObject => sceneObject.IsActive);
        Check(name, isVisible ? "something" : "nothing", expected: "nothing");
    }

    /// <summary>Reports a problem if the player has seen the same wrong value for too long.</summary>
    void Check(string name, object shown, object expected, int maxFrames = maxDelayFrames)
    {
        if (shown.Equals(expected))
        {
            wrongValues.Remove(name);
        }
        else if (!wrongValues.TryGetValue(name, out var wrong) || !wrong.Shown.Equals(shown))
        {
            wrongValues[name] = (shown, Time.FrameCount);
        }
        else if (Time.FrameCount - wrong.FirstFrame > maxFrames)
        {
            problem ??= $"The player sees {shown} instead of {expected}: {name}.";
        }
    }
}
