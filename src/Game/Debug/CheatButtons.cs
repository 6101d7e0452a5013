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

/// <summary>A button for testing. It acts at once, and in the normal game it is dead.</summary>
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

/// <summary>One that leads to a menu, which has no place over a run.</summary>
public abstract class MenuTestButton : TestButton
{
    protected sealed override void Execute()
    {
        if (Game.playerActive) Game.PopupM.ShowNotice("Sorry!", "End the run first.");
        else ExecuteInMenu();
    }

    protected abstract void ExecuteInMenu();
}

/// <summary>Does one of several things, as its template says.</summary>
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
            case CheatType.LegendaryGearUpgrade when ChosenGear is { } gear:
                Game.GearM.UpgradeLegendaryGear(gear);
                break;
            case CheatType.LegendaryGearDowngrade when ChosenGear is { } gear:
                Game.GearM.DowngradeLegendaryGear(gear);
                break;
            // The first heart that he picks up cuts his health back to its maximum.
            case CheatType.PlayerInvincible:
                (Game.PlayerM.stamina, Game.PlayerM.isImmortal) = (float.MaxValue, true);
                break;
            case CheatType.ZeroCostSpells:
                MakeMagicFree();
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

    /// <summary>The piece that is looked at in the gear shop.</summary>
    static int? ChosenGear
    {
        get
        {
            var shop = Game.PopupM.activePopups.Where(popup => popup.Exists()).Select(popup => popup.Get<PopupShopGear>())
                .FirstOrDefault(found => found is not null);
            return shop is { selectedID: >= 0 } && shop.selectedID < shop.gridIcons.Count ? shop.gridIcons[shop.selectedID].id : null;
        }
    }

    /// <summary>For all heroes, until the game starts again.</summary>
    static void MakeMagicFree()
    {
        foreach (var spell in Game.Data.spells.spellData)
        {
            spell.magicCost = 0;
            spell.cooldown = 0;
        }
        foreach (var item in Game.Data.useItems.useItemData) item.props[(int)E.ItemProps.cooldown] = 0;
    }
}

/// <summary>Shows and hides a part beside it.</summary>
public sealed class ButtonToggleSibling : TestButton
{
    public string siblingName = "";

    protected override void Execute()
    {
        if (Transform.Parent?.Find(siblingName)?.Object is { } shown) shown.SetActive(!shown.ActiveSelf);
    }
}
