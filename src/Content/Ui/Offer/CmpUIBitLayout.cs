namespace Tormalyn.Content;

/// <summary>A coin that flies from a bonus box to the gold counter in the HUD.</summary>
static class CmpUIBitLayout
{
    public static Node Coin => new("CmpUIBit")
    {
        With<Layer>(l => l.Depth = LayerDepths.Panel - 5),
        With<CmpUIBit>(),
        new Icon("Renderer", "icon_coin", size: 70),
    };
}
