namespace Tormalyn.Content;

/// A coin that flies out of a box.
static class CmpUIBitLayout
{
    public static Node Coin => new("CmpUIBit")
    {
        With<Layer>(l => l.Depth = Depths.Panel - 5),
        With<CmpUIBit>(),
        new Icon("Renderer", "icon_coin", size: 70),
    };
}
