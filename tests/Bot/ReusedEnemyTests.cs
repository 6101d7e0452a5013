using System.Collections;
using System.Reflection;
using Tormalyn;

namespace Tests.Bot;

/// <summary>The game uses the objects of dead enemies again for new ones, and has to reset their fields.</summary>
public class ReusedEnemyTests : GameTestBase
{
    /// <summary>Fields that may keep their values, because the game sets them before it uses them.</summary>
    static readonly string[] keptFields = ["frozenSecondsLeft", "phaseStartAmount", "phaseEndAmount", "moveThreshold"];

    static readonly FieldInfo[] fields =
    [
        .. typeof(Enemy).GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => field.DeclaringType!.Namespace == nameof(Tormalyn) && !keptFields.Contains(field.Name)),
    ];

    [Fact]
    public void Reused_enemy_has_the_same_values_as_a_new_one()
    {
        HeroSetup.CreateHero(level: 10);
        Game.StartGame(Game.Data.gameModes.gameModeData[0]);
        WaitFor(() => Game.IterateEnemies().Any(enemy => !enemy.IsStationary));
        var enemy = Game.IterateEnemies().First(enemy => !enemy.IsStationary);
        var definition = enemy.definition;
        string[] newValues = SpawnAndRead();

        foreach (var field in fields.Where(field => !field.IsInitOnly))
        {
            if (field.FieldType == typeof(float)) field.SetValue(enemy, 7.5f);
            else if (field.FieldType == typeof(int)) field.SetValue(enemy, 7);
            else if (field.FieldType == typeof(bool)) field.SetValue(enemy, !(bool)field.GetValue(enemy)!);
        }
        Assert.Empty(SpawnAndRead().Except(newValues));

        string[] SpawnAndRead()
        {
            Rng.Seed(1);
            enemy.Init(definition, level: 5);
            return [.. fields.Select(field => $"{field.Name} = {Describe(field.GetValue(enemy))}")];
        }
    }

    /// <summary>Returns a number, a truth value or a list of them as text, and nothing for other objects.</summary>
    static string Describe(object? value) => value switch
    {
        bool or int or float or double or Enum => $"{value}",
        IEnumerable list => string.Join(", ", list.Cast<object?>().Select(Describe)),
        _ => "",
    };
}
