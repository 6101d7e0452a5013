namespace Tormalyn.Content;

/// <summary>The list of VIP privileges, which is shown in the premium shop and in the VIP popup.</summary>
static class Privileges
{
    static readonly (string Icon, string Text)[] rows =
    [
        ("icon_coin", "Up to five times the gold per kill"),
        ("icon_epicCoin", "Twice the Dozu Voded in Hero Mode"),
        ("Bonus_XP_Icon", "Up to three times the experience"),
        ("lootChest_1_Icon", "Chests open twice as fast"),
        ("lootChest_vip_Icon", "A VIP chest every day"),
    ];

    public static Node Rows(int firstRowY) =>
        Node.Each(rows.Select((row, i) => PrivilegeRow(row.Icon, row.Text, firstRowY - i * 164)));

    /// <summary>A line that says for whom the membership is valid, and for how long.</summary>
    public static Node Terms(int y) =>
        new BodyText("labelTerms", "For all your heroes, forever", at: (0, y), size: 52, box: (1200, 70));

    static Node PrivilegeRow(string icon, string text, int y) => new Row("privilege", at: (0, y), size: (1240, 148))
    {
        new Icon("spriteIcon", icon, at: (-530, 0), size: 112),
        new BodyText("label", text, at: (-440, 0), size: 58, box: (1030, 80), pivot: Pivot.Left),
    };
}
