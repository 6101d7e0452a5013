/*
 * Builds a small scene that runs by itself: a camera, road pieces, coins and a running hero. The
 * hero stays in place while RollBy moves the scenery down and lifts each piece up again once it is
 * far enough below the view. ArmedHand loads a table of grips once, then places the weapon in each
 * frame according to the sprite that the hero shows.
 */
using System.Globalization;

namespace Tormalyn.Content;

/// A piece of road to look at: the forest goes by, Vell runs, coins spin.
public static class Demo
{
    /// <summary>
    /// The camera shows 5.12 units above and below y = 2.6, so Bottom is the lower edge of the
    /// view: -2.52.
    /// </summary>
    const float Speed = 3, RoadLength = 10.24f, Bottom = 2.6f - RoadLength / 2;

    public static void Begin()
    {
        new Node("Main Camera", at: (0, 2.6f)) { With<Camera>(c => (c.IsMain, c.Size) = (true, RoadLength / 2)) }.Build();
        for (int i = 0; i < 3; i++) Passing($"forest_loop{i % 2}", -3.84f, Bottom + i * RoadLength, 3 * RoadLength, order: 0).Build();
        for (int i = 0; i < 6; i++) Passing($"coinGold", 1.4f, i * 0.7f + 4, 14, order: 1).Build();
        new Node("hero", at: (0, 0.5f))
        {
            new("weapon") { With<SpriteRenderer>(s => s.Order = 2) },
            With<SpriteRenderer>(s => s.Order = 3),
            With<Animator>(a => a.Clips = [new("Run", "player_default_run", 0.6f) { Loops = true }]),
            With<ArmedHand>(),
        }.Build();
    }

    static Node Passing(string sprite, float x, float y, float again, int order) => new(sprite, at: (x, y))
    {
        With<SpriteRenderer>(s => s.Order = order),
        With<Animator>(a => a.Clips = [new("Turn", sprite, 0.8f) { Loops = true }]),
        With<RollBy>(r => (r.Speed, r.Again) = (Speed, again)),
    };

    sealed class RollBy : Component
    {
        public float Speed, Again;

        protected override void OnFrame()
        {
            Transform.Translate(new(0, -Speed * Time.Frame, 0), inWorld: true);
            // The jump is relative, so a piece keeps the distance by which it overshot the limit,
            // and the road stays without gaps: a piece at -12.80 lands at 17.92.
            if (Transform.Position.Y < Bottom - RoadLength) Transform.Translate(new(0, Again, 0), inWorld: true);
        }
    }

    /// Holds the weapon as each frame of the hero wants it.
    sealed class ArmedHand : Component
    {
        readonly Dictionary<string, (Vector2 At, float Angle, string Held)> grips = [];

        protected override void OnCreate()
        {
            foreach (string line in Resources.Load<string>("Grips")!.Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1))
            {
                string[] word = line.Split(' ');
                float Number(int at) => float.Parse(word[at], CultureInfo.InvariantCulture);
                // A line holds a frame name, x, y, angle and weapon, separated by single spaces.
                // The signs of y and the angle are flipped.
                grips["player_default_" + word[0]] = (new Vector2(Number(1), -Number(2)) / Sprite.PixelsPerUnit, -Number(3), word[4]);
            }
        }

        protected override void OnLateFrame()
        {
            // For a sprite without a grip, the weapon stays as the last known frame set it.
            if (Get<SpriteRenderer>()?.Sprite is not { } body || !grips.TryGetValue(body.Name, out var grip)) return;
            var weapon = Find("weapon")!;
            (weapon.Transform.LocalPosition, weapon.Transform.LocalAngle) = (new(grip.At, 0), grip.Angle);
            weapon.Get<SpriteRenderer>()!.Sprite = "weapon2_" + grip.Held;
        }
    }
}
