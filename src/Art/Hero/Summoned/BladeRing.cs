using static Art.Icons;
using static Art.Ink.Figure;

namespace Art;

/// <summary>The blades that circle the hero after he has cast the spell Blade Ring.</summary>
static class BladeRing
{
    public static IEnumerable<Sprite> All => Enumerable.Range(0, 4).Select(frame =>
        new Sprite($"Spell_7_{frame}", Outlined(CreateBlades(frame * 18))) { Sheet = "summoned" });

    static Figure CreateBlades(float startDegrees)
    {
        var blade = Grip(red) + Short(steel) + Disc(gold).Scale(0.7f);
        return blade.At(0, -112, 1.05f).RepeatAround(5, startDegrees);
    }
}
