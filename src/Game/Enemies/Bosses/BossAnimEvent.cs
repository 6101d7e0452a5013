namespace Tormalyn;

/// <summary>Beside the animator of a boss: its clips say when a blow lands, and which one it is.</summary>
public sealed class BossAnimEvent : Component
{
    public BattleObject BattleObject;
    public BossController bossController;

    protected override void OnCreate()
    {
        var body = Transform.Parent!.Object;
        (BattleObject, bossController) = (body.Get<BattleObject>()!, body.Get<BossController>()!);
    }

    protected override void OnClipEvent(string call, int value)
    {
        if (!BattleObject.isAlive) return;
        if (call == nameof(Attack)) Attack(value);
        else if (call == nameof(RangedAttack)) RangedAttack(value);
    }

    public void RangedAttack(int damageIndex) => BattleObject.enemy!.RangeAttack(bossController.boss.GetDamageData(damageIndex), "");

    public void Attack(int damageIndex)
    {
        bool wasBlocked = BattleObject.enemy!.AttackPlayer(animate: false, bossController.boss.GetDamageData(damageIndex));
        bossController.boss.activeState?.OnBlock(wasBlocked);
    }
}
