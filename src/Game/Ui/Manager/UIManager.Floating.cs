namespace Tormalyn;

/// <summary>Damage numbers, floating texts, and the health bars and attack symbols above enemies.</summary>
public partial class UIManager
{
    const float largestDamage = 150;

    /// <summary>Unused health bars and attack symbols. Code that takes one has to return it.</summary>
    public static readonly Queue<cmpEnemyHPBar> HPBarPool = [];
    public static readonly Queue<CmpAttackSymbol> AtkSymbolPool = [];

    /// <summary>
    /// Shows a damage number at a position in the world. The higher the damage, the larger the number.
    /// </summary>
    public void CreateDamageLabel(float damage, Vector3 pos, Color color)
    {
        if (ShowsDamage) FXManager.SpawnDamageLabel(TYUtils.WorldToOvi(pos), Invariant.Format(damage), color, DamageSize(damage));
    }

    public void CreateDamageLabelColoredOL(float damage, Vector3 pos, Color color, Color outline)
    {
        if (ShowsDamage) FXManager.SpawnDamageLabelOL(TYUtils.WorldToOvi(pos), Invariant.Format(damage), color, outline, DamageSize(damage));
    }

    static bool ShowsDamage => !PlayerManager.CurPlayer.optionToggles[(int)E.MoreOptions.HideDamageNumbers];

    static float DamageSize(float damage) => 0.5f + 0.5f * Math.Clamp(damage, 1, largestDamage) / largestDamage;

    public void CreateScrollLabel(Vector3 pos, string text, Color? color = null, int fontModifier = 0) =>
        FXManager.SpawnScrollLabel(TYUtils.WorldToOvi(pos), text, color, fontModifier);

    public static cmpEnemyHPBar GetEnemyHPBar() => Take(HPBarPool) ?? NewHPBar();

    /// <summary>
    /// Creates enough health bars for a large fight in advance. One explosion can hit dozens of enemies in the same
    /// frame, and each of them needs a bar.
    /// </summary>
    public static void PreloadHPBars()
    {
        const int crowd = 60;
        while (HPBarPool.Count < crowd) PoolEnemyHPBar(NewHPBar());
    }

    static cmpEnemyHPBar NewHPBar()
    {
        var bar = GameResources.InstantiateResource<cmpEnemyHPBar>("UI/Cmps/cmpHPBar")!;
        bar.Init();
        bar.Transform.SetParent(FXManager.FXUIParent);
        return bar;
    }

    public static CmpAttackSymbol GetEnemyAtkSymbol()
    {
        if (Take(AtkSymbolPool) is { } idle) return idle;

        var symbol = GameResources.InstantiateResource<CmpAttackSymbol>("UI/Cmps/cmpAttackSymbol")!;
        symbol.Init();
        symbol.Transform.SetParent(FXManager.FXUIParent);
        symbol.Transform.LocalScale = Vector3.One;
        return symbol;
    }

    public static void PoolEnemyHPBar(cmpEnemyHPBar Bar) => Return(HPBarPool, Bar);
    public static void PoolEnemyAtkSymbol(CmpAttackSymbol Symbol) => Return(AtkSymbolPool, Symbol);

    static T? Take<T>(Queue<T> pool) where T : Component
    {
        while (pool.TryDequeue(out var idle))
        {
            if (!idle.Exists()) continue;

            idle.Object.SetActive(true);
            return idle;
        }

        return null;
    }

    static void Return<T>(Queue<T> pool, T part) where T : Component
    {
        part.Object.SetActive(false);
        pool.Enqueue(part);
    }

    /// <summary>Converts a position in the world to the local coordinates of a UI object.</summary>
    public Vector2 WorldToUI(Vector3 pos, Transform t) => t.WorldToLocal2D(TYUtils.WorldToOvi(pos));

    /// <summary>Moves a UI object to the position of an object in the world.</summary>
    public static void UIFollowTarget(Transform UIElement, Transform Target, Vector3 Offset) =>
        UIElement.Position = TYUtils.WorldToOvi(Target.Position) + Offset;
}
