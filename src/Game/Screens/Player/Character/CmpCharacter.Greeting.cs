namespace Tormalyn;

/// <summary>What the hero hears when he comes home: new shops, gifts and offers.</summary>
public sealed partial class CmpCharacter
{
    const float pauseBeforeVIP = 0.5f;

    static readonly DateTime birthdayStart = new(2016, 10, 8), birthdayEnd = new(2016, 10, 17, 23, 59, 0);

    /// <summary>
    /// Each comes once in each start of the game. The daily login waits for somebody who knows the time.
    /// </summary>
    public bool shownPromo, checkedDailyLogin, shownBirthdayOffer;

    void Greet()
    {
        CheckTips();
        Game.CheckKeyItems();
        CheckBirthday();
        if (!shownPromo && !shownBirthdayOffer)
        {
            PopupManager.ShowPromoPopup();
            shownPromo = true;
        }
        if (!checkedDailyLogin && !shownBirthdayOffer) checkedDailyLogin = DailyLoginManager.LoginCheck(Player);
        if (!Subscriptions.IsSubscribed && !Player.seenVIPPopup) Game.StartCR(OfferVIP(Player));
    }

    /// <summary>Tells of each shop when it opens, and of the bonuses.</summary>
    public void CheckTips()
    {
        for (int i = 0; i < shopButtons.Length; i++)
        {
            bool isOpen = Player.level >= GameDetails.shopUnlockLevels[i];
            shopLocks[i].SetActive(!isOpen);
            if (!isOpen || Player.tipsSeen[TipId.GearShop + i] != 0) continue;
            Game.CheckTip(TipId.GearShop + i);
            shopButtons[i].Get<ButtonOvi>()!.SetFlash(true);
        }
        if (Game.KeyItemM.GetKeyItemStatus(KeyItemId.GladiatorsCoin) > 0) Game.CheckTip(TipId.Bonuses);
    }

    void CheckBirthday()
    {
        if (SaveDataManager.Settings.recievedBirthdayPackage || shownBirthdayOffer || Device.UtcNow <= birthdayStart
            || Device.UtcNow >= birthdayEnd)
            return;
        PopupManager.ShowBirthdayPopup();
        shownBirthdayOffer = true;
    }

    /// <summary>Once for each hero, when all else is closed. Who has gone on by then is asked next time.</summary>
    IEnumerator<Wait> OfferVIP(PlayerDef hero)
    {
        yield return Wait.Seconds(pauseBeforeVIP);
        while (PopupManager.activePopup is not null) yield return Wait.Frame;
        if (hero.seenVIPPopup || hero != Player || !Object.IsActive) yield break;
        PopupManager.ShowVIP();
        hero.seenVIPPopup = true;
        SaveDataManager.SavePlayerData();
    }
}
