namespace Tormalyn;

/// <summary>Opens the cheat panel.</summary>
public sealed class ButtonCheat : ButtonOvi
{
    public override void OnClick()
    {
        base.OnClick();
        PopupCheats.Open();
    }
}

/// <summary>A button for developers. It works only in debug mode.</summary>
public abstract class TestButton : ButtonOvi
{
    public sealed override void OnClick()
    {
        if (!Dbg.IsDebug) return;
        base.OnClick();
        Execute();
    }

    protected abstract void Execute();
}

/// <summary>A test button that opens a menu screen. During a run, a notice is shown instead.</summary>
public abstract class MenuTestButton : TestButton
{
    protected sealed override void Execute()
    {
        if (Game.playerActive) Game.PopupM.ShowNotice("Sorry!", "End the run first.");
        else ExecuteInMenu();
    }

    protected abstract void ExecuteInMenu();
}

/// <summary>A test button for the cheat that is set in <see cref="type"/>.</summary>
public sealed class ButtonGenericCheat : TestButton
{
    public enum CheatType
    {
        LegendaryGearUpgrade, LegendaryGearDowngrade, DungeonReset, DungeonCycle, PlayerInvincible, ZeroCostSpells,
        FrameStepNext, FrameStepToggle, OpenCheatMenu,
    }

    public CheatType type;
    public PopupShopGear? popup;

    static FrameStepper? Stepper => Game.Instance.Get<FrameStepper>();

    protected override void Execute()
    {
        switch (type)
        {
            case CheatType.LegendaryGearUpgrade when GetSelectedGearId() is { } gearId:
                Game.GearM.UpgradeLegendaryGear(gearId);
                break;
            case CheatType.LegendaryGearDowngrade when GetSelectedGearId() is { } gearId:
                Game.GearM.DowngradeLegendaryGear(gearId);
                break;
            case CheatType.PlayerInvincible:
                // The next heart that the hero picks up reduces his health to the normal maximum.
                Game.PlayerM.stamina = float.MaxValue;
                Game.PlayerM.isImmortal = true;
                break;
            case CheatType.ZeroCostSpells:
                RemoveCostsAndCooldowns();
                break;
            case CheatType.FrameStepNext:
                Stepper?.Step();
                break;
            case CheatType.FrameStepToggle:
                Stepper?.Toggle();
                break;
            case CheatType.OpenCheatMenu:
                PopupCheats.Open();
                break;
        }
    }

    /// <summary>Returns the id of the gear that is selected in the gear shop, or null if no gear is selected.</summary>
    static int? GetSelectedGearId()
    {
        var shop = Game.PopupM.activePopups
            .Where(popup => popup.Exists())
            .Select(popup => popup.Get<PopupShopGear>())
            .FirstOrDefault(found => found is not null);
        if (shop is null) return null;

        int index = shop.selectedID;
        return index >= 0 && index < shop.gridIcons.Count ? shop.gridIcons[index].id : null;
    }

    /// <summary>
    /// Removes the mana costs and cooldowns of all spells, and the cooldowns of all items, until the game is restarted.
    /// </summary>
    static void RemoveCostsAndCooldowns()
    {
        foreach (var spell in Game.Data.spells.spellData)
        {
            spell.magicCost = 0;
            spell.cooldown = 0;
        }
        foreach (var item in Game.Data.useItems.useItemData) item.props[(int)E.ItemProps.cooldown] = 0;
    }
}

/// <summary>Shows or hides another child of the button's parent.</summary>
public sealed class ButtonToggleSibling : TestButton
{
    public string siblingName = "";

    protected override void Execute()
    {
        if (Transform.Parent?.Find(siblingName)?.Object is { } sibling) sibling.SetActive(!sibling.ActiveSelf);
    }
}
