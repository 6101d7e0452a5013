namespace Tormalyn;

/// <summary>
/// The companion on the road. It keeps its place beside the hero and does its trick every so many seconds, or when the
/// player calls for it.
/// </summary>
public abstract class Pet : Component
{
    const float near = 0.1f, doubleDelay = 0.25f, mostHaste = 0.95f;

    /// <summary>The height on the screen that it walks to, and how fast.</summary>
    public float targetPos = -1, targetPosSpeed = 2;

    /// <summary>It waits for the whistle.</summary>
    public bool allowPlayerUse;

    /// <summary>Its row in the table.</summary>
    public int petDefID;

    /// <summary>Seconds between two tricks, as it was when the pet came, and how many have passed.</summary>
    public float modifiedTriggerRate, actionTimer;
    public PetDef? petDef;
    protected Animator? animController;

    protected static PlayerManager Hero => Game.PlayerM;
    protected static PetManager Pets => Game.PetM;
    static float Haste => Game.GetAttrib(E.Attribs.PetActionRate);

    protected override void OnCreate()
    {
        petDef = Pets.GetPetByID(petDefID);
        animController = Find("sprite")?.Get<Animator>();
        animController?.Get<PetAnimController>()?.SetPet(this);
    }

    protected override void OnStart()
    {
        modifiedTriggerRate = GetModifiedTriggerRate();
        allowPlayerUse = Game.KeyItemM.GetKeyItemStatus(KeyItemId.PetWhistle) == KeyItemStatus.On;
    }

    protected override void OnFrame()
    {
        if (!Hero.Controller.Exists() || !Hero.Controller.canPlayerInput) return;
        float passed = Game.Clock.deltaTime, way = targetPos - Transform.Position.Y;
        if (MathF.Abs(way) > near) Transform.Translate(new Vector3(0, MathF.Sign(way) * targetPosSpeed * passed, 0));
        else if (modifiedTriggerRate > 0 && !allowPlayerUse) actionTimer += passed * (1 + Haste);
        animController?.Set("floatSpeed", Hero.Controller.curSpeed);
        if (modifiedTriggerRate >= actionTimer || !HasAction) return;
        PlayAnimAndDoEffect(wasBonus: false);
        actionTimer = 0;
    }

    /// <summary>What it needs for its trick beside time.</summary>
    protected virtual bool HasAction => true;

    public float GetModifiedTriggerRate()
    {
        if (petDef is null || petDef.GetLevel() <= 0) return 0;
        float seconds = petDef.effectTimes[petDef.GetLevel() - 1] * (Haste >= 0 ? 1 - MathF.Min(Haste, mostHaste) : 1);
        foreach (int id in petDef.charmIds)
            if (Pets.GetPetCharmByID(id) is { } charm && charm.GetStatus() == 1) seconds += charm.effectTimeModifier;
        return seconds;
    }

    public float GetActionCooldown() => MathF.Max(GetModifiedTriggerRate() - actionTimer, 0);

    /// <summary>One of its four numbers, with its charms; -1 for a pet that the table doesn't know.</summary>
    public float GetModifiedValue(int valueIndex)
    {
        if (petDef is null)
        {
            Log.Error("Error, no pet def");
            return -1;
        }
        if (valueIndex is < 0 or > 3) Log.Error("Error. That value Index not found. Please check the pet def");
        return Pets.GetPetValue(petDefID, valueIndex);
    }

    /// <summary>Not while it is away, nor while the hero himself may do nothing.</summary>
    public bool CanAct => Object.IsActive && Hero.Controller.canPlayerInput && !Hero.atDailyDungeonHub;

    /// <summary>Begins the trick; its effect comes with the right picture. A bonus brings no further bonus.</summary>
    public void PlayAnimAndDoEffect(bool wasBonus)
    {
        if (Game.Clock.isPaused || !CanAct) return;
        animController?.Trigger("trigAction");
        if (wasBonus || !ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.DoublePetAction))) return;
        StartRoutine(Again());
        Game.UI.hud.ShowEffectText("Double Pet Action!", GameDetails.GetColor(E.Colors.DarkPurple));
    }

    IEnumerator<Wait> Again()
    {
        yield return Wait.Seconds(doubleDelay);
        PlayAnimAndDoEffect(wasBonus: true);
    }

    /// <summary>It learns from what it does.</summary>
    public virtual void DoEffect()
    {
        if (Hero.isAlive && Hero.Controller.canPlayerInput && Game.UI.curPanel == UIManager.Panels.HUD
            && Pets.GetEquippedPetDef() is not null)
            Pets.AddXP(1, -1);
    }

    public virtual void DoAttack() { }

    protected static void ShowEffect(string effect, Vector3 position)
    {
        Game.AddEffectPrefabToDic(effect);
        Game.GetEffect(effect, position, Quaternion.Identity);
    }

    protected static void PlaySound(E.SoundList sound) => Game.SoundM.Play2DSound(sound, 1, 1);
}

/// <summary>Beside the pet's animator: its clips say when the trick takes effect.</summary>
public sealed class PetAnimController : Component
{
    public Pet? pet;

    public void SetPet(Pet pet) => this.pet = pet;

    protected override void OnClipEvent(string call, int value)
    {
        if (call == nameof(DoAction)) DoAction();
        else if (call == nameof(DoAttack)) DoAttack();
    }

    public void DoAction() => pet?.DoEffect();
    public void DoAttack() => pet?.DoAttack();
}
