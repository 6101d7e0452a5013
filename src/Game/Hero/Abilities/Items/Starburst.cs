namespace Tormalyn;

/// <summary>A comet. It falls from the upper right, and whoever stands where it strikes is hurt.</summary>
public sealed class Starburst : Component
{
    const float startsAt = 5, fall = 10, fallTime = 0.5f, glowTime = 0.25f;
    const string crater = "fxCometCrater";

    public float damage = 1;
    float scale = 1, timer;
    bool isFalling, hasLanded;
    Collider col;
    Transform tComet, tCollide;

    protected override void OnCreate()
    {
        col = Get<Collider>()!;
        (tComet, tCollide) = (GetChild("comet").Transform, GetChild("spriteCollide").Transform);
        Game.AddEffectPrefabToDic(crater);
    }

    protected override void OnEnable()
    {
        (isFalling, hasLanded) = (false, false);
        Show(comet: false, ground: false);
    }

    public void SetValues(float dam, float size)
    {
        (damage, scale) = (dam, size);
        Init();
    }

    public void Init()
    {
        Transform.LocalScale = new Vector3(scale, scale, 1);
        tComet.LocalPosition = new Vector3(startsAt, startsAt, 0);
        (timer, isFalling, hasLanded) = (0, true, false);
        Show(comet: true, ground: false);
    }

    void Show(bool comet, bool ground)
    {
        tComet.Object.SetActive(comet);
        tCollide.Object.SetActive(ground);
        col.Enabled = ground;
    }

    protected override void OnFrame()
    {
        if (!isFalling) return;
        float passed = Game.Clock.deltaTime;
        timer += passed;
        if (!hasLanded)
        {
            tComet.Translate(new Vector3(-fall * passed, -fall * passed, 0));
            if (timer >= fallTime) Land();
            return;
        }
        TYUtils.StayOnGround(Transform);
        if (timer >= glowTime) GoOut();
    }

    void Land()
    {
        (timer, hasLanded) = (0, true);
        Show(comet: false, ground: true);
        Game.UI.hud.ScreenFlash(0.1f);
        Game.cameraFollow.CameraShake(2, 1.25f);
    }

    void GoOut()
    {
        if (Game.GetEffect(crater, tCollide.Position - new Vector3(0, 0.6f, 0), Quaternion.Identity) is { } trace)
            trace.Transform.LocalScale = new Vector3(scale, scale, 1);
        Game.SoundM.Play2DSound(E.SoundList.Explosion, 1, 1);
        Game.GenericDead(this, Object.Name);
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Magic);
}
