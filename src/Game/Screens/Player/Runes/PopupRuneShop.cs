namespace Tormalyn;

/// <summary>
/// The popup in which the hero equips runes. Despite its name, nothing is sold here. A rune that is replaced by another
/// one is destroyed.
/// </summary>
public sealed partial class PopupRuneShop : OviPopup
{
    /// <summary>Up to this number of runes, the inventory is filled slowly, one rune after the other.</summary>
    const int slowGridLimit = 10;

    /// <summary>Up to this number of runes, the inventory is filled quickly. More runes all appear together.</summary>
    const int fastGridLimit = 20;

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

    readonly RuneSlot[] slots = new RuneSlot[RuneManager.maxEquipSlots];
    Transform main, inv, info;
    SceneObject noRunes;
    ButtonOvi replaceButton;
    Label nameLabel, descLabel, replaceLabel;
    Label[] attribs;
    Grid grid;
    SpriteRenderer hero;

    /// <summary>The runes in the inventory. Identical runes form a stack.</summary>
    static List<RuneDef> Stacks => RuneManager.InvSlots;

    protected override void OnCreate()
    {
        base.OnCreate();
        main = GetChild("Main").Transform;
        inv = GetChild("Inv").Transform;
        info = GetChild("Info").Transform;

        inv.LocalPosition = startPosition;
        main.LocalPosition = startPosition;
        info.LocalPosition = infoHiddenPos;
        info.Object.SetActive(false);

        hero = main.Get<SpriteRenderer>("Main_Player");
        hero.Object.SetActive(true);

        FindButton(main.Object, "Main_buttonClose", TransitionOut);
        FindButton(inv.Object, "Inv_buttonClose", CloseInv);

        noRunes = inv.GetChild("Inv_NoRunes");
        grid = inv.Get<Grid>("containerGrid/Grid");

        nameLabel = info.Get<Label>("RuneInfo_Name");
        descLabel = info.Get<Label>("RuneInfo_Desc");
        attribs = [info.Get<Label>("RuneInfo_Attrib_0"), info.Get<Label>("RuneInfo_Attrib_1")];

        replaceButton = FindButton(info.Object, "Info_buttonReplace", EquipReplaceClicked);
        replaceLabel = replaceButton.Get<Label>("buttonReplace_Label");
        for (int i = 0; i < slots.Length; i++)
        {
            int slot = i;
            slots[i] = new(FindButton(main.Object, "EquipSlot_" + i, () => HandleEquipSlotClick(slot)), i);
        }
    }

    static ButtonOvi FindButton(SceneObject parent, string name, Action onClick)
    {
        var button = parent.Get<ButtonOvi>(name);
        button.ClickCallback = onClick;
        return button;
    }

    protected override void OnEnable()
    {
        Instance = this;
        panel!.Alpha = 0;
        RuneManager.SetUnlockedRuneSlotStatus(1);

        float secondsPerRune = 0;
        if (Stacks.Count <= slowGridLimit) secondsPerRune = 0.2f;
        else if (Stacks.Count <= fastGridLimit) secondsPerRune = 0.1f;
        UpdateGridAndEquipped(secondsPerRune);

        TryStartAnimation(TransitionInCR());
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
        foreach (var slot in slots) slot.Show();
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
        nameLabel.Text = rune is null ? "" : RuneManager.GetFinalName(rune);
        descLabel.Text = rune is null ? "" : RuneManager.GetDesc(rune);
        nameLabel.Color = RuneManager.GetTextColor(rune);
        ShowAttribs(rune, attribs);
        replaceButton.Object.SetActive(clickedInvRuneDef is not null);
        replaceLabel.Text = ShowingInv ? "Equip" : "Replace";
    }

    /// <summary>
    /// Shows the attributes of the rune. Runes with one attribute use the first label, and runes with two attributes
    /// use the second one.
    /// </summary>
    internal static void ShowAttribs(RuneDef? rune, Label[] labels)
    {
        for (int i = 0; i < labels.Length; i++)
        {
            bool isShown = rune?.attribsApplied?.Count == i + 1;
            labels[i].Object.SetActive(isShown);
            if (isShown) labels[i].Text = RuneManager.GetFinalAttribString(rune!.attribsApplied![i], rune);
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
        for (int i = 0; i < slots.Length; i++) slots[i].Selected.Object.SetActive(i == slot);
        clickedInvRuneDef = RuneManager.EquipSlots[slot];
        if (clickedInvRuneDef is null && !RuneSlot.IsLocked(slot)) ShowInv();
        else TryStartAnimation(ShowInfoCR(clickedInvRuneDef, slot));
    }

    public void HandleInvSlotClick(int index)
    {
        if (infoInTrans || index == invClickIndex) return;

        invClickIndex = index;
        clickedInvRuneDef = RuneManager.GetRuneDefFromInv(index);
        foreach (var cell in cmpRunes) cell.UpdateSelected();
        TryStartAnimation(ShowInfoCR(clickedInvRuneDef));
    }

    /// <summary>
    /// Equips the rune that is selected in the inventory. On the first page, opens the inventory to choose another
    /// rune.
    /// </summary>
    public void EquipReplaceClicked()
    {
        if (ShowingInv) TransToMainAndEquip();
        else ShowInv();
    }

    /// <summary>
    /// Equips the selected rune and returns to the first page. If another rune would be destroyed, asks the player
    /// first.
    /// </summary>
    public void TransToMainAndEquip()
    {
        if (infoInTrans) return;

        if (RuneManager.EquipSlots[equipClickIndex] is null)
        {
            Equip();
            return;
        }

        Game.PopupM.CreateConfirmation(["Warning", "This will [FF0000FF]destroy [-]the existing rune. Continue?"],
            callBackYes: Equip, spriteBgName: "dungeon_OuterFrame");
    }

    void Equip()
    {
        RuneManager.EquipRuneToSlot(equipClickIndex, invClickIndex);

        // The last stack in the inventory may have been used up.
        invClickIndex = Math.Min(invClickIndex, Math.Max(Stacks.Count - 1, 0));
        SaveDataManager.SavePlayerData();
        TryStartAnimation(TransToMainCR(equip: true));
    }
}
