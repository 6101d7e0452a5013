namespace Tormalyn.Content;

/// <summary>The five companions, and what they send out.</summary>
public static class PetTemplates
{
    const string path = "Prefabs/Pets/";
    const int over = 280;

    /// <summary>A pet's place is the middle of its body, as the hero's.</summary>
    const float feet = -0.45f;

    public static void Register()
    {
        //             row  height   steps   trick
        Add<PetFairy>( 0, -0.4f, 0.4f,  0.5f);
        Add<PetDragon>(1, -0.4f, 0.4f,  0.5f);
        Add<PetBear>(  2, -0.6f, 0.45f, 0.45f);
        Add<PetOwl>(   3, -0.2f, 0.4f,  0.6f);
        // It has to be near enough to scratch.
        Add<PetGhost>( 4, 0.5f,  0.7f,  0.45f, 0.75f);

        Resources.Add(path + "PetActionDragon", () => new("PetActionDragon", tag: "Projectile")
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
                    s.Order = over;
                }),
                With<Animator>(a => a.Clips = [new("Fly", "PetActionDragon", 0.3f) { Loops = true }]),
            },
        });
        Resources.Add(path + "PetActionBear", () => new("PetActionBear", tag: "Magic")
        {
            With<BoxCollider>(c => c.Size = new(1.1f, 1)),
            With<PetActionBear>(claws =>
            {
                claws.duration = 0.6f;
                claws.speed = 8;
            }),
            Picture("PetActionBear", 0.6f, 1),
        });
        Resources.Add(path + "PetActionOwl", () => new("PetActionOwl")
        {
            With<PetAction>(show => show.duration = 0.6f),
            Picture("PetActionOwl", 0.6f, 0.8f),
        });
    }

    static Node Picture(string name, float seconds, float size) => new("picture", scale: size)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = name + "_0";
            s.Order = over;
        }),
        With<EffectLayer>(layer =>
        {
            layer.frames = Sprites.GetFrames(name);
            layer.motion = EffectMotions.FadeAtEnd;
        }),
        With<ReplayOnEnable>(replay => replay.seconds = seconds),
    };

    static void Add<T>(int row, float height, float steps, float trick, float reach = 0) where T : Pet, new() =>
        Resources.Add(path + typeof(T).Name, () => new(typeof(T).Name)
        {
            With<T>(pet =>
            {
                pet.petDefID = row;
                pet.targetPos = height;
            }),
            Each(reach == 0 ? [] : [With<CircleCollider>(c => c.Radius = reach)]),
            new("sprite", at: (0, feet))
            {
                With<SpriteRenderer>(s => s.Sprite = $"pet_{row}_idle_0"),
                With<Animator>(a => a.Clips = Clips($"pet_{row}", steps, trick)),
                With<PetAnimController>(),
                With<SortOnLayer>(s => s.useParentTransform = true),
            },
        });

    /// <summary>The trick works as soon as one sees it begin.</summary>
    static Clip[] Clips(string picture, float steps, float trick) =>
    [
        new("Idle", picture + "_idle", 0.8f) { Loops = true },
        new("Walk", picture + "_walk", steps) { Loops = true, PlaysWhilePositive = "floatSpeed" },
        new("Act", picture + "_act", trick)
        {
            Trigger = "trigAction", RaisesEventsWhenInterrupted = true, Events = [(0.3f, nameof(PetAnimController.DoAction), 0)],
        },
        new("Attack", picture + "_act", trick)
        {
            Trigger = "trigAttack", RaisesEventsWhenInterrupted = true, Events = [(0.3f, nameof(PetAnimController.DoAttack), 0)],
        },
    ];
}
