/*
 * Builds the ability buttons at the sides of the HUD, which Panel adds as a group. Abilities
 * places the containers, ItemButton and SpellButton fill them, and both rely on AbilityButtonImage
 * for the parts that these buttons share. Small helpers add the numbers, the mana bar and the hint
 * arrows. Child order matters throughout, because later children are drawn in front of earlier
 * ones.
 */
namespace Tormalyn.Content;

static partial class HUDLayout
{
    const int buttonSize = 196;
    /// <summary>
    /// Leaves a rim of 17 units around the face: (196 - 162) / 2.
    /// </summary>
    const int buttonFaceSize = 162;

    /// <summary>
    /// The ability buttons, from bottom to top: items and the pet on the left, spells and skills on the right.
    /// </summary>
    static Node[] Abilities =>
    [
        new("containerItems", at: (-abilityX, lowestAbilityY))
        {
            // The lambda's slot is a new variable for each button, so the setup of one button
            // keeps its own index. The pet's container starts three spacings higher, which leaves
            // room for slots 0 to 2.
            Each(Enumerable.Range(0, 3).Select(slot =>
                ItemButton("buttonItem" + slot, button => button.itemIndex = slot, hasArrow: slot == 0))),
        },
        new("containerPetAction", at: (-abilityX, lowestAbilityY + 3 * HUD.buttonSpacing))
        {
            new AbilityButtonImage<ButtonHUDUsePet>("button", "frame_pet") { HintArrow(x: 170, angle: -90) },
        },
        new("containerSpecialItem", at: (-abilityX, lowestAbilityY + 4 * HUD.buttonSpacing))
        {
            ItemButton("buttonItem3", button => button.isSpecialItem = true, hasArrow: false),
        },
        new("containerSpells", at: (abilityX, lowestAbilityY))
        {
            ManaBar,
            Each(Enumerable.Range(0, 3).Select(SpellButton)),
        },
        new("containerSkills", at: (abilityX, lowestAbilityY + 3 * HUD.buttonSpacing + 130))
        {
            new RoundButton<ButtonHUDSkills>("button", "icon_levelUp", size: 170),
            HintArrow(x: -160, angle: 90),
        },
    ];

    /// <summary>
    /// The caller's setUp tells the button what it uses: an index for the three normal slots, or
    /// the special item flag for buttonItem3.
    /// </summary>
    static Node ItemButton(string name, Action<ButtonHUDUseItem> setUp, bool hasArrow)
    {
        // The number is added after the constructor has added its own children, so it stays
        // readable in front of the cooldown, mud and ice.
        var button = new AbilityButtonImage<ButtonHUDUseItem>(name, "frame_gear", setUp) { SmallNumber("labelQuantity") };
        if (hasArrow) button.Add(HintArrow(x: 170, angle: -90));
        return button;
    }

    /// <summary>
    /// Mirrors ItemButton for the right side: the arrow of slot 0 sits to the left of the button,
    /// toward the center of the screen.
    /// </summary>
    static Node SpellButton(int slot)
    {
        var button = new AbilityButtonImage<ButtonHUDUseSpell>("buttonSpell" + slot, "frame_gear_legend",
            setUp: spellButton => spellButton.itemIndex = slot) { SmallNumber("labelCost") };
        if (slot == 0) button.Add(HintArrow(x: -170, angle: 90));
        return button;
    }

    /// <summary>
    /// The right pivot keeps the last digit in place, so a longer number grows to the left, into
    /// the button.
    /// </summary>
    static Node SmallNumber(string name) =>
        new Title(name, "", at: (78, -62), size: 54, box: (130, 60), pivot: Pivot.Right);

    /// <summary>
    /// The fill is 12 units smaller than the frame on each side, and its flash has the same size so
    /// that it covers the fill exactly. The amount is a child of the icon: its x of 104 from the
    /// icon at -92 puts it at 12, near the middle of the bar.
    /// </summary>
    static Node ManaBar => new Box("containerMagic")
    {
        With<UIObject>(),
        new Image("spriteFrame", "bar_frame", size: (212, 62)),
        new Image("spriteMagicFill", "bar_fill_magic", size: (188, 38)) { FlashOverlay("spriteMagicFill_flash", (188, 38)) },
        new Icon("spriteMagicIcon", "pickupMana", at: (-92, 4), size: 92)
        {
            new Icon("spriteMagicIcon_flash", "pickupMana", size: 92, alpha: 0) { Do(MakeWhite) },
            new Title("labelMagic", "", at: (104, -2), size: 44, box: (110, 50)),
        },
    };

    /// <summary>An arrow that points at a button until the player has used the button.</summary>
    static Node HintArrow(float x, float angle) =>
        new Icon("spriteArrow", "guideArrow", at: (x, 0), size: 110, angle: angle)
        {
            With<PositionTween>(t =>
            {
                t.From = new(x, 0, 0);
                // Scaling x moves the arrow toward the button on either side: 170 goes to 144.5,
                // and -170 to -144.5.
                t.To = new(x * 0.85f, 0, 0);
                t.Duration = 0.35f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        };

    /// <summary>
    /// A button for an item, a spell or the pet. Shows the cooldown, and can be covered by mud or ice.
    /// </summary>
    sealed class AbilityButtonImage<T> : Image where T : AbilityButton, new()
    {
        public AbilityButtonImage(string name, string frame, Action<T>? setUp = null)
            : base(name, frame, size: (buttonSize, buttonSize))
        {
            const string faceSprite = "frame_pet_upgrade_fill_white";
            (int, int) faceSize = (buttonFaceSize, buttonFaceSize);

            // Children are added from back to front: icon, cooldown shade, flash, then mud and
            // ice, which hide the rest. The flash starts transparent, while mud and ice start
            // inactive.
            Add(With<TouchArea>());
            Add(With(setUp));
            Add(new Icon("spriteIcon", "", size: 146));
            Add(new Image("spriteCooldown", faceSprite, size: faceSize, color: UiColors.DarkPurple, alpha: 0.45f,
                setUp: p => p.Fill = Fill.Up));
            Add(new Image("spriteFlash", faceSprite, size: faceSize, alpha: 0));
            Add(new Icon("spriteMudGoop", "overlay_mud", size: buttonSize, active: false));
            Add(new Icon("spriteFrozen", "overlay_frost", size: buttonSize, active: false));
        }
    }
}
