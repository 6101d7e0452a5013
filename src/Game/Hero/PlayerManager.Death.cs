namespace Tormalyn;

/// <summary>The hero's death, and the ways in which he can revive.</summary>
public partial class PlayerManager
{
    /// <summary>The lowest level of the hero at which the game offers a revive.</summary>
    const int minReviveOfferLevel = 3;
    static readonly Color deathWipeColor = new(1, 0.1f, 0.1f);

    /// <summary>
    /// The number of times that the hero has revived in this run: through his attributes, and through the revive offer.
    /// </summary>
    public int reviveCount, deathAdCounts;

    public event Action? EventPlayerDeath;

    /// <summary>Starts the hero's death.</summary>
    /// <param name="showAd">If true, the game may offer to revive the hero.</param>
    /// <param name="reviveCheck">If true, the hero may revive because of his attributes.</param>
    public void GameOver(bool showAd, bool reviveCheck)
    {
        Controller.IsFrozen = false;
        StartRoutine(DeathSlowdown(showAd, reviveCheck));
        EventPlayerDeath?.Invoke();
    }

    /// <summary>Revives the hero if his attributes allow it. Returns true if they do.</summary>
    public bool ReviveCheck()
    {
        if (!RollAttrib(E.Attribs.ReviveChance) || GetAttribValue(E.Attribs.ReviveLimit) <= reviveCount) return false;

        reviveCount++;
        Revive();
        return true;
    }

    public void Revive()
    {
        Controller.PlayerBlast();
        isAlive = true;
        isDying = false;
        Controller.IsFrozen = false;
        Controller.IsStunned = false;
        Controller.AnimCheer();
        if (Game.EnviroM.GetCurrentEnviroEffect().Exists()) EnviroEffect.curAmount = 0;
        OnReviveTriggers();
        Hud.UpdateStamina();
        Game.ForeachActiveEnemy(static enemy => enemy.SetState(EnemyState.Moving));
    }

    public void OnReviveTriggers()
    {
        ModifyStamina(GetReviveAmount(E.Attribs.ReviveStamina, E.Attribs.MaxHP));
        ModifyMagic(GetReviveAmount(E.Attribs.ReviveMana, E.Attribs.MaxMana));
        Game.BattleEffectM.CreateBattleEffect("Meteor", [(int)GetAttribValue(E.Attribs.ReviveMeteor)], Vector3.Zero);
    }

    public void GameOverWipeNow() => StartRoutine(GameOverWipe());

    /// <summary>Ends the run immediately, without the death animation.</summary>
    public void ForceGameOver() => Game.StopGame(finishedGameMode: false);

    public void ChoseAd() => ZelkADS.ShowRewardedAd(WatchedAd, "default");

    public void WatchedAd(bool success)
    {
        if (success) Game.StartCR(ReviveAfterAd());
    }

    /// <summary>
    /// Plays the death animation and lets the hero slide to a stop. Then the hero revives, the game offers a revive, or
    /// the run ends.
    /// </summary>
    IEnumerator<Wait> DeathSlowdown(bool adVisible, bool reviveCheck)
    {
        if (isDying || Game.isStopping) yield break;

        PlaySound(E.SoundList.LichLaugh);
        isDying = true;
        Controller.DerivavirCheck();
        Controller.IsStunned = false;
        Controller.StopAttack();
        Controller.CheckCharge(knockedOut: false);
        Controller.AnimDeath();
        Controller.AnimSpeed(1);

        while (RelativeSpeed > 0.1f)
        {
            float deltaTime = Game.Clock.deltaTime;
            relativeSpeed -= 4 * deltaTime;
            Game.ModifyDistance(deltaTime * RelativeSpeed);
            yield return Wait.Frame;
        }

        yield return Wait.Seconds(0.3f);
        relativeSpeed = 0;
        if (reviveCheck && ReviveCheck()) yield break;

        bool hasReviveItem = CurPlayer.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] != KeyItemStatus.NotFound;
        bool hasReviveLevel = CurPlayer.level >= minReviveOfferLevel;
        Log.Info($"[REVIVE] --hasTheReviveKeyItem:{hasReviveItem} deathAdCounts:{deathAdCounts} "
            + $"CurPlayerLev3:{hasReviveLevel} adVisible:{adVisible}");
        if (hasReviveItem && GameDetails.deathAdForHeal && deathAdCounts == 0 && hasReviveLevel && adVisible)
        {
            // The player can pay for the revive with what the hero has earned since the run was last saved.
            GiveCurrency(isMidArea: true);
            PopupManager.ShowRevivePopUp();
        }
        else
        {
            GameOverWipeNow();
        }
    }

    /// <summary>Returns how much health or mana a revive restores.</summary>
    float GetReviveAmount(E.Attribs amountAttrib, E.Attribs maxAttrib) =>
        MathF.Round(MathF.Min(GetAttribValue(maxAttrib), GetAttribValue(amountAttrib)));

    IEnumerator<Wait> GameOverWipe()
    {
        if (isAlive)
        {
            Game.PetM.DestroyPet();
            PlaySound(E.SoundList.PlayerDeath);
            Game.SoundM.SetMusicTrack(E.MusicList.Death);
            Controller.canPlayerInput = false;
            CacheStaticAttribs();
            Game.UI.EndAreaWipe(accel: 100, size: 2000, deathWipeColor);
            yield return Wait.Seconds(1.75f);
            Game.StopGame(finishedGameMode: false);
        }

        isAlive = false;
    }

    IEnumerator<Wait> ReviveAfterAd()
    {
        yield return Wait.Seconds(1);
        deathAdCounts++;
        Revive();
        MetricTrigger(MetricId.AdForRevive);
        Analytics.ReportEvent("AD Watch - Revive", "Watched Ad", true);
    }
}
