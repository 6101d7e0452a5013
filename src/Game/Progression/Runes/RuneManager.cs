namespace Tormalyn;

/// <summary>Runes: found, stacked, and set into four places that open one by one.</summary>
public static partial class RuneManager
{
    public const int stackAmountTotal = 3, maxEquipSlots = 4;

    public static List<RuneDef> runeData = [];
    public static readonly int[] rarityWeights = [90, 10];
    public static readonly RuneRarity[] runeRarities = [RuneRarity.Common, RuneRarity.Epic];

    /// <summary>For the notice.</summary>
    public static RuneDef? lastRuneFound;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public static List<RuneDef?> EquipSlots => Hero.equippedRunes;
    public static List<RuneDef> InvSlots => Hero.inventoryRunes;
    public static List<int> EquipUnlockStatus => Hero.runesSlotsUnlocked;

    public static void Init()
    {
        lastRuneFound = null;
        int[] tenLevels = [0, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1], nineLevels = [0, 9, 8, 7, 6, 5, 4, 3, 2, 1];
        float[] steps = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9], health = [0, 10, 20, 30, 40, 50, 60, 70, 80, 90],
            mana = [0, 5, 10, 15, 20, 25, 30, 35, 40, 45];
        float[] critical = [0.05f, 0.1f, 0.15f, 0.2f, 0.25f, 0.3f, 0.35f, 0.4f, 0.45f];
        runeData =
        [
            Kind(0, "Damage Rune",         "Increases your Max Damage.",          E.Attribs.Damage,          1,    11,   steps,      tenLevels),
            Kind(1, "Intelligence Rune",   "Increases your Intelligence.",        E.Attribs.Int,             1,    11,   steps,      tenLevels),
            Kind(3, "Critical Hit Damage", "Increases your Critical Hit Damage.", E.Attribs.CritDamage,      0.1f, 0.5f, critical,   nineLevels),
            Kind(5, "Health Rune",         "Increases your Max HP.",              E.Attribs.MaxHP,           25,   200,  health,     tenLevels),
            Kind(6, "Mana Rune",           "Increases your Max Mana.",            E.Attribs.MaxMana,         15,   75,   mana,       tenLevels),
            Kind(9, "Air Stream Damage",   "Increases your Derivavir damage.",    E.Attribs.DerIvavirDamage, 1,    11,   steps[1..], nineLevels),
        ];
    }

    /// <summary>What it gives at least, as a common and as an epic one, and what each level adds to that.</summary>
    static RuneDef Kind(int id, string name, string desc, E.Attribs attrib, float common, float epic, float[] levels, int[] weights) =>
        new()
        {
            id = id, Name = name, desc = desc,
            attribsCommon = new() { [attrib] = new([common, .. levels], weights) },
            attribsEpic = new() { [attrib] = new([epic, .. levels], weights) },
        };

    public static RuneDef GenerateRune() => GenerateRuneOfRarity(runeRarities[ZelkRand.Weights(rarityWeights)]);

    public static RuneDef GenerateRuneOfRarity(RuneRarity rarity)
    {
        var kind = ZelkUtils.RandomElement(runeData);
        var rune = new RuneDef { id = kind.id, rarity = rarity, attribsApplied = [], attribsAppliedLevel = [] };
        foreach (var (attrib, ladder) in GetAppliedValWeights(rune)!)
        {
            rune.attribsApplied.Add(attrib);
            rune.attribsAppliedLevel.Add(ZelkRand.Weights(ladder.weights));
        }
        return rune;
    }

    /// <summary>Returns the stack that it belongs to. When that one is full, the rune crumbles.</summary>
    public static RuneDef AddRuneToPlayerInventory(RuneRarity rarity)
    {
        var rune = lastRuneFound = rarity == RuneRarity.Any ? GenerateRune() : GenerateRuneOfRarity(rarity);
        if (InvSlots.Find(other => other.id == rune.id && other.rarity == rune.rarity && GetLevel(other) == GetLevel(rune)) is { } stack)
        {
            if (stack.stackAmount < stackAmountTotal) stack.stackAmount++;
            return stack;
        }
        rune.stackAmount = 1;
        InvSlots.Add(rune);
        OrganizePlayersInventory();
        return rune;
    }

    public static void OrganizePlayersInventory() =>
        Hero.inventoryRunes = [.. InvSlots.OrderBy(rune => (int)rune.rarity).ThenBy(rune => rune.id).ThenBy(GetLevel)];

    /// <summary>A rune that is there already is lost.</summary>
    public static void EquipRuneToSlot(int slotIndex, int inventoryIndex)
    {
        if (GetRuneDefFromInv(inventoryIndex) is not { } rune) return;
        slotIndex = Math.Clamp(slotIndex, 0, maxEquipSlots - 1);
        if (EquipSlots[slotIndex] is not null) ServerManager.ReportMetricV2(nameof(E.MetricType.RunesDestroyed), 1);
        var set = RuneFromInventory(rune);
        set.stackAmount = 1;
        EquipSlots[slotIndex] = set;
        if (rune.stackAmount > 1) rune.stackAmount--;
        else InvSlots.Remove(rune);
        ServerManager.ReportMetricV2(nameof(E.MetricType.RunesEquipped), 1);
    }

    public static void RemoveFromInv(int inventoryIndex)
    {
        if (GetRuneDefFromInv(inventoryIndex) is { } rune) InvSlots.Remove(rune);
        OrganizePlayersInventory();
    }

    public static void ClearInv() => InvSlots.Clear();

    public static int GetTotalOwnedRuneCount() => EquipSlots.Count(rune => rune is not null) + InvSlots.Sum(rune => rune.stackAmount);

    public static RuneDef? GetRuneDefFromInv(int index) => Nearest(InvSlots, index);
    public static RuneDef? GetRuneDefFromEquipped(int index) => Nearest(EquipSlots, index);

    static T? Nearest<T>(List<T> runes, int index) => runes.Count == 0 ? default : runes[Math.Clamp(index, 0, runes.Count - 1)];

    public static RuneDef RuneFromInventory(RuneDef rune) => ZelkUtils.DeepCopy(rune);
}
