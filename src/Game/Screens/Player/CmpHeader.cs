namespace Tormalyn;

/// <summary>The header of the hero screen, with the hero's currencies and his daily quests.</summary>
public sealed class CmpHeader : Component
{
    /// <summary>Index in <see cref="GameDetails.UIColors"/>.</summary>
    const int fullWalletColor = 5;

    public Widget containerGold, containerQuest, containerEpicCoins;
    public Label labelGold, labelEpicCoins;
    public Label? labelQuestProgress;
    public Picture spriteQuest, spriteNotif;
    public PanelPlayer panel;

    public void SetContent(PanelPlayer panel)
    {
        this.panel = panel;
        containerGold = Get<Widget>("containerGold");
        containerQuest = Get<Widget>("containerQuest");
        containerEpicCoins = Get<Widget>("containerEpicCoins");
        labelGold = containerGold.Get<Label>("labelGold");
        labelEpicCoins = containerEpicCoins.Get<Label>("labelAmount");
        spriteQuest = containerQuest.Get<Picture>("spriteQuest");
        spriteNotif = spriteQuest.Get<Picture>("spriteNotif");
        labelQuestProgress = spriteQuest.Find("labelProgress")?.Get<Label>();
        spriteQuest.Get<ButtonCharQuest>()!.panel = panel;
    }

    public void UpdateHeader()
    {
        InitQuestDetails();
        UpdateGold();
    }

    public void InitQuestDetails()
    {
        spriteQuest.Object.SetActive(Game.CurPlayer.crusades.Count > 0);
        spriteQuest.SpriteName = Game.UI.GetQuestIconName(isHudIcon: false);
        spriteNotif.Object.SetActive(CrusadeManager.CompletedAQuest());
    }

    /// <summary>Updates the currencies. The number of Dozu Voded is purple if the wallet is full.</summary>
    public void UpdateGold()
    {
        labelGold.Text = Invariant.Format(Game.CurPlayer.currentGold);

        int coins = Game.CurPlayer.currencyEpicCoins;
        bool isWalletFull = coins >= Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet);
        labelEpicCoins.Text = Invariant.Format(coins);
        labelEpicCoins.Color = isWalletFull
            ? ZelkUtils.HexToColor(GameDetails.UIColors[fullWalletColor])
            : Color.White;
        containerEpicCoins.Object.SetActive(coins > 0);
    }

    public void TurnOnQuestNotif() => spriteNotif.Object.SetActive(true);
}

/// <summary>Opens the daily quests, and updates the hero screen after they were closed.</summary>
public sealed class ButtonCharQuest : ButtonOvi
{
    public Panel? panel;

    public override void OnClick()
    {
        base.OnClick();
        Game.QuestM.ShowQuestPopup(() => panel?.Init());
    }
}

/// <summary>The hero's image. A tap on it plays the sound of a hit.</summary>
public sealed class ButtonPlayer : ButtonOvi
{
    public override void OnClick() => Game.SoundM.Play2DSound(E.SoundList.PlayerDamage);
}
