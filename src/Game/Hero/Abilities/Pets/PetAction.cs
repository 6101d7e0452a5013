namespace Tormalyn;

/// <summary>What a pet sends out. It flies up the road for a moment and goes back into its pool.</summary>
public class PetAction : Component
{
    public float duration = 0.5f, speed;
    float timeLeft;

    public static void Spawn(string name, Vector3 position)
    {
        Game.AddGenericPrefabToDic<PetAction>("Prefabs/Pets/", name);
        Game.GetGeneric<PetAction>(name, position, Quaternion.Identity);
    }

    protected override void OnEnable() => timeLeft = duration;

    protected override void OnFrame()
    {
        float passed = Game.Clock.deltaTime;
        Transform.Translate(new Vector3(0, speed * passed, 0));
        if ((timeLeft -= passed) <= 0) Game.GenericDead(this, Object.Name);
    }
}

/// <summary>Claws that hurt whom they meet. The better the bear, the larger they are.</summary>
public sealed class PetActionBear : PetAction
{
    readonly HitTargets touched = new();

    protected override void OnEnable()
    {
        base.OnEnable();
        touched.Clear();
        float size = Game.PetM.GetPetValue(PetId.Bear, 3);
        Transform.LocalScale = new Vector3(size, size, 1);
    }

    protected override void OnEnter(Collider other)
    {
        if (touched.TryAdd(other)) AttackUtils.DamageEnemy(other, Game.PetM.GetPetValue(PetId.Bear, 2), DamageType.TrueDamage);
    }
}
