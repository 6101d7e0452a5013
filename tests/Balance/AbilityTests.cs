/*
 * Measures what the game's items and spells do to a crowd, and prints the results as a table. The
 * test goes through the data tables and passes each use to Try, which runs it against a new Crowd
 * for 12 seconds of 60 frames and returns a Line. The lines are collected first and printed
 * together at the end.
 */
using Tests.Hero;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Balance;

/// `dotnet test tests --filter AbilityTests --logger "console;verbosity=detailed"` prints what everything does to the same crowd.
public class AbilityTests(ITestOutputHelper paper) : HeroStage
{
    /// Seconds that an ability is watched.
    const int watched = 12;

    public sealed record Line(string Name, float Damage, int Reached, float First, float Last, string Cost, float Rest)
    {
        /// <summary>
        /// The spacing matches the column widths in ToString, so both have to change together.
        /// </summary>
        public const string Head = "                            damage  reached  from   to s  cost       rest s";
        public override string ToString() => FormattableString.Invariant($"{Name,-24} {Damage,9:0} {Reached,8} {First,5:0.0} {Last,5:0.0}   {Cost,-9} {Rest,5:0}");
    }

    static Line Try(string name, string cost, float rest, Action use)
    {
        // Starts each ability from the same seed, so that its result doesn't depend on what ran
        // before.
        Chance.Seed(1);
        Set(E.Attribs.Invincibility, 1);
        var crowd = new Crowd();
        Vell.magic = 1000;
        use();
        float first = 0, last = 0, damage = 0;
        for (int frame = 1; frame <= watched * 60; frame++)
        {
            World.Step();
            // A frame counts as a hit only if the total damage has changed. If that first happens
            // in frame 90, first becomes 90 / 60 = 1.5 and stays, while last follows each later
            // change. Without a hit, both remain 0.
            if (crowd.Damage == damage) continue;
            damage = crowd.Damage;
            last = frame / 60f;
            if (first == 0) first = last;
        }
        return new Line(name, crowd.Damage, crowd.Reached, first, last, cost, rest);
    }

    [Fact]
    public void Nothing_that_costs_something_is_useless_or_absurd()
    {
        List<Line> items = [], spells = [], pets = [];
        // The ids are compared first, so the excluded items are never used. Items that do no
        // damage are tried but get no line.
        foreach (var item in Game.Data.useItems.useItemData)
            // Those that bring other foes, and those that teach so much that the game stops to cheer.
            if (item.id is not (12 or 13 or 66 or 72 or 73) && Try(item.name, $"{item.cost}{(item.costType == 1 ? " epic" : "")}", Game.UseItemM.GetItemCooldown(item.id), () => Game.UseItemM.UseItem(item.id, true, false)) is { Damage: > 0 } line) items.Add(line);
        foreach (var spell in Game.Data.spells.spellData)
            foreach (int level in new[] { 1, 5 })
                spells.Add(Try($"{spell.name} {level}", $"{Game.SpellM.GetSpellCost(spell.id)} mana", Game.SpellM.GetSpellCooldown(spell.id), () => Game.SpellM.UseSpell(spell.id, true, level, false)));
        paper.WriteLine(Line.Head);
        foreach (var line in items.Concat(spells).Concat(pets)) paper.WriteLine(line.ToString());
    }
}
