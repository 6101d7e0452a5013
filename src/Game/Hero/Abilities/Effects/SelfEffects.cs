namespace Tormalyn;

/// <summary>Restores the hero's health and mana after a short delay, and changes the cooldowns of his items.</summary>
public sealed class BattleEffectChakra : BattleEffect
{
    const float delaySeconds = 0.75f;
    float delayLeft;

    float Health => values[0];
    float Mana => values[1];

    /// <summary>Seconds that are added to each cooldown. Negative, so that the items are ready earlier.</summary>
    float CooldownChange => values[2];

    protected override void OnSpawn()
    {
        delayLeft = delaySeconds;
        Game.GetEffect("fxChakra", Game.PlayerPos, Quaternion.Identity);
    }

    protected override void Tick(float deltaTime)
    {
        delayLeft -= Time.DeltaTime;
        if (delayLeft > 0) return;

        Hero.ModifyStamina(Health);
        Hero.ModifyMagic(Mana);
        var cooldowns = Hero.itemCooldowns;
        for (int i = 0; i < cooldowns.Length; i++) cooldowns[i] = MathF.Max(cooldowns[i] + CooldownChange, 0);
        DestroyEffect();
    }
}

/// <summary>Increases the hero's chances to land critical hits, to dodge and to throw stars.</summary>
public sealed class BattleEffectNinjitsu : BattleEffect
{
    float CriticalHitChance => values[0];
    float DodgeChance => values[1];
    float StarChance => values[2];
    float DurationSeconds => values[3];

    protected override void OnSpawn()
    {
        for (int i = 0; i < 2; i++) Game.GetEffect("fxDustCircle", Game.PlayerPos, Quaternion.Identity);
        BuffHero(E.Attribs.CritChance, CriticalHitChance);
        BuffHero(E.Attribs.Dodge, DodgeChance);
        BuffHero(E.Attribs.NinjaStar, StarChance);
    }

    protected override void OnExit() =>
        Game.GetEffect("fxDustBurst", Transform.Position - Vector3.UnitY, Quaternion.Identity);

    void BuffHero(E.Attribs attrib, float value) =>
        Game.StatusEffectM.AddBuff(attrib, DurationSeconds, value, "Ninjitsu");
}
