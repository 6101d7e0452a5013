namespace Tormalyn.Content;

/// The sign over an enemy who is about to strike.
static class CmpAttackSymbolLayout
{
    public static Node Symbol => new Box("cmpAttackSymbol", size: (100, 100))
    {
        With<CmpAttackSymbol>(),
        new Icon("spriteSymbol", "fxAttackSign_2", size: 110),
    };
}
