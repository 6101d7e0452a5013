namespace Tormalyn.Content;

/// The sign over an enemy who is about to strike.
static class CmpAttackSymbolLayout
{
    public static Node Symbol => new Box("cmpAttackSymbol", size: (100, 100))
    {
        With<CmpAttackSymbol>(),
        // Above the numbers, and with a light line around it: they are red too.
        new Image("spriteSymbol", "fxAttackSign_2", size: (110, 110), depth: 501,
            set: p => (p.KeepsShape, p.Look) = (true, Look.Outline(Color.White, 7))),
    };
}
