namespace Tormalyn;

/// <summary>A visual effect of a pet's action, which moves up the screen and then returns to its pool.</summary>
public class PetAction : Component
{
    public float duration = 0.5f, speed;
    float secondsLeft;

    public static void Spawn(string name, Vector3 position)
    {
        Game.AddGenericPrefabToDic<PetAction>("Prefabs/Pets/", name);
        Game.GetGeneric<PetAction>(name, position, Quaternion.Identity);
    }

    protected override void OnEnable() => secondsLeft = duration;

    protected override void OnFrame()
    {
        float deltaTime = Game.Clock.deltaTime;
        Transform.Translate(new Vector3(0, speed * deltaTime, 0));
        secondsLeft -= deltaTime;
        if (secondsLeft <= 0) Game.GenericDead(this, Object.Name);
    }
}

/// <summary>
/// The claws of the bear pet, which damage each enemy in their way once. They are larger if the bear has a higher level.
/// </summary>
public sealed class PetActionBear : PetAction
{
    /// <summary>The indexes of the damage and the size in the bear's values.</summary>
    public const int DamageIndex = 2, SizeIndex = 3;

    readonly HitTargets hitTargets = new();

    protected override void OnEnable()
    {
        base.OnEnable();
        hitTargets.Clear();
        float size = Game.PetM.GetPetValue(PetId.Bear, SizeIndex);
        Transform.LocalScale = new Vector3(size, size, 1);
    }

    protected override void OnEnter(Collider other)
    {
        if (!hitTargets.TryAdd(other)) return;

        float damage = Game.PetM.GetPetValue(PetId.Bear, DamageIndex);
        AttackUtils.DamageEnemy(other, damage, DamageType.TrueDamage);
    }
}
