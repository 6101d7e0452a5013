namespace Tormalyn;

/// <summary>Opens all battles on the map. A popup asks whether they should also be completed and mastered.</summary>
public sealed class ButtonCheatCompleteMap : MenuTestButton
{
    const int openStatus = 1;

    protected override void ExecuteInMenu() =>
        Game.PopupM.CreateConfirmation(["CONFIRM", "Complete on master?"],
            callBackYes: () => SetMapStatus(MapManager.MasteredStatus),
            callBackNo: () => SetMapStatus(openStatus));

    static void SetMapStatus(int status)
    {
        Game.MapM.ResetMapInfo(status);
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
    }
}

/// <summary>Resets the map to the state of a new hero.</summary>
public sealed class ButtonCheatResetMap : MenuTestButton
{
    protected override void ExecuteInMenu()
    {
        Game.MapM.ResetMapInfo(-1);
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
    }
}

/// <summary>From now on, kills all enemies that come close to the hero.</summary>
public sealed class ButtonCheatKill : TestButton
{
    /// <summary>Enemies within this distance are killed, including those that shoot from far away.</summary>
    const float killDistance = 6;

    const float secondsBetweenKills = 0.2f;

    protected override void Execute() => Game.Player?.ToggleAutoKill(true);

    internal static void KillNearbyEnemies(PlayerController hero)
    {
        if (!hero.autoDamage) return;
        hero.autoDamagerTimer += Game.Clock.deltaTime;
        if (hero.autoDamagerTimer < secondsBetweenKills) return;

        hero.autoDamagerTimer = 0;
        foreach (var enemy in Game.IterateEnemies())
        {
            float distance = enemy.Transform.Position.Y - Game.PlayerPos.Y;
            if (distance < killDistance) enemy.TakeDamage(enemy.maxHP, DamageType.TrueDamage);
        }
    }
}

/// <summary>
/// Shows the minutes since the button was created, to check that the game reads the device's clock correctly.
/// </summary>
public sealed class ButtonCheatTestTime : TestButton
{
    public DateTime startTime;

    /// <summary>The device's time, rounded down to a whole second.</summary>
    static DateTime CurrentTime => new(Device.Now.Ticks / TimeSpan.TicksPerSecond * TimeSpan.TicksPerSecond);

    protected override void OnStart() => startTime = CurrentTime;

    protected override void Execute()
    {
        int minutes = (CurrentTime - startTime).Minutes;
        Game.PopupM.ShowNotice("Time Test", "Diff: " + Invariant.Format(minutes));
    }
}

/// <summary>Deletes all heroes and settings after a confirmation.</summary>
public sealed class ButtonClearAllData : MenuTestButton
{
    protected override void ExecuteInMenu()
    {
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        Game.PopupM.CreateConfirmation(["Confirm", "Clear all data?"], callBackYes: ClearAllData);
    }

    static void ClearAllData()
    {
        SaveDataManager.ClearAllData();
        // Updates the list of heroes.
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
    }
}

/// <summary>Starts the next level of the current run.</summary>
public sealed class ButtonSkipLevel : TestButton
{
    protected override void Execute()
    {
        if (!Game.playerActive) return;
        Game.CleanUp();
        Game.LevelM.SetLevel(increment: true);
    }
}

/// <summary>Shows an ad, and resets the events that happen only once per hero.</summary>
public sealed class ButtonTestAd : TestButton
{
    protected override void Execute()
    {
        Game.ShowInterstitialAd();
        var events = Game.CurPlayer.eventsTriggered;
        for (int id = 0; id < events.Count; id++) events[id] = 0;
    }
}

/// <summary>Removes all key items from the hero.</summary>
public sealed class testKeyItems1 : MenuTestButton
{
    protected override void ExecuteInMenu()
    {
        Game.KeyItemM.RemoveKeyItemLevels();
        Game.UI.ShowPanel(UIManager.Panels.Player);
    }
}

/// <summary>Selects one of the first two key items at random.</summary>
public sealed class testKeyItems2 : TestButton
{
    protected override void Execute()
    {
        var inventory = World.Find("cmpInventory")?.Get<CmpInventory>();
        inventory?.UpdateSelected(Rng.Range(0, 2));
    }
}

/// <summary>Buys the next level of the selected key item.</summary>
public sealed class testKeyItems3 : TestButton
{
    protected override void Execute()
    {
        var inventory = World.Find("cmpInventory")?.Get<CmpInventory>();
        if (inventory is null) return;
        Game.KeyItemM.AddKeyItemLevel(inventory.selectedID, removeCurrency: true);
        inventory.UpdateSelected(-1);
    }
}

/// <summary>Removes all pets from the hero.</summary>
public sealed class testPets : MenuTestButton
{
    protected override void ExecuteInMenu()
    {
        Game.PetM.RemovePetLevels();
        Game.UI.ShowPanel(UIManager.Panels.Player);
    }
}

/// <summary>Gives 50 experience points to the equipped pet.</summary>
public sealed class testPets1 : TestButton
{
    protected override void Execute()
    {
        Game.PetM.AddXP(50, -1);
        World.Find("cmpPets")?.Get<CmpPets>()?.UpdateInfoSelected();
    }
}
