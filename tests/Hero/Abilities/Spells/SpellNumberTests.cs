#pragma warning disable format // Keep the columns of the table.
using System.Text.RegularExpressions;
using Tormalyn;
using static Tests.Hero.SpellNumberTests.Quantity;

namespace Tests.Hero;

/// <summary>
/// Casts each spell at several levels and measures everything that changes in the run. The numbers in the spell's row
/// of the data table must be among the measured ones.
/// </summary>
public class SpellNumberTests : SpellTestBase
{
    /// <summary>What can be measured while a spell lasts. Intervals and durations are in seconds.</summary>
    internal enum Quantity
    {
        Hit, HitInterval, Size, Duration, BuffDuration, Count, AttributeChange, Ailment, AilmentDuration, HealthChange,
        ManaChange, CooldownChange,
    }

    const int maxCastSeconds = 16, framesPerSeed = 10_000;

    /// <summary>Some numbers depend on luck, so a spell is cast again with other random numbers if necessary.</summary>
    const int maxSeeds = 30;

    /// <summary>The number of seconds by which an animation at the end can prolong a spell.</summary>
    const float maxEndingSeconds = 0.75f;

    static readonly int[] levels = [1, 3, 5];

    /// <summary>
    /// Words in the description of a spell's next level, and the quantities that can grow to keep this promise.
    /// </summary>
    static readonly (string Words, Quantity[] Quantities)[] promises =
    [
        ("damage|dmg",              [Hit, AttributeChange]),
        ("duration|dur",            [Duration, BuffDuration]),
        ("size",                    [Size]),
        ("count|missiles|orbs",     [Count]),
        ("defense|speed|dodge",     [AttributeChange]),
        ("slow",                    [Ailment]),
        ("hp|health",               [HealthChange]),
        ("mp",                      [ManaChange]),
        ("cooldown",                [CooldownChange]),
    ];

    [Fact, Trait("Speed", "Slow")]
    public void Every_number_of_a_spell_can_be_measured_when_the_hero_casts_it()
    {
        List<string> problems = [];
        foreach (var spell in Game.Data.spells.spellData)
        {
            var unconfirmed = FindUnconfirmedNumbers(spell);
            if (unconfirmed.Count > 0) problems.Add($"{spell.name} ({string.Join(", ", unconfirmed)})");
        }

        Assert.True(problems.Count == 0, $"Spells don't do what their data promises: {string.Join("; ", problems)}. "
            + $"If a spell is new and works, let {nameof(SpellObserver)} measure its effect. "
            + $"If a word stands for another effect than usual, add this effect to '{nameof(promises)}'.");
    }

    /// <summary>
    /// Returns the names of the values that have no measurable effect, and the promised improvements that don't happen.
    /// </summary>
    static HashSet<string> FindUnconfirmedNumbers(SpellDef spell)
    {
        float[]?[] rows = [spell.value1, spell.value2, spell.value3, spell.value4, spell.value5];
        var growingRows = rows.Select((row, i) => (Name: $"value{i + 1}", Row: row!))
            .Where(entry => entry.Row is { Length: > 0 } row && row[levels[0]] != row[levels[^1]])
            .ToArray();
        var promisedWords = promises.Select(promise => promise.Words)
            .Where(words => Regex.IsMatch(spell.nextText, $@"\b({words})\b", RegexOptions.IgnoreCase));
        HashSet<string> unconfirmed = [.. growingRows.Select(entry => entry.Name), .. promisedWords];

        var measured = Array.ConvertAll(levels, _ => new HashSet<(Quantity, float)>());
        for (int seed = 0; seed < maxSeeds && unconfirmed.Count > 0; seed++)
        {
            for (int i = 0; i < levels.Length; i++) Cast(spell.id, levels[i], seed, measured[i]);
            foreach (var (name, row) in growingRows)
            {
                var quantities = Enum.GetValues<Quantity>().ToHashSet();
                quantities.RemoveWhere(quantity => !IsMeasured(quantity, row, measured));
                foreach (var promise in promises)
                {
                    if (quantities.Overlaps(promise.Quantities)) unconfirmed.Remove(promise.Words);
                }

                if (quantities.Count > 0) unconfirmed.Remove(name);
                else if (unconfirmed.Contains(name) && IncreasesDamage(spell.id, row, seed)) unconfirmed.Remove(name);
            }
        }

        return unconfirmed;
    }

    /// <summary>Returns true if each level's value was measured when the hero cast the spell at this level.</summary>
    static bool IsMeasured(Quantity quantity, float[] row, HashSet<(Quantity Quantity, float Value)>[] measured)
    {
        for (int i = 0; i < levels.Length; i++)
        {
            float expected = MathF.Abs(row[levels[i]]);
            var values = measured[i].Where(entry => entry.Quantity == quantity).Select(entry => MathF.Abs(entry.Value));
            if (!values.Any(value => IsEqual(value, expected))) return false;
        }

        return true;

        bool IsEqual(float value, float expected) => quantity switch
        {
            Duration => value > expected - 0.03f && value < expected + maxEndingSeconds,
            BuffDuration or HitInterval => MathF.Abs(value - expected) < 0.03f,
            _ => MathF.Abs(value - expected) < 0.01f * expected,
        };
    }

    /// <summary>
    /// Returns true if a spell does more damage with a much better value. This confirms chances and other values that
    /// can't be measured directly.
    /// </summary>
    static bool IncreasesDamage(int spellId, float[] row, int seed)
    {
        int level = levels[0];
        float value = row[level];
        float normalDamage = Cast(spellId, level, seed, []);
        row[level] = row[^1] > value ? 60 * value : row[^1];
        float damage = Cast(spellId, level, seed, []);
        row[level] = value;
        return damage > normalDamage;
    }

    /// <summary>Casts a spell, adds every change to the measured values, and returns the total damage.</summary>
    static float Cast(int spellId, int level, int seed, HashSet<(Quantity, float)> measured)
    {
        Game.KillAllEnemies(reward: false, includeStatic: true, includeBosses: true);
        RunSeconds(0.5f);
        Controller.IsStopped = true;
        SetAttrib(E.Attribs.Damage, 1000);
        SetAttrib(E.Attribs.HPRegen, 0);
        Vell.stamina = 300;
        Vell.magic = 100;
        Vell.itemCooldowns[0] = 100;

        // Some projectiles only damage their target, and other enemies can stop them. So there is sometimes only one.
        Vector2[] positions = seed % 2 == 0
            ? [new(0, 1.4f), new(-1.5f, 2.4f), new(1.5f, 3.4f), new(0, 5), new(-1, 6), new(1, 6)]
            : [new(1.5f, 4 + seed % 12 / 4f)];
        var enemies = Array.ConvertAll(positions, position => SpawnStationaryGoblin(position.X, position.Y));
        RunFrames(2);

        var observer = new SpellObserver(measured, enemies);
        for (int frame = 0; frame < maxCastSeconds * 60 && !observer.HasSpellEnded; frame++)
        {
            Rng.Seed(seed * framesPerSeed + frame);
            if (frame == 0) CastSpell(spellId, level);
            else World.Step();
            observer.Update(frame);
        }

        observer.AddCounts();
        return enemies.Sum(enemy => enemyHealth - enemy.hp);
    }

    /// <summary>Measures everything that changes while a spell lasts.</summary>
    sealed class SpellObserver(HashSet<(Quantity, float)> measured, Enemy[] enemies)
    {
        readonly HashSet<SceneObject> otherObjects = [.. FindActiveObjects()];
        readonly Dictionary<SceneObject, int> startFrames = [];
        readonly List<string> createdObjects = [];
        readonly float[] normalAttribs = GetAllAttribs();
        float[] attribs = GetAllAttribs();
        readonly float[] enemyHealths = Array.ConvertAll(enemies, enemy => enemy.hp);
        float health = Vell.stamina, mana = Vell.magic, cooldown = Vell.itemCooldowns[0];
        int lastHitFrame;

        /// <summary>
        /// True if the spell has started battle effects. The duration of its own object then doesn't matter.
        /// </summary>
        bool hasSummoned;

        public bool HasSpellEnded { get; private set; }

        public void Update(int frame)
        {
            MeasureHero(frame);
            MeasureEnemies(frame);
            MeasureObjects(frame);
            HasSpellEnded = frame > 60 && startFrames.Count == 0 && Vell.curStatusEffects.Count == 0;
        }

        /// <summary>Call this at the end, when the spell has created all its objects.</summary>
        public void AddCounts() => measured.UnionWith(
            createdObjects.CountBy(name => name).Select(entry => (Count, (float)entry.Value)));

        void MeasureHero(int frame)
        {
            measured.Add((HealthChange, Vell.stamina - health));
            measured.Add((ManaChange, Vell.magic - mana));
            measured.Add((CooldownChange, Vell.itemCooldowns[0] - cooldown));
            health = Vell.stamina;
            mana = Vell.magic;
            cooldown = Vell.itemCooldowns[0];

            float[] newAttribs = GetAllAttribs();
            for (int i = 0; i < attribs.Length; i++)
            {
                if (newAttribs[i] == attribs[i]) continue;

                measured.Add((AttributeChange, newAttribs[i] - attribs[i]));
                if (attribs[i] != 0) measured.Add((AttributeChange, newAttribs[i] / attribs[i] - 1));
                if (newAttribs[i] == normalAttribs[i]) measured.Add((BuffDuration, frame / 60f));
            }

            attribs = newAttribs;
        }

        void MeasureEnemies(int frame)
        {
            for (int i = 0; i < enemies.Length; i++)
            {
                foreach (var ailment in enemies[i].curStatusEffects)
                {
                    measured.Add((Ailment, ailment.values[0]));
                    measured.Add((AilmentDuration, ailment.duration));
                }

                if (enemies[i].hp == enemyHealths[i]) continue;

                measured.Add((Hit, enemyHealths[i] - enemies[i].hp));
                measured.Add((HitInterval, (frame - lastHitFrame) / 60f));
                enemyHealths[i] = enemies[i].hp;
                lastHitFrame = frame;
            }
        }

        void MeasureObjects(int frame)
        {
            var activeObjects = FindActiveObjects().Except(otherObjects).ToHashSet();
            foreach (var newObject in activeObjects.Where(active => startFrames.TryAdd(active, frame)))
            {
                createdObjects.Add(newObject.Name);
                MeasureSizes(newObject.Transform);
            }

            hasSummoned |= Game.BattleEffectM.parent.Children.Any(effect => effect.Object.IsActive);
            foreach (var endedObject in startFrames.Keys.Except(activeObjects).ToArray())
            {
                bool isUnusedSpell = hasSummoned && endedObject.Get<Spell>() is not null;
                if (!isUnusedSpell) measured.Add((Duration, (frame - startFrames[endedObject]) / 60f));
                startFrames.Remove(endedObject);
            }
        }

        void MeasureSizes(Transform transform)
        {
            measured.Add((Size, transform.LocalScale.X));
            foreach (var child in transform.Children) MeasureSizes(child);
        }

        static IEnumerable<SceneObject> FindActiveObjects()
        {
            Transform[] parents =
            [
                Game.SpellM.Transform, Game.BattleEffectM.parent, Game.projectilePoolT, Game.GenericsParent.Transform,
                Controller.Transform,
            ];
            var children = parents.SelectMany(parent => parent.Children).Select(child => child.Object);
            return children.Where(child => child.IsActive);
        }
    }
}
