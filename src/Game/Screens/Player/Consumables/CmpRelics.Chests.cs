namespace Tormalyn;

/// <summary>The three slots for chests. The hero can open a chest after some time, or pay to open it earlier.</summary>
public sealed partial class CmpRelics
{
    const float shakeSeconds = 0.5f;
    const int fireworkCount = 3;

    static readonly Vector3 maxPositionShake = new(0.01f, 0.01f, 0);
    static readonly Vector3 maxScaleShake = new(0.5f, 0.5f, 0);

    /// <summary>The widgets of a slot. Chests that can be opened shake from time to time.</summary>
    sealed class ChestSlot(Picture icon, Picture fill, Label time, Picture selected, Picture empty)
    {
        public readonly Picture Icon = icon;
        public readonly Picture Fill = fill;
        public readonly Picture Selected = selected;
        public readonly Picture Empty = empty;
        public readonly Label Time = time;
        public float ShakeTimer;
    }

    /// <summary>Minimum seconds between two shakes.</summary>
    public float minShake = 1;

    /// <summary>Maximum seconds between two shakes.</summary>
    public float maxShake = 4;

    LootChest? SelectedChest => LootChestManager.ChestAt(selectedChestIndex);

    protected override void OnFrame() => ApplyChestInfo();

    /// <summary>Updates the chest slots and the buttons for the selected chest.</summary>
    public void ApplyChestInfo()
    {
        for (int i = 0; i < chestSlotCount; i++)
        {
            ShowChest(chests[i], LootChestManager.ChestAt(i), i == selectedChestIndex);
        }

        var chest = SelectedChest;
        bool isReady = LootChestManager.CanOpenChest(chest);
        bool isWaiting = chest is not null && !isReady;
        openButton.Object.SetActive(isReady);
        openNowButton.Object.SetActive(isWaiting);
        openNowHint.Object.SetActive(isWaiting);
        timeFill.Object.SetActive(chest is not null);
        if (chest is null) return;

        timeFill.FillAmount = LootChestManager.GetPercentDone(chest);
        openNowLabel.Text = Invariant.Format(LootChestManager.GetCurPrice(chest));
    }

    void ShowChest(ChestSlot slot, LootChest? chest, bool isSelected)
    {
        slot.Time.Text = LootChestManager.GetTimeLeftString(chest, nothingAtZero: true);
        slot.Icon.SpriteName = LootChestManager.GetDefString(chest, LootChest.DefValues.icon);
        slot.Fill.FillAmount = LootChestManager.GetPercentDone(chest);
        slot.Selected.Object.SetActive(isSelected);
        slot.Empty.Object.SetActive(chest is null);
        slot.ShakeTimer -= Time.DeltaTime;
        if (slot.ShakeTimer > 0 || !LootChestManager.CanOpenChest(chest)) return;

        slot.ShakeTimer = Rng.Range(minShake, maxShake);

        // Start the routines on the game instead of the tab, so that the icon returns to its normal position even if
        // the tab is closed.
        Game.StartCR(RandomShake.ShakePosition(slot.Icon.Transform, maxPositionShake, shakeSeconds));
        Game.StartCR(RandomShake.ShakeScale(slot.Icon.Transform, maxScaleShake, shakeSeconds));
    }

    public void HandleChestSlotClick(int index)
    {
        var chest = LootChestManager.ChestAt(index);
        if (chest is null)
        {
            Select(-1, index, "Empty Chest slot", "Use a Chest to fill this spot.", "");
            return;
        }

        var description = LootChestManager.CanOpenChest(chest)
            ? LootChest.DefValues.descMinusEnding
            : LootChest.DefValues.desc;
        Select(-1, index, GetText(LootChest.DefValues.name), GetText(description), GetText(LootChest.DefValues.icon));

        string GetText(LootChest.DefValues value) => LootChestManager.GetDefString(chest, value);
    }

    public void OpenSelectedChest()
    {
        if (SelectedChest is { } chest && LootChestManager.CanOpenChest(chest)) OpenChest(chest);
        Init();
    }

    /// <summary>
    /// Opens the selected chest immediately for Dozu Voded. The hero only pays if the chest contained something.
    /// </summary>
    public void PayAndOpenChest()
    {
        if (SelectedChest is not { } chest || LootChestManager.CanOpenChest(chest)) return;

        int price = LootChestManager.GetCurPrice(chest);
        if (!Game.PlayerM.HasCurrency(E.Currency.Epic, price))
        {
            Game.UI.ShowNotEnoughEpicPopup();
            return;
        }

        OpenChest(chest, price);
        Init();
    }

    public void OpenChest(LootChest chest, int price = 0)
    {
        if (!LootChestManager.RewardPlayer(chest)) return;

        if (price > 0) PayForChest(price);
        LootChestManager.RemoveChestOfIndex(selectedChestIndex);
        Game.ClickEffect();
        for (int i = 0; i < fireworkCount; i++)
        {
            var position = chests[1].Time.Transform.Position.RandXY(1);
            Game.ShootFireWork(position, Colors.RandConfettiColor());
        }

        SaveDataManager.SavePlayerData();
    }

    static void PayForChest(int price)
    {
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, price);
        ServerManager.ReportMetricV2(nameof(E.MetricType.OpenedChestByPaying), 1);
        ServerManager.ReportMetricV2(nameof(E.MetricType.OpenedChestPayed), price);
        Game.UI.UpdatePlayerHeader();
    }
}
