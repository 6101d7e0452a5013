namespace Tormalyn;

/// <summary>The messages that can appear when the hero screen is opened: new shops, gifts and offers.</summary>
public sealed partial class CmpCharacter
{
    const float secondsBeforeVipOffer = 0.5f;

    static readonly DateTime birthdayStart = new(2016, 10, 8);
    static readonly DateTime birthdayEnd = new(2016, 10, 17, 23, 59, 0);

    public bool shownPromo;

    /// <summary>
    /// False until the daily login reward was checked, which is only possible after the server has confirmed the time.
    /// </summary>
    public bool checkedDailyLogin;

    public bool shownBirthdayOffer;

    void ShowMessages()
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
        if (!Subscriptions.IsSubscribed && !Player.seenVIPPopup) Game.StartCR(ShowVipOffer(Player));
    }

    /// <summary>
    /// Unlocks the shops that the hero has reached the level for, and shows a tip for each new one and for the bonuses.
    /// </summary>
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
        if (SaveDataManager.Settings.recievedBirthdayPackage || shownBirthdayOffer) return;
        if (Device.UtcNow <= birthdayStart || Device.UtcNow >= birthdayEnd) return;

        PopupManager.ShowBirthdayPopup();
        shownBirthdayOffer = true;
    }

    /// <summary>
    /// Shows the VIP offer once to each hero, after all other popups were closed. If the player has left the hero
    /// screen by then, the offer is shown the next time.
    /// </summary>
    IEnumerator<Wait> ShowVipOffer(PlayerDef hero)
    {
        yield return Wait.Seconds(secondsBeforeVipOffer);
        while (PopupManager.activePopup is not null) yield return Wait.Frame;
        if (hero.seenVIPPopup || hero != Player || !Object.IsActive) yield break;

        PopupManager.ShowVIP();
        hero.seenVIPPopup = true;
        SaveDataManager.SavePlayerData();
    }
}
