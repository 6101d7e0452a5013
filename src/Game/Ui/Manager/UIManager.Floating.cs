namespace Tormalyn;

/// <summary>Damage numbers, floating texts, and the health bars and attack symbols above enemies.</summary>
public partial class UIManager
{
    /// <summary>Damage numbers don't get any larger above this damage.</summary>
    const float maxSizeDamage = 150;

    /// <summary>Unused health bars. Enemies return their bar with <see cref="PoolEnemyHPBar"/>.</summary>
    public static readonly Queue<cmpEnemyHPBar> HPBarPool = [];

    /// <summary>Unused attack symbols. Enemies return their symbol with <see cref="PoolEnemyAtkSymbol"/>.</summary>
    public static readonly Queue<CmpAttackSymbol> AtkSymbolPool = [];

    /// <summary>
    /// Shows a damage number at a position in the world. The higher the damage, the larger the number.
    /// </summary>
    public void CreateDamageLabel(float damage, Vector3 pos, Color color)
    {
        if (!ShowsDamage) return;

        string text = Invariant.Format(damage);
        FXManager.SpawnDamageLabel(TYUtils.WorldToOvi(pos), text, color, GetDamageLabelSize(damage));
    }

    public void CreateDamageLabelColoredOL(float damage, Vector3 pos, Color color, Color outline)
    {
        if (!ShowsDamage) return;

        string text = Invariant.Format(damage);
        FXManager.SpawnDamageLabelOL(TYUtils.WorldToOvi(pos), text, color, outline, GetDamageLabelSize(damage));
    }

    static bool ShowsDamage => !PlayerManager.CurPlayer.optionToggles[(int)E.MoreOptions.HideDamageNumbers];

    static float GetDamageLabelSize(float damage) =>
        0.5f + 0.5f * Math.Clamp(damage, 1, maxSizeDamage) / maxSizeDamage;

    public void CreateScrollLabel(Vector3 pos, string text, Color? color = null, int fontModifier = 0) =>
        FXManager.SpawnScrollLabel(TYUtils.WorldToOvi(pos), text, color, fontModifier);

    public static cmpEnemyHPBar GetEnemyHPBar() => TakeFromPool(HPBarPool) ?? CreateHPBar();

    /// <summary>
    /// Creates enough health bars for a large fight in advance. One explosion can hit dozens of enemies in the same
    /// frame, and each of them needs a bar.
    /// </summary>
    public static void PreloadHPBars()
    {
        const int barCount = 60;

        while (HPBarPool.Count < barCount) PoolEnemyHPBar(CreateHPBar());
    }

    static cmpEnemyHPBar CreateHPBar()
    {
        var bar = GameResources.InstantiateResource<cmpEnemyHPBar>("UI/Cmps/cmpHPBar")!;
        bar.Init();
        bar.Transform.SetParent(FXManager.FXUIParent);
        return bar;
    }

    public static CmpAttackSymbol GetEnemyAtkSymbol()
    {
        if (TakeFromPool(AtkSymbolPool) is { } unused) return unused;

        var symbol = GameResources.InstantiateResource<CmpAttackSymbol>("UI/Cmps/cmpAttackSymbol")!;
        symbol.Init();
        symbol.Transform.SetParent(FXManager.FXUIParent);
        symbol.Transform.LocalScale = Vector3.One;
        return symbol;
    }

    public static void PoolEnemyHPBar(cmpEnemyHPBar Bar) => ReturnToPool(HPBarPool, Bar);
    public static void PoolEnemyAtkSymbol(CmpAttackSymbol Symbol) => ReturnToPool(AtkSymbolPool, Symbol);

    static T? TakeFromPool<T>(Queue<T> pool) where T : Component
    {
        while (pool.TryDequeue(out var unused))
        {
            if (!unused.Exists()) continue;

            unused.Object.SetActive(true);
            return unused;
        }

        return null;
    }

    static void ReturnToPool<T>(Queue<T> pool, T component) where T : Component
    {
        component.Object.SetActive(false);
        pool.Enqueue(component);
    }

    /// <summary>Converts a position in the world to the local coordinates of a UI object.</summary>
    public Vector2 WorldToUI(Vector3 pos, Transform t) => t.WorldToLocal2D(TYUtils.WorldToOvi(pos));

    /// <summary>Moves a UI object to the position of an object in the world.</summary>
    public static void UIFollowTarget(Transform UIElement, Transform Target, Vector3 Offset) =>
        UIElement.Position = TYUtils.WorldToOvi(Target.Position) + Offset;
}
