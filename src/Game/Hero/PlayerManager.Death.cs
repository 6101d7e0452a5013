namespace Tormalyn;

/// The hero falls, and perhaps gets up again.
public partial class PlayerManager
{
    const int reviveOfferFromLevel = 3;
    static readonly Color deathRed = new(1, 0.1f, 0.1f);

    /// Revives of this run: by his own luck, and by the offer.
    public int reviveCount, deathAdCounts;

    public event Action? EventPlayerDeath;

    public void GameOver(bool showAd, bool reviveCheck)
    {
        Controller.IsFrozen = false;
        StartRoutine(DeathSlowdown(showAd, reviveCheck));
        EventPlayerDeath?.Invoke();
    }

    IEnumerator<Wait> DeathSlowdown(bool adVisible, bool reviveCheck)
    {
        if (isDying || Game.isStopping) yield break;
        Sound(E.SoundList.LichLaugh);
        isDying = true;
        Controller.DerivavirCheck();
        Controller.IsStunned = false;
        Controller.StopAttack();
        Controller.CheckCharge(knockedOut: false);
        Controller.AnimDeath();
        Controller.AnimSpeed(1);

        while (RelativeSpeed > 0.1f)
        {
            float dt = Game.Clock.deltaTime;
            relativeSpeed -= 4 * dt;
            Game.ModifyDistance(dt * RelativeSpeed);
            yield return Wait.Frame;
        }
        yield return Wait.Seconds(0.3f);
        relativeSpeed = 0;
        if (reviveCheck && ReviveCheck()) yield break;

        bool hasItem = CurPlayer.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] != KeyItemStatus.NotFound,
            isGrown = CurPlayer.level >= reviveOfferFromLevel;
        Log.Info($"[REVIVE] --hasTheReviveKeyItem:{hasItem} deathAdCounts:{deathAdCounts} CurPlayerLev3:{isGrown} adVisible:{adVisible}");
        if (hasItem && GameDetails.deathAdForHeal && deathAdCounts == 0 && isGrown && adVisible)
        {
            // What he has earned pays for it, whenever the run was last saved.
            GiveCurrency(onTheWay: true);
            PopupManager.ShowRevivePopUp();
        }
        else GameOverWipeNow();
    }

    public bool ReviveCheck()
    {
        if (!Rolls(E.Attribs.ReviveChance) || GetAttribValue(E.Attribs.ReviveLimit) <= reviveCount) return false;
        reviveCount++;
        Revive();
        return true;
    }

    public void Revive()
    {
        Controller.PlayerBlast();
        (isAlive, isDying) = (true, false);
        Controller.IsStunned = Controller.IsFrozen = false;
        Controller.AnimCheer();
        if (Game.EnviroM.GetCurrentEnviroEffect().Exists()) EnviroEffect.curAmount = 0;
        OnReviveTriggers();
        Hud.UpdateStamina();
        Game.ForeachActiveEnemy(static enemy => enemy.SetState(EnemyState.Moving));
    }

    public void OnReviveTriggers()
    {
        ModifyStamina(UpTo(E.Attribs.MaxHP, E.Attribs.ReviveStamina));
        ModifyMagic(UpTo(E.Attribs.MaxMana, E.Attribs.ReviveMana));
        Game.BattleEffectM.CreateBattleEffect("Meteor", [(int)GetAttribValue(E.Attribs.ReviveMeteor)], Vector3.Zero);
    }

    float UpTo(E.Attribs most, E.Attribs wanted) => MathF.Round(MathF.Min(GetAttribValue(most), GetAttribValue(wanted)));

    public void GameOverWipeNow() => StartRoutine(GameOverWipe());

    IEnumerator<Wait> GameOverWipe()
    {
        if (isAlive)
        {
            Game.PetM.DestroyPet();
            Sound(E.SoundList.PlayerDeath);
            Game.SoundM.SetMusicTrack(E.MusicList.Death);
            Controller.canPlayerInput = false;
            CacheStaticAttribs();
            Game.UI.EndAreaWipe(100, 2000, deathRed);
            yield return Wait.Seconds(1.75f);
            Game.StopGame(finishedGameMode: false);
        }
        isAlive = false;
    }

    public void ForceGameOver() => Game.StopGame(finishedGameMode: false);


    public void ChoseAd() => ZelkADS.ShowRewardedAd(WatchedAd, "default");

    public void WatchedAd(bool success)
    {
        if (success) Game.StartCR(ReviveAfterAd());
    }

    IEnumerator<Wait> ReviveAfterAd()
    {
        yield return Wait.Seconds(1);
        deathAdCounts++;
        Revive();
        MetricTrigger(MetricId.AdForRevive);
        Analytics.CustomEvent("AD Watch - Revive", "Watched Ad", true);
    }
}
