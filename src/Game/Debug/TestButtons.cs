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

/// <summary>Whoever comes near the hero falls.</summary>
public sealed class ButtonCheatKill : TestButton
{
    /// <summary>Far enough for those who shoot from a distance.</summary>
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

/// <summary>
/// Tells the minutes since it was first seen, to see whether the clock of the device is read rightly.
/// </summary>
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

    /// <summary>The title has to learn that the heroes are gone.</summary>
    static void Clear()
    {
        SaveDataManager.ClearAllData();
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
    }
}

/// <summary>The next level of the run.</summary>
public sealed class ButtonSkipLevel : TestButton
{
    protected override void Execute()
    {
        if (!Game.playerActive) return;
        Game.CleanUp();
        Game.LevelM.SetLevel(increment: true);
    }
}

/// <summary>An advert, and everything that happens once may happen again.</summary>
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

/// <summary>Looks at one of the first two key items.</summary>
public sealed class testKeyItems2 : TestButton
{
    protected override void Execute() => World.Find("cmpInventory")?.Get<CmpInventory>()?.UpdateSelected(Rng.Range(0, 2));
}

/// <summary>Raises the key item that is looked at, for its price.</summary>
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

/// <summary>Experience for the pet that comes along.</summary>
public sealed class testPets1 : TestButton
{
    protected override void Execute()
    {
        Game.PetM.AddXP(50, -1);
        World.Find("cmpPets")?.Get<CmpPets>()?.UpdateInfoSelected();
    }
}
