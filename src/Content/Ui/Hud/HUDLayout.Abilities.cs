namespace Tormalyn.Content;

static partial class HUDLayout
{
    const int key = 196, face = 162;

    /// Items on the left and spells on the right, each from the floor up.
    static Node[] Abilities =>
    [
        new("containerItems", at: (-aside, floor))
        {
            Each(Enumerable.Range(0, 3).Select(slot => Item("buttonItem" + slot, b => b.itemIndex = slot, hasArrow: slot == 0))),
        },
        new("containerPetAction", at: (-aside, floor + 3 * HUD.buttonStep))
        {
            new Ability<ButtonHUDUsePet>("button", "frame_pet") { Arrow(170, -90) },
        },
        new("containerSpecialItem", at: (-aside, floor + 4 * HUD.buttonStep))
        {
            Item("buttonItem3", b => b.isSpecialItem = true, hasArrow: false),
        },
        new("containerSpells", at: (aside, floor))
        {
            Magic,
            Each(Enumerable.Range(0, 3).Select(Spell)),
        },
        new("containerSkills", at: (aside, floor + 3 * HUD.buttonStep + 130))
        {
            new RoundButton<ButtonHUDSkills>("button", "icon_levelUp", size: 170),
            Arrow(-160, 90),
        },
    ];

    static Node Item(string name, Action<ButtonHUDUseItem> set, bool hasArrow)
    {
        var button = new Ability<ButtonHUDUseItem>(name, "frame_gear", set) { Number("labelQuantity") };
        if (hasArrow) button.Add(Arrow(170, -90));
        return button;
    }

    static Node Spell(int slot)
    {
        var button = new Ability<ButtonHUDUseSpell>("buttonSpell" + slot, "frame_gear_legend", b => b.itemIndex = slot)
        {
            Number("labelCost"),
        };
        if (slot == 0) button.Add(Arrow(-170, 90));
        return button;
    }

    static Node Number(string name) => new Title(name, "", at: (78, -62), size: 54, box: (130, 60), pivot: Pivot.Right);

    static Node Magic => new Box("containerMagic")
    {
        With<UIObject>(),
        new Image("spriteFrame", "bar_frame", size: (212, 62)),
        new Image("spriteMagicFill", "bar_fill_magic", size: (188, 38)) { Lit("spriteMagicFill_flash", (188, 38)) },
        new Icon("spriteMagicIcon", "pickupMana", at: (-92, 4), size: 92)
        {
            new Icon("spriteMagicIcon_flash", "pickupMana", size: 92, alpha: 0) { Do(White) },
            new Title("labelMagic", "", at: (104, -2), size: 44, box: (110, 50)),
        },
    };

    /// Points out what was never used.
    static Node Arrow(float x, float angle) => new Icon("spriteArrow", "guideArrow", at: (x, 0), size: 110, angle: angle)
    {
        With<PositionTween>(t => (t.From, t.To, t.Duration, t.Style) = (new(x, 0, 0), new(x * 0.85f, 0, 0), 0.35f, Style.PingPong)),
    };

    /// A framed icon that goes dark while it cools down, and under mud or ice when the hero does.
    sealed class Ability<T> : Image where T : AbilityButton, new()
    {
        public Ability(string name, string frame, Action<T>? set = null) : base(name, frame, size: (key, key))
        {
            Add(With<TouchArea>());
            Add(With(set));
            Add(new Icon("spriteIcon", "", size: 146));
            Add(new Image("spriteCooldown", "frame_pet_upgrade_fill_white", size: (face, face), color: Shades.Night,
                alpha: 0.45f, set: p => p.Fill = Fill.Up));
            Add(new Image("spriteFlash", "frame_pet_upgrade_fill_white", size: (face, face), alpha: 0));
            Add(new Icon("spriteMudGoop", "overlay_mud", size: key, active: false));
            Add(new Icon("spriteFrozen", "overlay_frost", size: key, active: false));
        }
    }
}
