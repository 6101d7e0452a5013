namespace Tormalyn;

/// <summary>A health bar with a number. Enemies use <see cref="cmpEnemyHPBar"/> instead.</summary>
public sealed class HPBar : Component
{
    public Picture spriteFill;
    public Label labelLife;
    public SceneObject? followObj;

    protected override void OnCreate()
    {
        spriteFill = Get<Picture>("spriteFill");
        labelLife = Get<Label>("labelLife");
    }

    public void SetContents(float life, float maxlife, SceneObject? obj = null)
    {
        followObj ??= obj;
        spriteFill.FillAmount = life / maxlife;
        labelLife.Text = $"{Invariant.Format(life)}/{Invariant.Format(maxlife)}";
    }
}

/// <summary>
/// A text that floats up, sinks a little and disappears. The game itself uses <see cref="FXManager.SpawnScrollLabel"/>.
/// </summary>
public sealed class OviScrollingLabel : Component
{
    public float timer, speed, force, lifeTime;

    /// <summary>Not used. The text disappears without fading.</summary>
    public float fadeBuffer;

    public Label label;

    protected override void OnCreate() => label = Get<Label>("label");

    protected override void OnStart()
    {
        timer = 0;
        speed = 0.5f;
        force = 1;
        lifeTime = 0.8f;
        fadeBuffer = 0.4f;
        Transform.LocalScale = new Vector3(1.5f);
    }

    protected override void OnFrame()
    {
        timer += Time.DeltaTime;
        force -= 2 * Time.DeltaTime;
        Transform.Translate(new Vector3(0, speed * force * Time.DeltaTime, 0));
        if (timer > lifeTime) Object.Destroy();
    }

    /// <summary>
    /// Sets the content. <paramref name="parms"/> contains the text and, optionally, the color and the number of points
    /// to add to the font size.
    /// </summary>
    public void SetContents(object?[] parms)
    {
        if (parms[0] is string text) label.Text = text.ToLowerInvariant();
        if (parms.Length > 1 && parms[1] is Color color) label.Color = color;
        if (parms.Length > 2 && parms[2] is int extraFontSize) label.FontSize += extraFontSize;
    }
}
