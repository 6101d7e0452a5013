namespace Tormalyn;

/// <summary>An item for who watches an advert to its end.</summary>
public sealed class ButtonGetItem : ButtonOvi
{
    static readonly int[] items = [ItemId.HPPotion, ItemId.ManaPot, ItemId.Antidote],
        rareItems = [ItemId.Elixir, ItemId.StarChunk, ItemId.TastyBait], chances = [2, 2, 2];

    public GameOver gameOver;
    public bool canClick;

    protected override void OnStart() => canClick = true;

    public override void OnClick()
    {
        if (!canClick) return;
        base.OnClick();
        canClick = false;
        ZelkADS.ShowRewardedAd(Watched, "default");
    }

    void Watched(bool watched)
    {
        if (watched) Reward();
        else canClick = true;
        Analytics.ReportEvent("Ad Watch - Game Over Item", "Did They Watch it?", watched);
    }

    void Reward()
    {
        int id = Game.UseItemM.ChooseAdReward(items, chances), rare = Game.UseItemM.ChooseAdReward(rareItems, chances);
        bool isRare = Game.GetAttrib(E.Attribs.TreasureHunt) >= Rng.Range(0, 100) && UseItemManager.HasRoomFor(rare);
        if (isRare) id = rare;
        var item = Game.UseItemM.GetItemById(id)!;
        bool fits = Game.UseItemM.BoughtItem(item, deductGold: false, 1);
        Game.PlayerM.MetricTrigger(MetricId.AdForItem);
        string message = (isRare ? "Rare Item! Congrats, you earned 1x " : "Thanks for watching! You earned 1x ") + item.name + "!";
        if (!fits) message = $"Thanks for watching! But you can't carry another {item.name}.";
        Game.DelayedFunction(1, () =>
        {
            // He may be on his second try by now.
            var popup = Game.PopupM.SetActivePopup(E.PopupList.Info, pausesGame: Game.playerActive);
            popup?.Get<PopupInfo>()!.SetValues("Congrats!", message, "icon_storeItems");
            gameOver.SetWatchAd(false);
            canClick = true;
        });
    }
}

public sealed class ButtonQuest : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () => Game.QuestM.ShowQuestPopup(static () => Game.UI.gameOver.SetQuest());
        base.OnClick();
    }
}

/// <summary>Asleep until the quest is done.</summary>
public sealed class ButtonQuestReward : ButtonOvi
{
    public override void OnClick()
    {
        if (Game.QuestM.GetQuestProgress() < 1) return;
        BulgeCallback = static () => Game.QuestM.ShowQuestPopup(static () => Game.UI.gameOver.SetQuest());
        base.OnClick();
    }
}

public sealed class ButtonGameOverRetry : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () =>
        {
            if (Game.playerActive) return;
            Game.UI.HidePanel();
            Game.PetM.DestroyPet();
            Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        };
        base.OnClick();
    }
}
