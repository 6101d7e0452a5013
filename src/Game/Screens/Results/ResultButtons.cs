/*
 * Handles the clicks on the buttons of the results screen. ButtonGetItem shows an ad and, if it
 * was watched, adds an item, then hides its offer through the GameOver panel. The other buttons
 * put their work into BulgeCallback and have to assign it before base.OnClick.
 */
namespace Tormalyn;

/// <summary>Gives the hero an item if the player watches an ad to the end.</summary>
public sealed class ButtonGetItem : ButtonOvi
{
    /// <summary>
    /// The entries match the weights in chances by position, so a new item also needs a new weight.
    /// </summary>
    static readonly int[] items = [ItemId.HPPotion, ItemId.ManaPot, ItemId.Antidote];
    static readonly int[] rareItems = [ItemId.Elixir, ItemId.StarChunk, ItemId.TastyBait];

    /// <summary>The relative chance of each item in the two lists above.</summary>
    static readonly int[] chances = [2, 2, 2];

    public GameOver gameOver;
    /// <summary>
    /// False from the click until the ad is aborted or the reward popup has been requested, so one
    /// offer can't be used twice.
    /// </summary>
    public bool canClick;

    protected override void OnStart() => canClick = true;

    public override void OnClick()
    {
        if (!canClick) return;

        base.OnClick();
        // Cleared before the ad is requested, because OnAdClosed may set it back to true.
        canClick = false;
        ZelkADS.ShowRewardedAd(OnAdClosed, "default");
    }

    void OnAdClosed(bool hasWatched)
    {
        if (hasWatched) Reward();
        else canClick = true;
        Analytics.ReportEvent("Ad Watch - Game Over Item", "Did They Watch it?", hasWatched);
    }

    void Reward()
    {
        int itemId = Game.UseItemM.ChooseAdReward(items, chances);
        int rareItemId = Game.UseItemM.ChooseAdReward(rareItems, chances);
        // With a TreasureHunt value of 30, a roll of 12 finds the rare item and a roll of 45
        // doesn't. Without room for it, the common item is given instead.
        bool hasFoundRareItem = Game.GetAttrib(E.Attribs.TreasureHunt) >= Rng.Range(0, 100);
        bool isRare = hasFoundRareItem && UseItemManager.HasRoomFor(rareItemId);
        if (isRare) itemId = rareItemId;

        var item = Game.UseItemM.GetItemById(itemId)!;
        bool wasAdded = Game.UseItemM.BoughtItem(item, deductGold: false, 1);
        Game.PlayerM.MetricTrigger(MetricId.AdForItem);

        string intro = isRare ? "Rare Item! Congrats, you earned 1x " : "Thanks for watching! You earned 1x ";
        string message = wasAdded
            ? $"{intro}{item.name}!"
            : $"Thanks for watching! But you can't carry another {item.name}.";
        Game.DelayedFunction(1, () =>
        {
            // The player may have started the next run by now, so the popup pauses the run.
            var popup = Game.PopupM.SetActivePopup(E.PopupList.Info, pausesGame: Game.playerActive);
            // Without a popup, the message is skipped, but the offer is still hidden.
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

/// <summary>Opens the quest popup, but only if the current quest is completed.</summary>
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
        // playerActive is tested when the callback runs, not at the click, so a run started in
        // between isn't replaced.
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
