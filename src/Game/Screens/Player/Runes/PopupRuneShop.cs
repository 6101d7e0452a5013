namespace Tormalyn;

/// <summary>
/// Runes are set into the four places that the hero has opened. Nothing is sold here, and a rune that makes room for
/// another is lost.
/// </summary>
public sealed partial class PopupRuneShop : OviPopup
{
    const int few = 10, many = 20;

    /// <summary>The page that is open, if any.</summary>
    public static PopupRuneShop? Instance;

    /// <summary>What is looked at: a place, or else a stack.</summary>
    public int invClickIndex, equipClickIndex = -1;
    public RuneDef? clickedInvRuneDef;

    /// <summary>Something is moving, and taps have to wait.</summary>
    public bool infoInTrans;
    public bool showingInfo, ShowingMain, ShowingInv, firstOpen = true;
    public readonly List<CmpRune> cmpRunes = [];

    readonly RuneSlot[] places = new RuneSlot[RuneManager.maxEquipSlots];
    Transform main, inv, info;
    SceneObject noRunes;
    ButtonOvi replace;
    Label name, desc, replaceLabel;
    Label[] attribs;
    Grid grid;
    SpriteRenderer hero;

    static List<RuneDef> Stacks => RuneManager.InvSlots;

    protected override void OnCreate()
    {
        base.OnCreate();
        (main, inv, info) = (GetChild("Main").Transform, GetChild("Inv").Transform, GetChild("Info").Transform);
        main.LocalPosition = inv.LocalPosition = startPosition;
        info.LocalPosition = infoHiddenPos;
        info.Object.SetActive(false);
        hero = main.Get<SpriteRenderer>("Main_Player");
        hero.Object.SetActive(true);
        Key(main.Object, "Main_buttonClose", TransitionOut);
        Key(inv.Object, "Inv_buttonClose", CloseInv);
        noRunes = inv.GetChild("Inv_NoRunes");
        grid = inv.Get<Grid>("containerGrid/Grid");
        (name, desc) = (info.Get<Label>("RuneInfo_Name"), info.Get<Label>("RuneInfo_Desc"));
        attribs = [info.Get<Label>("RuneInfo_Attrib_0"), info.Get<Label>("RuneInfo_Attrib_1")];
        replace = Key(info.Object, "Info_buttonReplace", EquipReplaceClicked);
        replaceLabel = replace.Get<Label>("buttonReplace_Label");
        for (int i = 0; i < places.Length; i++)
        {
            int slot = i;
            places[i] = new(Key(main.Object, "EquipSlot_" + i, () => HandleEquipSlotClick(slot)), i);
        }
    }

    static ButtonOvi Key(SceneObject from, string name, Action click)
    {
        var button = from.Get<ButtonOvi>(name);
        button.ClickCallback = click;
        return button;
    }

    protected override void OnEnable()
    {
        Instance = this;
        panel!.Alpha = 0;
        RuneManager.SetUnlockedRuneSlotStatus(1);
        UpdateGridAndEquipped(Stacks.Count <= few ? 0.2f : Stacks.Count <= many ? 0.1f : 0);
        Go(TransitionInCR());
        ServerManager.ReportMetricV2(nameof(E.MetricType.RunePageOpened));
    }

    /// <summary>It slides in instead of fading.</summary>
    protected override void OnStart() { }

    protected override void OnDisable() => Instance = null;

    protected override void OnFrame()
    {
        if (!Game.CanBackOutPopup(Object)) return;
        if (ShowingInv) CloseInv();
        else TransitionOut();
    }

    /// <summary>One cell after the other, that many seconds apart.</summary>
    public void UpdateGridAndEquipped(float delay)
    {
        foreach (var place in places) place.Show();
        StopRoutine(nameof(SetGridAndEquippedCR));
        StartRoutine(SetGridAndEquippedCR(delay));
    }

    IEnumerator<Wait> SetGridAndEquippedCR(float delay)
    {
        grid.Clear(cmpRunes);
        yield return Wait.Frame;
        var template = Resources.GetTemplateNode("UI/Cmps/cmpRune");
        for (int i = 0; i < Stacks.Count; i++)
        {
            var cell = template.BuildAsChildOf(grid.Transform).Get<CmpRune>()!;
            cell.inventoryIndex = i;
            cell.SetContents(Stacks[i]);
            cmpRunes.Add(cell);
            if (delay == 0) continue;
            grid.Reposition();
            yield return Wait.Seconds(delay);
        }
        grid.Reposition();
        grid.Object.GetAbove<ScrollView>()!.ResetPosition();
    }

    public void SetInfo(RuneDef? rune)
    {
        (name.Text, desc.Text) = rune is null ? ("", "") : (RuneManager.GetFinalName(rune), RuneManager.GetDesc(rune));
        name.Color = RuneManager.GetTextColor(rune);
        ShowAttribs(rune, attribs);
        replace.Object.SetActive(clickedInvRuneDef is not null);
        replaceLabel.Text = ShowingInv ? "Equip" : "Replace";
    }

    /// <summary>The first line is for runes that do one thing, the second for those that do two.</summary>
    internal static void ShowAttribs(RuneDef? rune, Label[] lines)
    {
        for (int i = 0; i < lines.Length; i++)
        {
            bool isShown = rune?.attribsApplied?.Count == i + 1;
            lines[i].Object.SetActive(isShown);
            if (isShown) lines[i].Text = RuneManager.GetFinalAttribString(rune!.attribsApplied![i], rune);
        }
    }

    /// <summary>A place opens its rune's story, the bag of runes, or what it takes to open it.</summary>
    public void HandleEquipSlotClick(int slot)
    {
        if (infoInTrans || slot == equipClickIndex) return;
        equipClickIndex = slot;
        for (int i = 0; i < places.Length; i++) places[i].Selected.Object.SetActive(i == slot);
        clickedInvRuneDef = RuneManager.EquipSlots[slot];
        if (clickedInvRuneDef is null && RuneManager.EquipUnlockStatus[slot] != -1) ShowInv();
        else Go(ShowInfoCR(clickedInvRuneDef, slot));
    }

    public void HandleInvSlotClick(int index)
    {
        if (infoInTrans || index == invClickIndex) return;
        (invClickIndex, clickedInvRuneDef) = (index, RuneManager.GetRuneDefFromInv(index));
        foreach (var cell in cmpRunes) cell.UpdateSelected();
        Go(ShowInfoCR(clickedInvRuneDef));
    }

    public void EquipReplaceClicked()
    {
        if (ShowingInv) TransToMainAndEquip();
        else ShowInv();
    }

    public void TransToMainAndEquip()
    {
        if (infoInTrans) return;
        if (RuneManager.EquipSlots[equipClickIndex] is null) Equip();
        else
            Game.PopupM.CreateConfirmation(["Warning", "This will [FF0000FF]destroy [-]the existing rune. Continue?"],
                callBackYes: Equip, spriteBgName: "dungeon_OuterFrame");
    }

    void Equip()
    {
        RuneManager.EquipRuneToSlot(equipClickIndex, invClickIndex);
        // That may have been the end of the last stack.
        invClickIndex = Math.Min(invClickIndex, Math.Max(Stacks.Count - 1, 0));
        SaveDataManager.SavePlayerData();
        Go(TransToMainCR(equip: true));
    }
}
