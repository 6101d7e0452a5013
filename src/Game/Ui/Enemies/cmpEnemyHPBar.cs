namespace Tormalyn;

/// <summary>The health bar above an enemy that was hit. Its color shows how rare the enemy is.</summary>
public sealed class cmpEnemyHPBar : Component
{
    const float scale = 1.5f;

    /// <summary>Colors by the enemy's rarity.</summary>
    static readonly (Color Fill, Color Background, Color Frame)[] colors =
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
    static readonly Dictionary<(int Health, int MaxHealth), string> cachedTexts = [];

    const int maxCachedTexts = 10_000;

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
        bool isKnownColor = colorIndex >= 0 && colorIndex < colors.Length;
        var color = colors[isKnownColor ? colorIndex : 0];
        spriteFill.Color = color.Fill;
        spriteBG.Color = color.Background;
        spriteFrame.Color = color.Frame;
    }

    public void SetValue(float hp, float max)
    {
        label.Text = GetText((int)MathF.Round(hp), (int)MathF.Round(max));
        spriteFill.FillAmount = hp / max;
    }

    static string GetText(int health, int maxHealth)
    {
        if (cachedTexts.TryGetValue((health, maxHealth), out string? text)) return text;

        if (cachedTexts.Count == maxCachedTexts) cachedTexts.Clear();

        string newText = $"{health}/{maxHealth}";
        cachedTexts[(health, maxHealth)] = newText;
        return newText;
    }
}
