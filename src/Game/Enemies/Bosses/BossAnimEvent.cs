namespace Tormalyn;

/// <summary>
/// Receives the events in a boss's animation clips, which trigger its attacks. Has to be on the same object as the
/// animator.
/// </summary>
public sealed class BossAnimEvent : Component
{
    public BattleObject BattleObject;
    public BossController bossController;

    public void Attack(int damageIndex)
    {
        var attack = bossController.boss.GetDamageData(damageIndex);
        bool wasBlocked = BattleObject.enemy!.AttackPlayer(animate: false, attack);
        bossController.boss.activeState?.OnBlock(wasBlocked);
    }

    public void RangedAttack(int damageIndex)
    {
        var attack = bossController.boss.GetDamageData(damageIndex);
        BattleObject.enemy!.RangeAttack(attack, "");
    }

    protected override void OnCreate()
    {
        var boss = Transform.Parent!.Object;
        BattleObject = boss.Get<BattleObject>()!;
        bossController = boss.Get<BossController>()!;
    }

    protected override void OnClipEvent(string call, int value)
    {
        if (!BattleObject.isAlive) return;

        if (call == nameof(Attack)) Attack(value);
        else if (call == nameof(RangedAttack)) RangedAttack(value);
    }
}
