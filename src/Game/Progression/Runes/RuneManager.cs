namespace Tormalyn;

/// <summary>Manages the hero's runes. He collects them in stacks, and puts them into four slots to use them.</summary>
public static partial class RuneManager
{
    public const int stackAmountTotal = 3, maxEquipSlots = 4;

    public static List<RuneDef> runeData = [];
    public static readonly int[] rarityWeights = [90, 10];
    public static readonly RuneRarity[] runeRarities = [RuneRarity.Common, RuneRarity.Epic];

    /// <summary>The last rune that the hero found. The notice about the new rune shows it.</summary>
    public static RuneDef? lastRuneFound;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public static List<RuneDef?> EquipSlots => Hero.equippedRunes;
    public static List<RuneDef> InvSlots => Hero.inventoryRunes;
    public static List<int> EquipUnlockStatus => Hero.runesSlotsUnlocked;

    public static void Init()
    {
        lastRuneFound = null;

        // The weights of the levels when a random rune is generated. The first weight is for level 0, which never
        // occurs.
        int[] tenLevelWeights = [0, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1];
        int[] nineLevelWeights = [0, 9, 8, 7, 6, 5, 4, 3, 2, 1];

        // The bonuses of the levels, starting with level 1. They are added to the base value.
        float[] oneEach = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
        float[] health = [0, 10, 20, 30, 40, 50, 60, 70, 80, 90];
        float[] mana = [0, 5, 10, 15, 20, 25, 30, 35, 40, 45];
        float[] critical = [0.05f, 0.1f, 0.15f, 0.2f, 0.25f, 0.3f, 0.35f, 0.4f, 0.45f];

        runeData =
        [
            // Id, name, description, attribute, base values of common and epic runes, bonuses and weights of the levels
            CreateDef(0, "Damage Rune",         "Increases your Max Damage.",          E.Attribs.Damage,          1,    11,   oneEach,      tenLevelWeights),
            CreateDef(1, "Intelligence Rune",   "Increases your Intelligence.",        E.Attribs.Int,             1,    11,   oneEach,      tenLevelWeights),
            CreateDef(3, "Critical Hit Damage", "Increases your Critical Hit Damage.", E.Attribs.CritDamage,      0.1f, 0.5f, critical,     nineLevelWeights),
            CreateDef(5, "Health Rune",         "Increases your Max HP.",              E.Attribs.MaxHP,           25,   200,  health,       tenLevelWeights),
            CreateDef(6, "Mana Rune",           "Increases your Max Mana.",            E.Attribs.MaxMana,         15,   75,   mana,         tenLevelWeights),
            CreateDef(9, "Air Stream Damage",   "Increases your Derivavir damage.",    E.Attribs.DerIvavirDamage, 1,    11,   oneEach[1..], nineLevelWeights),
        ];
    }

    static RuneDef CreateDef(int id, string name, string desc, E.Attribs attrib,
        float commonBaseValue, float epicBaseValue, float[] levelBonuses, int[] levelWeights) => new()
        {
            id = id,
            Name = name,
            desc = desc,
            attribsCommon = new() { [attrib] = new([commonBaseValue, .. levelBonuses], levelWeights) },
            attribsEpic = new() { [attrib] = new([epicBaseValue, .. levelBonuses], levelWeights) },
        };

    public static RuneDef GenerateRune() => GenerateRuneOfRarity(runeRarities[ZelkRand.Weights(rarityWeights)]);

    public static RuneDef GenerateRuneOfRarity(RuneRarity rarity)
    {
        var definition = ZelkUtils.RandomElement(runeData);
        var rune = new RuneDef { id = definition.id, rarity = rarity, attribsApplied = [], attribsAppliedLevel = [] };
        foreach (var (attrib, valWeight) in GetAppliedValWeights(rune)!)
        {
            rune.attribsApplied.Add(attrib);
            rune.attribsAppliedLevel.Add(ZelkRand.Weights(valWeight.weights));
        }
        return rune;
    }

    /// <summary>
    /// Adds a random rune to the hero's inventory and returns its stack. If a full stack of the same rune exists, the
    /// new rune is lost.
    /// </summary>
    public static RuneDef AddRuneToPlayerInventory(RuneRarity rarity)
    {
        var rune = rarity == RuneRarity.Any ? GenerateRune() : GenerateRuneOfRarity(rarity);
        lastRuneFound = rune;

        if (InvSlots.Find(IsSameRune) is { } stack)
        {
            if (stack.stackAmount < stackAmountTotal) stack.stackAmount++;
            return stack;
        }
        rune.stackAmount = 1;
        InvSlots.Add(rune);
        OrganizePlayersInventory();
        return rune;

        bool IsSameRune(RuneDef other) =>
            other.id == rune.id && other.rarity == rune.rarity && GetLevel(other) == GetLevel(rune);
    }

    public static void OrganizePlayersInventory()
    {
        var sortedRunes = InvSlots.OrderBy(rune => (int)rune.rarity).ThenBy(rune => rune.id).ThenBy(GetLevel);
        Hero.inventoryRunes = [.. sortedRunes];
    }

    /// <summary>Moves a rune from the inventory to a slot. A rune that is already in this slot is destroyed.</summary>
    public static void EquipRuneToSlot(int slotIndex, int inventoryIndex)
    {
        if (GetRuneDefFromInv(inventoryIndex) is not { } stack) return;
        slotIndex = Math.Clamp(slotIndex, 0, maxEquipSlots - 1);
        if (EquipSlots[slotIndex] is not null) ServerManager.ReportMetricV2(nameof(E.MetricType.RunesDestroyed), 1);

        var equippedRune = RuneFromInventory(stack);
        equippedRune.stackAmount = 1;
        EquipSlots[slotIndex] = equippedRune;
        if (stack.stackAmount > 1) stack.stackAmount--;
        else InvSlots.Remove(stack);
        ServerManager.ReportMetricV2(nameof(E.MetricType.RunesEquipped), 1);
    }

    public static void RemoveFromInv(int inventoryIndex)
    {
        if (GetRuneDefFromInv(inventoryIndex) is { } rune) InvSlots.Remove(rune);
        OrganizePlayersInventory();
    }

    public static void ClearInv() => InvSlots.Clear();

    public static int GetTotalOwnedRuneCount()
    {
        int equippedCount = EquipSlots.Count(rune => rune is not null);
        return equippedCount + InvSlots.Sum(rune => rune.stackAmount);
    }

    public static RuneDef? GetRuneDefFromInv(int index) => GetAtClampedIndex(InvSlots, index);
    public static RuneDef? GetRuneDefFromEquipped(int index) => GetAtClampedIndex(EquipSlots, index);

    static T? GetAtClampedIndex<T>(List<T> runes, int index) =>
        runes.Count == 0 ? default : runes[Math.Clamp(index, 0, runes.Count - 1)];

    public static RuneDef RuneFromInventory(RuneDef rune) => ZelkUtils.DeepCopy(rune);
}
