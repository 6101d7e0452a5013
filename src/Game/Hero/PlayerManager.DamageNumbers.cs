namespace Tormalyn;

/// A number that is to rise above the hero.
public readonly record struct DamageRequest(E.DamageAbilities type, float damage);

/// Numbers of many small hits are summed up, so that they can be read.
public partial class PlayerManager
{
    public readonly Stack<DamageRequest> damageStack = new();
    public float DamageUpdateTime = 0.2f, CurDamageUpdateTime;
    readonly float[] damageSums = new float[(int)E.DamageAbilities.NONE + 1];

    public void MakeDamageLabel(float damage, E.DamageAbilities type, Color color)
    {
        float rounded = MathF.Round(damage * 10) / 10;
        if (rounded <= 0) return;
        if (GameDetails.UseAccumDamage) damageStack.Push(new DamageRequest(type, rounded));
        else ShowNumber(type is E.DamageAbilities.MBurn or E.DamageAbilities.Steal ? -rounded : rounded, color);
    }

    /// At his feet, out of the way of the numbers that he deals.
    static void ShowNumber(float number, Color color) => Game.UI.CreateDamageLabel(number, Game.PlayerPos - new Vector3(0, 0.5f, 0), color);

    public void HandleDamageRequests()
    {
        Array.Clear(damageSums);
        while (damageStack.TryPop(out var request)) damageSums[(int)KindOf(request.type)] += request.damage;
        var red = GameDetails.GetColor(E.Colors.DamageRed);
        Show(E.DamageAbilities.NONE, red);
        Show(E.DamageAbilities.MBurn, GameDetails.GetColor(E.Colors.ManaBlue));
        Show(E.DamageAbilities.Poison, red);
        Show(E.DamageAbilities.Burn, red);
        Show(E.DamageAbilities.Frost, red);
        Show(E.DamageAbilities.Steal, coinYellow, -1);
        Hud.UpdateStamina();
        Hud.PopHeart(gainedHealth: false);
        CurDamageUpdateTime = DamageUpdateTime;

        void Show(E.DamageAbilities kind, Color color, int sign = 1)
        {
            if (damageSums[(int)kind] > 0) ShowNumber(sign * damageSums[(int)kind], color);
        }
    }

    static E.DamageAbilities KindOf(E.DamageAbilities type) => type is E.DamageAbilities.MBurn or E.DamageAbilities.Poison
        or E.DamageAbilities.Burn or E.DamageAbilities.Frost or E.DamageAbilities.Steal ? type : E.DamageAbilities.NONE;
}
