namespace Tormalyn;

/// <summary>Damages each enemy that it touches once, and leaves a mark on the ground.</summary>
public sealed class Explosion : Component
{
    const string scorchEffect = "fxLightningScorch", puddleEffect = "fxMeltedSnowman";

    /// <summary>True if this is an exploding snowman, which leaves a puddle instead of a scorch mark.</summary>
    public bool meltedSnowMan;
    public float damage;
    float secondsLeft;

    /// <summary>Starts the explosion.</summary>
    /// <param name="damage">The damage to each enemy.</param>
    public void SetValues(float damage, float size)
    {
        this.damage = damage;
        Transform.LocalScale = new Vector3(size, size, 1);
        Game.UI.hud.ScreenFlash(0.1f);
        Game.cameraFollow.CameraShake(amount: 4, duration: 1);
        Game.SoundM.Play2DSound(E.SoundList.Explosion);
        if (meltedSnowMan) return;

        var position = Transform.Position - new Vector3(0, 0.5f, 0);
        if (Game.GetEffect(scorchEffect, position, Quaternion.Identity) is { } scorch)
        {
            scorch.Transform.LocalScale = new Vector3(Rng.Range(1.4f, 1.9f), Rng.Range(1.4f, 2), 1);
        }
    }

    protected override void OnCreate() => Game.AddEffectPrefabToDic(meltedSnowMan ? puddleEffect : scorchEffect);

    protected override void OnEnable() => secondsLeft = meltedSnowMan ? 0.4f : 0.5f;

    protected override void OnFrame()
    {
        secondsLeft -= Game.Clock.deltaTime;
        if (secondsLeft > 0) return;

        if (meltedSnowMan)
        {
            Game.GetEffect(puddleEffect, Transform.Position - new Vector3(0, 0.65f, 0), Quaternion.Identity);
        }

        Game.GenericDead(this, Object.Name);
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.TrueDamage);
}
