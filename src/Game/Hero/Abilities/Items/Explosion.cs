namespace Tormalyn;

/// <summary>Hurts everybody who is in it, once, and leaves its trace on the road.</summary>
public sealed class Explosion : Component
{
    const string scorch = "fxLightningScorch", puddle = "fxMeltedSnowman";

    /// <summary>It bursts out of a snowman.</summary>
    public bool meltedSnowMan;
    public float damage;
    float timeLeft;

    protected override void OnCreate() => Game.AddEffectPrefabToDic(meltedSnowMan ? puddle : scorch);

    protected override void OnEnable() => timeLeft = meltedSnowMan ? 0.4f : 0.5f;

    public void SetValues(float damage, float size)
    {
        this.damage = damage;
        Transform.LocalScale = new Vector3(size, size, 1);
        Game.UI.hud.ScreenFlash(0.1f);
        Game.cameraFollow.CameraShake(4, 1);
        Game.SoundM.Play2DSound(E.SoundList.Explosion, 1, 1);
        if (!meltedSnowMan && Game.GetEffect(scorch, Transform.Position - new Vector3(0, 0.5f, 0), Quaternion.Identity) is { } trace)
            trace.Transform.LocalScale = new Vector3(Rng.Range(1.4f, 1.9f), Rng.Range(1.4f, 2), 1);
    }

    protected override void OnFrame()
    {
        if ((timeLeft -= Game.Clock.deltaTime) > 0) return;
        if (meltedSnowMan) Game.GetEffect(puddle, Transform.Position - new Vector3(0, 0.65f, 0), Quaternion.Identity);
        Game.GenericDead(this, Object.Name);
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.TrueDamage);
}
