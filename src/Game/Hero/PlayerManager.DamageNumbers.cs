namespace Tormalyn;

/// <summary>A damage number that is waiting to be shown next to the hero.</summary>
public readonly record struct DamageRequest(E.DamageAbilities type, float damage);

/// <summary>
/// The damage numbers next to the hero. Several small hits are added up and shown as one number, so that the player has
/// time to read it.
/// </summary>
public partial class PlayerManager
{
    public readonly Stack<DamageRequest> damageStack = new();

    /// <summary>Seconds between two updates of the numbers, and seconds until the next update.</summary>
    public float DamageUpdateTime = 0.2f, CurDamageUpdateTime;
    readonly float[] damageSums = new float[(int)E.DamageAbilities.NONE + 1];

    /// <summary>
    /// Shows a damage number next to the hero. Usually, several hits of the same kind are first added up to one number.
    /// </summary>
    public void MakeDamageLabel(float damage, E.DamageAbilities type, Color color)
    {
        float rounded = MathF.Round(damage * 10) / 10;
        if (rounded <= 0) return;

        if (GameDetails.UseAccumDamage)
        {
            damageStack.Push(new DamageRequest(type, rounded));
        }
        else
        {
            bool isLoss = type is E.DamageAbilities.MBurn or E.DamageAbilities.Steal;
            ShowNumber(isLoss ? -rounded : rounded, color);
        }
    }

    /// <summary>Shows the collected damage numbers, one for each kind of damage.</summary>
    public void HandleDamageRequests()
    {
        Array.Clear(damageSums);
        while (damageStack.TryPop(out var request)) damageSums[(int)GetNumberType(request.type)] += request.damage;

        var red = GameDetails.GetColor(E.Colors.DamageRed);
        ShowSum(E.DamageAbilities.NONE, red);
        ShowSum(E.DamageAbilities.MBurn, GameDetails.GetColor(E.Colors.ManaBlue));
        ShowSum(E.DamageAbilities.Poison, red);
        ShowSum(E.DamageAbilities.Burn, red);
        ShowSum(E.DamageAbilities.Frost, red);
        ShowSum(E.DamageAbilities.Steal, coinYellow, sign: -1);
        Hud.UpdateStamina();
        Hud.PopHeart(gainedHealth: false);
        CurDamageUpdateTime = DamageUpdateTime;

        void ShowSum(E.DamageAbilities type, Color color, int sign = 1)
        {
            float sum = damageSums[(int)type];
            if (sum > 0) ShowNumber(sign * sum, color);
        }
    }

    /// <summary>
    /// Shows a number at the hero's feet, where it doesn't cover the numbers of the enemies in front of him.
    /// </summary>
    static void ShowNumber(float number, Color color) =>
        Game.UI.CreateDamageLabel(number, Game.PlayerPos - new Vector3(0, 0.5f, 0), color);

    /// <summary>Returns <see cref="E.DamageAbilities.NONE"/> for types that don't have a number of their own.</summary>
    static E.DamageAbilities GetNumberType(E.DamageAbilities type) => type switch
    {
        E.DamageAbilities.MBurn or E.DamageAbilities.Poison or E.DamageAbilities.Burn
            or E.DamageAbilities.Frost or E.DamageAbilities.Steal => type,
        _ => E.DamageAbilities.NONE,
    };
}
