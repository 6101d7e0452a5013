namespace Tormalyn.Content;

/// <summary>What a VIP has, in the shop and in the popup that tells of it.</summary>
static class Privileges
{
    static readonly (string Icon, string Text)[] privileges =
    [
        ("icon_coin", "Up to five times the gold per kill"),
        ("icon_epicCoin", "Twice the Dozu Voded in Hero Mode"),
        ("Bonus_XP_Icon", "Up to three times the experience"),
        ("lootChest_1_Icon", "Chests open twice as fast"),
        ("lootChest_vip_Icon", "A VIP chest every day"),
    ];

    public static Node Rows(int top) => Node.Each(privileges.Select((row, i) => Privilege(row.Icon, row.Text, top - i * 164)));

    /// <summary>For whom they are, and for how long.</summary>
    public static Node Terms(int at) => new BodyText("labelTerms", "For all your heroes, forever", at: (0, at), size: 52, box: (1200, 70));

    static Node Privilege(string icon, string text, int y) => new Row("privilege", at: (0, y), size: (1240, 148))
    {
        new Icon("spriteIcon", icon, at: (-530, 0), size: 112),
        new BodyText("label", text, at: (-440, 0), size: 58, box: (1030, 80), pivot: Pivot.Left),
    };
}
