namespace Tormalyn;

public sealed class ButtonCheatCompleteMap : MenuTestButton
{
    const int open = 1;

    protected override void ExecuteInMenu() =>
        Game.PopupM.CreateConfirmation(["CONFIRM", "Complete on master?"], callBackYes: () => Set(MapManager.MasteredStatus),
            callBackNo: () => Set(open));

    static void Set(int status)
    {
        Game.MapM.ResetMapInfo(status);
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
    }
}

public sealed class ButtonCheatResetMap : MenuTestButton
{
    protected override void ExecuteInMenu()
    {
        Game.MapM.ResetMapInfo(-1);
        Game.UI.ShowPanel(UIManager.Panels.GameMode);
    }
}

/// Whoever comes near the hero falls.
public sealed class ButtonCheatKill : TestButton
{
    /// Far enough for those who shoot from a distance.
    const float reach = 6, between = 0.2f;

    protected override void Execute() => Game.Player?.ToggleAutoKill(true);

    internal static void KillNearbyEnemies(PlayerController hero)
    {
        if (!hero.autoDamage || (hero.autoDamagerTimer += Game.Clock.deltaTime) < between) return;
        hero.autoDamagerTimer = 0;
        foreach (var enemy in Game.IterateEnemies())
            if (enemy.Transform.Position.Y - Game.PlayerPos.Y < reach) enemy.TakeDamage(enemy.maxHP, DamageType.TrueDamage);
    }
}

/// Tells the minutes since it was first seen, to see whether the clock of the device is read rightly.
public sealed class ButtonCheatTestTime : TestButton
{
    public DateTime startTime;

    static DateTime WholeSecond => new(Device.Now.Ticks / TimeSpan.TicksPerSecond * TimeSpan.TicksPerSecond);

    protected override void OnStart() => startTime = WholeSecond;

    protected override void Execute() => Game.PopupM.ShowNotice("Time Test", "Diff: " + Invariant.Format((WholeSecond - startTime).Minutes));
}

public sealed class ButtonClearAllData : MenuTestButton
{
    protected override void ExecuteInMenu()
    {
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        Game.PopupM.CreateConfirmation(["Confirm", "Clear all data?"], callBackYes: Clear);
    }

    /// The title has to learn that the heroes are gone.
    static void Clear()
    {
        SaveDataManager.ClearAllData();
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
    }
}

/// The next level of the run.
public sealed class ButtonSkipLevel : TestButton
{
    protected override void Execute()
    {
        if (!Game.playerActive) return;
        Game.CleanUp();
        Game.LevelM.SetLevel(increment: true);
    }
}

/// An advert, and everything that happens once may happen again.
public sealed class ButtonTestAd : TestButton
{
    protected override void Execute()
    {
        Game.ShowInterstitialAd();
        var events = Game.CurPlayer.eventsTriggered;
        for (int id = 0; id < events.Count; id++) events[id] = 0;
    }
}

public sealed class testKeyItems1 : MenuTestButton
{
    protected override void ExecuteInMenu()
    {
        Game.KeyItemM.RemoveKeyItemLevels();
        Game.UI.ShowPanel(UIManager.Panels.Player);
    }
}

/// Looks at one of the first two key items.
public sealed class testKeyItems2 : TestButton
{
    protected override void Execute() => World.Find("cmpInventory")?.Get<CmpInventory>()?.UpdateSelected(Rng.Range(0, 2));
}

/// Raises the key item that is looked at, for its price.
public sealed class testKeyItems3 : TestButton
{
    protected override void Execute()
    {
        if (World.Find("cmpInventory")?.Get<CmpInventory>() is not { } tab) return;
        Game.KeyItemM.AddKeyItemLevel(tab.selectedID, removeCurrency: true);
        tab.UpdateSelected(-1);
    }
}

public sealed class testPets : MenuTestButton
{
    protected override void ExecuteInMenu()
    {
        Game.PetM.RemovePetLevels();
        Game.UI.ShowPanel(UIManager.Panels.Player);
    }
}

/// Experience for the pet that comes along.
public sealed class testPets1 : TestButton
{
    protected override void Execute()
    {
        Game.PetM.AddXP(50, -1);
        World.Find("cmpPets")?.Get<CmpPets>()?.UpdateInfoSelected();
    }
}
