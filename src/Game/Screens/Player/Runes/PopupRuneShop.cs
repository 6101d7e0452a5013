namespace Tormalyn;

/// <summary>
/// The popup in which the hero equips runes. Despite its name, nothing is sold here. A rune that is replaced by another
/// one is destroyed.
/// </summary>
public sealed partial class PopupRuneShop : OviPopup
{
    const int few = 10;
    const int many = 20;

    /// <summary>The open popup, or null.</summary>
    public static PopupRuneShop? Instance;

    /// <summary>Index of the selected rune in the inventory.</summary>
    public int invClickIndex;

    /// <summary>Index of the selected slot, or -1.</summary>
    public int equipClickIndex = -1;

    public RuneDef? clickedInvRuneDef;

    /// <summary>True while an animation runs. Taps are ignored during that time.</summary>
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
        main = GetChild("Main").Transform;
        inv = GetChild("Inv").Transform;
        info = GetChild("Info").Transform;
        main.LocalPosition = inv.LocalPosition = startPosition;
        info.LocalPosition = infoHiddenPos;
        info.Object.SetActive(false);
        hero = main.Get<SpriteRenderer>("Main_Player");
        hero.Object.SetActive(true);
        Key(main.Object, "Main_buttonClose", TransitionOut);
        Key(inv.Object, "Inv_buttonClose", CloseInv);
        noRunes = inv.GetChild("Inv_NoRunes");
        grid = inv.Get<Grid>("containerGrid/Grid");
        name = info.Get<Label>("RuneInfo_Name");
        desc = info.Get<Label>("RuneInfo_Desc");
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

    /// <summary>Does nothing, because this popup slides in instead of fading in.</summary>
    protected override void OnStart() { }

    protected override void OnDisable() => Instance = null;

    protected override void OnFrame()
    {
        if (!Game.CanBackOutPopup(Object)) return;

        if (ShowingInv) CloseInv();
        else TransitionOut();
    }

    /// <summary>
    /// Updates the slots, and creates the cells of the inventory one after the other, with <paramref name="delay"/>
    /// seconds in between.
    /// </summary>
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

    /// <summary>
    /// Shows the attributes of the rune. Runes with one attribute use the first label, and runes with two attributes
    /// use the second one.
    /// </summary>
    internal static void ShowAttribs(RuneDef? rune, Label[] lines)
    {
        for (int i = 0; i < lines.Length; i++)
        {
            bool isShown = rune?.attribsApplied?.Count == i + 1;
            lines[i].Object.SetActive(isShown);
            if (isShown) lines[i].Text = RuneManager.GetFinalAttribString(rune!.attribsApplied![i], rune);
        }
    }

    /// <summary>
    /// Selects a slot. Then shows its rune, the inventory if the slot is empty, or how to unlock the slot if it is
    /// locked.
    /// </summary>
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

        invClickIndex = index;
        clickedInvRuneDef = RuneManager.GetRuneDefFromInv(index);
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

        // The last stack in the inventory may have been used up.
        invClickIndex = Math.Min(invClickIndex, Math.Max(Stacks.Count - 1, 0));
        SaveDataManager.SavePlayerData();
        Go(TransToMainCR(equip: true));
    }
}
