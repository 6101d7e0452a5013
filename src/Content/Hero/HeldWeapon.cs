using System.Globalization;

namespace Tormalyn.Content;

/// <summary>
/// Shows the hero's weapon in his hand. For each frame of the hero's animations, a table says where his hand is, at
/// which angle he holds the weapon, and which of its sprites is visible.
/// </summary>
public sealed class HeldWeapon : Component
{
    /// <param name="WeaponSprite">Number of the weapon's sprite, or '^' if the weapon isn't visible.</param>
    readonly record struct Grip(Vector2 Position, float Angle, char WeaponSprite);

    const char normalSprite = '0', chargedSprite = '3', noSprite = '^';
    static readonly Grip emptyHand = new(default, 0, noSprite);

    readonly Dictionary<Sprite, Grip> gripsBySprite = [];
    readonly Dictionary<string, Grip> gripsByName = [];
    readonly Sprite[] weaponSprites = new Sprite[4];
    SpriteRenderer weaponRenderer, heroRenderer;
    PlayerAnimation heroAnimation;
    GearDef? weapon;

    protected override void OnCreate()
    {
        weaponRenderer = Get<SpriteRenderer>()!;
        heroRenderer = Transform.Parent!.Object.Get<SpriteRenderer>()!;
        heroAnimation = heroRenderer.Get<PlayerAnimation>()!;

        string table = Resources.Load<string>("Grips") ?? "";
        var rows = table.Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1);
        foreach (string row in rows) AddGrip(row.Split(' '));
    }

    /// <summary>Adds a row of the table: frame name, x, y, angle and sprite number.</summary>
    void AddGrip(string[] values)
    {
        // The table counts y downward and angles clockwise, unlike the game.
        var position = new Vector2(ParseFloat(1), -ParseFloat(2)) / Sprite.PixelsPerUnit;
        gripsByName[values[0]] = new Grip(position, -ParseFloat(3), values[4][0]);

        float ParseFloat(int column) => float.Parse(values[column], CultureInfo.InvariantCulture);
    }

    protected override void OnLateFrame()
    {
        // At the archery range, the hero holds a bow instead.
        bool isAtArcheryRange = Game.UI.curPanel == UIManager.Panels.Minigame;
        SetWeapon(isAtArcheryRange ? null : heroAnimation.shownPlayer?.curGear[(int)E.GearTypes.Weapon]);

        var grip = weapon is not null && heroRenderer.Sprite is { } frame ? GetGrip(frame) : emptyHand;
        weaponRenderer.Enabled = grip.WeaponSprite != noSprite;
        if (!weaponRenderer.Enabled) return;

        bool isCharging = Game.PlayerM.Controller is { isCharging: true } hero && hero.playerAnimation == heroAnimation;
        char sprite = isCharging && grip.WeaponSprite == normalSprite ? chargedSprite : grip.WeaponSprite;
        weaponRenderer.Sprite = weaponSprites[sprite - '0'];

        int direction = heroRenderer.FlipX ? -1 : 1;
        var (offset, angle, _, _) = heroRenderer.Pose;
        var hand = new Vector3(grip.Position.X * direction, grip.Position.Y, 0);
        Transform.LocalPosition = new Vector3(offset, 0) + Vector3.Transform(hand, Rotations.AroundZ(angle));
        Transform.LocalAngle = grip.Angle * direction + angle;
        weaponRenderer.FlipX = heroRenderer.FlipX;
        weaponRenderer.Order = heroRenderer.Order - 1;
        weaponRenderer.Color = heroRenderer.Color;
    }

    void SetWeapon(GearDef? newWeapon)
    {
        if (newWeapon == weapon) return;

        weapon = newWeapon;
        if (weapon is null) return;
        for (int i = 0; i < weaponSprites.Length; i++) weaponSprites[i] = $"weapon{weapon.id}_{i}";
    }

    Grip GetGrip(Sprite frame)
    {
        if (!gripsBySprite.TryGetValue(frame, out var grip))
        {
            grip = gripsByName.GetValueOrDefault(PlayerAnimation.GetFrameName(frame.Name), emptyHand);
            gripsBySprite[frame] = grip;
        }
        return grip;
    }
}
