namespace Tormalyn;

/// <summary>The health bar above an enemy that was hit. Its color shows how rare the enemy is.</summary>
public sealed class cmpEnemyHPBar : Component
{
    const float scale = 1.5f;

    /// <summary>Colors by the enemy's rarity.</summary>
    static readonly (Color Fill, Color Behind, Color Frame)[] colors =
    [
        (new(0.96f, 0.1f, 0.1f), new(0.2f, 0.05f, 0.05f), new(1, 0, 0)),
        (new(0.1f, 0.35f, 0.96f), new(0.05f, 0.08f, 0.23f), new(0, 0.5f, 1)),
        (new(0.96f, 0.78f, 0.1f), new(0.23f, 0.18f, 0.05f), new(1, 0.6f, 0)),
        (new(0.35f, 0.1f, 0.96f), new(0.08f, 0.05f, 0.23f), new(0.3f, 0, 1)),
    ];

    /// <summary>
    /// Cached texts. In large fights, the bars change many times per second, and mostly to texts that were shown
    /// before.
    /// </summary>
    static readonly Dictionary<(int Life, int Most), string> texts = [];
    const int mostTexts = 10_000;

    public Label label;
    public Picture spriteFill, spriteBG, spriteFrame;

    public void Init()
    {
        label = Get<Label>("labelHP");
        spriteFill = Get<Picture>("spriteFill");
        spriteBG = Get<Picture>("spriteBG");
        spriteFrame = Get<Picture>("spriteFrame");
    }

    public void Activate(int colorIndex)
    {
        Transform.LocalScale = new Vector3(scale);
        var color = colors[colorIndex >= 0 && colorIndex < colors.Length ? colorIndex : 0];
        spriteFill.Color = color.Fill;
        spriteBG.Color = color.Behind;
        spriteFrame.Color = color.Frame;
    }

    public void SetValue(float hp, float max)
    {
        label.Text = TextOf((int)MathF.Round(hp), (int)MathF.Round(max));
        spriteFill.FillAmount = hp / max;
    }

    static string TextOf(int life, int most)
    {
        if (texts.TryGetValue((life, most), out string? text)) return text;

        if (texts.Count == mostTexts) texts.Clear();
        return texts[(life, most)] = $"{life}/{most}";
    }
}
