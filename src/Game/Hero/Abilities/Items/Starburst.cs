namespace Tormalyn;

/// <summary>
/// A comet that falls from the upper right and damages enemies at the position where it hits the ground.
/// </summary>
public sealed class Starburst : Component
{
    /// <summary>The distance, both up and to the right, at which the comet appears.</summary>
    const float startOffset = 5;
    const float fallSpeed = 10, fallSeconds = 0.5f, impactSeconds = 0.25f;
    const string craterEffect = "fxCometCrater";

    public float damage = 1;
    float scale = 1, timer;
    bool isActive, hasLanded;
    Collider col;

    /// <summary>The falling comet, and the impact that replaces it when it reaches the ground.</summary>
    Transform tComet, tCollide;

    public void SetValues(float dam, float size)
    {
        damage = dam;
        scale = size;
        Init();
    }

    public void Init()
    {
        Transform.LocalScale = new Vector3(scale, scale, 1);
        tComet.LocalPosition = new Vector3(startOffset, startOffset, 0);
        timer = 0;
        isActive = true;
        hasLanded = false;
        SetPartsActive(comet: true, impact: false);
    }

    protected override void OnCreate()
    {
        col = Get<Collider>()!;
        tComet = GetChild("comet").Transform;
        tCollide = GetChild("spriteCollide").Transform;
        Game.AddEffectPrefabToDic(craterEffect);
    }

    protected override void OnEnable()
    {
        isActive = false;
        hasLanded = false;
        SetPartsActive(comet: false, impact: false);
    }

    protected override void OnFrame()
    {
        if (!isActive) return;

        float deltaTime = Game.Clock.deltaTime;
        timer += deltaTime;
        if (!hasLanded)
        {
            tComet.Translate(new Vector3(-fallSpeed * deltaTime, -fallSpeed * deltaTime, 0));
            if (timer >= fallSeconds) Land();
            return;
        }

        TYUtils.StayOnGround(Transform);
        if (timer >= impactSeconds) LeaveCrater();
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Magic);

    void Land()
    {
        timer = 0;
        hasLanded = true;
        SetPartsActive(comet: false, impact: true);
        Game.UI.hud.ScreenFlash(0.1f);
        Game.cameraFollow.CameraShake(amount: 2, duration: 1.25f);
    }

    /// <summary>Replaces the impact with a crater and returns the comet to its pool.</summary>
    void LeaveCrater()
    {
        var position = tCollide.Position - new Vector3(0, 0.6f, 0);
        if (Game.GetEffect(craterEffect, position, Quaternion.Identity) is { } crater)
        {
            crater.Transform.LocalScale = new Vector3(scale, scale, 1);
        }

        Game.SoundM.Play2DSound(E.SoundList.Explosion);
        Game.GenericDead(this, Object.Name);
    }

    /// <summary>Shows the comet, its impact or neither. Only the impact can hit enemies.</summary>
    void SetPartsActive(bool comet, bool impact)
    {
        tComet.Object.SetActive(comet);
        tCollide.Object.SetActive(impact);
        col.Enabled = impact;
    }
}
