namespace Tormalyn;

/// <summary>The slots with waiting chests.</summary>
public sealed partial class CmpRelics
{
    const float shakeTime = 0.5f;
    const int fireworks = 3;

    static readonly Vector3 shakeWay = new(0.01f, 0.01f, 0);
    static readonly Vector3 shakeGrowth = new(0.5f, 0.5f, 0);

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

    public void ApplyChestInfo()
    {
        for (int i = 0; i < chestSlots; i++) Show(chests[i], LootChestManager.ChestAt(i), i == selectedChestIndex);
        var chest = SelectedChest;
        bool isReady = LootChestManager.CanOpenChest(chest);
        bool isWaiting = chest is not null && !isReady;
        open.Object.SetActive(isReady);
        openNow.Object.SetActive(isWaiting);
        openNowHint.Object.SetActive(isWaiting);
        timeFill.Object.SetActive(chest is not null);
        if (chest is null) return;

        timeFill.FillAmount = LootChestManager.GetPercentDone(chest);
        openNowLabel.Text = Invariant.Format(LootChestManager.GetCurPrice(chest));
    }

    void Show(ChestSlot place, LootChest? chest, bool isSelected)
    {
        place.Time.Text = LootChestManager.GetTimeLeftString(chest, nothingAtZero: true);
        place.Icon.SpriteName = LootChestManager.GetDefString(chest, LootChest.DefValues.icon);
        place.Fill.FillAmount = LootChestManager.GetPercentDone(chest);
        place.Selected.Object.SetActive(isSelected);
        place.Empty.Object.SetActive(chest is null);
        place.ShakeTimer -= Time.DeltaTime;
        if (place.ShakeTimer > 0 || !LootChestManager.CanOpenChest(chest)) return;

        place.ShakeTimer = Rng.Range(minShake, maxShake);

        // These routines don't run on the tab, so that the icon returns to its normal position even if the tab is
        // closed.
        Game.StartCR(RandomShake.ShakePosition(place.Icon.Transform, shakeWay, shakeTime));
        Game.StartCR(RandomShake.ShakeScale(place.Icon.Transform, shakeGrowth, shakeTime));
    }

    public void HandleChestSlotClick(int index)
    {
        var chest = LootChestManager.ChestAt(index);
        if (chest is null) Look(-1, index, "Empty Chest slot", "Use a Chest to fill this spot.", "");
        else
            Look(-1, index, Of(LootChest.DefValues.name), Of(LootChestManager.CanOpenChest(chest)
                ? LootChest.DefValues.descMinusEnding
                : LootChest.DefValues.desc), Of(LootChest.DefValues.icon));

        string Of(LootChest.DefValues value) => LootChestManager.GetDefString(chest, value);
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
        if (!Game.PlayerM.HasCurrency(E.Currency.Epic, price)) Game.UI.ShowNotEnoughEpicPopup();
        else
        {
            OpenChest(chest, price);
            Init();
        }
    }

    public void OpenChest(LootChest chest, int price = 0)
    {
        if (!LootChestManager.RewardPlayer(chest)) return;

        if (price > 0) Pay(price);
        LootChestManager.RemoveChestOfIndex(selectedChestIndex);
        Game.ClickEffect();
        for (int i = 0; i < fireworks; i++) Game.ShootFireWork(chests[1].Time.Transform.Position.RandXY(1), Colors.RandConfettiColor());
        SaveDataManager.SavePlayerData();
    }

    static void Pay(int price)
    {
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, price);
        ServerManager.ReportMetricV2(nameof(E.MetricType.OpenedChestByPaying), 1);
        ServerManager.ReportMetricV2(nameof(E.MetricType.OpenedChestPayed), price);
        Game.UI.UpdatePlayerHeader();
    }
}
