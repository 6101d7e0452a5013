using System.Globalization;

namespace Tormalyn.Content;

/// <summary>Holds the hero's weapon where each frame of him has his fist.</summary>
public sealed class HeldWeapon : Component
{
    readonly record struct Grip(Vector2 At, float Angle, char Held);

    const char charged = '3', none = '^';

    readonly Dictionary<Sprite, Grip> grips = [];
    readonly Dictionary<string, Grip> table = [];
    readonly Sprite[] weapon = new Sprite[4];
    SpriteRenderer blade, body;
    PlayerAnimation dress;
    GearDef? held;

    protected override void OnCreate()
    {
        blade = Get<SpriteRenderer>()!;
        body = Transform.Parent!.Object.Get<SpriteRenderer>()!;
        dress = body.Get<PlayerAnimation>()!;
        foreach (string line in (Resources.Load<string>("Grips") ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1))
        {
            string[] word = line.Split(' ');
            float Number(int at) => float.Parse(word[at], CultureInfo.InvariantCulture);
            table[word[0]] = new Grip(new Vector2(Number(1), -Number(2)) / Sprite.PixelsPerUnit, -Number(3), word[4][0]);
        }
    }

    protected override void OnLateFrame()
    {
        // At the archery range he needs both hands for the bow.
        TakeUp(Game.UI.curPanel == UIManager.Panels.Minigame ? null : dress.shownPlayer?.curGear[(int)E.GearTypes.Weapon]);
        var grip = held is not null && body.Sprite is { } frame ? GripOf(frame) : new Grip(default, 0, none);
        blade.Enabled = grip.Held != none;
        if (!blade.Enabled) return;
        bool isCharged = Game.PlayerM.Controller is { isCharging: true } hero && hero.playerAnimation == dress;
        blade.Sprite = weapon[(isCharged && grip.Held == '0' ? charged : grip.Held) - '0'];
        int side = body.FlipX ? -1 : 1;
        Transform.LocalPosition = new(grip.At.X * side, grip.At.Y, 0);
        Transform.LocalAngle = grip.Angle * side;
        blade.FlipX = body.FlipX;
        blade.Order = body.Order - 1;
        blade.Color = body.Color;
    }

    void TakeUp(GearDef? gear)
    {
        if (gear == held) return;
        held = gear;
        if (gear is null) return;
        for (int i = 0; i < weapon.Length; i++) weapon[i] = $"weapon{gear.id}_{i}";
    }

    Grip GripOf(Sprite frame)
    {
        if (!grips.TryGetValue(frame, out var grip))
            grips[frame] = grip = table.GetValueOrDefault(PlayerAnimation.GetFrameName(frame.Name), new Grip(default, 0, none));
        return grip;
    }
}
