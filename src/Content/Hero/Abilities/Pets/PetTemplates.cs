/*
 * Registers five pets and the effects that three of them create. The generic Add builds each pet
 * from a behavior on the root and an animated sprite below it, whose clips come from CreateClips.
 * Triggers start the action and attack clips, and events in these clips call PetAnimController at
 * the moment the action should happen. The fireball loops its animation, while the claws and the
 * owl's effect play theirs over a fixed time.
 */
namespace Tormalyn.Content;

/// <summary>Templates for the hero's pets and for the effects of their actions.</summary>
public static class PetTemplates
{
    const string path = "Prefabs/Pets/";

    /// <summary>Sorting order in front of all characters.</summary>
    const int inFront = 280;

    /// <summary>Position of a pet's feet, relative to the center of its body.</summary>
    const float feetY = -0.45f;

    public static void Register()
    {
        // The resource name is that of the type, here "Prefabs/Pets/PetFairy", so renaming a pet
        // class also changes its path. Pets without a colliderRadius get no collider at all.
        Add<PetFairy>(id: 0, y: -0.4f, walkSeconds: 0.4f, actionSeconds: 0.5f);
        Add<PetDragon>(id: 1, y: -0.4f, walkSeconds: 0.4f, actionSeconds: 0.5f);
        Add<PetBear>(id: 2, y: -0.6f, walkSeconds: 0.45f, actionSeconds: 0.45f);
        Add<PetOwl>(id: 3, y: -0.2f, walkSeconds: 0.4f, actionSeconds: 0.6f);
        // The ghost attacks enemies that touch its collider.
        Add<PetGhost>(id: 4, y: 0.5f, walkSeconds: 0.7f, actionSeconds: 0.45f, colliderRadius: 0.75f);

        // Here the names are written out by hand, so a changed node name has to be changed here as
        // well.
        Resources.Add(path + "PetActionDragon", () => DragonFireball);
        Resources.Add(path + "PetActionBear", () => BearClaws);
        Resources.Add(path + "PetActionOwl", () => OwlEffect);
    }

    /// <param name="y">Vertical position of the pet in the world. The hero is near 0.</param>
    static void Add<T>(int id, float y, float walkSeconds, float actionSeconds, float colliderRadius = 0)
        where T : Pet, new() =>
        Resources.Add(path + typeof(T).Name, () => new(typeof(T).Name)
        {
            With<T>(pet =>
            {
                // The same id selects the sprites, such as "pet_0_idle_0" for the fairy, so the
                // number and the sprite names must change together.
                pet.petDefID = id;
                pet.targetPos = y;
            }),
            Each(colliderRadius == 0 ? [] : [With<CircleCollider>(c => c.Radius = colliderRadius)]),
            new("sprite", at: (0, feetY))
            {
                With<SpriteRenderer>(s => s.Sprite = $"pet_{id}_idle_0"),
                With<Animator>(a => a.Clips = CreateClips($"pet_{id}", walkSeconds, actionSeconds)),
                With<PetAnimController>(),
                With<SortOnLayer>(s => s.useParentTransform = true),
            },
        });

    /// <summary>
    /// Act and Attack show the same frames and differ only in their trigger and in the method that
    /// their event calls.
    /// </summary>
    static Clip[] CreateClips(string sprite, float walkSeconds, float actionSeconds)
    {
        // An action takes effect early in its animation, so that the pet seems to react immediately.
        const float eventTime = 0.3f;
        // The event time is a fraction of the clip: with 0.5 s the action happens after 0.15 s,
        // and with the owl's 0.6 s after 0.18 s. Raising events on interruption keeps an action
        // from getting lost when another clip cuts it short.
        return
        [
            new("Idle", sprite + "_idle", 0.8f) { Loops = true },
            new("Walk", sprite + "_walk", walkSeconds) { Loops = true, PlaysWhilePositive = "floatSpeed" },
            new("Act", sprite + "_act", actionSeconds)
            {
                Trigger = "trigAction",
                RaisesEventsWhenInterrupted = true,
                Events = [(eventTime, nameof(PetAnimController.DoAction), 0)],
            },
            new("Attack", sprite + "_act", actionSeconds)
            {
                Trigger = "trigAttack",
                RaisesEventsWhenInterrupted = true,
                Events = [(eventTime, nameof(PetAnimController.DoAttack), 0)],
            },
        ];
    }

    /// <summary>
    /// The fireball has no duration here, unlike the other two effects.
    /// </summary>
    static Node DragonFireball => new("PetActionDragon", tag: "Projectile")
    {
        With<CircleCollider>(c => c.Radius = 0.25f),
        With<Projectile>(p =>
        {
            p.material = E.SpellMaterials.Fire;
            p.sound = E.SoundList.MagicDamage;
        }),
        new("picture")
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "PetActionDragon_0";
                s.Order = inFront;
            }),
            With<Animator>(a => a.Clips = [new("Fly", "PetActionDragon", 0.3f) { Loops = true }]),
        },
    };

    static Node BearClaws => new("PetActionBear", tag: "Magic")
    {
        With<BoxCollider>(c => c.Size = new(1.1f, 1)),
        With<PetActionBear>(claws =>
        {
            // Equal to the length of the animation below. If only one of them changes, the claws
            // and their picture no longer end together.
            claws.duration = 0.6f;
            claws.speed = 8;
        }),
        Animation("PetActionBear", seconds: 0.6f, scale: 1),
    };

    /// <summary>
    /// Without a collider or tag, this effect is only a picture with a duration, which again
    /// matches its animation.
    /// </summary>
    static Node OwlEffect => new("PetActionOwl")
    {
        With<PetAction>(action => action.duration = 0.6f),
        Animation("PetActionOwl", seconds: 0.6f, scale: 0.8f),
    };

    /// <summary>
    /// Plays the frames once over the given seconds and fades out at the end. ReplayOnEnable starts
    /// it again whenever the object is enabled.
    /// </summary>
    static Node Animation(string name, float seconds, float scale) => new("picture", scale: scale)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = name + "_0";
            s.Order = inFront;
        }),
        With<EffectLayer>(layer =>
        {
            layer.frames = Sprites.GetFrames(name);
            layer.motion = EffectMotions.FadeAtEnd;
        }),
        With<ReplayOnEnable>(replay => replay.seconds = seconds),
    };
}
