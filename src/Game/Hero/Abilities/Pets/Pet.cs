namespace Tormalyn;

/// <summary>
/// The pet that accompanies the hero during a run. It performs its action at regular intervals, or when the player
/// calls it.
/// </summary>
public abstract class Pet : Component
{
    const float arrivalDistance = 0.1f, doubleActionDelay = 0.25f;

    /// <summary>The largest possible reduction of the time between actions, as a fraction.</summary>
    const float maxHaste = 0.95f;

    /// <summary>The height on the screen that the pet walks to, and its speed in units per second.</summary>
    public float targetPos = -1, targetPosSpeed = 2;

    /// <summary>If true, the pet acts only when the player calls it with the Pet Whistle.</summary>
    public bool allowPlayerUse;

    /// <summary>The id of the pet's row in <see cref="PetData"/>.</summary>
    public int petDefID;

    /// <summary>
    /// The time between actions, calculated once when the pet appears, and the time since the last action, in seconds.
    /// </summary>
    public float modifiedTriggerRate, actionTimer;
    public PetDef? petDef;
    protected Animator? animController;

    /// <summary>False while the pet is hidden, and while the player can't control the hero.</summary>
    public bool CanAct => Object.IsActive && Hero.Controller.canPlayerInput && !Hero.atDailyDungeonHub;

    protected static PlayerManager Hero => Game.PlayerM;
    protected static PetManager Pets => Game.PetM;

    /// <summary>False if the pet has no action at its current level.</summary>
    protected virtual bool HasAction => true;

    static float Haste => Game.GetAttrib(E.Attribs.PetActionRate);

    /// <summary>Returns the time between actions in seconds, or 0 if the hero doesn't own the pet.</summary>
    public float GetModifiedTriggerRate()
    {
        if (petDef is null || petDef.GetLevel() <= 0) return 0;

        float hasteFactor = Haste >= 0 ? 1 - MathF.Min(Haste, maxHaste) : 1;
        float seconds = petDef.effectTimes[petDef.GetLevel() - 1] * hasteFactor;
        foreach (int id in petDef.charmIds)
        {
            if (Pets.GetPetCharmByID(id) is { } charm && charm.GetStatus() == 1) seconds += charm.effectTimeModifier;
        }

        return seconds;
    }

    /// <summary>Returns the time until the next action in seconds.</summary>
    public float GetActionCooldown() => MathF.Max(GetModifiedTriggerRate() - actionTimer, 0);

    /// <summary>
    /// Returns one of the pet's four values, including the bonuses of its charms, or -1 if the pet has no data.
    /// </summary>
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

    /// <summary>
    /// Starts the animation of the pet's action, which then triggers <see cref="DoEffect"/>. By chance, the pet acts a
    /// second time.
    /// </summary>
    /// <param name="wasBonus">True if this already is the second action. There is no third one.</param>
    public void PlayAnimAndDoEffect(bool wasBonus)
    {
        if (Game.Clock.isPaused || !CanAct) return;

        animController?.Trigger("trigAction");
        if (wasBonus || !ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.DoublePetAction))) return;

        StartRoutine(ActAgain());
        Game.UI.hud.ShowEffectText("Double Pet Action!", GameDetails.GetColor(E.Colors.DarkPurple));
    }

    /// <summary>
    /// Performs the pet's action. The base method only gives the pet one point of experience for this.
    /// </summary>
    public virtual void DoEffect()
    {
        bool isRunActive = Hero.isAlive && Hero.Controller.canPlayerInput && Game.UI.curPanel == UIManager.Panels.HUD;
        if (isRunActive && Pets.GetEquippedPetDef() is not null) Pets.AddXP(1, -1);
    }

    /// <summary>Called by an event in the pet's attack animation, if it has one.</summary>
    public virtual void DoAttack() { }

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

        float deltaTime = Game.Clock.deltaTime;
        float distance = targetPos - Transform.Position.Y;
        if (MathF.Abs(distance) > arrivalDistance)
        {
            Transform.Translate(new Vector3(0, MathF.Sign(distance) * targetPosSpeed * deltaTime, 0));
        }
        else if (modifiedTriggerRate > 0 && !allowPlayerUse)
        {
            actionTimer += deltaTime * (1 + Haste);
        }

        animController?.Set("floatSpeed", Hero.Controller.curSpeed);

        bool isActionDue = actionTimer > modifiedTriggerRate;
        if (!isActionDue || !HasAction) return;

        PlayAnimAndDoEffect(wasBonus: false);
        actionTimer = 0;
    }

    protected static void ShowEffect(string effect, Vector3 position)
    {
        Game.AddEffectPrefabToDic(effect);
        Game.GetEffect(effect, position, Quaternion.Identity);
    }

    protected static void PlaySound(E.SoundList sound) => Game.SoundM.Play2DSound(sound);

    IEnumerator<Wait> ActAgain()
    {
        yield return Wait.Seconds(doubleActionDelay);
        PlayAnimAndDoEffect(wasBonus: true);
    }
}

/// <summary>Passes events in a pet's animation on to the pet. Has to be on the same object as the animator.</summary>
public sealed class PetAnimController : Component
{
    public Pet? pet;

    public void SetPet(Pet pet) => this.pet = pet;
    public void DoAction() => pet?.DoEffect();
    public void DoAttack() => pet?.DoAttack();

    protected override void OnClipEvent(string call, int value)
    {
        if (call == nameof(DoAction)) DoAction();
        else if (call == nameof(DoAttack)) DoAttack();
    }
}
