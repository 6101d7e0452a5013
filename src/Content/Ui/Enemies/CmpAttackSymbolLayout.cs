namespace Tormalyn.Content;

/// <summary>The warning symbol above an enemy that is about to attack.</summary>
static class CmpAttackSymbolLayout
{
    public static Node Symbol => new Box("cmpAttackSymbol", size: (100, 100))
    {
        With<CmpAttackSymbol>(),
        // Covers the damage numbers. Both are red, so a white outline makes the symbol stand out.
        new Image("spriteSymbol", "fxAttackSign_2", size: (110, 110), depth: 501,
            setUp: p =>
            {
                p.KeepsAspectRatio = true;
                p.Look = Look.Outline(Color.White, 7);
            }),
    };
}
